/*
 * Checks when a weapon fires, how often, at what distance and with how much damage. The
 * constructor places an attacker and a monster 5 away, then takes the weapon from the first slot.
 * A test sets the rhythm with Arm and either calls Fire, which plays the weapon and notes the time
 * of each shot in _shots, or plays it and steps the frames itself to count the enabled shots.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Combat;

public sealed class WeaponTests : CombatTest
{
    private readonly CompActor _attacker;
    private readonly List<double> _shots = [];
    private readonly CompWeapon _weapon;

    public WeaponTests()
    {
        _attacker = Place(Dragon, AllyFlagsType.Good);
        Place(Monster, AllyFlagsType.Evil, 0, 5).ForceNoDamage = true;
        Game.Frames(3);
        _weapon = _attacker.compWeaponSlot!.weaponSlot_List[0].compWeapon!;
        // Without a start delay the first burst leaves with Play, so the times that the tests
        // expect begin at 0.
        _weapon.shootStartDelay = new(0);
    }

    [Fact]
    public void Bursts_come_at_their_times_and_end()
    {
        Arm(1, 3, 0, 0.25f);
        int ends = 0;
        _weapon.onFinished += _ => ends++;
        Fire(4);
        // Three bursts begin at 0, 1 and 2, and each has a second shot 0.25 later.
        Assert.Equal([0, 0.25, 1, 1.25, 2, 2.25], _shots, (a, b) => Math.Abs(a - b) < 0.02);
        Assert.Equal(1, ends);
        Assert.False(_weapon.IsPlaying);
    }

    [Fact]
    public void What_is_late_is_fired_when_the_next_burst_begins()
    {
        Arm(0.5f, 2, 0, 0.8f);
        Fire(2);
        // The first burst's second shot is due at 0.8, but the next burst begins at 0.5 and takes
        // it along. The second burst's own is on time at 0.5 + 0.8 = 1.3.
        Assert.Equal([0, 0.5, 0.5, 1.3], _shots, (a, b) => Math.Abs(a - b) < 0.02);
    }

    [Fact]
    public void A_long_frame_misses_no_burst()
    {
        Arm(0.5f, 4, 0);
        _weapon.Play();
        // One frame spans the bursts at 0, 0.5, 1 and 1.5, so all four have to leave in it.
        Game.Frame(1.75);
        Assert.Equal(4, CompShot.enabledCompShot_List.Count);
    }

    [Theory]
    [InlineData(true, 5, 5)]
    [InlineData(false, 1, 3)]
    public void Without_an_interval_all_bursts_come_at_once_unless_they_are_endless(bool p_IsLooping, int p_Frames, int p_Shots)
    {
        Arm(0, 3, 0);
        _weapon.isLooping = p_IsLooping;
        _weapon.Play();
        Game.Frames(p_Frames);
        // With an interval of 0, three counted bursts leave in one frame, while an endless weapon
        // fires once a frame: 5 frames, 5 shots.
        Assert.Equal(p_Shots, CompShot.enabledCompShot_List.Count);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(20, 1)]
    public void It_saves_its_shots_for_what_is_near(float p_Distance, int p_Shots)
    {
        Arm(1, 1, 0);
        (_weapon.ifNoTargetNoShoot, _weapon.noShotTargetDistance) = (true, p_Distance);
        Fire(0.2);
        Assert.Equal(p_Shots, _shots.Count);
    }

    [Fact]
    public void All_shots_of_a_second_share_the_damage_of_a_second()
    {
        // Four shots leave at once every 2 seconds. At a ratio of 0.5 they make 4 * 0.5 = 2
        // seconds' worth of damage.
        Arm(2, 1, 0, 0, 0, 0);
        _weapon.damageRatioPerShot = 0.5f;
        _weapon.Play();
        Game.Frame();
        Assert.Equal(4, CompShot.enabledCompShot_List.Count);
        Assert.Equal(
            _attacker.partyMember!.currentStat.DamagePerSec * 2,
            CompShot.enabledCompShot_List.Sum(static shot => shot.attackInfo.damageInfo.damage),
            0.01f);
    }

    [Fact]
    public void Shots_fly_on_when_their_weapon_is_gone()
    {
        Arm(1, 1, 0);
        _weapon.Play();
        Game.Frame();
        CompShot shot = CompShot.enabledCompShot_List.Single();
        Assert.Equal(_weapon, shot.compWeapon);
        JPool.Despawn(_attacker.Node.Get<JPoolObject>()!.id);
        Assert.Null(shot.compWeapon);
        Assert.Null(_weapon.compWeaponSlot);
        Game.Frames(3);
        Assert.Equal(AliveStatus.Alive, shot.AliveStatus);
    }

    private void Arm(float p_Interval, int p_Bursts, params float[] p_Delays)
    {
        (_weapon.isLooping, _weapon.attackInterval, _weapon.attackCount) = (false, new(p_Interval), p_Bursts);
        // Each delay makes one shot of a burst, counted from the start of that burst.
        _weapon.shootInfo_List = [.. p_Delays.Select(static delay => new ShootInfo { delay = delay })];
    }

    /// <summary>Notes when each shot left, from the first one on.</summary>
    private void Fire(double p_Seconds)
    {
        _weapon.Play();
        double start = Now, last = 0;
        HashSet<long> known = [];
        for (double end = start + p_Seconds; Now < end;)
        {
            Game.Frame();
            // A shot is seen only after the frame that fired it, so one frame is taken off. Its
            // pool id tells a new shot from one already noted.
            foreach (CompShot shot in CompShot.enabledCompShot_List)
                if (known.Add(shot.jPoolObject.id)) _shots.Add(last = Now - start - GameHost.FrameSeconds);
        }
        Assert.True(last < p_Seconds);
    }
}
