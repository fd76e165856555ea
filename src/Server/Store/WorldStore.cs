/*
 * Keeps one packed state per uid in the world table; Save replaces the whole of it, and Load
 * unpacks it again.
 */
namespace ROzuredura.Server;

internal sealed class WorldStore(Database p_Database)
{
    /// <summary>
    /// Without a row the player gets a new world, stored only by Save; a state that cannot be
    /// deserialized throws instead of passing for a new one.
    /// </summary>
    public PlayerWorld Load(long p_Uid)
    {
        byte[]? state = p_Database.Read<byte[]>("SELECT state FROM world WHERE uid = $uid", ("$uid", p_Uid));
        if (state == null) return new();
        return XmlUtil.Deserialize<PlayerWorld>(EncodeUtil.Decompress(state), out string error) ?? throw new InvalidDataException(error);
    }

    public void Save(long p_Uid, PlayerWorld p_World) => p_Database.Run(
        "INSERT INTO world (uid, state) VALUES ($uid, $state) ON CONFLICT (uid) DO UPDATE SET state = excluded.state",
        ("$uid", p_Uid), ("$state", Database.Pack(p_World)));
}
