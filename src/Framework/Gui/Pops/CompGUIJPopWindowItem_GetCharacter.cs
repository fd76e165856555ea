/*
 * Shows a dragon's name, model, stars and line of speech in a pop-up that lasts five seconds. The
 * Create methods differ in the template path they choose and meet in the last one, which builds
 * the item, fills it through Show and hands it to JPop. Each time the component is enabled, it
 * ignores taps for a moment.
 */
namespace ROzuredura;

/// <summary>Introduces a dragon: a new one, or one that has grown or changed.</summary>
public sealed partial class CompGUIJPopWindowItem_GetCharacter : Component
{
    private const float LifeTime = 5;

    /// <summary>It may come between two taps that are meant for the fight, and they are not to take it away unseen.</summary>
    private const float StrayTapSeconds = 0.8f;

    public required JPopWindowItem jPopWindowItem;
    public required ModelView modelView;

    /// <summary>Objects whose views show the dragon's rarity.</summary>
    public Node[] rarityViewArray = [];
    /// <summary>
    /// Optional, like the images and text below: Show skips whatever a template leaves null.
    /// </summary>
    public CompGUIStateGroup? attributeStateGroup, rarityStateGroup;
    public Image? bg, star_Image;
    public Text? oneLineSpeechText;
    public bool isBigStarImage;

    protected override void WhenEnabled() => StartSequence(CR_HeedTaps());

    public static Node? Create(DataCharacter p_DataCharacter, string p_Message) =>
        Create(p_DataCharacter, p_Message, ResourceManager.GetPrefabPath_GUIJPopWindowItem_GetCharacter());

    public static Node? CreateForEvolution(DataCharacter p_DataCharacter, string p_Message) =>
        Create(p_DataCharacter, p_Message, ResourceManager.GetPrefabPath_GUIJPopWindowItem_GetEvolutionCharacter());

    public static Node? CreateForChange(DataCharacter p_DataCharacter, string p_Message) =>
        Create(p_DataCharacter, p_Message, ResourceManager.GetPrefabPath_GUIJPopWindowItem_GetChangeCharacter());

    /// <summary>
    /// Returns null when the player's data has no record for the id, so callers must check before
    /// using the node.
    /// </summary>
    public static Node? Create(string p_CharacterId, string p_Message) =>
        JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(p_CharacterId) is { } dragon
            ? Create(dragon, p_Message)
            : null;

    public static Node? Create(DataCharacter p_DataCharacter, string p_Message, string p_PrefabPath)
    {
        // Null comes back both when the template is not found and when it lacks this component.
        if (JResources.Load(p_PrefabPath)?.Create().Get<CompGUIJPopWindowItem_GetCharacter>() is not { } item) return null;
        // The content is filled in before the window is handed to JPop.
        item.Show(p_DataCharacter.CharSubTableItem);
        JPop.PopWindow(item.jPopWindowItem, p_DataCharacter.CharSubTableItem.CharacterName, p_Message, "", null, "", p_LifeTime: LifeTime);
        return item.Node;
    }

    public void SetAttribute(string p_AttributeId) => attributeStateGroup?.Apply(p_AttributeId);

    private IEnumerator<Wait> CR_HeedTaps()
    {
        // Locked first and freed after 0.8 seconds, which leaves about 4.2 of the 5 seconds for
        // closing it by a tap. Without a confirm button both steps do nothing.
        jPopWindowItem.confirmButton?.interactable = false;
        yield return Wait.RealSeconds(StrayTapSeconds);
        jPopWindowItem.confirmButton?.interactable = true;
    }

    private void Show(SubTableItem_Character p_Row)
    {
        SetAttribute(p_Row.mainAttributeId);
        rarityStateGroup?.Apply($"{p_Row.rarityId}");
        // With no bg the right side is not evaluated either, so no sprite is looked up.
        bg?.sprite = ResourceManager.GetSprite_AttributeBg(p_Row.mainAttributeId);
        oneLineSpeechText?.text = p_Row.StrOneLineSpeech ?? "";
        // The rarity row must exist if the array has any entries; with an empty array it is not
        // read.
        foreach (Node view in rarityViewArray) view.Set(p_Row.RaritySubTableItem!);
        star_Image?.sprite = ResourceManager.Get_Sprite(isBigStarImage ? p_Row.BigStarSpriteName : p_Row.StarSpriteName);
        modelView.modelName = p_Row.highModelResourceName;
        // Comes after the model name, so that it works on a view that already names this dragon's
        // model.
        modelView.Fit_Card();
    }
}
