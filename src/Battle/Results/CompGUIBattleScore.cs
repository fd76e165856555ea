namespace ROzuredura;

/// <summary>The points of a league season, before and after a fight.</summary>
public sealed class CompGUIBattleScore : CompGUIScoreCount
{
    public static Node Create(RectShape p_Rect)
    {
        Node board = Board(p_Rect, "icon/laurels/Gold", out Text current, out Text previous, out Text delta);
        return board.With(new CompGUIBattleScore { currScoreText = current, prevScoreText = previous, deltaScoreText = delta });
    }

    public void Play(long p_PrevScore, long p_CurrScore) => Play_Count(p_PrevScore, p_CurrScore);
}
