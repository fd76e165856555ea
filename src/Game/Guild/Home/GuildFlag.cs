/*
 * Builds one entry in the list of guilds to join: a banner above a plate with name and member
 * count. Whether the guild was asked and whether it is full decide what hangs at the side: a
 * letter, a knocker or nothing.
 */
namespace ROzuredura;

/// <summary>A guild that one may join, as its banner on a line. A full one is rolled up; one that has been asked shows the letter.</summary>
internal static class GuildFlag
{
    private static readonly TextStyle _small = Kit.LabelStyle with { Size = 19, Wraps = false, SmallestSize = 12 };

    public static Node Build(string p_Name, DataGuildEmblem p_Emblem, int p_Members, int p_Most, bool p_IsAsked)
    {
        bool isFull = p_Members >= p_Most;
        Node banner = GuildBanner.Build(RectShape.At(0.5f, 1, 0, -6, 168, 210), p_Emblem);
        // Only the banner fades, so the name and the count on the plate stay easy to read.
        if (isFull) banner.With(new UiGroup { alpha = 0.5f });
        Node flag = new Node("Guild", RectShape.Of(224, 316)) { new Button() }.With(
            banner,
            new Node("Plate", RectShape.At(0.5f, 0, 0, 6, 208, 92))
            {
                new Image { spriteName = "Panel_RowDark", catchesTouches = false },
                Kit.Label("Name", RectShape.Band(1, -7, 36, 10), p_Name, Kit.TitleStyle with { Size = 25, SmallestSize = 14 }),
                Kit.Icon("People", RectShape.At(0, 0, 14, 13, 34, 34), "icon/three-friends/Sky"),
                Kit.Label("Members", RectShape.At(0, 0, 54, 14, 90, 32), $"{p_Members}/{p_Most}",
                    _small with { AlignX = 0, Color = Color.Of(isFull ? 0xFF9A8Au : 0xFFF0C8u) }),
            });
        // This comes before the check for a full guild, so one that was asked and has filled up
        // since still shows its letter.
        if (p_IsAsked) return flag.With(Kit.Icon("Asked", RectShape.At(1, 0, -14, 86, 64, 64), "icon/envelope/Rose").With(Kit.Sway(8, 1.2f)));
        // A full guild gets no knocker, though the flag itself keeps its button.
        return isFull ? flag : flag.With(Kit.SignButton("Knock", RectShape.At(1, 0, -14, 84, 68, 64), "icon/door-ring-handle/Silver",
            static () => { }, ButtonLook.Green, 38));
    }
}
