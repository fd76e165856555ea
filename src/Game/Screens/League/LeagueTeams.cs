/*
 * Builds the bar with the player's two teams and the fight button between them. Build places the
 * shared middle part and calls Team once for each side, and Team takes its faces from LeagueRow.
 * The side number 0 or 1 serves as index, as horizontal anchor and, plus one, as the Roman number
 * on the flag.
 */
namespace ROzuredura;

/// <summary>The two threes that fight for the player, and the call to the arena between them.</summary>
internal static class LeagueTeams
{
    /// <summary>
    /// The caller supplies p_Fight and its action. The passes text is given out by Kit.Figure and
    /// used by Say in the same expression, which works because the call on the left runs first.
    /// </summary>
    public static Node Build(string[] p_First, string[] p_Second, Button p_Fight, string p_FightWords, string p_Passes) =>
        new("Teams", RectShape.Band(0, 0, 176))
    {
        new Image { spriteName = "Nav_Bar" }, Team(0, p_First), Team(1, p_Second),
        new Node("Fight", RectShape.At(0.5f, 0, 0, 26, 230, 138))
        {
            Kit.Glimmer("Call", RectShape.Fill(-56), 0xFFB040, 0.7f),
            new Node("Face", RectShape.Fill()) { new Image { spriteName = "Button_Gold" }, p_Fight },
            Kit.Icon("Swords", RectShape.At(0.5f, 1, 0, 36, 92, 92), "icon/crossed-swords/Ember"),
            Kit.Label("Words", RectShape.Band(0, 50, 46, 12), p_FightWords, Kit.TitleStyle with { Size = 40 }),
            Kit.Figure("Passes", RectShape.At(0.5f, 0, 0, 14, 110, 36), "UI_Asset_RankingPVPTicket", out Text passes).Say(passes, p_Passes),
            new Node("Plus", RectShape.At(1, 0, -16, 14, 40, 40)) { new Image { spriteName = "Button_Plus" }, new Button() },
        },
    };

    private static Node Team(int p_Side, string[] p_Dragons)
    {
        // The side is the anchor itself, 0 for the left edge and 1 for the right, so the margin of
        // 12 has to change its sign.
        var team = new Node("Team", RectShape.At(p_Side, 0, p_Side == 0 ? 12 : -12, 14, 224, 132));
        for (int i = 0; i < p_Dragons.Length; i++)
        {
            Node face = LeagueRow.Face(p_Dragons[i], 76);
            // Steps of 73 with faces of 76 overlap by 3, and three of them span 222 of the 224
            // width. The middle one stands 20 higher; a fourth would run out of the box.
            team.Add(new Node("Place", RectShape.At(0, 0, i * 73, i == 1 ? 26 : 6, 76, 76)).With(face));
        }
        // The flag hangs at the outer corner and the edit button, through 1 - p_Side, at the inner
        // one.
        return team.With(
            new Node("Flag", RectShape.At(p_Side, 1, 0, 8, 96, 34))
            {
                new Image { spriteName = p_Side == 0 ? "Button_Red" : "Button_Blue", catchesTouches = false },
                Kit.Label("Number", RectShape.Fill(0, 0, 0, 5), StringUtil.Get_Roman(p_Side + 1), Kit.TitleStyle with { Size = 22 }),
            },
            Kit.SignButton("Edit", RectShape.At(1 - p_Side, 1, 0, 12, 52, 46), "icon/pencil/Silver", static () => { }, ButtonLook.Violet, 26));
    }
}
