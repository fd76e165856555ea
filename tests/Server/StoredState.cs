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
        using var connection = new SqliteConnection($"Data Source={databasePath};Pooling=False");
        connection.Open();
        using SqliteCommand command = connection.CreateCommand();
        command.CommandText = "SELECT state FROM player WHERE uid = $uid";
        command.Parameters.AddWithValue("$uid", client.Uid);
        byte[] state = (byte[])command.ExecuteScalar()!;
        client.Do(() =>
        {
            string? difference = XmlDifference.Find(client.PlayerData.Create_PlayerDataXmlString(), EncodeUtil.Decompress(state));
            Assert.True(difference == null, difference);
        });
    }
}
