namespace ROzuredura;

public sealed class AssetInboxItem : AssetUncountable;
