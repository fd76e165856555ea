using System.Globalization;

namespace ROzuredura;

/// <summary>What drives the egg and the combiner without the player: free and bought play time, and the boosts of the egg.</summary>
internal sealed class AutoPlayEnergies
{
    private readonly PlayerData _playerData = JPlayerDataManager.MyPlayerData;
    private readonly SubPlayerData_Ability _abilities;

    public AutoPlayEnergies()
    {
        SubPlayerData_Asset wallet = _playerData.Get_SubPlayerData<SubPlayerData_Asset>();
        _abilities = _playerData.Get_SubPlayerData<SubPlayerData_Ability>();
        Egg = wallet.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        Free = wallet.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlay)!;
        Cash = wallet.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlayCash)!;
    }

    public AssetEnergy Egg { get; }
    public AssetEnergy Free { get; }
    public AssetEnergy Cash { get; }

    public bool IsFreeRunning => !Free.UseStopCharge && Free.Count > 0;
    public bool IsCashRunning => !Cash.UseStopCharge && Cash.Count > 0;

    /// <summary>
    /// Seconds between two steps: fixed while play time runs, else the ability's own, which a boost divides. The settings are
    /// named after their use.
    /// </summary>
    public float Get_Interval<TAbility>(string p_Use)
        where TAbility : DataAbility
    {
        Table table = _playerData.table;
        LongFloat value = _abilities.Get_Value1<TAbility>();
        (string rule, LongFloat seconds) = Egg.BoostingTag switch
        {
            _ when IsFreeRunning || Cash.Count > 0 => ("AutoPlay", table.Get_ConfigLongFloat($"EggAutoPlayDefault{p_Use}")),
            "Super" => ("Super", value / table.Get_ConfigLongFloat($"EggBoostSuper{p_Use}")),
            "Gem" => ("Gem", value / table.Get_ConfigLongFloat($"EggBoostGem{p_Use}")),
            "Ad" => ("Ad", value / table.Get_ConfigLongFloat($"EggBoostAd{p_Use}")),
            _ => ("Ability", value),
        };
        bool isNever = rule == "Ability" && _abilities.IsLock<TAbility>();
        RulesLog.Info($"{p_Use} interval by {rule} : {(isNever ? "never" : ((float)seconds).ToString("G7", CultureInfo.InvariantCulture))}");
        return isNever ? float.MaxValue : (float)seconds;
    }
}
