/*
 * Builds the boss banner in code: a strip with the name, a skull and reddish rays, all under one
 * Body. The Template attribute registers the method under Path, and Create joins the body to a
 * component that already holds its text and its entrance animation.
 */
namespace ROzuredura;

public sealed partial class CompGUIBossEntrance
{
    internal const string Path = "GUI/Prefab/GUIBossEntrance/GUIBossEntrance_Prefab";

    [Template(Path)]
    private static Node Template()
    {
        TextStyle style = Kit.GloryStyle with
        {
            Size = 64, Color = Color.Of(0xFFF0D0), BottomColor = Color.Of(0xFF6A4A), OutlineColor = Color.Of(0x3A0A24), Wraps = false, SmallestSize = 30
        };
        Node strip = Strip(150, 0x2A0A22),
            name = Kit.Label("Name", RectShape.At(0.5f, 0.5f, 0, -14, 620, 90), out Text nameText, style),
            skull = Kit.Icon("Skull", RectShape.At(0.5f, 1, 0, 44, 104, 104), "Boss");
        Node rays = Kit.Rays(RectShape.Of(900, 900));
        rays.Get<Image>()!.color = Color.Of(0xFF5A4A, 0.5f);
        // Starts inactive, so the roar, which plays on enable, is heard when the body is switched
        // on and not when the banner is built.
        var body = new Node("Body", RectShape.At(0.5f, 0.37f, 0, 0, 720, 150), active: false)
        {
            new UiGroup { touches = false },
            new JAudio_ClipHolder { jAudioClip_List = [new() { name = "Roar", volumeMultiply = 0.7f, playOnEnable = true }] }, rays, strip, name, skull,
        };
        return Create("GUIBossEntrance", new CompGUIBossEntrance { anim = Entrance(body, strip, skull, name), nameText = nameText }, body);
    }
}
