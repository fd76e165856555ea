namespace ROzuredura;

public sealed partial class JPopMessage
{
    /// <summary>In a screen the smallest stand between its purse and all the rest.</summary>
    private const float BelowPurse = 66;

    private const float AboveFoot = 14;

    /// <summary>
    /// Where it hides nothing that wants to be looked at: at its own place, else beneath the sign, else at the lower edge. Of a panel the title
    /// and what the player has just pressed stay in sight.
    /// </summary>
    private void Set_Place(JPopMessageItem p_View)
    {
        bool isScreenOpen = CompGUIWindowManager.IsScreenOpen, isAtEdge = p_View.restY == -BelowSign;
        RectShape rect = p_View.Node.Rect!;
        float height = field.Rect!.Size.Y, foot = p_View.restY + rect.AnchorMin.Y * (height - rect.Size.Y);
        float heading = isAtEdge && p_View.heading is { ActiveSelf: true } ? HeadingRise : 0;
        p_View.claim.weight = isScreenOpen ? Weight.NoticeOverScreen : Weight.Bonus;
        ReadOnlySpan<float> rises =
        [
            (isAtEdge && isScreenOpen ? BelowSign - BelowPurse : 0) - heading,
            height - BelowSign - HeadingRise - rect.Size.Y - foot,
            AboveFoot - foot,
        ];
        foreach (float rise in rises)
        {
            field.Rect.Position = new(0, rise);
            if (!JPop.IsPopLoadingShow && p_View.claim.HasRoom) return;
        }
    }
}
