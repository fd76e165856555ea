/*
 * Finds where both ends of the flight are. Take_Points stores their places at play for the fixed
 * mode, Read_Points settles the present places in each step, and Remember_Points keeps them for
 * the next comparison. StartEndPoints_Changed compares present with remembered places, so it must
 * not be asked before Read_Points has filled both. Followed targets are seen through agents, which
 * keep their last pose when the target goes.
 */
namespace ROzuredura;

public abstract partial class JTransNormalTimeTwoPts
{
    protected Vector3 _currStartPos, _currEndPos;
    protected float _currStartEndDistance;

    private readonly TargetSight _startSight = new(), _endSight = new();
    private Vector3 _fixStartPosition, _fixEndPosition, _prevStartPos, _prevEndPos;
    private Vector3? _overrideStartPosition, _overrideEndPosition;
    private int _startEndPoints_Changed_CheckFrameCount = -1;
    private bool _startEndPoints_Changed;

    /// <summary>From now on the flight begins here, whatever else is set.</summary>
    public Vector3 OverrideStartPosition { set => _overrideStartPosition = value; }

    public Vector3 OverrideEndPosition { set => _overrideEndPosition = value; }

    public bool IsSame_StartEndPoints => startTransform != null && startTransform == endTransform;

    /// <summary>Whether an end has moved since the last step; found out once a frame.</summary>
    public bool StartEndPoints_Changed
    {
        get
        {
            int frame = Node.Stage.Time.Frame;
            // Later askers in the same frame get the stored answer, even after Remember_Points has
            // made both pairs equal.
            if (_startEndPoints_Changed_CheckFrameCount == frame) return _startEndPoints_Changed;
            _startEndPoints_Changed_CheckFrameCount = frame;
            return _startEndPoints_Changed = !Is_Same(_currStartPos, _prevStartPos) || !Is_Same(_currEndPos, _prevEndPos);
        }
    }

    private void Take_Points()
    {
        _fixStartPosition = Take(useStartJtargetTransform, startJTargetTransform, startTransform, _startSight, _fixStartPosition);
        _fixEndPosition = Take(useEndJtargetTransform, endJTargetTransform, endTransform, _endSight, _fixEndPosition);
    }

    private Vector3 Take(bool p_UseTarget, JTargetTransform? p_Target, Node? p_Transform, TargetSight p_Sight, Vector3 p_Former)
    {
        if (p_UseTarget)
        {
            p_Sight.Set(p_Target);
            return p_Sight.Agent?.Position ?? p_Former;
        }
        if (p_Transform.Exists()) return p_Transform.Position;
        RulesLog.Error($"{GetType().Name} of {Node}: the transform of an end cannot be empty.");
        return p_Former;
    }

    private void Read_Points(bool p_Force)
    {
        // The first source that applies wins: override, fixed place, agent, transform, and last
        // the previous point, so a vanished transform leaves the end where it was.
        _currStartPos = _overrideStartPosition
            ?? Read(fixStartPosition, _fixStartPosition, useStartJtargetTransform, _startSight, startTransform, _prevStartPos);
        _currEndPos = _overrideEndPosition
            ?? Read(fixEndPosition, _fixEndPosition, useEndJtargetTransform, _endSight, endTransform, _prevEndPos);
        // A forced read skips the comparison, which leaves the frame's answer open for the first
        // normal step.
        if (p_Force || StartEndPoints_Changed) _currStartEndDistance = Vector3.Distance(_currStartPos, _currEndPos);
    }

    private static Vector3 Read(bool p_IsFixed, Vector3 p_Fixed, bool p_UseTarget, TargetSight p_Sight, Node? p_Transform, Vector3 p_Previous)
    {
        if (p_IsFixed) return p_Fixed;
        if (p_UseTarget && p_Sight.Agent is { } agent)
        {
            // Brings the agent up to this frame in case the target has not had its own turn yet.
            agent.Refresh_JTargetTransform();
            return agent.Position;
        }
        return p_Transform.Exists() ? p_Transform.Position : p_Previous;
    }

    private void Remember_Points()
    {
        _prevStartPos = _currStartPos;
        _prevEndPos = _currEndPos;
        _prevStartOffset = startOffset;
        _prevEndOffset = endOffset;
    }
}
