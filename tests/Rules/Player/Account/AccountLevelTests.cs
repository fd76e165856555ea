/*
 * Checks how the account level follows the farthest stage won, and what hangs on it: rewards, the
 * challenge grade, unlocked contents and red dots. The tests share a small table from Levels, in
 * which stage 5 gives level 2 and stage 9 gives level 3. Reach sets the stage and then refreshes
 * the level, and the tests read the effects from the player's other books.
 */
namespace ROzuredura.Tests.Rules.Player.Account;

public class AccountLevelTests : PlayerTest
{
    private SubPlayerData_Basic Basic => Get<SubPlayerData_Basic>();

    [Fact]
    public void The_level_follows_the_farthest_stage_and_may_skip_levels()
    {
        Start(Levels);
        int raised = 0;
        Basic.OnApplied_Level += () => raised++;

        Assert.False(Reach(4));
        // From below level 2 straight to stage 9: both levels are gained in one refresh, which
        // raises the event once, not once per level.
        Assert.True(Reach(9));
        Assert.False(Reach(9));

        Assert.Equal((3, 3, 1), (Basic.Level, Player.level, raised));
        Assert.True(Basic.Apply_Refresh_ChallengeGrade());
        // The grade for level 3 was stored by the call before, so a second refresh finds no change
        // and returns false.
        Assert.False(Basic.Apply_Refresh_ChallengeGrade());
        Assert.Equal(5, Basic.ChallengeGrade);
    }

    [Fact]
    public void Level_rewards_are_taken_in_order_and_show_a_red_dot()
    {
        Start(Levels);
        Assert.Equal(2, Basic.CurrentRewardLevel);
        // The reward waiting is that of level 2, which is not reached yet, so taking it is refused
        // and reported as an error.
        Assert.False(Basic.Apply_Confirm_TakeCurrentReward());
        Assert.Single(TakeErrors());

        Reach(5);
        Assert.True(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.BattleUI_GoddessLevel));
        // The box holds 10 gold and the row of level 2 multiplies it by 2.
        Assert.Equal(20, ((AssetCountable)Assert.Single(Basic.Get_CurrentRewardAsset_List())).Count);
        Act(() =>
        {
            // The list must be fetched before the confirmation, which moves CurrentRewardLevel on
            // from 2 to 3; afterwards it would be the list of the next level.
            Wallet.Apply_Add_Asset(Basic.Apply_Get_CurrentRewardAsset_List(), out _);
            Assert.True(Basic.Apply_Confirm_TakeCurrentReward());
        });
        Assert.Equal((20, 3), (CountOf(AssetId.Asset_Gold), Basic.CurrentRewardLevel));
        Assert.False(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.BattleUI_GoddessLevel));

        Reach(9);
        Assert.True(Basic.Apply_Confirm_TakeCurrentReward());
        Assert.True(Basic.IsTakedAllReward);
        Assert.Empty(Basic.Get_CurrentRewardAsset_List());
    }

    [Fact]
    public void A_content_opens_once_and_frees_its_red_dots()
    {
        Start(t =>
        {
            Levels(t);
            // Boss and Guild hold back the same red dot but open at levels 2 and 3, so the dot has
            // to wait for the later one.
            t.Add(
                "Boss",
                new SubTableItem_ContentUnlock { contentId = "Boss", goddessLevel = 2, disableNotiInfoId_List = [NotiInfoId.MainMenu_DailyBoss] });
            t.Add(
                "Guild",
                new SubTableItem_ContentUnlock { contentId = "Guild", goddessLevel = 3, disableNotiInfoId_List = [NotiInfoId.MainMenu_DailyBoss] });
            // This one asks for a comeback, not a level, so reaching the top level must leave it
            // locked.
            t.Add("Lab", new SubTableItem_ContentUnlock { contentId = "Lab", comebackCount = 1 });
        });
        DataContent boss = Get<SubPlayerData_Content>().Get_DataContent("Boss")!;
        int opened = 0;
        boss.OnApplied_Unlock += () => opened++;
        // The key is set while the dot is held back. It is kept, and the dot shows once both
        // contents are open, without being set again.
        Player.SubPlayerData_Noti.Apply_AddKey(NotiInfoId.MainMenu_DailyBoss, "Enable");

        Reach(5);
        Assert.Equal((false, 1, false), (boss.IsLock, opened, Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_DailyBoss)));
        Reach(9);
        Assert.Equal((1, true), (opened, Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_DailyBoss)));
        Assert.True(Get<SubPlayerData_Content>().Get_DataContent("Lab")!.IsLock);
        Assert.Null(Get<SubPlayerData_Content>().Get_DataContent("Unknown"));
    }

    /// <summary>
    /// Level 1 has no row, and level 3 is the last, so its reward ends the series. Both rewards use
    /// one box and differ only in the multiplier.
    /// </summary>
    private static void Levels(TableFixture p_Tables)
    {
        p_Tables.Add(2, new SubTableItem_GoddessLevel { goddessLevel = 2, stageIndex = 5, rewardRandomBoxId = "Box_Level", rewardMultiply = 2 });
        p_Tables.Add(3, new SubTableItem_GoddessLevel { goddessLevel = 3, stageIndex = 9, rewardRandomBoxId = "Box_Level", rewardMultiply = 3 });
        p_Tables.Add(3, new SubTableItem_GoddessChallengeGrade { goddessLevel = 3, challengeGrade = 5 });
        p_Tables.Add(new SubTableItem_AssetBox { assetId = "Box_Level", assetId_List = [AssetId.Asset_Gold], assetCount_List = [10] });
    }

    /// <summary>
    /// Writes the stage straight into the campaign book, so no battle is needed. The result tells
    /// whether the level changed, which is false when the same stage is set twice.
    /// </summary>
    private bool Reach(int p_StageIndex)
    {
        Get<SubPlayerData_Campaign>()._farthestSuccessStageIndex_ForAllWorld = p_StageIndex;
        return Basic.Apply_Refresh_LevelUp();
    }
}
