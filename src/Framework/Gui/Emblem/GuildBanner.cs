namespace ROzuredura;

/// <summary>The guild's emblem on cloth in its own colour, hanging and moving a little in the wind.</summary>
internal static class GuildBanner
{
    public static Node Create(RectShape p_Rect, out CompGUIGuildEmblemViewGroup o_Emblem)
    {
        float width = p_Rect.SizeDelta.X;
        Node emblem = GuildEmblemTemplate.Create(width * 0.19f, -width * 0.24f, width * 0.62f, out o_Emblem);
        o_Emblem.cloth = new Image { spriteName = "Pennant", keepsShape = true, catchesTouches = false };
        return new("Banner", p_Rect) { new Node("Cloth", RectShape.Fill()) { o_Emblem.cloth }, emblem, Kit.Sway(1.6f, 5) };
    }
}
