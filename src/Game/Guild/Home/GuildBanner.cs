namespace ROzuredura;

/// <summary>The guild's emblem on cloth in its own colour, hanging and moving a little in the wind.</summary>
internal static class GuildBanner
{
    public static Node Build(RectShape p_Rect, DataGuildEmblem p_Emblem)
    {
        float width = p_Rect.SizeDelta.X;
        Node emblem = GuildEmblemTemplate.Create(width * 0.19f, -width * 0.24f, width * 0.62f, out CompGUIGuildEmblemViewGroup group);
        group.Init(p_Emblem);
        return new("Banner", p_Rect)
        {
            new Node("Cloth", RectShape.Fill()) { new Image { spriteName = "Pennant", keepsShape = true, catchesTouches = false,
                color = Tint(p_Emblem) } }, emblem,
            Kit.Sway(1.6f, 5),
        };
    }

    /// <summary>The same emblem without cloth, such as in the rose of a window.</summary>
    public static Node Rose(RectShape p_Rect, DataGuildEmblem p_Emblem)
    {
        Node emblem = GuildEmblemTemplate.Create(0, 0, p_Rect.SizeDelta.X, out CompGUIGuildEmblemViewGroup group);
        group.Init(p_Emblem);
        return new("Rose", p_Rect) { emblem };
    }

    private static Color Tint(DataGuildEmblem p_Emblem) =>
        Color.Lerp(Color.Of((uint)(p_Emblem.background.color.r << 16 | p_Emblem.background.color.g << 8 | p_Emblem.background.color.b)), Color.White,
            0.25f);
}
