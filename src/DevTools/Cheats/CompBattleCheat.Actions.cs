/*
 * Does the work behind the battle's console buttons. Some methods run an action item for Player at
 * UtcNow; others reach straight into the running battle and change its time scale, its actors or
 * its waves. Several then log the new state on the console. The buttons that remove fighters of
 * the Good side share Send_Off, and Cheat_StageSuccess goes through Invoke_OnStageSuccess, which
 * takes the buttons down before it tells the battle.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>What the buttons do.</summary>
public partial class CompBattleCheat
{
    /// <summary>
    /// The steps are nested callbacks: pausing leads to the loading screen, that leads to the
    /// request, and the answer closes the screen and resumes. Since the resume sits in the
    /// innermost callback, the battle stays paused until the request reports back.
    /// </summary>
    private void Cheat_Refresh_Action()
    {
        ActionItem_Guild_SetRefreshState_IsForce.Run(Player, UtcNow);
        _compBattleController.PauseGame(true, () => JPop.PopLoading(() => new JWWW.RequestExecutor_RefreshAction(null, _ =>
        {
            JPop.PopLoadingClose();
            _compBattleController.PauseGame(false);
        }), nameof(Cheat_Refresh_Action)));
    }

    /// <summary>
    /// Steps add up: from a scale of 1, two presses of +0.5 give 2, and one of -0.5 then gives 1.5.
    /// The log reads the scale back after the change.
    /// </summary>
    private static void Cheat_TimeScale(float p_AddSpeed)
    {
        StageTime time = Stage.Current.Time;
        time.Scale += p_AddSpeed;
        JCheater.Log(string.Create(CultureInfo.InvariantCulture, $"게임 속도가 {time.Scale}이 되었습니다."));
    }

    /// <summary>
    /// The delegate both flips the setting and returns its new value, since an assignment is itself
    /// an expression. It has to run before onChanged, so that listeners read the new value.
    /// </summary>
    private static void Toggle(string p_Name, Func<GameConfig, bool> p_Toggle)
    {
        JCheater.Log($"{p_Name} = {p_Toggle(GameConfig.Instance)}");
        GameConfig.Instance.onChanged?.Invoke();
    }

    /// <summary>Tickets that are charged by the day can be spent, but not given.</summary>
    private static void RefreshAssetOnTime()
    {
        // Spends in ten steps of one ticket, looking the asset up anew each time. If the player
        // has no such asset, nothing happens.
        for (int i = 0; i < 10; i++) Player.SubPlayerData_Asset.Get_Asset<AssetOnTime>(AssetId.Asset_AttendanceTicket)?.Apply_Consume(1);
    }

    private static void Cheat_NoDeath()
    {
        // The flag is static, so it belongs to no single battle and a change of stage does not by
        // itself reset it. A second press turns it off.
        CompBeHittable.noDeathCheat = !CompBeHittable.noDeathCheat;
        JCheater.Log($"CompBeHittable.noDeathCheat = {CompBeHittable.noDeathCheat}");
    }

    private static void Cheat_Kill_Good()
    {
        Send_Off(static _ => true);
        JCheater.Log("Kill Good");
    }

    /// <summary>Those that hatch from the egg. They are back at the next stage.</summary>
    internal static void Cheat_Kill_Common() => Send_Off(static member => member.subTableItem.characterType == CharacterType.Common);

    /// <summary>
    /// The pattern also demands a PartyMember, so p_Who is not called with null. Fighters that are
    /// already disappearing no longer count as Alive and are passed over on a second press.
    /// </summary>
    private static void Send_Off(Func<PartyMember, bool> p_Who)
    {
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (actor is { PartyMember: { myAlly: AllyFlagsType.Good } member, AliveStatus: AliveStatus.Alive } && p_Who(member))
                actor.AliveStatus = AliveStatus.Disappearing;
    }

    private static void Cheat_Kill_Evil()
    {
        CompBattleController.Kill_Ally(AllyFlagsType.Evil);
        JCheater.Log("Kill Evil");
    }

    /// <summary>Puts every wave on the field aside, from where it slides back.</summary>
    private static void Cheat_Slide_Waves()
    {
        List<CompPartySpawnerPositionTuner> waves = [];
        JPool.Instance.Node.GetAllInChildren(waves);
        foreach (CompPartySpawnerPositionTuner wave in waves)
        {
            // The shift comes before Init, so that Init works from the new position.
            wave.Node.Position += Vector3.UnitX * 3;
            wave.Init();
        }
        JCheater.Log($"Slide {waves.Count} waves");
    }

    private void Cheat_StageSuccess()
    {
        Invoke_OnStageSuccess();
        JCheater.Log("Stage 성공");
    }

    private static void Cheat_Add_ArtifactAll(int p_Count) => CheatActionItem_Artifact_GetAll.Run(Player, UtcNow, p_Count);

    private static void Cheat_LevelUp_AllArtifact(int p_AddCount) => CheatActionItem_Artifact_LevelUp.Run(Player, UtcNow, p_AddCount);

    private static void Cheat_LevelUp_AllSkill(int p_AddCount) => CheatActionItem_Character_SkillLevelUp.Run(Player, UtcNow, p_AddCount);

    private static void Cheat_LevelUp_Common(int p_AddLevel)
    {
        foreach (DataCharacter dragon in Player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter_List(CharacterType.Common))
            CheatActionItem_Character_LevelUp.Run(Player, UtcNow, dragon.characterId, p_AddLevel);
    }

    private static void Cheat_LevelUp_Uncommon(int p_AddLevel)
    {
        // Goes by evolution line and raises just the major dragon of each, whereas
        // Cheat_LevelUp_Common raises every dragon in its list.
        foreach (DataEvolutionSet line in Player.Get_SubPlayerData<SubPlayerData_Character>().dataEvolSet_Dic.Values)
            if (line.majorDataCharacter.CharSubTableItem.characterType == CharacterType.Uncommon)
                CheatActionItem_Character_LevelUp.Run(Player, UtcNow, line.majorDataCharacter.characterId, p_AddLevel);
    }

    private static void Cheat_LevelUp_GoddessCloth(int p_AddCount)
    {
        foreach (string cloth in Player.Get_SubPlayerData<SubPlayerData_GoddessCloth>().dataCloth_Dic.Keys)
            CheatActionItem_GoddessCloth_AddLevel.Run(Player, UtcNow, cloth, p_AddCount);
    }

    private static void Cheat_GuildJoin()
    {
        CompGUIWindowManager.Instance?.Change_Window(WindowId.GuildJoin, true);
        JCheater.DoHide();
    }

    private static void Cheat_Guild_Add(long p_AddContributionExp, long p_ActivityScore)
    {
        CheatActionItem_Guild_Add action = CheatActionItem_Guild_Add.Run(Player, UtcNow, p_AddContributionExp, p_ActivityScore);
        // Goes by what the action reports as added, not by what was asked for. Without a gain in
        // contribution there is no reward window to show.
        if (action.addedContributionExp <= 0) return;
        var guild = Player.Get_SubPlayerData<SubPlayerData_Guild>();
        CompGUIWindowManager.Instance?.PopGetGuildContributionReward(
            guild.contributionLevel, guild.contributionExp, action.addedContributionExp, [], false);
    }

    /// <summary>Lets the guild's boss be fought as often as one likes, and back.</summary>
    private static void Cheat_GuildBossTickets()
    {
        // The present permission is passed on as the new need for tickets, which flips the state:
        // if the boss can be fought many times now, tickets are needed from here on, and the other
        // way round.
        bool isNeeded = Player.Get_SubPlayerData<SubPlayerData_Guild>().dataBoss.canChallengeManyTimes;
        CheatActionItem_Guild_IsNeedTicket.Run(Player, UtcNow, isNeeded);
        JCheater.Log($"isNeedTicket = {isNeeded}");
    }
}
