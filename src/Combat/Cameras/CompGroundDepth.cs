namespace ROzuredura;

/// <summary>A player may want a flat background, for a slow machine or for quiet eyes.</summary>
internal sealed class CompGroundDepth : Component
{
    public required Ground ground;

    protected override void WhenCreated()
    {
        UserSettings.use3DBackGround.OnValueChanged += Refresh;
        Refresh();
    }

    protected override void WhenDestroyed() => UserSettings.use3DBackGround.OnValueChanged -= Refresh;

    private void Refresh() => ground.HasProps = UserSettings.use3DBackGround.Value;
}
