namespace ROzuredura.Server;

/// <summary>The latest answers of every player. A client that missed one asks again with the same envelope, and nothing may happen twice.</summary>
internal sealed class AnswerStore(Database p_Database)
{
    private const int Kept = 4;

    /// <summary>The plain envelope and the packed body.</summary>
    public (string Envelope, string Body)? Find(long p_Uid, string p_RequestHash) => p_Database.Read_All<(string, string)?>(
        static row => (row.GetString(0), row.GetString(1)),
        "SELECT envelope, body FROM answer WHERE uid = $uid AND request_hash = $hash",
        ("$uid", p_Uid), ("$hash", p_RequestHash)).SingleOrDefault();

    public void Save(long p_Uid, string p_RequestHash, string p_Envelope, string p_Body)
    {
        p_Database.Run(
            "INSERT INTO answer (uid, request_hash, envelope, body) VALUES ($uid, $hash, $envelope, $body)",
            ("$uid", p_Uid), ("$hash", p_RequestHash), ("$envelope", p_Envelope), ("$body", p_Body));
        p_Database.Run(
            "DELETE FROM answer WHERE uid = $uid AND id NOT IN (SELECT id FROM answer WHERE uid = $uid ORDER BY id DESC LIMIT $kept)",
            ("$uid", p_Uid), ("$kept", Kept));
    }
}
