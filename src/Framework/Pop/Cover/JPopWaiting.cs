/*
 * Covers the game during a wait: Show passes its arguments to Begin, and the overrides supply the
 * blocking and the look.
 */
namespace ROzuredura;

/// <summary>While the game cannot go on without an answer.</summary>
public sealed partial class JPopWaiting : JPopCover
{
    public required Image bgImage;
    public required Node WaitingGo;

    public void Show(Action? p_RunOnDarkEffectComplete = null, float p_BgAlpha = 0, bool p_Immediately = false) =>
        Begin(p_RunOnDarkEffectComplete, p_BgAlpha, p_Immediately);

    protected override int FramesBeforeComplete => 2;

    protected override void Hold_Touches(bool p_Bool)
    {
        Hold_UI(p_Bool);
        Hold_Ray(p_Bool);
    }

    protected override void Set_Shown(float p_Part)
    {
        nestedCanvasGroup.alpha = p_Part;
        // With _bgAlphaEnd at 0.6, a part of 0.5 gives the color an alpha of 0.3.
        bgImage.color = Color.Black.WithAlpha(_bgAlphaEnd * p_Part);
    }
}
