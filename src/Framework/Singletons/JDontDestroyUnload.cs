namespace ROzuredura;

/// <summary>Keeps its object across scene changes, until the next restart.</summary>
public sealed class JDontDestroyUnload : Component
{
    protected override void WhenCreated() => JKernel.DontDestroyOnLoad(Node);
}
