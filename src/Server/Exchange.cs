/*
 * Carries one posted request from its encoded envelope to the packed answer. Open decodes and
 * checks the envelope, and Run then works inside a database transaction: Gate fills the session,
 * Replay applies the client's actions, the page writes the body, and Store keeps the result. Pack
 * runs last, after a failure too, and adds the fields that belong to the moment of answering. The
 * steps pass their results on through _session, _response and _body, so their order matters.
 */
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using Microsoft.Data.Sqlite;

namespace ROzuredura.Server;

/// <summary>
/// One request on its way: who asks, what he did, what the page says. All of it
/// is stored together before the answer leaves, or none of it.
/// </summary>
internal sealed class Exchange
{
    /// <summary>
    /// Field initializers run before the constructor body, so the measured time includes making the
    /// session but not the decoding in Open.
    /// </summary>
    private readonly long _start = Stopwatch.GetTimestamp();
    private readonly GameWorld _world;
    private readonly PostedRequest _posted;
    private readonly string _envelope;
    private readonly CommonRequest _request;
    private readonly Page _page;
    private readonly Session _session;
    private CommonResponse _response = new();
    private string _body = "";

    private Exchange(GameWorld p_World, PostedRequest p_Posted, string p_Envelope, CommonRequest p_Request, Page p_Page)
    {
        (_world, _posted, _envelope, _request, _page) = (p_World, p_Posted, p_Envelope, p_Request, p_Page);
        _session = new Session(p_World, p_Request, p_Posted.Host);
    }

    private bool HasActions => _page.Kind is PageKind.Play or PageKind.LogIn;

    /// <summary>None when no client of ours can have sent it.</summary>
    public static Exchange? Open(GameWorld p_World, PostedRequest p_Posted)
    {
        if (Page.Find(p_Posted.Page) is not { } page) return null;
        string envelope = EnvelopeCode.Decode(p_Posted.Envelope);
        // The hash is taken of the decoded envelope, not of the text as posted. A mismatch or
        // unreadable XML gives null, which the web server turns into status 400.
        if (EnvelopeCode.Hash(envelope) != p_Posted.EnvelopeHash || XmlUtil.Deserialize<CommonRequest>(envelope, out _) is not { } request)
            return null;
        return new Exchange(p_World, p_Posted, envelope, request, page);
    }

    [SuppressMessage("Design", "CA1031", Justification = "Whatever a page raises, the server goes on.")]
    public PackedAnswer Run()
    {
        try
        {
            // Players left over from earlier requests are written before the transaction begins,
            // so a rollback of this request can't undo them.
            _world.Players.Save_Pending();
            using SqliteTransaction transaction = _world.Database.Begin();
            _response.gameServerResult = Answer();
            // Refusals that Answer returns are committed too, with whatever was written before
            // them. Only an exception skips this line, and disposing the transaction then rolls it
            // back.
            transaction.Commit();
        }
        catch (Exception error)
        {
            RulesLog.Error($"{_posted.Page} : {error}");
            // The rollback reaches the database but not objects in memory, so the player that this
            // request may have changed halfway is dropped.
            if (_session.Account != null) _world.Players.Forget(_session.Account.Uid);
            _response = new() { gameServerResult = error is SqliteException ? GameServerResult.ERROR_DB : GameServerResult.ERROR_UnHandled };
            _body = "";
        }
        return Pack();
    }

