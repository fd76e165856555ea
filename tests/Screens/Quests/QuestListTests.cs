/*
 * Checks how quest screens follow the player's quest data, before and after something is taken.
 * Most of the work goes through Open, which creates a screen from its prefab and lets it settle,
 * and Rows, which reads the active rows in their present order. A claim can reorder the list, so
 * rows are fetched anew after a click instead of being kept. The test of the new day needs no
 * screen and moves the clocks instead.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Quests;

public sealed class QuestListTests : GameTest
{
    public QuestListTests() => RichPlayer.LogIn(GameContent.Load("English"));

    private SubPlayerData_Quest Quests => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Quest>();

    [Fact]
    public void What_can_be_taken_stands_first_and_goes_last_once_it_was()
    {
        Open("DailyQuest");
        Node first = Rows()[0];
        string goal = TextOf(first, "Goal");
        Assert.Equal((true, false), (IsShown(first, "Take"), IsShown(Rows()[1], "Take")));
        long souls = Souls();
        Game.Click("Take");
        Assert.True(Souls() > souls && JPop.IsPopMessageRiseShow);
        Node last = Rows()[^1];
        Assert.Equal((goal, true, false), (TextOf(last, "Goal"), IsShown(last, "Done"), IsShown(last, "Take")));

        // One ticket is enough to open the errands again: a frame later no active row may still
        // show Done.
        Game.PlayerData.SubPlayerData_Asset.Apply_Add_Asset(AssetId.Asset_DailyQuestTicket, 1, out _);
        Game.Frame();
        Assert.DoesNotContain(Rows(), static row => IsShown(row, "Done"));

        long Souls() => Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_DragonSoul)!.Count;
    }

    [Fact]
    public void Errands_begin_anew_as_soon_as_the_day_does()
    {
        // Without at least one count above zero the last check would pass even if nothing had been
        // reset.
        Assert.Contains(Quests.MissionInfo_Dic.Values, static errand => errand.Count > 0);
        // The device clock goes to the moment of the next charge, and the server time is forced to
        // the same value, so the two agree when the reset is due.
        Game.DeviceUtcNow = Quests.DailyQuestTicket.NextCharge_UtcTime;
        JTimer.Set_UtcFromServer(Game.DeviceUtcNow, out _, p_Force: true);
        Game.Wait(2);
        Assert.All(Quests.MissionInfo_Dic.Values, static errand => Assert.Equal(0, errand.Count));
    }

    [Fact]
    public void An_achievement_grows_with_each_step()
    {
        Open("Achievement");
        Node first = Rows()[0];
        string counts = TextOf(first, "Most"), goal = TextOf(first, "Goal");
        Game.Click("Take");
        Game.Frame();
        Assert.True(JPop.IsPopMessageRiseShow);
        // Goal and count together tell one step from the next, since a later step may have the
        // same goal with a higher count.
        Assert.DoesNotContain(Rows(), row => TextOf(row, "Goal") == goal && TextOf(row, "Most") == counts && IsShown(row, "Done"));
    }

    [Fact]
    public void A_group_of_missions_ends_in_its_own_reward()
    {
        // Three finished missions make the group's reward ready, while no single row offers a Take
        // of its own.
        for (int i = 0; i < 3; i++) Quests.Get_DataRecapture(0)!.progress++;
        Open("Recapture");
        Assert.Null(Game.Stage.FindActive("Take"));
        Game.Click("TakeGroup");
        Game.Wait(0.5);
        Assert.True(JPop.IsPopWindowShow);
        Assert.Equal(1, Quests.currentRecaptureGroupIndex);
        Assert.Equal("Mission 1", Game.TextOf("Mission/Step"));
        Assert.Null(Game.Stage.FindActive("TakeGroup"));
    }

    private void Open(string p_Name)
    {
        JResources.Load($"GUI/Prefab/GUI{p_Name}_Prefab")!.Create();
        Game.Wait(0.5);
    }

    private List<Node> Rows() => Game.Find("Quests").Get<CompElementGroup>()!.Get_Element_List(p_IncludeDeactive: false);

    private static bool IsShown(Node p_Row, string p_Name) => p_Row.Find(p_Name)!.IsActive;

    private static string TextOf(Node p_Row, string p_Name) => p_Row.Find(p_Name)!.GetInChildren<Text>(inactive: true)!.text;
}
