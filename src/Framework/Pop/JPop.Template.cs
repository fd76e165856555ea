/*
 * Builds the node tree behind all pop-ups. Template makes the root, hands it to one Create call
 * after another and keeps the returned components in the fields of a single JPop. Add_Canvas is
 * the shared helper with which a Create method hangs its own full-size canvas under that root.
 */
namespace ROzuredura;

public sealed partial class JPop
{
    [Template("JPop_Prefab")]
    private static Node Template()
    {
        var root = new Node("JPop") { new JUI_AssignCameraToCanvasByLayer() };
        // The initializer runs from top to bottom before JPop itself is added, so its parts exist
        // by then. The motion is passed as a function because each message strip calls it three
        // times, once for each view that moves.
        root.Add(new JPop
        {
            jPopGuideArrow = JPopGuideArrow.Create(root),
            jPopMessage = JPopMessage.Create(root, p_Height: 0.72f, Kit.PopMotion),
            jPopMessageRise = JPopMessage.Create(root, p_Height: 0.585f, static () => Kit.RiseMotion(28), p_IsSmall: true),
            jPopTalkingScene = JPopTalkingScene.Create(root),
            jPopWindow = JPopWindow.Create(root),
            jPopInput = JPopInput.Create(root),
            jPopSelectionList = JPopSelectionList.Create(root),
            jPopWaiting = JPopWaiting.Create(root),
            jPopLoading = JPopLoading.Create(root),
            jPopFader = JPopFader.Create(root),
            jPopWarning = JPopWarning.Create(root),
            jPopScreenSaver = JPopScreenSaver.Create(root),
            jPopErrorLog = JPopErrorLog.Create(root),
        });
        return root;
    }

    /// <summary>Each kind has a canvas of its own. Higher orders lie over lower ones of the same layer.</summary>
    internal static Node Add_Canvas(Node p_Root, string p_Name, JCamera.JUICameraType p_Layer, int p_Order, out Canvas o_Canvas)
    {
        var canvas = new Node(p_Name, RectShape.Fill(), layer: (int)p_Layer) { (o_Canvas = new Canvas { order = p_Order }) };
        p_Root.Add(canvas);
        return canvas;
    }
}
