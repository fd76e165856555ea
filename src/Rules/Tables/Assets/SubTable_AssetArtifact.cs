/*
 * Defines assets that stand for an artifact, linking an asset id to an artifact id and to the
 * texts and icon it is shown with.
 */
namespace ROzuredura;

public sealed class SubTable_AssetArtifact : SubTable<string, SubTableItem_AssetArtifact>;

public sealed class SubTableItem_AssetArtifact : AssetSubTableItem
{
    [IdOf<SubTableItem_Artifact>] public string artifactId = "";

    public override Type AssetType => typeof(AssetArtifact);
}

public sealed class SubTableParser_AssetArtifact : SubTableParser<string, SubTableItem_AssetArtifact>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AssetId");

    /// <summary>
    /// The shared asset fields are read here by name and not through Read_AssetColumns, so a column
    /// added to that method does not reach this table by itself.
    /// </summary>
    protected override SubTableItem_AssetArtifact Create(string p_Key, TableRow p_Row) => new()
    {
        assetId = p_Key,
        iconName = p_Row.String("IconName"),
        strId_Name = p_Row.String("StrId_Name"),
        strId_UnitFormat = p_Row.String("StrId_UnitFormat"),
        artifactId = p_Row.String("ArtifactId"),
    };
}
