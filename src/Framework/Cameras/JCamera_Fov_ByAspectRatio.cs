namespace ROzuredura;

/// <summary>Keeps the breadth of what its camera sees, whatever shape the window has.</summary>
public sealed class JCamera_Fov_ByAspectRatio : Component
{
    private const float DEFAULT_RATIO = 16f / 9;

    /// <summary>The upright angle of view wanted on a screen of 16 to 9.</summary>
    public float i_Fov_in_16_9 = 60;

    private Camera? _camera;
    private Vector2 _screen;

    protected override void WhenCreated()
    {
        _camera = Node.Get<Camera>();
        if (_camera == null) RulesLog.Error("카메라에 붙여야합니다.");
    }

    protected override void WhenEnabled() => Refresh();

    protected override void EachFrame()
    {
        if (_screen != Stage.Current.Display.Size) Refresh();
    }

    public void Refresh()
    {
        _screen = Stage.Current.Display.Size;
        _camera?.FieldOfView = i_Fov_in_16_9 * DEFAULT_RATIO / (_screen.X / _screen.Y);
    }
}
