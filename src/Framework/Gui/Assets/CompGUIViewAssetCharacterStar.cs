/*
 * Shows the star picture of a character asset and hides the image for other kinds.
 */
namespace ROzuredura;

/// <summary>The stars of a dragon. Nothing else has any.</summary>
public sealed class CompGUIViewAssetCharacterStar : CompGUIViewAsset<AssetCharacter>
{
    public Image? starImage;

    public string AssetId => Data?.assetId ?? "";

    public override void Refresh()
    {
        // Done here because the base calls Show only when there is Data, so Show could not hide
        // the image.
        starImage?.Node.SetActive(Data != null);
        base.Refresh();
    }

    protected override void Show(AssetCharacter p_Asset) =>
        starImage?.sprite = ResourceManager.Get_Sprite(p_Asset.DataCharacter.CharSubTableItem.StarSpriteName);
}
