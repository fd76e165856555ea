/*
 * Gathers the generated sheets into one array, handing a single box sheet to each writer that
 * takes it and listing that sheet's own table last.
 */
namespace ROzuredura.Authoring;

internal static class Generator
{
    /// <summary>All tables that follow formulas.</summary>
    public static Sheet[] Write()
    {
        var boxes = new BoxSheet();
        return
        [
            .. new DragonSheets().Write(), .. new StatSheets().Write(), .. new SkillSheets().Write(), .. FindingSheets.Write(boxes),
            .. new StageSheets().Write(), .. new WorldSheets().Write(),
            .. ArtifactSheets.Write(boxes), .. ProgressSheets.Write(), .. BossRewardSheets.Write(boxes), boxes.Boxes,
        ];
    }
}
