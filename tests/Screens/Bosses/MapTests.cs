/*
 * Opens a journey reward bundle, once patiently and once with Escape pressed during the show, and
 * expects both ways to end with the reward confirmed and nothing left open.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Bosses;

public sealed class MapTests : GameTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_bundle_tells_what_was_in_it(bool isImpatient)
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        var journey = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Journey>();
        // Each road counts as entered and one reward is waiting before the window opens.
        foreach (DataJourneyDungeon road in journey.dataDungeon_Dic.Values) road.enterCount = 1;
        journey.gettableRewardCount = 1;
        Game.Open(WindowId.Journey);
        Game.Click("Foot/Open");
        Game.Wait(0.5);
        if (isImpatient) Game.Press(Key.Escape);
        Game.Wait(1.5);
        Game.Click("CompGUIJPopWindowItem_Reward/Confirm");
        Game.Wait(2);
        Assert.Equal((false, null), (JPop.IsPopWindowShow, Game.FindIfAny("RatingReward")));
    }
}
