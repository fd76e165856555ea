/*
 * Gains a dragon while a question is open, and expects its introduction once the question is
 * answered.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Game.Battle;

public sealed class NewDragonTests : CampaignTest
{
    [Fact]
    public void A_newcomer_is_introduced_only_after_an_open_question()
    {
        var answers = new List<string>();
        JPop.PopWindow("", "", "Yes", () => answers.Add("yes"));
        DataCharacter dragon = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values.First();
        Campaign.Add_NewGoodAllyCharacter(dragon, Vector3.Zero, false, true, false, 0, false, true);
        Game.Frames(5);
        // Click throws if anything covers the button, so this step also shows that the
        // introduction did not open on top of the question.
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        Assert.Equal(["yes"], answers);
        Assert.NotNull(Game.Stage.FindActive("CompGUIJPopWindowItem_GetCharacter"));
    }
}
