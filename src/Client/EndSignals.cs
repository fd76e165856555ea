using System.Runtime.InteropServices;
using ROzuredura.Engine;

namespace ROzuredura.Client;

/// <summary>A log-out, a shutdown or Ctrl+C ends the game as the cross of its window does, so that nothing played is lost.</summary>
internal sealed class EndSignals : IDisposable
{
    private readonly PosixSignalRegistration[] _signals;
    private readonly Stage _stage;
    private volatile bool _isAsked, _isHeld;

    public EndSignals(Stage stage)
    {
        _stage = stage;
        _signals = Array.ConvertAll(
            [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP],
            signal => PosixSignalRegistration.Create(signal, Ask));
        if (OperatingSystem.IsWindows() && Environment.Is64BitProcess) SessionEnd.Listen(Hold);
        stage.InputDue += Close;
    }

    public void Dispose()
    {
        _stage.InputDue -= Close;
        if (_isHeld) return; // Windows would wait for Ask.
        foreach (PosixSignalRegistration signal in _signals) signal.Dispose();
    }

    /// <summary>On a thread of the system. Unless it was Ctrl+C, Windows ends the program as soon as this returns.</summary>
    private void Ask(PosixSignalContext context)
    {
        context.Cancel = true;
        if (OperatingSystem.IsWindows() && context.Signal != PosixSignal.SIGINT) Hold();
        else _isAsked = true;
    }

    /// <summary>Until the program has ended. A second call would hurry the game.</summary>
    private void Hold()
    {
        if (!_isHeld) _isAsked = _isHeld = true;
        Thread.Sleep(Timeout.Infinite);
    }

    private void Close()
    {
        if (!_isAsked) return;
        _isAsked = false;
        _stage.App.AskToClose();
    }
}
