using System.Globalization;

namespace ROzuredura;

/// <summary>
/// One run of the rules: its clock, its log and the home of everything the
/// rules call static. Client, server and each test have their own.
/// </summary>
public sealed class RulesHost(IRulesSurroundings surroundings)
{
    [ThreadStatic] private static RulesHost? _current;

    private object?[] _statics = new object?[256];

    public static RulesHost Current =>
        _current ?? throw new InvalidOperationException(
            "This thread runs no rules: enter a RulesHost first, and never call the rules from a worker thread.");

    public IRulesSurroundings Surroundings { get; } = surroundings;

    /// <summary>
    /// Makes this host the current one of the thread until the result is disposed.
    /// Meanwhile the language of the machine changes no text and no number.
    /// </summary>
    public Entered Enter()
    {
        var entered = new Entered(_current, CultureInfo.CurrentCulture);
        _current = this;
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        return entered;
    }

    internal ref object? Slot(int index)
    {
        if (index >= _statics.Length) Array.Resize(ref _statics, Math.Max(index + 1, _statics.Length * 2));
        return ref _statics[index];
    }

    public readonly struct Entered : IDisposable
    {
        private readonly RulesHost? _previous;
        private readonly CultureInfo _previousCulture;

        internal Entered(RulesHost? previous, CultureInfo previousCulture)
        {
            _previous = previous;
            _previousCulture = previousCulture;
        }

        public void Dispose()
        {
            _current = _previous;
            CultureInfo.CurrentCulture = _previousCulture;
        }
    }
}
