/*
 * Shows how many points of one stack bonus the player has and how many picks they are worth.
 * Collect copies the points and the limits into the fields, and Refresh draws from those fields,
 * so Collect has to come first. With autoRefresh the component does both when enabled and after
 * each gain; otherwise the caller uses Set and then Refresh.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>A gauge of points that the player fills by playing. Each full one is worth a pick.</summary>
public sealed partial class CompGUIStackBonus : Component
{
    public bool autoRefresh;
    public string stackBonusId = "";
    public int stackPoint, pickStackPoint = 100, maxPickStackPoint = 500;
    public Text? currStackPointText, pickStackPointText, stackPointRatioText, pickableCountText, maxPickableCountText;

    /// <summary>The first fills up to one pick, the second beyond it.</summary>
    public Image? chargingProgressImage, fullProgressImage;
    public CompGUIStateGroup? fullStateGroup;
    public Node? chargingEffectGo, fullEffectGo;

    private static SubPlayerData_StackBonus Bonuses => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_StackBonus>();

    protected override void WhenEnabled()
    {
        if (stackBonusId == "" || !autoRefresh) return;
        Collect();
        Refresh();
        Bonuses.onStackPointAdded += OnStackPointAdded;
    }

    protected override void WhenDisabled()
    {
        // Mirrors the condition in WhenEnabled, so autoRefresh and whether an id is set should not
        // change while the component is enabled.
        if (stackBonusId != "" && autoRefresh) Bonuses.onStackPointAdded -= OnStackPointAdded;
    }

    /// <summary>
    /// Reads the new values but draws nothing; Refresh must follow.
    /// </summary>
    public void Set(string p_StackBonusId)
    {
        stackBonusId = p_StackBonusId;
        Collect();
    }

    public void Collect()
    {
        // The id must exist in the table, since the row is used without a check.
        SubTableItem_StackBonusConfig row = JTableManager.RootTable!.Get_SubTable<SubTable_StackBonusConfig>().Get_Item(stackBonusId)!;
        (stackPoint, pickStackPoint, maxPickStackPoint) = (Bonuses.GetStackPoint(stackBonusId), row.pickStackPoint, row.maxStackPoint);
    }

    public void Refresh()
    {
        // With 250 points and 100 per pick the ratio is 2.5: the text says 250, one pick is
        // charged fully, and two can be made.
        float ratio = (float)stackPoint / pickStackPoint;
        bool isFull = ratio >= 1;
        currStackPointText?.text = stackPoint.ToString("n0", CultureInfo.CurrentCulture);
        pickStackPointText?.text = pickStackPoint.ToString("n0", CultureInfo.CurrentCulture);
        stackPointRatioText?.text = (ratio * 100).ToString("0.##", CultureInfo.CurrentCulture);
        pickableCountText?.text = Divide(stackPoint);
        maxPickableCountText?.text = Divide(maxPickStackPoint);
        chargingProgressImage?.fillAmount = Math.Min(ratio, 1);
        // Only the part beyond whole picks: 0.5 for a ratio of 2.5, and 0 again at exactly 2.
        fullProgressImage?.fillAmount = isFull ? ratio - MathF.Floor(ratio) : 0;
        fullStateGroup?.Apply(isFull ? "Full" : "Charging");
        chargingEffectGo?.SetActive(!isFull);
        fullEffectGo?.SetActive(isFull);
    }

    public void OnStackPointAdded(string p_Id, int p_PrevPoint, int p_AddPoint)
    {
        // The event reports gains of other bonuses too.
        if (p_Id != stackBonusId) return;
        Collect();
        Refresh();
    }

    /// <summary>
    /// Whole picks, rounded down: 250 by 100 gives 2. Zero points per pick gives 0 instead of an
    /// exception.
    /// </summary>
    private string Divide(int p_Points) => (pickStackPoint == 0 ? 0 : p_Points / pickStackPoint).ToString(CultureInfo.InvariantCulture);
}
