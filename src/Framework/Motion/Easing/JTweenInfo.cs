/*
 * Holds one movement and works out its position afresh from the present time, so the path does not
 * depend on the frame rate.
 */
namespace ROzuredura;

public sealed class JTweenInfo
{
    public enum TweenStatus { Ready, Playing, Complete }

    public long id;
    public TweenStatus status;
    public required Node transform;
    public float delay;
    public double startTime, endTime;
    public CurveType curveType;
    public bool isApplyPosition;
    public Vector3 startPostion, endPostion;
    public bool unscaledTime;

    public void Remove() => JTween.Remove(this);

    internal void Step(StageTime p_Time)
    {
        if (status == TweenStatus.Complete) return;
        double now = unscaledTime ? p_Time.Real : p_Time.Game;
        if (now < startTime) return;
        // Set before the node is looked at, so a movement also completes when its node is gone.
        status = now >= endTime ? TweenStatus.Complete : TweenStatus.Playing;
        if (!isApplyPosition || !transform.Exists()) return;
        // Clamped, so while a curve swings below 0 or above 1 the node stands still at that end.
        float part = Math.Clamp(JCurve.Get_EvaluatedValue(curveType, startTime, endTime, now), 0, 1);
        transform.LocalPosition = Vector3.Lerp(startPostion, endPostion, part);
    }
}
