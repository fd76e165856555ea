namespace ROzuredura.Engine;

/// <summary>Fades everything below its object together, and can make it deaf to touches.</summary>
public sealed class UiGroup : Component
{
    public float alpha = 1;
    public bool touches = true;
}
