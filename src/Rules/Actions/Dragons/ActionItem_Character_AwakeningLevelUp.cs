/*
 * Raises the awakening level of an Epic or Legendary line by one and pays with copies of the stage
 * that the cost table names. Run checks rarity, level, stars and copies first and changes data
 * only when they all pass. Broken ids or missing rows end in Error, while a rule that the player
 * doesn't meet ends in Fail with a FailType.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Awakens a fully grown line further, for copies of one of its stages.</summary>
public sealed class ActionItem_Character_AwakeningLevelUp : ClientActionItem
{
    private const int NeedStar = 7;

    public string evolSetId = "";
    [XmlIgnore] public FailType failType;

    public enum FailType { MaxLevel, InvalidRarity, NotEnoughStar, NotEnoughCost }

    public static ActionItem_Character_AwakeningLevelUp Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_EvolSetId) =>
        Start(new ActionItem_Character_AwakeningLevelUp { evolSetId = p_EvolSetId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataEvolutionSet(evolSetId) is not { } line) return Error();
        if (line.RarityId is not (RarityId.Epic or RarityId.Legendary)) return Fail(out failType, FailType.InvalidRarity);
        // Kept from before the raise: it selects the cost row and goes into the log.
        int prevLevel = line.awakeningLevel;
        // The number of rows in the level table is the cap, so with 5 rows a line at level 5 is
        // refused.
        if (prevLevel >= Table.Get_SubTable<SubTable_AwakeningLevel>().tableItem_Dic.Count) return Fail(out failType, FailType.MaxLevel);
        if (line.Get_BestDataCharacter()!.CharSubTableItem.starCount < NeedStar) return Fail(out failType, FailType.NotEnoughStar);
        if (Table.Get_SubTable<SubTable_AwakeningLevelCost>().Get_Item(prevLevel) is not { } cost) return Error();
        // The cost row picks the stage that pays, which need not be the best one. An index beyond
        // the list gives null and so Error.
        if (line.DataCharacter_List.ElementAtOrDefault(cost.evolutionIndex) is not { } costStage) return Error();
        if (costStage.count < cost.charCount) return Fail(out failType, FailType.NotEnoughCost);

        line.awakeningLevel++;
        costStage.Apply_Remove_Count(cost.charCount);
        // Has to follow the removal, as the team may now hold a stage with too few copies left.
        Characters.Apply_Remove_SurplusTeamMember(costStage);
        actionLog = new Log
        {
            evolSetId = evolSetId,
            prevAwakeningLevel = prevLevel,
            currAwakeningLevel = line.awakeningLevel,
            costCharEvolIndex = cost.evolutionIndex,
            costCharCount = cost.charCount,
        };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string evolSetId = "";
        public int prevAwakeningLevel;
        public int currAwakeningLevel;
        public int costCharEvolIndex;
        public int costCharCount;
    }
}
