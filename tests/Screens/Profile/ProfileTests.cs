/*
 * Checks the profile window against a test server: the podium of each world, the rank rewards, the
 * level gifts and the change of name. The constructor enters the game, opens the window and waits
 * until the first ranking has arrived. Answers come later than clicks, so tests wait with
 * Online.Until for a visible result. The naming tests go through Type_Name and Press_Confirm and
 * also watch AllowOnApplicationPause, which must be true again once naming is over.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Screens.Profile;

/// <summary>The player's profile, with a game server that knows the others.</summary>
public sealed class ProfileTests : OnlineTest
{
    public ProfileTests()
    {
        Online.StartGame();
        Online.Enter();
        Game.Open(WindowId.GoddessLevel);
        Online.Until(static () => !JPop.IsPopWaitingShow);
    }

    /// <summary>
    /// Looked up on each use. The cast throws if another window has become the current one.
    /// </summary>
    private static CompGUIWindow_GoddessLevel Profile => (CompGUIWindow_GoddessLevel)CompGUIWindowManager.Instance!.CurrentWindow!;

    [Fact]
    public void Every_world_has_its_best_travellers()
    {
        // Copies the names, because the podium is filled again when the world changes.
        string[] neutral = [.. Profile.podium.Select(static traveller => traveller.data.userName!)];
        Assert.All(neutral, Assert.NotEmpty);
        Assert.True(Profile.podium[0].data.bestStageNum >= Profile.podium[1].data.bestStageNum);
        Game.Click(Game.Find("Worlds").Children[1]);
        // The waiting sign alone proves little, as it may not be up yet right after the click. The
        // changed name shows that the new ranking is in place.
        Online.Until(() => !JPop.IsPopWaitingShow && Profile.podium[0].data.userName != neutral[0]);

        Game.Click(Profile.compGUIUserRankPages.userRankViewGroup.Get_Element(0));
        Assert.Equal(Profile.podium[0].data.userName, Profile.popUserInfo.data.userName);
        Assert.True(Profile.popUserInfo.Node.IsActive);
    }

    [Fact]
    public void A_ranking_that_cannot_be_read_leaves_the_screen_open()
    {
        // The reply reports success but carries a body that is no ranking. The waiting sign must
        // still go away, and an error must be recorded.
        Wire.Reply(Success(), "<Other />");
        Game.Click(Game.Find("Worlds").Children[1]);
        Online.Until(static () => !JWWW.IsBusy);
        Game.Wait(1);
        Assert.False(JPop.IsPopWaitingShow);
        Assert.NotEmpty(Game.TakeErrors());
    }

    [Fact]
    public void The_own_place_is_lit_among_the_rewards()
    {
        Game.Click("Podium/Rewards");
        Game.Wait(0.4);
        List<CompGUIViewRankRangeRow> rows = [];
        Game.Find("RankRewards").GetAllInChildren(rows);
        Assert.True(rows.Count > 1);
        // At most one row may be lit; none is allowed too, for a player without a place.
        Assert.True(rows.Count(static row => row.isCurrent) <= 1);
        Game.Press(Key.Escape);
        Assert.Null(Game.Stage.FindActive("RankRewards"));
    }

    [Fact]
    public void Each_touch_unwraps_one_of_the_gifts_that_are_due()
    {
        var basic = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Basic>();
        AssetCountable gems = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_Gem)!;
        List<(int, bool)> taken = [];
        // Sets the farthest stage to the one level 4 asks for, and the refresh then raises the
        // level. Two gifts are due: the first touch brings the reward level to 3, the second to 4,
        // and each must add gems.
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>()._farthestSuccessStageIndex_ForAllWorld = basic.SubTable_GoddessLevel.TryGet_Item(4)!.stageIndex;
        basic.Apply_Refresh_LevelUp();
        for (int i = 0; i < 2; i++)
        {
            long before = gems.Count;
            Game.Click("Gift/Take");
            Game.Wait(0.4);
            taken.Add((basic.CurrentRewardLevel, gems.Count > before));
            Game.Click("Window/Confirm");
            Game.Wait(0.4);
        }
        Assert.Equal([(3, true), (4, true)], taken);
    }

    [Fact]
    public void A_new_name_reaches_the_server()
    {
        // A name from the podium is surely in use, so the server must refuse it.
        string taken = Profile.podium[0].data.userName!;
        Type_Name(taken);
        Press_Confirm();
        Online.Until(() => !JPop.IsPopWaitingShow && Message.Contains("already", StringComparison.Ordinal));
        // Closes the refusal, after which the input is open again. That is why the next name is
        // typed without clicking Rename.
        Press_Confirm();
        Type_Name("Nobody! Else", hasAsked: true);
        // The exclamation mark and the space are dropped before the question is asked.
        Assert.StartsWith("NobodyElse\n", Message, StringComparison.Ordinal);
        // Counted before confirming, so that a higher count later proves the ranking was fetched
        // again under the new name.
        int rankings = CountRankings();
        Press_Confirm();
        Online.Until(() => Game.PlayerData.nickname == "NobodyElse");
        Game.Wait(0.5);
        Assert.Equal(("NobodyElse", true), (Game.TextOf("Card/Name"), JKernel.AllowOnApplicationPause));
        Online.Until(() => CountRankings() > rankings && !JPop.IsPopWaitingShow);

        int CountRankings() => Wire.Asked.Count(static page => page.StartsWith("GetCampaignRanker", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("ab", "3 to 15")]
    [InlineData("a234567890123456", "3 to 15")]
    [InlineData("PLAYERx", "begin with")]
    [InlineData("ab\u3164c", "can't be used")]
    [InlineData("xXAdminXx", "can't be used")]
    [InlineData("playe", "to this?")]
    [InlineData("a23456789012345", "to this?")]
    public void A_name_is_looked_at_before_it_is_sent(string name, string answer)
    {
        Type_Name(name);
        // This name gets the usual question first and is refused only after the player confirms.
        if (name.Contains("Admin", StringComparison.Ordinal)) Press_Confirm();
        Game.Wait(0.8);
        Assert.Contains(answer, Message, StringComparison.Ordinal);
        // A question is closed unanswered and a refusal is confirmed. Both ways out must allow
        // pauses again.
        if (answer == "to this?") Game.Click("JPopWindow/Close");
        else Press_Confirm();
        Game.Wait(0.5);
        Assert.True(JKernel.AllowOnApplicationPause);
    }

    /// <summary>A lost connection tells of itself whatever is asked.</summary>
    [Fact]
    public void A_name_that_nobody_can_confirm_any_more_is_forgotten()
    {
        Type_Name("Nobody");
        Assert.False(JKernel.AllowOnApplicationPause);
        // Another window takes the place of the open question, so the confirm below answers this
        // one and the name is never confirmed. The hold on pauses must end all the same.
        JPop.PopWindow("The server is slow", "", "OK");
        Game.Wait(0.5);
        Press_Confirm();
        Assert.True(JKernel.AllowOnApplicationPause);
    }

    private string Message => Game.TextOf("JPopWindow/Message");

    /// <summary>
    /// Pass hasAsked when a refusal has already reopened the input. The text is set directly on the
    /// field, and the confirm click hands it on to be checked.
    /// </summary>
    private void Type_Name(string name, bool hasAsked = false)
    {
        if (!hasAsked) Game.Click("Rename");
        Game.Wait(0.4);
        JPop.Instance.jPopInput.jPopInputItem.inputField.text = name;
        Game.Click("JPopInput/Confirm");
        Game.Wait(0.5);
    }

    private void Press_Confirm()
    {
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.4);
    }
}
