namespace ROzuredura;

/// <summary>One flight of a hatched dragon; the dragon and its trail ride on the target that the spline carries.</summary>
public sealed class CompEggSpawnPath : Component, IJPoolObjectEvent, IPlayable
{
    public required JTrans_JSplineBezier jTrans_JSplineBezier;
    public required Node startPosition, endPosition, finalPositionDummy;

    /// <summary>Shows where the dragon will set its feet.</summary>
    public required Node landingMark;

    public void OnSpawnedBeforeEnable() { }

    public void OnDespawned() => Stop();

    public void Play() => jTrans_JSplineBezier.Play();

    public void Stop() => jTrans_JSplineBezier.Stop();
}
