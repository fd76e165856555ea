/*
 * Views that need just the table row of an artifact: icon, name, use and stars. The shared base
 * turns a player's artifact into its row, so the same view serves owned artifacts and plain table
 * entries. They listen to no events, as level and copies do not enter into what they show.
 */
namespace ROzuredura;

/// <summary>Shows what the tables say of an artifact, whether it is given as a row or as the player's own.</summary>
public abstract class CompGUIViewArtifactRow : CompGUIView<SubTableItem_Artifact>, ISet<DataArtifact>
{
    public void Set(DataArtifact p_T)
    {
        // Null is passed over, so the row shown before stays.
        if (p_T != null) Set(p_T.SubTableItem);
    }
}

public sealed class CompGUIViewArtifactIcon : CompGUIViewArtifactRow
{
    public Image? iconImage;

    /// <summary>
    /// Empty until a row is set, which the cabinet window reads as no selection.
    /// </summary>
    public string ArtifactId => Data?.artifactId ?? "";

    protected override void Show(SubTableItem_Artifact p_Data)
    {
        // A row without a sprite name leaves the earlier sprite in place.
        if (p_Data.iconSpriteName != "") iconImage?.sprite = ResourceManager.Get_Sprite(p_Data.iconSpriteName);
    }
}

public sealed class CompGUIViewArtifactName : CompGUIViewArtifactRow
{
    public Text? nameText;

    protected override void Show(SubTableItem_Artifact p_Data) => nameText?.text = p_Data.StrName;
}

/// <summary>What it is good for, in a few words.</summary>
public sealed class CompGUIViewArtifactUse : CompGUIViewArtifactRow
{
    public Text? useText;

    protected override void Show(SubTableItem_Artifact p_Data) => useText?.text = JTableManager.Get_String($"Str_Artifact_Use_{p_Data.artifactId}");
}

public sealed class CompGUIViewArtifactStar : CompGUIViewArtifactRow, ISet<DataArtifactSellItem>
{
    public Image? starImage;

    public void Set(DataArtifactSellItem p_T) => Set(p_T.assetArtifact.ArtifactSubTableItem!);

    protected override void Show(SubTableItem_Artifact p_Data)
    {
        // The higher bound is tested first. Star 5 gives Legendary and a name ending in
        // Legendary_4, star 3 gives Epic_2, star 1 gives Rare_0.
        RarityId rarity = p_Data.star switch { > 4 => RarityId.Legendary, > 2 => RarityId.Epic, _ => RarityId.Rare };
        starImage?.spriteName = $"UI_Common_Icon_Star_{rarity}_{p_Data.star - 1}";
    }
}
