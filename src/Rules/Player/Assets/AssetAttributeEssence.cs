namespace ROzuredura;

/// <summary>The currency of one dragon attribute.</summary>
public sealed class AssetAttributeEssence : AssetMoney
{
    public new SubTableItem_AssetAttributeEssence SubTableItem => (SubTableItem_AssetAttributeEssence)base.SubTableItem;
    public string AttributeId => SubTableItem.attributeId;
}
