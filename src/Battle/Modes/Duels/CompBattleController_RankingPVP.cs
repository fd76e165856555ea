/*
 * Runs a ranked fight on top of the rounds of CompBattleController_Rounds, with both decks taken
 * from the league's data. Deaths and a timer both lead to CheckAndGoNextRound, which looks at the
 * two sides together and calls Go_On. At the end CR_Result settles the fight through Action_End,
 * shows score and reward, and then either looks for the next fight or goes to the campaign,
 * depending on the auto-play setting. Giving up takes the same way as a defeat.
 */
namespace ROzuredura;

/// <summary>A fight of the ranked league, against the deck that the server chose. Giving up counts as a defeat.</summary>
public sealed partial class CompBattleController_RankingPVP : CompBattleController_Rounds
{
    private const float RewardSeconds = 3.5f;

    /// <summary>Nobody may be there to close the result while the dragons fight by themselves.</summary>
    private const float UnreadSeconds = 4;

    public required Func<Node> resultPrefab;
    public Image leagueIconImage = null!;
    public Text leagueNameText = null!;
    public CompGUIToggleSwitch autoPlaySwitch = null!;

    /// <summary>Nobody closes the result before its numbers have stopped.</summary>
    public float requestFinishDelayFromBattleEnd = 2.5f;

    /// <summary>Finds a fallen team also when nobody dies any more.</summary>
    public readonly UpdateInterval checkNextRoundInterval = new(2);

    private bool _isGivenUp, _hasFailedToGoOn;

    public override string ScreenSaverTitle =>
        JTableManager.Get_StringFormat(Str_UI_ScreenSaver_ProgressRankingPvp, evilAllyInfo.netDataPVPDeck?.userBasic?.nickname);

    /// <summary>
    /// Home is the league window, unless the chain of automatic fights broke off; then no window
    /// opens over the campaign.
    /// </summary>
    protected override WindowId HomeWindowId => _hasFailedToGoOn ? WindowId.Empty : WindowId.RankingPVP;

    protected override GiveUpWords Words => new(
        JTableManager.Get_String(Str_UI_RankingPvp_GiveUpMsgTitle), JTableManager.Get_String(Str_UI_RankingPvp_GiveUpMsg),
        JTableManager.Get_String(Str_UI_RankingPvp_GiveUpMsgSubRich), JTableManager.Get_String(Str_UI_RankingPvp_GiveUpButton));

    private static SubPlayerData_RankingPVP League => PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>();

    protected override void WhenCreated()
    {
        (worldId, stageIndex) = ("RankingPVP", 0);
        base.WhenCreated();
        autoPlaySwitch.isOn = UserSettings.useRankingPVPAutoPlay.Value;
        autoPlaySwitch.Refresh();
        // Added after the saved setting has been shown, so that what is written back are later
        // changes.
        autoPlaySwitch.onSwith.AddListener(static isOn => UserSettings.useRankingPVPAutoPlay.Value = isOn);
    }

    protected override void EachFrame()
    {
        base.EachFrame();
        // Weapons fire for aiDelay seconds before stateType becomes InBattle, and a team that
        // falls in that time is passed over by OnFallen. This check finds it once the round is on.
        if (checkNextRoundInterval.IsOnTime((float)Now)) CheckAndGoNextRound();
    }

    public override void Start_Stage() => Start_Match("PVP");

    protected override void Take_Players()
    {
        (goodAllyInfo.netDataPVPDeck, goodAllyInfo.rankIndex) = (League.goodNetDataPVPDeck, League.goodRankIndex);
        (evilAllyInfo.netDataPVPDeck, evilAllyInfo.rankIndex) = (League.evilNetDataPVPDeck, League.evilRankIndex);
        SubTableItem_RankingPVPLeague league = LeagueRows.Find(League.currDailySeason.leagueId);
        (leagueIconImage.sprite, leagueNameText.text) = (ResourceManager.Get_Sprite(league.leagueIconSpriteName), league.StrName);
        foreach (AllyInfo info in Get_AllyInfoArray())
        {
            foreach (Text name in info.playerNameTextArray) name.text = info.netDataPVPDeck?.userBasic?.nickname ?? "";
            // rankIndex counts from zero, so index 0 is shown as rank 1.
            foreach (Text rank in info.playerRankNumTextArray) rank.text = JTableManager.Get_StringFormat(Str_Word_Rank, info.rankIndex + 1);
        }
    }

