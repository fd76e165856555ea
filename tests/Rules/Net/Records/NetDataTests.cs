/*
 * Checks how records for a player's deck survive being written to XML and read back, and what a
 * cloned dragon still has in common with its source.
 */
namespace ROzuredura.Tests.Rules.Net.Records;

public class NetDataTests : RulesTest
{
    [Fact]
    public void A_deck_travels_as_XML_with_its_empty_servant_slots()
    {
        var deck = new NetDataPVPDeck
        {
            userBasic = new() { uid = 7, nickname = "Ember" },
            netDataTeamPreset_List = [new() { netDataCharacter_List = [new() { characterId = "fire_1", stat = new(2), netDataServant_Array = [null, new() { characterId = "water_1" }] }] }],
        };
        NetDataPVPDeck copy = XmlUtil.Deserialize<NetDataPVPDeck>(XmlUtil.Serialize(deck, out _, false), out _)!;
        NetDataCharacter dragon = Assert.Single(copy.Get_NetDataCharacterList());
        Assert.Equal(("Ember", "fire_1", 2f), (copy.userBasic!.nickname, dragon.characterId, dragon.stat.MaxHp));
        // The empty slot must come back as null in its place, or the servant behind it would move
        // from slot 1 to slot 0.
        Assert.Equal([null, "water_1"], dragon.netDataServant_Array.Select(x => x?.characterId));
    }

    [Fact]
    public void A_cloned_dragon_shares_the_stat()
    {
        var dragon = new NetDataCharacter { netDataServant_Array = [new() { level = 3 }, null] };
        NetDataCharacter clone = dragon.Clone();
        clone.stat.MaxHp = 5;
        clone.netDataServant_Array[0]!.level = 4;
        // Clone copies the servants but keeps the same stat object: the new MaxHp of 5 shows in
        // the source, while its servant stays at level 3.
        Assert.Equal((5f, 3), (dragon.stat.MaxHp, dragon.netDataServant_Array[0]!.level));
    }
}
