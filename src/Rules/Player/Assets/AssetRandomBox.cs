namespace ROzuredura;

/// <summary>A box whose contents are drawn. It opens as soon as the player gets it.</summary>
public sealed class AssetRandomBox : AssetCountable
{
    public new SubTableItem_RandomBox SubTableItem => (SubTableItem_RandomBox)base.SubTableItem;
}
