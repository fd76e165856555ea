namespace ROzuredura;

public sealed class AssetBox : AssetCountable;
