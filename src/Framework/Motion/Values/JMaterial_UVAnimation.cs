namespace ROzuredura;

/// <summary>Lets the light of a line run along it.</summary>
public sealed class JMaterial_UVAnimation : JPlayableMono
{
    /// <summary>Without one, the first line below this object.</summary>
    public LineRenderer? targetRenderer;

    /// <summary>Waves a second.</summary>
    public float scrollXSpeed;

    protected override void WhenFirstFrame() => targetRenderer ??= Node.GetInChildren<LineRenderer>(true);

    protected override void EachFrame()
    {
        if (IsPlaying) targetRenderer?.TextureOffset = (targetRenderer.TextureOffset + scrollXSpeed * DeltaTime) % 1;
    }
}
