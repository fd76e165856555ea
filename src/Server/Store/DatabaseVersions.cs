/*
 * Holds the database schema as a list of SQL steps that Database.Upgrade runs in one transaction
 * when the file is opened. The file's user_version counts the steps it has had: a new file at 0
 * runs all three, one at 1 runs the second and third, and both end at 3. A file with a higher
 * number is refused.
 */
namespace ROzuredura.Server;

/// <summary>
/// New steps go at the end, since a step's position is its version. A required column added to a
/// filled table needs a default, as minutes_ahead has. The partial unique indexes skip withdrawn
/// accounts, which frees their platform identity and nickname for a new one. The seeded sequence
/// makes the first uid 10001.
/// </summary>
internal static class DatabaseVersions
{
    /// <summary>Each step leads from one version to the next. Steps that were published never change. Times are ticks of UTC.</summary>
    public static readonly string[] Steps =
    [
        """
        CREATE TABLE account (
            uid INTEGER PRIMARY KEY AUTOINCREMENT,
            region TEXT NOT NULL,
            platform_id INTEGER NOT NULL,
            token_hash TEXT NOT NULL,
            password_hash TEXT NOT NULL DEFAULT '',
            session_hash TEXT NOT NULL DEFAULT '',
            created INTEGER NOT NULL,
            last_login INTEGER NOT NULL,
            withdrawn INTEGER,
            nickname TEXT COLLATE NOCASE);
        CREATE UNIQUE INDEX account_platform ON account (platform_id, region) WHERE withdrawn IS NULL;
        CREATE UNIQUE INDEX account_nickname ON account (region, nickname) WHERE withdrawn IS NULL;
        INSERT INTO sqlite_sequence (name, seq) VALUES ('account', 10000);

        CREATE TABLE player (uid INTEGER PRIMARY KEY, revision INTEGER NOT NULL, state BLOB NOT NULL, answer_id INTEGER NOT NULL);

        CREATE TABLE world (uid INTEGER PRIMARY KEY, state BLOB NOT NULL);

        CREATE TABLE purchase (transaction_id TEXT PRIMARY KEY, uid INTEGER NOT NULL, shop_item TEXT NOT NULL, granted INTEGER NOT NULL);

        CREATE TABLE answer (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            uid INTEGER NOT NULL,
            request_hash TEXT NOT NULL,
            request TEXT NOT NULL,
            envelope TEXT NOT NULL,
            body TEXT NOT NULL);
        CREATE INDEX answer_uid ON answer (uid, request_hash);
        """,
        "CREATE TABLE player_order (id INTEGER PRIMARY KEY AUTOINCREMENT, uid INTEGER NOT NULL, action TEXT NOT NULL);",
        "ALTER TABLE account ADD COLUMN minutes_ahead INTEGER NOT NULL DEFAULT 0;",
    ];
}
