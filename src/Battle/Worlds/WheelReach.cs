namespace ROzuredura;

/// <summary>Whoever is touched is meant: in a broad window the dragons on the wheel stand nearer to one another than in an upright one.</summary>
internal sealed class WheelReach : Component
{
    public required Camera camera;
    public required JUI_DragWheelButton wheel;
    public required Node front, left, right;

    protected override void EachLateFrame()
    {
        Vector3 middle = wheel.wheelCenter.Position;
        float aside = Get_Place(middle + new Vector3(wheel.distanceFromCenter, 0, 0)) - Get_Place(middle);
        foreach ((Node touched, int side) in (ReadOnlySpan<(Node, int)>)[(left, -1), (front, 0), (right, 1)])
        {
            touched.Rect!.SizeDelta = touched.Rect.SizeDelta with { X = aside };
            touched.Rect.Position = touched.Rect.Position with { X = aside * side };
        }
    }

    private float Get_Place(Vector3 p_World)
    {
        Vector3 screen = camera.ToScreen(p_World);
        return Node.FromScreen(new(screen.X, screen.Y)).X;
    }
}
