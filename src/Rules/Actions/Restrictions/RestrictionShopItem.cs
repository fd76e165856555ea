namespace ROzuredura;

public sealed class RestrictionShopItem : Restriction;
