namespace ROzuredura;

/// <summary>Where an emblem is sewn: the cloth in its hoop, its layers at the side, and below it whatever the chosen layer can be made of.</summary>
internal static class EmblemBench
{
    public static Node Hoop(RectShape p_Rect, DataGuildEmblem p_Emblem)
    {
        float size = p_Rect.SizeDelta.X;
        return new("Hoop", p_Rect)
        {
            Kit.Glimmer("Light", RectShape.Fill(-80), 0xFFC070, 0.5f, 4), Kit.Icon("Ring", RectShape.Fill(), "Hoop"),
            new Node("Work", RectShape.At(0.5f, 0.5f, 0, -size * 0.03f, size * 0.54f,
                size * 0.54f)).With(GuildBanner.Rose(RectShape.Of(size * 0.54f, size * 0.54f), p_Emblem)),
            Kit.Icon("Needle", RectShape.At(1, 1, 10, -24, 110, 110), "icon/sewing-needle/Silver").With(Kit.Sway(5, 2)),
        };
    }

    public static Node Layer(string p_StrId, string p_Icon, bool p_IsChosen) => new("Layer", RectShape.Of(150, 74))
    {
        new Image { spriteName = p_IsChosen ? "Button_Gold" : "Button_Violet" }, new Button(),
        Kit.Icon("Piece", RectShape.At(0, 0.5f, 10, 4, 44, 44), p_Icon),
        Kit.Localized("Name", RectShape.Fill(58, 6, 8, 14), p_StrId, Kit.LabelStyle with { Size = 18, SmallestSize = 11 }),
    };

    /// <summary>A reel of thread for each part of a colour.</summary>
    public static Node Thread(string p_Color, float p_Value)
    {
        Node reel = Kit.Gauge("Thread", RectShape.Of(0, 36), p_Color, out Image fill, 5);
        fill.fillAmount = p_Value;
        return reel.With(new Node("Reel", new RectShape { AnchorMin = new(p_Value, 0.5f), AnchorMax = new(p_Value, 0.5f),
            SizeDelta = new(54, 54) }) { new Image { spriteName = "Knob", keepsShape = true } });
    }
}
