namespace ROzuredura;

/// <summary>Sums the stat bonuses of one ability group once for each kind of line, since lines of equal type and attribute get the same.</summary>
internal sealed class LineBonusCache(AbilityGroupType p_AbilityGroupType)
{
    private readonly Dictionary<(CharacterType, string), PairStat> _pairStat_Dic = [];
    private DateTime _time;

    /// <param name="p_ActionTime">A new action may have changed levels without an event, so its time empties the cache.</param>
    public PairStat Get(SubPlayerData_Ability p_Abilities, DataEvolutionSet p_DataEvolSet, DateTime p_ActionTime)
    {
        if (p_ActionTime != _time)
        {
            _time = p_ActionTime;
            Clear();
        }
        var key = (p_DataEvolSet.CharacterType, p_DataEvolSet.AttributeId);
        if (_pairStat_Dic.TryGetValue(key, out PairStat? sum)) return sum;
        sum = new PairStat();
        foreach (DataAbility_BuffStat ability in p_Abilities.Get_DataAbility_List<DataAbility_BuffStat>(p_AbilityGroupType))
            if (ability.IsSatisfiedTerms(p_DataEvolSet)) ability.AddTo(sum);
        _pairStat_Dic.Add(key, sum);
        return sum;
    }

    public void Clear() => _pairStat_Dic.Clear();
}
