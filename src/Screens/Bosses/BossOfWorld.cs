/*
 * Finds the boss of a world's stage, as the last enemy of type Boss when its waves are read in
 * order, and shows his model.
 */
namespace ROzuredura;

internal static class BossOfWorld
{
    /// <summary>Who waits at the end of a world's stage.</summary>
    public static SubTableItem_Character? Get_Boss(this SubTableItem_World p_World, int p_StageIndex = 0) =>
        p_World.table.Get_StageTotalInfo(p_World.worldId, p_StageIndex)?.stageSubTableItem.spawnInfo_List
            .SelectMany(static wave => wave.enemyInfo_List)
            .Select(enemy => p_World.table.Get_SubTable<SubTable_Character>().Get_Item(enemy.characterId))
            .LastOrDefault(static row => row?.characterType == CharacterType.Boss);

    /// <summary>
    /// Without a world, stage info or boss, the view stays as it is.
    /// </summary>
    public static void Show_Boss(this ModelView p_Model, SubTableItem_World? p_World, int p_StageIndex = 0)
    {
        if (p_World?.Get_Boss(p_StageIndex) is { } boss) p_Model.Show_Prefab(boss.HighModelResourcePath);
    }
}
