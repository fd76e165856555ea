using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Play;

/// <summary>
/// Plays the whole game with a real game server by touches, keys and patience, as a restless human would.
/// What no human should meet ends the play.
/// </summary>
public sealed class TouchPlayer : IDisposable
{
    private const int LastMoves = 40, LastLines = 200, MovesBetweenVisits = 150;

    private static readonly Vector2[] _windows = [new(540, 960), new(720, 1280), new(480, 1000), new(1280, 800), new(900, 900)];

    private readonly OnlineGame _online = new();
    private readonly Random _random;
    private readonly Queue<string> _moves = new();
    private readonly TouchHand _hand;
    private readonly TouchTrouble _trouble;
    private readonly string _language;
    private Vector2 _window;
    private int _stock;

    public TouchPlayer(int p_Seed)
    {
        _random = new Random(p_Seed);
        _stock = p_Seed % 3;
        _language = p_Seed % 2 == 0 ? "Korean" : "English";
        _window = Choose(_windows);
        _hand = new TouchHand(_online, _random);
        _trouble = new TouchTrouble(_online, _random);
        Start();
    }

    private GameHost Game => _online.Game;

    /// <summary>How often each object was touched.</summary>
    public IReadOnlyDictionary<string, int> Touched => _hand.Touched;

    /// <returns>The first fault and the moves before it; none when all went well.</returns>
    public string? Play(int p_Count)
    {
        for (int i = 0; i < p_Count; i++)
        {
            try
            {
                Note($"{i}: {Make_Move(i)}");
                if (Game.Lines.Count > 10 * LastLines) Game.Lines.RemoveRange(0, Game.Lines.Count - LastLines);
                if (Find_Fault() is { } fault) return Tell(fault);
            }
            catch (Exception error) when (error is TimeoutException or InvalidOperationException or NullReferenceException)
            {
                return Tell(error.ToString());
            }
        }
        return null;
    }

    public void Dispose()
    {
        _trouble.End();
        _online.ServerErrors.Clear();
        _online.Dispose();
    }

    private string Make_Move(int p_Index)
    {
        if (Game.Stage.App.IsQuitting) return Restart("the game has ended");
        if (_stock > 0 && CompBattleController.Instance is { IsPlaying: true } && !JWWW.IsBusy) return Stock();
        if (p_Index % MovesBetweenVisits == MovesBetweenVisits - 1 && CompBattleController.Instance != null)
            return TouchVisit.Go_Home(_online, _trouble);
        return _random.Next(200) switch
        {
            0 => Restart("the power fails"),
            1 => _trouble.Begin(),
            2 => Resize(),
            < 8 => Leave(),
            < 12 => Wait(_random.Next(20, 200)),
            < 40 => Wait(_random.NextDouble() * 4),
            _ => _hand.Move(),
        };
    }

    private void Start()
    {
        _online.StartTitle(hasMain: true);
        Game.Stage.Random = new Random(_random.Next());
        Game.Stage.Log.OnlyErrors = false;
        ROzureduraConfig.Set_Language(_language);
        Game.Stage.Display.Size = _window;
    }

    private string Restart(string p_Reason)
    {
        _trouble.End();
        _online.KillGame();
        Start();
        return $"starts again, as {p_Reason}";
    }

    /// <summary>Some players have come far already.</summary>
    private string Stock()
    {
        Serve(isForDevelopers: true);
        PlayerData player = JPlayerDataManager.MyPlayerData;
        if (_stock == 2) RichPlayer.Fill(player, JTimer.Get_UTCNow());
        else CheatActionItem_Campaign_StageSuccess.Run(player, JTimer.Get_UTCNow(), _random.Next(5, 60), 90);
        CheatActionItem_Character_Add.Run(player, JTimer.Get_UTCNow(), "", CharacterId.CommonDragonIdArray[_random.Next(3, 9)]);
        TouchVisit.Compare(_online);
        Serve(isForDevelopers: false);
        _stock = 0;
        return "comes far";
    }

    private void Serve(bool isForDevelopers)
    {
        _trouble.End();
        _online.KillServer();
        _online.IsForDevelopers = isForDevelopers;
        _online.StartServer();
    }

    private string Resize()
    {
        Game.Stage.Display.Size = _window = Choose(_windows);
        return $"makes the window {_window}";
    }

    private string Leave()
    {
        TimeSpan time = TimeSpan.FromSeconds(Math.Pow(10, _random.NextDouble() * 5.5));
        Game.Stage.App.SetPaused(true);
        Game.DeviceUtcNow += time;
        Game.Stage.App.SetPaused(false);
        Game.Frame();
        return $"is away for {time}";
    }

    /// <summary>Long times pass in long frames, as on a machine that is busy.</summary>
    private string Wait(double p_Seconds)
    {
        double frame = p_Seconds > 5 ? 0.08 : GameHost.FrameSeconds;
        for (double end = Game.Stage.Time.Real + p_Seconds; Game.Stage.Time.Real < end;) Game.Frame(frame);
        return $"waits {p_Seconds:0.0} s";
    }

    private string? Find_Fault()
    {
        string[] errors = [.. Game.TakeErrors().Where(error => !_trouble.Explains(error))];
        if (errors.Length > 0) return string.Join('\n', errors);
        if (!_trouble.IsOn && _online.ServerErrors.Find(error => !_trouble.Explains(error)) is { } serverError) return $"The server: {serverError}";
        if (JPlayerDataManager.IsPlayerDataInitProcessDone && Find_Debt() is { } debt) return $"{debt.Count} {debt.assetId}";
        if (!Can_GoOn()) Game.Until(Can_GoOn, mostSeconds: 120);
        return null;
    }

    private static AssetCountable? Find_Debt() =>
        JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_AssetList_IncludeSubClass<AssetCountable>().Find(static asset => asset.Count < 0);

    /// <summary>The title waits for its server, however long that takes.</summary>
    private bool Can_GoOn()
    {
        if (Game.Stage.SceneName == JKernel.JGameStarterSceneName) _trouble.End();
        return _hand.CanTouch || Game.Stage.App.IsQuitting;
    }

    private void Note(string p_Move)
    {
        if (_moves.Count == LastMoves) _moves.Dequeue();
        _moves.Enqueue(p_Move);
        Game.Lines.Add($"=== {p_Move}");
    }

    private string Tell(string p_Fault) => $"""
        {string.Join('\n', _moves)}
        {string.Join('\n', Game.Lines.TakeLast(LastLines))}
        Scene {Game.Stage.SceneName}, battle {CompBattleController.Instance?.StageStatus}, speed {Game.Stage.Time.Scale}
        Asks the server: {JWWW.IsBusy}, loading: {JPop.IsPopLoadingShow}, waiting: {JPop.IsPopWaitingShow}
        Touches are held back by: {string.Join(", ", JTouchInput.DisallowUIInput.Labels)}
        In the middle lies {Game.Stage.Canvases.Pick(_window / 2)}
        {p_Fault}
        """;

    private T Choose<T>(T[] p_Choices) => p_Choices[_random.Next(p_Choices.Length)];
}
