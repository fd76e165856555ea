/*
 * Names the guild's join rules, states, roles and emblem layers.
 */
namespace ROzuredura;

public enum GuildJoinType { Open, Wait, Lock }

public enum GuildStateType { Normal, Closure, Banned }

public enum GuildRoleType { Normal, Admin, Owner }

/// <summary>
/// The numeric value salts a layer's random colour, and DataGuildEmblem.Init walks all values. A
/// new one needs its own case in the emblem's Set and Get and in the symbol's Init.
/// </summary>
public enum GuildSymbolType { Outline, Background, Symbol1, Symbol2, Symbol3 }
