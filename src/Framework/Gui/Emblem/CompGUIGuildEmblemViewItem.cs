namespace ROzuredura;

/// <summary>One layer of an emblem, coloured, moved, turned and scaled as the guild drew it.</summary>
public sealed class CompGUIGuildEmblemViewItem : Component
{
    public Image? image, maskImage;

    /// <summary>A layer whose picture is gone gets the first of its kind.</summary>
    public void Init(DataGuildSymbol p_Symbol)
    {
        var table = JTableManager.RootTable!.Get_SubTable<SubTable_GuildSymbol>();
        GuildSymbolType kind = p_Symbol.type is GuildSymbolType.Symbol2 or GuildSymbolType.Symbol3 ? GuildSymbolType.Symbol1 : p_Symbol.type;
        SubTableItem_GuildSymbol row = table.TryGet_Item(p_Symbol.id) ?? table.Get_Items(kind)[0];
        maskImage?.sprite = ResourceManager.Get_Sprite(row.maskSpriteImage);
        if (image == null) return;
        image.sprite = ResourceManager.Get_Sprite(row.spriteImage);
        image.color = p_Symbol.color.ToColor();
        image.Node.Rect!.Position = new(p_Symbol.position.xInt, p_Symbol.position.yInt);
        image.Node.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, p_Symbol.rotationInt));
        image.Node.LocalScale = new(p_Symbol.scale.xInt / 100f, p_Symbol.scale.yInt / 100f, 1);
    }
}

public static class GuildColorExtension
{
    public static Color ToColor(this DataGuildSymbol.Color p_Color) => Color.Of((uint)(p_Color.r << 16 | p_Color.g << 8 | p_Color.b));
}
