namespace ROzuredura;

/// <summary>What one grant or charge did, told to its caller in value assets.</summary>
public sealed class AssetChangeInfo
{
    public Asset addingAsset = null!;
    public Asset addedAsset = null!;
    public Asset? prevAsset;
    public Asset? currAsset;
}

/// <summary>The balance of one asset over a whole action.</summary>
public struct AssetChangeData(string p_AssetId)
{
    public string assetId = p_AssetId;
    public long prevCount;
    public long addedCount;

    public readonly long CurrCount => prevCount + addedCount;
}
