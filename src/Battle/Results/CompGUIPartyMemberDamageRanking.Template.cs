namespace ROzuredura;

public sealed partial class CompGUIPartyMemberDamageRanking
{
    private const float WidestPillar = 138;

    /// <summary>
    /// The end of a fight beside the campaign: the field grows dark behind the pillars. What a mode has to add stands above them, and the
    /// upper part is left to the banner.
    /// </summary>
    internal static Node Panel(params ReadOnlySpan<Node> p_Additions)
    {
        var group = new CompElementGroup { template = CompGUIDealRankItem.Template };
        var close = new Button { isConfirm = true };
        var body = new Node("Body", RectShape.Fill())
        {
            new Node("Pillars", RectShape.At(0.5f, 0, 0, 214, 700, 600)) { group }, new Node("Floor", RectShape.Band(0, 0, 222)) { new Image { spriteName = "Nav_Bar", fillsWindow = true } },
            Kit.WordButton("Confirm", RectShape.At(0.5f, 0, 0, 60, 320, 100), Str_Word_Confirm, close, ButtonLook.Green, 36),
        };
        var panel = new Node("Result")
        {
            new CompGUIPop { destroyOnBack = true }, new CompGUIPartyMemberDamageRanking { dealGroup = group }, new JUI_AssignCameraToCanvasByLayer(),
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI)
            {
                new Canvas { order = 2 }, Kit.Cover(out _, 0.62f, Weight.Banner), new Node("Column", Kit.Column()) { body.Rising() }.With(p_Additions),
            },
        };
        close.onClick.Add(panel.Destroy);
        return panel;
    }
}
