/*
 * Keeps a gauge in step with the player's points for one stackBonusId. Collect copies the points,
 * the limits and the grade of the coming reward into fields, and Refresh draws from those fields
 * alone, so Collect has to run first. With autoRefresh and an id set, enabling does both and
 * subscribes to point gains, which repeat them until the component is disabled.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>A gauge of points that the player fills by playing. Each full one is worth a pick, whose reward is already certain.</summary>
public sealed partial class CompGUIStackBonus : Component
{
    public bool autoRefresh, getRewardImmediatly;
    public string stackBonusId = "";
    /// <summary>
    /// Collect overwrites all of these from the tables and the player's data. An index of -1 means
    /// that no effect matches the coming reward.
    /// </summary>
    public int stackPoint, pickStackPoint = 100, maxPickStackPoint = 500, fullGradeEffectIndex = -1;
    public Animator? animator;
    public Text? currStackPointText, pickStackPointText, stackPointRatioText, pickableCountText, maxPickableCountText;

    /// <summary>The first fills up to one pick, the second beyond it.</summary>
    public Image? chargingProgressImage, fullProgressImage;

    /// <summary>In the order of their shares.</summary>
    public ChargingGrade[] chargingGradeArray = [];

    /// <summary>One for each kind of reward, with its name: while it waits, and while it comes out.</summary>
    public List<Node> fullGradeEffectList = [], openGradeEffectArray = [];
    /// <summary>
    /// Must know the states "Full" and "Charging", the names Refresh applies.
    /// </summary>
    public CompGUIStateGroup? fullStateGroup;
    public Node? chargingEffectGo, fullEffectGo;

    /// <summary>What glows while less than this share is full.</summary>
    public sealed record ChargingGrade(float maxRatio, Node gradeEffect);

    /// <summary>Whether it is full, also while it is not seen.</summary>
    public bool IsPickable =>
        Bonuses.GetStackPoint(stackBonusId) >= JTableManager.RootTable!.Get_SubTable<SubTable_StackBonusConfig>().Get_Item(stackBonusId)?.pickStackPoint;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_StackBonus Bonuses => Player.Get_SubPlayerData<SubPlayerData_StackBonus>();

    protected override void WhenEnabled()
    {
        // Without an id there is no config row to read, and Collect would fail on it.
        if (stackBonusId == "" || !autoRefresh) return;
        Collect();
        Refresh();
        Bonuses.onStackPointAdded += OnStackPointAdded;
    }

    protected override void WhenDisabled()
    {
        if (stackBonusId != "" && autoRefresh) Bonuses.onStackPointAdded -= OnStackPointAdded;
        // The pick sequence may not reach its own release once the gauge is gone, and the UI would
        // then stay blocked under its label.
        Release_Input();
    }

    /// <summary>
    /// Fills the fields only. The caller draws with Refresh, and the subscription is made in
    /// WhenEnabled alone.
    /// </summary>
    public void Set(string p_StackBonusId)
    {
        stackBonusId = p_StackBonusId;
        Collect();
    }

    public void Collect()
    {
        Table table = JTableManager.RootTable!;
        // The id must have a row: an unknown one throws where the limits are read on the next
        // line.
        SubTableItem_StackBonusConfig row = table.Get_SubTable<SubTable_StackBonusConfig>().Get_Item(stackBonusId)!;
        (stackPoint, pickStackPoint, maxPickStackPoint) = (Bonuses.GetStackPoint(stackBonusId), row.pickStackPoint, row.maxStackPoint);
        // The number of picks already made decides which reward comes next, so the grade is known
        // before the pick. A missing reward table row or item leaves it null.
        string? grade = table.Get_SubTable<SubTable_StackBonusPickReward>().Get_Item(row.pickRewardId) is { } rewards
            ? Bonuses.PickRewardItem(rewards, Bonuses.GetPickCount(stackBonusId))?.effectTemplateId
            : null;
        // A null grade equals no node name, which gives -1.
        fullGradeEffectIndex = fullGradeEffectList.FindIndex(effect => effect.Name == grade);
    }

    public void Refresh()
    {
        // The cast keeps the fraction that integer division would drop: 250 points at 100 a pick
        // give 2.5.
        float ratio = (float)stackPoint / pickStackPoint;
        bool isFull = ratio >= 1;
        currStackPointText?.text = stackPoint.ToString("n0", CultureInfo.CurrentCulture);
        pickStackPointText?.text = pickStackPoint.ToString("n0", CultureInfo.CurrentCulture);
        stackPointRatioText?.text = (ratio * 100).ToString("0.##", CultureInfo.CurrentCulture);
        pickableCountText?.text = Divide(stackPoint);
        maxPickableCountText?.text = Divide(maxPickStackPoint);
        chargingProgressImage?.fillAmount = Math.Min(ratio, 1);
        // Shows the part beyond the last whole pick: a ratio of 2.5 fills half of it. At exactly 1
        // it is empty while the first image is full.
        fullProgressImage?.fillAmount = isFull ? ratio - MathF.Floor(ratio) : 0;
        // Takes the first grade whose limit lies above the ratio, so the array must rise. With
        // limits 0.5 and 1, a ratio of 0.5 already belongs to the second.
        ChargingGrade? charging = isFull ? null : Array.Find(chargingGradeArray, grade => ratio < grade.maxRatio);
        foreach (ChargingGrade grade in chargingGradeArray) grade.gradeEffect.SetActive(grade == charging);
        if (isFull) Show_Grade(fullGradeEffectList);
        fullStateGroup?.Apply(isFull ? "Full" : "Charging");
        chargingEffectGo?.SetActive(!isFull);
        fullEffectGo?.SetActive(isFull);
    }

    public void OnStackPointAdded(string p_Id, int p_PrevPoint, int p_AddPoint)
    {
        if (p_Id != stackBonusId) return;
        Collect();
        Refresh();
    }

    private void Show_Grade(List<Node> p_Effects)
    {
        // Switches off every effect but the chosen one; with -1 all go dark.
        for (int i = 0; i < p_Effects.Count; i++) p_Effects[i].SetActive(i == fullGradeEffectIndex);
    }

    /// <summary>
    /// Whole picks only: 250 points at 100 a pick give "2". A pick size of zero gives "0" instead
    /// of a division error.
    /// </summary>
    private string Divide(int p_Points) => (pickStackPoint == 0 ? 0 : p_Points / pickStackPoint).ToString(CultureInfo.InvariantCulture);
}
