/*
 * Runs the window with the gem boost and the ad boost next to each other. WhenCreated fetches the
 * egg and the hand play asset, which the other methods read, so it must have run before Init or
 * Refresh. Refresh fills both columns and the gem price, and is called by Init and by the egg's
 * boost event; EachFrame repeats only Update_RemainTime, for the clocks and the ad notice.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Compares what the two boosts of the egg do, and shows how long the present one lasts.</summary>
public sealed partial class CompGUIJPopWindowItem_EggBoost : Component
{
    public required JPopWindowItem jPopWindowItem;
    public required Column gemColumn, adColumn;
    public required Node gemPriceView, adCoolTimePanel;
    public required Text gemPriceText;

    private readonly UpdateInterval _interval = new(0.2f);
    private AssetEnergy _assetEgg = null!, _assetAutoHandPlay = null!;

    /// <summary>One of the boosts; its name is that of its settings and of the egg's boost.</summary>
    public sealed record Column(
        string Name, Node showBoosting, Text remainTime, Text duration, Text speed, Text nextDragonChance,
        Text autoCombine, Text autoOpenEgg);

    private static Table Table => JTableManager.RootTable!;

    protected override void WhenCreated()
    {
        SubPlayerData_Asset wallet = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset;
        _assetAutoHandPlay = wallet.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlay)!;
        _assetEgg = wallet.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        _assetEgg.OnApplied_Boosting += Refresh;
    }

    protected override void WhenDestroyed() => _assetEgg.OnApplied_Boosting -= Refresh;

    protected override void EachFrame()
    {
        if (_interval.IsOnTime(Stage.Current.Time.Real)) Update_RemainTime();
    }

    public void Init()
    {
        if (CompBattleController.Instance is CompBattleController_Campaign) Refresh(false);
        else RulesLog.Warning("화면에 표시할 수 없는 상황입니다.");
    }

    /// <summary>
    /// Both columns are written anew whichever boost was applied, so p_Boost is not read.
    /// </summary>
    public void Refresh(bool p_Boost)
    {
        Update_RemainTime();
        Show(gemColumn);
        Show(adColumn);
        int price = Table.Get_ConfigInt(ConfigId.EggBoostGemCost);
        gemPriceText.text = price.ToString(CultureInfo.InvariantCulture);
        gemPriceView.Set<Asset>(AssetCountable.Create_Asset(AssetId.Asset_Gem, price, JPlayerDataManager.MyPlayerData)!);
    }

    private void Show(Column p_Column)
    {
        string prefix = $"EggBoost{p_Column.Name}", second = JTableManager.Get_String(Str_Word_Second);
        LongFloat normal = _assetEgg.ChargeTimeWithDebuff;
        p_Column.duration.text = TimeUtil.Get_TimeString(
            Table.Get_ConfigInt($"{prefix}Time"), TimeUtil.GetTimeStringType.Flexible_HourMin, true, true,
            JTableManager.Get_String(Str_Word_Day), JTableManager.Get_String(Str_Word_Hour), JTableManager.Get_String(Str_Word_Minute), second);
        // Both halves come from the same charge time: 10 seconds with an Accelerate of 4 read as
        // 10 > 2.5, each number followed by the word for seconds. The format leaves out a decimal
        // that is zero.
        p_Column.speed.text = $"{normal:#,0.#}{second} > {normal / Table.Get_ConfigLongFloat($"{prefix}Accelerate"):#,0.#}{second}";
        p_Column.nextDragonChance.text = JTableManager.Get_StringFormat(
            Str_UI_EggBoostPopup_OptionAmount, Table.Get_ConfigInt($"{prefix}GradeJumpChance"));
        // Get_AutoText shows the configured seconds only while the hand play asset has
        // UseStopCharge set or nothing left in Count; otherwise both columns show the active text
        // instead.
        p_Column.autoCombine.text = Get_AutoText($"{prefix}AutoCombine");
        p_Column.autoOpenEgg.text = Get_AutoText($"{prefix}AutoOpenEgg");
    }

    /// <summary>Helping hands work at their own pace.</summary>
    private string Get_AutoText(string p_ConfigId) => _assetAutoHandPlay.UseStopCharge || _assetAutoHandPlay.Count <= 0
        ? JTableManager.Get_StringFormat(Str_UI_EggBoostPopup_OptionAmountSecond, Table.Get_ConfigLongFloat(p_ConfigId))
        : JTableManager.Get_String(Str_UI_AutoHandPlay_Active);

    private void Update_RemainTime()
    {
        foreach (Column column in new[] { gemColumn, adColumn })
        {
            // At most one column matches, as the egg has a single BoostingTag and the two names
            // differ. The other keeps its old time, which is hidden together with its node.
            bool isRunning = _assetEgg.BoostingTag == column.Name;
            column.showBoosting.SetActive(isRunning);
            if (isRunning)
                column.remainTime.text = TimeUtil.Get_TimeString(
                    (_assetEgg.BoostingEndTime - JTimer.Get_UTCNow()).TotalSeconds, TimeUtil.GetTimeStringType.Flexible,
                    true);
        }
        // The notice hides only when no boost runs and at least one of the two ad sources has a
        // video loaded; a gem boost keeps it up as well.
        adCoolTimePanel.SetActive(_assetEgg.UseBoosting || !(JAds.OrbelAds_IsAdsVideoLoaded || JAds.Admob_IsAdsVideoLoaded));
    }
}
