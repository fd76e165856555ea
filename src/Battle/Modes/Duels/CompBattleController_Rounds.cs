namespace ROzuredura;

/// <summary>
/// A fight between players. Two teams meet; when one has fallen, its next comes, and who survived a round fights on with what strength is left.
/// Whoever has no team left has lost.
/// </summary>
public abstract partial class CompBattleController_Rounds : CompBattleController_Mode,
    IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnInitEveryStage, IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn,
    IBattleControllerEvent_OnCompActorDeath
{
    public const int PresetCount = 2;

    public Node startInfoGo = null!;
    public MatchUp roundInfoGo = null!;

    /// <summary>Seconds: of the first banner, of the way in, of the round's banner, and from the first shot to the first step.</summary>
    public float firstStartDelay = 1, spawnDuration = 1, roundStartDelay = 2, aiDelay = 0.5f;

    /// <summary>Multiplies what every fighter was made with.</summary>
    public Stat revisionStat = Stat.One;
    public AllyInfo goodAllyInfo = new(), evilAllyInfo = new();
    public StateType stateType;

    protected CompBattleUIPartyHpBar? _compBattleUIPartyHpBar;

    private Sequence? _round;

    public enum StateType { ReadyStage, ReadyRound, InBattle, Ending }

    public int RoundNum => goodAllyInfo.teamPresetIndex + evilAllyInfo.teamPresetIndex + 1;

    protected override string TimeLimitConfigId => ConfigId.CampaignMode_TimeLimit;

    protected override void WhenCreated()
    {
        _compBattleUIPartyHpBar = Node.Get<CompBattleUIPartyHpBar>();
        base.WhenCreated();
    }

    void IBattleControllerEvent_OnAwake.Run() => Take_Players();

    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        Create_Teams();
        Create_Pool(Get_Ally(AllyFlagsType.Good)!, 1, "Good");
        Create_Pool(Get_Ally(AllyFlagsType.Evil)!, 1, "Evil");
    }

    void IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn.Run()
    {
        if (JPop.IsPopWaitingShow) JPop.PopWaitingClose();
        Make_Round();
    }

    /// <summary>When both teams fall in one frame, those whose next ones are already called are still falling.</summary>
    void IBattleControllerEvent_OnCompActorDeath.Run(long p_CompActorUid)
    {
        if (IsPlayingOrPreparing && CompActor.Get_CompActor(p_CompActorUid)?.PartyMember is { } member
            && Get_Team(member.myAlly).partyMember_List.Contains(member))
            OnFallen(member.myAlly);
    }

    public AllyInfo? Get_AllyInfo(AllyFlagsType p_Side) => p_Side switch
    {
        AllyFlagsType.Good => goodAllyInfo,
        AllyFlagsType.Evil => evilAllyInfo,
        _ => null,
    };

    public AllyInfo[] Get_AllyInfoArray() => [goodAllyInfo, evilAllyInfo];

    /// <summary>Who fights: names and decks.</summary>
    protected abstract void Take_Players();

    /// <summary>One of this side's fighters has fallen, perhaps its last.</summary>
    protected abstract void OnFallen(AllyFlagsType p_Side);

    /// <summary>Adds the teams of both sides with <see cref="Add_Team"/>.</summary>
    protected abstract void Create_Teams();

    protected void Add_Team(AllyFlagsType p_Side, Party p_Party, string p_FormationId, bool p_IsUser)
    {
        foreach (PartyMember member in p_Party.partyMember_List)
        {
            (member.myAlly, member.isUser) = (p_Side, p_IsUser);
            member.enemyAlly = p_Side == AllyFlagsType.Good ? AllyFlagsType.Evil : AllyFlagsType.Good;
            member.basicStat *= revisionStat;
            member.Refresh_CurrentStat();
        }
        Get_Ally(p_Side)!.party_List.Add(p_Party);
        Get_AllyInfo(p_Side)!.formationId_List.Add(p_FormationId);
    }

    /// <summary>A fight needs two full sides; decks of others may be anything.</summary>
    protected void Start_Match(string p_GroundSceneName)
    {
        if (evilAllyInfo.netDataPVPDeck is { netDataTeamPreset_List.Count: >= PresetCount } deck
            && deck.netDataTeamPreset_List.TrueForAll(static team => team.netDataCharacter_List.Count > 0))
        {
            StartSequence(CR_Start_Stage(p_GroundSceneName));
            return;
        }
        RulesLog.Warning("Nobody has come to fight.");
        Refusal.Pop(Str_UI_Battle_FaultReturnCampaign);
        Go_Campaign();
    }

    /// <summary>A team or both have fallen: their next ones come, or the fight is over.</summary>
    protected void Go_On(bool p_IsGoodDead, bool p_IsEvilDead)
    {
        if (p_IsGoodDead) goodAllyInfo.teamPresetIndex++;
        if (p_IsEvilDead) evilAllyInfo.teamPresetIndex++;
        if (evilAllyInfo.teamPresetIndex >= PresetCount) StageSuccess();
        else if (goodAllyInfo.teamPresetIndex >= PresetCount) StageFail(StageFailType.AllDead);
        else Make_Round();
    }

    /// <summary>Whoever falls to the first shots may call the next round before this one is quite made.</summary>
    private void Make_Round()
    {
        _round?.Stop();
        _round = StartSequence(CR_NextRound());
    }

    protected override IEnumerator<Wait> CR_StageSuccess() => CR_End(true);

    protected override IEnumerator<Wait> CR_StageFail() => CR_End(false);

    /// <summary>The result of this mode and the way out.</summary>
    protected abstract IEnumerator<Wait> CR_Result(bool p_IsWin);

    /// <summary>The time may run out while a round is made: from here on nobody may come any more.</summary>
    private IEnumerator<Wait> CR_End(bool p_IsWin)
    {
        stateType = StateType.Ending;
        _round?.Stop();
        foreach (AllyInfo info in Get_AllyInfoArray()) info.Refresh_Point();
        CompShot.DespawnAll_ShotTag();
        return CR_Result(p_IsWin);
    }
}
