/*
 * Makes display text from weekdays, through the string table, and from numbers, as Roman numerals.
 */
using System.Text;

namespace ROzuredura;

public static class StringUtil
{
    /// <summary>
    /// Must stay in falling order with the pairs in between, as the largest fitting value is taken
    /// first: 1994 gives M, CM, XC, IV.
    /// </summary>
    private static readonly (string Numeral, int Value)[] Numerals =
    [
        ("M", 1000), ("CM", 900), ("D", 500), ("CD", 400), ("C", 100), ("XC", 90), ("L", 50), ("XL", 40), ("X", 10),
        ("IX", 9), ("V", 5), ("IV", 4), ("I", 1),
    ];

    /// <summary>
    /// The key ends in the day's first three letters, such as Str_Week_Mon.
    /// </summary>
    public static string Get_DayOfWeekName(DayOfWeek p_DayOfWeek) =>
        Enum.IsDefined(p_DayOfWeek) ? JTableManager.Get_String($"Str_Week_{p_DayOfWeek.ToString()[..3]}") : "";

    public static string Get_Roman(int p_Num)
    {
        if (p_Num is < 0 or > 3999) throw new ArgumentOutOfRangeException(nameof(p_Num), "insert value betwheen 1 and 3999");
        var text = new StringBuilder();
        foreach ((string numeral, int value) in Numerals)
        {
            for (; p_Num >= value; p_Num -= value) text.Append(numeral);
        }
        return text.ToString();
    }
}
