namespace ROzuredura;

/// <summary>Lets the light of a line run along it, and its picture across.</summary>
public sealed class JMaterial_UVAnimation : JPlayableMono
{
    /// <summary>Without one, the first line below this object.</summary>
    public LineRenderer? targetRenderer;

    /// <summary>Waves a second, and widths of the picture.</summary>
    public float scrollXSpeed, scrollYSpeed;

    protected override void WhenFirstFrame() => targetRenderer ??= Node.GetInChildren<LineRenderer>(true);

    protected override void EachFrame()
    {
        if (!IsPlaying || targetRenderer == null) return;
        Vector2 offset = targetRenderer.TextureOffset + new Vector2(scrollXSpeed, scrollYSpeed) * DeltaTime;
        targetRenderer.TextureOffset = new(offset.X % 1, offset.Y % 1);
    }
}
