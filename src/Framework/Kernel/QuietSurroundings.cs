namespace ROzuredura;

/// <summary>For rules that only read something on a thread of their own. What they would say is said when it is read again.</summary>
internal sealed class QuietSurroundings(DateTime p_UtcNow) : IRulesSurroundings
{
    public DateTime UtcNow => p_UtcNow;
    public int Frame => 0;

    public void Log(LogLevel level, string text) { }

    public void Crash(string reason) { }
}
