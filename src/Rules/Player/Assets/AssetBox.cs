namespace ROzuredura;

/// <summary>A box whose contents are known. It opens as soon as the player gets it.</summary>
public sealed class AssetBox : AssetCountable
{
    public new SubTableItem_AssetBox SubTableItem => (SubTableItem_AssetBox)base.SubTableItem;
}
