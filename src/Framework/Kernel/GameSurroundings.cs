namespace ROzuredura;

/// <summary>Lets the rules run inside the client: on its clock, its frames and its log.</summary>
public sealed class GameSurroundings(Stage p_Stage, TimeProvider p_DeviceClock) : IRulesSurroundings
{
    public static GameSurroundings Current => (GameSurroundings)RulesHost.Current.Surroundings;

    /// <summary>None when somebody else runs the game server.</summary>
    public IOwnServer? OwnServer { get; internal set; }

    /// <summary>What the player's device says; in a late report of a pause, what it said when that began. Rules go by <see cref="UtcNow"/>.</summary>
    public DateTime DeviceUtcNow => p_DeviceClock.GetUtcNow().UtcDateTime - p_Stage.App.PauseDelay;

    public DateTime DeviceLocalNow => p_DeviceClock.GetLocalNow().DateTime - p_Stage.App.PauseDelay;

    public TimeSpan DeviceUtcOffset => p_DeviceClock.LocalTimeZone.BaseUtcOffset;

    public DateTime UtcNow => JTimer.IsNull ? DeviceUtcNow : JTimer.Get_UTCNow();

    public int Frame => p_Stage.Time.Frame;

    public bool IsEditor => p_Stage.App.IsEditor;

    public void Log(LogLevel level, string text)
    {
        if (level == LogLevel.Error) p_Stage.Log.Error(text);
        else if (level == LogLevel.Warning) p_Stage.Log.Warning(text);
        else p_Stage.Log.Info(text);
    }

    public void Crash(string reason)
    {
        p_Stage.Time.Scale = 0;
        JKernel.GameCrash(reason);
    }
}
