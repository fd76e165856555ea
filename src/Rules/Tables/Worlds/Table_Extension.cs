/*
 * Resolves a world id and a running stage index to one StageTotalInfo, and keeps recent results.
 * Get_StageTotalInfo looks in the cache first and otherwise calls Create_StageTotalInfo, which
 * uses Walk twice, over areas and then chapters, to narrow the index down to a stage. The cache
 * isn't kept per table, so an entry matches only with the table its world row belongs to, and
 * Clear_StageTotalInfo lets go of those rows.
 */
namespace ROzuredura;

public static class Table_Extension
{
    private const int MaxCachedCount = 30;

    private static readonly HostStatic<List<StageTotalInfo>> cachedStageTotalInfo = new(static () => []);

    /// <summary>The stage of a world, counted from 0 across all its areas and chapters.</summary>
    public static StageTotalInfo? Get_StageTotalInfo(this Table p_Table, string p_WorldId, int p_StageIndex)
    {
        List<StageTotalInfo> cached = cachedStageTotalInfo.Value;
        foreach (StageTotalInfo info in cached)
        {
            if (info.stageIndex == p_StageIndex && info.worldId == p_WorldId && info.worldSubTableItem.table == p_Table) return info;
        }
        // A failed lookup isn't cached, so it's worked out again on each call.
        if (Create_StageTotalInfo(p_Table, p_WorldId, p_StageIndex) is not { } created) return null;

        cached.Add(created);
        // The oldest entry goes first, however recently it was read: adding a 31st drops the one
        // at index 0.
        if (cached.Count > MaxCachedCount) cached.RemoveAt(0);
        return created;
    }

    /// <summary>
    /// A star count outside 1 to 7 gives an empty text without a lookup.
    /// </summary>
    public static string Get_StarString(this Table p_Table, int p_Star) =>
        p_Star is >= 1 and <= 7 ? p_Table.Get_String($"Str_DragonStar_{p_Star}") : "";

    /// <summary>The cached stages hold rows of the root table that built them.</summary>
    internal static void Clear_StageTotalInfo() => cachedStageTotalInfo.Value.Clear();

    private static StageTotalInfo? Create_StageTotalInfo(Table p_Table, string p_WorldId, int p_StageIndex)
    {
        if (p_Table.Get_SubTable<SubTable_World>().Get_Item(p_WorldId) is not { } world) return null;

        // Counted from 1, so that Walk can compare it with stage counts. Index 34 starts as 35; a
        // first area of 30 stages leaves 5, and a second area of 20 then holds it.
        int remaining = p_StageIndex + 1;
        if (Walk(world.areaInfo_List, x => x.AreaSubTableItem?.StageCount ?? 0, ref remaining) is not { AreaSubTableItem: { } areaItem } area)
        {
            RulesLog.Error($"stringIndex : {p_StageIndex}, worldId : {p_WorldId}");
            return null;
        }
        if (Walk(areaItem.chapterInfo_List, x => x.ChapterSubTableItem?.StageCount ?? 0, ref remaining) is not { ChapterSubTableItem: { } chapterItem } chapter)
        {
            RulesLog.Error($"stringIndex : {p_StageIndex}, worldId : {p_WorldId}, areaId : {area.areaId}");
            return null;
        }
        // Walk leaves remaining between 1 and the chapter's StageCount, so the index stays in
        // range: 5 picks entry 4.
        SubTableItem_Chapter.StageInfo stage = chapterItem.stageInfo_List[remaining - 1];
        if (stage.StageSubTableItem is not { } stageItem) return null;

        // Level and reward multipliers are products over area, chapter and stage: a base level of
        // 10 with 1.5 and 1.2 gives 18.
        return new()
        {
            worldId = p_WorldId,
            stageIndex = p_StageIndex,
            groundSceneName = area.groundSceneName,
            baseLevel = area.baseLevel * chapter.levelMultiply * stage.levelMultiply,
            rewardRandomBoxId = area.randomBoxId ?? "",
            rewardMultiply = area.baseRewardMultiply * chapter.rewardMultiply * stage.rewardMultiply,
            firstClearRewardRandomBoxId = area.firstClearRandomBoxId ?? "",
            firstClearRewardMultiply = area.baseFirstClearRewardMultiply * chapter.firstClearRewardMultiply * stage.firstClearRewardMultiply,
            bonusRewardRandomBoxId = area.bonusRandomBoxId ?? "",
            bonusRewardMultiply = area.baseBonusRewardMultiply * chapter.bonusRewardMultiply * stage.bonusRewardMultiply,
            specialRewardRandomBoxId = area.specialRandomBoxId ?? "",
            specialRewardMultiply = area.baseSpecialRewardMultiply * chapter.specialRewardMultiply * stage.specialRewardMultiply,
            worldSubTableItem = world,
            areaSubTableItem = areaItem,
            chapterSubTableItem = chapterItem,
            stageSubTableItem = stageItem,
        };
    }

    /// <summary>The part that holds the stage; what remains is the stage's number within it.</summary>
    private static T? Walk<T>(List<T> p_Parts, Func<T, int> p_StageCount, ref int p_Remaining) where T : class
    {
        foreach (T part in p_Parts)
        {
            int count = p_StageCount(part);
            // The check against 0 keeps a negative stage index from matching: it runs through the
            // parts and ends in null. A part that counts 0 stages is passed over as well.
            if (p_Remaining > 0 && p_Remaining <= count) return part;
            p_Remaining -= count;
        }
        return null;
    }
}
