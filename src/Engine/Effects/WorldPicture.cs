/*
 * Base of the components that draw quads in the world. While enabled, a picture stands in the
 * display's Pictures list, from which the renderer gathers it with its layer and then calls Draw
 * for each camera that sees it.
 */
using ROzuredura.Engine.Effects;

namespace ROzuredura.Engine;

/// <summary>A component that shows flat pictures in the world.</summary>
public abstract class WorldPicture : Component, IWorldPicture, IRenderer
{
    private LinkedListNode<IWorldPicture>? _place;

    /// <summary>How strongly it is seen, whatever colours it has.</summary>
    public float Alpha { get; set; } = 1;

    public IReadOnlyList<Material> Materials => field ??= [CreateMaterial()];

    int IWorldPicture.Layer => Node.Layer;
    bool IWorldPicture.IsOnGround => IsOnGround;

    internal virtual bool IsOnGround => false;

    void IWorldPicture.Draw(WorldQuads quads) => Draw(quads);

    internal abstract void Draw(WorldQuads quads);

    /// <summary>
    /// One list node is kept and used again; its List is null while it is out of the list, so
    /// WhenDisabled can then be called without effect.
    /// </summary>
    protected internal override void WhenEnabled() => Node.Stage.Display.Pictures.AddLast(_place ??= new LinkedListNode<IWorldPicture>(this));

    protected internal override void WhenDisabled() => _place?.List?.Remove(_place);

    private protected virtual Material CreateMaterial() => new Material().With("_Alpha", () => Alpha, alpha => Alpha = alpha);
}
