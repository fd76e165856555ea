namespace ROzuredura.Server;

/// <summary>
/// The latest exchanges of every player. A client that missed an answer asks again with the same envelope, and nothing may happen twice.
/// What they did to a player is not in his stored state until the server has had time for it.
/// </summary>
internal sealed class AnswerStore(Database p_Database)
{
    private const int Kept = 4;

    /// <summary>The plain envelope and the packed body.</summary>
    public (string Envelope, string Body)? Find(long p_Uid, string p_RequestHash) => p_Database.Read_All<(string, string)?>(
        static row => (row.GetString(0), row.GetString(1)),
        "SELECT envelope, body FROM answer WHERE uid = $uid AND request_hash = $hash",
        ("$uid", p_Uid), ("$hash", p_RequestHash)).SingleOrDefault();

    public void Save(long p_Uid, PostedRequest p_Request, string p_Envelope, string p_Body)
    {
        p_Database.Run(
            "INSERT INTO answer (uid, request_hash, request, envelope, body) VALUES ($uid, $hash, $request, $envelope, $body)",
            ("$uid", p_Uid), ("$hash", p_Request.EnvelopeHash), ("$request", p_Request.Envelope), ("$envelope", p_Envelope), ("$body", p_Body));
        p_Database.Run(
            "DELETE FROM answer WHERE uid = $uid AND id NOT IN (SELECT id FROM answer WHERE uid = $uid ORDER BY id DESC LIMIT $kept)",
            ("$uid", p_Uid), ("$kept", Kept));
    }

    public long Get_LastId(long p_Uid) => p_Database.Read<long>("SELECT max(id) FROM answer WHERE uid = $uid", ("$uid", p_Uid));

    /// <summary>All actions after that exchange: the client's and then the server's of each one.</summary>
    public IEnumerable<List<ActionItem>> Get_ActionsAfter(long p_Uid, long p_AnswerId)
    {
        foreach ((string request, string envelope) in p_Database.Read_All(
            static row => (row.GetString(0), row.GetString(1)),
            "SELECT request, envelope FROM answer WHERE uid = $uid AND id > $id ORDER BY id",
            ("$uid", p_Uid), ("$id", p_AnswerId)))
        {
            yield return XmlUtil.Deserialize<CommonRequest>(EnvelopeCode.Decode(request), out _)!.actionRequestInfo.actionItemList;
            yield return XmlUtil.Deserialize<CommonResponse>(envelope, out _)!.actionResponseInfo.serverActionItemList;
        }
    }
}
