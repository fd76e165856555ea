/*
 * Resets the skills of a line for a fee and pays back the stones that the line reports as
 * refundable. Run works out the stones and the old skill level first, because the reset clears
 * what both are read from. A missing line or fee ends in Error.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Returns the enhance stones spent on the skills of a line.</summary>
public sealed class ActionItem_Character_EnhanceStoneRefund : ClientActionItem
{
    public string evolSetId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;

    public enum FailType { NotExistRefundableStone, NotEnoughCost }

    public static ActionItem_Character_EnhanceStoneRefund Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_EvolSetId) =>
        Start(new ActionItem_Character_EnhanceStoneRefund { evolSetId = p_EvolSetId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataEvolutionSet(evolSetId) is not { } line || line.majorDataCharacter.EnhanceStoneRefundCostAsset is not { } cost)
            return Error();
        AssetMoney stones = line.Get_RefundableEnhanceAsset();
        // Checked before the stones, so a player who has neither the fee nor anything to refund
        // gets NotEnoughCost.
        if (!Assets.IsEnough_Asset(cost, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughCost);
        if (stones.Count == 0) return Fail(out failType, FailType.NotExistRefundableStone);

        // Read before the reset, as the log needs the level that was given up.
        int prevTotalSkillLevel = line.Get_TotalSkillLevel();
        Assets.Apply_Consume_Asset(cost, out _);
        line.Apply_Reset_AllDataSkill();
        // Adds the amount computed before the reset; asking the line again here would no longer
        // give it.
        Apply_Add(stones);
        actionLog = new Log { evolSetId = evolSetId, prevTotalSkillLevel = prevTotalSkillLevel };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string evolSetId = "";
        public int prevTotalSkillLevel;
        public int currTotalSkillLevel;
    }
}
