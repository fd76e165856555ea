/*
 * Packs requests, sends them as forms, proves the answers and keeps a player's state beside the
 * server's. LogIn comes first, since it creates the PlayerData and Player that Play and Flush
 * need. Ask is Pack followed by Send; Play is Ask with the pending actions, after which the
 * server's own actions are run here too. Work by the game's rules goes through Do, which enters
 * this client's host. Requests must go one after another, because they share a serial number and a
 * session key.
 */
using System.Globalization;
using ROzuredura.Authoring;

namespace ROzuredura.Tests.Server;

/// <summary>Speaks to a game server as the game does, without a game. It has its own rules and its own copy of the player.</summary>
public sealed class ScriptedClient : IDisposable
{
    private static readonly HttpClient Web = new() { Timeout = TimeSpan.FromSeconds(60) };

    private readonly RulesHost _host;
    private readonly ConsoleSurroundings _surroundings = new();
    private readonly EncodeSettings _keys;
    private string _tableVersion = "", _passwordHash = "", _sessionKeyHash;
    /// <summary>
    /// The number for the next request; Send finds the one just used by taking one off.
    /// </summary>
    private int _serialNumber;

    public ScriptedClient(string address, EncodeSettings keys)
    {
        Address = address;
        _keys = keys;
        // Serves for the requests before LogIn, which replaces it with the key of the session.
        _sessionKeyHash = keys.preLoginSessionKeyHash;
        _host = new RulesHost(_surroundings);
        Do(() => EncodeUtil.Settings = keys);
    }

    public string Address { get; set; }

    /// <summary>Asked when the server is gone; the request is then sent again.</summary>
    public Func<string>? FindServer { get; set; }

    /// <summary>
    /// Answers only move this clock forward; a test may set it to any time.
    /// </summary>
    public DateTime UtcNow { get => _surroundings.UtcNow; set => _surroundings.UtcNow = value; }
    public string ServerCode { get; set; } = "KOREA";
    public string Language { get; set; } = "English";
    public long PlatformId { get; set; } = 777;
    public string Token { get; set; } = "token";
    public long Uid { get; private set; } = -1;
    public PlayerData PlayerData { get; private set; } = null!;
    public Table Table { get; private set; } = null!;

    /// <summary>The envelope of the last answer.</summary>
    public CommonResponse Response { get; private set; } = null!;

    /// <summary>Somebody who plays with this client.</summary>
    internal HeadlessPlayer Player { get; private set; } = null!;

    /// <summary>Another device of the same player, with what this one has stored.</summary>
    public ScriptedClient Restart() => new(Address, _keys)
    {
        UtcNow = UtcNow, ServerCode = ServerCode, PlatformId = PlatformId, Token = Token, Uid = Uid, Table = Table, _passwordHash = _passwordHash,
        _tableVersion = _tableVersion,
    };

    /// <summary>
    /// The pending actions travel with the request. After a success both PlayerData and Player are
    /// new objects, so references taken before are out of date.
    /// </summary>
    public async Task<LogInResponse> LogIn(params ActionItem[] pending)
    {
        // A client made by Restart after a login already has its table and skips this.
        if (Table == null) await LoadTable();
        LogInResponse answer = await Ask<LogInRequest, LogInResponse>("LogIn", new() { serverCode = ServerCode }, pending);
        // A refusal leaves uid, keys and player as they were; the caller finds the reason in
        // Response.
        if (Response.gameServerResult != GameServerResult.SUCCESS) return answer;
        Uid = Response.uid;
        (_passwordHash, _sessionKeyHash) = (answer.uidPasswordHash, answer.serverClientSessionKeyHash);
        Do(() =>
        {
            PlayerData = XmlUtil.Deserialize<PlayerData>(answer.playerDataXml, out _)!;
            PlayerData.table = Table!;
            PlayerData.Contract();
            PlayerData.Contract_Event();
            Player = new HeadlessPlayer(_surroundings, PlayerData);
        });
        return answer;
    }

