/*
 * Builds the board of lair keys: the hooks on the left, the numbers, time and plus button beside
 * them. The component is created last and receives the finished parts; its frame update then
 * writes the texts and chooses the states that are defined here.
 */
namespace ROzuredura;

public sealed partial class CompGUIDailyBossChallengeCount
{
    /// <summary>They hang on a board; a missing one leaves its hook and its outline.</summary>
    internal static Node Create(RectShape p_Rect)
    {
        // The number of hooks is not fixed here; the component asks the group for as many as the
        // ticket's maximum.
        var keys = new CompElementGroup { template = Hook };
        var add = new Button();
        Node time = Kit.Figure("Time", RectShape.At(1, 0, -86, 18, 150, 40), "icon/stopwatch/Silver", out Text remain);
        // Below the maximum, the count over its limit and the time are shown. At the maximum or
        // above it only the plain count remains, which is why there are two count texts and one
        // limit.
        Node some = Kit.Fraction("Count", RectShape.At(0, 0.5f, 358, 0, 84, 40), out Text count, out Text most, 26);
        Node plenty = Kit.Label("Plenty", RectShape.At(1, 0, -86, 18, 170, 44), out Text fullCount, Kit.TitleStyle with { Size = 34, AlignX = 1 });
        return new("Keys", p_Rect)
        {
            new Image { spriteName = "Panel_Navy" }, new Node("Hooks", RectShape.At(0, 0.5f, 26, -8, 330, 92))
            {
                new HorizontalList { sharesLength = true, fillsAcross = true }, keys
            },
            some, plenty,
            Kit.Localized(
                "Name", RectShape.At(1, 1, -86, -16, 170, 34), Str_Asset_DailyBossTicket, Kit.TitleStyle with { Size = 26, AlignX = 1, SmallestSize = 15 }),
            time, new Node("Plus", RectShape.At(1, 0.5f, -18, 0, 56, 56)) { new Image { spriteName = "Button_Plus" }, add },
            new CompGUIDailyBossChallengeCount
            {
                normalState = Kit.Only([time, some, plenty], time, some), maxState = Kit.Only([time, some, plenty], plenty),
                currentCountText_Array = [count, fullCount], limitCountText = most,
                remainTimeText = remain, addButton = add, keyGroup = keys,
            },
        };
    }

    private static Node Hook()
    {
        // Key and outline have the same place and angle, so a spent key leaves its shape exactly
        // where it hung.
        Node key = Kit.Icon("Key", RectShape.At(0.5f, 0.5f, 0, -8, 72, 72), "icon/skeleton-key/Gold", 45),
            outline = Kit.Icon("Outline", RectShape.At(0.5f, 0.5f, 0, -8, 72, 72), "icon/skeleton-key/Night", 45);
        outline.Get<Image>()!.color = Color.White.WithAlpha(0.35f);
        // The names "Key" and "Empty" are applied by the component's EachFrame and must match
        // there. Five hooks of 66 fill the board's 330.
        return new("Hook", RectShape.Of(66, 92))
        {
            new CompGUIStateGroup { items = { ["Key"] = Kit.Only([key, outline], key), ["Empty"] = Kit.Only([key, outline], outline) } },
            Kit.Icon("Nail", RectShape.At(0.5f, 1, 0, -2, 14, 14), "Round_Gold"), key, outline,
        };
    }
}
