/*
 * Fills the popup that sets three waiting times side by side, as they are now and as they become
 * with the fire given to Init. Init reads the times from the player's data and the divisors from
 * settings named after the fire, and hands each pair to Compare, which writes both texts. Nothing
 * is kept between calls, so the texts stay as they are until Init runs again.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Compares the player's eggs without a fire and with it.</summary>
public sealed class CompGUIEggBoostDetailInfoPop : Component
{
    public required Text popTitleText;
    public required Text eggCreateBeforeTimeText, eggCreateAfterTimeText, autoCreateBeforeTimeText, autoCreateAfterTimeText, autoCombineBeforeTimeText, autoCombineAfterTimeText;

    public void Init(CompGUIEggBoostItem.ItemType p_ItemType)
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        var abilities = player.Get_SubPlayerData<SubPlayerData_Ability>();
        // With Gem the keys become EggBoostGemAccelerate, EggBoostGemAutoOpenEgg and
        // EggBoostGemAutoCombine, so renaming a member of ItemType changes which settings are
        // looked up.
        string prefix = $"EggBoost{p_ItemType}";
        LongFloat speed = player.table.Get_ConfigLongFloat($"{prefix}Accelerate");
        popTitleText.text = JTableManager.Get_StringFormat(Str_UI_EggBoostPopup_AcceleratorTitle, speed);
        Compare(
            player.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.ChargeTimeWithDebuff,
            speed, eggCreateBeforeTimeText, eggCreateAfterTimeText);
        Compare(
            abilities.Get_Value1<DataAbility_AutoOpenEgg>(), player.table.Get_ConfigLongFloat($"{prefix}AutoOpenEgg"),
            autoCreateBeforeTimeText, autoCreateAfterTimeText);
        Compare(
            abilities.Get_Value1<DataAbility_AutoCombineTime>(),
            player.table.Get_ConfigLongFloat($"{prefix}AutoCombine"), autoCombineBeforeTimeText,
            autoCombineAfterTimeText);
        // This has to follow the Compare calls, which would otherwise write over the text; the
        // before texts keep their numbers.
        if (IsHandPlayActive(player.SubPlayerData_Asset))
            autoCreateAfterTimeText.text = autoCombineAfterTimeText.text = JTableManager.Get_String(Str_UI_AutoHandPlay_Active);
    }

    /// <summary>
    /// The boost is a divisor and not a number of seconds: 10 seconds with a divisor of 4 become
    /// 2.5.
    /// </summary>
    private static void Compare(LongFloat p_Seconds, LongFloat p_Divisor, Text p_Before, Text p_After)
    {
        p_Before.text = Get_Text(p_Seconds);
        p_After.text = Get_Text(p_Seconds / p_Divisor);
    }

    private static string Get_Text(LongFloat p_Seconds) =>
        string.Create(CultureInfo.CurrentCulture, $"{(float)p_Seconds:f1}{JTableManager.Get_String(Str_Word_Second)}");

    /// <summary>Helping hands keep their own pace, whatever burns.</summary>
    private static bool IsHandPlayActive(SubPlayerData_Asset p_Wallet) =>
        p_Wallet.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlay) is { UseStopCharge: false, Count: > 0 }
            || p_Wallet.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlayCash) is { Count: > 0 };
}
