using ROzuredura.Authoring;
using ROzuredura.Server;
using ROzuredura.Tests.Rules;

namespace ROzuredura.Tests.Content;

/// <summary>The guide has one task at a time, so each of them has to be possible wherever the player then stands.</summary>
public sealed class GuideQuestTests : RulesTest
{
    private readonly Table _table;

    public GuideQuestTests() => _table = GameContent.Load("English");

    private List<SubTableItem_Quest> Tasks => [.. _table.Get_SubTable<SubTable_Quest>().tableItem_Dic.Values
        .Where(static quest => quest.questType == QuestType.Tutorial).OrderBy(static quest => quest.groupIndex).ThenBy(static quest => quest.progress)];

    [Fact]
    public void After_a_homecoming_no_task_asks_for_a_certain_road()
    {
        Assert.DoesNotContain(
            Tasks.SkipWhile(static task => task.termsName != "Comeback"),
            static task => task.termsName == "UseRush" || task is { termsName: "CampaignStageClear", paramString: not "" });
    }

    [Fact]
    public void A_homecoming_that_is_asked_for_is_paid_by_the_task_before()
    {
        List<SubTableItem_Quest> tasks = Tasks;
        foreach (int i in Enumerable.Range(1, tasks.Count - 1)
            .Where(i => tasks[i].termsName is "EnterCampaignWorld" or "Comeback"))
            Assert.Equal("Gift_Comeback_1", tasks[i - 1].rewardAssetId);
    }

    /// <summary>A stored player knows his task only by its place, so a dragon that moved would come twice or never.</summary>
    [Fact]
    public void Dragons_wait_where_they_always_did() => Assert.Equal(
        ["0_4 thimble", "0_8 toast", "1_3 minnow", "1_9 clover", "2_4 pearl", "2_9 cinder", "4_5 quill", "4_11 bramble"],
        Tasks.Where(static task => task.rewardAssetId.StartsWith("Asset_dragon_", StringComparison.Ordinal))
            .Select(static task => $"{task.groupIndex}_{task.progress} {task.rewardAssetId.Split('_')[^2]}"));

    /// <summary>The calendar opens by itself, dragons awaken long after the guide, and the world boss wakes up when it is done.</summary>
    [Fact]
    public void Every_place_is_shown_by_a_task() => Assert.Equal(
        ["Attendance", "Awakening", "WorldBoss"],
        _table.Get_SubTable<SubTable_ContentUnlock>().tableItem_Dic.Keys
            .Except(Tasks.Select(static task => HeadlessPlayer.Lessons.GetValueOrDefault(task.guideId, ""))).Order());

    /// <summary>The bar hides until then.</summary>
    [Fact]
    public void A_task_in_a_screen_waits_until_the_screen_opens()
    {
        var unlocks = _table.Get_SubTable<SubTable_ContentUnlock>();
        Assert.All(
            Tasks.Where(static task => HeadlessPlayer.Lessons.ContainsKey(task.guideId)),
            task => Assert.True(task.openGoddessLevel >= unlocks.Get_Item(HeadlessPlayer.Lessons[task.guideId])!.goddessLevel, task.questId));
    }
}
