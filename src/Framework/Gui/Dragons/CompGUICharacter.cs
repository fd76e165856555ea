/*
 * Draws one of the player's dragons as soon as Set is given it, on those images and texts that are
 * assigned. It listens to no events, so a later change of the count is seen only after another
 * Set.
 */
namespace ROzuredura;

/// <summary>The icon of one of the player's dragons.</summary>
public sealed class CompGUICharacter : Component
{
    public Image? bgImage, iconImage, starImage;
    public Text? countText;
    public bool isBig;

    /// <summary>The one drawn last.</summary>
    public DataCharacter? DataCharacter { get; private set; }

    public void Set(DataCharacter p_Dragon)
    {
        DataCharacter = p_Dragon;
        SubTableItem_Character row = p_Dragon.CharSubTableItem;
        bgImage?.sprite = ResourceManager.Get_Sprite(p_Dragon.Get_BgSpriteName());
        iconImage?.sprite = ResourceManager.Get_Sprite(row.iconName);
        starImage?.sprite = ResourceManager.Get_Sprite(isBig ? row.BigStarSpriteName : row.StarSpriteName);
        countText?.text = $"x{p_Dragon.count}";
    }
}
