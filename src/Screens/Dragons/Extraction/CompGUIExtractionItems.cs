namespace ROzuredura;

/// <summary>A line in the list of those who may leave.</summary>
public sealed class CompGUIExtractionEvolSetItem : Component
{
    public required CompGUIEvolutionSet compEvolSet;

    /// <summary>One for each stage.</summary>
    public CompGUIExtractionCharItem[] charItemArray = [];
}

/// <summary>A stage in that line. Its icon is that of the line's card.</summary>
public sealed class CompGUIExtractionCharItem : Component
{
    public required CompGUICharacter charIcon;
    public Node? selectMark, extractionLockMark;
    public Text? currSelectCountText, maxSelectCountText;
}

/// <summary>A stage of which some have been chosen.</summary>
public sealed class CompGUIExtractionDeckItem : Component
{
    public required CompGUICharacter charIcon;
    public Text? countText;
}
