/*
 * Turns a moment between two times into an eased share from 0 to 1, by a static calculation that
 * keeps no state.
 */
namespace ROzuredura;

/// <summary>The easing curves.</summary>
public sealed partial class JCurve : JCoreSingleton<JCurve>
{
    public enum CurveType { EaseInSine, EaseOutSine, EaseInOutSine }

    [Template("JCurve_Prefab")]
    private static Node Template() => new("JCurve") { new JCurve() };

    protected override void OnCreated() { }

    public static float Get_EvaluatedValue(CurveType p_CurveType, double p_StartTime, double p_EndTime, double p_CurrentTime)
    {
        // Equal times would divide by zero; with 0.001 instead, the result is 0 up to the start
        // and 1 from 0.001 after it.
        double length = p_EndTime == p_StartTime ? 0.001 : p_EndTime - p_StartTime;
        float u = Math.Clamp((float)((p_CurrentTime - p_StartTime) / length), 0, 1);
        // Halfway, at u = 0.5, ease-in gives about 0.29, ease-out about 0.71 and the remaining
        // case 0.5.
        return p_CurveType switch
        {
            CurveType.EaseInSine => 1 - MathF.Cos(u * MathF.PI / 2),
            CurveType.EaseOutSine => MathF.Sin(u * MathF.PI / 2),
            _ => (1 - MathF.Cos(u * MathF.PI)) / 2,
        };
    }
}
