/*
 * Plays a game client against its server and checks what survives when either of them is killed
 * and started again. The constructor starts the game and enters, so a test begins with a player
 * who is logged in. Tests play with Hatch, send with Online.Flush or a RefreshAction request, and
 * read the outcome from HatchCount and the Uid. A restart runs in the order KillGame, StartGame,
 * Enter. Errors that a test provokes on the client are collected with Game.TakeErrors.
 */
using System.Reflection;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Connection;

public sealed class SessionTests : OnlineTest
{
    public SessionTests()
    {
        Online.StartGame();
        Online.Enter();
    }

    [Fact]
    public void What_was_played_is_there_at_the_next_start()
    {
        Hatch();
        Online.Flush();
        Assert.Empty(Actions.actionItemResult_List);
        long uid = JWWW.Instance.Uid;

        Online.KillGame();
        Online.StartGame();
        // The uid is compared before Enter as well, because it has to be known from the start
        // alone and not only after the server was asked.
        Assert.Equal(uid, JWWW.Instance.Uid);
        Online.Enter();
        Assert.Equal((uid, 1L), (JWWW.Instance.Uid, HatchCount));
    }

    [Fact]
    public void A_server_that_comes_back_knows_who_is_playing()
    {
        Online.KillServer();
        Hatch();
        bool isDone = false;
        _ = new JWWW.RequestExecutor_RefreshAction(null, _ => isDone = true);
        // Waiting for the first error proves that the request has failed at least once before the
        // server returns. The callback can then only come from a later attempt.
        Online.Until(() => Game.Errors.Count > 0);
        Online.StartServer();
        Online.Until(() => isDone);
        Assert.Empty(Actions.actionItemResult_List);
        Game.TakeErrors();
    }

    [Fact]
    public void Actions_that_no_server_took_arrive_at_the_next_start()
    {
        Online.Flush();
        Online.KillServer();
        Hatch();
        _ = new JWWW.RequestExecutor_RefreshAction();
        Online.Until(() => Game.Errors.Count > 0);
        Game.TakeErrors();

        Online.KillGame();
        Online.StartServer();
        Online.StartGame();
        Online.Enter();
        // The server was down when Hatch ran, so a count of 1 can only come from what the killed
        // game had left behind.
        Assert.Equal(1, HatchCount);
    }

    [Fact]
    public void An_earlier_answer_leaves_what_a_later_request_has_saved()
    {
        Hatch();
        Wire.Refuse();
        bool isDelivered = false;
        // Two requests overlap, and two connections are broken on the way. The game is killed as
        // soon as the first callback arrives. A final count of 2 shows that the first answer did
        // not remove the second hatch from what the later request had saved.
        _ = new JWWW.RequestExecutor_RefreshAction(null, _ => isDelivered = true, JWWW.Delivery_Option());
        Game.Wait(1);
        Hatch();
        Wire.Refuse();
        _ = new JWWW.RequestExecutor_RefreshAction();
        Online.Until(() => isDelivered);
        Game.TakeErrors();

        Online.KillGame();
        Online.StartGame();
        Online.Enter();
        Assert.Equal(2, HatchCount);
    }

    [Fact]
    public void A_clock_that_was_put_back_while_the_game_rested_refuses_nothing()
    {
        Hatch();
        Game.Stage.App.SetPaused(true);
        // If the first hatch happened at 12:00, the device now reads 03:00, so the next action
        // carries an earlier time than the one before it. It must still count, both before and
        // after a flush.
        Game.DeviceUtcNow -= TimeSpan.FromHours(9);
        Game.Stage.App.SetPaused(false);
        Game.Frame();
        Hatch();
        Assert.Equal(2, HatchCount);
        Online.Flush();
        Hatch();
        Assert.Equal(3, HatchCount);
    }

