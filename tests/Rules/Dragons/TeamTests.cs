/*
 * Tests the teams of each mode: who is in them, whose stat changes they hear, how strong they are
 * and who may join. The constructor adds the single-stage lines Tree and Gold to Fire and Water,
 * which makes four lines for a campaign team with room for three. Teams are changed either
 * directly through their preset or through Characters, which also applies the rules of joining and
 * copying.
 */
namespace ROzuredura.Tests.Rules.Dragons;

public class TeamTests : DragonTest
{
    private const string CampaignWorld = "Campaign_Neutral";

    public TeamTests() => Start(t => t
        .Line("Tree", CharacterType.Uncommon, RarityId.Rare, AttributeId.Tree, "tree_1")
        .Line("Gold", CharacterType.Uncommon, RarityId.Rare, AttributeId.Neutral, "gold_1"));

    [Fact]
    public void A_new_set_of_members_tells_those_who_come_and_go()
    {
        DataTeamPreset team = Team(TeamPresetId.Campaign);
        Act(() => team.Apply_Set(["fire_1", "water_1"]));
        int changed = 0, decks = 0;
        team.OnStatChanged += () => changed++;
        Characters.OnApplied_DeckChanged += id => decks += id == TeamPresetId.Campaign ? 1 : 0;

        Act(() => team.Apply_Set(["water_1", "tree_1"]));
        // One replacement raises OnStatChanged three times, but the deck event once.
        Assert.Equal((3, 1), (changed, decks));
        // fire_1 has left, so its call must not reach the team. tree_1 has come in, so its call
        // below must.
        Stage("fire_1").OnTotalStatChanged();
        Assert.Equal(3, changed);
        Stage("tree_1").OnTotalStatChanged();
        Assert.Equal(4, changed);
        Assert.True(team.IsSameTeam(["water_1", "tree_1"]));
        // The order of the members matters for the comparison.
        Assert.False(team.IsSameTeam(["tree_1", "water_1"]));
    }

    [Fact]
    public void A_member_that_stands_twice_stays_heard_when_one_copy_leaves()
    {
        DataTeamPreset team = Team(TeamPresetId.Campaign);
        Act(() => team.Apply_Set(["fire_1", "fire_1"]));
        Act(() => team.Apply_Remove("fire_1"));
        // Removing takes out one copy by default. The copy that stays keeps the team listening,
        // and is heard once.
        Assert.Equal((1, 1), (team.Count, team.GetCount("fire_1")));
        int changed = 0;
        team.OnStatChanged += () => changed++;
        Stage("fire_1").OnTotalStatChanged();
        Assert.Equal(1, changed);
        // Asks for two copies when one is left, which simply empties the team.
        Act(() => team.Apply_Remove("fire_1", 2));
        Assert.Equal(0f, team.Get_TotalPowerAmount());
    }

    [Fact]
    public void Power_is_the_sum_of_the_members()
    {
        Act(() => Team(TeamPresetId.WorldBoss).Apply_Set(["fire_1", "water_1", "water_1"]));
        // water_1 stands twice and counts twice. Each dragon at level 1 brings 962.5.
        Assert.Equal(3 * 962.5f, Team(TeamPresetId.WorldBoss).Get_TotalPowerAmount());
    }

    /// <summary>
    /// The saved team is one fire_1 in both cases, so the number of copies held decides: three
    /// still fit the capacity of 3, four do not. The GuildBoss team is not filled in either case.
    /// </summary>
    [Theory]
    [InlineData(3, true)]
    [InlineData(4, false)]
    public void The_boss_teams_follow_the_campaign_while_every_dragon_fits_in(int p_Copies, bool p_IsCopied)
    {
        Hold("fire_1", p_Copies);
        Act(() => Characters.Apply_Save_Team(ModeId.Campaign, TeamPresetId.Campaign, ["fire_1"]));
        string[] bosses =
        [
            TeamPresetId.DailyBoss_Neutral, TeamPresetId.DailyBoss_Fire, TeamPresetId.DailyBoss_Water,
            TeamPresetId.DailyBoss_Tree, TeamPresetId.DealBoss_Neutral,
        ];
        Assert.All(bosses, id => Assert.Equal(p_IsCopied, Team(id).Contains("fire_1")));
        Assert.Equal(0, Team(TeamPresetId.GuildBoss).Count);
    }

    [Fact]
    public void A_dragon_joins_while_there_is_room_and_its_line_is_free()
    {
        Act(() =>
        {
            Assert.True(Join("fire_1"));
            // fire_2 belongs to the same line as fire_1, which is already in the team.
            Assert.False(Join("fire_2"));
            // While Water serves Fire as its master, its dragons cannot join.
            Line("Water").Apply_Set_Master(Line("Fire"));
            Assert.False(Join("water_1"));
            Line("Water").Apply_Clear_Master();
            Assert.True(Join("water_1"));
            Assert.True(Join("tree_1"));
            // The line is free, but three members already fill the team.
            Assert.False(Join("gold_1"));
        });
        Assert.Equal(["fire_1", "water_1", "tree_1"], Team(TeamPresetId.Campaign).CharacterId_List);

        bool Join(string p_Id) => Characters.Apply_TryAdd_TeamMember(CampaignWorld, TeamPresetId.Campaign, p_Id);
    }

    [Fact]
    public void Rewarded_dragons_enter_the_battle_copy_by_copy()
    {
        List<EnterBattleCharacterInfo> infos = [];
        Act(() =>
        {
            List<Asset> rewards = [Value("Asset_fire_1", 2), Value(AssetId.Asset_Gold, 5), Value($"Asset_{CharacterId.DragonCommon00}", 1)];
            Wallet.Apply_Add_Asset(rewards, out _);
            infos = Characters.Apply_AddMemberToCampaignTeam_FromAsset(rewards, true);
        });
        // The first copy counts as new even though the wallet received it beforehand. The second
        // finds its line taken and stays out, and the gold gives no entry.
        Assert.Equal(["fire_1 True True", "fire_1 False False", "dragon_common_00 False True"],
            infos.Select(x => $"{x.dataCharacter.characterId} {x.isNewChar} {x.toBeEnteredIntoBattle}"));
    }

    [Theory]
    [InlineData(ModeId.Campaign, 0, 3, 8)]
    [InlineData(ModeId.Journey, 2, 2, 2)]
    [InlineData(ModeId.RankingPVP, 0, 3, 3)]
    [InlineData(ModeId.GuildBoss, 4, 4, 4)]
    [InlineData(ModeId.WorldBoss, 3, 3, 3)]
    [InlineData((ModeId)8, 0, 0, 0)]
    public void Every_mode_has_its_team_size(ModeId p_ModeId, int p_Min, int p_Max, int p_Largest) =>
        Assert.Equal(
            (p_Min, p_Max, p_Largest),
            (Characters.Get_UncommonEnterMinCount(p_ModeId), Characters.Get_UncommonEnterMaxCount(p_ModeId), Characters.Get_UncommonMaxCount(p_ModeId)));
}
