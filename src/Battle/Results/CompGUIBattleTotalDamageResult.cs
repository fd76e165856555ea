/*
 * Adds up the real damage of a team and lets the count inherited from CompGUIScoreCount run from 0
 * to that sum. Create builds the board and hangs the cheer on it; partyMember_List and
 * prevBestScore must be filled before Play, which reads them once and doesn't follow later
 * changes.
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
        Node cheer = Record();
        return board.With(cheer).With(new CompGUIBattleTotalDamageResult
        {
            currScoreText = current, prevScoreText = previous, deltaScoreText = delta, cheer = cheer,
        });
    }

    /// <summary>
    /// Built inactive: the clip plays on enable, so sound, confetti and stamp wait together until
    /// the finished count switches the node on.
    /// </summary>
    private static Node Record()
    {
        Node stamp = CompGUIStageResultSuccess.RecordStamp(RectShape.At(1, 1, 72, 38, 196, 54), Str_StageResult_NewRecord);
        return new("Record", RectShape.Fill(), active: false)
        {
            new JAudio_ClipHolder { jAudioClip_List = [new() { name = "Victory", volumeMultiply = 0.6f, playOnEnable = true }] },
            Kit.Confetti(RectShape.At(0.5f, 0.5f, 0, 0, 200, 20), 90, 1200), stamp,
        };
    }

    public void Play()
    {
        float sum = 0;
        foreach (PartyMember member in partyMember_List) sum += member.totalRealDamage;
        Play_Count(prevBestScore, (long)sum);
    }
}