    /// <summary>
    /// Asks for the server's info first, because its envelope tells the table version that the next
    /// request carries and the decoding needs. LogIn passes no language, so its table has English
    /// strings whatever Language says.
    /// </summary>
    public async Task LoadTable(string language = "English")
    {
        await Ask<GetServerInfoRequest, GetServerInfoResponse>("GetServerInfo", new());
        _tableVersion = Response.tableVersion;
        GetTableResponse answer = await Ask<GetTableRequest, GetTableResponse>("GetTable", new() { language = language });
        Do(() =>
        {
            Table = Table.Create_Table_From_EncodedString(answer.tableEncoded, _tableVersion, out _)!;
            Table.SubTable_String = Table.Create_StringTable_From_EncodedString(answer.stringTableEncoded, _tableVersion, out _)!;
        });
    }

    /// <summary>Delivers what was done since the last time. A client on its way out takes nothing in return.</summary>
    public Task Flush(bool isLeaving = false)
    {
        if (!isLeaving) return Play<RefreshActionRequest, RefreshActionResponse>("RefreshAction", new());
        // The request says that it takes no server actions, and the list of pending actions is not
        // cleared.
        return Send<RefreshActionResponse>(
            "RefreshAction",
            Pack(new RefreshActionRequest(), PlayerData.SubPlayerData_Action.actionItemResult_List, false));
    }

    /// <summary>Asks a page that takes actions, and does what the server did.</summary>
    public async Task<TResponse> Play<TRequest, TResponse>(string page, TRequest request) where TResponse : class, new()
    {
        SubPlayerData_Action books = PlayerData.SubPlayerData_Action;
        // Sends a copy of the list. The list itself is cleared only after a success, so actions of
        // a failed request go out again with the next one.
        TResponse answer = await Ask<TRequest, TResponse>(page, request, [.. books.actionItemResult_List]);
        if (Response.gameServerResult != GameServerResult.SUCCESS) return answer;
        Do(() =>
        {
            books.actionItemResult_List.Clear();
            List<ActionItem> made = Response.actionResponseInfo.serverActionItemList;
            if (made.Count == 0) return;
            // Repeats the server's actions on the client's copy, which would otherwise fall behind
            // the stored state.
            RunClientActionResultInfo result = books.Run_ActionList(made);
            // An action that succeeds on the server but not here means that the two states have
            // parted.
            Expect(
                result.resultType == RunClientAction_ResultType.Success,
                $"{result.resultType} {result.runErrorActionType} {result.runErrorActionMessage}");
            // Drops what the run may have added, or the server would get its own actions back as
            // the player's.
            books.actionItemResult_List.Clear();
        });
        return answer;
    }

    public async Task<TResponse> Ask<TRequest, TResponse>(
        string page, TRequest request, params ActionItem[] actions) where TResponse : class, new() =>
        await Send<TResponse>(page, Pack(request, actions));

    /// <summary>A form that can be sent again and again.</summary>
    public Dictionary<string, string> Pack<TRequest>(
        TRequest request, IReadOnlyList<ActionItem>? actions = null, bool takesActions = true) => Do(() =>
    {
        // The counter moves on with each form: at 4 the envelope carries 4 and the counter becomes
        // 5.
        var envelope = new CommonRequest
        {
            uid = Uid, uidPasswordHash = _passwordHash, serverClientSessionKeyHash = _sessionKeyHash,
            serialNumber = _serialNumber++, clientVersion = "1.0.0",
            tableVersion = _tableVersion, userlanguage = Language, clientTime = UtcNow, countryCode = "KR", serverCode = ServerCode,
            dozaAuthRequest = { dozaPlayerId = PlatformId, dozaToken = Token },
            actionRequestInfo = { requestServerAction = takesActions, actionItemList = [.. actions ?? []] },
        };
        // The body is encoded with the session key and this form's serial number, so both must
        // match on the other side.
        string body = EnvelopeCode.Encode_Body(XmlUtil.Serialize(request, out _), _sessionKeyHash, envelope.serialNumber);
        // Must be set before the envelope is serialized, as the envelope's own hash covers it.
        envelope.hash = EnvelopeCode.Hash(body);
        string xml = XmlUtil.Serialize(envelope, out _);
        return new Dictionary<string, string>
        {
            ["CommonRequest"] = EnvelopeCode.Encode(xml),
            ["CommonRequestHash"] = EnvelopeCode.Hash(xml),
            ["Request"] = body,
            ["TryType"] = "FirstTry",
        };
    });

