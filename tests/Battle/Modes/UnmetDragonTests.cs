/*
 * Lets a dragon join while a window covers the field, plays one battle in another mode and checks
 * that the dragon's introduction comes up once the player is home and has closed the window.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle.Modes;

public sealed class UnmetDragonTests : ModeTest
{
    [Fact]
    public void Who_came_before_a_fight_elsewhere_is_introduced_after_it_and_once()
    {
        DataCharacter dragon = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values.First();
        Game.Open(WindowId.Lab0);
        Battle.Add_NewGoodAllyCharacter(dragon, Vector3.Zero, false, true, false, 0, false, true);
        Enter<CompBattleController_DealBoss>(ModeId.DealBoss).Go_Campaign();
        Game.Until(static () => IsHome, 20);
        Game.Open(WindowId.Empty);
        Game.Until(static () => JPop.IsPopWindowShow, 3);
        Assert.NotNull(Game.Stage.FindActive("CompGUIJPopWindowItem_GetCharacter"));
        JPop.PopWindowCloseByCancel();
        // Two seconds leave room for a second introduction to open, which the next check rules
        // out.
        Game.Wait(2);
        Assert.False(JPop.IsPopWindowShow);
        Game.TakeErrors(); // what was played waits for a server
    }
}
