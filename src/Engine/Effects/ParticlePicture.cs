namespace ROzuredura.Engine.Effects;

/// <summary>Lets particles outside a canvas be seen by cameras.</summary>
internal sealed class ParticlePicture(ParticleSystem system) : IWorldPicture
{
    public int Layer => system.Node.Layer;
    public bool IsOnGround => false;

    public void Draw(WorldQuads quads) => system.DrawInWorld(quads);
}
