/*
 * Gives an asset's table row its id, icon, tag and texts, and on Contract enters it into the
 * table's dictionary by asset id, from which a wallet fills in its initial assets.
 */
namespace ROzuredura;

/// <summary>The row that says what an asset id is.</summary>
public abstract class AssetSubTableItem : SubTableItem
{
    public string assetId = "";
    public string iconName = "";
    public string tag = "";
    public string strId_Name = "";
    public string strId_NotEnoughMsg = "";
    public string strId_UnitFormat = "";

    public abstract Type AssetType { get; }

    /// <summary>Every player holds this asset from the start.</summary>
    public virtual bool IsInitialData => false;

    public string AssetName => Text(strId_Name, "");
    public string NotEnoughMsg => Text(strId_NotEnoughMsg, "");
    public string UnitStrFormat => Text(strId_UnitFormat, "{0}");

    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        // The first row with an id stays; a later duplicate is logged and left out of the
        // dictionary.
        if (!p_Table.assetSubTableItem_Dic.TryAdd(assetId, this)) RulesLog.Error($"해당 키가 중복됩니다. AssetId : {assetId}");
    }

    private string Text(string p_StrId, string p_WithoutId) => p_StrId.Length == 0 ? p_WithoutId : table.Get_String(p_StrId);
}
