namespace ROzuredura;

/// <summary>What an asset lies on, if it has anything of its own.</summary>
public sealed class CompGUIViewAssetBg : CompGUIView<Asset>
{
    public Image? assetBgImage;

    protected override void Show(Asset p_Data)
    {
        assetBgImage?.Node.SetActive(p_Data.BgSpriteName != "");
        if (p_Data.BgSpriteName != "") assetBgImage?.sprite = ResourceManager.Get_Sprite(p_Data.BgSpriteName);
    }
}
