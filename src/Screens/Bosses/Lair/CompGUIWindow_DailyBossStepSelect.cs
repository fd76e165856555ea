/*
 * Shows the stair to the boss of one world and starts fights or immediate wins from it. worldId
 * must be set before Enter, which looks up the world's row, follows its main attribute to the
 * boss's row, hands both to the views, and then fills the steps. The buttons of a step come back
 * through OnEnterButtonClicked and OnImmediateSuccessButtonClicked with the step's icon view,
 * whose Index says which step is meant.
 */
namespace ROzuredura;

/// <summary>The stair to one boss: how far up it is known, who goes, and what lies on each step.</summary>
public sealed partial class CompGUIWindow_DailyBossStepSelect : CompGUIWindow
{
    private CompElementGroup stepItemGroup = null!;
    private Node unusableAttributeGo = null!;
    private CompGUITeamPreset compGUITeamPreset = null!;
    private CompScrollSlider compGUIScrollSlider = null!;
    public string worldId = "";
    public SubTableItem_World? subTableItem_World;
    public SubTableItem_DailyBossAttribute? subTableItem_DailyBossAttribute;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_DailyBoss Record => Player.Get_SubPlayerData<SubPlayerData_DailyBoss>();

    public override void Enter()
    {
        subTableItem_World = Player.table.Get_SubTable<SubTable_World>().Get_Item(worldId)!;
        SubTableItem_DailyBossAttribute row = subTableItem_DailyBossAttribute =
            Player.table.Get_SubTable<SubTable_DailyBossAttribute>().Get_Item(subTableItem_World.mainAttributeId)!;
        unusableAttributeGo.SetActive(row.cannotSelectedAttributeId != "");
        // The team goes by the world's id, the same key OnEnterButtonClicked uses to look up the
        // preset.
        compGUITeamPreset.Set(worldId, worldId);
        compGUITeamPreset.Refresh();
        Node.Set(subTableItem_World);
        if (row.AttributeSubTableItem is { } attribute) Node.Set(attribute);
        Node.Set(row);
        // The boss's row sets the number of steps. The list is kept because the scroll target is
        // picked from it by index.
        List<Node> steps = stepItemGroup.Get_Element_List(row.maxStepCount);
        foreach (Node step in steps) step.Set(row);
        // The record's own open step is that of the last fight, which may have been behind another door.
        compGUIScrollSlider.TargetRt = steps.ElementAtOrDefault(Math.Clamp(Record.Get_StepIndex(row.attributeId), 0, steps.Count - 1));
        // Comes after TargetRt is set, as that is where it moves to. The target is clamped to the
        // list: with 10 steps and a step index of 10, the view goes to step 9, the last.
        compGUIScrollSlider.MoveToTarget();
    }

    public override void Exit() { }

    public void OnEnterButtonClicked(CompGUIViewDailyBossStepIcon p_StepIcon)
    {
        // The order of the checks decides which refusal is seen: a player with neither team nor
        // tries left hears of the team first. The pattern treats a missing preset and an empty one
        // alike.
        if (Player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(worldId) is not { Count: > 0 })
        {
            Refusal.Pop(Str_UI_DailyBoss_NotEnoughTeamPreset);
            JPop.PopGuideArrow(3, "TeamChange");
        }
        else if (Record.Get_ChallengeCount(JTimer.Get_UTCNow()) <= 0)
        {
            Refusal.Pop(Str_UI_DailyBoss_ErrorChallengeCount);
        }
        else if (CompBattleController.Instance is CompBattleController_Campaign campaign)
        {
            campaign.GoDailyBossMode(worldId, p_StepIcon.Index);
        }
        else
        {
            RulesLog.Error("A boss is visited from the campaign only.");
        }
    }

    public void OnImmediateSuccessButtonClicked(CompGUIViewDailyBossStepIcon p_StepIcon)
    {
        // Nothing is checked beforehand here, unlike on entering: the action's result decides, and
        // the lines below only report it.
        var action = ActionItem_DailyBoss_ImmediateSuccess.Run(Player, JTimer.Get_UTCNow(), worldId, p_StepIcon.Index);
        if (action.actionResultType == ActionResultType.Fail) Refusal.Pop(Get_Reason(action.failType));
        // A result that is neither Fail nor Success ends here without a word; the reward window
        // and the contribution belong to success alone.
        if (action.actionResultType != ActionResultType.Success) return;
        CompGUIJPopWindowItem_Reward.Create_GetReward(JTableManager.Get_String(Str_PopTitle_Reward), action.addedAssets);
        CompBattleController_Mode.Show_Contribution(action, "DailyBossClear");
    }

    public void OnTeamEditButtonClicked() => CompGUIWindowManager.Instance!.Open_TeamEdit(ModeId.DailyBoss, worldId);

    /// <summary>
    /// The last arm takes in every reason not named above it, so a new FailType is told as the last
    /// step's message until it gets an arm of its own.
    /// </summary>
    private static string Get_Reason(ActionItem_DailyBoss_ImmediateSuccess.FailType p_FailType) => p_FailType switch
    {
        ActionItem_DailyBoss_ImmediateSuccess.FailType.NotEnoughTicket => Str_UI_DailyBoss_ErrorChallengeCount,
        ActionItem_DailyBoss_ImmediateSuccess.FailType.NotEnoughTeamPreset => Str_UI_DailyBoss_NotEnoughTeamPreset,
        ActionItem_DailyBoss_ImmediateSuccess.FailType.NeedToClearNextStep => Str_UI_DailyBoss_FailMsgNeedNextStepClear,
        _ => Str_UI_DailyBoss_FailMsgCannotLastStep,
    };
}
