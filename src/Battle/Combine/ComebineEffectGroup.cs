namespace ROzuredura;

/// <summary>The cinematics for lines of one tag, one of which is drawn by weight.</summary>
public sealed record ComebineEffectGroup(string tag, WeightAndResourcePath[] weightAndEffectPathArray);

public readonly record struct WeightAndResourcePath(int weight, string resourcePath);
