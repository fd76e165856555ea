using ROzuredura.Client;
using ROzuredura.Engine;
using ROzuredura.Engine.Effects;
using ROzuredura.Server;
using ROzuredura.Tests.Engine.Effects;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// A new player who opens eggs, brings equal dragons together and looks into the menu now and then. Everything is painted, sculpted and
/// drawn as on a screen, for a graphics card that does nothing.
/// </summary>
internal sealed class FirstEvening : IDisposable
{
    public const double FrameSeconds = 1 / 60d;

    private static readonly WindowId[] _windows =
    [
        WindowId.UncommonDragonManage, WindowId.GoddessLevel, WindowId.Shop, WindowId.CommonDragonManage, WindowId.Lab0, WindowId.GoddessCloth,
        WindowId.ArtifactManage, WindowId.Extraction, WindowId.Search, WindowId.Journey, WindowId.SecretMarket, WindowId.FriendlyPVP,
        WindowId.RankingPVP, WindowId.GuildJoin, WindowId.WorldBoss, WindowId.BossAttributeSelect, WindowId.Lab1, WindowId.DealBoss,
    ];

    private readonly Clock _clock = new();
    private readonly GameClient _client;
    private readonly OwnServer? _server;
    private int _frames;

    /// <param name="isNewcomer">If not, he has a bit of everything and a team of grown dragons, and no server: nobody may touch his screens.</param>
    public FirstEvening(bool isNewcomer = true)
    {
        SystemMemory.ReturnLargeBlocks();
        _client = new(new Store(new TextFolder()), _clock);
        _client.Stage.Random = new Random(7);
        _client.Stage.DrawingDue += () => Renderer.Draw(_client.Stage);
        _client.Boot();
        CompBattleController_Campaign.Expect_LastGround();
        // As long as the logos are seen: the place is painted meanwhile.
        for (int i = 0; i < 180; i++)
        {
            Frame();
            Thread.Sleep(TimeSpan.FromSeconds(FrameSeconds));
        }
        _client.Stage.LoadScene(JKernel.EmptyScene);
        if (isNewcomer)
        {
            _server = new(_clock);
            _server.LogIn(() =>
            {
                Await_Answers();
                Frame();
            });
        }
        else
        {
            RichPlayer.LogIn(GameContent.Load("English"));
        }
        _client.Stage.LoadScene(JGameStarter.JGameMainSceneName);
        _frames = 0;
    }

    public Stage Stage => _client.Stage;
    public DisplayRenderer Renderer { get; } = new(new SilentGpu());

    public void Frame()
    {
        _clock.Now += TimeSpan.FromSeconds(FrameSeconds);
        _client.Stage.Frame(FrameSeconds);
        _frames++;
    }

    /// <summary>A screen with a ranking stops the battle until it has it. None of the game's time passes meanwhile.</summary>
    public void Await_Answers()
    {
        while (Stage.OpenCalls > 0) Thread.Sleep(1);
    }

    /// <summary>What his fingers do before the next frame.</summary>
    public void Touch()
    {
        if (_frames % 30 != 0 || CompBattleController.Instance is not { IsPlaying: true } battle) return;
        JPop.PopTalkingSceneClose();
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        if (_frames % 1200 == 0) windows.Change_Window(_windows[_frames / 1200 % _windows.Length], true);
        else if (windows.IsShow) windows.Close_Window();
        battle.Node.Get<CompBattleEggSpawn>()!.Try_Add_CommonDragon(true);
        CompActor[]? pair = CompActor.enabledCompActor_Dic.Values
            .Where(static actor => actor is { AliveStatus: AliveStatus.Alive, PartyMember: { isUser: true, subTableItem.characterType: CharacterType.Common } })
            .GroupBy(static actor => actor.PartyMember!.characterId).FirstOrDefault(static kind => kind.Count() > 1)?.Take(2).ToArray();
        if (pair != null) battle.Invoke_OnCompActorOverlapedByDrag(pair[0].compActorUid, pair[1].compActorUid);
    }

    public void Dispose()
    {
        Renderer.Dispose();
        _client.Dispose();
        _server?.Dispose();
    }

    /// <summary>Eggs come back by the clock, so it runs with the game.</summary>
    private sealed class Clock : TimeProvider
    {
        public DateTime Now { get; set; } = new(2026, 3, 2, 19, 0, 0, DateTimeKind.Utc);

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
