/*
 * Unlocking and raising a cloth are one operation here, because level 0 means locked and each run
 * adds one level. Run checks the highest level and the cost before it consumes anything, then
 * refreshes the abilities and announces the new stats. The caller reads failType or isUnlock to
 * tell the cases apart.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Unlocks a cloth of the goddess or raises it.</summary>
public sealed class ActionItem_GoddessCloth_LevelUp : ClientActionItem
{
    public string clothId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public bool isUnlock;

    public enum FailType { NotEnoughCostOnUnlock, NotEnoughCostOnLevelUp, MaxLevel }

    public static ActionItem_GoddessCloth_LevelUp Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_ClothId) =>
        Start(new ActionItem_GoddessCloth_LevelUp { clothId = p_ClothId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var clothes = Get<SubPlayerData_GoddessCloth>();
        if (clothes.Get_DataCloth(clothId) is not { } cloth) return Error();
        int prevLevel = cloth.level;
        if (prevLevel >= cloth.SubTableItem.maxLevel) return Fail(out failType, FailType.MaxLevel);
        // The cost is looked up by the current level, so it must be read before the level rises.
        // The same merged list is checked and then consumed.
        List<Asset> costs = [.. cloth.Get_CostAsset_List(prevLevel).Merge(false)];
        if (!Assets.IsEnough_Asset(costs))
            return Fail(out failType, prevLevel == 0 ? FailType.NotEnoughCostOnUnlock : FailType.NotEnoughCostOnLevelUp);

        Assets.Apply_Consume_Asset(costs, out _);
        cloth.level++;
        // Uses the level from before the raise: going from 0 to 1 is an unlock, from 1 to 2 is
        // not.
        isUnlock = prevLevel == 0;
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstGoddessClothUnlock);
        // The order matters: the abilities are rebuilt with the new level first, so that whoever
        // hears the stat change finds them up to date.
        clothes.Refresh_Abilities();
        Characters.Invoke_TotalStatChaned();
        actionLog = new Log { clothId = clothId, prevLevel = prevLevel, addLevel = 1 };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string clothId = "";
        public int prevLevel;
        public int addLevel;
    }
}
