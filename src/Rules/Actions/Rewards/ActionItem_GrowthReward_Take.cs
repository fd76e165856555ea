/*
 * Pays one growth reward, chosen by its id, and marks it as taken. Run tests the group, the level
 * and the mark in this order, so a closed group is reported even for a reward already taken. The
 * mark on the item is what stops a second payment.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes a growth reward whose level is reached.</summary>
public sealed class ActionItem_GrowthReward_Take : ActionItem
{
    public string dataGrowthRewardItemId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> rewardAssets = [];

    public enum FailType { NotOpenGroup, NotEnoughPlayerLevel, AlreadyTaked }

    public static ActionItem_GrowthReward_Take Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_DataGrowthRewardItemId) =>
        Start(new ActionItem_GrowthReward_Take { dataGrowthRewardItemId = p_DataGrowthRewardItemId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Get<SubPlayerData_GrowthReward>().Get_DataItem(dataGrowthRewardItemId) is not { } item) return Error();
        // A missing group is treated like a closed one.
        if (item.DataGroup is not { isOpen: true }) return Fail(out failType, FailType.NotOpenGroup);
        if (!item.isSatisfied) return Fail(out failType, FailType.NotEnoughPlayerLevel);
        if (item.isTaked) return Fail(out failType, FailType.AlreadyTaked);
        // Looked up before the mark is set, so a reward that can't be made does not use up the
        // item.
        if (item.Get_RewardAsset() is not { } reward) return Error();

        item.isTaked = true;
        rewardAssets = Apply_Add(reward);
        playerData.SubPlayerData_Noti.Apply_RemoveKey(item.id, DataGrowthRewardItem.NotkKey_EnableGetReward);
        // Raised once the assets are added and the notification is removed.
        item.Invoke_Taked();
        actionLog = new Log { dataGrowthRewardItemId = dataGrowthRewardItemId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string dataGrowthRewardItemId = "";
    }
}
