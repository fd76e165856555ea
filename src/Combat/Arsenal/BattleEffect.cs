/*
 * Each name becomes part of an effect's path and is parsed from it.
 */
namespace ROzuredura;

internal enum BattleEffect { Muzzle, Hit, Critical, Blast, Death, Combine, Dust }
