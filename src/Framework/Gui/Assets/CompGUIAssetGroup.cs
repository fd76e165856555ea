/*
 * Shows a list of assets through a group of elements. Each way of setting it stores a list and
 * ends in Refresh, which asks assetIconGroup for as many elements as there are assets and pairs
 * them by index.
 */
namespace ROzuredura;

/// <summary>One element for each asset of a list.</summary>
public sealed class CompGUIAssetGroup : Component
{
    public required CompElementGroup assetIconGroup;
    public List<Asset>? asset_List;

    public void Set(List<Asset>? p_Asset_List)
    {
        asset_List = p_Asset_List;
        Refresh();
    }

    public void Set(Asset p_Asset) => Set([p_Asset]);

    public void Set_Asset<T>(IEnumerable<T> p_Assets) where T : Asset => Set([.. p_Assets]);

    public void Refresh()
    {
        // Null leaves the elements as they were, while an empty list asks for none.
        if (asset_List == null) return;
        List<Node> elements = Get_AssetElement_List();
        for (int i = 0; i < elements.Count; i++)
        {
            elements[i].Set(asset_List[i]);
            // Node.Set looks views up by ISet of its type argument, so this second call is for
            // those that take a plain object.
            elements[i].Set<object>(asset_List[i]);
        }
    }

    /// <summary>The element of an asset that the list holds.</summary>
    public Node Get_AssetElement(string p_AssetId) => assetIconGroup.Get_Element(asset_List!.FindIndex(asset => asset.assetId == p_AssetId));

    public List<Node> Get_AssetElement_List() => assetIconGroup.Get_Element_List(asset_List?.Count ?? 0);
}
