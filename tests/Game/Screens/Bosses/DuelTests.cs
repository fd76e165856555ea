/*
 * Opens the boss window over a logged-in game, then looks at the marks on the pole, a ranked
 * player's window and the message to a lone player.
 */
using ROzuredura.Tests.Game.Connection;

namespace ROzuredura.Tests.Game.Screens.Bosses;

public sealed class DuelTests : OnlineTest
{
    public DuelTests()
    {
        Online.StartGame();
        Online.Enter();
        Game.Open(WindowId.DealBoss);
        // The window asks the server when it opens; the tests may touch it only after the waiting
        // sign is gone.
        Online.Until(static () => !JPop.IsPopWaitingShow);
    }

    private static CompGUIWindow_DealBoss Duel => (CompGUIWindow_DealBoss)CompGUIWindowManager.Instance!.CurrentWindow!;

    [Fact]
    public void The_best_have_left_their_marks_and_a_lone_player_is_sent_for_a_team()
    {
        Assert.Equal(5, Game.Find("Pole/Pole").Children.Count(static part => part.Name == "Mark"));
        Game.Click("Desk/Ranks");
        Game.Wait(0.5);
        Game.Click(Game.Find("Ranking/Window/List/Rows").Children[0]);
        Assert.True(Game.Find("Player/Window").IsActive);

        // Calls the button's handler directly, without a touch.
        Duel.OnPopDeckInfoChallengeButtonClicked();
        Game.Frames(2);
        Assert.True(JPop.IsPopMessageRiseShow);
    }
}
