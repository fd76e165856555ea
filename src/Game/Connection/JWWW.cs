namespace ROzuredura;

/// <summary>The client of the game server.</summary>
public sealed partial class JWWW : JCoreSingleton<JWWW>
{
    private readonly HashSet<string> _waitingGameServerResponse_HashSet = [];
    private bool _isLogInDone, _isBusy, _isStoppedOnServerClosed;

    [Template("JWWW_Prefab")]
    private static Node Template() => new("JWWW") { new JWWW() };

    protected override void OnCreated() { }

    public static bool IsLogInDone { get => Instance._isLogInDone; internal set => Instance._isLogInDone = value; }

    /// <summary>A request is queued or under way.</summary>
    public static bool IsBusy { get => Instance._isBusy; internal set => Instance._isBusy = value; }

    /// <summary>The game server is closed and the client no longer talks to it.</summary>
    public static bool IsStoppedOnServerClosed { get => Instance._isStoppedOnServerClosed; internal set => Instance._isStoppedOnServerClosed = value; }

    /// <summary>Actions are in flight: game play waits.</summary>
    public static bool IsWaitingGameServerResponse => Instance._waitingGameServerResponse_HashSet.Count > 0;

    internal static void Set_Waiting(string p_Key, bool p_IsWaiting)
    {
        if (p_IsWaiting) Instance._waitingGameServerResponse_HashSet.Add(p_Key);
        else Instance._waitingGameServerResponse_HashSet.Remove(p_Key);
    }
}
