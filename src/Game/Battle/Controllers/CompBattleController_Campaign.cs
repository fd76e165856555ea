namespace ROzuredura;

/// <summary>The endless march through the stages of a world.</summary>
public sealed partial class CompBattleController_Campaign : CompBattleController;
