namespace ROzuredura;

/// <summary>One of the designs that a layer can have.</summary>
public sealed class CompGUIGuildEmblemDesignItem : Component
{
    public required Image image;

    public string symbolId { get; private set; } = "";

    public void Init(SubTableItem_GuildSymbol p_Row)
    {
        symbolId = p_Row.id;
        image.sprite = ResourceManager.Get_Sprite(p_Row.spriteImage);
    }
}
