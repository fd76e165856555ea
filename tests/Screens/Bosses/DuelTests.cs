/*
 * Runs a boss duel window against a started online game. The constructor starts and enters the
 * game, opens the window and waits until no pop is queued, and xUnit runs it anew for each test.
 * The tests then look at the marks and ranking, the fader on leaving, and the DuelPlace root that
 * must outlive a loss but not the window.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Screens.Bosses;

public sealed class DuelTests : OnlineTest
{
    public DuelTests()
    {
        Online.StartGame();
        Online.Enter();
        Game.Open(WindowId.DealBoss);
        Online.Until(static () => !JPop.IsPopWaitingShow);
    }

    /// <summary>
    /// The cast holds only while the duel is the current window, so it can't be used after Escape.
    /// </summary>
    private static CompGUIWindow_DealBoss Duel => (CompGUIWindow_DealBoss)CompGUIWindowManager.Instance!.CurrentWindow!;

    [Fact]
    public void The_best_have_left_their_marks_and_a_lone_player_is_sent_for_a_team()
    {
        Assert.Equal(5, Game.Find("Pole/Pole").Children.Count(static part => part.Name == "Mark"));
        Game.Click("Desk/Ranks");
        Game.Wait(0.5);
        Game.Click(Game.Find("Ranking/Window/List/Rows").Children[0]);
        Assert.True(Game.Find("Player/Window").IsActive);

        Duel.OnPopDeckInfoChallengeButtonClicked();
        Game.Frames(2);
        Assert.True(JPop.IsPopMessageRiseShow);
    }

    [Fact]
    public void No_stage_that_ends_beneath_darkens_the_legend_s_place()
    {
        // The fader is brought to rest first, so that if it runs after Escape, leaving has started
        // it.
        JPop.PopFaderFadeOutImmediately();
        Assert.False(JPop.Instance.jPopFader.faderImage.IsRunning);
        Game.Press(Key.Escape);
        Game.Frames(2);
        Assert.True(JPop.Instance.jPopFader.faderImage.IsRunning);
    }

    [Fact]
    public void The_legend_stands_there_again_after_the_campaign_has_loaded_its_ground()
    {
        Place().Destroy();
        Game.Frames(2);
        Assert.True(Place().ActiveSelf);
        Game.Press(Key.Escape);
        Game.Frames(2);
        Assert.DoesNotContain(Game.Stage.Roots, static root => root.Name == "DuelPlace");

        // Single fails on none and on two, so a place rebuilt twice is caught as well.
        Node Place() => Assert.Single(Game.Stage.Roots, static root => root.Name == "DuelPlace");
    }
}
