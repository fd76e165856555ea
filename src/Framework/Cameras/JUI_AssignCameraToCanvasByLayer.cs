namespace ROzuredura;

/// <summary>Gives canvases the camera of their layer, which also says what lies over what.</summary>
public sealed class JUI_AssignCameraToCanvasByLayer : Component
{
    /// <summary>Also the canvases below the own object, not only its own one.</summary>
    public bool assignCameraToChildrenCanvas = true;
    public bool autoPlaneDistance = true;

    private readonly List<Canvas> _canvas_List = [];

    protected override void WhenAuthored()
    {
        if (!assignCameraToChildrenCanvas)
        {
            if (Node.Get<Canvas>() is { } own) _canvas_List.Add(own);
            return;
        }
        Node.GetAllInChildren(_canvas_List, inactive: true);
        foreach (Node child in Node.Children)
            if (child.GetInChildren<JUI_AssignCameraToCanvasByLayer>(inactive: true) != null)
                RulesLog.Error("assignCameraToChildrenCanvas옵션을 사용할때에는 하위에 JUI_AssignCameraToCanvasByLayer컴포넌트가 없어야합니다.");
    }

    protected override void WhenCreated() => Refresh();

    public void Refresh()
    {
        JCoreSingleton<JCamera>.Create();
        foreach (Canvas canvas in _canvas_List)
        {
            if (!canvas.Exists()) RulesLog.Error($"{Node}의 캔버스가 없습니다.");
            else if (!canvas.Set_UICamera((JCamera.JUICameraType)canvas.Node.Layer)) RulesLog.Error($"{canvas.Node.Layer}번 레이어에 알맞는 카메라를 찾지 못했습니다.");
            else if (autoPlaneDistance) canvas.planeDistance = -canvas.camera!.Node.Position.Z;
        }
    }
}

public static class CanvasExtension
{
    /// <summary>Draws the canvas on that layer of the interface. It keeps its camera when the layer has none.</summary>
    public static bool Set_UICamera(this Canvas p_Canvas, JCamera.JUICameraType p_Layer)
    {
        p_Canvas.Node.Layer = (int)p_Layer;
        if (JCamera.Get_UICamera_ByLayer((int)p_Layer) is not { } camera) return false;
        p_Canvas.camera = camera;
        return true;
    }
}
