/*
 * Drives one long play of the game from a seed. Play makes a move, notes it and then looks for
 * faults, until the count is reached or a fault is found. Make_Move shares the moves out between
 * the hand, the wishes, the travels and the troubles, and adds restarts, waits and sleeps of its
 * own. The helpers share one OnlineGame and one Random, so an additional draw anywhere changes all
 * choices after it. A trouble has to be ended before the server or the game is replaced.
 */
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
    private readonly TouchWish _wish;
    private readonly TouchTravel _travel;
    private readonly string _language;
    private TouchWatch _watch = new();
    private Vector2 _window;
    /// <summary>
    /// 0 means nothing is left to do, 1 progress in the campaign, 2 a rich player. Stock sets it
    /// back to 0, so it happens once.
    /// </summary>
    private int _stock;

    /// <summary>
    /// Seed 1 gives progress in English, seed 2 a rich player in Korean, seed 3 a fresh player in
    /// English. Start comes last, as it uses the language, the window and the random source.
    /// </summary>
    public TouchPlayer(int p_Seed)
    {
        _random = new Random(p_Seed);
        _stock = p_Seed % 3;
        _language = p_Seed % 2 == 0 ? "Korean" : "English";
        _window = Choose(_windows);
        _hand = new TouchHand(_online, _random);
        _trouble = new TouchTrouble(_online, _random);
        _wish = new TouchWish(_online, _random);
        _travel = new TouchTravel(_online, _random);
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
                // The move runs before it is noted, so when it throws, its exception follows the
                // moves that came before it.
                Note($"{i}: {Make_Move(i)}");
                // Trimming waits for more than 2000 lines and then keeps 200, so the costly
                // removal at the front is rare.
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
        // End may have to start the server again, for which the online game must still be there.
        _trouble.End();
        _online.ServerErrors.Clear();
        _online.Dispose();
    }

    private string Make_Move(int p_Index)
    {
        if (Game.Stage.App.IsQuitting) return Restart("the game has ended");
        // Stock replaces the server, so it waits for a running battle and for a moment without a
        // request under way.
        if (_stock > 0 && CompBattleController.Instance is { IsPlaying: true } && !JWWW.IsBusy) return Stock();
        // With 400 moves this falls on 149 and 299.
        if (p_Index % MovesBetweenVisits == MovesBetweenVisits - 1 && CompBattleController.Instance != null)
            return Visit();
        // Of 200 draws 160 go to the hand and 24 to short waits. When its guard fails, a wish
        // becomes a long wait and a travel a short one.
        return _random.Next(200) switch
        {
            0 => Restart("the power fails"),
            1 => Resize(),
            < 6 => Disturb(),
            < 9 when TouchWish.IsPossible && _hand.CanTouch => Wish(),
            < 12 => Wait(_random.Next(20, 200)),
            < 16 when TouchTravel.IsPossible && _hand.CanTouch => _travel.Go(),
            < 40 => Wait(_random.NextDouble() * 4),
            _ => _hand.Move(),
        };
    }

    private string Visit()
    {
        string end = TouchVisit.Go_Home(_online, _trouble);
        // Thrown so that Play catches it and adds the moves and the log.
        if (end == TouchVisit.AtHome && _watch.Find_FaultAtHome() is { } fault) throw new InvalidOperationException(fault);
        return end;
    }

    private void Start()
    {
        _watch = new TouchWatch();
        _online.StartTitle(hasMain: true);
        // The game's own chances get their seed from the same source, so they follow p_Seed as
        // well.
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
        // The cheats run against a server for developers; the second call brings back the ordinary
        // one for the rest of the play.
        Serve(isForDevelopers: true);
        PlayerData player = JPlayerDataManager.MyPlayerData;
        if (_stock == 2) RichPlayer.Fill(player, JTimer.Get_UTCNow());
        else CheatActionItem_Campaign_StageSuccess.Run(player, JTimer.Get_UTCNow(), _random.Next(5, 60), 90);
        // Draws index 3 to 8, so the array needs at least nine entries.
        CheatActionItem_Character_Add.Run(player, JTimer.Get_UTCNow(), "", CharacterId.CommonDragonIdArray[_random.Next(3, 9)]);
        TouchVisit.Compare(_online);
        Serve(isForDevelopers: false);
        // Prepare sends guild requests, so it has to follow the last change of server.
        if (_stock == 2) _travel.Prepare();
        _stock = 0;
        return "comes far";
    }

    private void Serve(bool isForDevelopers)
    {
        // Without this, a server lost to a trouble would still count as lost after StartServer,
        // and a later End would start another one.
        _trouble.End();
        _online.KillServer();
        _online.IsForDevelopers = isForDevelopers;
        _online.StartServer();
    }

    private string Resize()
    {
        // The size is kept as well, so that a restart uses it again.
        Game.Stage.Display.Size = _window = Choose(_windows);
        return $"makes the window {_window}";
    }

    /// <summary>Something comes between, before the wish is granted, while it is or afterwards.</summary>
    private string Wish()
    {
        string wish = _wish.Make();
        // Up to four waits of less than 4 seconds; with none, the disturbance follows the wish at
        // once.
        for (int i = _random.Next(5); i > 0; i--)
        {
            Wait(_random.NextDouble() * 4);
            if (JPop.IsPopWindowShow) Game.Press(Key.Return);
        }
        return $"wishes for {wish}, and {Disturb()}";
    }

    private string Disturb()
    {
        // The cases are tried in order. Without a battle, draw 1 falls through to the sleep of one
        // to ten minutes.
        switch (_random.Next(8))
        {
            case 0:
                return _trouble.Begin();
            case 1 when CompBattleController.Instance != null:
                JKernel.ResetAll_WithoutAsking();
                return "begins again";
            case 2:
                Game.Stage.App.SetHidden(true);
                string time = Wait(_random.Next(120, 300));
                Game.Stage.App.SetHidden(false);
                return $"{time} with the window minimised";
            case 3: // until shortly before a full hour, at which a day or an offer may end
                // Counted from midnight today: at 10:15, with draws of 5 and 20, the device wakes
                // at 04:59:40 tomorrow, after 18:44:40.
                return Sleep(Game.DeviceUtcNow.Date.AddHours(24 + _random.Next(24)).AddSeconds(-_random.Next(30)) - Game.DeviceUtcNow);
            case < 6:
                return Sleep(TimeSpan.FromSeconds(_random.Next(60, 600)));
            default:
                // The exponent is drawn evenly, so seconds are as likely as hours. The range goes
                // from 1 second to about 316,000, or 3.7 days.
                return Sleep(TimeSpan.FromSeconds(Math.Pow(10, _random.NextDouble() * 5.5)));
        }
    }

    /// <summary>As the window tells it: the device is awake again, and nobody had said that it slept.</summary>
    private string Sleep(TimeSpan p_Time)
    {
        App app = Game.Stage.App;
        app.SetPaused(false); // what came before was no sleep
        // The clock is shown right before and right after the jump, so that exactly p_Time lies
        // between the two.
        app.SeeClock(Game.DeviceUtcNow);
        Game.DeviceUtcNow += p_Time;
        app.SeeClock(Game.DeviceUtcNow);
        Game.Frame();
        return $"sleeps for {p_Time}";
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
        // Find leaves the errors in the list, so those that came during a trouble are still
        // examined once it is over.
        if (!_trouble.IsOn && _online.ServerErrors.Find(error => !_trouble.Explains(error)) is { } serverError) return $"The server: {serverError}";
        if (JPlayerDataManager.IsPlayerDataInitProcessDone && Find_Debt() is { } debt) return $"{debt.Count} {debt.assetId}";
        // A TimeoutException from here reaches Play, which reports it as a fault. A trouble
        // doubles the time allowed.
        if (!Can_GoOn()) Game.Until(Can_GoOn, mostSeconds: _trouble.IsOn ? 120 : 60);
        return _watch.Find_Fault(Game);
    }

    private static AssetCountable? Find_Debt() =>
        JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_AssetList_IncludeSubClass<AssetCountable>().Find(static asset => asset.Count < 0);

    /// <summary>The title waits for its server, however long that takes.</summary>
    private bool Can_GoOn()
    {
        if (Game.Stage.SceneName == JKernel.JGameStarterSceneName) _trouble.End();
        return (_hand.CanTouch && (Game.Stage.Time.Scale > 0 || Is_Asked)) || Game.Stage.App.IsQuitting;
    }

    /// <summary>Time may stand still only for who is to decide something.</summary>
    private static bool Is_Asked => JPop.IsPopWindowShow || JPop.IsPopInputShow || CompGUIPop.IsActivePop;

    private void Note(string p_Move)
    {
        if (_moves.Count == LastMoves) _moves.Dequeue();
        _moves.Enqueue(p_Move);
        // The move also goes into the game's log, where it marks which lines belong to which move.
        Game.Lines.Add($"=== {p_Move}");
    }

    /// <summary>
    /// Play calls this as soon as a fault is known, before another move, so scene, speed and locks
    /// are those of the fault.
    /// </summary>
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
