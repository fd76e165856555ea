/*
 * Checks that client and server keep the same state when answers get lost, the server restarts,
 * the database refuses to write or a client claims too much. Most tests play a few actions,
 * disturb the exchange, send again and then let AssertSameState compare both sides. Forms are
 * packed once and sent twice where a repeated request matters. The last test leaves the scripted
 * client aside and posts plain HTTP to see which requests are turned away.
 */
using System.Net;
using Microsoft.Data.Sqlite;

namespace ROzuredura.Tests.Server;

public sealed class ExchangeTests : ServerTest
{
    [Fact]
    public async Task What_was_answered_once_is_not_done_again()
    {
        ScriptedClient client = await Enter();
        Play(client, 3);
        SubPlayerData_Action books = client.PlayerData.SubPlayerData_Action;
        // Packed once, with a copy of the pending actions, so that the second sending below
        // carries the very same request.
        Dictionary<string, string> form = client.Pack(new ChangeNicknameRequest { tryNickname = "Mossfoot" }, [.. books.actionItemResult_List]);
        await client.Send<ChangeNicknameResponse>("ChangeNickname", form);
        // Number and type of each returned action are kept as text, because client.Response will
        // hold the second answer later.
        string lost = string.Join(
            ' ',
            client.Response.actionResponseInfo.serverActionItemList.Select(action => $"{action.serialNumber}.{action.ActionTypeName}"));
        Assert.EndsWith("ServerActionItem_Nickname", lost, StringComparison.Ordinal);

        // The answer got lost, and the server was restarted on top of it.
        await RestartServer();
        // The clock moves on so that the repeated answer can be told from the first: its actions
        // must be the old ones, its serverTime the new one.
        Now += TimeSpan.FromSeconds(25);
        Assert.Equal(ChangeNicknameResponse.Result.Success, (await client.Send<ChangeNicknameResponse>("ChangeNickname", form)).result);
        Assert.Equal(
            lost,
            string.Join(
                ' ', client.Response.actionResponseInfo.serverActionItemList.Select(action => $"{action.serialNumber}.{action.ActionTypeName}")));
        Assert.Equal(Now, client.Response.serverTime);

        // The actions of the answer are run just once here, although it was asked for twice;
        // otherwise the client would lag behind the server or run ahead of it.
        client.Do(() => books.Run_ActionList(client.Response.actionResponseInfo.serverActionItemList));
        await AssertSameState(client);
    }

    [Fact]
    public async Task Actions_that_arrived_before_are_skipped()
    {
        ScriptedClient client = await Enter();
        Play(client, 3);
        // This is a reference and no copy, so that done[^1] below can see what the second Play
        // adds.
        List<ActionItem> done = client.PlayerData.SubPlayerData_Action.actionItemResult_List;

        // A flush on the way out asks for nothing and waits for no answer.
        await client.Flush(isLeaving: true);
        Assert.Empty(client.Response.actionResponseInfo.serverActionItemList);
        Play(client, 3);
        // Read before the flush, since actions that were answered may leave the list.
        long last = done[^1].serialNumber;
        await client.Flush();
        Assert.Equal(last, client.Response.actionResponseInfo.runClientActionResultInfo!.lastSuccessSerialNumber);
        await AssertSameState(client);
    }

    /// <summary>The server ended right after an answer, before it had written the whole state.</summary>
    [Fact]
    public async Task A_state_that_was_not_written_in_time_is_made_again()
    {
        ScriptedClient client = await Enter();
        await RestartServer();
        // The copy is taken after the restart and before any play, so it lacks everything that
        // follows.
        File.Copy(DatabasePath, DatabasePath + ".old");
        Play(client, 5);
        await client.Play<ChangeNicknameRequest, ChangeNicknameResponse>("ChangeNickname", new() { tryNickname = "Mossfoot" });
        Play(client, 5);
        await client.Flush();
        await RestartServer();
        // The old state goes in after the restart but before the next request, so that the server
        // meets it when the client plays on.
        StoredState.Put_Back(client, DatabasePath, DatabasePath + ".old");

        Play(client, 1);
        await client.Flush();
        await AssertSameState(client);
    }

    /// <summary>The database refuses to write, as it does on a full disk.</summary>
    [Fact]
    public async Task Without_room_the_game_waits_and_loses_nothing()
    {
        ScriptedClient client = await Enter();
        Play(client, 3);
        // The trigger aborts each UPDATE of the table player; reading and other tables are not
        // touched by it.
        Change_Database("CREATE TRIGGER full BEFORE UPDATE ON player BEGIN SELECT RAISE(ABORT, 'full'); END");
        await client.Flush();
        Play(client, 3);
        // The same form is sent while the database refuses and again once it accepts, so the
        // actions in it must count exactly once.
        Dictionary<string, string> form = client.Pack(new RefreshActionRequest(), client.PlayerData.SubPlayerData_Action.actionItemResult_List, false);
        await client.Send<RefreshActionResponse>("RefreshAction", form);
        Assert.Equal(GameServerResult.ERROR_DB, client.Response.gameServerResult);

        Change_Database("DROP TRIGGER full");
        await client.Send<RefreshActionResponse>("RefreshAction", form);
        Assert.Equal(GameServerResult.SUCCESS, client.Response.gameServerResult);
        await AssertSameState(client);
        // The refused writes must have been reported as errors, and they are taken here because
        // they were expected.
        Assert.True(TakeServerErrors() > 0);
    }

