/*
 * Builds a player with very large holdings and times reading the state from XML, writing it, and
 * counting the assets that depend on time. Setup creates the table, then the player on it, then
 * fills the player, and only then takes the XML and the list of timed assets. The benchmarks share
 * what Setup left behind, and the count also moves the clock of the surroundings.
 */
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Jobs;
using ROzuredura.Tests;
using ROzuredura.Tests.Rules;

namespace ROzuredura.Benchmarks.Rules;

/// <summary>
/// A player who has everything. Budgets: 40 ms to read and wire the state,
/// and no allocation for a look at all energies and tickets.
/// </summary>
[MemoryDiagnoser]
[ShortRunJob]
public class PlayerState
{
    private const int LineCount = 100;
    private const int ArtifactCount = 100;
    private const int ShopItemCount = 100;
    private const int MailCount = 300;
    private const int LogCount = 500;

    private readonly TestSurroundings _surroundings = new();
    private RulesHost.Entered _host;
    private Table _table = null!;
    private PlayerData _player = null!;
    private string _xml = "";
    private AssetCountable[] _timed = [];

    [GlobalSetup]
    public void Setup()
    {
        _host = new RulesHost(_surroundings).Enter();
        _table = Create_Table();
        _player = PlayerData.Create(7, _surroundings.UtcNow, _surroundings.UtcNow, 540, 12345, _table, "1.0", "English", "KR", "KOREA", "Google")!;
        TestAction.Run(_player, _surroundings.UtcNow, () => Fill(_player));
        // Written after the filling, so that Read_And_Wire reads the full state.
        _xml = _player.Create_PlayerDataXmlString();
        // Looked up once here, so that the benchmark measures only the counting and not the search
        // or its list.
        _timed =
        [
            .. _player.SubPlayerData_Asset.Get_AssetList_IncludeSubClass<AssetEnergy>(),
            .. _player.SubPlayerData_Asset.Get_AssetList<AssetOnTime>(),
        ];
        // The surroundings collect errors instead of throwing them. Without this check a player
        // only partly filled would still be measured.
        if (_surroundings.Errors.Count > 0) throw new InvalidOperationException(_surroundings.Errors[0]);
    }

    [GlobalCleanup]
    public void Cleanup() => _host.Dispose();

    [Benchmark]
    public PlayerData Read_And_Wire()
    {
        PlayerData player = XmlUtil.Deserialize<PlayerData>(_xml, out _)!;
        // Wiring needs this order: the table, then Contract, then Contract_Event. All three are
        // part of the measured time.
        player.table = _table;
        player.Contract();
        player.Contract_Event();
        return player;
    }

    [Benchmark]
    public string Write() => XmlUtil.Serialize(_player, out _);

    [Benchmark]
    public long Count_Energies_And_Tickets()
    {
        // Moves on by about one frame at 60 Hz, so each call asks for the counts at a new moment
        // and cannot be served by an answer kept for the last one.
        _surroundings.UtcNow = _surroundings.UtcNow.AddMilliseconds(16);
        long sum = 0;
        foreach (AssetCountable asset in _timed) sum += asset.Count;
        return sum;
    }

    /// <summary>
    /// Gives 100 lines of 3 stages with 2 skills each, that is 300 dragons and 600 skills, besides
    /// 100 artifacts and 100 shop items in one group. Link comes last, when all rows are there.
    /// </summary>
    private static Table Create_Table()
    {
        var tables = new TableFixture();
        for (int line = 0; line < LineCount; line++)
        {
            string[] stages = [.. Enumerable.Range(1, 3).Select(s => $"dragon_{line}_{s}")];
            tables.Line($"Line_{line}", CharacterType.Uncommon, RarityId.Rare, line % 2 == 0 ? AttributeId.Fire : AttributeId.Water, stages);
            foreach (string stage in stages)
                for (int skill = 0; skill < 2; skill++)
                    tables.Skill(stage, TableFixture.Buff(new SubTableItem_Skill { skillId = $"{stage}_{skill}" }, StatType.Damage, 5));
        }
        for (int i = 0; i < ArtifactCount; i++) tables.Artifact($"Artifact_{i}", 1, r => TableFixture.Buff(r, StatType.Hp, 1));
        return tables
            .Shop([.. Enumerable.Range(0, ShopItemCount).Select(i => new SubTableItem_ShopItem { shopItemId = $"Item_{i}", shopItemGroupId = "Group" })])
            .Link();
    }

    private static void Fill(PlayerData p_Player)
    {
        // Takes the rows from the linked table rather than from the constants, so it covers every
        // character and artifact asset there, with 5 of each.
        foreach (AssetSubTableItem row in p_Player.table.assetSubTableItem_Dic.Values.Where(r => r is SubTableItem_AssetCharacter or SubTableItem_AssetArtifact))
            p_Player.SubPlayerData_Asset.Apply_Add_Asset(row.assetId, 5, out _);
        // The amounts of gold run from 0 to 299, so the mails differ in what they carry.
        for (int i = 0; i < MailCount; i++)
            p_Player.Get_SubPlayerData<SubPlayerData_Inbox>()
                .Apply_Add_Inbox("Str_Mail", ["Str_A"], AssetCountable.Create_Asset(AssetId.Asset_Gold, i, p_Player)!, 30);
        for (int i = 0; i < LogCount; i++)
            p_Player.SubPlayerData_Action.Apply_ActionLog(ActionLogType.Action, p_Player.createdDateTime, "[strId:Str_Title] : [strId:Str_Gold] x5");
    }
}
