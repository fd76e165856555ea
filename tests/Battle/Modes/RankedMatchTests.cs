/*
 * Plays ranked matches and friendly duels round by round and checks who wins, how often the end is
 * counted and what is said about it. ArenaPages.Start_Match provides both decks in the league's
 * record; the mode is then entered and its stateType followed from ReadyRound through InBattle to
 * Ending. The tests kill sides by hand or shorten stageTimeLimit, and read the outcome from the
 * win and loss counts and the battle records. Two tests need no match at all and look at the duel
 * window and at the verdict's wording.
 */
using ROzuredura.Engine;
using RoundState = ROzuredura.CompBattleController_Rounds.StateType;

namespace ROzuredura.Tests.Battle.Modes;

public sealed class RankedMatchTests : ModeTest
{
    private SubPlayerData_RankingPVP League => Game.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>();

    [Fact]
    public void Who_survives_a_round_meets_the_next_team_as_he_is()
    {
        CompBattleController_RankingPVP match = Enter_Match();
        // A match begins in ReadyRound, so without this wait the one for ReadyRound after the kill
        // could be met by the first round.
        Game.Until(() => match.stateType == RoundState.InBattle);
        Beat(AllyFlagsType.Evil);
        Game.Until(() => match.stateType == RoundState.ReadyRound);
        PartyMember survivor = match.Get_Ally(AllyFlagsType.Good)!.party_List[0].partyMember_List.First(static member => member.aliveStatus == AliveStatus.Alive);
        float left = survivor.hp;
        // The winner keeps his team 0 while the loser brings in team 1, and the round number goes
        // up by one.
        Assert.Equal((2, 0, 1), (match.RoundNum, match.goodAllyInfo.teamPresetIndex, match.evilAllyInfo.teamPresetIndex));
        // Time enough for the next round's preparation to heal or remove the survivor, if it did
        // so.
        Game.Wait(1.5);
        Assert.Equal((AliveStatus.Alive, left), (survivor.aliveStatus, survivor.hp));
        Assert.Equal(3, match.Get_Ally(AllyFlagsType.Evil)!.party_List[1].partyMember_List.Count(static member => member.aliveStatus == AliveStatus.Alive));

        Game.Until(() => match.stateType == RoundState.InBattle);
        Beat(AllyFlagsType.Evil);
        Game.Until(() => match.stateType == RoundState.Ending);
        // The second lost team ends the match after two rounds, with one win and one record.
        Assert.Equal((1, 0, false, 1), (League.currDailySeason.winCount, League.currDailySeason.loseCount, League.isBattle, League.dataBattleRecord_List.Count));
    }

