/*
 * Sets the name before showing the banner, so it does not appear with the previous one.
 */
namespace ROzuredura;

/// <summary>Says who has come.</summary>
public sealed partial class CompGUIBossEntrance : StageBanner
{
    public required Text nameText;

    public void Show(string p_Name)
    {
        nameText.text = p_Name;
        Set_IsShow(true);
    }
}
