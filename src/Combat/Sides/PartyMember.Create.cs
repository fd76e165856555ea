/*
 * Builds fighters from three sources: a character of the player, one sent for another player, and
 * an enemy row of a stage. All go through the private constructor, which needs the table row,
 * level and stat. Servants and the awakening model are added afterwards for the first two, while
 * the enemy gets its sides here.
 */
namespace ROzuredura;

public sealed partial class PartyMember
{
    /// <summary>A dragon of the player, as strong as in the team of the current mode. Whoever places it gives it a side.</summary>
    public static PartyMember Create(DataCharacter p_DataCharacter) => Create(p_DataCharacter, p_DataCharacter.Get_StatForMode());

    /// <summary>Of a common kind there may be hundreds, all equally strong: that is worked out once.</summary>
    public static IEnumerable<PartyMember> Create_All(DataCharacter p_DataCharacter)
    {
        // As an iterator this runs when the result is enumerated, not at the call. Going through
        // it twice makes new members with new uids.
        Stat stat = p_DataCharacter.Get_StatForMode();
        for (long i = 0; i < p_DataCharacter.count; i++) yield return Create(p_DataCharacter, stat);
    }

    private static PartyMember Create(DataCharacter p_DataCharacter, Stat p_Stat)
    {
        DataEvolutionSet line = p_DataCharacter.DataEvolSet;
        // An empty servant slot becomes null instead of being left out, so a weapon's servantIndex
        // still points at the right slot.
        var member = new PartyMember(p_DataCharacter.CharSubTableItem, p_DataCharacter.Level, p_Stat)
        {
            awakeningLevel = line.awakeningLevel,
            servant_Array = Array.ConvertAll(line.dataServantSlot_Array, static slot => slot.IsEquiped ? Servant.Create(slot) : null),
        };
        // The awakening model is for the last evolution only. awakeningLevel has to be set
        // already, because Wear_AwakeningModel reads it.
        if (!p_DataCharacter.IsExistNextEvolution()) member.Wear_AwakeningModel(line.SubTableItem);
        return member;
    }

    /// <summary>A dragon of another player.</summary>
    public static PartyMember Create(NetDataCharacter p_NetDataCharacter)
    {
        SubTableItem_Character row = Get_Row(p_NetDataCharacter.characterId);
        var member = new PartyMember(row, p_NetDataCharacter.level, p_NetDataCharacter.stat)
        {
            awakeningLevel = p_NetDataCharacter.awakeningLevel,
            servant_Array = Array.ConvertAll(
                p_NetDataCharacter.netDataServant_Array, static servant => servant == null ? null : Servant.Create(servant)),
        };
        // Here the table row tells whether the evolution is the last, as there is no DataCharacter
        // to ask.
        if (row.IsLastIndexInEvolutionSet) member.Wear_AwakeningModel(row.EvolutionSetSubTableItem);
        return member;
    }

    public static PartyMember Create_EvilPartyMember(SubTableItem_EnemyInfo p_EnemyInfo, StageTotalInfo p_StageTotalInfo)
    {
        SubTableItem_Character row = Get_Row(p_EnemyInfo.characterId);
        // The fraction is cut off: base level 15 times 1.5 gives 22, not 23.
        int level = (int)(p_StageTotalInfo.baseLevel * p_EnemyInfo.levelMultiply);
        // The row's additions raise the level used for the stat, while the member keeps the plain
        // level.
        Stat stat = row.StatSubTableItem!.Get_Stat(Stat.Get_StatLevel(level, row.addStatLevel, row.addStatLevelRatio));
        // enemyAlly becomes the targetAlly of its shots, so these look for Good. Its servant_Array
        // stays empty.
        return new(row, level, stat) { myAlly = AllyFlagsType.Evil, enemyAlly = AllyFlagsType.Good };
    }

    /// <summary>
    /// The id must be in the table; the constructor reads the row at once.
    /// </summary>
    internal static SubTableItem_Character Get_Row(string p_CharacterId) =>
        JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_Item(p_CharacterId)!;

    private void Wear_AwakeningModel(SubTableItem_EvolutionSet? p_Line)
    {
        // Changes the pool name and prefab path too, as both are built from modelResourceName, so
        // it belongs before the fighter is placed.
        if (awakeningLevel > 0 && p_Line != null) modelResourceName = p_Line.awakeningModelName;
    }
}
