namespace ROzuredura;

public sealed class AssetRandomBox : AssetCountable;
