/*
 * Moves and turns the node after a target, which is a plain node or, through TargetSight, an agent
 * of a JTargetTransform. Play switches the frame steps on, follows once and pins the fixed axes;
 * pinning comes after following, so pinned values win. With useManualUpdate the frame steps do
 * nothing and ManualUpdate drives the follower. DoUpdate acts once per frame however often it is
 * called.
 */
namespace ROzuredura;

/// <summary>Goes where its target goes, in position and rotation, and can be pinned to fixed values on chosen axes.</summary>
public sealed partial class JTargetTransformFollower : JPlayUpdateMono
{
    public bool useTransform;
    public JTargetTransform? jTargetTransform;
    public Node? targetTransform;

    public bool follow_Position = true;
    public bool applyXPosition = true, applyYPosition = true, applyZPosition = true;
    public Vector3 offset;
    public bool applyRotationToOffset;
    public bool follow_Position_Damp;
    public float follow_Position_Smooth = 0.5f;

    public bool follow_Rotation = true;
    public bool localRotation;
    public bool follow_Rotation_Damp;
    public float follow_Rotation_Smooth = 0.5f;

    private readonly TargetSight _sight = new();
    private bool _isOffsetZero;
    private Vector3 _moveVelocity;
    private int _lastFrameCount_DoUpdate = -1;

    public JTargetTransformFollower() => DueSteps = FrameSteps.None;

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        if (!lateUpdate) return;
        // Late following would overwrite values pinned in the early step, so the pinning moves
        // behind it.
        use_FixPosition_LateUpdate = true;
        use_FixRotation_LateUpdate = true;
    }

    protected override void EachFrame()
    {
        if (useManualUpdate) return;
        base.EachFrame();
        if (IsPlaying) Fix(p_IsLate: false);
    }

    protected override void EachLateFrame()
    {
        if (useManualUpdate) return;
        base.EachLateFrame();
        if (IsPlaying) Fix(p_IsLate: true);
    }

    /// <summary>
    /// Releases the agent; the next refresh takes up jTargetTransform again.
    /// </summary>
    protected override void WhenDisabled() => _sight.Forget();

    /// <summary>With its present offset it stays exactly where it is and turns with the target from now on.</summary>
    public void Set_JTargetTransform(JTargetTransform? p_JTargetTransform, bool p_SetCurrentMyPositionOffset)
    {
        useTransform = false;
        _sight.Set(p_JTargetTransform);
        if (!p_SetCurrentMyPositionOffset || _sight.Agent is not { } agent) return;
        // Turned back by the agent's rotation, the distance becomes an offset that the same
        // rotation turns into that distance again.
        offset = Vector3.Transform(Node.Position - agent.Position, Quaternion.Inverse(agent.Rotation));
        applyRotationToOffset = true;
    }

    public override void Play()
    {
        _isOffsetZero = offset == Vector3.Zero;
        IsPlaying = true;
        if (!useManualUpdate) DueSteps = FrameSteps.All;
        DoUpdate();
        Fix();
    }

    public override void Stop()
    {
        base.Stop();
        DueSteps = FrameSteps.None;
    }

    public override void ManualUpdate()
    {
        base.ManualUpdate();
        Fix();
    }

    public override void DoUpdate()
    {
        int frame = Node.Stage.Time.Frame;
        // Play and a frame step may fall in one frame; a second run would damp twice.
        if (_lastFrameCount_DoUpdate == frame) return;
        _lastFrameCount_DoUpdate = frame;

        if (useTransform)
        {
            if (targetTransform.Exists()) Follow(targetTransform.Position, targetTransform.Rotation, targetTransform.LocalRotation);
        }
        else if (_sight.Refresh(jTargetTransform))
        {
            // Refresh returned true, so the agent exists. While the jTargetTransform field is
            // unchanged, a target given by Set_JTargetTransform stays in place.
            JTargetTransformAgent agent = _sight.Agent!;
            Follow(agent.Position, agent.Rotation, agent.LocalRotation);
        }
    }

    private void Follow(Vector3 p_Position, Quaternion p_Rotation, Quaternion p_LocalRotation)
    {
        if (follow_Position) Follow_Position(p_Position, p_Rotation);
        if (!follow_Rotation) return;
        if (localRotation) Node.LocalRotation = Turned(Node.LocalRotation, p_LocalRotation);
        else Node.Rotation = Turned(Node.Rotation, p_Rotation);
    }

    private void Follow_Position(Vector3 p_Position, Quaternion p_Rotation)
    {
        Vector3 current = Node.Position;
        Vector3 goal = p_Position + (applyRotationToOffset && !_isOffsetZero ? Vector3.Transform(offset, p_Rotation) : offset);
        // At the default smooth of 0.5 Damp.Toward gets 0.1. The velocity is a field because it
        // must last from one frame to the next.
        if (follow_Position_Damp) goal = Damp.Toward(current, goal, ref _moveVelocity, follow_Position_Smooth * 0.2f, Node.Stage.Time.Delta);
        // Damping runs on the whole vector, and an axis that is not applied keeps its present
        // value.
        Node.Position = new(applyXPosition ? goal.X : current.X, applyYPosition ? goal.Y : current.Y, applyZPosition ? goal.Z : current.Z);
    }

    /// <summary>
    /// The step shrinks as smoothing grows: 0 gives DeltaTime * 400, 0.5 gives DeltaTime * 350 and
    /// 1 gives DeltaTime * 300.
    /// </summary>
    private Quaternion Turned(Quaternion p_From, Quaternion p_To) =>
        follow_Rotation_Damp ? Turn.Toward(p_From, p_To, DeltaTime * (1 - follow_Rotation_Smooth + 3) * 100) : p_To;
}
