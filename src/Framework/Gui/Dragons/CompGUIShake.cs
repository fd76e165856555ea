namespace ROzuredura;

/// <summary>Rocks its object softly, as an invitation to touch it.</summary>
public sealed class CompGUIShake : JPlayableMono
{
    private const float Degrees = 3.5f, Rate = 9;

    public override void Stop()
    {
        base.Stop();
        Node.LocalRotation = Quaternion.Identity;
    }

    protected override void EachFrame()
    {
        if (IsPlaying) Node.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, Degrees * MathF.Sin((float)Node.Stage.Time.Real * Rate)));
    }
}
