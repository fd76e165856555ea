/*
 * Checks that buying a boss key at the full count ends in a notice instead of a purchase pop, and
 * that buying one below it fills the count exactly.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Bosses;

public sealed class KeyTests : GameTest
{
    [Fact]
    public void Nobody_pays_for_a_key_that_he_cannot_carry()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.Open(WindowId.BossAttributeSelect);
        AssetEnergy keys = Game.PlayerData.Get_SubPlayerData<SubPlayerData_DailyBoss>().Get_ChallengeTicket();
        keys.Apply_Set(keys.MaxCount);
        Game.Click("Keys/Plus");
        Game.Wait(0.3);
        Assert.False(JPop.IsPopWindowShow);
        Assert.StartsWith("Lair Key: ", JPop.Instance.jPopMessageRise.jPopMessageItem_List[0].message!.text, StringComparison.Ordinal);

        // One short of the maximum is the last count with room: MaxCount - 1 plus the bought key
        // gives MaxCount.
        keys.Apply_Set(keys.MaxCount - 1);
        Game.Click("Keys/Plus");
        Game.Wait(0.3);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        Assert.Equal(keys.MaxCount, keys.Count);
    }
}
