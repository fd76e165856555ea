namespace ROzuredura;

public class AssetEnergy : AssetCountable;
