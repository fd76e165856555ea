/*
 * Gives each servant slot level a multiplier and an attribute essence count, keyed by the integer
 * Level column; the parser copies the values as they are, and nothing here applies the multiplier.
 */
namespace ROzuredura;

public sealed class SubTable_ServantSlotLevel : SubTable<int, SubTableItem_ServantSlotLevel>;

public sealed class SubTableItem_ServantSlotLevel : SubTableItem
{
    public int level;
    public float multiply;
    public int attributeEssenceCount;
}

public sealed class SubTableParser_ServantSlotLevel : SubTableParser<int, SubTableItem_ServantSlotLevel>
{
    protected override int Get_Key(TableRow p_Row) => p_Row.Int("Level");

    protected override SubTableItem_ServantSlotLevel Create(int p_Key, TableRow p_Row) => new()
    {
        level = p_Key,
        multiply = p_Row.Float("Multiply"),
        attributeEssenceCount = p_Row.Int("AttributeEssenceCount"),
    };
}
