namespace ROzuredura.Server;

/// <summary>The players' file cannot be used as it is. Perhaps <see cref="SaveCopy"/> can take its place.</summary>
public sealed class DamagedSaveException(string p_Message) : Exception(p_Message);
