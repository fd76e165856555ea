/*
 * Copies the node's pose into agents, small objects that followers read in place of the node.
 * Refresh normally copies once a frame, in the node's own step or earlier when a follower asks
 * through its agent. Request_JTargetTransformAgent hands out an agent, TossTo moves the agents to
 * another target, and Lost, also run on disabling, cuts them loose with their last pose. Each of
 * these sets DueSteps anew when it changes the list, so a target without agents asks for no steps.
 */
namespace ROzuredura;

/// <summary>Lets others follow this object without holding it: it may vanish, or hand all of them over to another one.</summary>
public sealed class JTargetTransform : Component
{
    public bool lateUpdate;

    private readonly List<JTargetTransformAgent> _jTargetTransformAgent_List = [];
    private int _lastFrameCount_Refresh = -1;

    protected override void WhenAuthored() => Follow_Agents();

    protected override void EachFrame()
    {
        if (!lateUpdate) Refresh();
    }

    protected override void EachLateFrame()
    {
        if (lateUpdate) Refresh();
    }

    protected override void WhenDisabled() => Lost();

    public void Refresh()
    {
        int frame = Node.Stage.Time.Frame;
        if (_jTargetTransformAgent_List.Count == 0 || _lastFrameCount_Refresh == frame) return;
        foreach (JTargetTransformAgent agent in _jTargetTransformAgent_List) Copy_Pose(agent);
        _lastFrameCount_Refresh = frame;
    }

    public void DoUpdate() => Refresh();

    /// <summary>One agent serves all followers.</summary>
    public JTargetTransformAgent Request_JTargetTransformAgent()
    {
        // After TossTo the list can hold several agents; new followers share the first.
        if (_jTargetTransformAgent_List.Count > 0) return _jTargetTransformAgent_List[0];
        var agent = new JTargetTransformAgent(this);
        _jTargetTransformAgent_List.Add(agent);
        Follow_Agents();
        // Clears the mark, so the new agent gets its pose now even if this frame has already been
        // copied.
        _lastFrameCount_Refresh = -1;
        Refresh();
        return agent;
    }

    /// <summary>All followers go on with the other target, without being told.</summary>
    public void TossTo(JTargetTransform p_To_JTargetTransform)
    {
        foreach (JTargetTransformAgent agent in _jTargetTransformAgent_List)
        {
            // Followers hold the agent and not the target, so changing this one reference moves
            // them over. The old pose stays until the new target's next refresh.
            agent.JTargetTransform = p_To_JTargetTransform;
            p_To_JTargetTransform._jTargetTransformAgent_List.Add(agent);
        }
        _jTargetTransformAgent_List.Clear();
        Follow_Agents();
        p_To_JTargetTransform.Follow_Agents();
    }

    /// <summary>All followers stay where they are.</summary>
    public void Lost()
    {
        foreach (JTargetTransformAgent agent in _jTargetTransformAgent_List) agent.JTargetTransform = null;
        _jTargetTransformAgent_List.Clear();
        Follow_Agents();
    }

    internal bool Remove(JTargetTransformAgent p_Agent)
    {
        bool isKnown = _jTargetTransformAgent_List.Remove(p_Agent);
        Follow_Agents();
        return isKnown;
    }

    /// <summary>Most are never looked at.</summary>
    private void Follow_Agents() =>
        DueSteps = _jTargetTransformAgent_List.Count == 0 ? FrameSteps.None : lateUpdate ? FrameSteps.Late : FrameSteps.Each;

    private void Copy_Pose(JTargetTransformAgent p_Agent)
    {
        p_Agent.Position = Node.Position;
        p_Agent.Rotation = Node.Rotation;
        p_Agent.LocalRotation = Node.LocalRotation;
    }
}
