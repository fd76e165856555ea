/*
 * Builds the node tree that Create loads by this path: the manager and, beside it, the container
 * into which windows are put. The place starts disabled and is enabled while a screen is open.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindowManager
{
    [Template("GUI/Prefab/GUIWindowManager")]
    private static Node Template()
    {
        var place = new TakesPlace { weight = Weight.Screen, Enabled = false };
        var windows = new Node("Windows", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { new Canvas { order = 5 }, place };
        return new("GUIWindowManager")
        {
            new CompGUIWindowManager { windowContainer = windows, place = place }, new JUI_AssignCameraToCanvasByLayer(), windows
        };
    }
}
