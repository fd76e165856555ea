using ROzuredura.Engine.Sequences;

namespace ROzuredura.Engine;

/// <summary>In a crowd every frame reads the first and the last bytes of each component: what lies between them is kept short.</summary>
public abstract class Component : EngineObject
{
    internal readonly ComponentType Kind;
    internal int FrameSlot = -1, LateFrameSlot = -1;
    internal LifeSteps Life;

    protected Component() => Kind = ComponentType.Of(GetType());

    public Node Node { get; internal set; } = null!;

    public bool Enabled
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Node?.StageOrNone?.Settle(this);
        }
    } = true;

    /// <summary>Enabled, and active together with all its parents.</summary>
    public bool IsRunning => Has(LifeSteps.Running);

    /// <summary>Which steps of a frame it takes part in. In a crowd it counts that whoever has nothing to do leaves them out.</summary>
    protected internal FrameSteps DueSteps
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (IsRunning) Node.Stage.TakeSteps(this);
        }
    } = FrameSteps.All;

    internal bool Has(LifeSteps step) => (Life & step) != 0;

    internal bool ShouldRun => Enabled && Node.IsActive && !Has(LifeSteps.Dying) && !IsDestroyed;

    /// <summary>Once, when the template it belongs to is complete and before it joins the stage: derived values belong here.</summary>
    protected internal virtual void WhenAuthored() { }

    protected internal virtual void WhenCreated() { }

    protected internal virtual void WhenEnabled() { }

    /// <summary>Once, before the first frame step and never inside the call that created the object.</summary>
    protected internal virtual void WhenFirstFrame() { }

    protected internal virtual void EachFrame() { }

    protected internal virtual void EachLateFrame() { }

    protected internal virtual void WhenParentChanged() { }

    protected internal virtual void WhenDisabled() { }

    protected internal virtual void WhenDestroyed() { }

    /// <summary>Runs the steps at once up to their first wait. They end with the object's activity, not with this component's.</summary>
    public Sequence StartSequence(IEnumerator<Wait> steps) => Node.Stage.Sequences.Start(this, steps);

    public void StopSequences()
    {
        for (Sequence? sequence = Node.FirstSequence; sequence != null;)
        {
            Sequence? next = sequence.NextOfNode;
            if (sequence.Owner == this) sequence.Stop();
            sequence = next;
        }
    }

    /// <summary>Removes only this component, at the end of the frame.</summary>
    public void Destroy() => Node.Stage.DestroyLater(this);
}
