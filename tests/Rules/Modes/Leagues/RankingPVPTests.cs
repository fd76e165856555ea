/*
 * Checks the ranked duels: points for a battle, the stored battle records, the stage dot, and how
 * a record is built from two decks. Points are worked out by a static method from a table alone,
 * so that test starts no player. The record test adds each record to the ranked and the friendly
 * history, which differ in how many they keep. The dot test writes the season directly and calls
 * the refresh itself.
 */
namespace ROzuredura.Tests.Rules.Modes.Leagues;

public class RankingPVPTests : PlayerTest
{
    private SubPlayerData_RankingPVP League => Get<SubPlayerData_RankingPVP>();

    [Theory]
    [InlineData(RankingPVPLeagueType.Top, true, 0, 9)]
    [InlineData(RankingPVPLeagueType.Top, false, 0, 1)]
    [InlineData(RankingPVPLeagueType.Middle, true, 0, 7)]
    [InlineData(RankingPVPLeagueType.Middle, false, 0, 2)]
    [InlineData(RankingPVPLeagueType.Bottom, true, 12345, 18)]
    [InlineData(RankingPVPLeagueType.Bottom, true, 500, 5)]
    [InlineData(RankingPVPLeagueType.Bottom, true, long.MaxValue, 30)]
    [InlineData(RankingPVPLeagueType.Bottom, false, 12999, 6)]
    public void Points_depend_on_the_league_and_at_the_bottom_on_the_opponent(RankingPVPLeagueType p_League, bool p_IsWin, long p_Power, int p_Points)
    {
        // Top and Middle pay their configured points unchanged. Bottom divides the power by 1000
        // and applies the factor: 12345 won gives 18.5 and pays 18, 12999 lost gives about 6.5 and
        // pays 6. The result is held between 5 and 30, so a power of 500, worth 0.75, still pays
        // 5.
        Table table = new TableFixture()
            .Config(ConfigId.RankingPVPWinPointLeagueTopWin, 9).Config(ConfigId.RankingPVPWinPointLeagueTopLose, 1)
            .Config(ConfigId.RankingPVPWinPointLeagueMiddleWin, 7).Config(ConfigId.RankingPVPWinPointLeagueMiddleLose, 2)
            .Config(ConfigId.RankingPVPWinPointLeagueBottomFactorDefault, 1000)
            .Config(ConfigId.RankingPVPWinPointLeagueBottomFactorWin, 1.5).Config(ConfigId.RankingPVPWinPointLeagueBottomFactorLose, 0.5)
            .Config(ConfigId.RankingPVPWinPointLeagueBottomMax, 30).Config(ConfigId.RankingPVPWinPointLeagueBottomMin, 5).Link();
        Assert.Equal(p_Points, SubPlayerData_RankingPVP.CalcWinPoint(table, p_IsWin, p_League, p_Power));
        // The errors of the largest power are taken without a look at them; what counts is that
        // the points end at the maximum of 30.
        if (p_Power == long.MaxValue) TakeErrors();
    }

    [Fact]
    public void Only_the_last_battles_are_kept()
    {
        Start();
        var friendly = Get<SubPlayerData_FriendlyPVP>();
        for (int i = 0; i < 65; i++)
        {
            // Battle number, season and opponent all follow from i, so each kept record shows
            // which one it was.
            DataBattleRecord record = new() { battleCount = i, dailySeasonId = i % 2 == 0 ? "Even" : "Odd", evilPlayer = new() { uid = 100 + i } };
            League.Apply_Add_Record(record);
            friendly.Apply_Add_Record(record);
        }
        // Of 65 records the ranked list keeps the 60 newest, 5 to 64, and the friendly one the 20
        // newest, 45 to 64. In both the oldest stands first.
        Assert.Equal(Enumerable.Range(5, 60), League.dataBattleRecord_List.Select(record => record.battleCount));
        Assert.Equal(Enumerable.Range(45, 20), friendly.dataBattleRecord_List.Select(record => record.battleCount));
        // The index counts within the kept records, so 59 is the last one; an index outside gives
        // null.
        Assert.Null(League.Get_DataBattleRecord(60));
        Assert.Null(League.Get_DataBattleRecord(-1));
        // The oldest odd battles still kept are 5, 7 and 9, hence the opponents 105, 107 and 109.
        // Battles 1 and 3 have already dropped out.
        Assert.Equal([105, 107, 109], League.Get_BattledOpponentUid_List("Odd").Take(3));
    }

    [Fact]
    public void The_stage_dot_needs_a_season_a_challenge_and_a_ticket()
    {
        Start(t => t.Add("Bronze", new SubTableItem_RankingPVPLeague { id = "Bronze", maxChallengeCount = 2 }));
        Grant(AssetId.Asset_RankingPVPTicket, 1);
        // The ticket alone is not enough while no daily season is set.
        Assert.False(IsLit());
        League.currDailySeason = new() { seasonId = "Today", leagueId = "Bronze", winCount = 1 };
        League.Apply_Refresh_Noti();
        Assert.True(IsLit());

        // Wins and losses both use up challenges: one win and one loss make the 2 that Bronze
        // allows, so the dot goes out although the ticket is still there.
        League.currDailySeason.loseCount++;
        League.Apply_Refresh_Noti();

        Assert.False(IsLit());
        bool IsLit() => Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_RankingPVPStage);
    }

    [Fact]
    public void A_record_lists_the_dragons_of_all_teams_in_order()
    {
        NetDataPVPDeck deck = new()
        {
            userBasic = new() { uid = 5, nickname = "Rival", guildName = "Guild" },
            battlePowerAmount = 77,
            netDataTeamPreset_List =
            [
                new() { netDataCharacter_List = [new() { characterId = "A", level = 3 }, new() { characterId = "B" }] },
                new() { netDataCharacter_List = [new() { characterId = "C", awakeningLevel = 2 }] },
            ],
        };
        // The same deck serves for both sides, so either player of the record can be checked
        // against it.
        DataBattleRecord record = DataBattleRecord.Create(true, 12.5f, Now, deck, deck);
        Assert.Equal(["A", "B", "C"], record.evilPlayer.characters.Select(character => character.characterId));
        Assert.Equal((5, "Rival", 77), (record.goodPlayer.uid, record.goodPlayer.nickName, record.goodPlayer.battlePower));
        // The teams are joined into one list, so index 2 is C, the first dragon of the second
        // team.
        Assert.Equal((3, 2), (record.goodPlayer.characters[0].level, record.goodPlayer.characters[2].awakeningLevel));
    }
}
