/*
 * Ends the current campaign run and pays the comeback reward for it. Run first notes the world and
 * stage, since the later steps reset the campaign, and checks the ticket, the gems and the stage.
 * Then it spends the ticket, asks for a new world, books the comeback, copies the team position
 * and takes the reward. The reward is worked out from the noted values, not from the campaign's
 * new state.
 */
using System.Xml.Serialization;
using RewardType = ROzuredura.SubTable_WorldDesignComebackReward.RewardType;

namespace ROzuredura;

/// <summary>Gives the run up for a reward that grows with how far it got. Gems double it.</summary>
public sealed class ActionItem_Campaign_Comeback : ClientActionItem
{
    public bool withGem;
    [XmlIgnore] public Dictionary<RewardType, SubPlayerData_Campaign.ComebackRewardItemInfo> rewardInfo_Dic = [];

    public static ActionItem_Campaign_Comeback Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, bool p_WithGem) =>
        Start(new ActionItem_Campaign_Comeback { withGem = p_WithGem }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        (string worldId, int stageIndex) = (Campaign.CurrentWorldId, Campaign.CurrentStageIndex);
        // The current stage is not yet beaten, so the price and the reward go by the one before
        // it: a run standing at stage 120 is paid for 119.
        int cleared = stageIndex - 1;
        if (!Assets.IsEnough_Asset(Campaign.ComebackTicketId)) return Fail();
        if (withGem && Value(AssetId.Asset_Gem, Campaign.Get_ComebackGemPrice(cleared)) is { } price && !Assets.IsEnough_Asset(price)) return Fail();
        if (Table.Get_StageTotalInfo(worldId, stageIndex) == null) return Error();

        Assets.Apply_Consume_Asset(Campaign.ComebackTicketId, 1, out _);
        Campaign.Apply_SpecialRewardIndex(-1);
        // Leaves the campaign waiting for a world; ActionItem_Campaign_OfflineReward clears this
        // state when it marches.
        Campaign.Apply_NeedWorldSelect(true, stageIndex, actionDateTime);
        Campaign.Apply_Comeback(worldId, stageIndex, withGem);
        Apply_Copy_TeamPosition(worldId);
        rewardInfo_Dic = withGem
            ? Campaign.Apply_Take_Comeback_Reward_WithGem(worldId, cleared)!
            : Campaign.Apply_Take_Comeback_Reward(worldId, cleared);
        // Passes the amounts on for debugging only; the rewards were taken above.
        foreach ((RewardType type, SubPlayerData_Campaign.ComebackRewardItemInfo reward) in rewardInfo_Dic)
            foreach (AssetMoney money in reward.assetMoneyList) DebugInActionItem($"{type}", money);
        actionLog = new Log { worldId = worldId, stageIndex = stageIndex, withGem = withGem };
        return Success();
    }

    /// <summary>Whatever world comes next, the party stands as it did.</summary>
    private void Apply_Copy_TeamPosition(string p_WorldId)
    {
        // Without a saved position there is nothing to copy, and the other worlds keep theirs.
        if (Characters.Get_DataTeamPosition(p_WorldId) is not { } position) return;
        // Writes the position to each campaign world, because the next world is not known yet.
        foreach (SubTableItem_World world in Table.Get_SubTable<SubTable_World>().GetItemList(ModeId.Campaign))
            Characters.Apply_Save_TeamPosition(world.worldId, position.characterPositionInfo_List);
    }

    public sealed class Log : ActionLog
    {
        public string worldId = "";
        public int stageIndex;
        public bool withGem;
    }
}
