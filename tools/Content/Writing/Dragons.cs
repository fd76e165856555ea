/*
 * Reads the design sheets "rarities", "roles" and "dragons" once into records that the sheet
 * writers share. Each line holds its rarity and role records and derives its ids and powers from
 * them. Static properties are initialized in the order of the text, so Rarities and Roles have to
 * stay above Lines.
 */
namespace ROzuredura.Authoring;

internal sealed record DragonRarity(string Id, int StageCount, int FirstStar, double Power, int CopiesToEvolve, double PowerPerEvolution,
    double HoldEffect, double SkillPower, int SoulsPerCopy, double LevelCost);

internal sealed record DragonRole(string Id, TableRow Row);

/// <summary>One uncommon dragon with all its stages, as the sheet "dragons" describes it.</summary>
internal sealed record DragonLine(string Id, string Attribute, DragonRarity Rarity, DragonRole Role, TableRow Row)
{
    public IEnumerable<int> Stages => Enumerable.Range(0, Rarity.StageCount);

    public string StageId(int stage) => $"dragon_{Attribute.ToLowerInvariant()}_{Rarity.Id.ToLowerInvariant()}_{Id}_{stage}";

    public string StatId(int stage) => $"{Rarity.Id}_{Role.Id}_{stage}";

    /// <summary>
    /// Grows by a constant factor: power 100 with 1.5 per evolution gives 100, 150 and 225 for
    /// stages 0 to 2.
    /// </summary>
    public double Power(int stage) => Rarity.Power * Math.Pow(Rarity.PowerPerEvolution, stage);
}

internal static class Dragons
{
    public const int CommonGradeCount = 11;

    /// <summary>
    /// Two rows with the same rarity make ToDictionary throw.
    /// </summary>
    public static Dictionary<string, DragonRarity> Rarities { get; } = ContentFolder.Design("rarities").Select(row => new DragonRarity(
        row.String("Rarity"), row.Int("StageCount"), row.Int("FirstStar"), row.Float("Power"),
        row.Int("CopiesToEvolve"), row.Float("PowerPerEvolution"),
        row.Float("HoldEffect"), row.Float("SkillPower"), row.Int("SoulsPerCopy"), row.Float("LevelCost"))).ToDictionary(rarity => rarity.Id);

    public static Dictionary<string, DragonRole> Roles { get; } =
        ContentFolder.Design("roles").Select(row => new DragonRole(row.String("Role"), row)).ToDictionary(role => role.Id);

    /// <summary>
    /// A rarity or role that its own sheet lacks throws here, while the class is being initialized.
    /// </summary>
    public static List<DragonLine> Lines { get; } =
        [
            .. ContentFolder.Design("dragons")
                .Select(
                    row => new DragonLine(row.String("Line"), row.String("Attribute"), Rarities[row.String("Rarity")], Roles[row.String("Role")], row))
        ];

    /// <summary>
    /// Pads the grade to two digits, so grade 3 is dragon_common_03.
    /// </summary>
    public static string CommonId(int grade) => $"dragon_common_{grade:00}";
}
