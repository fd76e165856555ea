/*
 * Writes the progress of one journey dungeon directly, then brings the reward count and the
 * notification in line with it. An unknown dungeon ends in Error with nothing changed.
 */
namespace ROzuredura;

/// <summary>Clears a dungeon of the journey up to a step.</summary>
public sealed class CheatActionItem_Journey_Clear : CheatActionItem
{
    public string dungeonId = "";
    public int clearStepIndex;

    public static CheatActionItem_Journey_Clear Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_DungeonId, int p_ClearStepIndex) =>
        Start(new CheatActionItem_Journey_Clear { dungeonId = p_DungeonId, clearStepIndex = p_ClearStepIndex }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var journey = Get<SubPlayerData_Journey>();
        if (journey.Get_DataDungeon(dungeonId) is not { } dungeon) return Error();
        // Set to 1 whatever it was before, not raised by one.
        dungeon.enterCount = 1;
        dungeon.clearStepIndex = clearStepIndex;
        // Without a current rating row, gettableRewardCount keeps its value.
        if (journey.Get_CurrentRatingSubTableItem() is { } rating) journey.gettableRewardCount = rating.rewardCount;
        journey.Apply_Refresh_Noti();
        return Success();
    }
}
