namespace ROzuredura;

public class AssetMoney : AssetCountable;
