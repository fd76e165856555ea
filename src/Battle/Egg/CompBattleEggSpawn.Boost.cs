/*
 * Links the egg spawner to the energies and the ability that decide whether and how fast eggs open
 * by themselves. Contract_Energies creates the energies and subscribes the two refresh methods,
 * and Release_Energies takes the same subscriptions off again. The refreshes renew
 * _autoOpenEggInterval and the look of an egg that stands ready.
 */
namespace ROzuredura;

public sealed partial class CompBattleEggSpawn
{
    private AutoPlayEnergies _energies = null!;
    private SubPlayerData_Ability _subPlayerData_Ability = null!;
    /// <summary>
    /// Practically endless until the first refresh has worked out a real interval.
    /// </summary>
    private float _autoOpenEggInterval = float.MaxValue;

    /// <summary>
    /// One of the four is enough: a boosted egg, the unlocked ability, or free or cash time that is
    /// running.
    /// </summary>
    public bool IsAutoOpenEggWorking =>
        _energies.Egg.UseBoosting || !_subPlayerData_Ability.IsLock<DataAbility_AutoOpenEgg>() || _energies.IsFreeRunning || _energies.IsCashRunning;

    public void Refresh_AutoOpenEggInterval() => _autoOpenEggInterval = _energies.Get_Interval<DataAbility_AutoOpenEgg>("AutoOpenEgg");

    /// <summary>A debuff shows even while a boost runs.</summary>
    public void Refresh_EggBoostStatus(bool p_IsOn)
    {
        // Done before the check below, so that the interval is up to date even when no egg stands
        // ready.
        Refresh_AutoOpenEggInterval();
        if (!IsEggReadySpawned) return;
        AssetEnergy egg = _energies.Egg;
        // The look is read from the energy and not from the argument, so one method can serve both
        // boost and debuff events. The first match wins: a debuff during a "Super" boost gives
        // EggDebuff.
        string look = egg.UseDebuff ? "EggDebuff" : !egg.UseBoosting ? "EggNormal" : egg.BoostingTag == "Super" ? "EggSuperBoosting" : "EggBoosting";
        JGameObject_Holder holder = _jpoEggReady!.Node.GetInChildren<JGameObject_Holder>(true)!;
        foreach (string name in new[] { "EggNormal", "EggBoosting", "EggSuperBoosting", "EggDebuff" })
            holder.SetActive_GameObjects(name, name == look);
        debuffInfoIcon_Go.SetActive(egg.UseDebuff);
    }

    private void Contract_Energies()
    {
        _energies = new();
        _subPlayerData_Ability = PlayerData.Get_SubPlayerData<SubPlayerData_Ability>();
        // A subscription added here needs its counterpart in Release_Energies, or the energy keeps
        // calling this spawner.
        _energies.Egg.OnApplied_Boosting += Refresh_EggBoostStatus;
        _energies.Egg.OnApplied_Debuff += Refresh_EggBoostStatus;
        foreach (AssetEnergy playTime in new[] { _energies.Free, _energies.Cash })
        {
            playTime.OnApplied_CountChanged += Refresh_AutoOpenEggInterval;
            playTime.OnApplied_StopChargeChanged += Refresh_AutoOpenEggInterval;
        }
        _subPlayerData_Ability.Add_LevelUpEvent<DataAbility_AutoOpenEgg>(Refresh_AutoOpenEggInterval);
    }

    private void Release_Energies()
    {
        // Without an earlier Contract_Energies there is nothing to take off.
        if (_energies == null) return;
        _energies.Egg.OnApplied_Boosting -= Refresh_EggBoostStatus;
        _energies.Egg.OnApplied_Debuff -= Refresh_EggBoostStatus;
        foreach (AssetEnergy playTime in new[] { _energies.Free, _energies.Cash })
        {
            playTime.OnApplied_CountChanged -= Refresh_AutoOpenEggInterval;
            playTime.OnApplied_StopChargeChanged -= Refresh_AutoOpenEggInterval;
        }
        _subPlayerData_Ability.Remove_LevelUpEvent<DataAbility_AutoOpenEgg>(Refresh_AutoOpenEggInterval);
    }
}
