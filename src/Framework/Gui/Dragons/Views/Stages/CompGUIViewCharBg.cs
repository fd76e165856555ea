namespace ROzuredura;

/// <summary>The card behind a dragon: of its stage, or of how far the player's own has awakened.</summary>
public sealed class CompGUIViewCharBg : CompGUIView<DataCharacter>, ISet<SubTableItem_Character>
{
    public Image? bgImage;
    public Sprite? bgSprite;

    public override void Set(DataCharacter p_T)
    {
        if (p_T != null) Show(p_T.Get_BgSpriteName());
    }

    public void Set(SubTableItem_Character p_T)
    {
        if (p_T != null) Show(p_T.BgSpriteName);
    }

    public override void Refresh() => bgImage?.sprite = bgSprite;

    private void Show(string p_SpriteName)
    {
        bgSprite = ResourceManager.Get_Sprite(p_SpriteName);
        Refresh();
    }
}
