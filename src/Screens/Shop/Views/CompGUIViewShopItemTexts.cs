/*
 * Each view puts one part of an item's table row on screen: a name, a description, a warning or
 * pictures. They read SubTableItem when shown and keep no copy of the item's data.
 */
namespace ROzuredura;

public sealed class CompGUIViewShopItemName : CompGUIView<DataShopItem>
{
    public required Text nameText;

    protected override void Show(DataShopItem p_Data) => nameText.text = p_Data.SubTableItem.StrName;
}

public sealed class CompGUIViewShopItemDesc : CompGUIView<DataShopItem>
{
    public required Text descText;

    protected override void Show(DataShopItem p_Data) => descText.text = p_Data.SubTableItem.StrDesc;
}

public sealed class CompGUIViewShopItemDescBold : CompGUIView<DataShopItem>
{
    public required Text descBoldText;

    protected override void Show(DataShopItem p_Data) => descBoldText.text = p_Data.SubTableItem.StrDescBold;
}

/// <summary>Most items need no warning.</summary>
public sealed class CompGUIViewShopItemWarning : CompGUIView<DataShopItem>
{
    public required Text warningText;

    protected override void Show(DataShopItem p_Data)
    {
        warningText.text = p_Data.SubTableItem.StrWarning;
        // An empty warning switches off the whole node of the text, not just the words.
        warningText.Node.SetActive(warningText.text.Length > 0);
    }
}

public sealed class CompGUIViewShopItemImage : CompGUIView<DataShopItem>
{
    public Item[] itemArray = [];

    public sealed record Item(Image image, bool isNativeSize = false);

    protected override void Show(DataShopItem p_Data)
    {
        // Names and pictures are paired by position up to the end of the shorter list: with three
        // pictures and two names, the third picture is not touched.
        foreach ((Item item, string spriteName) in itemArray.Zip(p_Data.SubTableItem.imageSpriteNameArray))
        {
            item.image.Enabled = spriteName.Length > 0;
            if (!item.image.Enabled) continue;
            item.image.sprite = ResourceManager.Get_Sprite(spriteName);
            // Comes after the sprite is set, as the size is taken from it.
            if (item.isNativeSize) item.image.SetNativeSize();
        }
    }
}
