namespace ROzuredura.Server;

/// <summary>What the rules see of the server. Time stands still while a request is answered.</summary>
internal sealed class ServerSurroundings(TimeProvider p_Clock, Action<string> p_LogError) : IRulesSurroundings
{
    public DateTime UtcNow { get; private set; }

    /// <summary>By how much the time of the request is later than the machine's.</summary>
    public long MinutesAhead
    {
        get;
        set
        {
            UtcNow += TimeSpan.FromMinutes(value - field);
            field = value;
        }
    }

    public int Frame { get; private set; }

    /// <summary>Errors of the request that is being answered; they travel back with the answer.</summary>
    public List<string> Errors { get; } = [];

    public void Begin_Request()
    {
        MinutesAhead = 0;
        UtcNow = p_Clock.GetUtcNow().UtcDateTime;
        Frame++;
        Errors.Clear();
    }

    public void Log(LogLevel level, string text)
    {
        if (level != LogLevel.Error) return;
        Errors.Add(text);
        p_LogError(text);
    }

    public void Crash(string reason) => throw new InvalidOperationException($"The rules gave up. {reason}");
}
