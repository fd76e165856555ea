namespace ROzuredura;

/// <summary>Far from the dock it is lost in the dark: in a broad window the row would reach out to one side only.</summary>
internal sealed class RiftMoon : Component
{
    private const float Bright = 250, Dark = 420;

    private readonly UiGroup _light = new();

    public required Node dock;

    protected override void WhenCreated() => Node.Add(_light);

    protected override void EachLateFrame()
    {
        _light.alpha = Math.Clamp((Dark - MathF.Abs(dock.ToLocal(Node.Position).X)) / (Dark - Bright), 0, 1);
        _light.touches = _light.alpha > 0;
    }
}
