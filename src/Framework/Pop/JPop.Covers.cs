/*
 * Static entry points to the loading cover, the waiting cover and the fader, all forwarded to the
 * parts held by the JPop instance, which must exist by then. The CR_ methods are iterators:
 * calling one does nothing until it is run as a sequence, and it ends when the cover or fade has
 * done its work.
 */
namespace ROzuredura;

/// <summary>What lies over the whole screen.</summary>
public sealed partial class JPop
{
    /// <summary>Hides the screen. The callback comes when it is covered, which is the moment to rebuild what lies beneath.</summary>
    public static void PopLoading(Action? p_RunOnDarkEffectComplete, string p_Text = "", float p_BgAlpha = 1) =>
        Instance.jPopLoading.Show(p_RunOnDarkEffectComplete, p_Text, p_BgAlpha);

    public static void PopLoadingImmediately(float p_BgAlpha = 1) => Instance.jPopLoading.Show(null, "", p_BgAlpha, p_Immediately: true);

    /// <summary>Goes on when the screen is covered.</summary>
    public static IEnumerator<Wait> CR_PopLoading(string p_Text = "", float p_BgAlpha = 1)
    {
        bool isDark = false;
        // The callback sets the captured flag. If it comes during this call, the loop ends without
        // waiting a frame.
        PopLoading(() => isDark = true, p_Text, p_BgAlpha);
        while (!isDark) yield return Wait.NextFrame;
    }

    public static void PopLoadingClose() => Instance.jPopLoading.Close();

    public static bool IsPopLoadingShow => Instance.jPopLoading.IsShow;

    public static void PopWaiting(
        Action? p_RunOnDarkEffectComplete = null, string p_Text = "", float p_BgAlpha = 0, bool p_Immediately = false) =>
        Instance.jPopWaiting.Show(p_RunOnDarkEffectComplete, p_BgAlpha, p_Immediately);

    public static void PopWaitingClose() => Instance.jPopWaiting.Close();

    public static bool IsPopWaitingShow => Instance.jPopWaiting.IsShow;

    /// <summary>
    /// Holds while the screen darkens and also once it is dark.
    /// </summary>
    public static bool IsFadeOut => Instance.jPopFader.CurrentFadeState is JPopFader.FadeStateType.FadeOut or JPopFader.FadeStateType.FadingOut;

    public static IEnumerator<Wait> CR_PopFaderFadeIn(float p_Duration, float p_StartAlpha = 1, float p_EndAlpha = 0, int p_ColorIndex = 0)
    {
        // The fade runs as a sequence of the JPop instance; the caller's own sequence just waits
        // for it.
        yield return Wait.For(Instance.StartSequence(Instance.jPopFader.CR_FadeIn(p_Duration, p_StartAlpha, p_EndAlpha, p_ColorIndex)));
    }

    public static IEnumerator<Wait> CR_PopFaderFadeOut(float p_Duration, float p_StartAlpha = 0, float p_EndAlpha = 1, int p_ColorIndex = 0)
    {
        // Started and awaited like the fade in, but by default the alpha goes from 0 to 1.
        yield return Wait.For(Instance.StartSequence(Instance.jPopFader.CR_FadeOut(p_Duration, p_StartAlpha, p_EndAlpha, p_ColorIndex)));
    }

    public static void PopFaderFadeOutImmediately() => Instance.jPopFader.FadeOutImmediately();

    public static void PopFaderFadeInImmediately() => Instance.jPopFader.FadeInImmediately();
}
