/*
 * Links challenge grades to goddess levels; the parser keys rows by grade, while the table
 * searches the other way, from level to grade.
 */
namespace ROzuredura;

public sealed class SubTable_GoddessChallengeGrade : SubTable<int, SubTableItem_GoddessChallengeGrade>
{
    /// <summary>
    /// Takes the last row whose level is reached, so rows must ascend by goddessLevel. With levels
    /// 1, 10 and 20, level 15 gives the second row's grade; below 1 gives 0.
    /// </summary>
    public int Get_ChallengeGrade(int p_Level) => tableItem_Dic.Values.LastOrDefault(x => x.goddessLevel <= p_Level)?.challengeGrade ?? 0;
}

public sealed class SubTableItem_GoddessChallengeGrade : SubTableItem
{
    public int challengeGrade;
    public int goddessLevel;
}

public sealed class SubTableParser_GoddessChallengeGrade : SubTableParser<int, SubTableItem_GoddessChallengeGrade>
{
    protected override int Get_Key(TableRow p_Row) => p_Row.Int("ChallengeGrade");

    protected override SubTableItem_GoddessChallengeGrade Create(int p_Key, TableRow p_Row) => new()
    {
        challengeGrade = p_Key,
        goddessLevel = p_Row.Int("GoddessLevel"),
    };
}
