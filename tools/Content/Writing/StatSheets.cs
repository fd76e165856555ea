/*
 * Turns the curves of the design sheet into one stat row per common grade, per stage of each
 * rarity and role, and per monster. Write chooses the multipliers for power and cost by the name
 * of the curve, and Add applies them and writes the cells.
 */
namespace ROzuredura.Authoring;

/// <summary>The numbers behind every dragon and monster. All of them grow by the curves of the sheet "stats".</summary>
internal sealed class StatSheets
{
    private const double PowerPerCommonGrade = 1.6;

    private static readonly string[] Amounts = ["Damage", "Defense", "Hp"], Fractions = ["CriticalChance", "CriticalDamage"];
    private readonly Sheet _stats = new("Stat");

    public Sheet[] Write()
    {
        foreach (TableRow row in ContentFolder.Design("stats"))
        {
            switch (row.String("Stat"))
            {
                case "Common":
                    // Cost grows more slowly than power: grade 2 has 2.56 times the power for 1.69
                    // times the cost.
                    for (int grade = 0; grade < Dragons.CommonGradeCount; grade++)
                        Add($"Common_{grade}", row, Math.Pow(PowerPerCommonGrade, grade), Math.Pow(1.3, grade));
                    break;
                case "Uncommon":
                    // Lines that share rarity and role share their stats, so one of them stands
                    // for all and no id is written twice.
                    foreach (DragonLine line in Dragons.Lines.DistinctBy(line => (line.Rarity, line.Role)))
                        foreach (int stage in line.Stages) Add(line.StatId(stage), row, line.Power(stage), line.Rarity.LevelCost, line.Role.Row);
                    break;
                // Any other name is taken as a monster's id; its cost of 0 also zeroes the base
                // and growth of the second cost.
                case var monster:
                    Add(monster, row, 1, 0);
                    break;
            }
        }
        return [_stats];
    }

    private void Add(string id, TableRow curve, double power, double cost, TableRow? role = null)
    {
        List<(string, object?)> cells = [("ID", id)];
        foreach (string stat in Amounts)
        {
            bool isArmor = stat == "Defense";
            // Defense leaves out power and takes its own growth with exponent 0; a role still
            // scales it.
            double first = curve.Float(stat) * (isArmor ? 1 : power) * (role?.Float(stat) ?? 1);
            double growth = curve.Float(isArmor ? "DefenseGrowth" : "Growth"), exponent = isArmor ? 0 : curve.Float("Curve");
            cells.AddRange([($"{stat}_Base", Round(first)), ($"{stat}_AddPerLevel", Round(first * growth)), ($"{stat}_Square", Math.Round(exponent, 3))]);
        }
        // A role's fractions replace those of the curve instead of multiplying them.
        foreach (string stat in Fractions) cells.Add(($"{stat}_Base", Math.Round((role ?? curve).Float(stat), 3)));
        cells.AddRange(
        [
            ("Cost_Base", (long)(curve.Int("Cost") * cost)), ("Cost_AddPerLevel", (long)(curve.Int("CostPerLevel") * cost)),
            ("Cost_revision1", Math.Round(curve.Float("CostCurve") * cost, 2)),
            ("Cost2_Base", cost > 0 ? 5 : 0), ("Cost2_AddPerLevel", cost > 0 ? 1 : 0), ("Cost2_revision1", 10),
        ]);
        _stats.Add([.. cells]);
    }

    /// <summary>Three figures are enough to balance with, and pleasant to read.</summary>
    private static double Round(double value)
    {
        // Zero has no logarithm, so it leaves early. Otherwise the unit is that of the third
        // figure: 1234 has unit 10 and becomes 1230.
        if (value == 0) return 0;
        double unit = Math.Pow(10, Math.Floor(Math.Log10(value)) - 2);
        return Math.Round(value / unit) * unit;
    }
}
