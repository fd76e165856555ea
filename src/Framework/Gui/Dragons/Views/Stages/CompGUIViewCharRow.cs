/*
 * Shows single facts from a dragon's table row: name, texts, icon, star and attribute. The base
 * class accepts the row or the player's DataCharacter and reduces the latter to its row, so the
 * views below need just one Show. They read nothing that the player can change, and so listen to
 * no events.
 */
namespace ROzuredura;

/// <summary>Shows what the tables say of a dragon, whether it is given as a row or as the player's own.</summary>
public abstract class CompGUIViewCharRow : CompGUIView<SubTableItem_Character>, ISet<DataCharacter>
{
    /// <summary>
    /// A null dragon is ignored, and the view keeps the row it had. Otherwise the inherited Set for
    /// the row takes over.
    /// </summary>
    public void Set(DataCharacter p_T)
    {
        if (p_T != null) Set(p_T.CharSubTableItem);
    }
}

public sealed class CompGUIViewCharName : CompGUIViewCharRow
{
    public Text? nameText;

    protected override void Show(SubTableItem_Character p_Data) => nameText?.text = p_Data.CharacterName;
}

public sealed class CompGUIViewCharDesc : CompGUIViewCharRow
{
    public Text? descText;

    /// <summary>
    /// A row without a description clears the text, so that the words of the dragon shown before do
    /// not stay.
    /// </summary>
    protected override void Show(SubTableItem_Character p_Data) => descText?.text = p_Data.StrDesc ?? "";
}

public sealed class CompGUIViewCharOneLineSpeech : CompGUIViewCharRow
{
    public Text? text;

    /// <summary>
    /// Cleared for a row without a speech, as with the description.
    /// </summary>
    protected override void Show(SubTableItem_Character p_Data) => text?.text = p_Data.StrOneLineSpeech ?? "";
}

public sealed class CompGUIViewCharIcon : CompGUIViewCharRow
{
    public Image? iconImage;

    protected override void Show(SubTableItem_Character p_Data) => iconImage?.sprite = ResourceManager.Get_Sprite(p_Data.iconName);
}

public sealed class CompGUIViewCharStar : CompGUIViewCharRow
{
    public Image? starImage;
    /// <summary>
    /// Chooses between the row's two star sprites.
    /// </summary>
    public bool isBig;

    protected override void Show(SubTableItem_Character p_Data) =>
        starImage?.sprite = ResourceManager.Get_Sprite(isBig ? p_Data.BigStarSpriteName : p_Data.StarSpriteName);
}

public sealed class CompGUIViewCharAttributeIcon : CompGUIViewCharRow
{
    public Image? mainAttributeIcon;

    /// <summary>
    /// Looked up by the id of the main attribute, not by a sprite name in the dragon's row.
    /// </summary>
    protected override void Show(SubTableItem_Character p_Data) =>
        mainAttributeIcon?.sprite = ResourceManager.GetSprite_AttributeIcon(p_Data.mainAttributeId);
}

public sealed class CompGUIViewCharAttributeBg : CompGUIViewCharRow
{
    public Image? bgImage;

    protected override void Show(SubTableItem_Character p_Data) => bgImage?.sprite = ResourceManager.GetSprite_AttributeBg(p_Data.mainAttributeId);
}
