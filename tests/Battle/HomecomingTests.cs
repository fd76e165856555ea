/*
 * Follows the way home from the offer to the first stage of the next world. The tests open the
 * offer with Show_PrepareComeback, or skip it, then answer, cancel or lose the windows as a player
 * would. The short waits between clicks give each window time to come or go. Whatever happens to
 * the questions, the campaign must not stay paused or keep a wish in its slot.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

public sealed class HomecomingTests : CampaignTest
{
    [Fact]
    public void The_world_chosen_after_a_homecoming_begins()
    {
        // Sets the state in which a homecoming leaves the player, so that starting the stage
        // brings up the choice of a world.
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().Apply_NeedWorldSelect(true, 10, Game.DeviceUtcNow);
        Campaign.StopPlaying();
        Campaign.DespawnAll(true, false);
        Campaign.Start_Stage();
        Game.Wait(2);
        Game.Drag("DragArea", new Vector2(350, 0), frames: 60);
        Game.Wait(2);
        Game.Click("Choose");
        Game.Wait(0.5);
        Game.Click("CompGUIJPopWindowItem_WorldSelectConfirm/Confirm");
        // The stage index counts from 0 and the number on the screen from 1, so index 0 has to be
        // read as "1".
        Game.Until(() => Campaign is { IsPlaying: true, worldId: "Campaign_Water", stageIndex: 0 });
        Assert.Null(CompGUIWorldSelector.Instance);
        Assert.Equal("1", Game.TextOf("StageInfo/Number"));
    }

    [Theory]
    [InlineData("Confirm", false, 1)]
    [InlineData("Sub", true, 2)]
    public void The_way_home_pays_exactly_what_it_promised(string p_Button, bool p_WithGem, int p_Times)
    {
        var progress = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();
        // Taken before the window opens, as the homecoming itself changes the progress that the
        // promise is reckoned from.
        long promised = Gold(progress.Simulate_Take_Comeback_Reward(Campaign.worldId, progress.CurrentStageIndex - 1));
        AssetCountable gold = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_Gold)!;
        AssetCountable gems = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_Gem)!;
        Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_ComebackTicket)!.Apply_Set(1);
        (long goldBefore, long gemsBefore) = (gold.Count, gems.Count);

        Campaign.Show_PrepareComeback();
        Game.Until(static () => JPop.IsPopWindowShow);
        Assert.True(Campaign.IsGamePaused);
        Game.Wait(0.5);
        Game.Click($"CompGUIJPopWindowItem_ComebackReward/{p_Button}");
        Game.Wait(0.5);
        Game.Click("CompGUIJPopWindowItem_Reward/Confirm");
        Game.Wait(3);
        // With a promise of 500, "Confirm" must bring 500 and leave the gems alone, while "Sub"
        // must bring 1000 for gems. How many gems it takes is not checked, only that there are
        // fewer.
        Assert.Equal((promised * p_Times, p_WithGem), (gold.Count - goldBefore, gems.Count < gemsBefore));
        Assert.True(progress.NeedWorldSelcet);
        Assert.Equal((false, true), (Campaign.IsGamePaused, CompBattleController.IsAllActorDeath(AllyFlagsType.Evil)));
    }

    [Fact]
    public void The_next_task_does_not_flash_up_while_the_picture_darkens()
    {
        // Puts the tutorial back to its first group, so that there is a task that could flash up.
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Quest>().currentTutorialGroupIndex = 0;
        CompGUITutorialQuest.Instance.Refresh();
        Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_ComebackTicket)!.Apply_Set(1);
        Campaign.PlayComeBackNoConfirm();
        Game.Until(static () => JPop.IsPopLoadingShow);
        UiGroup cover = JPop.Instance.jPopLoading.nestedCanvasGroup;
        // Checked on every frame until the cover is opaque, because a flash may last only one.
        while (cover.alpha < 1)
        {
            float bar = Game.FindIfAny("GUITutorialQuest/Bar")?.Get<UiGroup>()!.alpha ?? 0;
            // The product is how much of the bar shines through. A bar at 0.5 under a cover at 0.9
            // gives 0.05 and passes; under a cover at 0.5 it gives 0.25 and fails. A missing bar
            // counts as 0.
            Assert.InRange(bar * (1 - cover.alpha), 0, 0.1f);
            Game.Frame();
        }
        // The task does come, only hidden under the finished cover.
        Assert.True(CompGUITutorialQuest.Instance.IsShow);
    }

    /// <summary>A lost connection tells of itself also while somebody is asked. His question is gone then, and nobody can answer it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_question_that_was_taken_away_keeps_nobody_from_fighting_on(bool p_IsConfirming)
    {
        Campaign.Show_PrepareComeback();
        Game.Until(static () => JPop.IsPopWindowShow);
        Game.Wait(0.5);
        // Confirming moves on to the next step, so the message strikes either at the offer itself
        // or after it was accepted.
        if (p_IsConfirming) Game.Click("CompGUIJPopWindowItem_ComebackReward/Confirm");
        Game.Wait(0.5);
        JPop.PopWindow("The server is slow", "", "OK", static () => { });
        Game.Wait(0.5);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        // The pause, the wish and the fight are compared together: fighting on needs all three to
        // be right.
        Assert.Equal((false, false, true), (Campaign.IsGamePaused, Campaign.ReservedNextUserAction.HasAction, Campaign.IsPlaying));
    }

    [Fact]
    public void Who_changes_his_mind_fights_on()
    {
        Campaign.Show_PrepareComeback();
        Game.Until(static () => JPop.IsPopWindowShow);
        Game.Wait(0.5);
        // Escape stands for a no, and must free the wish's slot as well as end the pause.
        Game.Press(Key.Escape);
        Game.Wait(0.5);
        Assert.Equal((false, false, true), (Campaign.IsGamePaused, Campaign.ReservedNextUserAction.HasAction, Campaign.IsPlaying));
    }

    /// <summary>
    /// Adds up all entries of the gold reward, so 100 and 50 make 150. It throws when the rewards
    /// hold no gold entry.
    /// </summary>
    private static long Gold(Dictionary<SubTable_WorldDesignComebackReward.RewardType, SubPlayerData_Campaign.ComebackRewardItemInfo> p_Rewards) =>
        p_Rewards[SubTable_WorldDesignComebackReward.RewardType.Gold].assetMoneyList.Sum(static money => money.Count);
}