    /// <summary>
    /// Both sides come from the decks of the match, the player's too, so changes he has made to his
    /// dragons since do not count. No member is marked as the user's.
    /// </summary>
    protected override void Create_Teams()
    {
        foreach (AllyFlagsType side in (ReadOnlySpan<AllyFlagsType>)[AllyFlagsType.Good, AllyFlagsType.Evil])
            foreach (NetDataTeamPreset team in Get_AllyInfo(side)!.netDataPVPDeck!.netDataTeamPreset_List)
                Add_Team(side, Party.Create(team), team.formationId, p_IsUser: false);
    }

    /// <summary>
    /// The side does not matter, since both are examined anyway.
    /// </summary>
    protected override void OnFallen(AllyFlagsType p_Side) => CheckAndGoNextRound();

    /// <summary>While a round is made nobody lives yet, which must not count. If both last teams fall together, the player has won.</summary>
    private void CheckAndGoNextRound()
    {
        if (stateType != StateType.InBattle || !IsPlayingOrPreparing) return;
        bool isGoodDead = IsAllActorDeath(AllyFlagsType.Good), isEvilDead = IsAllActorDeath(AllyFlagsType.Evil);
        // If both fall with Good on index 1 and Evil on 0, they go to 2 and 1 and the fight is
        // lost. From 1 and 1 both reach 2, and Go_On asks about Evil first, which makes it a win.
        if (isGoodDead || isEvilDead) Go_On(isGoodDead, isEvilDead);
    }

    protected override void Apply_GiveUp()
    {
        _isGivenUp = true;
        // CR_StageFail is no iterator itself: calling it sets stateType to Ending and stops the
        // round at once, so no further round can be called while the result is shown.
        StartSequence(CR_StageFail());
    }

    protected override IEnumerator<Wait> CR_Result(bool p_IsWin)
    {
        string reason = p_IsWin ? "" : MatchVerdict.Describe(Get_Ally(AllyFlagsType.Good)!, Get_Ally(AllyFlagsType.Evil)!, stageFailType, _isGivenUp);
        // Runs before the result appears, because the score and the reward below are read from
        // this action.
        ActionItem_RankingPVP_End action = Action_End(p_IsWin);
        Node result = Show_Result(resultPrefab);
        MatchResult.Fill(result, p_IsWin, goodAllyInfo.netDataPVPDeck?.userBasic?.nickname, evilAllyInfo.netDataPVPDeck?.userBasic?.nickname, reason);
        result.GetInChildren<CompGUIBattleScore>()!.Play(action.prevDailySeasonWinPoint, action.currDailySeasonWinPoint);
        yield return Wait.RealSeconds(requestFinishDelayFromBattleEnd);
        double closeTime = Node.Stage.Time.Real + UnreadSeconds;
        // With auto-play on, an untouched result closes after 2.5 + 4 = 6.5 seconds. The setting
        // is read anew at each check, so switching it on late still closes the result, and
        // switching it off leaves that to the player.
        yield return Wait.Until(() => !result.Exists() || (UserSettings.useRankingPVPAutoPlay.Value && Node.Stage.Time.Real > closeTime));
        if (result.Exists()) result.Destroy();
        yield return Wait.For(CR_Reward(Str_UI_RankingPvp_ResultGetReward, action.addedRewardAssets, RewardSeconds));
        // Asked once more after the reward, so whoever switches auto-play off while the result is
        // up gets out of the chain.
        if (UserSettings.useRankingPVPAutoPlay.Value) yield return Wait.For(CR_MatchingAndRestart());
        else Go_Campaign();
    }

    private ActionItem_RankingPVP_End Action_End(bool p_IsWin)
    {
        DateTime now = JTimer.Get_UTCNow();
        DataBattleRecord record = DataBattleRecord.Create(
            p_IsWin, (float)ElapsedTime, now, goodAllyInfo.netDataPVPDeck!, evilAllyInfo.netDataPVPDeck!);
        // The record is built from the decks, which know nothing of damage. It has to be filled in
        // before the action below takes the record.
        Fill_Damage(record.goodPlayer.characters, AllyFlagsType.Good);
        Fill_Damage(record.evilPlayer.characters, AllyFlagsType.Evil);
        ActionItem_RankingPVP_End action = ActionItem_RankingPVP_End.Run(PlayerData, now, record);
        JAnalytics.RankingPVP(p_IsWin, record.elapsedTime, record.evilPlayer.battlePower - record.goodPlayer.battlePower);
        return action;
    }

    /// <summary>
    /// Pairs records and members by position, so the parties must keep the order of the deck. The
    /// loop ends with the shorter of the two lists.
    /// </summary>
    private void Fill_Damage(DataBattleRecord.Character[] p_Records, AllyFlagsType p_Side)
    {
        List<PartyMember> members = Get_Ally(p_Side)!.Get_PartyMember_List();
        for (int i = 0; i < p_Records.Length && i < members.Count; i++) p_Records[i].totalDamage = members[i].totalRealDamage;
    }
}
