/*
 * Checks that a stored player can come back when his saved state no longer fits the server's
 * tables or keys. Each test enters with a client, restarts the server, rewrites the stored state
 * through Change and logs in with a client made by Restart. The edit has to stand between the
 * restart and that log in, since the log in is what must cope with it. Tests that play first also
 * flush before the restart, so that the edit works on what was played.
 */
using System.Xml.Linq;
using Microsoft.Data.Sqlite;

namespace ROzuredura.Tests.Server;

/// <summary>Players come back after the game has got new tables.</summary>
public sealed class UpgradeTests : ServerTest
{
    /// <summary>
    /// Element names in the saved state. Each must occur there exactly once and hold at least one
    /// row with a "k", or the edit below throws before the log in is tried.
    /// </summary>
    private static readonly string[] Dictionaries =
        [
            "dataArtifact_Dic", "dataCharacter_Dic", "dataEvolSet_Dic", "_dataAchievement_Dic", "_dataCount_Dic", "_dataGoddessShopItem_Dic",
            "_dataShopItem_Dic", "dataCloth_Dic", "asset_Dic", "_dataContent_Dic", "notiInfo_Dic"
        ];

    [Fact]
    public async Task What_newer_tables_bring_is_there_at_the_next_log_in()
    {
        ScriptedClient client = await Enter();
        Play(client, 10);
        await client.Flush();
        await RestartServer();
        List<string> removed = [];
        Change(client, state =>
        {
            state.Root!.Element("tableVersion")!.Value = "1.1";
            foreach (string name in Dictionaries)
            {
                // A player saved before a row existed is imitated by taking the row away: the last
                // one of each dictionary, with its id kept for the check.
                XElement row = state.Descendants(name).Single().Elements().Last();
                removed.Add(row.Element("k")!.Value);
                row.Remove();
            }
        });

        ScriptedClient again = client.Restart();
        await again.LogIn();
        Assert.Equal(GameServerResult.SUCCESS, again.Response.gameServerResult);
        string text = again.Do(() => again.PlayerData.Create_PlayerDataXmlString());
        Assert.All(removed, id => Assert.Contains(id, text, StringComparison.Ordinal));
        // Rows that are merely present are not enough: the player must also be able to play on
        // with them.
        Play(again, 10);
        await again.Flush();
        await AssertSameState(again);
    }

    [Fact]
    public async Task What_newer_tables_have_no_more_does_no_harm()
    {
        // The first id has to be the dragon's, because the check of the campaign team below reads
        // gone[0].
        string[] gone =
        [
            "dragon_neutral_rare_thimble_0", "thimble", "LastMoon", "Banner", "Lab_Claws", "Cloth_Morning", "Search", "Achievement_Egg",
            "shop_item_gem_1"
        ];
        ScriptedClient client = await Enter();
        Play(client, 10);
        // Without this dragon in the team, the renaming would not reach a team preset and the test
        // would prove less.
        Assert.Contains(
            gone[0],
            client.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(TeamPresetId.Campaign)!.CharacterId_List);
        await client.Flush();
        await RestartServer();
        Change(client, state =>
        {
            state.Root!.Element("tableVersion")!.Value = "1.1";
            // Only elements without children are compared, and by their whole text: "thimble"
            // becomes "Old_thimble", while "dragon_neutral_rare_thimble_0" is renamed because it
            // is listed itself.
            foreach (XElement text in state.Descendants().Where(text => !text.HasElements && gone.Contains(text.Value)))
                text.Value = $"Old_{text.Value}";
            // The saved tutorial is put at group 0, and the first progress at 99. The log in must
            // still lead to group 1.
            state.Descendants("currentTutorialGroupIndex").Single().Value = "0";
            state.Descendants("_dataTutorial_Dic").Single().Descendants("progress").First().Value = "99";
        });

        ScriptedClient again = client.Restart();
        await again.LogIn();
        Assert.Equal(GameServerResult.SUCCESS, again.Response.gameServerResult);
        Assert.Equal(1, again.PlayerData.Get_SubPlayerData<SubPlayerData_Quest>().Get_CurrentTutorialInfo()!.GroupIndex);
        Play(again, 10);
        await again.Flush();
        await AssertSameState(again);
    }

    [Fact]
    public async Task News_that_other_keys_have_written_are_written_anew()
    {
        ScriptedClient client = await Enter();
        await RestartServer();
        // "Hello" does not begin with "Welcome", so the check below fails if the old message is
        // merely kept.
        Change(client, static state => state.Descendants("message").First().Value = EncodeUtil.Encode("Hello", "other", 7, true));
        ScriptedClient again = client.Restart();
        await again.LogIn();
        string message = again.Do(() => EnvelopeCode.Decode(again.PlayerData.Get_SubPlayerData<SubPlayerData_Notice>().message));
        Assert.StartsWith("Welcome", message, StringComparison.Ordinal);
    }

    /// <summary>
    /// Edits the database directly, without the server. It expects a single player: the query takes
    /// the first row and the update names none, so the count at the end must be 1.
    /// </summary>
    private void Change(ScriptedClient client, Action<XDocument> change)
    {
        // Without pooling, disposing the connection really closes the database file instead of
        // keeping a handle for later.
        using var connection = new SqliteConnection($"Data Source={DatabasePath};Pooling=False");
        connection.Open();
        using SqliteCommand command = connection.CreateCommand();
        command.CommandText = "SELECT state FROM player";
        byte[] state = (byte[])command.ExecuteScalar()!;
        // The lambda replaces the captured state, so it must have run before the parameter is
        // bound below.
        client.Do(() =>
        {
            XDocument document = XDocument.Parse(EncodeUtil.Decompress(state));
            change(document);
            state = EncodeUtil.Compress(document.ToString(SaveOptions.DisableFormatting));
        });
        command.CommandText = "UPDATE player SET state = $state, revision = revision + 1";
        command.Parameters.AddWithValue("$state", state);
        Assert.Equal(1, command.ExecuteNonQuery());
    }
}
