/*
 * Shows one fire of the boost popup with its speed, durations and price, and a clock that runs
 * while it burns. WhenCreated takes the player's egg asset, whose boost event then calls Refresh
 * for all texts, while EachLateFrame renews only the clock and the state through
 * Update_RefreshTime. The fire counts as burning when the egg's BoostingTag equals the name of
 * itemType. The details button hands the same itemType to the popup that compares times.
 */
namespace ROzuredura;

/// <summary>One of the fires: how much it helps, for how long, and how long it still burns.</summary>
public sealed class CompGUIEggBoostItem : Component
{
    public required ItemType itemType;
    public required Text remainTimeText, maxTimeText, boostSpeedText, durationTimeText;
    public required CompGUIStateGroup stateGroup;
    public required CompGUIEggBoostDetailInfoPop detailInfoPopComp;

    /// <summary>The price, if there is one.</summary>
    public CompGUIAssetItem? assetItem;

    private readonly UpdateInterval _interval = new(0.2f);
    private AssetEnergy _assetEgg = null!;

    /// <summary>Settings and the egg's boosts are named after these.</summary>
    public enum ItemType { Ad, Gem, Super }

    private static Table Table => JTableManager.RootTable!;

    protected override void WhenCreated()
    {
        _assetEgg = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        _assetEgg.OnApplied_Boosting += Refresh;
        if (CompBattleController.Instance is CompBattleController_Campaign) Refresh(false);
        else RulesLog.Warning("화면에 표시할 수 없는 상황입니다.");
    }

    /// <summary>
    /// The egg belongs to the player's data and not to this component, so a handler left on it
    /// could still be called after the component is gone.
    /// </summary>
    protected override void WhenDestroyed() => _assetEgg.OnApplied_Boosting -= Refresh;

    protected override void EachLateFrame()
    {
        if (_interval.IsOnTime(Stage.Current.Time.Real)) Update_RefreshTime();
    }

    /// <summary>
    /// p_Boost is there to match the event and is not read; whether this fire burns is asked of the
    /// egg itself.
    /// </summary>
    public void Refresh(bool p_Boost)
    {
        string prefix = $"EggBoost{itemType}";
        boostSpeedText.text = JTableManager.Get_StringFormat(Str_UI_EggBoostPopup_AcceleratorTitle, Table.Get_ConfigLongFloat($"{prefix}Accelerate"));
        // For Ad the longest time is the same setting as the duration below, EggBoostAdTime; Gem
        // and Super have a MaxTime of their own.
        maxTimeText.text = Get_Timer(Table.Get_ConfigInt(itemType == ItemType.Ad ? $"{prefix}Time" : $"{prefix}MaxTime"));
        durationTimeText.text = TimeUtil.Get_TimeString(
            Table.Get_ConfigInt($"{prefix}Time"), TimeUtil.GetTimeStringType.Flexible_HourMin, true, true,
            JTableManager.Get_String(Str_Word_Day), JTableManager.Get_String(Str_Word_Hour), JTableManager.Get_String(Str_Word_Minute), JTableManager.Get_String(Str_Word_Second));
        string assetId = itemType == ItemType.Gem ? AssetId.Asset_Gem : AssetId.Asset_SuperEggBoost;
        // Without an assetItem the whole call is skipped, arguments included, so the Cost setting
        // is not even read for a fire without a price.
        assetItem?.Set(AssetCountable.Create_Asset(assetId, Table.Get_ConfigInt($"{prefix}Cost"), JPlayerDataManager.MyPlayerData)!);
        Update_RefreshTime();
    }

    public void Update_RefreshTime()
    {
        bool isBurning = _assetEgg.BoostingTag == $"{itemType}";
        SetState(
            isBurning,
            isBurning
                ? Get_Timer(_assetEgg.Get_BoostingRemainedTime(JTimer.Get_UTCNow()).TotalSeconds)
                : itemType == ItemType.Ad ? "--:--" : "--:--:--");
    }

    public void SetState(bool p_IsActive, string p_RemainTime)
    {
        stateGroup.Apply(p_IsActive ? "Active" : "Inactive");
        remainTimeText.text = p_RemainTime;
    }

    public void FromGUI_DetailInfoButton_OnClick()
    {
        detailInfoPopComp.Node.SetActive(true);
        detailInfoPopComp.Init(itemType);
    }

    private static string Get_Timer(double p_Seconds) => TimeUtil.Get_TimeString(p_Seconds, TimeUtil.GetTimeStringType.Flexible);
}
