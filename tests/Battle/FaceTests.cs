/*
 * Reads a dragon's expression and animation while the fight changes around it. Stage success and
 * failure are announced by invoking the events directly, and wounds are made by writing hp, so no
 * real fight is needed. A few frames after each change let the body catch up before it is read.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

public sealed class FaceTests : FieldTest
{
    [Fact]
    public void Faces_tell_how_the_fight_goes()
    {
        CompActor dragon = Place(Common(1), 0, -4);
        CompActorBody body = dragon.Node.Get<CompActorBody>()!;
        Game.Wait(1);
        Assert.Equal(Expression.Normal, body.model.Expression);

        Campaign.Invoke_OnStageSuccess(Campaign.stageIndex);
        Game.Frames(2);
        Assert.Equal(Expression.Proud, body.model.Expression);

        // No event is raised here: the face has to follow hp by itself, and a wound must replace
        // the pride of the victory just announced.
        dragon.PartyMember!.hp = dragon.PartyMember.maxHp * 0.3f;
        Game.Frames(2);
        Assert.Equal(Expression.Hurt, body.model.Expression);

        Campaign.Invoke_OnStageFail(Campaign.stageIndex);
        Game.Wait(1);
        Assert.Equal("sleep", body.animator.State);
    }

    [Fact]
    public void A_newcomer_has_none_of_the_pains_of_who_left()
    {
        CompActor hurt = Place(Common(1), 0, -4);
        hurt.PartyMember!.hp = hurt.PartyMember.maxHp * 0.3f;
        Game.Frame();
        Remove(hurt);
        CompActor comer = Campaign.Add_NewGoodAllyCharacter(
            Nest.Get_DataCharacter(Common(1))!, default, true, false, false, p_SetAliveDelay: 3, true, false)!;
        Game.Frame();
        // The first half makes sure that the pool handed out the same actor again. With a fresh
        // one, the normal face would prove nothing.
        Assert.Equal((hurt, Expression.Normal), (comer, comer.Node.Get<CompActorBody>()!.model.Expression));
    }
}
