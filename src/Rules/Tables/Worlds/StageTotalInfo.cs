/*
 * Carries the result of Table_Extension.Get_StageTotalInfo: scene and box ids from the world's
 * area entry, level and reward multipliers already multiplied through area, chapter and stage, and
 * the rows they came from. Instances are cached and shared between callers, so treat them as
 * read-only.
 */
namespace ROzuredura;

/// <summary>What the world, area, chapter and stage rows say of one stage together.</summary>
public sealed class StageTotalInfo
{
    public string worldId = "";
    public int stageIndex;
    public string groundSceneName = "";
    public LongFloat baseLevel;
    public string rewardRandomBoxId = "";
    public LongFloat rewardMultiply;
    public string firstClearRewardRandomBoxId = "";
    public LongFloat firstClearRewardMultiply;
    public string bonusRewardRandomBoxId = "";
    public LongFloat bonusRewardMultiply;
    public string specialRewardRandomBoxId = "";
    public LongFloat specialRewardMultiply;
    public required SubTableItem_World worldSubTableItem;
    public required SubTableItem_Area areaSubTableItem;
    public required SubTableItem_Chapter chapterSubTableItem;
    public required SubTableItem_Stage stageSubTableItem;

    /// <summary>
    /// Turns the index counted from 0 into a number counted from 1: index 0 is stage 1.
    /// </summary>
    public int StageNum => stageIndex + 1;
}
