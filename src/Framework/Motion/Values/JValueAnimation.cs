namespace ROzuredura;

/// <summary>Leads one thing seen from a start to an end. Before it plays and when it is stopped, the start is seen.</summary>
public abstract class JValueAnimation : JTransNormalTime
{
    public Curve curve = Curve.Smooth();

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        DoUpdate_Main(0);
    }

    public override void Stop()
    {
        base.Stop();
        DoUpdate_Main(0);
    }
}
