/*
 * Hands battle events from the controller to the components on and below its node.
 * Init_IBattleControllerEvent collects the listeners once, in ascending order; each Invoke method
 * names an event interface, and Raise calls its implementers one after another before returning.
 * Several events pass only in certain stage states and are otherwise dropped, not kept for later.
 * Events raised before the list is made reach nobody.
 */
namespace ROzuredura;

public abstract partial class CompBattleController
{
    /// <summary>
    /// Filled on the first raise of each event type; the value is really a TEvent[], held as Array
    /// so that one dictionary serves all types.
    /// </summary>
    private readonly Dictionary<Type, Array> _hearers = [];
    private List<IBattleControllerEvent> _iBattleControllerEvent_List = [];

    /// <summary>
    /// The lambdas here are static and capture nothing, so raising an event creates no new
    /// delegate.
    /// </summary>
    public void Invoke_OnAwake() => Raise<IBattleControllerEvent_OnAwake>(static e => e.Run());

    public void Invoke_OnInitFirstStage() => Raise<IBattleControllerEvent_OnInitFirstStage>(static e => e.Run());

    public void Invoke_OnInitEveryStage() => Raise<IBattleControllerEvent_OnInitEveryStage>(static e => e.Run());

    public void Invoke_OnScreenResized() => Raise<IBattleControllerEvent_OnScreenResized>(static e => e.Run());

    public void Invoke_OnSceneChanged() => Raise<IBattleControllerEvent_OnSceneChanged>(static e => e.Run());

    public void Invoke_OnSceneInitDone() => Raise<IBattleControllerEvent_OnSceneInitDone>(static e => e.Run());

    /// <summary>
    /// The value travels beside the lambda instead of being captured by it, which is what lets the
    /// lambda stay static.
    /// </summary>
    public void Invoke_OnSetActiveUI(bool p_IsShow) =>
        Raise<IBattleControllerEvent_OnSetActiveUI, bool>(p_IsShow, static (e, a) => e.Run(a));

    public void Invoke_OnAppPause(bool p_IsPause) =>
        Raise<IBattleControllerEvent_OnAppPause, bool>(p_IsPause, static (e, a) => e.Run(a));

    public void Invoke_OnCompActorSpawned(CompActor p_CompActor)
    {
        if (IsStageWorking) Raise<IBattleControllerEvent_OnCompActorSpawned, CompActor>(p_CompActor, static (e, a) => e.Run(a));
    }

    /// <summary>
    /// Reached through the OnDespawn subscription of each spawned actor. Actors despawned while the
    /// battle is not playing, as when a stage is cleared outside play, are not reported.
    /// </summary>
    public void Invoke_OnCompActorDespawn(CompActor p_CompActor)
    {
        if (IsPlaying) Raise<IBattleControllerEvent_OnCompActorDespawn, CompActor>(p_CompActor, static (e, a) => e.Run(a));
    }

    public void Invoke_OnCompActorDeath(long p_CompActorUid)
    {
        if (IsPlaying) Raise<IBattleControllerEvent_OnCompActorDeath, long>(p_CompActorUid, static (e, a) => e.Run(a));
    }

    /// <summary>
    /// Open during preparation as well, unlike death and despawn, so fighters that come alive
    /// before the fight begins are reported.
    /// </summary>
    public void Invoke_OnCompActorAlive(long p_CompActorUid)
    {
        if (IsPlayingOrPreparing) Raise<IBattleControllerEvent_OnCompActorAlive, long>(p_CompActorUid, static (e, a) => e.Run(a));
    }

    /// <summary>
    /// Raise carries a single argument, so the two uids travel as a tuple and are taken apart again
    /// in the same order.
    /// </summary>
    public void Invoke_OnCompActorOverlapedByDrag(long p_CompActor1Uid, long p_CompActor2Uid)
    {
        if (IsStageWorking)
            Raise<IBattleControllerEvent_OnCompActorOverlapedByDrag, (long, long)>(
                (p_CompActor1Uid, p_CompActor2Uid), static (e, a) => e.Run(a.Item1, a.Item2));
    }

    public void Invoke_OnCompActorHold(long p_CompActorUid)
    {
        if (IsStageWorking) Raise<IBattleControllerEvent_OnCompActorHold, long>(p_CompActorUid, static (e, a) => e.Run(a));
    }

    public void Invoke_OnCompActorUnHold(long p_CompActorUid)
    {
        if (IsStageWorking) Raise<IBattleControllerEvent_OnCompActorUnHold, long>(p_CompActorUid, static (e, a) => e.Run(a));
    }

