/*
 * Shows a hold effect's description, the big star of the dragon that owns it, and whether it is
 * enabled. The first two read the effect and its owner's table row. The state view asks the
 * player's character data instead, and asks again when the number of dragons in a line changes.
 */
namespace ROzuredura;

public sealed class CompGUIViewHoldEffectDesc : CompGUIView<DataHoldEffect>
{
    public Text? descText;

    /// <summary>Without one the description stands alone.</summary>
    public LocalizedFormatter? localizedFormatter;

    protected override void Show(DataHoldEffect p_Data)
    {
        string desc = p_Data.Get_StrDesc();
        descText?.text = localizedFormatter?.LocalizedFormat(desc) ?? desc;
    }
}

public sealed class CompGUIViewHoldEffectStar : CompGUIView<DataHoldEffect>
{
    public Image? starImage;

    protected override void Show(DataHoldEffect p_Data) =>
        starImage?.sprite = ResourceManager.Get_Sprite(p_Data.ownerDataCharacter.CharSubTableItem.BigStarSpriteName);
}

/// <summary>Whether the effect works at present.</summary>
public sealed class CompGUIViewHoldEffectState : CompGUIView<DataHoldEffect>, IDataEventEvolutionSet_CharCountChanged
{
    public GUIState enableState = new(), disableState = new();

    public void OnCharCountChanged(DataEvolutionSet p_DataEvolutionSet) => Refresh();

    /// <summary>
    /// The effect counts as working while it is in the cached list. That list must be up to date
    /// before the count event arrives, as nothing is worked out here.
    /// </summary>
    protected override void Show(DataHoldEffect p_Data)
    {
        SubPlayerData_Character characters = p_Data.playerData.Get_SubPlayerData<SubPlayerData_Character>();
        (characters.CachedEnabledDataHoldEffect_List.Contains(p_Data) ? enableState : disableState).Apply();
    }
}
