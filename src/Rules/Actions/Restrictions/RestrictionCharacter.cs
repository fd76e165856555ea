namespace ROzuredura;

public sealed class RestrictionCharacter : Restriction;
