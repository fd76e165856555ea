namespace ROzuredura;

/// <summary>The keys to the lairs hang on a board at the foot of the street; a missing one leaves its hook and its outline.</summary>
internal static class LairKeys
{
    public static Node Build(int p_Count, int p_Most, string p_Remain)
    {
        var hooks = new Node("Hooks", RectShape.At(0, 0.5f, 26, -8, 400, 92)) { new HorizontalList { sharesLength = true, fillsAcross = true } };
        for (int i = 0; i < p_Most; i++)
        {
            bool isThere = i < p_Count;
            Node key = Kit.Icon("Key", RectShape.At(0.5f, 0.5f, 0, -8, 72, 72), isThere ? "icon/skeleton-key/Gold" : "icon/skeleton-key/Night", -45);
            key.Get<Image>()!.color = Color.White.WithAlpha(isThere ? 1 : 0.35f);
            hooks.Add(new Node("Hook", RectShape.Of(70, 92)) { Kit.Icon("Nail", RectShape.At(0.5f, 1, 0, -2, 14, 14), "Round_Gold"), key });
        }
        return new("Keys", RectShape.At(0.5f, 0, 0, 18, 692, 120))
        {
            new Image { spriteName = "Panel_Navy" }, hooks,
            Kit.Localized("Name", RectShape.At(1, 1, -86, -16, 170, 34), Str_Asset_DailyBossTicket,
                Kit.TitleStyle with { Size = 26, AlignX = 1, SmallestSize = 15 }),
            Kit.Figure("Time", RectShape.At(1, 0, -86, 18, 150, 40), "icon/stopwatch/Silver", out Text remain).Say(remain, p_Remain),
            new Node("Plus", RectShape.At(1, 0.5f, -18, 0, 56, 56)) { new Image { spriteName = "Button_Plus" }, new Button() },
        };
    }

    /// <summary>Sets words where a part is listed.</summary>
    public static Node Say(this Node p_Node, Text p_Text, string p_Words)
    {
        p_Text.text = p_Words;
        return p_Node;
    }
}
