/*
 * Maps an attendance day to the random box given as its reward; the day number is itself the key,
 * so it has to be unique in the table.
 */
namespace ROzuredura;

public sealed class SubTable_Attendance : SubTable<int, SubTableItem_Attendance>;

public sealed class SubTableItem_Attendance : SubTableItem
{
    public int day;
    [IdOf<SubTableItem_RandomBox>] public string rewardRandomBoxId = "";
}

public sealed class SubTableParser_Attendance : SubTableParser<int, SubTableItem_Attendance>
{
    protected override int Get_Key(TableRow p_Row) => p_Row.Int("Day");

    protected override SubTableItem_Attendance Create(int p_Key, TableRow p_Row) => new()
    {
        day = p_Key,
        rewardRandomBoxId = p_Row.String("RewardRandomBoxId"),
    };
}
