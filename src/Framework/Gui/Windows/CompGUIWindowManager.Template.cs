namespace ROzuredura;

public sealed partial class CompGUIWindowManager
{
    [Template("GUI/Prefab/GUIWindowManager")]
    private static Node Template()
    {
        var windows = new Node("Windows", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { new Canvas { order = 5 } };
        return new("GUIWindowManager") { new CompGUIWindowManager { windowContainer = windows }, new JUI_AssignCameraToCanvasByLayer(), windows };
    }
}