    /// <summary>The last flush before the end waits for no answer, so that its actions are sent again.</summary>
    [Fact]
    public void Actions_that_arrive_twice_count_once()
    {
        Hatch();
        _ = new JWWW.RequestExecutor_RefreshAction(null, null, JWWW.Option(OptionType.Wait_Response, false, OptionType.Request_ServerAction, false));
        Game.Frame();
        // The file still holds the sent actions because nothing waited for the answer. The restart
        // therefore sends them a second time, and counting both would give 2.
        Assert.True(PersistentDataPath.FileExists(JWWW.SendActionRequest_Filename));
        Online.KillGame();
        Online.StartGame();
        Online.Enter();
        Assert.Equal(1, HatchCount);
    }

    [Fact]
    public void A_damaged_account_in_the_store_counts_as_missing_and_is_found_again()
    {
        long uid = JWWW.Instance.Uid;
        Stage.Current.Store.SetString(EncodeUtil.Hash("uid"), "damaged");
        Online.KillGame();
        Online.StartGame();
        Game.TakeErrors();
        Assert.Equal((-1, false), (JWWW.Instance.Uid, JWWW.Instance.IsSavedUid_InPlayerPrefs_OnGameInit));
        Online.Enter();
        Assert.Equal(uid, JWWW.Instance.Uid);
    }

    [Fact]
    public void Others_keep_their_names_until_a_new_language_is_spoken()
    {
        List<byte[]> known = Ask_Rankers();
        ROzureduraConfig.Set_Language("Korean");
        Assert.Equal(known, Ask_Rankers());

        List<byte[]> Ask_Rankers()
        {
            GetCampaignRankerResponse? response = null;
            _ = new JWWW.RequestExecutor_GetCampaignRanker(new() { worldId = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().CurrentWorldId, endIndex = 20 }, answer => response = answer);
            Online.Until(() => response != null);
            // Without this, two empty lists would compare as equal and the test would prove
            // nothing.
            Assert.NotEmpty(response!.campaignRankerXmlString_List);
            return response.campaignRankerXmlString_List;
        }
    }

    [Fact]
    public void A_new_version_drops_the_actions_of_the_old_one_and_keeps_its_own()
    {
        PersistentDataPath.Save_Text(JWWW.SendActionRequest_Filename, "old", false);
        // The older version has to be in the store before the restart, since the start is what
        // compares it and drops the file.
        Stage.Current.Store.SetString("ClientVersion", "0.9.0");
        Online.KillGame();
        Online.StartGame();
        Assert.False(PersistentDataPath.FileExists(JWWW.SendActionRequest_Filename));

        PersistentDataPath.Save_Text(JWWW.SendActionRequest_Filename, "own", false);
        JWWW former = JWWW.Instance;
        JKernel.ResetAll();
        // The old instance may still be there just after the reset, so the wait also demands a
        // different one.
        Online.Until(() => !JWWW.IsNull && JWWW.Instance != former);
        Assert.True(PersistentDataPath.FileExists(JWWW.SendActionRequest_Filename));
    }

    [Fact]
    public void Every_page_answers()
    {
        Type[] executors = [.. typeof(JWWW).GetNestedTypes().Where(static type => type.Name.StartsWith("RequestExecutor_", StringComparison.Ordinal))];
        // The fixed count makes the test fail when an executor is added or loses its prefix,
        // instead of passing over it silently.
        Assert.Equal(27, executors.Length);
        foreach (Type executor in executors)
        {
            bool isAnswered = false;
            Action<object> answered = _ => isAnswered = true;
            ParameterInfo[] inputs = executor.GetConstructors().Single().GetParameters();
            // Only the callback gets a value: the lambda is bound to the exact delegate type that
            // the parameter declares. The other inputs are null, which reflection turns into the
            // default for value types. Single demands exactly one public constructor.
            executor.GetConstructors().Single().Invoke([.. inputs.Select(input =>
                input.Name == "p_Callback" ? Delegate.CreateDelegate(input.ParameterType, answered.Target, answered.Method) : null)]);
            Online.Until(() => isAnswered, mostSeconds: 5);
        }
        Online.ServerErrors.Clear();
    }
}
