/*
 * Shows the state of the egg boost, the number of egg tickets left and the gain a comeback would
 * give, and opens the preparation of a comeback. Contract_Egg must run before the refresh methods,
 * because it fetches the assets they read. Boost and ticket changes then arrive as events, while
 * the ring of the boost has to be polled through Update_EggBoostButton.
 */
namespace ROzuredura;

/// <summary>The egg's boost, the eggs left for today, and what a homecoming would bring.</summary>
public sealed partial class CompBattleUIMenu
{
    public required Image eggBoostLifeTimeImage, comebackMultipyImage;
    public required Node eggBoostOn, eggBoostOff, comebackMultipyGo;
    public required Text eggRemainCountToRotten_Text, comebackMultipyText;
    public required Animator eggBoostAnimator, comebackAnimator;

    private AssetEnergy _assetEgg = null!;
    private AssetOnTime _asset_EggOpenTicket = null!;
    private AssetMoney _asset_EggOpenTicketExtra = null!;

    private static SubPlayerData_Campaign Campaign => Player.Get_SubPlayerData<SubPlayerData_Campaign>();

    public void FromGUI_OnComebackButtonClicked()
    {
        Do_OnEveryTime_ButtonClicked();
        Prepare_Comeback();
    }

    public void Prepare_Comeback()
    {
        // The state of the stage is checked before the dragons, so during a restart the player
        // hears about that, even when an uncommon dragon is missing as well.
        if (_compBattleController_Campaign is not { IsPlayingOrPreparing: true }) Refusal.Pop(Str_UI_Etc_StageRestartingForFail);
        else if (Player.Get_SubPlayerData<SubPlayerData_Character>().Exist_DataCharacter(CharacterType.Uncommon))
            _compBattleController_Campaign.Show_PrepareComeback();
        else Refusal.Pop(Str_UI_Etc_FailComebackNotReadyUncommon);
    }

    private void Contract_Egg()
    {
        SubPlayerData_Asset wallet = Player.SubPlayerData_Asset;
        _assetEgg = wallet.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        _asset_EggOpenTicket = wallet.Get_Asset<AssetOnTime>(AssetId.Asset_EggOpenTicket)!;
        _asset_EggOpenTicketExtra = wallet.Get_Asset<AssetMoney>(AssetId.Asset_EggOpenTicketExtra)!;
        Contract(() => _assetEgg.OnApplied_Boosting += Refresh_EggBoostButton, () => _assetEgg.OnApplied_Boosting -= Refresh_EggBoostButton);
        // The shown number is the sum of both tickets, so a change of either one has to redraw it.
        foreach (AssetCountable ticket in new AssetCountable[] { _asset_EggOpenTicket, _asset_EggOpenTicketExtra })
            Contract(
                () => ticket.OnApplied_CountChanged += Refresh_EggRemainCountToRotten,
                () => ticket.OnApplied_CountChanged -= Refresh_EggRemainCountToRotten);
    }

    /// <summary>
    /// The parameter is there to fit the event and is not read. The state comes from the asset,
    /// which is why the method can also be called without an argument.
    /// </summary>
    private void Refresh_EggBoostButton(bool p_IsBoosting = false)
    {
        eggBoostOn.SetActive(_assetEgg.UseBoosting);
        eggBoostOff.SetActive(!_assetEgg.UseBoosting);
    }

    private void Update_EggBoostButton() => eggBoostLifeTimeImage.fillAmount = (float)_assetEgg.Get_BoostingRemainedNormalizedTime(UtcNow);

    private void Refresh_EggRemainCountToRotten() =>
        eggRemainCountToRotten_Text.text = Plain(_asset_EggOpenTicket.Count + _asset_EggOpenTicketExtra.Count);

    /// <summary>Who never came home, or has not cleared this world yet, has nothing to compare with.</summary>
    private void Refresh_ComebackMultiply()
    {
        // No comeback so far is turned into null, so that it takes the same way out as a world
        // without a record.
        SubPlayerData_Campaign.DataWorldSuccess? world = Campaign.ComebackCount == 0 ? null : Campaign.Get_DataWorldSuccess();
        comebackMultipyGo.SetActive(world is { IsNeverCleared: false });
        if (world is not { IsNeverCleared: false }) return;
        // The current stage is not won yet, so the one before it is compared with the farthest
        // success.
        LongFloat multiply = Player.table.Get_SubTable<SubTable_ComebackMultiply>().Get_Multiply(
            Campaign.CurrentStageIndex - 1, world.farthestSuccessStageIndex);
        // An index from 0 equals the number of stages passed, and the farthest index plus 1 the
        // number once cleared. Index 30 against farthest 59 gives 30 / 60, half a ring. The cast
        // keeps the fraction.
        comebackMultipyImage.fillAmount = (LongFloat)Campaign.CurrentStageIndex / (world.farthestSuccessStageIndex + 1);
        // The cast cuts the rest: a multiply of 1.257 shows as 125%.
        comebackMultipyText.text = $"{(int)(multiply * 100)}%";
    }
}
