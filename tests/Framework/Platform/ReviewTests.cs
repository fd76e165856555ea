/*
 * Checks when CompReviewRecommand opens its window after a campaign success. Both tests log in,
 * lift the label that holds back sudden windows, set the market address and create the component
 * before they report the success. Then they wait and read the window state and
 * usedRecommandReview.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Framework.Platform;

public sealed class ReviewTests : GameTest
{
    private SubPlayerData_Basic Basic => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Basic>();

    /// <summary>The game's own server has no page on which one could write anything.</summary>
    [Fact]
    public void Nobody_is_asked_for_a_review_that_he_could_not_write()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        JSuddenPopTrigger.Remove_DisallowLabel(JSuddenPopTrigger.EnterGameNotYet);
        JMarketPlatform.marketUrl = "http://127.0.0.1:5000/";
        CompReviewRecommand.Create();
        Game.Wait(1);
        CheatActionItem_Campaign_StageSuccess.Run(Game.PlayerData, Game.DeviceUtcNow, 100, 90);
        // As long as in the test below, where the window does come. Here the market address alone
        // makes the difference, and the flag stays unset.
        Game.Wait(305);
        Assert.Equal((false, false), (JPop.IsPopWindowShow, Basic.usedRecommandReview));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_player_is_asked_once_after_some_time_and_never_again(bool isAnswered)
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        JSuddenPopTrigger.Remove_DisallowLabel(JSuddenPopTrigger.EnterGameNotYet);
        JMarketPlatform.marketUrl = "https://store.example/emberhatch";
        CompReviewRecommand.Create();
        Game.Wait(1);
        CheatActionItem_Campaign_StageSuccess.Run(Game.PlayerData, Game.DeviceUtcNow, 100, 90);
        Game.Wait(100);
        Assert.False(JPop.IsPopWindowShow);
        // No window after 100 seconds, but one after 305. The flag is set as soon as the window
        // shows, before any answer.
        Game.Wait(205);
        Assert.Equal((true, true), (JPop.IsPopWindowShow, Basic.usedRecommandReview));
        // Another window takes the place of the question, which so ends without an answer. The
        // count below must still fall back to 0, or later sudden windows would be held up.
        if (!isAnswered) JPop.PopWindow("", "", "OK");
        Game.Click(isAnswered ? "JPopWindow/Sub" : "JPopWindow/Confirm");
        Game.Wait(1);
        Assert.Equal(0, JSuddenPopTrigger.SuddenPopAddedCount);

        CheatActionItem_Campaign_StageSuccess.Run(Game.PlayerData, Game.DeviceUtcNow, 60, 90);
        Game.Wait(10);
        Assert.False(JPop.IsPopWindowShow);
    }
}
