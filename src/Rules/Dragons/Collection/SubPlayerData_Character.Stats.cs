/*
 * Combines the bonuses from artifacts, the goddess shop, hold effects, skills and the team into a
 * dragon's stats. Get_Stat adds them up afresh from their owners, while the cached getters reuse
 * sums per type and attribute through LineBonusCache. Those sums are emptied by a new action time
 * or by a level change of an ability in their group.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Character
{
    private readonly LineBonusCache _artifactBonuses = new(AbilityGroupType.Artifact);
    private readonly LineBonusCache _goddessShopItemBonuses = new(AbilityGroupType.GoddessShopItem);

    /// <summary>Shared by all lines of the same type and attribute; not to be changed.</summary>
    public PairStat Get_CachedArtifactPairStat(DataEvolutionSet p_DataEvolSet) =>
        _artifactBonuses.Get(Abilities, p_DataEvolSet, playerData.SubPlayerData_Action.lastActionRun_UtcTime);

    /// <inheritdoc cref="Get_CachedArtifactPairStat"/>
    public PairStat Get_CachedGoddessShopItemPairStat(DataEvolutionSet p_DataEvolSet) =>
        _goddessShopItemBonuses.Get(Abilities, p_DataEvolSet, playerData.SubPlayerData_Action.lastActionRun_UtcTime);

    public void Clear_CachedArtifactPairStat_Dic() => _artifactBonuses.Clear();

    /// <summary>
    /// Walks the artifact records themselves, so the result does not depend on the cache or on what
    /// the ability registry holds.
    /// </summary>
    public PairStat Get_ArtifactPairStat(DataEvolutionSet p_DataEvolSet) =>
        Sum(
            playerData.Get_SubPlayerData<SubPlayerData_Artifact>().dataArtifact_Dic.Values.Select(static artifact => artifact.dataAbility),
            p_DataEvolSet);

    public PairStat Get_GoddessPairStat(DataEvolutionSet p_DataEvolSet) =>
        Sum(
            playerData.Get_SubPlayerData<SubPlayerData_GoddessShop>().DataGoddessShopItem_Dic.Values.Select(static item => item.dataAbility),
            p_DataEvolSet);

    public PairStat Get_HoldEffectPairStat(DataEvolutionSet p_DataEvolSet) =>
        Sum(Get_AllDataHoldEffect().Select(static holdEffect => holdEffect.dataAbility), p_DataEvolSet);

    public Stat Get_Stat(string p_TeamPresetId, string p_CharacterId)
    {
        // An unknown id, or a stage without a line, gives an empty Stat instead of null.
        if (Get_DataCharacter(p_CharacterId) is not { DataEvolSet: { } line } stage) return new Stat();
        PairStat pairStat = Get_ArtifactPairStat(line) + Get_GoddessPairStat(line) + Get_HoldEffectPairStat(line)
            + stage.Get_SkillPairStat() + stage.Get_TeamPairStat(p_TeamPresetId);
        // Multipliers are summed before use, not compounded: a base of 100 with 0.2 and 0.05, a
        // flat 30 and 10 from servants gives 100 * 1.25 + 30 + 10 = 165.
        return stage.Get_BaseStat() * (1 + pairStat.multipleStat) + pairStat.addStat + line.Get_ServantTotalStat();
    }

    /// <summary>Raises the stat change of every stage, after a bonus for all dragons changed.</summary>
    public void Invoke_TotalStatChaned()
    {
        foreach (DataCharacter stage in dataCharacter_Dic.Values) stage.OnTotalStatChanged();
    }

    // The lines read the caches when an ability's level changes, so these subscriptions must come before theirs.
    private void Contract_BonusCaches()
    {
        // Finds only abilities already filed, so the registry has to be filled first. Handlers run
        // in the order they were added, which is why an early subscription empties the cache
        // before a line reads it.
        foreach (DataAbility_BuffStat ability in Abilities.Get_DataAbility_List<DataAbility_BuffStat>(AbilityGroupType.Artifact))
            ability.OnApplied_LevelChanged += Clear_CachedArtifactPairStat_Dic;
        foreach (DataAbility_BuffStat ability in Abilities.Get_DataAbility_List<DataAbility_BuffStat>(AbilityGroupType.GoddessShopItem))
            ability.OnApplied_LevelChanged += _goddessShopItemBonuses.Clear;
    }

    private static PairStat Sum(IEnumerable<DataAbility> p_Abilities, DataEvolutionSet p_DataEvolSet)
    {
        var sum = new PairStat();
        // Abilities of other kinds in the sequence are skipped, as only a BuffStat carries terms
        // and a stat pair.
        foreach (DataAbility_BuffStat ability in p_Abilities.OfType<DataAbility_BuffStat>())
            if (ability.IsSatisfiedTerms(p_DataEvolSet)) ability.AddTo(sum);
        return sum;
    }
}
