/*
 * Checks how shots fly, hit, home in, burst and go back to the pool, by stepping a game frame by
 * frame. xUnit makes a new instance for each test, so the constructor places a fresh attacker at z
 * -3 and a test adds its own monsters. Most tests then fire through Launch, let time pass and read
 * hit points, positions or the static list of enabled shots.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Combat;

public sealed class ShotTests : CombatTest
{
    private readonly CompActor _attacker;

    public ShotTests() => _attacker = Place(Dragon, AllyFlagsType.Good, 0, -3);

    [Fact]
    public void A_fast_shot_hits_what_lies_between_two_frames()
    {
        // Both stand in the line of fire. The far one has to keep all its hit points, which shows
        // that the shot ended at its first hit.
        CompActor near = Place(Monster, AllyFlagsType.Evil, 0, 3), far = Place(Monster, AllyFlagsType.Evil, 0, 7);
        Game.Frames(3);
        CompShot shot = Launch("Neutral_Spit_0", static shot => (shot.homingType, shot.speed) = (CompShot.HomingType.None, 400));
        Game.Frames(3);
        Assert.True(near.partyMember!.hp < near.partyMember.maxHp);
        Assert.Equal(far.partyMember!.maxHp, far.partyMember.hp);
        Assert.NotEqual(AliveStatus.Alive, shot.AliveStatus);
    }

    [Fact]
    public void One_that_goes_through_hits_each_once_and_ends_with_its_last()
    {
        CompActor[] victims = [.. Enumerable.Range(1, 4).Select(i => Place(Monster, AllyFlagsType.Evil, 0, i * 2))];
        Game.Frames(3);
        Launch("Neutral_Slash_0", static shot => (shot.homingType, shot.penetrateHitCount) = (CompShot.HomingType.None, 3));
        Game.Wait(1);
        // The monsters stand at z 2, 4, 6 and 8, so three hits go to the nearest three. A loss of
        // 2 would mean that one was hit twice.
        Assert.Equal([1, 1, 1, 0], victims.Select(static victim => victim.partyMember!.maxHp - victim.partyMember.hp));
    }

    [Fact]
    public void Homing_shots_turn_to_their_target_and_fly_on_without_it()
    {
        CompActor victim = Place(Monster, AllyFlagsType.Evil, 4, 4);
        victim.ForceNoDamage = true;
        Game.Frames(3);
        CompShot shot = Launch("Neutral_Spit_0", static _ => { });
        shot.jTargetTransformAgent = CompBeHittable.Find(Vector3.Zero, AllyFlagsType.Evil, TargetFindType.Closest, []);
        Game.Wait(0.35);
        Vector3 way = Vector3.Normalize(shot.compShotBullet.Node.Forward);
        // The straight way from the start at (0, -3.2) to (4, 4) has an X share of 4 / 8.24, about
        // 0.49. The shot starts with 0, so more than 0.4 means that it has turned.
        Assert.True(way.X > 0.4f);

        JPool.Despawn(victim.Node.Get<JPoolObject>()!.id);
        // Taken once the target is gone, so the difference two frames later is the way flown
        // without it.
        Vector3 place = shot.compShotBullet.Node.Position;
        Game.Frames(2);
        Assert.Null(shot.jTargetTransformAgent);
        Assert.Equal(1, Vector3.Dot(Vector3.Normalize(shot.compShotBullet.Node.Position - place), shot.compShotBullet.Node.Forward), 0.001f);
    }

    [Fact]
    public void A_lob_bursts_among_the_neighbours()
    {
        CompActor[] victims =
        [
            Place(Monster, AllyFlagsType.Evil, 0, 4), Place(Monster, AllyFlagsType.Evil, 0.9f, 4),
            Place(Monster, AllyFlagsType.Evil, 4, 4),
        ];
        Game.Frames(3);
        CompShot lump = Launch("Neutral_Lob_0", static _ => { });
        lump.jTargetTransformAgent = PartOf(victims[0]).jTargetTransform!.Request_JTargetTransformAgent();
        Game.Wait(2);
        // The second monster is 0.9 from the target and is caught by the burst, the third is 4
        // away and is not.
        Assert.Equal([true, true, false], victims.Select(static victim => victim.partyMember!.hp < victim.partyMember.maxHp));
        Assert.Empty(CompShot.enabledCompShot_List);
    }

    [Fact]
    public void A_used_shot_comes_back_as_new()
    {
        Place(Monster, AllyFlagsType.Evil, 0, 2);
        Game.Frames(3);
        CompShot shot = Launch("Neutral_Spit_0", static _ => { });
        Game.Wait(1);
        Assert.Equal(-1, shot.jPoolObject.id);
        Assert.Empty(shot.excludedTarget_HashSet);
        Assert.Equal(shot.Node.Position, shot.compShotBullet.Node.Position);
        Assert.All(shot.shotEffectInfo_List, static info => Assert.True(info.go.ActiveSelf && !info.isOff));
    }

    [Fact]
    public void One_call_clears_the_field()
    {
        Place(Monster, AllyFlagsType.Evil, 0, 5);
        _attacker.EnableWeapon = true;
        Game.Wait(1.5);
        CompShot.DespawnAll_ShotTag();
        Assert.Empty(CompShot.enabledCompShot_List);
    }

    /// <summary>Flies straight up the field and takes 1 hit point from whoever it hits.</summary>
    private CompShot Launch(string p_Arms, Action<CompShot> p_Change)
    {
        CompShot shot = Shoot(_attacker, 0, p_Arms, new(0, 0.5f, -3.2f));
        p_Change(shot);
        // The change comes first, so that homing type, speed and hit count are set before the shot
        // is alive.
        shot.AliveStatus = AliveStatus.Alive;
        return shot;
    }
}
