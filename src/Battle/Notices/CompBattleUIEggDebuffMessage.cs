/*
 * Shows or hides the egg notice as the egg asset reports its debuff going on or off. The awake
 * handler finds the asset, subscribes and starts with the panel hidden; from then on the event or
 * the close button decides.
 */
namespace ROzuredura;

/// <summary>Tells why eggs have become slow.</summary>
public sealed partial class CompBattleUIEggDebuffMessage : Component, IBattleControllerEvent_OnAwake
{
    public required Node eggDebuffMessageGo;
    public required Text title, desc, desc_ResetTime;
    public required Button closeButton;

    private AssetEnergy? _asset_Egg;

    public int OrderOfIBattleController => 0;

    void IBattleControllerEvent_OnAwake.Run()
    {
        _asset_Egg = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        _asset_Egg.OnApplied_Debuff += OnAppliedDebuff;
        closeButton.onClick.Add(FromGUI_CloseButtonClicked);
        Close();
    }

    /// <summary>
    /// The asset is still null if the component goes before the battle's awake event ran, hence the
    /// null-conditional.
    /// </summary>
    protected override void WhenDestroyed() => _asset_Egg?.OnApplied_Debuff -= OnAppliedDebuff;

    public void Show()
    {
        // Only the tag DebuffStep1 gives 1. Another tag, or no asset yet, gives the wording of
        // step 2.
        int step = _asset_Egg?.DebuffTag == "DebuffStep1" ? 1 : 2;
        title.text = JTableManager.Get_String($"Str_EggDebuff_Step{step}Title");
        desc.text = JTableManager.Get_String($"Str_EggDebuff_Step{step}Desc");
        AssetOnTime straw = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_Asset<AssetOnTime>(AssetId.Asset_EggOpenTicket)!;
        desc_ResetTime.text = JTableManager.Get_StringFormat(Str_EggDebuff_ResetTime, ClockText.Of_NextCharge(straw));
        eggDebuffMessageGo.SetActive(true);
    }

    public void Close() => eggDebuffMessageGo.SetActive(false);

    public void OnAppliedDebuff(bool p_IsOn)
    {
        if (p_IsOn) Show();
        else Close();
    }

    public void FromGUI_CloseButtonClicked() => Close();
}
