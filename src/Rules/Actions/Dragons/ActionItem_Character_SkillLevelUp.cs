/*
 * Buys one level for a single skill of a stage. The override Run finds the skill by its index,
 * checks its maximum, its limit, the progress of the line and the price in that order, then pays
 * and raises it. Its log can absorb later logs of the same skill, so a row of raises can be kept
 * as one entry.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Raises a skill of a stage that the line has reached.</summary>
public sealed class ActionItem_Character_SkillLevelUp : ClientActionItem
{
    public string charId = "";
    public int skillIndex;
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;

    public enum FailType { NotEnoughCost, MaxLevel, LimitLevel, NotEnoughEvol }

    public static ActionItem_Character_SkillLevelUp Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_CharId, int p_SkillIndex) =>
        Start(new ActionItem_Character_SkillLevelUp { charId = p_CharId, skillIndex = p_SkillIndex }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // An unknown stage and an index outside the skill list, negative included, both end here
        // as an error.
        if (Characters.Get_DataCharacter(charId) is not { } stage || stage.dataSkill_List.ElementAtOrDefault(skillIndex) is not { } skill)
            return Error();
        if (skill.IsMaxLevel) return Fail(out failType, FailType.MaxLevel);
        if (skill.IsLimitLevel) return Fail(out failType, FailType.LimitLevel);
        // The best stage of the line must be at least as far as the stage that owns the skill:
        // with the best at index 1, a skill of stage 2 is refused, while skills of stages 0 and 1
        // pass.
        if (stage.DataEvolSet.Get_BestDataCharacter()!.EvolutionIndex < stage.EvolutionIndex) return Fail(out failType, FailType.NotEnoughEvol);
        AssetMoney cost = skill.Get_LevelUpCostAsset();
        if (!Assets.IsEnough_Asset(cost, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughCost);

        int prevLevel = skill.Level;
        Assets.Apply_Consume_Asset(cost, out _);
        skill.Apply_Level_Up(1);
        actionLog = new Log { charId = charId, skillIndex = skillIndex, prevLevel = prevLevel, addLevel = 1 };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string charId = "";
        public int skillIndex;
        public int prevLevel;
        public int addLevel;

        public int CurrLevel => prevLevel + addLevel;

        public override bool IsOverlapable(ActionLog p_Other) => p_Other is Log other && other.charId == charId && other.skillIndex == skillIndex;

        public override void Overlap(ActionLog p_Other)
        {
            base.Overlap(p_Other);
            // Only the added levels are summed, and prevLevel stays that of the first log. From
            // level 3, two merged raises give addLevel 2 and CurrLevel 5.
            addLevel += ((Log)p_Other).addLevel;
        }
    }
}
