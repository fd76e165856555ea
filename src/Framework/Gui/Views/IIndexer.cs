namespace ROzuredura;

/// <summary>Receives its place in the list.</summary>
public interface IIndexer
{
    int Index { get; set; }
}

/// <summary>Receives the id of what it shows.</summary>
public interface IPropertyId
{
    string Id { get; set; }
}

public interface ISetAssetCount
{
    void Set_AssetCount(long p_Count);
}
