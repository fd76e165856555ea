/*
 * Builds the result panel of a duel and later fills it with the outcome. Create lays both
 * headings, the names, the reason and, if wanted, the score into one panel, with a state group
 * that decides which of them are seen. Fill applies one of the two states and writes the texts. It
 * finds its targets by component type and node name, so it expects a node that Create has built.
 */
namespace ROzuredura;

/// <summary>The end of a fight between players: who won, what it brought, and why it went that way.</summary>
internal static class MatchResult
{
    private const string ReasonName = "Reason";

    public static Node Create(bool p_HasScore)
    {
        Node win = new("Victory", RectShape.Fill())
        {
            new Node("Light", RectShape.At(0.5f, 1, 0, -90, 2, 2)) { Kit.Rays(RectShape.Of(640, 640)) }, Kit.Confetti(RectShape.At(0.5f, 1, 0, -420, 10, 10), 80, 1100),
            Heading(Str_UI_Match_Won, Kit.GloryStyle),
        },
        lose = Heading(Str_UI_Match_Lost, Kit.GloryStyle with { Color = Color.Of(0xE8E4FF), BottomColor = Color.Of(0x8A90D8) }),
        reason = Kit.Label(ReasonName, RectShape.At(0.5f, 1, 0, p_HasScore ? -366 : -270, 640, 46), "",
            Kit.LabelStyle with { Size = 25, SmallestSize = 15, Color = Color.Of(0xFFE9C0) });
        // With a score, which sits at -242, the reason moves down from -270 to -366 to leave room
        // for it.
        List<Node> parts = [win, lose, CompGUIPVPResult.Create(RectShape.At(0.5f, 1, 0, -152, 700, 90)), reason];
        if (p_HasScore) parts.Add(CompGUIBattleScore.Create(RectShape.At(0.5f, 1, 0, -242, 500, 130)));
        return CompGUIPartyMemberDamageRanking.Panel([.. parts]).With(new CompGUIStateGroup
        {
            items =
            {
                ["Win"] = new() { { win, true }, { lose, false }, { reason, false } }, ["Lose"] = new() { { win, false }, { lose, true }, { reason, true } },
            },
        });
    }

    /// <summary>
    /// Null names become empty texts, and the name of the side that lost plays "Lose".
    /// </summary>
    public static void Fill(Node p_Result, bool p_IsWin, string? p_GoodName, string? p_EvilName, string p_Reason)
    {
        // The two ids must match the keys in Create. The reason is written after a victory too,
        // but the "Win" state keeps it hidden.
        p_Result.Get<CompGUIStateGroup>()!.Apply(p_IsWin ? "Win" : "Lose");
        p_Result.Find(ReasonName)!.Get<Text>()!.text = p_Reason;
        CompGUIPVPResult names = p_Result.GetInChildren<CompGUIPVPResult>()!;
        foreach (Text name in (ReadOnlySpan<Text>)[names.goodPlayerNameText, names.evilPlayerNameText]) name.Take_Literally();
        (names.goodPlayerNameText.text, names.evilPlayerNameText.text) = (p_GoodName ?? "", p_EvilName ?? "");
        (p_IsWin ? names.evilPlayerNameAnimator : names.goodPlayerNameAnimator).Play("Lose");
    }

    private static Node Heading(string p_StrId, TextStyle p_Style) =>
        Kit.Localized("Heading", RectShape.At(0.5f, 1, 0, -40, 660, 104), p_StrId, p_Style);
}
