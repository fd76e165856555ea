/*
 * Shows the icon of the asset that the base view holds.
 */
namespace ROzuredura;

public sealed class CompGUIViewAssetIcon : CompGUIView<Asset>
{
    public Image? assetIconImage;

    /// <summary>
    /// Empty, not null, while there is no asset.
    /// </summary>
    public string AssetId => Data?.assetId ?? "";

    protected override void Show(Asset p_Data) => assetIconImage?.sprite = ResourceManager.Get_Sprite(p_Data.IconSpriteName);
}
