/*
 * Shows the stack bonus gauges after the first tutorial group is complete. Contract_StackBonus
 * listens for completed groups and writes the tip text once, and each completion runs
 * Refresh_StackBonusGroup over the gauges.
 */
namespace ROzuredura;

/// <summary>Gauges of points, there once the player has learnt the basics.</summary>
public sealed partial class CompBattleUIMenu
{
    public required CompGUIStackBonus[] compStackBonusArray;
    public required Text dragon10TierStackBonusTipDesc;

    private static SubTable_StackBonusConfig StackBonusConfigs => JTableManager.RootTable!.Get_SubTable<SubTable_StackBonusConfig>();

    private void Contract_StackBonus()
    {
        var quests = Player.Get_SubPlayerData<SubPlayerData_Quest>();
        Contract(
            () => quests.OnApplied_TutorialGroupComplete += OnTutorialGroupComplete,
            () => quests.OnApplied_TutorialGroupComplete -= OnTutorialGroupComplete);
        // A missing config item passes null to the format instead of throwing.
        dragon10TierStackBonusTipDesc.text = JTableManager.Get_StringFormat(
            Str_UI_Mainmenu_Tier10DragonBonusDesc, StackBonusConfigs.Get_Item(CompGUIStackBonus.Tier10Dragon)?.pickStackPoint);
    }

    /// <summary>
    /// The index is not needed, as the refresh asks about group 0 itself.
    /// </summary>
    private void OnTutorialGroupComplete(int p_GroupIndex) => Refresh_StackBonusGroup();

    private void Refresh_StackBonusGroup()
    {
        bool isLearnt = Player.Get_SubPlayerData<SubPlayerData_Quest>().IsCompleteTutorialGroup(0);
        // A gauge without an id keeps its state. The others need both the tutorial and a config
        // item that is active, so a missing item hides the gauge.
        foreach (CompGUIStackBonus gauge in compStackBonusArray)
            if (gauge.stackBonusId != "") gauge.Node.SetActive(isLearnt && StackBonusConfigs.Get_Item(gauge.stackBonusId) is { active: true });
    }
}
