namespace ROzuredura;

public sealed class RestrictionGroup : Restriction;
