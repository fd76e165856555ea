namespace ROzuredura;

/// <summary>A single thing, told apart from others of its id by the uid that the wallet gives it.</summary>
public abstract class AssetUncountable : Asset, ICloneable
{
    public string uid = "";

    public override string Key => $"{assetId}_{uid}";

    public virtual AssetUncountable Clone() => (AssetUncountable)MemberwiseClone();

    object ICloneable.Clone() => Clone();
}
