using System.Xml.Serialization;

namespace ROzuredura;

public sealed partial class DataCharacter
{
    // What the last Get_Stat was made of, for the screens that explain a stat.
    [XmlIgnore] public Stat baseStat = new();
    [XmlIgnore] public PairStat skillPairStat = new();
    [XmlIgnore] public PairStat teamPairStat = new();
    [XmlIgnore] public PairStat totalPairStat = new();
    [XmlIgnore] public Stat servantTotalStat = new();
    [XmlIgnore] public Stat finalStat = new();

    public int Get_StatLevel() => Get_StatLevel(Level);

    public int Get_NextStatLevel() => Get_StatLevel(Level + 1);

    public int Get_StatLevel(int p_CharacterLevel) =>
        Stat.Get_StatLevel(p_CharacterLevel, CharSubTableItem.addStatLevel, CharSubTableItem.addStatLevelRatio);

    /// <summary>The stat of the level alone. The steps within a level raise it by a fifth, then by half of the way to the next.</summary>
    public Stat Get_BaseStat()
    {
        Stat stat = Get_StatOfLevel(Level);
        return ExpStep switch
        {
            1 => stat + 0.2f * (Get_StatOfLevel(Level + 1) - stat),
            2 => stat + 0.5f * (Get_StatOfLevel(Level + 1) - stat),
            _ => stat,
        };
    }

    /// <summary>The stat with which the stage fights in the team of that preset.</summary>
    public Stat Get_Stat(string p_DataTeamPresetId)
    {
        baseStat = Get_BaseStat();
        teamPairStat = Get_TeamPairStat(p_DataTeamPresetId);
        servantTotalStat = DataEvolSet.Get_ServantTotalStat();
        totalPairStat = Get_LinePairStat() + skillPairStat + teamPairStat;
        return finalStat = baseStat * (1 + totalPairStat.multipleStat) + totalPairStat.addStat + servantTotalStat;
    }

    public Stat Get_StatForMode() => Get_Stat(SubPlayerData_Character.CurrentDataTeamPresetIdFromMode);

    public Stat Get_StatForWindow() => Get_Stat(SubPlayerData_Character.CurrentDataTeamPresetIdFromWindow);

    /// <summary>What the stage lends when its line serves another one: no team, no servants of its own.</summary>
    public Stat Get_StatForServant()
    {
        PairStat pairStat = Get_LinePairStat() + skillPairStat;
        return Get_BaseStat() * (1 + pairStat.multipleStat) + pairStat.addStat;
    }

    public Stat Get_BookStat() => Get_StatOfLevel(1);

    public PairStat Get_SkillPairStat()
    {
        var sum = new PairStat();
        foreach (DataSkill skill in EnabledDataSkill_List) (skill.dataAbility as DataAbility_BuffStat)?.AddTo(sum);
        return sum;
    }

    /// <summary>The team skills of the other members. Its own already count in <see cref="skillPairStat"/>.</summary>
    public PairStat Get_TeamPairStat(string p_DataTeamPresetId)
    {
        var sum = new PairStat();
        if (SubPlayerData_Character.Get_DataTeamPreset(p_DataTeamPresetId) is not { } preset || !preset.Contains(characterId)) return sum;
        foreach (DataSkill skill in preset.teamSkillHashSet)
            if (!EnabledDataSkill_List.Contains(skill)) (skill.dataAbility as DataAbility_BuffStat)?.AddTo(sum);
        return sum;
    }

    public void Refresh_SkillPairStat() => skillPairStat = Get_SkillPairStat();

    private Stat Get_StatOfLevel(int p_CharacterLevel) => CharSubTableItem.StatSubTableItem!.Get_Stat(Get_StatLevel(p_CharacterLevel));

    private PairStat Get_LinePairStat() =>
        DataEvolSet.artifactPairStat + DataEvolSet.goddessShopItemPairStat + DataEvolSet.holdEffectPairStat
        + DataEvolSet.Get_AwakeningPairStat() + PlayerData.Get_SubPlayerData<SubPlayerData_GoddessCloth>().TotalPairStat;
}
