/*
 * Holds what the banners share in building their trees. Create puts the banner component on the
 * root, and its animator and body on a canvas below, so a banner must have its anim set before it
 * is passed in. The body also carries the banner's _way, which StageBanner asks before it lets the
 * animator show it.
 */
namespace ROzuredura;

public abstract partial class StageBanner
{
    /// <summary>
    /// Entrance builds the animator around this name and StageBanner sets the same one, so both
    /// must keep using the constant.
    /// </summary>
    private const string IsShowId = "isShow";

    protected static readonly TextStyle _lineStyle = Kit.LabelStyle with { Size = 30, Wraps = false, SmallestSize = 18 };

    /// <summary>A canvas over the battle's own one. Touches go through.</summary>
    protected static Node Create(string p_Name, StageBanner p_Banner, Node p_Body) => new(p_Name)
    {
        p_Banner, new JUI_AssignCameraToCanvasByLayer(),
        new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { new Canvas { order = 3 }, p_Banner.anim!, p_Body.With(p_Banner._way) },
    };

    /// <summary>Dark behind the words from side to side, open at both ends.</summary>
    protected static Node Strip(float p_Height, uint p_Color) => new("Strip", RectShape.Of(1300, p_Height))
    {
        new Image { spriteName = "Beam", color = Color.Of(p_Color, 0.94f), fillsWindow = true },
        new Node("Upper", RectShape.Band(1, 0, 4)) { new Image { spriteName = "Beam", color = Color.Of(0xFFD98A), fillsWindow = true } },
        new Node("Lower", RectShape.Band(0, 0, 4)) { new Image { spriteName = "Beam", color = Color.Of(0xFFD98A), fillsWindow = true } },
    };

    protected static Animator Entrance(Node p_Body, params Node[] p_Parts) => Kit.Entrance(IsShowId, p_Body, 0.45f, p_Parts);
}
