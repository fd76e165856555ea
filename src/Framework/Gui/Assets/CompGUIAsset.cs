namespace ROzuredura;

/// <summary>Hands the player's own asset of an id to the views of its object.</summary>
public sealed class CompGUIAsset : Component
{
    public required string assetId;

    private Asset? _asset;

    protected override void WhenCreated() => _asset = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_Asset(assetId);

    protected override void WhenFirstFrame() => Send();

    public void Send()
    {
        if (_asset != null) Node.Set(_asset);
    }
}
