namespace ROzuredura;

public abstract class AssetCountable : Asset;
