/*
 * Checks the growth reward screen against the player's promises, the data groups behind its tabs.
 * The constructor logs in a rich player, runs the stage success cheat so that gifts are due, and
 * creates the window manager. Tests change the data first where the screen should start from it,
 * then call Open, which returns the screen's component so that tabs and hints can be read
 * directly.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Growth;

public sealed class GrowthRewardTests : GameTest
{
    public GrowthRewardTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        CheatActionItem_Campaign_StageSuccess.Run(Game.PlayerData, JTimer.Get_UTCNow(), 400, 90);
        CompGUIWindowManager.Create();
    }

    private SubPlayerData_GrowthReward Promises => Game.PlayerData.Get_SubPlayerData<SubPlayerData_GrowthReward>();

    [Fact]
    public void After_the_last_gift_comes_the_next_track_that_has_one()
    {
        CompGUIGrowthReward growth = Open();
        Assert.Equal(2, growth.tabInfoArray.Length);
        // Takable is asked again after each round. Taking a gift marks it, so the next search
        // finds another, and null ends the loop. A click that takes nothing fails the isTaked
        // check instead of looping forever.
        for (DataGrowthRewardItem? gift = Takable("Growth_First"); gift != null; gift = Takable("Growth_First"))
        {
            Assert.Equal("Growth_First", growth.compGUIViewGrowthRewardGroup.Data!.id);
            // Finds the row by the data it shows, so the click lands on the very gift that Takable
            // chose.
            Game.Click(growth.compGUIViewGrowthRewardGroup.itemGroup!.Get_Element_List<CompGUIViewGrowthRewardItem>(false)
                .Find(mark => mark.DataGrowthRewardItem == gift)!.Node.Find("Tag")!);
            Assert.True(gift.isTaked);
            Game.Wait(0.5);
            // The reward window has to be confirmed before the next round can click a gift.
            Game.Click("Window/Confirm");
            Game.Wait(0.5);
        }
        Assert.Equal("Growth_Grand", growth.compGUIViewGrowthRewardGroup.Data!.id);
    }

    [Fact]
    public void Without_a_promise_there_is_no_gift()
    {
        // Closed before Open, so the screen is built with the promise already missing. The click
        // must then give a message and the purchase hint and take nothing.
        Promises.Get_DataGroup("Growth_First")!.isOpen = false;
        CompGUIGrowthReward growth = Open();
        Game.Click(growth.compGUIViewGrowthRewardGroup.itemGroup!.Get_Element(0).Find("Tag")!);
        Assert.True(JPop.IsPopMessageRiseShow);
        Assert.True(growth.needPurchaseGo.ActiveSelf);
        Assert.DoesNotContain(Promises.dataItem_Dic.Values, static item => item.isTaked);
    }

    [Fact]
    public void Who_is_too_small_is_told_so()
    {
        // This second login replaces the constructor's player and reuses the tables already
        // loaded.
        RichPlayer.LogIn(JTableManager.RootTable!, p_IsNewcomer: true);
        CompGUIGrowthReward growth = Open();
        // With no tabs, the hint about being too small must show alone, without the one about
        // purchase.
        Assert.Equal((0, true, false), (growth.tabInfoArray.Length, growth.tooSmallGo.ActiveSelf, growth.needPurchaseGo.ActiveSelf));
    }

    [Fact]
    public void The_wall_measures_again_whoever_grows_beside_it()
    {
        Open();
        string before = Game.TextOf("GUIGrowthReward/Level");
        // The screen stays open while the player grows, and its level text must follow without
        // being opened again.
        CheatActionItem_Campaign_StageSuccess.Run(Game.PlayerData, JTimer.Get_UTCNow(), 800, 90);
        Assert.NotEqual(before, Game.TextOf("GUIGrowthReward/Level"));
        Assert.Equal($"Lv.{Game.PlayerData.level}", Game.TextOf("GUIGrowthReward/Level"));
    }

    [Fact]
    public void A_promise_that_newer_tables_have_dropped_has_no_tab()
    {
        // Adds a group to the player's data under an id the tables lack. The count must stay at
        // the two tabs seen in the first test.
        Promises.dataGroup_Dic.Add("Lost", new() { id = "Lost" });
        Assert.Equal(2, Open().tabInfoArray.Length);
    }

    /// <summary>
    /// Gives the first gift that is earned and not yet taken, or null when none is left.
    /// </summary>
    private DataGrowthRewardItem? Takable(string groupId) =>
        Promises.Get_DataGroup(groupId)!.DataItem_List.Find(static item => item is { isSatisfied: true, isTaked: false });

    private CompGUIGrowthReward Open()
    {
        Node screen = Game.Stage.Templates.Find("GUI/Prefab/GUIGrowthReward_Prefab")!.Create();
        Game.Wait(0.5);
        return screen.Get<CompGUIGrowthReward>()!;
    }
}
