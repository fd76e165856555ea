namespace ROzuredura;

/// <summary>Gives every canvas below it the camera of its layer, which also says what lies over what.</summary>
public sealed class JUI_AssignCameraToCanvasByLayer : Component
{
    private readonly List<Canvas> _canvas_List = [];

    protected override void WhenCreated() => Refresh();

    public void Refresh()
    {
        JCoreSingleton<JCamera>.Create();
        _canvas_List.Clear();
        Node.GetAllInChildren(_canvas_List, inactive: true);
        foreach (Canvas canvas in _canvas_List) canvas.Set_UICamera((JCamera.JUICameraType)canvas.Node.Layer);
    }
}

public static class CanvasExtension
{
    /// <summary>Draws the canvas on that layer of the interface.</summary>
    public static void Set_UICamera(this Canvas p_Canvas, JCamera.JUICameraType p_Layer)
    {
        p_Canvas.Node.Layer = (int)p_Layer;
        if (JCamera.Get_UICamera_ByLayer((int)p_Layer) is { } camera) p_Canvas.camera = camera;
    }
}
