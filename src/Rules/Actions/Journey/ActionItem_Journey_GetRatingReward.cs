/*
 * Each run draws one reward at random by the rating reached, once all dungeons have been entered.
 * The number of draws left is set by ActionItem_Journey_End and counted down here. Run checks the
 * reward table before the draw, then adds the box, offers its content to the campaign team and
 * writes the log.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Draws one of the rewards that the rating of a finished journey allows.</summary>
public sealed class ActionItem_Journey_GetRatingReward : ClientActionItem
{
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public string effectId = "";
    [XmlIgnore] public List<Asset> addedAsset_List = [];

    public enum FailType { NotAllEnteredDungeon, NotEnoughRating, NotEnoughRewardCount }

    public static ActionItem_Journey_GetRatingReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Journey_GetRatingReward(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var journey = Get<SubPlayerData_Journey>();
        if (!journey.IsAllEnteredDungeon()) return Fail(out failType, FailType.NotAllEnteredDungeon);
        if (journey.Get_CurrentRatingSubTableItem() is not { } rating) return Fail(out failType, FailType.NotEnoughRating);
        if (journey.gettableRewardCount <= 0) return Fail(out failType, FailType.NotEnoughRewardCount);
        // The draw needs a positive total weight, which an empty list lacks, and each box must be
        // in the asset table. The two null-forgiving calls below rely on this.
        if (rating.rewardItem_List.Sum(static item => item.weight) <= 0
            || !rating.rewardItem_List.TrueForAll(item => Table.Get_AssetSubTableItem(item.randomBoxId) != null))
            return Error();

        SubTableItem_JourneyRating.RewardItem item = journey.Apply_Pick_RatingReward(rating)!;
        effectId = item.effectId;
        addedAsset_List = Apply_Add(Value(item.randomBoxId, 1)!);
        Characters.Apply_AddMemberToCampaignTeam_FromAsset(addedAsset_List, false);
        // With a count of 2, two runs succeed and the third fails with NotEnoughRewardCount.
        journey.gettableRewardCount--;
        journey.Apply_Refresh_Noti();
        Apply_ActionLog(SubPlayerData_Action.Create_ActionLogForAsset(Str_ActionLog_journeyGradeReward, addedAsset_List));
        return Success();
    }
}
