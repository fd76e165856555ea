/*
 * Shows a rarity's name, through a formatter where one is set, and applies the GUIState that is
 * listed for the rarity's id.
 */
namespace ROzuredura;

public sealed class CompGUIViewRarityName : CompGUIView<SubTableItem_Rarity>
{
    public Text? rarityText;

    /// <summary>Without one the name stands alone.</summary>
    public LocalizedFormatter? localizedFormatter;

    protected override void Show(SubTableItem_Rarity p_Data) =>
        rarityText?.text = localizedFormatter?.LocalizedFormat(p_Data.StrName) ?? p_Data.StrName;
}

/// <summary>A look for each rarity; the last one listed counts.</summary>
public sealed class CompGUIViewRarityState : CompGUIView<SubTableItem_Rarity>
{
    public GUIState fallBackState = new();
    public OptionalState[] optionalStateArray = [];

    public sealed record OptionalState(RarityId rarityId, GUIState? state)
    {
        public bool IsSatisfied(SubTableItem_Rarity p_Row) => p_Row.rarityId == rarityId;
    }

    /// <summary>
    /// The search runs from the end: of two options for the same rarity the later one wins. If its
    /// state is null the fallback is applied, not the earlier option.
    /// </summary>
    protected override void Show(SubTableItem_Rarity p_Data) =>
        (Array.FindLast(optionalStateArray, option => option.IsSatisfied(p_Data))?.state ?? fallBackState).Apply();
}