    [Fact]
    public void A_team_for_friends_is_seen_before_the_second_one_is_chosen()
    {
        var dragons = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        // Copied into a list of its own here, since the campaign team is cut down to its first
        // dragon below.
        List<string> team = [.. dragons.Get_DataTeamPreset(TeamPresetId.Campaign)!.CharacterId_List.Take(3)];
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, JTimer.Get_UTCNow(), TeamPresetId.FriendlyPVP_0, team);
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, JTimer.Get_UTCNow(), TeamPresetId.FriendlyPVP_1, []);
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, JTimer.Get_UTCNow(), TeamPresetId.Campaign, [team[0]]);
        var duels = Game.PlayerData.Get_SubPlayerData<SubPlayerData_FriendlyPVP>();
        duels.copiedTeamPreset = false;
        // With the second team empty there are too few teams for a duel, but the window must still
        // show the first team's leading dragon.
        Assert.False(duels.IsEnoughTeamPresetCount());
        Game.Open(WindowId.FriendlyPVP);
        Assert.Equal(team[0], ((CompGUIWindow_FriendlyPVP)CompGUIWindowManager.Instance!.CurrentWindow!).myDragon.modelName);
    }

    [Fact]
    public void Only_who_still_stands_is_said_to_be_at_an_advantage()
    {
        CompBattleController_RankingPVP match = Enter_Match();
        SubTable_Attribute attributes = JTableManager.RootTable!.Get_SubTable<SubTable_Attribute>();
        Party evil = new() { partyMember_List = match.Get_Ally(AllyFlagsType.Evil)!.Get_PartyMember_List() };
        // Looks for a dragon of the player's whose main attribute adds damage against at least one
        // of the opponents. He then makes up a party alone, so that the advantage shown can come
        // from nobody else.
        PartyMember strong = match.Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List().First(member => evil.partyMember_List.Exists(
            other => attributes.Get_Item(member.subTableItem.mainAttributeId)!.Get_AttributeAddDamage(other.subTableItem.mainAttributeId) > 0));
        Party good = new() { partyMember_List = [strong] };
        match.roundInfoGo.Show(2, good, evil);
        Assert.False(match.roundInfoGo.goodAdvantages.IsEmpty);
        (strong.isSpawned, strong.aliveStatus) = (true, AliveStatus.Disappeared);
        match.roundInfoGo.Show(2, good, evil);
        Assert.True(match.roundInfoGo.goodAdvantages.IsEmpty);
    }

    [Fact]
    public void When_both_last_teams_fall_together_the_player_has_won()
    {
        CompBattleController_RankingPVP match = Enter_Match();
        // When both teams fall together, a round is skipped: the number goes from 1 to 3, hence
        // the step of two.
        for (int round = 1; round <= 3; round += 2)
        {
            Game.Until(() => match.stateType == RoundState.InBattle);
            Assert.Equal(round, match.RoundNum);
            // Beat may let frames pass between the two kills. With the status off Playing the
            // match does not judge in between, and once it is set back it finds both sides fallen
            // at once.
            match.StageStatus = StageStatusType.None;
            Beat(AllyFlagsType.Good);
            Beat(AllyFlagsType.Evil);
            match.StageStatus = StageStatusType.Playing;
            Game.Until(() => match.stateType != RoundState.InBattle);
        }
        Game.Until(() => match.stateType == RoundState.Ending);
        Assert.Equal((1, 0), (League.currDailySeason.winCount, League.currDailySeason.loseCount));
    }

    /// <summary>The first teams fall together; of the last ones one is a moment earlier.</summary>
    [Theory]
    [InlineData(AllyFlagsType.Good, AllyFlagsType.Evil, false)]
    [InlineData(AllyFlagsType.Evil, AllyFlagsType.Good, true)]
    public void In_a_duel_whoever_loses_his_last_fighter_first_has_lost(AllyFlagsType first, AllyFlagsType second, bool isWon)
    {
        ArenaPages.Start_Match(Game.PlayerData);
        var duels = Game.PlayerData.Get_SubPlayerData<SubPlayerData_FriendlyPVP>();
        // The duel borrows the opponent that the ranked match was given.
        duels.opponentNetDataPVPDeck = League.evilNetDataPVPDeck;
        var duel = Enter<CompBattleController_FriendlyPVP>(ModeId.FriendlyPVP);
        duel.aiDelay = 0; // else a shot may have felled somebody before
        for (int round = 1; round <= 3; round += 2)
        {
            Game.Until(() => duel.stateType == RoundState.InBattle);
            Assert.Equal(round, duel.RoundNum);
            CompBattleController.Kill_Ally(first);
            // In round 1 no frame passes between the kills, so both teams fall together and round
            // 3 follows. There the pause makes the first side lose its last fighter earlier: with
            // Good first, the record says lost.
            if (round > 1) Game.Wait(0.1);
            CompBattleController.Kill_Ally(second);
            Game.Until(() => duel.stateType != RoundState.InBattle);
        }
        Game.Until(() => duel.stateType == RoundState.Ending);
        Assert.Equal(isWon, duels.dataBattleRecord_List.Single().isWin);
    }

    [Fact]
    public void Time_that_runs_out_while_a_round_is_made_ends_the_fight_once()
    {
        CompBattleController_RankingPVP match = Enter_Match();
        // The limit has to shrink while the round is still being prepared, which this line makes
        // sure of.
        Assert.Equal(RoundState.ReadyRound, match.stateType);
        match.stageTimeLimit = 0.1f;
        // Long enough for the match to pass the moment when the fight would have begun; a second
        // ending would raise the loss count to 2.
        Game.Wait(6);
        Assert.Equal((RoundState.Ending, 0, 1), (match.stateType, League.currDailySeason.winCount, League.currDailySeason.loseCount));
    }

    [Fact]
    public void Throwing_in_the_towel_is_one_defeat_however_long_the_result_is_read()
    {
        CompBattleController_RankingPVP match = Enter_Match();
        Game.Until(() => match.stateType == RoundState.InBattle);
        Game.Press(Key.Escape);
        Game.Wait(0.5);
        Game.Click("JPopWindow/Confirm");
        Game.Until(() => match.stateType == RoundState.Ending);
        // Lets the time run out while the result is on show. The defeat must not be counted or
        // recorded again, and the reason must still be that the player gave up.
        match.stageTimeLimit = 1;
        Game.Wait(5);
        Assert.Equal((RoundState.Ending, 0, 1, 1),
            (match.stateType, League.currDailySeason.winCount, League.currDailySeason.loseCount, League.dataBattleRecord_List.Count));
        Assert.Equal(JTableManager.Get_String(StringId.Str_UI_Match_GivenUp), Game.TextOf("Reason"));
    }

    /// <summary>
    /// What counts is the share of health the opponents have left: 0.2 is called close with 20
    /// percent, 0.001 is a tenth of a percent and is told as 1, not 0, and 0.48 is too much to be
    /// close, so other advice is given.
    /// </summary>
    [Theory]
    [InlineData(0.2f, StringId.Str_UI_Match_Close, 20)]
    [InlineData(0.001f, StringId.Str_UI_Match_Close, 1)]
    [InlineData(0.48f, StringId.Str_UI_Match_Formation, 0)]
    public void Only_a_defeat_that_was_nearly_a_victory_is_called_close(float left, string words, int percent)
    {
        ArenaPages.Start_Match(Game.PlayerData);
        Ally good = new(), evil = new();
        // Both sides are made from the same team, so they differ in nothing but the health that is
        // then taken from the opponents.
        foreach (Ally side in (Ally[])[good, evil]) side.party_List.Add(Party.Create(League.goodNetDataPVPDeck!.netDataTeamPreset_List[0]));
        foreach (PartyMember member in evil.Get_PartyMember_List()) member.hp = member.maxHp * left;
        Assert.Equal(JTableManager.Get_StringFormat(words, percent), MatchVerdict.Describe(good, evil, StageFailType.AllDead, p_IsGivenUp: false));
    }

    [Theory]
    [InlineData(ModeId.RankingPVP)]
    [InlineData(ModeId.FriendlyPVP)]
    public void Whoever_studies_fights_hears_how_much_stronger_the_opponent_was(ModeId mode)
    {
        List<object> leads = [];
        // Stands in for the analytics service and keeps the power difference of each event sent,
        // so Assert.Single below also proves that there was just one.
        JAnalytics.Instance.customEventService = (_, values) => leads.Add(values["battlePowerDiff"]);
        ArenaPages.Start_Match(Game.PlayerData);
        NetDataPVPDeck weaker = League.evilNetDataPVPDeck!;
        // Leaves a team of three with its first dragon. The deck is weakened before the mode is
        // entered, and the duel is handed the same object, so both modes meet the same opponent.
        foreach (NetDataTeamPreset team in weaker.netDataTeamPreset_List) team.netDataCharacter_List.RemoveRange(1, 2);
        weaker.battlePowerAmount = 1;
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_FriendlyPVP>().opponentNetDataPVPDeck = weaker;
        CompBattleController_Rounds match = mode == ModeId.RankingPVP
            ? Enter<CompBattleController_RankingPVP>(mode) : Enter<CompBattleController_FriendlyPVP>(mode);
        match.stageTimeLimit = 0.1f;
        Game.Until(() => match.stateType == RoundState.Ending);
        // The difference is counted from the opponent's side, so a weaker one gives a negative
        // number. The cast unboxes, so the value has to be a long; an int would throw.
        Assert.True((long)Assert.Single(leads) < 0);
    }

    private CompBattleController_RankingPVP Enter_Match()
    {
        // The match must have been started successfully before the mode is entered, since the
        // start provides the decks.
        Assert.Equal(ActionResultType.Success, ArenaPages.Start_Match(Game.PlayerData).actionResultType);
        return Enter<CompBattleController_RankingPVP>(ModeId.RankingPVP);
    }
}
