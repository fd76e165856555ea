/*
 * Fits particle beams to the Z distance of a target in each frame and can put a hit effect at
 * their end.
 */
namespace ROzuredura;

/// <summary>Stretches a beam to the depth of what it points at.</summary>
public sealed class EffectLength : Component
{
    public ParticleSystem[] renderer = [];
    public bool useHitPointEffect;
    public Node? hitPointEffect, targetObject;

    private float _distance;

    protected override void EachFrame()
    {
        if (!targetObject.Exists()) return;
        // Only Z counts, with its sign: from 4 to 10 the distance is 6 and the length scale 3.
        _distance = targetObject.Position.Z - Node.Position.Z;
        foreach (ParticleSystem particles in renderer) particles.LengthScale = _distance * 0.5f;
        if (useHitPointEffect) hitPointEffect?.Position = new(0, 0, _distance);
    }

    public void HitPointEffectOn() => hitPointEffect?.SetActive(true);

    public void HitPointEffectOff() => hitPointEffect?.SetActive(false);
}
