/*
 * Sums the real damage of the listed members and plays it against the earlier best; Create builds
 * the board, and list and best are to be filled in before Play.
 */
namespace ROzuredura;

/// <summary>What the whole team has done, against the best so far.</summary>
public sealed class CompGUIBattleTotalDamageResult : CompGUIScoreCount
{
    public List<PartyMember> partyMember_List = [];
    public long prevBestScore;

    public static Node Create(RectShape p_Rect)
    {
        Node board = Board(p_Rect, "icon/trophy/Gold", out Text current, out Text previous, out Text delta);
        return board.With(new CompGUIBattleTotalDamageResult { currScoreText = current, prevScoreText = previous, deltaScoreText = delta });
    }

    public void Play()
    {
        float sum = 0;
        foreach (PartyMember member in partyMember_List) sum += member.totalRealDamage;
        // The cast drops the fraction, so 1250.9 counts as 1250; an empty list counts as 0.
        Play_Count(prevBestScore, (long)sum);
    }
}
