namespace ROzuredura;

/// <summary>No touches on the interface while this object is shown.</summary>
public sealed class JDisallowUIInput : Component
{
    protected override void WhenEnabled() => JTouchInput.Add_DisallowUIInputLabel(Node.Name);

    protected override void WhenDisabled() => JTouchInput.Remove_DisallowUIInputLabel(Node.Name);
}
