namespace ROzuredura;

public sealed partial class CompGUIToolTipManager
{
    [Template("GUI/Prefab/GUIToolTipManager")]
    private static Node Template()
    {
        var arrow = new Node("Arrow", RectShape.Of(34, 34).Free()) { new Image { spriteName = "Panel_Tip", catchesTouches = false } };
        var panel = new CompGUIToolTipPositioner { arrowRt = arrow, offset = 34, margin = 16 };
        return new("GUIToolTipManager")
        {
            new CompGUIToolTipManager { template = panel }, new JUI_AssignCameraToCanvasByLayer(),
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIOver)
            {
                new Canvas { order = 8 },
                new Node("ToolTip", RectShape.Of(300, 120), active: false)
                {
                    panel,
                    new Image { spriteName = "Panel_Tip", catchesTouches = false },
                    arrow,
                },
            },
        };
    }
}
