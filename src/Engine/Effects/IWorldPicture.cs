namespace ROzuredura.Engine.Effects;

/// <summary>Something made of flat pictures that cameras see.</summary>
internal interface IWorldPicture
{
    int Layer { get; }

    /// <summary>It lies on the ground, under everybody's feet.</summary>
    bool IsOnGround { get; }

    void Draw(WorldQuads quads);
}
