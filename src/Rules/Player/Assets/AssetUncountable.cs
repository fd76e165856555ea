namespace ROzuredura;

public abstract class AssetUncountable : Asset;