    private GameServerResult Answer()
    {
        // An empty body needs no hash.
        if (_posted.Body.Length > 0 && _request.hash != EnvelopeCode.Hash(_posted.Body)) return GameServerResult.ERROR_Hash;
        GameServerResult result = Gate.Admit(_session, _page.Kind);
        if (result != GameServerResult.SUCCESS) return result;
        PlayerClock.Set(_session);
        // Open and Query pages end here: no replay, no saving of the player and no stored answer,
        // only the world if it changed.
        if (!HasActions)
        {
            _body = Ask_Page();
            Store_World();
            return GameServerResult.SUCCESS;
        }

        // A request sent again, with the same envelope hash and account, gets its stored answer,
        // so its actions don't count twice. This comes before the version check, so a repeat is
        // answered even after the tables changed.
        if (_world.Answers.Find(_session.Account.Uid, _posted.EnvelopeHash) is { } given)
        {
            _response = XmlUtil.Deserialize<CommonResponse>(given.Envelope, out _)!;
            _body = given.Body;
            return GameServerResult.SUCCESS;
        }
        if (_request.tableVersion != _world.Tables.Version) return GameServerResult.ERROR_TableVersion;
        result = Replay.Run(_session, _envelope, _response.actionResponseInfo);
        if (result != GameServerResult.SUCCESS) return result;
        PlayerClock.Set(_session);
        if (_page.Kind == PageKind.LogIn || _request.actionRequestInfo.requestServerAction) Upkeep.Run(_session, _page.Kind == PageKind.LogIn);
        // The page is asked after replay and upkeep, so it sees the player as they left him.
        _body = Ask_Page();
        Store();
        return GameServerResult.SUCCESS;
    }

    private string Ask_Page()
    {
        string body = EnvelopeCode.Decode_Body(_posted.Body, _request.serverClientSessionKeyHash, _request.serialNumber);
        return EnvelopeCode.Encode_Body(_page.Answer(_session, body), _request.serverClientSessionKeyHash, _request.serialNumber);
    }

    private void Store()
    {
        List<ActionItem> made = _session.PlayerData.SubPlayerData_Action.actionItemResult_List;
        // A log-in answers with the state that has them already.
        if (_page.Kind == PageKind.Play) _response.actionResponseInfo.serverActionItemList = [.. made];
        // The response took a copy above, so clearing the list empties only the player's, before
        // he is saved.
        made.Clear();
        // Run picks the object for its assignment before it calls Answer. On a repeat it therefore
        // sets the result on the replaced response, and the stored copy has to carry SUCCESS
        // itself.
        _response.gameServerResult = GameServerResult.SUCCESS;
        _response.uid = _session.Account.Uid;
        // A log-in is written at once, within the transaction. Other players wait for
        // Save_Pending, called by Tidy or the next Run.
        if (_page.Kind == PageKind.LogIn) _world.Players.Save(_session.PlayerData);
        else _world.Players.Save_Later(_session.PlayerData);
        Store_World();
        _world.Answers.Save(_session.Account.Uid, _posted, XmlUtil.Serialize(_response, out _), _body);
    }

    private void Store_World()
    {
        if (_session.HasChangedWorld) _world.Worlds.Save(_session.Account.Uid, _session.PlayerWorld);
    }

    /// <summary>What changes with every answer, a repeated one too.</summary>
    private PackedAnswer Pack()
    {
        _response.uid = _session.Account?.Uid ?? _request.uid;
        _response.tableVersion = _world.Tables.Version;
        _response.serverOpenTime = _response.serverCloseTime = DateTime.UnixEpoch;
        long minutesMoved = PlayerClock.Get_MinutesMoved(_session);
        // With the world 60 minutes ahead and the player moved by 20, this sends 40, and
        // serverTime below goes back by 20.
        _response.serverTimeAddFakeMins = _world.MinutesAhead - minutesMoved;
        // This covers only the length of the encoded body, not its content.
        _response.hash = EnvelopeCode.Hash(_body.Length);
        _response.commonRequestHash = _posted.EnvelopeHash;
        _response.serverTime = (_session.PlayerData == null ? _world.UtcNow : _session.ActionTime).AddMinutes(-minutesMoved);
        _response.debug_List = [.. _world.Errors];
        _response.marketUrl = $"http://{_posted.Host}/";
        _response.newestClientVersion = _request.clientVersion;
        _response.chatServerAppId_Array = ["local"];
        if (_session.PlayerData != null) _response.onTimeRewardInfo_List = Gifts.Announce(_session);
        _response.stopwatchMilliseconds = (float)Stopwatch.GetElapsedTime(_start).TotalMilliseconds;
        return new PackedAnswer(EnvelopeCode.Encode(XmlUtil.Serialize(_response, out _)), _body);
    }
}
