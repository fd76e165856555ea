using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;

namespace ROzuredura.Engine;

/// <summary>The program and the device it runs on.</summary>
public sealed class App
{
    /// <summary>Longer than any frame takes, shorter than any nap.</summary>
    private static readonly TimeSpan _longestStutter = TimeSpan.FromSeconds(10);

    private readonly Stage _stage;
    private bool _hasReported, _wasAskedToClose;
    private DateTime _lastSeenClock;

    internal App(Stage stage) => _stage = stage;

    /// <summary>True when the device falls asleep, false when it is awake again, and once right after the launch.</summary>
    public event Action<bool>? Paused;

    /// <summary>True when the window is minimised, false when it is back. The game goes on meanwhile, unseen.</summary>
    public event Action<bool>? Hidden;

    /// <summary>
    /// Somebody closes the window. Who listens calls <see cref="Quit"/> when
    /// all is put away; without a listener the program just ends.
    /// </summary>
    public event Action? CloseAsked;

    public event Action? Quitting;

    public bool IsPaused { get; private set; }
    public bool IsHidden { get; private set; }

    /// <summary>How long ago a pause began that is only being reported now.</summary>
    public TimeSpan PauseDelay { get; private set; }

    public bool IsQuitting { get; private set; }

    /// <summary>What the window offers. Without one, links lead nowhere and the clipboard is this program's own.</summary>
    public IDesktop Desktop { get; set; } = new NoDesktop();

    /// <summary>Left, lower edge, width and height in pixels. A desktop window has no notch.</summary>
    public Vector4 SafeArea => new(0, 0, _stage.Display.Size.X, _stage.Display.Size.Y);

    public string Clipboard { get => Desktop.Clipboard; set => Desktop.Clipboard = value; }

    /// <summary>Developer tools and their short cuts are on. Tests and tools set it before anything runs.</summary>
    public bool IsEditor { get; set; }

    public string DeviceName => Environment.MachineName;

    public string DeviceModel => $"{RuntimeInformation.OSDescription} {RuntimeInformation.OSArchitecture}";

    /// <summary>The name of the device's language in English, such as "Korean"; Chinese says which script.</summary>
    public string SystemLanguage => SystemLanguages.NameOf(CultureInfo.CurrentUICulture);

    public static bool IsLanguage(string name) => SystemLanguages.IsKnown(name);

    /// <summary>Opens a page or a letter in the program that the player uses for it.</summary>
    public void OpenUrl(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && uri.Scheme is "http" or "https" or "mailto") Desktop.Open(uri);
        else _stage.Log.Warning($"Not a link that can be opened: {address}");
    }

    /// <summary>A desktop has nothing that shakes; a device that has listens.</summary>
    public event Action? Vibrated;

    public bool CanVibrate => Vibrated != null;

    public void Vibrate() => Vibrated?.Invoke();

    public void SetResolution(int width, int height) => Desktop.Resize(width, height);

    /// <summary>For faults that leave the game no way to say so itself: a message of the system, then the end.</summary>
    public void Fail(string reason)
    {
        _stage.Log.Error(reason);
        Desktop.ShowError(reason);
        Quit();
    }

    /// <summary>The program ends after this frame.</summary>
    public void Quit() => IsQuitting = true;

    /// <summary>Called by the window. Whoever asks twice has waited long enough.</summary>
    public void AskToClose()
    {
        if (_wasAskedToClose || CloseAsked is not { } handlers)
        {
            Quit();
            return;
        }
        _wasAskedToClose = true;
        Guard(handlers);
    }

    /// <summary>Called by the window.</summary>
    public void SetHidden(bool hidden)
    {
        if (IsHidden == hidden) return;
        IsHidden = hidden;
        Tell(Hidden, hidden);
    }

    public void SetPaused(bool paused)
    {
        _lastSeenClock = default;
        if (IsPaused == paused) return;
        IsPaused = paused;
        Tell(Paused, paused);
    }

    /// <summary>Called by the window in every frame. A device that slept since the last one has paused the program, though nobody said so.</summary>
    /// <returns>Whether it did.</returns>
    public bool SeeClock(DateTime utcNow)
    {
        bool hasSlept = _lastSeenClock != default && utcNow - _lastSeenClock > _longestStutter;
        if (hasSlept)
        {
            PauseDelay = utcNow - _lastSeenClock;
            SetPaused(true);
            PauseDelay = TimeSpan.Zero;
            SetPaused(false);
        }
        _lastSeenClock = utcNow;
        return hasSlept;
    }

    internal void BeginFrame()
    {
        if (_hasReported) return;
        _hasReported = true;
        if (!IsPaused) Tell(Paused, false);
    }

    internal void EndFrame()
    {
        if (!IsQuitting || Quitting is not { } quitting) return;
        Quitting = null;
        foreach (Action handler in quitting.GetInvocationList().Cast<Action>()) Guard(handler);
    }

    private void Tell(Action<bool>? handlers, bool isSo)
    {
        foreach (Action<bool> handler in handlers?.GetInvocationList().Cast<Action<bool>>() ?? []) Guard(() => handler(isSo));
    }

    private void Guard(Action call)
    {
        try
        {
            call();
        }
        catch (Exception exception)
        {
            _stage.Log.Exception(nameof(App), exception);
        }
    }
}
