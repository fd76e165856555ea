namespace ROzuredura;

/// <summary>What is seen of a hit: the figure lights up, gives way and starts back. The fighter itself stands where it stood.</summary>
public sealed class ModelFlash : JTransNormalTime
{
    /// <summary>However many hits there are, between two lights one sees who it is.</summary>
    private const double RestSeconds = 0.35;

    public required Model model;
    public float strength = 0.85f;

    /// <summary>How far it is thrown back, and the size to which it returns.</summary>
    public float recoil = 0.26f, size = 1;

    private double _readyTime;

    public ModelFlash() => (duration, DueSteps) = (0.22f, FrameSteps.None);

    public override void Play()
    {
        if (CurrentTime < _readyTime) return;
        _readyTime = CurrentTime + duration + RestSeconds;
        base.Play();
    }

    protected override void OnPlay() => DueSteps = FrameSteps.All;

    protected override void OnArrive() => DueSteps = FrameSteps.None;

    protected override void DoUpdate_Main(float p_NormalizedTime)
    {
        float rest = 1 - p_NormalizedTime, give = MathF.Sin(MathF.Sqrt(p_NormalizedTime) * MathF.PI);
        model.Flash = strength * rest * rest;
        model.Node.LocalPosition = new(0, 0, -recoil * give);
        model.Node.LocalScale = size * new Vector3(1 + 0.13f * give, 1 - 0.17f * give, 1 + 0.13f * give);
    }
}
