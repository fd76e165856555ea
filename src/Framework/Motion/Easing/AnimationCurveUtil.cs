/*
 * Checks that a curve runs from time 0 to time 1, and on request from one given value to another,
 * and logs a warning for the first fault found. The checks return true when nothing was wrong and
 * leave the curve as it is.
 */
namespace ROzuredura;

/// <summary>Tells authors of templates about curves that movements would misread. The movements run with them all the same.</summary>
public static class AnimationCurveUtil
{
    public static bool Check_NormalizedCurve(string p_LogTitle, Curve p_AnimationCurve, Component p_Object)
    {
        IReadOnlyList<CurveKey> keys = p_AnimationCurve.Keys;
        string? fault = keys.Count < 2
            ? "needs at least 2 keys"
            : keys[0].Time != 0 ? "must begin at time 0" : keys[^1].Time != 1 ? "must end at time 1" : null;
        return Warn(p_LogTitle, p_Object, fault);
    }

    public static bool Check_NormalizedCurve(string p_LogTitle, Curve p_AnimationCurve, Component p_Object, float p_StartValue, float p_EndValue)
    {
        // Must come first: it also makes sure that there are keys to read below.
        if (!Check_NormalizedCurve(p_LogTitle, p_AnimationCurve, p_Object)) return false;
        // Compared exactly, so an end value of 0.999 is a fault where 1 is asked for.
        string? fault = p_AnimationCurve.Keys[0].Value != p_StartValue ? $"must begin with the value {p_StartValue}"
            : p_AnimationCurve.Keys[^1].Value != p_EndValue ? $"must end with the value {p_EndValue}" : null;
        return Warn(p_LogTitle, p_Object, fault);
    }

    private static bool Warn(string p_LogTitle, Component p_Object, string? p_Fault)
    {
        if (p_Fault != null) RulesLog.Warning($"{p_LogTitle}: a curve of {p_Object.GetType().Name} in {p_Object.Node} {p_Fault}.");
        return p_Fault == null;
    }
}
