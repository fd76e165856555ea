/*
 * Covers league battles, from their start to a regular or an abandoned end, and the copying of a
 * team of six into the two friendly teams. Begin gives the player three dragons, two tickets and a
 * season in the top league, and Challenge starts a battle with a deck whose third member the test
 * picks. The player keeps the state of the battle, so an end is only accepted after a start and
 * only once.
 */
using ROzuredura.Tests.Rules.Actions.RandomPlay;
using ROzuredura.Tests.Rules.Dragons;

namespace ROzuredura.Tests.Rules.Actions;

public class LeagueActionTests : DragonTest
{
    private SubPlayerData_RankingPVP League => Get<SubPlayerData_RankingPVP>();

    [Fact]
    public void A_battle_costs_its_ticket_when_it_ends_and_is_settled_once()
    {
        Begin();
        // Starting leaves both tickets in place; the end takes one.
        Assert.Equal((ActionResultType.Success, 2), (Challenge("tree_1").actionResultType, CountOf(AssetId.Asset_RankingPVPTicket)));
        ActionItem_RankingPVP_End end = ActionItem_RankingPVP_End.Run(
            Player, Now, DataBattleRecord.Create(true, 30, Now, Deck("tree_1"), Deck("star_1")));
        Assert.Equal(
            (10, 10, 1, 1),
            (end.addedWinPoint, League.currDailySeason.winPoint, League.totalWinCount, CountOf(AssetId.Asset_RankingPVPTicket)));
        Assert.NotEmpty(end.addedRewardAssets);
        // The same record is handed in again and refused, and the ticket count below shows that
        // nothing was taken twice.
        Assert.Equal(ActionResultType.Error, ActionItem_RankingPVP_End.Run(Player, Now, end.dataBattleRecord).actionResultType);
        Assert.Equal(1, CountOf(AssetId.Asset_RankingPVPTicket));
        TakeErrors();
    }

    [Fact]
    public void A_battle_that_was_left_counts_as_lost()
    {
        Begin();
        Challenge("tree_1");
        ActionItem_RankingPVP_AbnormalEnd end = ActionItem_RankingPVP_AbnormalEnd.Run(Player, Now);
        // A battle that was left still brings 2 points against the 10 of a win, and it costs its
        // ticket like any other.
        Assert.Equal((2, 1, 1), (end.addedWinPoint, League.totalLoseCount, CountOf(AssetId.Asset_RankingPVPTicket)));
        Assert.Equal(ActionResultType.Error, ActionItem_RankingPVP_AbnormalEnd.Run(Player, Now).actionResultType);
        // Read after both calls, so the refused second one has put nothing more into the inbox.
        Assert.Single(Wallet.Get_AssetList<AssetInboxItem>());
        TakeErrors();
    }

    [Fact]
    public void Only_dragons_that_the_player_has_may_fight()
    {
        Begin();
        // Begin does not hand out star_1, so the player's own deck is at fault here. The
        // opponent's deck has star_1 in all these battles.
        Assert.Equal(ActionResultType.Error, Challenge("star_1").actionResultType);
        Assert.False(League.isBattle);
        TakeErrors();
    }

    [Fact]
    public void A_battle_that_was_left_goes_on_although_a_dragon_has_grown_since()
    {
        Begin();
        Challenge("tree_1");
        // Leaves no copy of tree_1, as growing into the next stage can. Since the battle is
        // already under way, the start is accepted again and counted as the second.
        Act(() => Characters.Get_DataCharacter("tree_1")!.count = 0);
        Assert.Equal((ActionResultType.Success, 2), (Challenge("tree_1").actionResultType, League.battleCount));
    }

    [Fact]
    public void A_team_of_six_fills_both_teams_of_a_league_member_by_member()
    {
        Start(RichTables.Fill);
        string[] members = ["fire_1", "water_1", "tree_1", "ember_1", "river_1", "star_1"];
        foreach (string id in members) Hold(id);
        List<string> saved = [];
        // Notes the team as it stands at each save, so the order and the steps in between can be
        // checked and not just the final teams.
        Characters.OnApplied_TeamSaved += (_, team) => saved.Add($"{team}: {string.Join(' ', Team(team).CharacterId_List)}");

        ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Campaign, [.. members[..5]]);
        // Five members are one too few to fill two teams of three.
        Assert.Equal(ActionResultType.Fail, ActionItem_FriendlyPVP_CopyDeck.Run(Player, Now, TeamPresetId.Campaign).actionResultType);
        ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Campaign, [.. members]);
        // Drops what was noted while the campaign team was saved, so that only the saves of the
        // copying are compared.
        saved.Clear();
        Assert.Equal(ActionResultType.Success, ActionItem_FriendlyPVP_CopyDeck.Run(Player, Now, TeamPresetId.Campaign).actionResultType);
        Assert.Equal(
            [
                "FriendlyPVP_0: fire_1", "FriendlyPVP_0: fire_1 water_1", "FriendlyPVP_0: fire_1 water_1 tree_1",
                "FriendlyPVP_1: ember_1", "FriendlyPVP_1: ember_1 river_1", "FriendlyPVP_1: ember_1 river_1 star_1",
            ],
            saved);
    }

    private void Begin()
    {
        Start(RichTables.Fill);
        foreach (string id in new[] { "fire_1", "water_1", "tree_1" }) Hold(id);
        Grant(AssetId.Asset_RankingPVPTicket, 2);
        // The season is set by hand, since a battle needs one to add its points to.
        Act(() => League.currDailySeason = new() { seasonId = "Today", leagueId = $"{RankingPVPLeagueType.Top}" });
    }

    private ActionItem_RankingPVP_Start Challenge(string p_ThirdId) =>
        ActionItem_RankingPVP_Start.Run(Player, Now, Deck(p_ThirdId), Deck("star_1"), 0, 0, [], [], [], false, false);

    /// <summary>
    /// Builds one team of three in which only the last member varies. As fire_1 and water_1 are
    /// held after Begin, p_ThirdId alone decides whether the player may fight with it.
    /// </summary>
    private static NetDataPVPDeck Deck(string p_ThirdId) => new()
    {
        userBasic = new(),
        netDataTeamPreset_List = [new() { netDataCharacter_List = [new() { characterId = "fire_1" }, new() { characterId = "water_1" }, new() { characterId = p_ThirdId }] }],
    };
}
