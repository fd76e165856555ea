/*
 * Holds the hold effects, which are abilities with a star value added.
 */
namespace ROzuredura;

public sealed class SubTable_HoldEffect : SubTable<string, SubTableItem_HoldEffect>;

public sealed class SubTableItem_HoldEffect : SubTableItem_Ability
{
    public string holdEffectId = "";
    public int star;
}

public sealed class SubTableParser_HoldEffect : SubTableParser<string, SubTableItem_HoldEffect>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_HoldEffect Create(string p_Key, TableRow p_Row)
    {
        var item = new SubTableItem_HoldEffect
        {
            holdEffectId = p_Key,
            star = p_Row.Int("Star"),
        };
        // The inherited fields are still at their defaults until this call, so it must come before
        // the item is returned.
        SubTableParser_Ability.ParseAbility(p_Row.Parser, item, p_Row.Index);
        return item;
    }
}
