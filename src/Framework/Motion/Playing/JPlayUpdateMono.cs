namespace ROzuredura;

/// <summary>A playable with a step of its own in every frame, or whenever its owner asks for it.</summary>
public abstract class JPlayUpdateMono : JPlayableMono
{
    public bool lateUpdate;

    /// <summary>An owner steps it; the frame does not.</summary>
    public bool useManualUpdate;
    public string whoSetUseManaualUpdate = "";

    protected override void EachFrame()
    {
        if (!useManualUpdate && IsPlaying && !lateUpdate) DoUpdate();
    }

    protected override void EachLateFrame()
    {
        if (!useManualUpdate && IsPlaying && lateUpdate) DoUpdate();
    }

    /// <summary>From now on an owner starts and steps it.</summary>
    public void Leave_StepsTo(string p_Owner)
    {
        Leave_StartTo(p_Owner);
        (useManualUpdate, whoSetUseManaualUpdate) = (true, p_Owner);
        DueSteps = FrameSteps.None;
    }

    public abstract void DoUpdate();

    public virtual void ManualUpdate()
    {
        if (useManualUpdate) DoUpdate();
        else RulesLog.Error($"{GetType().Name} of {Node}: ManualUpdate is only for components with useManualUpdate.");
    }
}
