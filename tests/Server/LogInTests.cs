/*
 * Checks who gets into the game, and as whom, when a client logs in, comes back, changes region or
 * withdraws. Connect gives a client that has not logged in, and Enter one that has. Restart makes
 * a second client for the same person, so the tests compare the uid of both to see whether the
 * server knew him again. LogIn does not throw on a refusal; the result is read from Response.
 */
namespace ROzuredura.Tests.Server;

public sealed class LogInTests : ServerTest
{
    [Fact]
    public async Task A_new_player_starts_and_finds_everything_again()
    {
        ScriptedClient client = Connect();
        Assert.Empty((await client.Ask<GlobalAccountRequest, GlobalAccountResponse>("GlobalAccount", new())).netDataGlobalAccount_List);
        Assert.Equal(Address, (await client.Ask<GetServerInfoRequest, GetServerInfoResponse>("GetServerInfo", new())).url_GameServer);
        Assert.Equal(
            LinkResultType.Fail_NewUser_NoProviderFromClient,
            (await client.Ask<LinkOldAccountToDozaRequest, LinkOldAccountToDozaResponse>("LinkOldAccountToDoza", new())).result);
        await client.LogIn();
        Assert.Equal(1, client.PlayerData.SubPlayerData_Login.LogInCount);

        client.Do(client.Player.LogIn);
        Play(client, 20);
        await client.Flush();
        await AssertSameState(client);

        // Nothing of the played game is handed over by the test, so the stage and the log-in count
        // of 2 must come from what the server stored.
        ScriptedClient again = client.Restart();
        NetDataGlobalAccount account = Assert.Single(
            (await again.Ask<GlobalAccountRequest, GlobalAccountResponse>("GlobalAccount", new())).netDataGlobalAccount_List);
        Assert.Equal((client.Uid, "KOREA"), (account.uid, account.serverCode));
        await again.LogIn();
        Assert.Equal((client.Uid, 2), (again.Uid, again.PlayerData.SubPlayerData_Login.LogInCount));
        Assert.Equal(client.Player.Campaign.CurrentStageIndex, again.Player.Campaign.CurrentStageIndex);
        await AssertSameState(again);
    }

    [Fact]
    public async Task Regions_know_nothing_of_each_other()
    {
        ScriptedClient korea = await Enter();
        ScriptedClient europe = korea.Restart();
        europe.ServerCode = "EUROPE";
        await europe.LogIn();
        Assert.NotEqual(korea.Uid, europe.Uid);
        // Offsets are in minutes: 9 hours times 60 make 540 for Korea, and Europe is at 0.
        Assert.Equal((540, 0), (korea.PlayerData.createdServerUtcOffsetMin, europe.PlayerData.createdServerUtcOffsetMin));
        Assert.Equal(
            ["KOREA", "EUROPE"],
            (await korea.Ask<GlobalAccountRequest, GlobalAccountResponse>("GlobalAccount", new()))
                .netDataGlobalAccount_List.Select(account => account.serverCode));
    }

    [Fact]
    public async Task The_computer_may_have_a_name_in_any_script()
    {
        // The name mixes Hangul with ASCII, and a successful Enter is the whole proof.
        await RestartServer(Options with { HostName = "홍길동-PC" });
        await Enter();
    }

    [Fact]
    public async Task Nobody_enters_with_the_identity_of_another()
    {
        ScriptedClient owner = await Enter();
        ScriptedClient thief = Connect();
        thief.Token = "guessed";
        await thief.LogIn();
        Assert.Equal(GameServerResult.ERROR_PlatformAuth, thief.Response.gameServerResult);

        // Whoever lost his platform identity keeps his game.
        ScriptedClient moved = owner.Restart();
        (moved.PlatformId, moved.Token) = (888, "new");
        // Platform id and token are both new, so the old uid can only be found through what
        // Restart carries over from the owner.
        await moved.LogIn();
        Assert.Equal(owner.Uid, moved.Uid);
    }

    [Fact]
    public async Task The_latest_log_in_ends_the_session_before()
    {
        ScriptedClient first = await Enter();
        await first.Restart().LogIn();
        // The first client learns that its session is over only when it next sends something.
        await first.Flush();
        Assert.Equal(GameServerResult.ERROR_Session, first.Response.gameServerResult);
    }

    [Fact]
    public async Task A_withdrawn_account_is_left_behind()
    {
        ScriptedClient client = await Enter();
        WithdrawalResponse answer = await client.Play<WithdrawalRequest, WithdrawalResponse>("Withdrawal", new() { playerUid = client.Uid });
        // The time must equal Now exactly, so the server has to take it from the clock of the
        // test.
        Assert.Equal((WithdrawalResponse.ResultType.Success, true, Now), (answer.resultType, answer.isWithdrawal, answer.withdrawalDateTime));
        ScriptedClient again = client.Restart();
        // The same person comes back to an empty account list, and his next log-in creates a
        // player with a new uid.
        Assert.Empty((await again.Ask<GlobalAccountRequest, GlobalAccountResponse>("GlobalAccount", new())).netDataGlobalAccount_List);
        await again.LogIn();
        Assert.NotEqual(client.Uid, again.Uid);
    }
}
