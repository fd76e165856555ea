using System.Xml.Serialization;

namespace ROzuredura;

public sealed partial class DataEvolutionSet
{
    // Shares of bonuses that depend on the line alone. They change only with the abilities behind them.
    [XmlIgnore] public PairStat artifactPairStat = new();
    [XmlIgnore] public PairStat goddessShopItemPairStat = new();
    [XmlIgnore] public PairStat holdEffectPairStat = new();

    public PairStat Get_ArtifactPairStat() => subPlayerData_Character.Get_CachedArtifactPairStat(this);

    public PairStat Get_GoddessShopItemPairStat() => subPlayerData_Character.Get_CachedGoddessShopItemPairStat(this);

    /// <summary>The hold effects of every line held, this one included, whose terms this line meets.</summary>
    public PairStat Get_HoldEffectPairStat()
    {
        var sum = new PairStat();
        foreach (DataHoldEffect holdEffect in subPlayerData_Character.CachedEnabledDataHoldEffect_List)
        {
            if (holdEffect.dataAbility is not DataAbility_BuffStat buff)
                RulesLog.Error($"HoldEffect dataAbility must be DataAbility_BuffStat. id : {holdEffect.holdEffectId}");
            else if (buff.IsSatisfiedTerms(this)) buff.AddTo(sum);
        }
        return sum;
    }

    public PairStat Get_AwakeningPairStat() => awakeningLevel <= 0 ? new PairStat() : Get_SelectedAwakeningPairStat();

    public PairStat Get_SelectedAwakeningPairStat()
    {
        var sum = new PairStat();
        List<SubTableItem_AwakeningSkillGroup> groups = SubTableItem.AwakeningSkillBundleItem?.SkillGroupList ?? [];
        for (int i = 0; i < Math.Min(awakeningSKillIndexList.Count, groups.Count); i++)
        {
            int chosen = awakeningSKillIndexList[i];
            if (chosen >= 0 && chosen < groups[i].SkillList.Count && groups[i].SkillList[chosen].PairStat is { } pairStat) sum += pairStat;
        }
        return sum;
    }

    /// <summary>What the servants of this line lend to each of its stages.</summary>
    public Stat Get_ServantTotalStat()
    {
        var sum = new Stat();
        foreach (DataServantSlot slot in dataServantSlot_Array)
            if (slot.IsEquiped) sum += slot.Get_StatForMaster();
        return sum;
    }

    /// <summary>The stat with which this line fights beside its master.</summary>
    public Stat Get_StatAsServant()
    {
        if (Get_BestDataCharacter() is not { } best || SubTableItem.AsServantRevisionPairStat is not { } revision) return new Stat();
        return best.Get_StatForServant() * revision.multipleStat + revision.addStat;
    }
}