    public void Invoke_OnGetNewDragonInBattle(long p_CompActorUid)
    {
        if (IsStageWorking) Raise<IBattleControllerEvent_OnGetNewDragonInBattle, long>(p_CompActorUid, static (e, a) => e.Run(a));
    }

    public void Invoke_OnCombinedDragon(long p_CompActorUid)
    {
        if (IsStageWorking) Raise<IBattleControllerEvent_OnCombinedDragon, long>(p_CompActorUid, static (e, a) => e.Run(a));
    }

    public void Invoke_OnStagePlayBeforeBeforeFadeIn() => Raise<IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn>(static e => e.Run());

    public void Invoke_OnStagePlayBeforeFadeIn() => Raise<IBattleControllerEvent_OnStagePlayBeforeFadeIn>(static e => e.Run());

    public void Invoke_OnStagePlayFadeInDone() => Raise<IBattleControllerEvent_OnStagePlayFadeInDone>(static e => e.Run());

    public void Invoke_OnStageToRush() => Raise<IBattleControllerEvent_OnStageToRush>(static e => e.Run());

    public void Invoke_OnStageToComeback() => Raise<IBattleControllerEvent_OnStageToComeback>(static e => e.Run());

    public void Invoke_OnStageStop() => Raise<IBattleControllerEvent_OnStageStop>(static e => e.Run());

    /// <summary>
    /// The last moment to let go of what belongs to the stage: CompBattleDragonCombine stops its
    /// running sequences here.
    /// </summary>
    public void Invoke_OnBeforeStageDespawnAll() => Raise<IBattleControllerEvent_OnBeforeStageDespawnAll>(static e => e.Run());

    public void Invoke_OnStageSuccess(int p_StageIndex) =>
        Raise<IBattleControllerEvent_OnStageSuccess, int>(p_StageIndex, static (e, a) => e.Run(a));

    public void Invoke_OnStageFail(int p_StageIndex) =>
        Raise<IBattleControllerEvent_OnStageFail, int>(p_StageIndex, static (e, a) => e.Run(a));

    public void Invoke_OnStageEvilSpawnStart() => Raise<IBattleControllerEvent_OnStageEvilSpawnStart>(static e => e.Run());

    /// <summary>
    /// Without a stage neither the UI nor the listeners are touched. Otherwise the battle UI is
    /// switched first, hidden while a window shows, so listeners already find it in its new state.
    /// </summary>
    public void Invoke_OnWindowShowStateChanged(bool p_IsWindowShow)
    {
        if (StageStatus == StageStatusType.None) return;
        SetActive_UI(!p_IsWindowShow, true);
        Raise<IBattleControllerEvent_OnWindowShowStateChanged, bool>(p_IsWindowShow, static (e, a) => e.Run(a));
    }

    /// <summary>The list is made once: who comes later never hears an event.</summary>
    private void Init_IBattleControllerEvent()
    {
        List<IBattleControllerEvent> found = [];
        Node.GetAllInChildren(found);
        // The cached arrays were cut from the former list and would keep calling its members.
        _hearers.Clear();
        // The lowest order hears first. OrderBy is stable, so members with equal order stay in the
        // sequence in which they were found.
        _iBattleControllerEvent_List = [.. found.OrderBy(static member => member.OrderOfIBattleController)];
    }

    /// <summary>
    /// Events without an argument pass their own delegate as the argument, so both forms share the
    /// loop below and its error handling.
    /// </summary>
    private void Raise<TEvent>(Action<TEvent> p_Run) where TEvent : class, IBattleControllerEvent =>
        Raise<TEvent, Action<TEvent>>(p_Run, static (e, run) => run(e));

    private void Raise<TEvent, TArgument>(TArgument p_Argument, Action<TEvent, TArgument> p_Run)
        where TEvent : class, IBattleControllerEvent
    {
        // OfType keeps the sorted order. An event that nobody implements stores an empty array, so
        // the list is not searched again for it.
        if (!_hearers.TryGetValue(typeof(TEvent), out Array? hearers))
            _hearers[typeof(TEvent)] = hearers = _iBattleControllerEvent_List.OfType<TEvent>().ToArray();
        // Works on a finished array, so a listener may raise further events from inside its Run
        // without disturbing this loop.
        foreach (TEvent member in (TEvent[])hearers)
        {
            // Guards each listener by itself: one that throws is logged with the event and its own
            // type, the rest are still called, and the caller of the Invoke method sees no
            // exception.
            try
            {
                p_Run(member, p_Argument);
            }
            catch (Exception exception)
            {
                Node.Stage.Log.Exception($"{typeof(TEvent).Name} of {member.GetType().Name}", exception);
            }
        }
    }
}
