/*
 * Checks what a hit does to hit points, to the attacker's totals, to the life of a fighter with
 * several parts and to the bar above it. The constructor sets a dragon against a monster and lets
 * one frame pass so that both are alive, then gives the monster's first part 100 hit points. The
 * tests call BeHit on that part with shots that were never fired; Add_Part gives the monster a
 * second one.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Combat;

public sealed class HitPointTests : CombatTest
{
    private readonly CompActor _attacker, _victim;

    public HitPointTests()
    {
        _attacker = Place(Dragon, AllyFlagsType.Good);
        _victim = Place(Monster, AllyFlagsType.Evil, 0, 5);
        Game.Frame();
        // Set after the frame, because hits count only on a living fighter and the tests reckon
        // from exactly 100.
        Part.AssignedHp = 100;
    }

    private CompBeHittable Part => PartOf(_victim);

    [Fact]
    public void Nothing_left_is_not_dead_yet()
    {
        // An empty stat takes away the monster's defense, so a shot of 40 costs exactly 40.
        _victim.partyMember!.revisionStat = new Stat();
        Assert.Equal(40, Part.BeHit(Shoot(_attacker, 40))!.Value.finalDamage);
        Part.BeHit(Shoot(_attacker, 60));
        // 40 and 60 use up the 100 exactly, and that alone does not kill; it takes one more hit.
        Assert.Equal((0f, AliveStatus.Alive), (Part.AssignedHp, _victim.AliveStatus));
        Assert.Equal(
            (100f, 100f, 100f),
            (_attacker.partyMember!.totalTriedDamage, _attacker.partyMember.totalTriedDamage_WithEnemyDefense, _attacker.partyMember.totalRealDamage));

        Part.BeHit(Shoot(_attacker, 80));
        Assert.Equal(AliveStatus.Disappearing, _victim.AliveStatus);
        // The last shot of 80 counts as tried damage, 100 + 80 = 180, but there was nothing left
        // to take, so the real damage stays at 100.
        Assert.Equal((180f, 100f), (_attacker.partyMember.totalTriedDamage, _attacker.partyMember.totalRealDamage));
        Assert.Equal(_attacker, _victim.killedMeAttackInfo!.Value.compActor);
    }

    [Fact]
    public void Some_are_spared()
    {
        _victim.Set_NoDamage(1);
        Assert.Null(Part.BeHit(Shoot(_attacker, 1)));
        // Slightly longer than the second of protection, so that it has surely run out.
        Game.Wait(1.05);
        Assert.NotNull(Part.BeHit(Shoot(_attacker, 1)));
        _victim.ForceNoDamage = true;
        Assert.Null(Part.BeHit(Shoot(_attacker, 1)));
    }

    [Fact]
    public void A_fighter_lives_as_long_as_one_part_that_counts()
    {
        // The new part counts for the actor's life, so the loss of the first one alone must not
        // end it.
        CompBeHittable second = Add_Part();
        Part.BeHit(Shoot(_attacker, 1e9f));
        Assert.Equal((AliveStatus.Disappearing, AliveStatus.Alive), (Part.AliveStatus, _victim.AliveStatus));
        second.BeHit(Shoot(_attacker, 1e9f));
        Assert.Equal(AliveStatus.Disappearing, _victim.AliveStatus);
    }

    [Fact]
    public void The_bar_shows_for_a_second_after_a_hit()
    {
        Game.Wait(1.2);
        // The canvas holds other things as well; nodes without a bar give null, which the pattern
        // drops. The victim's bar is recognised by its maximum.
        CompInGameGUIHpBar bar = JInGameGUICanvas.Get_Canvas_ByLayer(16)!.Node.Children.Select(static node => node.Get<CompInGameGUIHpBar>())
            .First(bar => bar is { Hp: > 0 } && bar.MaxHp == _victim.partyMember!.maxHp)!;
        Assert.False(bar._hpSlider!.Node.ActiveSelf);
        Part.BeHit(Shoot(_attacker, 10));
        Assert.True(bar._hpSlider.Node.ActiveSelf);
        Assert.Equal(Part.AssignedHp, bar.Hp);
        Game.Wait(1.2);
        Assert.False(bar._hpSlider.Node.ActiveSelf);

        // The bar has to be showing again before the victim is despawned, or the last check would
        // prove nothing.
        Part.BeHit(Shoot(_attacker, 10));
        JPool.Despawn(_victim.Node.Get<JPoolObject>()!.id);
        Assert.False(bar._hpSlider.Node.IsActive); // whoever is taken off the field leaves nothing there
    }

    [Fact]
    public void No_bar_runs_through_what_is_said_on_the_field()
    {
        Node words = CompInGameGUIMessage.Create(
            "A head start!", _victim.Node, default, InGameGUILayerType.InGameGUI, CompInGameGUIMessage.ColorType.Success, -1)!.Node;
        int bars = words.Parent!.Children.Count;
        Add_Part();
        Assert.Equal(bars + 1, words.Parent.Children.Count);
        // The new bar is one more child, yet the message keeps the last place: with 3 children
        // before there are now 4, and its index is 3.
        Assert.Equal(bars, words.SiblingIndex);
    }

    private CompBeHittable Add_Part()
    {
        var part = new CompBeHittable { compActor = _victim, isActorHp = true };
        _victim.Node.Add(new Node("Second") { part });
        _victim.compBeHittable_List.Add(part);
        // The part is tied to its actor, node and list before it enters, and becomes alive last,
        // when it has its hit points.
        part.Enter(_victim.partyMember!);
        part.AliveStatus = AliveStatus.Alive;
        return part;
    }
}
