/*
 * Runs a friendly fight on top of the rounds of CompBattleController_Rounds. Take_Players fetches
 * the opponent's deck, Start_Stage has Start_Match check it, and Create_Teams then turns the
 * player's two presets and the opponent's teams into parties. OnFallen decides after each death
 * whether a side must bring its next team. At the end CR_Result records the fight, shows the
 * result and goes back to the campaign.
 */
namespace ROzuredura;

/// <summary>A fight against somebody of one's own choice. Nothing is at stake but who is better.</summary>
public sealed partial class CompBattleController_FriendlyPVP : CompBattleController_Rounds
{
    private static readonly string[] _teamPresetIds = [TeamPresetId.FriendlyPVP_0, TeamPresetId.FriendlyPVP_1];

    public required Func<Node> resultPrefab;

    protected override WindowId HomeWindowId => WindowId.FriendlyPVP;

    private string? OpponentName => evilAllyInfo.netDataPVPDeck?.userBasic?.nickname;

    protected override void WhenCreated()
    {
        (worldId, stageIndex) = ("FriendlyPVP", 0);
        base.WhenCreated();
    }

    public override void Start_Stage()
    {
        PlayerData.Get_SubPlayerData<SubPlayerData_Character>().CurrentDataTeamPresetIdFromMode = _teamPresetIds[0];
        Start_Match("DealBossNeutral");
    }

    protected override void Take_Players()
    {
        evilAllyInfo.netDataPVPDeck = PlayerData.Get_SubPlayerData<SubPlayerData_FriendlyPVP>().opponentNetDataPVPDeck;
        foreach (Text name in goodAllyInfo.playerNameTextArray) name.text = PlayerData.nickname;
        foreach (Text name in evilAllyInfo.playerNameTextArray) name.text = OpponentName ?? "";
    }

    /// <summary>The player's dragons fight as they are now.</summary>
    protected override void Create_Teams()
    {
        foreach (string id in _teamPresetIds)
        {
            // A preset that was never made becomes an empty one, so the good side still gets a
            // party for each index that teamPresetIndex can take.
            DataTeamPreset preset = PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(id) ?? new();
            Add_Team(AllyFlagsType.Good, Party.Create(preset), preset.formationId, p_IsUser: true);
        }
        // The deck may be taken as present here because Start_Match starts the stage only with a
        // deck of at least PresetCount teams.
        foreach (NetDataTeamPreset team in evilAllyInfo.netDataPVPDeck!.netDataTeamPreset_List)
            Add_Team(AllyFlagsType.Evil, Party.Create(team), team.formationId, p_IsUser: false);
    }

    /// <summary>
    /// Whoever loses his last fighter first has lost. If the fight goes on, a team that fell with the other one is replaced as well: nobody
    /// would hear of its end later.
    /// </summary>
    protected override void OnFallen(AllyFlagsType p_Side)
    {
        if (!IsNobodyLeft(p_Side)) return;
        // With both sides on index 1 and both wiped out, the death reported first decides: if it
        // is Evil's, only Evil goes to 2 and the player wins. With both on index 0, both go to 1
        // and a new round is made.
        bool isDecided = Get_AllyInfo(p_Side)!.teamPresetIndex == PresetCount - 1;
        Go_On(
            p_Side == AllyFlagsType.Good || (!isDecided && IsNobodyLeft(AllyFlagsType.Good)),
            p_Side == AllyFlagsType.Evil || (!isDecided && IsNobodyLeft(AllyFlagsType.Evil)));
    }

    /// <summary>
    /// Leaves without passing through CR_Result, so a fight that is given up gets no record, no
    /// analytics and no result screen here.
    /// </summary>
    protected override void Apply_GiveUp() => Go_Campaign();

    protected override IEnumerator<Wait> CR_Result(bool p_IsWin)
    {
        Ally good = Get_Ally(AllyFlagsType.Good)!, evil = Get_Ally(AllyFlagsType.Evil)!;
        NetDataUserBasic opponent = evilAllyInfo.netDataPVPDeck?.userBasic ?? new();
        DateTime now = JTimer.Get_UTCNow();
        ActionItem_FriendlyPVP_End.Run(PlayerData, now, new()
        {
            goodPlayer = Create_Record(PlayerData.uid, PlayerData.nickname, PlayerData.level, good),
            evilPlayer = Create_Record(opponent.uid, opponent.nickname, opponent.level, evil),
            isWin = p_IsWin, elapsedTime = (float)ElapsedTime, utcTime = now,
        });
        // The last value is the opponent's power minus the player's: 12000 against 10000 gives
        // 2000, and a weaker opponent gives a negative number.
        JAnalytics.FriendlyPVP(p_IsWin, (float)ElapsedTime, (long)evil.PowerAmount - (long)good.PowerAmount);
        Node result = Show_Result(resultPrefab);
        MatchResult.Fill(
            result, p_IsWin, PlayerData.nickname, OpponentName, p_IsWin ? "" : MatchVerdict.Describe(good, evil, stageFailType, p_IsGivenUp: false));
        // There is no time limit: the mode stays until the result node has been closed.
        yield return Wait.Until(() => !result.Exists());
        Go_Campaign();
    }

    /// <summary>
    /// Takes level, awakening and damage from the party members as they stand at the end, so it
    /// must run while the parties still exist.
    /// </summary>
    private static DataBattleRecord.Player Create_Record(long p_Uid, string p_Name, int p_Level, Ally p_Side) => new()
    {
        uid = p_Uid, nickName = p_Name, level = p_Level, battlePower = (long)p_Side.PowerAmount,
        characters = [.. p_Side.Get_PartyMember_List().Select(static member => new DataBattleRecord.Character
        {
            characterId = member.characterId, level = member.level, awakeningLevel = member.awakeningLevel, totalDamage = member.totalRealDamage,
        })],
    };
}
