/*
 * Pays the reward of the goddess's current reward level and moves on to the next. Run refuses when
 * all rewards are taken or the goddess's level is too low. Otherwise it adds the assets, offers
 * them to the campaign team and only then confirms the reward as taken.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes the next reward of the goddess's level.</summary>
public sealed class ActionItem_Basic_TakeGoddessLevelReward : ClientActionItem
{
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> addedAssetList = [];
    [XmlIgnore] public List<EnterBattleCharacterInfo> enterBattleCharacterInfo_List = [];

    public enum FailType { TakedAllReward, NotEnoughGoddessLevel }

    public static ActionItem_Basic_TakeGoddessLevelReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Basic_TakeGoddessLevelReward(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var basic = Get<SubPlayerData_Basic>();
        // Kept from before the confirmation, because the log needs the level that was paid.
        int level = basic.CurrentRewardLevel;
        if (basic.IsTakedAllReward) return Fail(out failType, FailType.TakedAllReward);
        if (!basic.IsEnoughGoddessLevelForTakeReward) return Fail(out failType, FailType.NotEnoughGoddessLevel);

        // The list belongs to the current reward, so it must be fetched before the confirmation
        // below.
        addedAssetList = Apply_Add(basic.Apply_Get_CurrentRewardAsset_List());
        enterBattleCharacterInfo_List = Characters.Apply_AddMemberToCampaignTeam_FromAsset(addedAssetList, false);
        basic.Apply_Confirm_TakeCurrentReward();
        // Taking the reward of level 5 logs 4 as previous and 5 as current.
        actionLog = new Log { prevRewardLevel = level - 1, currRewardLevel = level };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public int prevRewardLevel;
        public int currRewardLevel;
    }
}
