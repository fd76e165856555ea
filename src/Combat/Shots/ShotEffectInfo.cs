namespace ROzuredura;

/// <summary>A part of a shot that is still seen for some seconds after it has hit.</summary>
public sealed class ShotEffectInfo(Node p_Go, float p_OffDelay)
{
    public readonly Node go = p_Go;
    public readonly float offDelay = p_OffDelay;
    public bool isOff;
}
