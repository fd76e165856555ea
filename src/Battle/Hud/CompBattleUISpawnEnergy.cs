/*
 * Shows the egg energy as a count, a gauge for the next egg and the time left of a boost. OnAwake
 * fetches the asset and hooks its events, and each stage start refreshes everything by force.
 * While the stage works, EachFrame follows energy and boost time and writes text just when it
 * changes. Boost events choose which gauge is visible.
 */
namespace ROzuredura;

/// <summary>How many eggs are ready and how far the next one is.</summary>
public sealed partial class CompBattleUISpawnEnergy : BattleWidget, IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnInitEveryStage
{
    public required Text spawnEnergyText, energyBoostRemainTime_Text;
    public required Node energyBarNormal_Go, energyBarBoost_Go, energyBarBoostSuper_Go, energyBarDebuff_Go, energyBoostRemainTime_Go;
    public required Slider energyBarNormal_Slider, energyBarBoost_Slider, energyBarBoostSuper_Slider, energyBarDebuff_Slider;
    public int maxEnergyByTime;

    private AssetEnergy _asset_Egg = null!;
    /// <summary>
    /// The energy last shown, by which Update_Refresh tells whether there is anything to do.
    /// </summary>
    private LongFloat _prevEnergy;
    private TimeSpan _prevBoostingRemainTime;

    private static SubPlayerData_Ability Abilities => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Ability>();

    /// <summary>
    /// Must have run before anything else here, because all other methods read the asset it
    /// fetches.
    /// </summary>
    void IBattleControllerEvent_OnAwake.Run()
    {
        _asset_Egg = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        maxEnergyByTime = _asset_Egg.MaxCountByTime;
        _asset_Egg.OnApplied_Boosting += Refresh_EggBoostStatus;
        _asset_Egg.OnApplied_Debuff += Refresh_EggBoostStatus;
        Abilities.Add_LevelUpEvent<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Egg, Refresh_EggCapacity);
    }

    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        Refresh_EggCapacity();
        // The argument is not read; it is there to fit the events, and the state comes from the
        // asset itself.
        Refresh_EggBoostStatus(false);
    }

    protected override void EachFrame()
    {
        if (!_compBattleController.IsStageWorking) return;
        Update_Refresh(false);
        Update_Boosting();
    }

    protected override void WhenDestroyed()
    {
        _asset_Egg.OnApplied_Boosting -= Refresh_EggBoostStatus;
        _asset_Egg.OnApplied_Debuff -= Refresh_EggBoostStatus;
        // The abilities are reached through the player data, so they are asked just while that is
        // set up. The asset above is held in a field and needs no such check.
        if (JPlayerDataManager.IsPlayerDataInitProcessDone)
            Abilities.Remove_LevelUpEvent<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Egg, Refresh_EggCapacity);
    }

    /// <summary>The bar shows the part of the next egg; it is full when no more eggs come by themselves.</summary>
    public void Update_Refresh(bool p_Force)
    {
        LongFloat energy = _asset_Egg.LongFloatCount;
        if (!p_Force && energy == _prevEnergy) return;
        // The text follows whole eggs: from 3.2 to 3.7 it stays, at 4.0 it is written again.
        if (p_Force || (int)energy != (int)_prevEnergy) spawnEnergyText.text = $"{(int)energy} / {maxEnergyByTime}";
        // With a maximum of 10, an energy of 3.25 fills a quarter, and 10 or more fills all of it.
        float part = energy >= maxEnergyByTime ? 1 : (float)(energy - (int)energy);
        // The hidden gauges are filled too, so a switch between them shows the right part at once.
        energyBarNormal_Slider.value = energyBarBoost_Slider.value = energyBarBoostSuper_Slider.value = energyBarDebuff_Slider.value = part;
        _prevEnergy = energy;
    }

    public void Refresh_EggBoostStatus(bool p_IsOn)
    {
        string tag = _asset_Egg.UseBoosting ? _asset_Egg.BoostingTag : "";
        // The two cannot both be true, so exactly one of the normal, boost and super gauges is
        // active below. A tag not named here leaves the normal one.
        bool isSuper = tag == "Super", isBoost = tag is "Ad" or "Gem";
        energyBoostRemainTime_Go.SetActive(isSuper || isBoost);
        energyBarNormal_Go.SetActive(!isSuper && !isBoost);
        energyBarBoost_Go.SetActive(isBoost);
        energyBarBoostSuper_Go.SetActive(isSuper);
    }

    private void Refresh_EggCapacity()
    {
        maxEnergyByTime = _asset_Egg.MaxCountByTime;
        // Forced, because the maximum stands in the text and the energy itself may not have
        // changed.
        Update_Refresh(true);
    }

    private void Update_Boosting()
    {
        if (!_asset_Egg.UseBoosting) return;
        TimeSpan remaining = _asset_Egg.Get_BoostingRemainedTime(JTimer.Get_UTCNow());
        // Compares the seconds part, 0 to 59, so the text is not built anew in every frame.
        if (remaining.Seconds != _prevBoostingRemainTime.Seconds)
            energyBoostRemainTime_Text.text = TimeUtil.Get_TimeString(remaining.TotalSeconds, TimeUtil.GetTimeStringType.Flexible, true);
        _prevBoostingRemainTime = remaining;
    }
}
