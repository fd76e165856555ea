/*
 * Goes through the daily bosses' doors with a rich player on the online test base. One test
 * compares the doors in the selection window with the bosses who are at home, the other enters a
 * fight, loses it, returns to the same window and then tries again without a ticket. Both find the
 * doors through All, which searches the current window.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Battle.Modes;

/// <summary>The bosses' street, their stairs, and the way from a door into the fight and back.</summary>
public sealed class LairTests : OnlineTest
{
    private SubPlayerData_DailyBoss Record => Game.PlayerData.Get_SubPlayerData<SubPlayerData_DailyBoss>();

    public LairTests() => Enter_AsRichPlayer();

    [Fact]
    public void Only_who_is_at_home_today_opens_his_door()
    {
        Game.Open(WindowId.BossAttributeSelect);
        DayOfWeek today = JTimer.Get_ServerLocalNow().DayOfWeek;
        foreach (CompGUIViewBossAttributeButton door in All<CompGUIViewBossAttributeButton>())
        {
            bool isHome = door.Node.Get<CompGUIViewBossAttributeEnableState>()!.IsEnable;
            Assert.Equal(isHome, door.button.IsRunning);
            // The guide arrow's label is set on open doors and empty on closed ones, so the guide
            // cannot point at a door that does not open.
            Assert.Equal(isHome ? "DailyBossSelect_EnterBoss" : "", door.Node.GetInChildren<JGameObject_GuideArrowTarget>(true)!.label);
        }
        // Without this the loop would also pass on a day when all doors are shut.
        Assert.Contains(All<CompGUIViewBossAttributeButton>(), static door => door.button.IsRunning);
        Assert.Equal(DayOfWeek.Monday, today);
        Game.Click("Shut");
        Assert.StartsWith("Fast asleep until ", JPop.Instance.jPopMessageRise.jPopMessageItem_List[0].message!.text, StringComparison.Ordinal);
    }

    [Fact]
    public void A_step_is_entered_fought_and_left_and_whoever_has_no_key_stays_outside()
    {
        Game.Open(WindowId.BossAttributeSelect);
        Game.Click(All<CompGUIViewBossAttributeButton>().First(static door => door.button.IsRunning).button.Node);
        Game.Wait(1);
        Image[] land = All<CompGUIViewBossHome>().Single().landImages;
        // Assert.All passes on an empty array, so the check for emptiness has to come first.
        Assert.NotEmpty(land);
        Assert.All(land, static hill => Assert.Contains("BossLair", hill.spriteName, StringComparison.Ordinal));
        Game.Click("Knock");
        // The fight counts as begun when the talking scene is over too, not merely when the
        // controller plays.
        Online.Until(static () => CompBattleController.Instance is CompBattleController_DailyBoss { IsPlaying: true } && !JPop.IsPopTalkingSceneShow);
        CompBattleController.Kill_Ally(AllyFlagsType.Good);
        Online.Until(static () => Stage.Current.FindActive("Result") != null);
        Game.Wait(2);
        Game.Click("Result/Confirm");
        Online.Until(static () => CompBattleController.Instance is CompBattleController_Campaign { IsPlaying: true } && !JPop.IsPopLoadingShow);
        Assert.Equal(WindowId.BossAttributeSelect, CompGUIWindowManager.Instance!.currentWindowId);

        // With no ticket left, the same clicks must lead nowhere. There is no event to wait for,
        // so the test lets three seconds pass and looks whether the campaign is still the running
        // battle.
        Record.Get_ChallengeTicket().Apply_Set(0);
        Game.Click(All<CompGUIViewBossAttributeButton>().First(static door => door.button.IsRunning).button.Node);
        Game.Wait(1);
        Game.Click("Knock");
        Game.Wait(3);
        Assert.IsType<CompBattleController_Campaign>(CompBattleController.Instance);
    }

    private static T[] All<T>() where T : Component
    {
        // Looks below the current window's node, so what lies outside that window is not found.
        List<T> found = [];
        CompGUIWindowManager.Instance!.CurrentWindow!.Node.GetAllInChildren(found);
        return [.. found];
    }
}
