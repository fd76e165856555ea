/*
 * Picks a look by three yes-or-no answers about a dragon: whether a next evolution exists, and
 * whether the copies and the assets for it suffice. Show asks the dragon for the answers and
 * compares them with the listed options. A change in the dragon's count or in the player's cost
 * assets brings it back through Refresh.
 */
namespace ROzuredura;

/// <summary>What an evolution still lacks. The first look whose checks all hold is shown.</summary>
public sealed class CompGUIViewCharEvolUpEnableState : CompGUIView<DataCharacter>,
    IDataEventCharacter_CountChanged, IDataEventCharacter_EvolUpCostAssetInPlayerCountChanged
{
    public GUIState fallbackState = new();
    /// <summary>
    /// Order decides between options that overlap. One without checks fits whatever comes, so it
    /// hides those listed after it.
    /// </summary>
    public OptionalState[] optionalStateArray = [];

    /// <summary>A check that is left out takes either answer.</summary>
    public sealed record OptionalState(GUIState? state, bool? existNextEvolution = null, bool? enoughCostChar = null, bool? enoughCostAsset = null);

    public void OnCharCountChanged(DataCharacter p_DataCharacter) => Refresh();

    public void OnEvolUpCostAssetInPlayerCountChanged(DataCharacter p_DataCharacter) => Refresh();

    protected override void Show(DataCharacter p_Data)
    {
        bool isExistNextEvolution = p_Data.IsExistNextEvolution();
        bool isEnoughCostChar = p_Data.IsEnoughEvolutionCostChar();
        bool isEnoughCostAsset = p_Data.IsEnoughEvolutionCostAsset();
        // A null check is replaced by the actual answer and so equals it. An option with just
        // enoughCostChar = false fits a dragon short of copies, whatever the other two answers
        // are.
        OptionalState? match = Array.Find(optionalStateArray, option =>
            (option.existNextEvolution ?? isExistNextEvolution) == isExistNextEvolution
            && (option.enoughCostChar ?? isEnoughCostChar) == isEnoughCostChar
            && (option.enoughCostAsset ?? isEnoughCostAsset) == isEnoughCostAsset);
        (match?.state ?? fallbackState).Apply();
    }
}
