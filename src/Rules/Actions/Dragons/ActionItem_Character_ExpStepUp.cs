/*
 * Buys one experience step for the line that a stage belongs to. The override Run works out the
 * price, refuses at the maximum level, at the limit level or when assets are short, then pays and
 * raises the line. Level and step are read from the line before and after the raise, and both
 * pairs go to the caller's fields and to the log. Logs of the same dragon can be folded into one
 * through IsOverlapable and Overlap.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Raises a dragon by a third of a level.</summary>
public sealed class ActionItem_Character_ExpStepUp : ClientActionItem
{
    public string charId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public int prevLevel;
    [XmlIgnore] public int prevExpStep;
    [XmlIgnore] public int currLevel;
    [XmlIgnore] public int currExpStep;

    public enum FailType { MaxLevel, LimitLevel, NotEnoughCost }

    public static ActionItem_Character_ExpStepUp Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_CharId) =>
        Start(new ActionItem_Character_ExpStepUp { charId = p_CharId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataCharacter(charId) is not { } stage) return Error();
        List<Asset> costs = stage.Get_ExpStepUpCostAsset_List();
        if (stage.IsMaxLevel) return Fail(out failType, FailType.MaxLevel);
        if (stage.IsLimitLevel) return Fail(out failType, FailType.LimitLevel);
        if (!Assets.IsEnough_Asset(costs)) return Fail(out failType, FailType.NotEnoughCost);

        // Level and step are kept by the line and not by the stage, so the raise is applied there.
        // The old pair must be taken before Apply_ExpStepUp changes it.
        DataEvolutionSet line = stage.DataEvolSet;
        (prevLevel, prevExpStep) = (line.level, line.expStep);
        Assets.Apply_Consume_Asset(costs, out _);
        line.Apply_ExpStepUp(1);
        (currLevel, currExpStep) = (line.level, line.expStep);
        actionLog = new Log
        {
            charId = charId,
            prevLevel = prevLevel,
            prevExpStep = prevExpStep,
            addExpStep = 1,
            currLevel = currLevel,
            currExpStep = currExpStep,
        };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string charId = "";
        public int prevLevel;
        public int prevExpStep;
        public int addExpStep;
        public int currLevel;
        public int currExpStep;

        /// <summary>
        /// Only logs of the same charId may merge; Overlap casts without a check and depends on
        /// this answer.
        /// </summary>
        public override bool IsOverlapable(ActionLog p_Other) => p_Other is Log other && other.charId == charId;

        public override void Overlap(ActionLog p_Other)
        {
            base.Overlap(p_Other);
            var other = (Log)p_Other;
            // The previous values stay those of the first log, the steps add up and the current
            // values come from the later log. With three steps to a level, 4/1 to 4/2 followed by
            // 4/2 to 5/0 becomes 4/1 to 5/0 with addExpStep 2.
            addExpStep += other.addExpStep;
            (currLevel, currExpStep) = (other.currLevel, other.currExpStep);
        }
    }
}
