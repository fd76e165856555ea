/*
 * Runs the window in which the player picks a cloth, levels it up or unlocks it, and puts it on.
 * The handlers share _selectedClothId: Enter sets it to the dressed cloth, a click on a card
 * replaces it, and both actions work on it. Each handler changes the state first and then calls
 * the refresh methods that show it. Level-up and put-on leave the rules to action items and follow
 * their result.
 */
namespace ROzuredura;

/// <summary>The goddess's wardrobe. Before the mirror she tries on whatever is looked at, also what is not hers yet.</summary>
public sealed partial class CompGUIWindow_GoddessCloth : CompGUIWindow
{
    public required CompElementGroup totalAbilityGroup, normalClothGroup, specialClothGroup;
    public required CompGUIStateGroup totalAbilityState, detailStateGroup;
    public required CompGUIGoddessCloth detailCloth;
    public required Node selectMarkGo;
    public required ModelView goddess;
    public JUI_ColorAnimation? levelUpColorAnimation;
    public Node? levelUpParticleEffect, putOnParticleEffect;

    private string _selectedClothId = "";
    private bool _openClothDetail, _openTotalAbility;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_GoddessCloth Clothes => Player.Get_SubPlayerData<SubPlayerData_GoddessCloth>();

    public override void Enter()
    {
        _selectedClothId = Clothes.dressedClothId;
        RefreshAll();
    }

    public override void Exit() { }

    public void OnClothSelected(CompGUIGoddessCloth p_Card)
    {
        // The card's node name serves as the cloth id, so the nodes must bear the ids that the
        // actions look for.
        _selectedClothId = p_Card.Node.Name;
        _openClothDetail = true;
        Refresh_GoddessModel();
        Refresh_ClothDetail();
        Refresh_Cloths();
    }

    public void OnDetailToggleClicked()
    {
        _openClothDetail = !_openClothDetail;
        Refresh_ClothDetail();
    }

    public void OnTotalAbilityToggleClicked()
    {
        _openTotalAbility = !_openTotalAbility;
        Refresh_TotalAbility();
    }

    public void OnLevelUpButtonClicked()
    {
        ActionItem_GoddessCloth_LevelUp action = ActionItem_GoddessCloth_LevelUp.Run(Player, JTimer.Get_UTCNow(), _selectedClothId);
        if (action.actionResultType == ActionResultType.Fail) Tell(action.failType);
        // Whatever is not a success ends here, also a result that is not Fail and so brought no
        // message.
        if (action.actionResultType != ActionResultType.Success) return;
        RefreshAll();
        levelUpColorAnimation?.Play();
        levelUpParticleEffect?.Play_Particles();
        if (!action.isUnlock) return;
        // Only a fresh unlock asks whether to wear the cloth. Confirm runs Action_PutOnCloth,
        // which reads _selectedClothId at that moment, not when the popup opened.
        JPop.PopWindow(
            JTableManager.Get_String(Str_UI_GoddessCloth_PopupClothBuySuccessTitle),
            JTableManager.Get_String(Str_UI_GoddessCloth_PopupClothBuySuccessDesc),
            JTableManager.Get_String(Str_Word_Confirm), Action_PutOnCloth, JTableManager.Get_String(Str_Word_Cancel));
    }

    public void OnPutOnButtonClicked() => Action_PutOnCloth();

    public void Action_PutOnCloth()
    {
        // Shared by the button and the popup's confirmation. Among the failures only SameCloth is
        // told to the player; the others leave the view as it was.
        ActionItem_GoddessCloth_PutOn action = ActionItem_GoddessCloth_PutOn.Run(Player, JTimer.Get_UTCNow(), _selectedClothId);
        if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_GoddessCloth_PutOn.FailType.SameCloth })
            Refusal.Pop_Plain(Str_UI_GoddessCloth_FailMsgAlreadyWorn);
        if (action.actionResultType != ActionResultType.Success) return;
        RefreshAll();
        putOnParticleEffect?.Play_Particles();
    }

    /// <summary>
    /// The two shortages of cost have a message each; any other fail type passes without one.
    /// </summary>
    private static void Tell(ActionItem_GoddessCloth_LevelUp.FailType p_FailType)
    {
        if (p_FailType == ActionItem_GoddessCloth_LevelUp.FailType.NotEnoughCostOnLevelUp)
            Refusal.Pop_Plain(Str_FailMsgLevelUp_IsNotEnoughCost);
        else if (p_FailType == ActionItem_GoddessCloth_LevelUp.FailType.NotEnoughCostOnUnlock)
            Refusal.Pop_Plain(Str_FailMsgUnlock_IsNotEnoughCost);
    }
}
