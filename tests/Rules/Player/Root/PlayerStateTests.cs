/*
 * Checks that a new player is complete and that its saved form can be read back without loss. The
 * state is written as XML, read in a second RulesHost and written again, and both texts must
 * match. Read is shared with other tests that need a wired copy.
 */
namespace ROzuredura.Tests.Rules.Player.Root;

public class PlayerStateTests : PlayerTest
{
    [Fact]
    public void A_new_player_has_every_part_and_survives_the_way_to_the_client()
    {
        Start(p_UtcOffsetMin: 540);
        // Collected by reflection, so a newly added part is demanded here without touching the
        // test.
        IEnumerable<string> parts = typeof(SubPlayerData).Assembly.GetTypes()
            .Where(t => t.IsSubclassOf(typeof(SubPlayerData)) && !t.IsAbstract)
            .Select(t => t.Name);
        // The order counts too: the parts are stored by type name in ordinal order.
        Assert.Equal(parts.Order(StringComparer.Ordinal), Player.subPlayerData_Dic.Keys);
        Assert.Equal((1, "Player7", 1), (Player.level, Player.nickname, Player.NicknameRemainFreeChangeCount));
        Grant(AssetId.Asset_Gold, 500);
        string xml = Player.Create_PlayerDataXmlString();

        using (new RulesHost(Surroundings).Enter())
        {
            PlayerData copy = Read(xml, Player.table);
            Assert.Equal(xml, copy.Create_PlayerDataXmlString());
            Assert.Equal(500, copy.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Gold)!.Count);
        }
    }

    /// <summary>Reads and wires a state as a client does at login.</summary>
    internal static PlayerData Read(string p_Xml, Table p_Table)
    {
        PlayerData copy = XmlUtil.Deserialize<PlayerData>(p_Xml, out string error)!;
        Assert.Equal("", error);
        // The table is set separately from the XML, before the two wiring calls.
        copy.table = p_Table;
        copy.Contract();
        copy.Contract_Event();
        return copy;
    }
}
