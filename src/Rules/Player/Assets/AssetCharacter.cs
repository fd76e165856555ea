namespace ROzuredura;

public sealed class AssetCharacter : AssetCountable;
