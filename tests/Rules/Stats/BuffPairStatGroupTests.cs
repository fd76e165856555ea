/*
 * Adds bonuses for an attribute, a single dragon and all dragons to one group, then checks who is
 * notified and what the total comes to.
 */
namespace ROzuredura.Tests.Rules.Stats;

public class BuffPairStatGroupTests : PlayerTest
{
    [Fact]
    public void A_bonus_reaches_the_dragons_of_its_scope()
    {
        Start();
        var group = new BuffPairStatGroup(Player);
        var dragons = Get<SubPlayerData_Character>().dataCharacter_Dic;
        List<string> changed = [];
        foreach (string id in new[] { "fire_1", "fire_2", "water_1" }) dragons[id].OnTotalStatChangedEvent += () => changed.Add(id);

        group.Add_AttributePairStat(AttributeId.Fire, new PairStat { addStat = new Stat(10) });
        group.Add_CharacterPairStat("fire_1", new PairStat { addStat = new Stat(5) });
        // The Fire bonus reaches fire_1 and fire_2, the personal one fire_1 again; the bonus for
        // all then brings three more calls.
        Assert.Equal(["fire_1", "fire_2", "fire_1"], changed);
        group.Add_AllPairStat(new PairStat { addStat = new Stat(1) });
        Assert.Equal(6, changed.Count);
        // fire_1 sums all three scopes, 10 + 5 + 1 = 16, fire_2 gets 10 + 1, and water_1 just the
        // 1.
        Assert.Equal([16f, 11, 1], new[] { "fire_1", "fire_2", "water_1" }.Select(id => group.Get_TotalPairStat(dragons[id]).addStat.DamagePerSec));
    }
}
