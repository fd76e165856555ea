/*
 * Finds the parts touched along the way from the last look to the present position. EachFrame
 * caches the way, tests the registered parts of living enemies on it and hands all contacts to
 * onCollision at once. Only a completed look moves _prevPosition on, so a skipped frame lengthens
 * the next way and leaves no gap. It relies on the colliders having updated their projected
 * positions earlier in the frame.
 */
namespace ROzuredura;

/// <summary>Looks what a shot has swept over since the last look. Slow shots are looked at in every second frame.</summary>
[FrameOrder(60)]
public sealed class CompShotCollider : Component
{
    public AllyFlagsType targetAlly;
    public Action<Dictionary<CompBeHittable, CollisionInfo>>? onCollision;

    /// <summary>
    /// Used again for every look and cleared in EachFrame, so a listener must not keep it.
    /// </summary>
    private readonly Dictionary<CompBeHittable, CollisionInfo> _collisionInfoDic = [];
    private CompCollider? _compCollider;
    private Vector3 _prevPosition, _currPosition, _centerPosBetweenPrevPosAndCurrPos;
    private float _centerPosCircleRadius, _sqrDistancePrevToCurr;
    private int _prevFrameCount;

    protected override void WhenCreated()
    {
        _compCollider = Node.GetInChildren<CompCollider>(inactive: true);
        if (_compCollider == null) RulesLog.Error("CompCollider가 하위 존재해야합니다.");
    }

    protected override void WhenEnabled() => Forget_Way();

    protected override void WhenDisabled() => Forget_Way();

    protected override void EachFrame()
    {
        if (_compCollider is not { } own) return;
        _collisionInfoDic.Clear();
        Cache_Way();
        int frame = Node.Stage.Time.Frame;
        float radius = own.convertedRadius;
        // Slow means less than its own diameter since the last look: with a radius of 0.5, a
        // squared way below 1. Such a shot waits until two frames have passed.
        if (_sqrDistancePrevToCurr < 4 * radius * radius && frame < _prevFrameCount + 2) return;

        foreach (CompBeHittable part in CompBeHittable.enabledCompBeHittable_Dic.Values)
        {
            if (part.compActor?.partyMember is { aliveStatus: AliveStatus.Alive } member && (member.myAlly & targetAlly) != 0) Touch(part);
        }
        // Called only after the walk, because a hit can kill a part and so change the dictionary
        // being walked.
        if (_collisionInfoDic.Count > 0) onCollision?.Invoke(_collisionInfoDic);
        (_prevFrameCount, _prevPosition) = (frame, own.Position);
    }

    /// <summary>
    /// Brings the collider up to date first, so that the way begins where the shot starts.
    /// </summary>
    public void Init()
    {
        _compCollider?.ManaualUpdate();
        Cache_Way();
    }

    /// <summary>The squared distance of a contact. The way counts as an endless line; whoever is far from its middle is sorted out before.</summary>
    public float? Check_Collision(CompCollider p_CompCollider)
    {
        Vector3 target = p_CompCollider.Position, way = target - _currPosition;
        float own = _compCollider!.convertedRadius,
            reach = own + p_CompCollider.convertedRadius,
            broad = _centerPosCircleRadius + p_CompCollider.convertedRadius;
        // A cheap first test: this circle around the middle of the way covers both of its ends.
        if (Vector3.DistanceSquared(target, _centerPosBetweenPrevPosAndCurrPos) > broad * broad) return null;
        float sqrDistance = way.LengthSquared();
        if (sqrDistance <= reach * reach) return sqrDistance;
        if (_sqrDistancePrevToCurr < own) return null;
        Vector3 back = Vector3.Normalize(_prevPosition - _currPosition);
        // Taking away the share along the way leaves the distance from the line. From (0,0,0) to
        // (4,0,0) with a target at (2,1,0), way is (-2,1,0) and (0,1,0) remains, so a reach of 1
        // touches. The result is still 5, the squared distance from the present position.
        return (way - back * Vector3.Dot(back, way)).LengthSquared() <= reach * reach ? sqrDistance : null;
    }

    private void Touch(CompBeHittable p_CompBeHittable)
    {
        foreach (CompCollider collider in p_CompBeHittable.compCollider_List)
        {
            if (Check_Collision(collider) is not { } sqrDistance) continue;
            Vector3 way = collider.Position - _prevPosition;
            // A part counts once per look, with the first of its colliders that is touched; going
            // on could add the same key again, which throws. A zero way stays zero, since
            // normalizing it would give NaN.
            _collisionInfoDic.Add(p_CompBeHittable, new(sqrDistance, p_CompBeHittable, collider, way == Vector3.Zero ? way : Vector3.Normalize(way)));
            return;
        }
    }

    private void Cache_Way()
    {
        if (_compCollider is not { } own) return;
        _currPosition = own.Position;
        // Zero stands for no earlier position. A point just behind the shot gives the first way a
        // direction.
        if (_prevPosition == Vector3.Zero) _prevPosition = _currPosition - Node.Forward * 0.001f;
        _sqrDistancePrevToCurr = Vector3.DistanceSquared(_currPosition, _prevPosition);
        _centerPosBetweenPrevPosAndCurrPos = (_currPosition + _prevPosition) / 2;
        _centerPosCircleRadius = Vector3.Distance(_centerPosBetweenPrevPosAndCurrPos, _currPosition) + own.convertedRadius;
    }

    private void Forget_Way() => (_prevPosition, _prevFrameCount) = (Vector3.Zero, 0);
}
