namespace ROzuredura;

public enum OrbelAdsResult { Failed, Skipped, Finished }

/// <summary>The engine's own network of rewarded videos. It loads them by itself and tells <see cref="JAds"/> what happens.</summary>
public interface IOrbelAds
{
    bool IsSupported { get; }

    void Initialize(JAds p_Listener, string p_AppId, bool p_TestMode);

    bool IsReady(string p_PlacementId);

    void Show(string p_PlacementId);
}
