namespace ROzuredura;

/// <summary>While the game cannot go on without an answer.</summary>
public sealed partial class JPopWaiting : JPopCover
{
    public required Image bgImage;
    public required Node sign;

    /// <param name="p_HasSign">Without it something else on the screen tells of the wait.</param>
    public void Show(Action? p_RunOnDarkEffectComplete = null, float p_BgAlpha = 0, bool p_Immediately = false, bool p_HasSign = true)
    {
        sign.SetActive(p_HasSign);
        Begin(p_RunOnDarkEffectComplete, p_BgAlpha, p_Immediately);
    }

    protected override int FramesBeforeComplete => 2;

    protected override void Hold_Touches(bool p_Bool)
    {
        Hold_UI(p_Bool);
        Hold_Ray(p_Bool);
    }

    protected override void Set_Shown(float p_Part)
    {
        nestedCanvasGroup.alpha = p_Part;
        bgImage.color = Color.Black.WithAlpha(_bgAlphaEnd * p_Part);
    }
}
