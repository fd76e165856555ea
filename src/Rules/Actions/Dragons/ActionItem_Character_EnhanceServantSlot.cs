/*
 * Raises one servant slot of a master by a level for a cost. Run demands that the slot is below
 * its maximum and that the master's skills are all at theirs, then pays, raises the level and
 * tells the listeners. Repeated raises of the same slot can be merged into one log entry.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Raises a servant slot, which lends its master more.</summary>
public sealed class ActionItem_Character_EnhanceServantSlot : ClientActionItem
{
    public string masterId = "";
    public int slotIndex;
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;

    public enum FailType { MaxLevel, NotEnoughSkillLevel, NotEnoughCost }

    public static ActionItem_Character_EnhanceServantSlot Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_MasterId, int p_SlotIndex) =>
        Start(new ActionItem_Character_EnhanceServantSlot { masterId = p_MasterId, slotIndex = p_SlotIndex }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataEvolutionSet(masterId) is not { } master || master.Get_DataServantSlot(slotIndex) is not { } slot) return Error();
        if (slot.IsMaxLevel) return Fail(out failType, FailType.MaxLevel);
        if (!master.IsMaxLevelAllSkill()) return Fail(out failType, FailType.NotEnoughSkillLevel);
        // A cost that is missing or has a count of 0 is treated as an error, so a slot never rises
        // for free.
        if (slot.Get_LevelUpCostAsset() is not { Count: > 0 } cost) return Error();
        if (!Assets.IsEnough_Asset(cost, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughCost);

        Assets.Apply_Consume_Asset(cost, out _);
        slot.level++;
        // Comes after the raise, so that listeners read the new level.
        slot.Invoke_OnLevelChanged();
        // A slot without a line attached has no stats to report, hence the null check.
        slot.DataEvolSet?.Invoke_TotalStatChanged();
        // The level is already raised here, so the previous one is found by subtracting 1.
        actionLog = new Log { masterId = masterId, slotIndex = slotIndex, prevLevel = slot.level - 1, currLevel = slot.level };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string masterId = "";
        public int slotIndex;
        public int prevLevel;
        public int currLevel;

        /// <summary>
        /// Same master and same slot are required, since merging different slots would mix their
        /// levels.
        /// </summary>
        public override bool IsOverlapable(ActionLog p_Other) => p_Other is Log other && other.masterId == masterId && other.slotIndex == slotIndex;

        public override void Overlap(ActionLog p_Other)
        {
            base.Overlap(p_Other);
            // The cast holds only for logs that IsOverlapable accepts, so that has to be asked
            // first.
            var other = (Log)p_Other;
            // Keeps the widest range: 3 to 4 merged with 4 to 5 gives 3 to 5, in either order.
            prevLevel = Math.Min(prevLevel, other.prevLevel);
            currLevel = Math.Max(currLevel, other.currLevel);
        }
    }
}