    public async Task<TResponse> Send<TResponse>(string page, Dictionary<string, string> form) where TResponse : class, new()
    {
        // Belongs to the form packed last. Sending that form again works, but packing another one
        // in between would give the wrong number for decoding the answer.
        int serialNumber = _serialNumber - 1;
        using HttpResponseMessage answer = await Post(page, form);
        // Only failures of HTTP end here; refusals by the game come as a gameServerResult.
        answer.EnsureSuccessStatusCode();
        string text = await answer.Content.ReadAsStringAsync();
        return Do(() =>
        {
            // The header tells where the envelope ends. With a length of 300 and a text of 1000,
            // the first 300 characters are the envelope and the other 700 the body.
            int length = int.Parse(EnvelopeCode.Decode(answer.Headers.GetValues("COMMONRESPONSE").Single()), CultureInfo.InvariantCulture);
            Response = XmlUtil.Deserialize<CommonResponse>(
                EnvelopeCode.Decode(text[..length]), out string error) ?? throw new InvalidDataException(error);
            if (Response.serverTime > UtcNow) UtcNow = Response.serverTime;
            Expect(answer.Headers.GetValues("HASH").Single() == EnvelopeCode.Hash(length), "The length of the envelope is not proven.");
            Expect(answer.Headers.GetValues("HOSTNAME").Single().Length > 0, "The host has no name.");
            // The answer must repeat the hash of the very form that was sent.
            Expect(Response.commonRequestHash == form["CommonRequestHash"], "The answer is for another request.");
            Expect(Response.hash == EnvelopeCode.Hash(text.Length - length), "The length of the body is not proven.");
            // The body of a refusal is not read. The caller gets an empty object and has to look
            // at Response.
            if (Response.gameServerResult != GameServerResult.SUCCESS) return new TResponse();
            return XmlUtil.Deserialize<TResponse>(
                EnvelopeCode.Decode_Body(text[length..], _sessionKeyHash, serialNumber), out error) ?? throw new InvalidDataException(error);
        });
    }

    /// <summary>Runs the body by the rules of this client.</summary>
    public T Do<T>(Func<T> body)
    {
        // Each call counts as a new frame for the surroundings.
        _surroundings.Frame++;
        using (_host.Enter()) return body();
    }

    /// <summary>
    /// Returning a value makes the lambda a Func, so this calls the overload above and not itself.
    /// </summary>
    public void Do(Action body) => Do(() =>
    {
        body();
        return true;
    });

    /// <summary>
    /// Throws if anything was logged as an error, so a test fails even when its own assertions have
    /// passed.
    /// </summary>
    public void Dispose() =>
        Expect(_surroundings.ErrorCount == 0, $"The client has logged {_surroundings.ErrorCount} errors: {_surroundings.FirstError}");

    private static void Expect(bool condition, string message)
    {
        if (!condition) throw new InvalidDataException(message);
    }

    /// <summary>
    /// Tries until a server answers. Without FindServer the exception goes to the caller, and a
    /// timeout does so in either case, since it is no HttpRequestException.
    /// </summary>
    private async Task<HttpResponseMessage> Post(string page, Dictionary<string, string> form)
    {
        while (true)
        {
            try
            {
                // Made anew for each try, because it is disposed when the try ends; the form in it
                // stays the same.
                using var content = new FormUrlEncodedContent(form);
                return await Web.PostAsync(new Uri($"http://{Address}/Pages/{page}.aspx"), content);
            }
            catch (HttpRequestException) when (FindServer != null)
            {
                Address = FindServer();
            }
        }
    }
}
