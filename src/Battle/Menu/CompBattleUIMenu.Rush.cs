/*
 * Displays the charges of the rush and starts one on a click. Contract_Rush fetches the asset and
 * has to come first. Refresh_RushButton then reads the lock and the maximum, again after each
 * level-up or unlock of the ability, and Update_RushButton moves the count, ring and remaining
 * time at intervals. The two share _rushLock, which the click reads too.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The rush: how many the player has, and when the next one comes.</summary>
public sealed partial class CompBattleUIMenu
{
    public required Image rushCoolTimeImage;
    public required Text rushHaveCountText, rushMaxCountText, rushRemainTimeText;
    public required Node rushLock;
    public required Animator rushAnimator;

    private readonly UpdateInterval _rushButton_interval = new(1);
    private AssetEnergy _assetEnergyRush = null!;
    private bool _rushLock;

    private static SubPlayerData_Ability Abilities => Player.Get_SubPlayerData<SubPlayerData_Ability>();

    /// <summary>
    /// The ability yields a number that may have a fraction; only whole charges count.
    /// </summary>
    private static int RushMaxCount => (int)Abilities.Get_Value1<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Rush);

    public void FromGUI_OnRushButtonClicked()
    {
        Do_OnEveryTime_ButtonClicked();
        if (_compBattleController_Campaign is not { IsPlayingOrPreparing: true }) return;
        if (_rushLock) Refusal.Pop(Str_UI_Etc_FailNeedGoddessShopUnlock);
        else if ((int)_assetEnergyRush.LongFloatCount > 0) _compBattleController_Campaign.Rush();
        else Refusal.Pop(Str_UI_Etc_FailNotReadyRushCharge);
    }

    private void Contract_Rush()
    {
        _assetEnergyRush = Player.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Rush)!;
        // Kept in a local so that the events are removed from the same object they were added to.
        SubPlayerData_Ability abilities = Abilities;
        Contract(
            () => abilities.Add_LevelUpEvent<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Rush, Refresh_RushButton),
            () => abilities.Remove_LevelUpEvent<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Rush, Refresh_RushButton));
        Contract(
            () => abilities.Add_UnlockEvent<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Rush, Refresh_RushButton),
            () => abilities.Remove_UnlockEvent<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Rush, Refresh_RushButton));
    }

    private void Refresh_RushButton()
    {
        // The lock is read only here, so a new state reaches the click and the update through this
        // method.
        _rushLock = Abilities.IsLock<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Rush);
        if (_rushLock) rushAnimator.SetBool(RushOn, false);
        rushHaveCountText.text = _rushLock ? "--" : Plain((int)_assetEnergyRush.LongFloatCount);
        rushMaxCountText.text = _rushLock ? "--" : Plain(RushMaxCount);
        // Emptied for the locked look. Without a lock the next update fills it again.
        rushCoolTimeImage.fillAmount = 0;
        rushLock.SetActive(_rushLock);
    }

    private void Update_RushButton(bool p_Force)
    {
        // Stands before the interval check so that a locked button loses its time text at once.
        if (_rushLock) rushRemainTimeText.Node.SetActive(false);
        if (_rushLock || !(_rushButton_interval.IsOnTime(RealTime) || p_Force)) return;
        LongFloat count = _assetEnergyRush.LongFloatCount;
        bool isFull = count >= RushMaxCount;
        rushHaveCountText.text = Plain((int)count);
        // The ring shows the part of the next charge: with 2.4 of 5 it is 0.4 full. At the maximum
        // the fraction would be 0 and the ring empty, hence the fixed 1.
        rushCoolTimeImage.fillAmount = isFull ? 1 : count - (int)count;
        // Glows from the first whole charge on. The test for full also covers a maximum below 1.
        rushAnimator.SetBool(RushOn, isFull || count >= 1);
        rushRemainTimeText.Node.SetActive(!isFull);
        if (!isFull) rushRemainTimeText.text = Get_TimeString(_assetEnergyRush.Get_RemainSec_ToCount(UtcNow, -1));
    }

    /// <summary>
    /// Plain digits without separators, whatever the player's language. The egg count uses it too.
    /// </summary>
    private static string Plain(long p_Value) => p_Value.ToString(CultureInfo.InvariantCulture);
}
