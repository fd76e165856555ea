namespace ROzuredura;

// Kinds that a stored state may name although no table row makes them. They are kept and do nothing.

public sealed class AssetPotion : AssetCountable, IUseable
{
    public void Use() { }
}

public sealed class AssetNormalItem : AssetCountable;

public sealed class AssetExp : AssetUncountable, IUseable
{
    public void Use() { }
}
