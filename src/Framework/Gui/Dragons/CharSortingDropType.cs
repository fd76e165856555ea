namespace ROzuredura;

/// <summary>The orders of dragon lists, as the drop-down shows them.</summary>
public enum CharSortingDropType { PowerDesc, PowerAesc, RarityDesc, RarityAesc, LevelDesc, LevelAsec, NameAsec, NameDesc, TakeDesc, TakeAsec, Length }
