/*
 * Keeps the player state, a done flag and the listeners waiting for that flag. Turning the flag on
 * calls the listeners at once, so the state should be set before it.
 */
namespace ROzuredura;

/// <summary>Holds the one player state of this client.</summary>
public static class JPlayerDataManager
{
    private static readonly HostStatic<PlayerData?> _myPlayerData = new(static () => null);
    private static readonly HostStatic<bool> _isGetPlayerDataDone = new(static () => false);
    private static readonly HostStatic<Action?> _onPlayerDataInitialized = new(static () => null);

    public static event Action OnPlayerDataInitialized
    {
        // Subscribing when the flag is already on calls nothing.
        add => _onPlayerDataInitialized.Value += value;
        remove => _onPlayerDataInitialized.Value -= value;
    }

    /// <summary>The loaded state. Ask <see cref="IsLoadedMyPlayerData"/> where it may be missing.</summary>
    public static PlayerData MyPlayerData
    {
        get => _myPlayerData.Value!;
        set => _myPlayerData.Value = value;
    }

    public static bool IsNull => _myPlayerData.Value == null;
    public static bool IsLoadedMyPlayerData => !IsNull;

    public static bool IsPlayerDataInitProcessDone
    {
        get => _isGetPlayerDataDone.Value;
        set
        {
            // Compared before the flag is overwritten: setting true twice calls the listeners
            // once, but going back to false and then true calls them again.
            bool turnsDone = value && !_isGetPlayerDataDone.Value;
            _isGetPlayerDataDone.Value = value;
            if (turnsDone) _onPlayerDataInitialized.Value?.Invoke();
        }
    }

    /// <summary>
    /// Listeners are dropped too and must subscribe again.
    /// </summary>
    public static void Clear()
    {
        _myPlayerData.Value = null;
        _isGetPlayerDataDone.Value = false;
        _onPlayerDataInitialized.Value = null;
    }

    public static bool Compare_Action() => true;
}
