/*
 * Checks the achievements of a newly created player: none may count as earned at the start, and
 * the duel's has to match its text. The tests change the player's data directly and read the
 * quests again through All.
 */
using ROzuredura.Server;
using ROzuredura.Tests.Rules;

namespace ROzuredura.Tests.Content;

public sealed class AchievementTests : RulesTest
{
    private readonly PlayerData _player;

    public AchievementTests() => _player = PlayerData.Create(
        1, Surroundings.UtcNow, Surroundings.UtcNow, 0, 12345, GameContent.Load("English"), "1.0.0", "English", "KR", "KOREA", "Google")!;

    /// <summary>
    /// Filtered anew at each reading, so quests are seen as they stand after a change.
    /// </summary>
    private IEnumerable<QuestInfo> All => _player.Get_SubPlayerData<SubPlayerData_Quest>().QuestInfo_Dic.Values.OfType<QuestInfo_Achievement>();

    [Fact]
    public void None_counts_as_taken_before_it_is_earned() => Assert.DoesNotContain(All, static quest => quest.IsComplete || quest.IsTermsComplete);

    [Theory]
    [InlineData(99_999, false)]
    [InlineData(100_000, true)]
    public void The_duel_asks_for_the_damage_that_it_names(long damage, bool isReached)
    {
        var duel = _player.Get_SubPlayerData<SubPlayerData_DealBoss>();
        duel.Apply_Start(TeamPresetId.DealBoss_Neutral);
        // The duel is started first, since the amount is written into the record of that team. The
        // two cases lie on either side of the limit.
        duel.Get_DataRecord(TeamPresetId.DealBoss_Neutral)!.bestDealAmount = damage;
        QuestInfo quest = All.Single(static quest => quest.TermsName == "DealBossAchieveDeal");
        Assert.Equal(("Deal 100,000 damage in the Legend duel", isReached), (quest.Desc, quest.IsTermsComplete));
    }
}
