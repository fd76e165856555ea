/*
 * Represents a number of copies of one artifact, named by the artifact id in its table row, and
 * passes that number to the player's artifact data when used.
 */
namespace ROzuredura;

/// <summary>Copies of an artifact.</summary>
public sealed class AssetArtifact : AssetCountable, IUseable
{
    public new SubTableItem_AssetArtifact SubTableItem => (SubTableItem_AssetArtifact)base.SubTableItem;
    public string ArtifactId => SubTableItem.artifactId;
    public SubTableItem_Artifact ArtifactSubTableItem => playerData.table.Get_SubTable<SubTable_Artifact>()!.Get_Item(ArtifactId)!;
    public override bool IsNameAndCount => true;
    public override string AssetName => ArtifactSubTableItem.StrName;

    /// <summary>
    /// Reads the count without lowering it.
    /// </summary>
    public void Use() => playerData.Get_SubPlayerData<SubPlayerData_Artifact>().Get_DataArtifact(ArtifactId)!.Apply_Add((int)Count);
}
