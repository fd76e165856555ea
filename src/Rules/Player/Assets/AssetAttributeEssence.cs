namespace ROzuredura;

public sealed class AssetAttributeEssence : AssetMoney;
