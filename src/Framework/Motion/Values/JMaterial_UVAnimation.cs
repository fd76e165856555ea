namespace ROzuredura;

/// <summary>Lets the texture of a material run on and on.</summary>
public sealed class JMaterial_UVAnimation : JPlayableMono
{
    /// <summary>Without one, the first at or below this object.</summary>
    public IRenderer? targetRenderer;
    public int materialIndex;
    public string textureParameterName = "_MainTex";

    /// <summary>Pictures a second.</summary>
    public float scrollXSpeed, scrollYSpeed;
    public float offsetX, offsetY;

    private Material? _material;

    protected override void WhenFirstFrame() => _material = (targetRenderer ?? Node.GetInChildren<IRenderer>(true))?.Materials[materialIndex];

    protected override void EachFrame()
    {
        if (!IsPlaying) return;
        offsetX = (offsetX + DeltaTime * scrollXSpeed) % 1;
        offsetY = (offsetY + DeltaTime * scrollYSpeed) % 1;
        _material?.Set(textureParameterName, new Vector2(offsetX, offsetY));
    }
}
