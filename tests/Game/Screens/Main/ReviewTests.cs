/*
 * Wins stages by a cheat action and lets time pass, to see the request for a review come once and
 * stay away after a refusal.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Game.Screens.Main;

public sealed class ReviewTests : GameTest
{
    private SubPlayerData_Basic Basic => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Basic>();

    [Fact]
    public void A_player_is_asked_once_after_some_time_and_never_again()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        JSuddenPopTrigger.Remove_DisallowLabel(JSuddenPopTrigger.EnterGameNotYet);
        CompReviewRecommand.Create();
        Game.Wait(1);
        CheatActionItem_Campaign_StageSuccess.Run(Game.PlayerData, Game.DeviceUtcNow, 100, 90);
        // After 100 s it is too early; after 305 s in all the window must be there and its use
        // noted in the player's data.
        Game.Wait(100);
        Assert.False(JPop.IsPopWindowShow);
        Game.Wait(205);
        Assert.Equal((true, true), (JPop.IsPopWindowShow, Basic.usedRecommandReview));
        Game.Click("JPopWindow/Sub");
        Game.Wait(1);
        // The refusal must also leave no pop waiting in the queue, which could otherwise appear
        // after the next win.
        Assert.Equal(0, JSuddenPopTrigger.SuddenPopAddedCount);

        CheatActionItem_Campaign_StageSuccess.Run(Game.PlayerData, Game.DeviceUtcNow, 60, 90);
        Game.Wait(10);
        Assert.False(JPop.IsPopWindowShow);
    }
}
