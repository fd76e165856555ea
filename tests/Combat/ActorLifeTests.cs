/*
 * Follows fighters from their arrival on the field to their removal, mostly by setting or
 * provoking an AliveStatus and letting game time run. Hits are delivered by passing a shot from
 * Shoot straight to BeHit, so no weapon has to aim or fire. What happens at the end depends on the
 * kind of fighter and on disappearedReasonType, which has to be set before the status that acts on
 * it.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Combat;

public sealed class ActorLifeTests : CombatTest
{
    [Fact]
    public void A_fighter_glides_in_and_is_safe_until_it_has_arrived()
    {
        // Skirmish.Add is called directly because Place offers no delay.
        CompActor attacker = Place(Dragon, AllyFlagsType.Good), comer = Skirmish.Add(Monster, AllyFlagsType.Evil, new(0, 0, 12), p_AliveDelay: 1);
        (comer.useAppearingPositionTween, comer.appearingStartedPosition, comer.appearingTargetPosition) = (true, new(0, 0, 12), new(0, 0, 5));
        int born = 0;
        comer.OnAlive += _ => born++;

        Game.Wait(0.5);
        // Halfway through the delay of one second the glide from 12 to 5 must be under way, with
        // neither end reached.
        Assert.InRange(comer.Node.Position.Z, 5.1f, 11.9f);
        // BeHit returns null when it refuses a hit, however large the damage.
        Assert.Null(PartOf(comer).BeHit(Shoot(attacker, 1e9f)));
        Game.Wait(0.7);
        Assert.Equal(new Vector3(0, 0, 5), comer.Node.Position);
        Assert.Equal(AliveStatus.Alive, comer.AliveStatus);
        Assert.Equal(1, born);
    }

    [Theory]
    [InlineData(Monster, AllyFlagsType.Evil, false)]
    [InlineData(Dragon, AllyFlagsType.Good, true)]
    public void The_fallen_leave_the_field_unless_they_are_dragons(string p_CharacterId, AllyFlagsType p_Side, bool p_Stays)
    {
        // In the monster's case both fighters are Evil, and the hit still counts, because BeHit is
        // called directly.
        CompActor victim = Place(p_CharacterId, p_Side), attacker = Place(Dragon, AllyFlagsType.Evil, 3);
        int deaths = 0;
        victim.OnDeath += _ => deaths++;
        Game.Frame();
        Assert.NotNull(PartOf(victim).BeHit(Shoot(attacker, 1e9f)));
        Assert.Equal(AliveStatus.Disappearing, victim.AliveStatus);
        // A deadly hit only begins the disappearing; OnDeath follows when that is over.
        Assert.Equal(0, deaths);

        Game.Wait(1);
        Assert.Equal(1, deaths);
        // A dragon keeps its uid and ends as Disappeared with its model hidden. A monster loses
        // its uid, returns to None and has its model switched on again.
        Assert.Equal(p_Stays, victim.compActorUid >= 0);
        Assert.Equal(p_Stays ? AliveStatus.Disappeared : AliveStatus.None, victim.AliveStatus);
        Assert.Equal(!p_Stays, victim.mainModel!.ActiveSelf);
        if (p_Stays) Assert.True(victim.compDraggable!.Enabled);
    }

    [Fact]
    public void A_dragon_that_is_taken_away_does_not_die()
    {
        CompActor dragon = Place(Dragon, AllyFlagsType.Good);
        bool isDead = false;
        dragon.OnDeath += _ => isDead = true;
        Game.Frame();
        // The reason comes first, since setting the status takes the dragon off the field and
        // decides whether OnDeath is raised.
        dragon.disappearedReasonType = CompActor.DisappearedReasonType.Extracted;
        dragon.AliveStatus = AliveStatus.Disappeared;
        Assert.False(isDead);
        Assert.Equal(-1, dragon.compActorUid);
    }

    [Fact]
    public void Combining_dragons_meet_in_one_point()
    {
        CompActor dragon = Place(Dragon, AllyFlagsType.Good, 2);
        Game.Frame();
        (dragon.disappearedReasonType, dragon.disappearingByCombinedTargetPosition) = (CompActor.DisappearedReasonType.Combined, new(-1, 0, 1));
        dragon.AliveStatus = AliveStatus.Disappearing;
        Vector3 last = default;
        // The position is taken at the moment of despawning. Without that event it would stay at
        // zero and the comparison would fail.
        dragon.OnDespawn += actor => last = actor.Node.Position;
        Game.Wait(0.6);
        Assert.Equal(new(-1, 0, 1), last);
        Assert.Null(CompActor.Get_CompActor(0));
    }

    [Fact]
    public void Bosses_change_the_way_they_fight()
    {
        CompActor boss = Place("boss_neutral_landlord", AllyFlagsType.Evil);
        boss.Set_Pattern(2);
        Game.Frames(2);
        Assert.All(boss.compWeaponSlot!.weaponSlot_List, static entry => Assert.Equal(90, entry.compWeapon!.arcHorizontalAngleRandomRange));
    }

    [Fact]
    public void Uids_go_on_counting_and_the_nearest_is_found()
    {
        CompActor a = Place(Dragon, AllyFlagsType.Good), b = Place(Dragon, AllyFlagsType.Good, 2), c = Place(Monster, AllyFlagsType.Evil, 1);
        Assert.Equal([a.compActorUid + 1, a.compActorUid + 2], [b.compActorUid, c.compActorUid]);
        // The uid passed last is left out of the search; otherwise a, standing at the very centre,
        // would be the closest.
        Assert.Equal(b.compActorUid, CompActor.Find_ClosestCompActor(Dragon, Vector3.Zero, a.compActorUid));
        // The other dragon stands exactly 2 away, so the distance itself is already outside.
        Assert.Null(CompActor.Find_CompActor_InDistance(Dragon, Vector3.Zero, 2, a.compActorUid));
        Assert.Equal(c.compActorUid, CompActor.Find_CompActor_InDistance("", Vector3.Zero, 2, a.compActorUid));

        // Clearing forgets the fighters but not the counter, so an old uid cannot come to mean a
        // new fighter.
        CompActor.Clear_EnabledCompActor_Dic();
        Assert.Equal(c.compActorUid + 1, Place(Dragon, AllyFlagsType.Good).compActorUid);
    }
}
