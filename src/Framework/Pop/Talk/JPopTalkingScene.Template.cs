/*
 * Builds the talking scene in three layers: a dimming cover on a canvas for one camera type, a 3D
 * model on a layer of its own, and the dialogue box on a canvas for another camera type. Create
 * wires these to a JPopTalkingScene, and Box makes the usual dialogue box with its parts.
 */
namespace ROzuredura;

public sealed partial class JPopTalkingScene
{
    internal static JPopTalkingScene Create(Node p_Root)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopTalkingScene), JCamera.JUICameraType.UITalkingScene_3DOver, 0, out Canvas component);
        // This canvas hangs under the main one, so switching the main canvas node off hides the
        // cover as well.
        Node behind = JPop.Add_Canvas(canvas, "Behind", JCamera.JUICameraType.UITalkingScene, 0, out _);
        behind.Add(Kit.Cover(out Node cover, 0.55f));
        // The button spans the screen, so a tap anywhere goes on. It is added before the box,
        // whose own buttons therefore lie over it.
        var next = new Button();
        canvas.Add(new Node("Next", RectShape.Fill()) { next });
        canvas.Add(Box(out JPopTalkingSceneItem item));
        var model = new JShow3DPrefab { layerType = LayerType.UITalkingScene_3D };
        var scene = new JPopTalkingScene
        {
            jPopTalkingSceneCanvas = component, jPopTalkingSceneItem = item, next_Button = next, jShow3DPrefab = model,
            backgroundCover = cover,
        };
        // Model and scene sit outside the canvas, since the scene switches the canvas node off
        // whenever it is not playing.
        p_Root.Add(new Node(nameof(JPopTalkingScene)) { model, scene });
        return scene;
    }

    private static Node Box(out JPopTalkingSceneItem o_Item)
    {
        JPopTalkingSceneItem item = o_Item = new JPopTalkingSceneItem { animator = Kit.RiseMotion(-80) };
        // The navy panel does not catch touches, so a tap on the message reaches the Next button
        // behind it. The Sub and Confirm buttons lie 280 apart and are 250 wide, which leaves a
        // gap of 30.
        return new("Box", RectShape.Band(0, 60, 250, 24))
        {
            new Image { spriteName = "Panel_Navy", catchesTouches = false }, new UiGroup(), item, item.animator,
            Kit.Label("Message", RectShape.Fill(36, 56, 36, 30), out item.messageText, Kit.LabelStyle with { Size = 34, AlignX = 0, AlignY = 1 }),
            (item.subGameObject = new Node("Sub", RectShape.At(1, 1, -30, -50, 300, 60))
            {
                new HorizontalList { spacing = 10, align = Align.Right },
                new Node("SubIcon", RectShape.Of(56, 56)) { (item.subIcon = new Image { keepsShape = true }) },
                new Node("SubText", RectShape.Of(100, 56)) { (item.subText = new Text { style = Kit.LabelStyle, fitsWidth = true }) },
            }),
            Kit.Button("Sub", RectShape.At(0.5f, 0, -140, -46, 250, 84), out item.subButton, out item.subButtonText, ButtonLook.Blue),
            Kit.Button("Confirm", RectShape.At(0.5f, 0, 140, -46, 250, 84), out item.confirmButton, out item.confirmButtonText),
            (item.arrow = new Node("Arrow", RectShape.At(1, 0, -34, 26, 40, 40)) 
            {
                Kit.Bounce(new(0, 8)), Kit.Label("Tip", RectShape.Fill(), "▼", Kit.LabelStyle with { Color = Color.Of(0xFFE27A) }),
            }),
            new Node("Title", RectShape.At(0, 1, 26, 40, 330, 70))
            {
                new Image { spriteName = "Panel_Header", catchesTouches = false },
                Kit.Label("Name", RectShape.Fill(20, 4, 20, 12), out item.titleText, Kit.TitleStyle with { Size = 28 }),
            },
            Kit.CloseButton(out item.closeButton),
        };
    }
}
