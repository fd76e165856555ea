/*
 * Lets the player fill, free, enhance and swap the slots in which other lines serve this one, and
 * move between master and servant. Touching an open slot sets it on popServantSlot, and the later
 * steps read it back through Slot. Binding and unbinding first ask in a pop-up, whose confirm
 * button calls Action_Bind or Action_Unbind. Slots are addressed by the line's evolSetId and their
 * index.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Companions: lines that serve this one.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    /// <summary>
    /// The slot last set on the slot pop-up. It is valid only after OnServantSlotButtonClicked has
    /// put an open slot there.
    /// </summary>
    private DataServantSlot Slot => popServantSlot!.Get<CompGUIViewServantSlot>()!.DataServantSlot!;

    public void OnServantSlotButtonClicked(CompGUIViewServantSlot p_Card)
    {
        // A card without a slot and a card with a closed one both fail this pattern, and both get
        // the message with the stars needed for the next slot.
        if (p_Card.DataServantSlot is not { isOpen: true } slot)
        {
            Refusal.Pop_Plain(Str_UI_DragonDetailServantSlot_FailLockSlotTouch, Line.Get_NeedStarForNextServantSlot());
            return;
        }
        popServantSlot!.SetActive(true);
        popServantSlot.Set(slot);
    }

    /// <summary>
    /// The servant is read from the deliver when the player confirms, not when the question
    /// appears.
    /// </summary>
    public void OnBindButtonClicked(CompGUIDeliver p_Deliver) => JPop.PopWindow(
        JTableManager.Get_String(Str_UI_DragonDetailServantSelect_PopupConfirmTitle),
        JTableManager.Get_StringFormat(Str_UI_DragonDetailServantSelect_PopupConfirmMsg, dataCharacter!.CharSubTableItem.CharacterName),
        JTableManager.Get_String(Str_UI_DragonDetailServantSlot_BindButton), () => Action_Bind(p_Deliver.Get_Object<DataEvolutionSet>()!),
        JTableManager.Get_String(Str_Word_Cancel));

    /// <summary>
    /// Shows the price from the config table beside the question; nothing is paid until
    /// Action_Unbind runs.
    /// </summary>
    public void OnUnbindButtonClicked() => JPop.PopWindow(
        JTableManager.Get_String(Str_UI_DragonDetailServantSlot_PopupReleaseTitle),
        JTableManager.Get_String(Str_UI_DragonDetailServantSlot_PopupReleaseMsg),
        JTableManager.Get_String(Str_UI_DragonDetailServantSlot_PopupReleaseButton), Action_Unbind,
        JTableManager.Get_String(Str_Word_Cancel),
        p_SubIcon: ResourceManager.GetSprite_AssetIcon(AssetId.Asset_Gem),
        p_SubText: Player.table.Get_ConfigInt(ConfigId.UnbindCostAssetCount).ToString(CultureInfo.InvariantCulture));

    public void OnServantSlotEnhanceButtonClicked()
    {
        ActionItem_Character_EnhanceServantSlot action = ActionItem_Character_EnhanceServantSlot.Run(
            Player, JTimer.Get_UTCNow(), Line.evolSetId, Slot.Index);
        // Only a failure is answered here; each known reason has its own message, and a lack of
        // cost names the missing asset.
        if (action.actionResultType != ActionResultType.Fail) return;
        switch (action.failType)
        {
            case ActionItem_Character_EnhanceServantSlot.FailType.MaxLevel:
                Refusal.Pop_Plain(Str_UI_DragonDetailServantSlot_FailMsgMaximumGrade);
                break;
            case ActionItem_Character_EnhanceServantSlot.FailType.NotEnoughSkillLevel:
                Refusal.Pop_Plain(Str_UI_DragonDetailServantSlot_FailMsgNotEnoughUpgrade);
                break;
            case ActionItem_Character_EnhanceServantSlot.FailType.NotEnoughCost:
                CompGUIWindowManager.Instance!.PopNotEnoughAsset(action.notEnoughAsset!);
                break;
        }
    }

    public void OnServantSlotSwapButtonClicked() => ActionItem_Character_SwapServantSlot.Run(Player, JTimer.Get_UTCNow(), Line.evolSetId);

    public void OnMasterButtonClicked()
    {
        // A line is shown through its best dragon. Without a master the touch does nothing.
        if (Line.Master?.Get_BestDataCharacter() is { } master) Show(master.characterId);
    }

    public void OnServantButtonClicked(CompGUIViewServantSlot p_Card)
    {
        if (p_Card.DataServantSlot?.DataEvolSet?.Get_BestDataCharacter() is not { } servant) return;
        // The slot in the pop-up belongs to the line that is being left, so the pop-up closes
        // before the servant is shown.
        popServantSlot?.SetActive(false);
        Show(servant.characterId);
    }

    private void Action_Bind(DataEvolutionSet p_Servant)
    {
        // The master's id comes before the servant's; exchanging them would ask for the bond the
        // other way round.
        ActionItem_Character_Bind action = ActionItem_Character_Bind.Run(
            Player, JTimer.Get_UTCNow(), Line.evolSetId, p_Servant.evolSetId, Slot.Index);
        if (action.actionResultType != ActionResultType.Success) return;
        popServantSelect?.SetActive(false);
        Refresh_Panels();
    }

    private void Action_Unbind()
    {
        ActionItem_Character_Unbind action = ActionItem_Character_Unbind.Run(Player, JTimer.Get_UTCNow(), Line.evolSetId, Slot.Index);
        if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_Character_Unbind.FailType.NotEnoughCost })
            CompGUIWindowManager.Instance!.PopNotEnoughAsset(action.notEnoughAsset!);
        // Runs after a refusal too, unlike in Action_Bind, where a failure leaves the panels as
        // they were.
        Refresh_Panels();
    }
}
