namespace ROzuredura;

/// <summary>The dragon's attack in a picture. It is loaded once while the view is enabled.</summary>
public sealed class CompGUIViewDescTexture : CompGUIViewCharRow
{
    public RawImage? rawImage;

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        rawImage?.texture = null;
    }

    protected override void Show(SubTableItem_Character p_Data) => rawImage?.texture ??= SpriteCatalog.Find(p_Data.DescTexturePath);
}
