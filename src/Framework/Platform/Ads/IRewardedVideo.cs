namespace ROzuredura;

/// <summary>A network that keeps one rewarded video at a time and loads it when asked.</summary>
public interface IRewardedVideo
{
    event Action<double, string>? Rewarded;
    event Action? Closed;
    event Action<string>? FailedToLoad;

    /// <summary>Moments that a network may tell of besides.</summary>
    event Action? Loaded { add { } remove { } }
    event Action? Opening { add { } remove { } }
    event Action? Started { add { } remove { } }
    event Action? LeavingApplication { add { } remove { } }

    bool IsLoaded { get; }

    void Initialize(string p_AppId);

    /// <param name="p_IsTest">The network's own test videos, which pay nobody.</param>
    void Load(string p_AdUnitId, bool p_IsTest);

    void Show();
}
