/*
 * Names the shared curves in the order of the array in JCurve, which is indexed by these values:
 * three per family, so EaseOutQuad is 1 * 3 + 1 = 4, then the shakes from 30.
 */
namespace ROzuredura;

public enum CurveType
{
    EaseInSine, EaseOutSine, EaseInOutSine,
    EaseInQuad, EaseOutQuad, EaseInOutQuad,
    EaseInCubic, EaseOutCubic, EaseInOutCubic,
    EaseInQuart, EaseOutQuart, EaseInOutQuart,
    EaseInQuint, EaseOutQuint, EaseInOutQuint,
    EaseInExpo, EaseOutExpo, EaseInOutExpo,
    EaseInCirc, EaseOutCirc, EaseInOutCirc,
    EaseInBack, EaseOutBack, EaseInOutBack,
    EaseInElastic, EaseOutElastic, EaseInOutElastic,
    EaseInBounce, EaseOutBounce, EaseInOutBounce,
    ShakeHitSinePositive, ShakeHitHardPositive, ShakeHitSine, ShakeHitHard,
}
