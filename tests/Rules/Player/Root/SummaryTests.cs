/*
 * Checks two read-only views built for looking at data: the summary of one player, and the map
 * that gathers the texts of several languages.
 */
namespace ROzuredura.Tests.Rules.Player.Root;

public class SummaryTests : PlayerTest
{
    [Fact]
    public void A_summary_tells_what_the_player_has()
    {
        Start();
        Grant(AssetId.Asset_Gold, 5);
        Grant("Asset_fire_2", 3);
        // A stage index counts from 0, so index 4 shows up below as 5 cleared stages.
        Get<SubPlayerData_Campaign>()._dataWorldSuccess_Dic["Campaign_Fire"].farthestSuccessStageIndex = 4;

        var summary = new PlayerDataSummary(Player);

        Assert.Equal(
            (5, 5, 0),
            summary.assets.Where(a => a.id == AssetId.Asset_Gold).Select(a => (a.count, a.totalAddedCount, a.totalConsumedCount)).Single());
        // The character id is the asset id without its Asset_ prefix, and the 3 is the granted
        // count.
        Assert.Contains(new PlayerDataSummary.Character("fire_2", "", 3, 2, true, 0), summary.characters);
        Assert.Contains(new PlayerDataSummary.CampaignClearInfo(AttributeId.Fire, 5), summary.campaignClearInfos);
        Assert.Equal(["fire_1", "fire_2", "fire_3"], summary.evolutionSets.Single(s => s.id == "Fire").characterIds);
    }

    [Fact]
    public void All_languages_of_a_text_stand_together()
    {
        var map = new GlobalStringMap("1");
        map.Add([Texts("English", "Dragon"), Texts("Korean", "용")]);
        // The map is keyed by text id first and language second, the other way round from the
        // input, which has one table per language.
        Assert.Equal(("Dragon", "용"), (map.itemDic["Str_A"]["English"], map.itemDic["Str_A"]["Korean"]));
    }

    /// <summary>
    /// One language with a single text; the id Str_A is shared so that the languages meet in one
    /// entry.
    /// </summary>
    private static SubTable_String Texts(string p_Language, string p_Text) => new()
    {
        language = p_Language, tableItem_Dic = new() { ["Str_A"] = p_Text },
    };
}
