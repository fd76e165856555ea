/*
 * Decides when two dragons may combine and starts the sequence that does it. OnAwake fetches the
 * campaign controller and the drag component from the same node, and the later events rely on
 * them. A drag that ends in an overlap goes through _Check_ForCombine and then starts _CR_Combine,
 * directly or after a question to the player. The automatic search is driven from EachFrame and
 * gets a new start time and interval with every stage.
 */
namespace ROzuredura;

/// <summary>Two equal dragons become one of the next grade: dropped on each other by the player, or brought together by themselves.</summary>
public sealed partial class CompBattleDragonCombine : Component,
    IBattleControllerEvent_OnCompActorOverlapedByDrag, IBattleControllerEvent_OnBeforeStageDespawnAll,
    IBattleControllerEvent_OnInitFirstStage, IBattleControllerEvent_OnInitEveryStage, IBattleControllerEvent_OnAwake
{
    public Vector3 spawnCenter = new(0, 0, -5.5f);
    public float spawnRandomRangeX = 4.5f, spawnRandomRangeZ = 2.5f;
    public JAudio.JAudioClip dragonCombineSound = new() { name = "Combine", volumeMultiply = 0.5f, omitInSeconds = 0.15f };
    public ComebineEffectGroup[] comebineEffectGroups = UncommonBirthTemplate.Groups;

    private CompBattleController_Campaign _compBattleController_Campaign = null!;
    private CompBattleDrag _compBattleDrag = null!;

    public event Action<long>? OnCombinedDragon;

    public int OrderOfIBattleController => 0;

    private static PlayerData PlayerData => JPlayerDataManager.MyPlayerData;

    void IBattleControllerEvent_OnAwake.Run()
    {
        _compBattleController_Campaign = Node.Get<CompBattleController_Campaign>()!;
        _compBattleDrag = Node.Get<CompBattleDrag>()!;
        Contract_Energies();
    }

    void IBattleControllerEvent_OnInitFirstStage.Run() => Reset_LastAutoCombineTime();

    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        _lastTime_AutoCombineSearching = Node.Stage.Time.Game;
        Refresh_AutoCombineInterval();
    }

    /// <summary>Whatever a combine under way still holds is released as its sequence ends.</summary>
    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run() => StopSequences();

    /// <summary>
    /// Equal ids combine at once, the pair of DragonCommon09 and DragonCommon10 asks first, and any
    /// other pair is left alone.
    /// </summary>
    void IBattleControllerEvent_OnCompActorOverlapedByDrag.Run(long p_CompActor1Uid, long p_CompActor2Uid)
    {
        CompActor? first = CompActor.Get_CompActor(p_CompActor1Uid), second = CompActor.Get_CompActor(p_CompActor2Uid);
        if (!_Check_ForCombine(first, second)) return;
        string id1 = first!.PartyMember!.characterId, id2 = second!.PartyMember!.characterId;
        // Tuples compare by position, so both orders are listed: it must not matter which of the
        // two was dragged.
        if ((id1, id2) is (CharacterId.DragonCommon10, CharacterId.DragonCommon09) or (CharacterId.DragonCommon09, CharacterId.DragonCommon10))
            _compBattleController_Campaign.Pause_ToAsk(goOn => Ask_ShinyDragon(first, second, goOn));
        else if (id1 == id2)
            StartSequence(_CR_Combine(first, second, "", 0, false));
    }

    protected override void EachFrame() => Update_AutoCombine();

    /// <summary>
    /// The counterpart of Contract_Energies in OnAwake.
    /// </summary>
    protected override void WhenDestroyed() => Release_Energies();

    /// <summary>
    /// Accepts null and answers false for it. True means both have a PartyMember, but says nothing
    /// about their kinds: matching the ids is up to the caller.
    /// </summary>
    public static bool _Check_ForCombine(CompActor? p_CompActor1, CompActor? p_CompActor2) =>
        !JWWW.IsWaitingGameServerResponse
            && CompBattleController.Instance is { IsPlayingOrStopPlaying: true }
            && Is_Free(p_CompActor1)
            && Is_Free(p_CompActor2);

    /// <summary>
    /// The Combined mark shuts out a dragon already used up by another combine. One that is
    /// Disappearing for another reason still passes, and Take_Away handles that status.
    /// </summary>
    private static bool Is_Free(CompActor? p_CompActor) =>
        p_CompActor is { AliveStatus: not AliveStatus.Appearing, PartyMember: not null }
            && p_CompActor.disappearedReasonType != CompActor.DisappearedReasonType.Combined;

    /// <summary>
    /// Both buttons call p_GoOn, since the battle was paused for the question and has to resume on
    /// either answer.
    /// </summary>
    private void Ask_ShinyDragon(CompActor p_CompActor1, CompActor p_CompActor2, Action p_GoOn)
    {
        string note = Kit.SmallPrint(JTableManager.Get_String(Str_UI_Etc_PopupShinyDragonMsg2_Rich));
        JPop.PopWindow(
            JTableManager.Get_String(Str_UI_Etc_PopupShinyDragonMsgTitle),
            $"{JTableManager.Get_String(Str_UI_Etc_PopupShinyDragonMsg0)}\n\n"
                + $"{JTableManager.Get_String(Str_UI_Etc_PopupShinyDragonMsg1)}\n\n{note}",
            JTableManager.Get_String(Str_UI_Etc_PopupShinyDragonButton), () =>
            {
                // The battle resumes first; the sequence then checks both dragons again, as they
                // may have changed while the window was open.
                p_GoOn();
                StartSequence(_CR_Combine(p_CompActor1, p_CompActor2, "", 0, false));
            },
            JTableManager.Get_String(Str_Word_Cancel), p_GoOn);
    }
}
