namespace ROzuredura;

/// <summary>No touches on the world while this object is shown.</summary>
public sealed class JDisallowRayInput : Component
{
    protected override void WhenEnabled() => JTouchInput.Add_DisallowRayInputLabel(Node.Name);

    protected override void WhenDisabled() => JTouchInput.Remove_DisallowRayInputLabel(Node.Name);
}
