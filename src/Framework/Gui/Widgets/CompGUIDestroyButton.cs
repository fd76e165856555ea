namespace ROzuredura;

/// <summary>Its button ends the object that it stands on.</summary>
public sealed class CompGUIDestroyButton : Component
{
    public required Button button;

    protected override void WhenCreated() => button.onClick.Add(Node.Destroy);
}
