/*
 * Gives back what a line has cost, either the enhance stones alone or everything at once. For the
 * full refund, OnAllRefundButtonClickd fills the pop-up with a preview grouped by origin, and
 * OnAllRefundButtonClickedInPopup then runs the action. The reward shown at the end is built from
 * the action's result, not from the preview. Dragons come as plain counts, and Create_Copies turns
 * them into assets so that they can stand in the same lists.
 */
namespace ROzuredura;

/// <summary>Taking back what was spent on a dragon.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    public void OnEnforceStoneRefundButtonClicked()
    {
        ActionItem_Character_EnhanceStoneRefund action = ActionItem_Character_EnhanceStoneRefund.Run(Player, JTimer.Get_UTCNow(), Line.evolSetId);
        // The pop-up closes on success only; after a refusal it stays open behind the message.
        if (action.actionResultType == ActionResultType.Success) popEnhanceStoneRefund?.SetActive(false);
        if (action.actionResultType != ActionResultType.Fail) return;
        if (action.failType == ActionItem_Character_EnhanceStoneRefund.FailType.NotEnoughCost)
            CompGUIWindowManager.Instance!.PopNotEnoughAsset(action.notEnoughAsset!);
        else Refusal.Pop_Plain(Str_UI_EnhanceStoneRefund_FailNotEnoughStone);
    }

    public void OnAllRefundButtonClickd()
    {
        popAllRefund!.SetActive(true);
        CompGUIAllRefund refund = popAllRefund.Get<CompGUIAllRefund>()!;
        List<Asset> steps = Line.Get_ExpUpCost();
        // Multiplies the amounts in the list itself, which is then joined to the cost of the full
        // levels: at 10 per step and expStep 3, 30 is added to what levels 1 to Line.level have
        // cost.
        steps.Multiply(Line.expStep);
        refund.levelAssets = [.. Line.Get_TotalLevelUpCost(1, Line.level).Concat(steps).Merge(false)];
        refund.evolutionAssets = [Create_Copies(Line.Get_RefundableUnitCharCount()), .. Line.Get_RefundableEvolutionAssets()];
        refund.enhanceAssets = [Line.Get_RefundableEnhanceAsset()];
        refund.servantAssets = Line.Get_RefundableServantLevelUpCost();
        refund.awakeningLevelAssets = [Create_Copies(Line.Get_RefundableUnitCharCountByAwakening()), .. Line.Get_RefundableAwakeningLevelUpCost()];
        refund.costAssets = [Line.majorDataCharacter.Get_TotalRefundCostAsset()];
        // Comes last, since it draws the lists assigned above.
        refund.Refresh();
    }

    public void OnAllRefundButtonClickedInPopup()
    {
        ActionItem_Character_TotalRefund action = ActionItem_Character_TotalRefund.Run(Player, JTimer.Get_UTCNow(), Line.evolSetId);
        if (action.actionResultType == ActionResultType.Fail)
        {
            Refusal.Pop_PlainText(action.failType switch
            {
                ActionItem_Character_TotalRefund.FailType.NotEnoughCost => JTableManager.Get_String(Str_FailMsgNotEnoughCost_Gem),
                ActionItem_Character_TotalRefund.FailType.HasMaster or ActionItem_Character_TotalRefund.FailType.HasServant =>
                    JTableManager.Get_String(Str_FailMsgTotalRefund_AlreadyBind),
                ActionItem_Character_TotalRefund.FailType.NotExistRefundableAsset => JTableManager.Get_String(Str_FailMsgTotalRefund_IsNothing),
                _ => $"{action.failType}",
            });
        }
        if (action.actionResultType != ActionResultType.Success) return;
        Show(characterId);
        popAllRefund?.SetActive(false);
        // The dragons given back arrive as a number apart from the assets, so they are turned into
        // one more asset before merging.
        List<Asset> givenBack = [.. action.totalRefundableAssets.Append(Create_Copies(action.refundCharUnitCount)).Merge(true)];
        CompGUIJPopWindowItem_Reward.Create_GetReward(JTableManager.Get_String(Str_UI_DragonDetail_RefundRewardTitle), givenBack);
    }

    /// <summary>
    /// Finds the asset that stands for the line's major dragon and makes p_Count of it. The asset
    /// table must hold a row for that dragon, as there is no fallback.
    /// </summary>
    private AssetCountable Create_Copies(int p_Count) =>
        AssetCountable.Create_Asset(
            Player.table.Get_SubTable<SubTable_AssetCharacter>().Get_ItemByCharacterId(Line.majorDataCharacter.characterId)!.assetId,
            p_Count, Player)!;
}
