/*
 * Drives the alpha, the touches and the active state of one covering image. CR_FadeOut and
 * CR_FadeIn are sequences that the caller must run; each takes a new number from _fadeCount and
 * leaves the steps to CR_FadeLerp. A later fade makes the number of the earlier one stale, and the
 * earlier one then stops without changing the state. The two immediate methods set the end state
 * directly, without a sequence.
 */
namespace ROzuredura;

/// <summary>Fades the screen to a colour and back, on game time.</summary>
public sealed partial class JPopFader : Component
{
    public required UiGroup fadeCanvasGroup;
    public required Image faderImage;
    public required Color[] faderColors;

    /// <summary>
    /// The number of the newest fade. A running fade compares its own number with this after each
    /// wait.
    /// </summary>
    private int _fadeCount;

    /// <summary>In: the scene is seen. Out: it is covered.</summary>
    public enum FadeStateType { FadeIn, FadeOut, FadingIn, FadingOut }

    public FadeStateType CurrentFadeState { get; private set; } = FadeStateType.FadeOut;

    protected override void WhenCreated() => Cover(false);

    public IEnumerator<Wait> CR_FadeOut(float p_Duration, float p_StartAlpha = 0, float p_EndAlpha = 1, int p_ColorIndex = 0)
    {
        if (CurrentFadeState == FadeStateType.FadeOut) yield break;
        // Colour and start alpha are taken from the caller only when the fader is at rest. In the
        // middle of a fade both stay as they are, so nothing jumps: a fade in caught at alpha 0.4
        // goes from 0.4 to p_EndAlpha, over the full p_Duration.
        if (CurrentFadeState == FadeStateType.FadeIn) Set_Color(p_ColorIndex);
        else p_StartAlpha = fadeCanvasGroup.alpha;

        // Must be raised before CR_FadeLerp starts, since that reads the count as its own number.
        int fade = ++_fadeCount;
        CurrentFadeState = FadeStateType.FadingOut;
        fadeCanvasGroup.Node.SetActive(true);
        // Touches are blocked from the start of the fade, not just when the screen is covered.
        fadeCanvasGroup.touches = true;
        yield return Wait.For(CR_FadeLerp(p_StartAlpha, p_EndAlpha, p_Duration));
        if (fade == _fadeCount) CurrentFadeState = FadeStateType.FadeOut;
    }

    public IEnumerator<Wait> CR_FadeIn(float p_Duration, float p_StartAlpha = 1, float p_EndAlpha = 0, int p_ColorIndex = 0)
    {
        if (CurrentFadeState == FadeStateType.FadeIn) yield break;
        if (CurrentFadeState == FadeStateType.FadeOut) Set_Color(p_ColorIndex);
        else p_StartAlpha = fadeCanvasGroup.alpha;

        int fade = ++_fadeCount;
        CurrentFadeState = FadeStateType.FadingIn;
        // The scene can be touched again as soon as it begins to show; the node stays active until
        // the alpha has run its course.
        fadeCanvasGroup.touches = false;
        yield return Wait.For(CR_FadeLerp(p_StartAlpha, p_EndAlpha, p_Duration));
        // A newer fade owns the node by now, and switching it off here would hide that fade.
        if (fade != _fadeCount) yield break;
        fadeCanvasGroup.Node.SetActive(false);
        CurrentFadeState = FadeStateType.FadeIn;
    }

    public void FadeOutImmediately(int p_ColorIndex = 0)
    {
        Cover(true);
        Set_Color(p_ColorIndex);
        CurrentFadeState = FadeStateType.FadeOut;
    }

    public void FadeInImmediately()
    {
        Cover(false);
        CurrentFadeState = FadeStateType.FadeIn;
    }

    /// <summary>A fade that begins while this one runs takes over from where it stands.</summary>
    private IEnumerator<Wait> CR_FadeLerp(float p_StartAlpha, float p_EndAlpha, float p_Duration)
    {
        StageTime time = Stage.Current.Time;
        double start = time.Game;
        int fade = _fadeCount;
        float part;
        do
        {
            // Progress is taken from game time, so it stands still when that does. With a duration
            // of 0.5, 0.25 seconds in, part is 0.5, and a fade from 1 to 0 has alpha 0.5.
            part = Math.Clamp((float)(time.Game - start) / p_Duration, 0, 1);
            fadeCanvasGroup.alpha = float.Lerp(p_StartAlpha, p_EndAlpha, part);
            yield return Wait.NextFrame;
            // Checked right after the wait, before alpha is written again, so that two fades do
            // not pull at it in turn.
            if (fade != _fadeCount) yield break;
        }
        while (part < 1);
        fadeCanvasGroup.alpha = p_EndAlpha;
    }

    private void Cover(bool p_Bool)
    {
        fadeCanvasGroup.Node.SetActive(p_Bool);
        fadeCanvasGroup.touches = p_Bool;
        fadeCanvasGroup.alpha = p_Bool ? 1 : 0;
    }

    /// <summary>-1 keeps the colour.</summary>
    private void Set_Color(int p_ColorIndex)
    {
        if (p_ColorIndex != -1) faderImage.color = faderColors[p_ColorIndex];
    }
}
