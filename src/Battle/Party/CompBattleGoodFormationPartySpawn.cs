namespace ROzuredura;

/// <summary>Scenes may carry it. It has nothing to do: places in a formation are handed out by <see cref="JFormation"/>.</summary>
public sealed class CompBattleGoodFormationPartySpawn : Component;
