/*
 * Reads and changes the player's row in the server's database directly, past the server.
 * AssertSame compares the client's player with the stored state; Put_Back overwrites that state
 * with one from an older database file.
 */
using Microsoft.Data.Sqlite;
using ROzuredura.Tests.Rules.Actions.RandomPlay;

namespace ROzuredura.Tests.Server;

internal static class StoredState
{
    /// <summary>What the client plays by is what the server has stored.</summary>
    public static async Task AssertSame(ScriptedClient client, string databasePath)
    {
        // Before it answers anything else, the server has written everything.
        await client.Ask<GetServerTimeRequest, GetServerTimeResponse>("GetServerTime", new());
        // Without pooling the file is released with the connection, so that tests can delete or
        // replace it.
        using var connection = new SqliteConnection($"Data Source={databasePath};Pooling=False");
        connection.Open();
        using SqliteCommand command = connection.CreateCommand();
        command.CommandText = "SELECT state FROM player WHERE uid = $uid";
        command.Parameters.AddWithValue("$uid", client.Uid);
        byte[] state = (byte[])command.ExecuteScalar()!;
        client.Do(() =>
        {
            // Compares both as XML and under the client's rules; null means that there is no
            // difference.
            string? difference = XmlDifference.Find(client.PlayerData.Create_PlayerDataXmlString(), EncodeUtil.Decompress(state));
            Assert.True(difference == null, difference);
        });
    }

    /// <summary>Gives the player the state that an older database has of him.</summary>
    public static void Put_Back(ScriptedClient client, string databasePath, string oldPath)
    {
        using var connection = new SqliteConnection($"Data Source={databasePath};Pooling=False");
        connection.Open();
        using SqliteCommand command = connection.CreateCommand();
        // State and answer_id are replaced together, while the revision counts on from the current
        // row instead of going back.
        command.CommandText = """
            ATTACH $old AS old;
            UPDATE player SET (state, answer_id) = (SELECT state, answer_id FROM old.player AS before WHERE before.uid = player.uid), revision = revision + 1 WHERE uid = $uid;
            """;
        command.Parameters.AddWithValue("$old", oldPath);
        command.Parameters.AddWithValue("$uid", client.Uid);
        // Counts rows of the current database: 0 would mean that it does not know the player. The
        // older one must have him too, which this does not show.
        Assert.Equal(1, command.ExecuteNonQuery());
    }
}
