/*
 * Attaches a prefab path to a goddess shop item; the key is the shop item's own id, so the table
 * holds at most one cloth entry for each shop item.
 */
namespace ROzuredura;

public sealed class SubTable_GoddessShopCloth : SubTable<string, SubTableItem_GoddessShopCloth>;

public sealed class SubTableItem_GoddessShopCloth : SubTableItem_Ability
{
    [IdOf<SubTableItem_GoddessShop>] public string goddessShopId = "";
    public string prefabPath = "";
}

public sealed class SubTableParser_GoddessShopCloth : SubTableParser<string, SubTableItem_GoddessShopCloth>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("GoddessShopId");

    protected override SubTableItem_GoddessShopCloth Create(string p_Key, TableRow p_Row) => new()
    {
        goddessShopId = p_Key,
        prefabPath = p_Row.String("prefabPath"),
    };
}
