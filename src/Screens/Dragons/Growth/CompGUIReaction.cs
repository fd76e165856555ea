namespace ROzuredura;

/// <summary>Starts what its template hangs on it when the dragon of its element grows.</summary>
public abstract class CompGUIReaction : Component
{
    public readonly ConfiguredEvent reaction = new();
}

public sealed class CompGUIReactionCharLevelUp : CompGUIReaction, IDataEventCharacter_LevelChanged
{
    public void OnCharLevelChanged(DataCharacter p_DataCharacter) => reaction.Invoke();
}

public sealed class CompGUIReactionEvolSetLevelUp : CompGUIReaction, IDataEventEvolutionSet_LevelChanged
{
    public void OnEvolutionSetLevelChanged(DataEvolutionSet p_DataEvolutionSet) => reaction.Invoke();
}
