/*
 * Keeps a list of the enabled draggables, which the two static searches walk, and glides its node
 * to a target in a straight line at even speed. Set_MoveTarget records start, target, start time
 * and duration; Update_MoveToTarget then works out the place from game time, at most once a frame.
 * Enabling and disabling both end a glide where it stands, and the list holds a draggable only
 * between the two.
 */
namespace ROzuredura;

/// <summary>Something on the field that a finger can move.</summary>
public sealed class CompDraggable : Component
{
    private static readonly HostStatic<List<CompDraggable>> _enabledCompDraggable_List = new(static () => []);

    /// <summary>It glides to where it is sent, so many units a second.</summary>
    public bool useMoveSpeed = true;
    public float moveToTargetSpeeds = 80;

    /// <summary>How near a finger or another one has to be.</summary>
    public float radius = 0.5f;
    public bool isDragging;

    private bool _isMovingToTarget;
    private Vector3 _moveToTargetStartedPostion, _moveToTargetPostion;
    private double _moveToTargetStartedTime;
    private float _moveToTargetDuration;
    /// <summary>
    /// Frame of the last step, so that EachFrame and Set_MoveTarget together move the node only
    /// once in it.
    /// </summary>
    private int _frameCount_Update_MoveToTarget;

    public static List<CompDraggable> enabledCompDraggable_List => _enabledCompDraggable_List.Value;

    protected override void WhenEnabled()
    {
        Stop_MoveToTarget();
        enabledCompDraggable_List.Add(this);
    }

    protected override void WhenDisabled()
    {
        Stop_MoveToTarget();
        enabledCompDraggable_List.Remove(this);
    }

    protected override void EachFrame() => Update_MoveToTarget();

    /// <summary>The earliest enabled one wins when two are equally near.</summary>
    public static CompDraggable? Find_ClosestCompDraggable_InRadius(Vector3 p_FromPosition, CompDraggable? p_ExcludeCompDraggable)
    {
        CompDraggable? found = null;
        float best = float.MaxValue;
        foreach (CompDraggable draggable in enabledCompDraggable_List)
        {
            float distance = Vector3.Distance(draggable.Node.Position, p_FromPosition);
            // The candidate's own radius counts, and a distance equal to it is already outside.
            if (draggable != p_ExcludeCompDraggable && distance < draggable.radius && distance < best) (found, best) = (draggable, distance);
        }
        return found;
    }

    /// <summary>
    /// Gives back everything in reach with its distance, not sorted by nearness, and null instead
    /// of an empty dictionary.
    /// </summary>
    public static Dictionary<CompDraggable, float>? Find_ClosestCompDraggableDic_InRadius(
        Vector3 p_FromPosition, CompDraggable? p_ExcludeCompDraggable)
    {
        Dictionary<CompDraggable, float> found = [];
        foreach (CompDraggable draggable in enabledCompDraggable_List)
        {
            float distance = Vector3.Distance(draggable.Node.Position, p_FromPosition);
            if (draggable != p_ExcludeCompDraggable && distance < draggable.radius) found.Add(draggable, distance);
        }
        return found.Count == 0 ? null : found;
    }

    public void Set_MoveTarget(Vector3 p_TargetPosition, bool p_Immediately)
    {
        if (!useMoveSpeed || p_Immediately)
        {
            Node.Position = p_TargetPosition;
            _isMovingToTarget = false;
            return;
        }
        // Brings a running glide up to the present, so that the new one starts from there and not
        // from last frame's place.
        Update_MoveToTarget();
        _isMovingToTarget = true;
        DueSteps = FrameSteps.All;
        (_moveToTargetStartedPostion, _moveToTargetPostion) = (Node.Position, p_TargetPosition);
        _moveToTargetStartedTime = Node.Stage.Time.Game;
        float duration = Vector3.Distance(Node.Position, p_TargetPosition) / moveToTargetSpeeds;
        // Keeps the divisor above zero when the node is already there. Otherwise 8 units at speed
        // 80 take 0.1 seconds.
        _moveToTargetDuration = duration == 0 ? 0.0001f : duration;
    }

    public void Stop_MoveToTarget()
    {
        _isMovingToTarget = false;
        DueSteps = FrameSteps.None;
    }

    public void Update_MoveToTarget()
    {
        StageTime time = Node.Stage.Time;
        if (!_isMovingToTarget || _frameCount_Update_MoveToTarget == time.Frame) return;
        _frameCount_Update_MoveToTarget = time.Frame;
        // After 0.025 of 0.1 seconds this is 0.25, a quarter of the way from the fixed start.
        // Beyond 1 the glide ends exactly on the target.
        float part = (float)(time.Game - _moveToTargetStartedTime) / _moveToTargetDuration;
        _isMovingToTarget = part <= 1;
        Node.Position = _isMovingToTarget ? Vector3.Lerp(_moveToTargetStartedPostion, _moveToTargetPostion, part) : _moveToTargetPostion;
    }
}
