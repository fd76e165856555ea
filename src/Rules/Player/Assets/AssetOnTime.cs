namespace ROzuredura;

public sealed class AssetOnTime : AssetCountable;
