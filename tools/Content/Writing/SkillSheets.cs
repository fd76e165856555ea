/*
 * Writes one skill and one hold effect for every stage of every dragon line. Write walks the lines
 * and reads the skill's name from the role's row, AddSkill turns it into numbers, and
 * AddHoldEffect adds the matching row to the second sheet. Both sheets are fields filled during
 * that walk, so Write is meant to run once per instance.
 */
namespace ROzuredura.Authoring;

/// <summary>What each stage of a dragon can learn, and what owning it does for the others.</summary>
internal sealed class SkillSheets
{
    private readonly Sheet _skills = new("Skill"), _holdEffects = new("HoldEffect");

    public Sheet[] Write()
    {
        // What the last stage allows is all there is: companions wait until every skill is mastered.
        Dictionary<string, int> maxLevels = ContentFolder.Edited("SkillLimitLevel")
            .ToDictionary(row => row.String("RarityId"), row => row.Int("Evol_4"));
        foreach (DragonLine line in Dragons.Lines)
        {
            foreach (int stage in line.Stages)
            {
                string skill = line.Role.Row.String($"Skill_{stage}");
                // The prefix decides the kind and is then cut off: TeamDamage becomes the stat
                // Damage with the team flag set.
                bool isForTeam = skill.StartsWith("Team", StringComparison.Ordinal);
                // Power rises by a quarter of the rarity's value per stage, so stage 4 has twice
                // that of stage 0.
                AddSkill(
                    $"Skill_{line.Id}_{stage}", isForTeam ? skill[4..] : skill, isForTeam, line.Rarity.SkillPower * (1 + stage * 0.25), stage,
                    maxLevels[line.Rarity.Id]);
                AddHoldEffect(line, stage);
            }
        }
        return [_skills, _holdEffects];
    }

    /// <summary>Damage, defense and life grow by percent of themselves, the fractions by points.</summary>
    private void AddSkill(string id, string stat, bool isForTeam, double power, int stage, int maxLevel)
    {
        bool isAmount = stat is "Damage" or "Defense" or "Hp";
        // Only amounts scale with power: at 1.25 Damage gives 10, or 5 for a team. Other stats
        // take a fixed number from Points, which throws for a name it does not know. Math.Round
        // sends midpoints to the even digit, so IgnoreDamage for a team, 0.125, becomes 0.12.
        double value = Math.Round((isAmount ? 8 * power : Points(stat)) * (isForTeam ? 0.5 : 1), 2);
        _skills.Add(
            ("Id", id), ("AbilityTypeName", "BuffStat"), ("AbilityCategory", "None"), ("StringValue1", stat), ("Value1_First", isAmount ? value : 0),
            ("Value1_AddPerLevel", isAmount ? value : 0), ("Value2_First", isAmount ? 0 : value), ("Value2_AddPerLevel", isAmount ? 0 : value),
            ("MaxLevel", maxLevel), ("StrId_Name", $"Str_Skill_{(isForTeam ? "Team" : "")}{stat}"),
            ("StrId_Desc", isForTeam ? "Str_SkillDesc_Team" : "Str_SkillDesc_Own"), ("StrId_Symbol", "Str_Word_Arrow"),
            ("StrId_Value1UnitFormat", "Str_Unit_Percent2"), ("StrId_Value2UnitFormat", isAmount ? "" : "Str_Unit_Percent2"),
            ("IsTeamSkill", isForTeam), ("Cost_Level0Value", 10 * (stage + 1)), ("Cost_AddPerLevel", 10 * (stage + 1)));
    }

    /// <summary>Small enough that eighty levels leave chances below one and some damage to take.</summary>
    private static double Points(string stat) => stat switch
    {
        "CriticalChance" => 0.5,
        "IgnoreDamage" => 0.25,
        "IgnoreArmor" => 0.5,
        "CriticalDamage" => 4,
        "ReinforceAttribute" => 2,
        _ => throw new InvalidDataException($"No skill raises {stat}."),
    };

    private void AddHoldEffect(DragonLine line, int stage)
    {
        string stat = line.Role.Id == "Guardian" ? "Hp" : "Damage";
        // The shift doubles the value with each stage: 1, 2, 4, 8, then 16 times the rarity's
        // effect. A Keeper leaves Terms2 empty where other roles name their attribute.
        _holdEffects.Add(
            ("Id", $"Hold_{line.Id}_{stage}"), ("AbilityTypeName", "BuffStat"), ("AbilityCategory", "None"),
            ("Terms2", line.Role.Id == "Keeper" ? "" : line.Attribute), ("StringValue1", stat),
            ("Value1_First", line.Rarity.HoldEffect * (1 << stage)), ("MaxLevel", 1), ("StrId_Name", "Str_HoldEffect"),
            ("StrId_Value1UnitFormat", "Str_Unit_Percent2"), ("Star", line.Rarity.FirstStar + stage));
    }
}
