/*
 * Writes the name of an asset into nameText, if there is one.
 */
namespace ROzuredura;

public sealed class CompGUIViewAssetName : CompGUIView<Asset>
{
    public Text? nameText;

    protected override void Show(Asset p_Data) => nameText?.text = p_Data.AssetName;
}
