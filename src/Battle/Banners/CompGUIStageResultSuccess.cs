/*
 * Fills the victory banner and switches off whatever has nothing to show, while StageBanner
 * handles the animator.
 */
using System.Globalization;

namespace ROzuredura;

public sealed partial class CompGUIStageResultSuccess : StageBanner
{
    public required Text goldText, timeText, extraText;
    public required Node goldGo, newRecord, extraGo;

    public void Show() => Set_IsShow(true);

    /// <summary>
    /// A banner that is already hidden leaves its animator untouched.
    /// </summary>
    public override void Hide()
    {
        if (IsShow) base.Hide();
    }

    public void Set_Gold(long p_Gold)
    {
        // Zero hides the whole figure, icon included, and the old text stays unseen.
        goldGo.SetActive(p_Gold != 0);
        if (p_Gold != 0) goldText.text = p_Gold.ToString("N0", CultureInfo.CurrentCulture);
    }

    public void Set_Time(float p_Seconds) => timeText.text = Time_Text(p_Seconds);

    public void SetActive_NewRecord(bool p_IsActive) => newRecord.SetActive(p_IsActive);

    public void Set_ExtraText(string? p_Text)
    {
        // Null and empty both hide the line.
        extraGo.SetActive(!string.IsNullOrEmpty(p_Text));
        extraText.text = p_Text ?? "";
    }
}
