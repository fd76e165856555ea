using ROzuredura.Engine;

namespace ROzuredura.Tests.Combat;

/// <summary>Fighters, weapons and shots wait in pools for their next fight, in which they may serve somebody else.</summary>
public sealed class ReuseTests : CombatTest
{
    private const double FightSeconds = 6;

    private static readonly CharacterType[] _kinds = [CharacterType.Common, CharacterType.Uncommon, CharacterType.Monster, CharacterType.Boss];

    public ReuseTests() => CompBeHittable.noDeathCheat = true;

    [Fact]
    public void Whoever_comes_back_fights_as_he_did_when_he_was_new()
    {
        var rows = JTableManager.RootTable!.Get_SubTable<SubTable_Character>();
        string[] ids = [.. _kinds.SelectMany(rows.Get_ItemList).Select(static row => row.id).Where(static id => id != Monster)];
        var damage = ids.ToDictionary(static id => id, Fight);
        Assert.DoesNotContain(0, damage.Values);
        Assert.Equal(damage, ids.ToDictionary(static id => id, Fight));
    }

    /// <returns>What he does to three monsters that only stand there.</returns>
    private float Fight(string p_CharacterId)
    {
        Stage.Current.Random = new Random(7);
        CompActor fighter = Skirmish.Add(p_CharacterId, AllyFlagsType.Good, new(0, 0, -2));
        for (int i = -1; i <= 1; i++) Place(Monster, AllyFlagsType.Evil, i * 1.2f, 3);
        Game.Wait(FightSeconds);
        float damage = fighter.PartyMember!.totalRealDamage;
        Skirmish.Clear();
        Game.Frame();
        return damage;
    }
}
