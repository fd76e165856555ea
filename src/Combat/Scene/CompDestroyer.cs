namespace ROzuredura;

/// <summary>Destroys its object after some seconds, or when it is asked to.</summary>
public sealed class CompDestroyer : Component
{
    public bool useDelay = true;
    public float delay = 1;

    private double _destroyTime;

    protected override void WhenFirstFrame() => _destroyTime = Node.Stage.Time.Game + delay;

    protected override void EachFrame()
    {
        if (useDelay && Node.Stage.Time.Game > _destroyTime) Node.Destroy();
    }

    public new void Destroy() => Node.DestroyNow();
}
