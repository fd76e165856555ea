/*
 * Carries out both ways of winning a dragon. Taming runs the action at once and then plays
 * CR_Taming, which shows the try stage, waits, and reveals success or failure. Catching first
 * opens a confirm popup, keeps the chosen row in catchingCharacterSubTableItem and runs the action
 * when it is confirmed. Both send a won dragon into battle and announce it with a popup.
 */
namespace ROzuredura;

/// <summary>Winning a wild dragon over: by an open hand, or by the dreams that it likes.</summary>
public sealed partial class CompGUITab_DragonSearch
{
    private const string TamingLabel = "Taming";

    public Node popTaming = null!, popTamingTry = null!, popTamingSuccess = null!, popTamingFail = null!, popCatchConfirm = null!;

    /// <summary>One for each way of offering a hand.</summary>
    public Node[] popTamingEffectArray = [];

    /// <summary>So long the dragon thinks about it, in seconds.</summary>
    public float popTamingResultDelay = 1;
    public SubTableItem_Character? tamingCharacterSubTableItem, catchingCharacterSubTableItem;

    public void OnTamingButtonClicked(CompGUIDeliver p_Deliver)
    {
        // Silenced before the action runs, so the detector stays quiet about what it changes while
        // the outcome is still hidden. On success the end of CR_Taming lifts the silence,
        // otherwise the Remove below does.
        CompGUITeamStatChangeDetector.Instance?.Silence.Add(TamingLabel);
        ActionItem_Character_Taming action = ActionItem_Character_Taming.Run(Player, JTimer.Get_UTCNow(), p_Deliver.Get_Object<int>());
        if (action.actionResultType == ActionResultType.Success)
        {
            StartSequence(CR_Taming(action));
            if (action.isTamed) Enter_Battle(action.enterBattleInfo);
            return;
        }
        CompGUITeamStatChangeDetector.Instance?.Silence.Remove(TamingLabel);
        if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_Character_Taming.FailType.NotEnoughRemainedTamingCount })
            Refusal.Pop(Str_TamingMessege_NotEnoughFreeTaming);
    }

    /// <summary>The outcome is settled before the first picture. What is left is to find out.</summary>
    public IEnumerator<Wait> CR_Taming(ActionItem_Character_Taming p_Action)
    {
        using LabelHold hold = JTouchInput.DisallowUIInput.Hold(TamingLabel);
        // The finally block lifts the silence when the sequence ends, throws or is disposed, and
        // the hold on UI input is released after it.
        try
        {
            SubTableItem_Character row = tamingCharacterSubTableItem = Get_Row(p_Action.characterId);
            popTaming.SetActive(true);
            Show_Stage(popTamingTry);
            popTaming.Set(row);
            // The index goes to the popup's deliver, from where the button of the fail stage takes
            // it for the next try.
            popTaming.Set<object>(p_Action.index);
            popTamingSuccess.Set(row);
            popTamingFail.Set(row);
            // One effect matches effectIndex and the others are hidden; an index outside the array
            // hides them all.
            for (int i = 0; i < popTamingEffectArray.Length; i++) popTamingEffectArray[i].SetActive(i == p_Action.effectIndex);

            bool isReached = false;
            JWWW.Ping(() => isReached = true);
            // Both waits have to pass: with a delay of 3 seconds, a ping answered after 1 second
            // still reveals the outcome at 3, and one answered after 5 reveals it at 5.
            yield return Wait.RealSeconds(popTamingResultDelay);
            yield return Wait.Until(() => isReached);
            Show_Stage(p_Action.isTamed ? popTamingSuccess : popTamingFail);
            if (p_Action.isTamed) Pop_NewDragon(row.id);
        }
        finally
        {
            CompGUITeamStatChangeDetector.Instance?.Silence.Remove(TamingLabel);
        }
    }

    public void OnPopTamingCloseButtonClicked()
    {
        popTaming.SetActive(false);
        tamingCharacterSubTableItem = null;
    }

    public void OnCatchButtonClicked(CompGUIDeliver p_Deliver)
    {
        catchingCharacterSubTableItem = Get_Row(Search.Get_DataTaming(p_Deliver.Get_Object<int>())!.characterId);
        popCatchConfirm.SetActive(true);
        popCatchConfirm.Set(catchingCharacterSubTableItem);
    }

    public void OnPopCatchConfirmCatchButtonClicked()
    {
        // Without a chosen row there is nothing to catch, which also makes a second click after a
        // success do nothing.
        if (catchingCharacterSubTableItem is not { } row) return;
        ActionItem_Character_Catch action = ActionItem_Character_Catch.Run(Player, JTimer.Get_UTCNow(), row.id);
        if (action is { actionResultType: ActionResultType.Fail, notEnoughAsset: { } missing })
            CompGUIWindowManager.Instance!.PopNotEnoughAsset(missing);
        // Short of success the popup stays open and the row is kept, so the player can confirm
        // again.
        if (action.actionResultType != ActionResultType.Success) return;
        Enter_Battle(action.enterBattleInfo);
        Pop_NewDragon(row.id);
        OnPopCatchConfirmCancelButtonClicked();
    }

    public void OnPopCatchConfirmCancelButtonClicked()
    {
        catchingCharacterSubTableItem = null;
        popCatchConfirm.SetActive(false);
    }

    private void Show_Stage(Node p_Stage)
    {
        // Activating one stage hides the other two. Try begins its animations again when it
        // reappears after a failed attempt.
        foreach (Node stage in new[] { popTamingTry, popTamingSuccess, popTamingFail }) stage.SetActive(stage == p_Stage);
    }

    private static void Pop_NewDragon(string p_CharacterId) =>
        CompGUIJPopWindowItem_GetCharacter.Create(p_CharacterId, JTableManager.Get_String(Str_UI_Etc_PopupGetDragon));

    /// <summary>It walks in from behind as soon as the field is seen.</summary>
    private static void Enter_Battle(EnterBattleCharacterInfo p_Info) =>
        CompBattleGoodPartySpawn.Instance?.Add_EnterBattleCharacterInfo_For_ShowFromBack([p_Info]);
}
