namespace ROzuredura;

/// <summary>What can be changed about a layer of an emblem.</summary>
public enum GuildSymbolValueType { colorR, colorG, colorB, positionX, positionY, rotation, scaleX, scaleY, design }
