/*
 * Stores which skill a line uses in one of its awakening skill groups. The override Run checks
 * that the line exists, that its awakening level opens the group and that both indexes are in
 * range, then charges gems if an earlier choice is being replaced.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Chooses the skill of an awakening level. The first choice is free, another one costs gems.</summary>
public sealed class ActionItem_Character_SelectAwakeningSkill : ClientActionItem
{
    public string evolSetId = "";
    public int skillGroupIndex;
    public int skillIndex;
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;

    public enum FailType { MaxLevel, NotEnoughCost, NotEnoughLevel }

    public static ActionItem_Character_SelectAwakeningSkill Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_EvolSetId, int p_SkillGroupIndex, int p_SkillIndex) =>
        Start(
            new ActionItem_Character_SelectAwakeningSkill { evolSetId = p_EvolSetId, skillGroupIndex = p_SkillGroupIndex, skillIndex = p_SkillIndex },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataEvolutionSet(evolSetId) is not { } line)
        {
            RulesLog.Error($"해당 키가 존재하지 않습니다. evolSetId : {evolSetId}");
            return Error();
        }
        // Groups count from zero: awakening level 2 opens groups 0 and 1, and index 2 fails here.
        // A negative index passes this line but finds no group below and ends as an error.
        if (skillGroupIndex >= line.awakeningLevel) return Fail(out failType, FailType.NotEnoughLevel);
        if (line.SubTableItem.AwakeningSkillBundleItem?.SkillGroupList.ElementAtOrDefault(skillGroupIndex) is not { } group
            || skillGroupIndex >= line.awakeningSKillIndexList.Count || skillIndex < 0 || skillIndex >= group.skillIdList.Count)
        {
            RulesLog.Error($"인덱스가 범위를 벗어났습니다. skillGroupIndex : {skillGroupIndex}, skillIndex : {skillIndex}");
            return Error();
        }
        int chosen = line.awakeningSKillIndexList[skillGroupIndex];
        // A negative stored value means nothing was chosen yet. From -1 to 2 is free, from 1 to 2
        // costs gems, and choosing 1 again over 1 is free too.
        if (chosen >= 0 && chosen != skillIndex)
        {
            if (Value(AssetId.Asset_Gem, Table.Get_ConfigInt(ConfigId.AwakeningSkillReselectCost)) is not { } cost) return Error();
            if (!Assets.IsEnough_Asset(cost, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughCost);
            Assets.Apply_Consume_Asset(cost, out _);
        }
        line.awakeningSKillIndexList[skillGroupIndex] = skillIndex;
        // Must follow the write above, so that whoever listens reads the new skill.
        line.Invoke_TotalStatChanged();
        return Success();
    }
}
