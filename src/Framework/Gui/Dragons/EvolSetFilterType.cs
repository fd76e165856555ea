namespace ROzuredura;

/// <summary>Which dragons the list of uncommon ones shows.</summary>
public enum EvolSetFilterType { All, OnlyTeam, WithoutTeam, Neutral, Fire, Water, Tree, Length }
