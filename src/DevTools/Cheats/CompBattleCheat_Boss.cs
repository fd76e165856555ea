namespace ROzuredura;

/// <summary>Every battle but the campaign has only what can be tried in all of them.</summary>
public sealed class CompBattleCheat_Boss : CompBattleCheat;
