/*
 * Fills one pillar with a fighter's icon, share and figure and lets it grow from the ground. Show
 * notes the start time and the final height; Rise, called by Show and then in each frame, works
 * out the height from the clock alone, so another Show simply starts the rise anew.
 */
namespace ROzuredura;

/// <summary>One fighter on his pillar.</summary>
public sealed partial class CompGUIDealRankItem : Component
{
    public required Image iconImage, dealProgressImage;
    public required Text dealRatioText;
    public required ModelView figure;
    public required Node pillar, glory;

    private double _riseTime;
    private float _height, _riseSeconds;

    public void Show(
        SubTableItem_Character p_Fighter, float p_Share, float p_Height, bool p_IsBest, float p_Width, float p_Delay, float p_RiseSeconds)
    {
        iconImage.spriteName = p_Fighter.iconName;
        dealProgressImage.fillAmount = p_Share;
        dealRatioText.text = JTableManager.Get_StringFormat(Str_Unit_Percent1, p_Share * 100);
        figure.Show_Prefab(p_Fighter.HighModelResourcePath);
        figure.Play(p_IsBest ? "Happy" : "Idle");
        glory.SetActive(p_IsBest);
        (_riseTime, _riseSeconds, _height) = (Node.Stage.Time.Real + p_Delay, p_RiseSeconds, Foot + Room * p_Height);
        pillar.Rect!.SizeDelta = new(p_Width - 8, 0);
        Rise();
    }

    protected override void EachFrame() => Rise();

    private void Rise()
    {
        // During the delay the quotient is negative, and the clamp keeps the pillar at 0.
        float part = Math.Clamp((float)(Node.Stage.Time.Real - _riseTime) / _riseSeconds, 0, 1);
        // Fast at first, slow at the end: after half the time 1 - 0.5³ = 0.875 of the height is
        // reached.
        pillar.Rect!.SizeDelta = pillar.Rect.SizeDelta with { Y = _height * (1 - MathF.Pow(1 - part, 3)) };
    }
}
