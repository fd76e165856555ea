using System.Diagnostics;
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Tests.Rules;

namespace ROzuredura.Tests;

/// <summary>The whole client without a window, with a device clock that the test moves. It belongs to the thread of its test.</summary>
public sealed class GameHost : IDisposable
{
    public const double FrameSeconds = 1 / 60d;

    private static readonly TimeSpan MostPatience = TimeSpan.FromMinutes(2);

    private readonly DeviceClock _clock = new();
    private readonly GameClient _client;

    /// <param name="hasTitle">Without it the title scene is an empty one, and the test brings the player into the game.</param>
    public GameHost(Store? store = null, bool hasTitle = false)
    {
        _client = new GameClient(store ?? new Store(new TextFolder()), _clock);
        if (!hasTitle) Stage.Templates.Add($"Scene/{JKernel.JGameStarterSceneName}", static () => new("Title") { new EmptyTitle() });
        Stage.Log.Written += (kind, text) =>
        {
            Lines.Add(text);
            if (kind is LogKind.Error or LogKind.Exception) Errors.Add(text);
        };
    }

    public Stage Stage => _client.Stage;
    public PlayerData PlayerData => JPlayerDataManager.MyPlayerData;

    /// <summary>Every logged line, and those that tell of an error.</summary>
    public List<string> Lines { get; } = [];
    public List<string> Errors { get; } = [];

    /// <summary>
    /// While it is true the next frame does not come: hosts need real time
    /// for an answer, and none of the game's may pass meanwhile.
    /// </summary>
    public Func<bool> IsAnswerDue { get; set; } = static () => false;

    public DateTime DeviceUtcNow { get => _clock.UtcNow; set => _clock.UtcNow = value; }

    /// <summary>Runs until the title scene stands.</summary>
    public void Boot(IOwnServer? ownServer = null)
    {
        _client.Boot(ownServer);
        Until(() => Stage.SceneName == JKernel.JGameStarterSceneName);
    }

    /// <summary>Gives the client tables and a new player, as the start-up does with the server's answers.</summary>
    public void LogIn(Action<TableFixture>? tables = null)
    {
        var fixture = new TableFixture();
        foreach ((string id, Dictionary<string, string> words) in JSystemString.Instance.systemString_Dic) fixture.Text(id, words["English"]);
        tables?.Invoke(fixture);
        JTableManager.RootTable = fixture.Link();
        foreach (AssetSubTableItem row in JTableManager.RootTable.assetSubTableItem_Dic.Values) row.iconName = row.assetId;
        JTableManager.IsTableInitProcessDone = true;
        JTimer.Set_UtcFromServer(DeviceUtcNow, out _);
        JPlayerDataManager.MyPlayerData = PlayerData.Create(
            7, DeviceUtcNow, DeviceUtcNow, 0, 12345, JTableManager.RootTable, "1.0", "English", "KR", "KOREA", "Google")!;
        JWWW.IsLogInDone = true;
        JPlayerDataManager.IsPlayerDataInitProcessDone = true;
    }

    /// <summary>A screen over the battle.</summary>
    public void Open(WindowId p_WindowId)
    {
        CompGUIWindowManager.Create();
        Frame();
        CompGUIWindowManager.Instance!.Change_Window(p_WindowId, true);
        Frame();
    }

    public void Frame(double seconds = FrameSeconds)
    {
        for (long start = Stopwatch.GetTimestamp(); IsAnswerDue(); Thread.Sleep(1))
            if (Stopwatch.GetElapsedTime(start) > MostPatience) throw new TimeoutException("An answer never came.");
        _clock.UtcNow += TimeSpan.FromSeconds(seconds);
        Stage.Frame(seconds);
    }

    public void Frames(int count)
    {
        for (int i = 0; i < count; i++) Frame();
    }

    /// <summary>As many frames as fit into the time.</summary>
    public void Wait(double seconds)
    {
        for (double end = Stage.Time.Real + seconds; Stage.Time.Real < end;) Frame();
    }

    public void Until(Func<bool> condition, double mostSeconds = 30)
    {
        double end = Stage.Time.Real + mostSeconds;
        while (!condition())
        {
            Frame();
            if (Stage.Time.Real > end) throw new TimeoutException($"Not in {mostSeconds} s. Logged: {string.Join(Environment.NewLine, Errors)}");
        }
    }

    /// <summary>An active object by name, or by the names on the way to it: "JPopWindow/Confirm".</summary>
    public Node Find(string path) => FindIfAny(path) ?? throw new InvalidOperationException($"No active object {path}.");

    public Node? FindIfAny(string path)
    {
        string[] names = path.Split('/');
        Node? found = Stage.FindActive(names[0]);
        foreach (string name in names.Skip(1)) found = found == null ? null : FindActive(found, name);
        return found;
    }

    /// <summary>Presses and releases in the middle of the object, as a player would: what covers it gets the touch and fails the test.</summary>
    public void Click(string path)
    {
        Frame();
        Click(Find(path));
    }

    public void Click(Node node)
    {
        Vector2 point = node.CenterOnScreen();
        Stage.Input.Push(InputRecord.Moved(point));
        Stage.Input.Push(InputRecord.Pressed(point));
        Frame();
        Node? touched = Stage.Input.Events.Hovered;
        for (Node? above = touched; above != node; above = above.Parent)
            if (above == null) throw new InvalidOperationException($"{node} is covered by {touched?.ToString() ?? "nothing that can be touched"}.");
        Stage.Input.Push(InputRecord.Released(point));
        Frame();
    }

    /// <summary>From the middle of the object, in canvas units. Few frames make it a throw.</summary>
    public void Drag(string path, Vector2 way, int frames = 5)
    {
        Vector2 start = Find(path).CenterOnScreen(), end = start + way * Stage.Canvases.PixelsPerUnit;
        Stage.Input.Push(InputRecord.Pressed(start));
        Frame();
        for (int i = 1; i <= frames; i++)
        {
            Stage.Input.Push(InputRecord.Moved(Vector2.Lerp(start, end, i / (float)frames)));
            Frame();
        }
        Stage.Input.Push(InputRecord.Released(end));
        Frame();
    }

    public void Press(Key key)
    {
        Stage.Input.Push(InputRecord.KeyDown(key));
        Frame();
        Stage.Input.Push(InputRecord.KeyUp(key));
        Frame();
    }

    public string TextOf(string path) => Find(path).GetInChildren<Text>()!.text;

    public string[] TakeErrors()
    {
        string[] errors = [.. Errors];
        Errors.Clear();
        return errors;
    }

    public void Dispose() => _client.Dispose();

    private static Node? FindActive(Node parent, string name)
    {
        foreach (Node child in parent.Children)
        {
            if (!child.IsActive) continue;
            if (child.Name == name) return child;
            if (FindActive(child, name) is { } found) return found;
        }
        return null;
    }

    private sealed class EmptyTitle : Component
    {
        protected internal override void WhenCreated() => Stage.Current.Time.Scale = 1;
    }

    private sealed class DeviceClock : TimeProvider
    {
        public DateTime UtcNow { get; set; } = new(2026, 3, 2, 9, 0, 0, DateTimeKind.Utc);

        public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("Device", TimeSpan.FromHours(1), null, null);

        public override DateTimeOffset GetUtcNow() => UtcNow;
    }
}
