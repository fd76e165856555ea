/*
 * Builds the card of one member, which can be pressed as a whole, from values the caller has
 * already prepared; the score arrives as finished text.
 */
namespace ROzuredura;

/// <summary>A member as a small picture: who it is, the dragon that leads, and what came from him this week.</summary>
internal static class GuildMemberCard
{
    private static readonly TextStyle _name = Kit.BodyStyle with { Size = 18, Wraps = false, SmallestSize = 11 };

    /// <summary>
    /// The number is as wide as its text, so the list can centre sign and number together. Whoever
    /// is not master gets an empty node of no size in place of the crown.
    /// </summary>
    public static Node Build(string p_Name, string p_Dragon, string p_Score, bool p_IsMaster) => new("Member", RectShape.Of(128, 162))
    {
        new Image { spriteName = "Panel_Row" }, new Button(),
        Kit.Label("Name", RectShape.Band(1, -6, 26, 8), p_Name, _name),
        new Node("Face", RectShape.At(0.5f, 0.5f, 0, 2, 84, 84)).With(LeagueRow.Face(p_Dragon, 84)),
        new Node("Score", RectShape.Band(0, 9, 28, 6))
        {
            new HorizontalList { align = Align.Center, spacing = 4 }, Kit.Icon("Sign", RectShape.Of(24, 24), "Asset_ContributionCoin"),
            new Node("Number", RectShape.Of(20, 28)) { new Text { text = p_Score, fitsWidth = true, style = _name with { Size = 20 } } },
        },
        p_IsMaster ? Kit.Icon("Master", RectShape.At(0, 1, 2, -26, 40, 40), "icon/crown/Gold", 16) : new Node("Nobody", RectShape.Of(0, 0)),
    };
}
