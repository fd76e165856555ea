/*
 * Keeps accounts in the account table and maps its rows to immutable records. Callers change an
 * account by copying it with new values and passing the copy to Save; records already handed out
 * do not follow. Times are stored as UTC ticks. The nickname lives only in the table:
 * Take_Nickname writes it, and no record carries it.
 */
using Microsoft.Data.Sqlite;

namespace ROzuredura.Server;

/// <summary>A player's account in one region. Of secrets only hashes are kept.</summary>
/// <param name="MinutesAhead">How much later it is for the player than for the machine, see <see cref="PlayerClock"/>.</param>
internal sealed record Account(
    long Uid, string Region, long PlatformId, string TokenHash, string PasswordHash, string SessionHash, DateTime Created, DateTime LastLogIn,
    DateTime? Withdrawn, long MinutesAhead);

/// <summary>
/// Finding, creating and saving share one column list and one row reader, so a new column has to be
/// added to the record, Select, Read and Save together.
/// </summary>
internal sealed class AccountStore(Database p_Database)
{
    /// <summary>
    /// Read takes the columns by position, 0 to 9, so their order must match. The space at the end
    /// separates the WHERE that callers append.
    /// </summary>
    private const string Select =
        "SELECT uid, region, platform_id, token_hash, password_hash, session_hash, created, last_login, withdrawn, minutes_ahead FROM account ";

    /// <summary>
    /// The uid is the primary key, so there is one row or none; none gives null.
    /// </summary>
    public Account? Find(long p_Uid) => p_Database.Read_All(Read, Select + "WHERE uid = $uid", ("$uid", p_Uid)).SingleOrDefault();

    /// <summary>The accounts of a platform identity that were not withdrawn, the latest in use last.</summary>
    public List<Account> Find_All(long p_PlatformId) =>
        p_Database.Read_All(
            Read,
            Select + "WHERE platform_id = $platform AND withdrawn IS NULL ORDER BY last_login, uid",
            ("$platform", p_PlatformId));

    /// <summary>
    /// The unique index on platform and region makes this throw while the same identity has an
    /// account there that is not withdrawn.
    /// </summary>
    public Account Create(string p_Region, long p_PlatformId, DateTime p_UtcNow)
    {
        // Columns left out take their defaults from the schema, such as 0 minutes ahead and no
        // withdrawal. Reading the row back picks them up.
        long uid = p_Database.Read<long>(
            "INSERT INTO account (region, platform_id, token_hash, created, last_login) VALUES ($region, $platform, '', $now, $now) RETURNING uid",
            ("$region", p_Region), ("$platform", p_PlatformId), ("$now", p_UtcNow.Ticks));
        return Find(uid)!;
    }

    /// <summary>
    /// Writes all of these columns at once, so an outdated record would undo newer changes. Region,
    /// creation time and nickname stay as they are, and an unknown uid changes nothing.
    /// </summary>
    public void Save(Account p_Account) => p_Database.Run(
        """
        UPDATE account SET platform_id = $platform, token_hash = $token, password_hash = $password, session_hash = $session,
            last_login = $login, withdrawn = $withdrawn, minutes_ahead = $ahead
        WHERE uid = $uid
        """,
        ("$uid", p_Account.Uid), ("$platform", p_Account.PlatformId), ("$token", p_Account.TokenHash), ("$password", p_Account.PasswordHash),
        ("$session", p_Account.SessionHash), ("$login", p_Account.LastLogIn.Ticks), ("$withdrawn", p_Account.Withdrawn?.Ticks),
        ("$ahead", p_Account.MinutesAhead));

    /// <summary>False when another player of the region has the name.</summary>
    public bool Take_Nickname(Account p_Account, string p_Nickname) => p_Database.Run(
        """
        UPDATE account SET nickname = $name
        WHERE uid = $uid AND NOT EXISTS (SELECT 1 FROM account WHERE region = $region AND nickname = $name AND uid <> $uid AND withdrawn IS NULL)
        """,
        ("$uid", p_Account.Uid), ("$region", p_Account.Region), ("$name", p_Nickname)) > 0;

    /// <summary>
    /// Only withdrawn may be NULL among these columns, so it alone is tested before it is read.
    /// </summary>
    private static Account Read(SqliteDataReader p_Row) => new(
        p_Row.GetInt64(0), p_Row.GetString(1), p_Row.GetInt64(2), p_Row.GetString(3), p_Row.GetString(4), p_Row.GetString(5),
        Utc(p_Row.GetInt64(6)), Utc(p_Row.GetInt64(7)), p_Row.IsDBNull(8) ? null : Utc(p_Row.GetInt64(8)), p_Row.GetInt64(9));

    /// <summary>
    /// Ticks carry no time zone, so the kind is set again here.
    /// </summary>
    private static DateTime Utc(long p_Ticks) => new(p_Ticks, DateTimeKind.Utc);
}
