/*
 * Decides when a shot looks for a new target. Refresh_Target first drops a target that is gone,
 * then may search for three reasons in turn: some time after a hit, once some time after the
 * launch, and repeatedly while there is none. Find_Target searches from the bullet's place and
 * passes on those already hit as excluded.
 */
namespace ROzuredura;

public sealed partial class CompShot
{
    private const float FirstRetargetingInterval = 0.1f, IntervalAfterFind = 0.2f, IntervalAfterMiss = 0.5f;

    private bool _retargetingOnTimeDone, _resetTargetOnHit_Done;
    private double _retargetingOnLostTargetDoneTime;
    private float _retargetingOnLostTargetInterval = FirstRetargetingInterval;

    private void Find_Target() =>
        jTargetTransformAgent = CompBeHittable.Find(compShotBullet.Node.Position, targetAlly, targetFindType, excludedTarget_HashSet);

    /// <summary>A delay of 0 is never over: the weapon has just chosen the target.</summary>
    private void Reset_Targeting() => _retargetingOnTimeDone = retargetingOnTime && retargetingOnTime_Delay == 0;

    private void Refresh_Target(double p_Now)
    {
        if (jTargetTransformAgent is { JTargetTransform: null }) jTargetTransformAgent = null;

        if (resetTargetOnHit && _lastHitTime != 0 && !_resetTargetOnHit_Done && p_Now > _lastHitTime + resetTargetOnHit_Dealy)
        {
            // Emptied before the search, so that earlier victims can be found again. The search
            // after launch is then marked as done too and does not replace this choice.
            excludedTarget_HashSet.Clear();
            Find_Target();
            _resetTargetOnHit_Done = _retargetingOnTimeDone = true;
        }
        if (retargetingOnTime && !_retargetingOnTimeDone && p_Now > _aliveStartedTime + retargetingOnTime_Delay)
        {
            Find_Target();
            _retargetingOnTimeDone = true;
        }
        if (retargetingOnLostTarget && jTargetTransformAgent == null && p_Now > _retargetingOnLostTargetDoneTime + _retargetingOnLostTargetInterval)
        {
            Find_Target();
            _retargetingOnLostTargetDoneTime = p_Now;
            // After a find the next search may come 0.2 seconds later, after a miss only after
            // 0.5, which spares repeated searches while nobody is there.
            _retargetingOnLostTargetInterval = jTargetTransformAgent != null ? IntervalAfterFind : IntervalAfterMiss;
        }
    }
}