    [Fact]
    public async Task Pending_actions_of_a_killed_client_count_at_the_next_log_in()
    {
        ScriptedClient client = await Enter();
        Play(client, 5);
        ScriptedClient again = client.Restart();
        // The five plays were never flushed, so the server learns of them only from the list
        // handed over with this log in.
        await again.LogIn([.. client.PlayerData.SubPlayerData_Action.actionItemResult_List]);
        Assert.Equal(client.Player.Campaign.CurrentStageIndex, again.Player.Campaign.CurrentStageIndex);
    }

    [Fact]
    public async Task A_failed_action_costs_only_itself_and_what_follows()
    {
        ScriptedClient client = await Enter();
        Play(client, 2);
        // Taken before the false claim, as the last number that the server has reason to accept.
        long last = client.PlayerData.SubPlayerData_Action.lastActionSerialNumber;
        client.Do(() =>
        {
            // A client that was tampered with thinks that it has done this.
            var claim = new ActionItem_Quest_TakeReward
            {
                questId = client.PlayerData.Get_SubPlayerData<SubPlayerData_Quest>().QuestInfo_Dic.Keys.Last(),
            };
            // Only Init and Add_to_ActionItemResultList are called, which puts the claim among the
            // results to be sent, followed by honest plays.
            claim.Init(client.PlayerData, client.UtcNow);
            claim.Add_to_ActionItemResultList();
        });
        Play(client, 2);
        await client.Flush();
        Assert.Equal(GameServerResult.ERROR_ClientAction, client.Response.gameServerResult);
        TakeServerErrors();

        ScriptedClient again = client.Restart();
        await again.LogIn();
        // Had the claim and the plays behind it been kept, the number would stand higher than last
        // + 1.
        Assert.Equal(last + 1, again.PlayerData.SubPlayerData_Action.lastActionSerialNumber);
    }

    [Theory]
    [InlineData(false, GameServerResult.ERROR_ClientAction)]
    [InlineData(true, GameServerResult.SUCCESS)]
    public async Task Only_developers_may_cheat(bool isForDevelopers, GameServerResult expected)
    {
        // The restart comes before Enter, so that the client meets a server with the changed
        // options from its first request.
        if (isForDevelopers) await RestartServer(Options with { IsForDevelopers = true });
        ScriptedClient client = await Enter();
        client.Do(() => CheatActionItem_AssetCountable_Add.Run(client.PlayerData, client.UtcNow, AssetId.Asset_Gem, 1_000_000));
        await client.Flush();
        Assert.Equal(expected, client.Response.gameServerResult);
        // A refused cheat is reported as exactly one error, an allowed one as none.
        Assert.Equal(isForDevelopers ? 0 : 1, TakeServerErrors());
    }

    private void Change_Database(string sql)
    {
        // With pooling the file would stay open after the connection is disposed, and could get in
        // the way of the server or of a later copy.
        using var connection = new SqliteConnection($"Data Source={DatabasePath};Pooling=False");
        connection.Open();
        using SqliteCommand command = connection.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }

    [Fact]
    public async Task Nothing_but_requests_of_the_game_gets_in()
    {
        using var web = new HttpClient { BaseAddress = new($"http://{Address}") };
        Assert.Equal(HttpStatusCode.OK, (await web.GetAsync(new Uri("/", UriKind.Relative))).StatusCode);
        Assert.Contains(
            "\"country_code\":\"KR\"",
            await Post("/public/api/getCountryCodeByIp", new StringContent("{\"ip\":\"\"}")),
            StringComparison.Ordinal);

        // One complete form is the basis for what follows: each request spoils a single thing, so
        // its status code can be traced to that. The empty body is the exception.
        Dictionary<string, string> form = Connect().Pack(new GetServerInfoRequest());
        Assert.StartsWith("400", await Post("/Pages/GetServerInfo.aspx", new StringContent("")), StringComparison.Ordinal);
        Assert.StartsWith("400", await Post("/Pages/Unknown.aspx", new FormUrlEncodedContent(form)), StringComparison.Ordinal);
        Assert.StartsWith(
            "400",
            await Post("/Pages/GetServerInfo.aspx", new FormUrlEncodedContent(new Dictionary<string, string>(form) { ["CommonRequestHash"] = "" })),
            StringComparison.Ordinal);
        // A million letters (1 << 20 = 1,048,576) in one field are too much, whatever they say.
        Assert.StartsWith(
            "413",
            await Post(
                "/Pages/GetServerInfo.aspx", new FormUrlEncodedContent(new Dictionary<string, string>(form) { ["Request"] = new('A', 1 << 20) })),
            StringComparison.Ordinal);
        Assert.StartsWith("403", await Post("/Pages/GetServerInfo.aspx", new FormUrlEncodedContent(form), "Origin", "null"), StringComparison.Ordinal);
        Assert.StartsWith("403", await Post("/Pages/GetServerInfo.aspx", new FormUrlEncodedContent(form), "Host", "page.example"), StringComparison.Ordinal);
        // The port in the Host header need not be the real one; the name localhost is enough.
        Assert.StartsWith("200", await Post("/Pages/GetServerInfo.aspx", new FormUrlEncodedContent(form), "Host", "localhost:1"), StringComparison.Ordinal);

        // Gives the status code and the body as one text, such as "400 ...", so callers can check
        // either. Without a header of their own they send an empty X.
        async Task<string> Post(string path, HttpContent content, string header = "X", string value = "")
        {
            // The client waits for leave before it sends the body. So a refusal of a large one
            // arrives as an answer and not as a connection broken during the upload.
            using var request = new HttpRequestMessage(HttpMethod.Post, path) { Content = content, Headers = { ExpectContinue = true } };
            request.Headers.Add(header, value);
            using HttpResponseMessage answer = await web.SendAsync(request);
            return $"{(int)answer.StatusCode} {await answer.Content.ReadAsStringAsync()}";
        }
    }
}
