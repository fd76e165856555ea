namespace ROzuredura;

/// <summary>The target that one follower has in sight: a plain object, or an agent of a <see cref="JTargetTransform"/>.</summary>
public sealed class TargetSight
{
    private JTargetTransform? _prev_JTargetTransform;

    public JTargetTransformAgent? Agent { get; private set; }

    public void Set(JTargetTransform? p_JTargetTransform) => Set(p_JTargetTransform?.Request_JTargetTransformAgent());

    public void Set(JTargetTransformAgent? p_Agent)
    {
        if (p_Agent != null) p_Agent.UserCount++;
        Let_Go();
        Agent = p_Agent;
    }

    /// <summary>Takes up the template's own target when that has changed. False when there is nothing to look at.</summary>
    public bool Refresh(JTargetTransform? p_JTargetTransform)
    {
        if (_prev_JTargetTransform != p_JTargetTransform) Set(p_JTargetTransform);
        _prev_JTargetTransform = p_JTargetTransform;
        Agent?.Refresh_JTargetTransform();
        return Agent != null;
    }

    public void Forget()
    {
        Let_Go();
        _prev_JTargetTransform = null;
    }

    /// <summary>The target stops mirroring itself only when nobody else looks through the same agent.</summary>
    private void Let_Go()
    {
        if (Agent is { } agent && --agent.UserCount <= 0 && agent.JTargetTransform is { } target && !target.Remove(agent)) RulesLog.Error($"{target.Node} did not know who looked at it.");
        Agent = null;
    }
}
