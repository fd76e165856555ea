namespace ROzuredura;

/// <summary>Tells the components beside it which dragon is shown.</summary>
public sealed class CompDataCharacter : Component
{
    public DataCharacter? dataCharacter;
}
