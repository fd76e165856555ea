namespace ROzuredura;

/// <summary>Hides the screen while what lies beneath is torn down and built again.</summary>
public sealed partial class JPopLoading : JPopCover
{
    public required Text loadingText;

    public void Show(Action? p_RunOnDarkEffectComplete, string p_Text = "", float p_BgAlpha = 1, bool p_Immediately = false)
    {
        loadingText.text = p_Text;
        Begin(p_RunOnDarkEffectComplete, p_BgAlpha, p_Immediately);
    }

    protected override int FramesBeforeComplete => 1;

    protected override void Hold_Touches(bool p_Bool) => Hold_Ray(p_Bool);

    protected override void Set_Shown(float p_Part) => nestedCanvasGroup.alpha = _bgAlphaEnd * p_Part;
}
