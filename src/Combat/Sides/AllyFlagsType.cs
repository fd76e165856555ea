namespace ROzuredura;

/// <summary>The sides of a battle.</summary>
[Flags]
public enum AllyFlagsType { Good = 1, Evil = 2, Neutral = 4 }
