namespace ROzuredura;

/// <summary>What an asset lies on, if it has anything of its own.</summary>
public sealed class CompGUIViewAssetBg : CompGUIView<Asset>
{
    /// <summary>A face reaches the rim of its card. Other things lie in the middle.</summary>
    private const float FaceScale = 1.2f;

    public Image? assetBgImage;
    public Node? icon;

    protected override void Show(Asset p_Data)
    {
        assetBgImage?.Node.SetActive(p_Data.BgSpriteName != "");
        icon?.LocalScale = new(p_Data.BgSpriteName != "" ? FaceScale : 1);
        if (p_Data.BgSpriteName != "") assetBgImage?.sprite = ResourceManager.Get_Sprite(p_Data.BgSpriteName);
    }
}
