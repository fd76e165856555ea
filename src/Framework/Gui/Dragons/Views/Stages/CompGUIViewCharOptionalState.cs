namespace ROzuredura;

/// <summary>A look for some kinds of dragons. The first one whose checks all hold is shown.</summary>
public sealed class CompGUIViewCharOptionalState : CompGUIViewCharRow
{
    public GUIState fallbackState = new();
    public List<OptionalState> optionalState_List = [];

    /// <summary>A check that is left out takes every dragon.</summary>
    public sealed record OptionalState(GUIState state, CharacterType? characterType = null, int? star = null, RarityId? rarityId = null);

    protected override void Show(SubTableItem_Character p_Data)
    {
        OptionalState? match = optionalState_List.Find(option =>
            (option.characterType ?? p_Data.characterType) == p_Data.characterType
                && (option.star ?? p_Data.starCount) == p_Data.starCount
                && (option.rarityId ?? p_Data.rarityId) == p_Data.rarityId);
        (match?.state ?? fallbackState).Apply();
    }
}
