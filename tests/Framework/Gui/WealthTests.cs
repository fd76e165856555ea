/*
 * Tests the counters, prices, rewards and notice dots that show what a player owns. The
 * constructor logs in a rich player and registers bare windows for two ids, so that the counters
 * can be tested without the content of real screens. Gold builds an amount for display or
 * comparison and does not itself give it to the player. Popups get half a second to open or close
 * before they are read.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Framework.Gui;

/// <summary>What the player has, may have, and was just given.</summary>
public sealed class WealthTests : GameTest
{
    public WealthTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        // Lab0 is the screen opened by the test, and Extraction is where the plus button of the
        // souls leads, so both need a window.
        foreach (WindowId id in new[] { WindowId.Lab0, WindowId.Extraction })
            Game.Stage.Templates.Add($"GUI/Prefab/GUIWindow_{id}_Prefab", () => new($"{id}", RectShape.Fill()) { new PlainWindow() });
    }

    [Fact]
    public void The_counters_that_a_screen_wants_follow_the_wallet_and_lead_to_more()
    {
        Game.Open(WindowId.Lab0);
        // PlainWindow asks for souls only, so gold must have no counter.
        Assert.Null(Game.Stage.FindActive(AssetId.Asset_Gold));
        string souls = Game.TextOf("Wealth/Asset_DragonSoul/Count");
        CheatActionItem_AssetCountable_Consume.Run(Game.PlayerData, Game.DeviceUtcNow, AssetId.Asset_DragonSoul, 480);
        Assert.NotEqual(souls, Game.TextOf("Wealth/Asset_DragonSoul/Count"));
        Game.Click("Wealth/Asset_DragonSoul/Plus");
        Assert.Equal(WindowId.Extraction, CompGUIWindowManager.Instance!.currentWindowId);
    }

    [Fact]
    public void A_price_is_marked_when_the_player_lacks_it()
    {
        // The looks are empty because only the chosen id matters here.
        var states = new CompGUIStateGroup { items = { ["Enough"] = new(), ["NotEnough"] = new() } };
        var price = new CompGUIAssetItem { notEnoughStateGroup = states };
        Game.Stage.Add(new("Price") { price, states });
        price.Set(Gold(10));
        Assert.Equal("Enough", states.selectedId);
        // Half of long.MaxValue is more than even the rich player has.
        price.Set(Gold(long.MaxValue / 2));
        Assert.Equal("NotEnough", states.selectedId);
    }

    [Fact]
    public void A_reward_shows_each_asset_and_is_taken_once()
    {
        int taken = 0;
        CompGUIJPopWindowItem_Reward.Create_Reward("Well done", [Gold(1200), Gold(5)], null, () => taken++);
        Game.Wait(0.5);
        Assert.Equal("Well done", Game.TextOf("Window/Title"));
        // Children that are switched off are left out, so only the icons in use are compared, in
        // the order of the rewards.
        Assert.Equal(
            ["1,200", "5"],
            Game.Find("Window/Main").Children.Where(static child => child.IsActive).Select(static icon => icon.Find("Count")!.Get<Text>()!.text));
        Game.Click("Window/Confirm");
        Game.Wait(0.5);
        // The confirm button both calls back, exactly once, and closes the window.
        Assert.Equal((1, false), (taken, JPop.IsPopWindowShow));
    }

    /// <summary>
    /// Up to three gifts have room for names. With four the result is null, as the icon has no name
    /// to show.
    /// </summary>
    [Theory]
    [InlineData(3, "Gold")]
    [InlineData(4, null)]
    public void Few_gifts_tell_their_names(int p_Count, string? p_Name)
    {
        CompGUIJPopWindowItem_Reward.Create_GetReward("", [.. Enumerable.Repeat(Gold(5), p_Count)]);
        Game.Wait(0.5);
        Assert.Equal(p_Name, Game.Find("Window/Main").Children[0].Find("Name")?.Get<Text>()!.text);
    }

    [Fact]
    public void The_red_dot_is_there_while_any_of_its_notices_is_on()
    {
        Node badge = Kit.Noti(NotiInfoId.MainMenu_Search, NotiInfoId.MainMenu_Guild), dot = badge.Find("Dot")!;
        SubPlayerData_Abstract_Noti notices = Game.PlayerData.SubPlayerData_Noti!;
        // The rich player may already have notices on, so both are cleared before the badge joins
        // the stage.
        notices.Apply_ClearKeyIncludeChildren(NotiInfoId.MainMenu_Search);
        notices.Apply_ClearKeyIncludeChildren(NotiInfoId.MainMenu_Guild);
        Game.Stage.Add(badge);
        Assert.False(dot.ActiveSelf);
        notices.Apply_AddKey(NotiInfoId.MainMenu_Guild, "a");
        notices.Apply_AddKey(NotiInfoId.MainMenu_Search, "b");
        // One of the two notices goes while the other stays, so the dot must remain until the last
        // is removed.
        notices.Apply_RemoveKey(NotiInfoId.MainMenu_Guild, "a");
        Assert.True(dot.ActiveSelf);
        notices.Apply_RemoveKey(NotiInfoId.MainMenu_Search, "b");
        Assert.False(dot.ActiveSelf);
    }

    private AssetCountable Gold(long p_Count) => AssetCountable.Create_Asset(AssetId.Asset_Gold, p_Count, Game.PlayerData)!;

    private sealed class PlainWindow : CompGUIWindow
    {
        /// <summary>
        /// Set in the constructor, so that the wanted assets are known before the window is opened.
        /// </summary>
        public PlainWindow() => hudOptionData = new(false, AssetId.Asset_DragonSoul);

        public override void Enter() { }

        public override void Exit() { }
    }
}
