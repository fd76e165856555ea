/*
 * Combines two dragons in a campaign battle with the server connected and checks what is seen
 * before and after its answer. Both tests enter as a rich player, put two dragons of the same kind
 * on the field with Place, close the calendar and call the combine handler directly instead of
 * dragging. Online.Until then lets the game run until the outcome shows.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Battle;

/// <summary>The greatest moment of the field waits for the server's word.</summary>
public sealed class BirthTests : OnlineTest
{
    [Fact]
    public void The_gift_of_a_birth_is_told_before_one_sees_who_was_born()
    {
        Enter_AsRichPlayer();
        var campaign = (CompBattleController_Campaign)CompBattleController.Instance!;
        IBattleControllerEvent_OnCompActorOverlapedByDrag combine = campaign.Node.Get<CompBattleDragonCombine>()!;
        long first = Place(campaign, -1), second = Place(campaign, 1);
        Game.Wait(0.5);
        Game.Press(Key.Escape); // the calendar has opened
        combine.Run(first, second);
        Game.Frame();
        // One frame after combining the message is up; once the Anywhere node appears it must have
        // given way to the window.
        Assert.True(JPop.IsPopMessageRiseShow);
        Online.Until(static () => Stage.Current.FindActive("Anywhere") != null);
        Assert.False(JPop.IsPopMessageRiseShow);
        Assert.True(JPop.IsPopWindowShow);
    }

    /// <summary>While they become one nobody of the team is there.</summary>
    [Fact]
    public void The_last_two_who_become_one_do_not_lose_the_stage()
    {
        Enter_AsRichPlayer();
        CompBeHittable.noDeathCheat = true;
        var campaign = (CompBattleController_Campaign)CompBattleController.Instance!;
        IBattleControllerEvent_OnCompActorOverlapedByDrag combine = campaign.Node.Get<CompBattleDragonCombine>()!;
        long first = Place(campaign, -1), second = Place(campaign, 1);
        Game.Wait(0.5);
        Game.Press(Key.Escape); // the calendar has opened
        // Takes everyone else on the player's side off the field, so that nobody is left there
        // while the two become one.
        foreach (CompActor other in CompActor.enabledCompActor_Dic.Values)
            if (other.PartyMember!.myAlly == AllyFlagsType.Good && other.compActorUid != first && other.compActorUid != second)
                other.AliveStatus = AliveStatus.Disappearing;
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(TeamPresetId.Campaign)!.Apply_Set([]); // or there is no room
        Game.Wait(1);
        combine.Run(first, second);
        // Waits until somebody stands on the player's side; the stage must not have ended in the
        // meantime.
        Online.Until(static () => CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Good));
        Assert.Equal(StageStatusType.Playing, campaign.StageStatus);
    }

    /// <summary>
    /// The dragon is added to the player's data first, because the actor on the field is made from
    /// that entry. Calls with -1 and 1 set the two apart; the uid returned is what the combine
    /// handler takes.
    /// </summary>
    private long Place(CompBattleController_Campaign campaign, float x)
    {
        CheatActionItem_Character_Add.Run(Game.PlayerData, JTimer.Get_UTCNow(), campaign.worldId, CharacterId.DragonCommon09);
        DataCharacter dragon = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(CharacterId.DragonCommon09)!;
        return campaign.Add_NewGoodAllyCharacter(dragon, new(x, 0, -4), true, false, false, 0, false, false)!.compActorUid;
    }
}
