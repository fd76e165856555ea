/*
 * Lays out two signs with rank and member count, and the buttons for chat, requests and settings
 * below them.
 */
namespace ROzuredura;

/// <summary>Beside the banner: how the guild stands, how many sit around the fire, and what one does with both.</summary>
internal static class GuildSigns
{
    /// <summary>
    /// The signs are 74 high, so the first buttons start at 92. Those are 76 high and end at 168,
    /// which leaves a gap of 10 before the next at 178.
    /// </summary>
    public static Node Build(string p_Rank, string p_Members) => new("Signs", RectShape.Band(1, -112, 250, 14))
    {
        Sign(0, 0, "icon/podium/Gold", p_Rank), Sign(1, 0, "icon/three-friends/Sky", p_Members),
        Kit.SignButton("Chat", RectShape.At(0, 1, 10, -92, 84, 76), "icon/chat-bubble/Sky", static () => { }, ButtonLook.Blue),
        Kit.SignButton("Requests", RectShape.At(1, 1, -10, -92, 84, 76), "icon/envelope/Rose", static () => { },
            ButtonLook.Violet).With(Kit.Icon("New", RectShape.At(1, 1, 8, 8, 32, 32), "Badge")),
        Kit.SignButton("Edit", RectShape.At(1, 1, -10, -178, 84, 76), "icon/cog/Silver", static () => { }, ButtonLook.Grey),
    };

    /// <summary>
    /// p_Side is the anchor: 0 holds the sign to the left edge, 1 to the right.
    /// </summary>
    private static Node Sign(float p_Side, float p_Y, string p_Icon, string p_Words) => new("Sign", RectShape.At(p_Side, 1, 0, p_Y, 156, 74))
    {
        new Image { spriteName = "Panel_RowDark", catchesTouches = false }, Kit.Icon("Icon", RectShape.At(0, 0.5f, 10, 1, 52, 52), p_Icon),
        Kit.Label("Words", RectShape.Fill(64, 6, 10, 8), p_Words, Kit.TitleStyle with { Size = 30 }),
    };
}
