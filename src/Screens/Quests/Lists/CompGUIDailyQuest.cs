namespace ROzuredura;

/// <summary>They begin anew whenever their ticket is charged.</summary>
public sealed partial class CompGUIDailyQuest : CompGUIQuestList
{
    /// <summary>Shows when that will be.</summary>
    public required Node dailyQuestTicket;

    protected override string SuccessTitleId => Str_UI_DailyQuest_SuccessGetReward;

    protected override void WhenEnabled() =>
        dailyQuestTicket.Set<Asset>(JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Quest>().DailyQuestTicket);
}
