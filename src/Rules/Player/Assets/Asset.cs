namespace ROzuredura;

public abstract class Asset
{
    public string assetId = "";
    public bool _isOwnedByPlayer;
}
