/*
 * Names the moments of a battle, one interface for each, so that a component hears just those it
 * implements. The order among hearers comes from OrderOfIBattleController of the base interface.
 * As the handlers are all called Run, often with the same parameters, a class that hears several
 * should implement them explicitly, as CompBattleEggSpawn does; one public Run() would answer for
 * all those without parameters.
 */
namespace ROzuredura;

/// <summary>The controller is complete.</summary>
public interface IBattleControllerEvent_OnAwake : IBattleControllerEvent
{
    /// <summary>
    /// The place to fetch references to other components, as CompBattleEggSpawn does for its later
    /// handlers.
    /// </summary>
    void Run();
}

/// <summary>Only before the controller's first stage.</summary>
public interface IBattleControllerEvent_OnInitFirstStage : IBattleControllerEvent
{
    void Run();
}

/// <summary>The ground stands and nobody is on it.</summary>
public interface IBattleControllerEvent_OnInitEveryStage : IBattleControllerEvent
{
    void Run();
}

/// <summary>The window has got another shape: what stands behind buttons must follow them.</summary>
public interface IBattleControllerEvent_OnScreenResized : IBattleControllerEvent
{
    /// <summary>
    /// CompBattleCloseUp also causes this while the angle of view glides, perhaps frame after
    /// frame, so a handler must bear being repeated.
    /// </summary>
    void Run();
}

/// <summary>A new ground has replaced the old one.</summary>
public interface IBattleControllerEvent_OnSceneChanged : IBattleControllerEvent
{
    void Run();
}

public interface IBattleControllerEvent_OnSceneInitDone : IBattleControllerEvent
{
    void Run();
}

public interface IBattleControllerEvent_OnSetActiveUI : IBattleControllerEvent
{
    /// <summary>
    /// One event for both directions: the waiting egg is hidden on false, and on true shown again
    /// with an animation.
    /// </summary>
    void Run(bool p_IsShow);
}

public interface IBattleControllerEvent_OnAppPause : IBattleControllerEvent
{
    void Run(bool p_IsPause);
}

public interface IBattleControllerEvent_OnCompActorSpawned : IBattleControllerEvent
{
    /// <summary>
    /// Hands over the actor itself. Its PartyMember can be null, which CompBattleCloseUp allows for
    /// when it looks for a boss.
    /// </summary>
    void Run(CompActor p_CompActor);
}

public interface IBattleControllerEvent_OnCompActorDespawn : IBattleControllerEvent
{
    void Run(CompActor p_CompActor);
}

public interface IBattleControllerEvent_OnCompActorDeath : IBattleControllerEvent
{
    /// <summary>
    /// Only the uid arrives here, not the actor as on spawn and despawn, so a hearer has to find
    /// the actor by itself.
    /// </summary>
    void Run(long p_CompActorUid);
}

public interface IBattleControllerEvent_OnCompActorAlive : IBattleControllerEvent
{
    void Run(long p_CompActorUid);
}

/// <summary>The first was let go on the second.</summary>
public interface IBattleControllerEvent_OnCompActorOverlapedByDrag : IBattleControllerEvent
{
    void Run(long p_CompActor1Uid, long p_CompActor2Uid);
}

public interface IBattleControllerEvent_OnCompActorHold : IBattleControllerEvent
{
    void Run(long p_CompActorUid);
}

public interface IBattleControllerEvent_OnCompActorUnHold : IBattleControllerEvent
{
    void Run(long p_CompActorUid);
}

public interface IBattleControllerEvent_OnGetNewDragonInBattle : IBattleControllerEvent
{
    void Run(long p_CompActorUid);
}

public interface IBattleControllerEvent_OnCombinedDragon : IBattleControllerEvent
{
    void Run(long p_CompActorUid);
}

/// <summary>The own party takes the field.</summary>
public interface IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn : IBattleControllerEvent
{
    void Run();
}

/// <summary>The last moment before the player sees the stage.</summary>
public interface IBattleControllerEvent_OnStagePlayBeforeFadeIn : IBattleControllerEvent
{
    /// <summary>
    /// CompBattleCloseUp sets its angle here with order -5, hence before hearers of order 0, which
    /// can then count on the new view.
    /// </summary>
    void Run();
}

public interface IBattleControllerEvent_OnStagePlayFadeInDone : IBattleControllerEvent
{
    void Run();
}

public interface IBattleControllerEvent_OnStageToRush : IBattleControllerEvent
{
    void Run();
}

public interface IBattleControllerEvent_OnStageToComeback : IBattleControllerEvent
{
    void Run();
}

public interface IBattleControllerEvent_OnStageStop : IBattleControllerEvent
{
    void Run();
}

public interface IBattleControllerEvent_OnBeforeStageDespawnAll : IBattleControllerEvent
{
    void Run();
}

public interface IBattleControllerEvent_OnStageSuccess : IBattleControllerEvent
{
    /// <summary>
    /// CompBattleCheer lets the dragons that still stand cheer here and has no use for the index.
    /// </summary>
    void Run(int p_StageIndex);
}

public interface IBattleControllerEvent_OnStageFail : IBattleControllerEvent
{
    void Run(int p_StageIndex);
}

/// <summary>From now on enemies may come.</summary>
public interface IBattleControllerEvent_OnStageEvilSpawnStart : IBattleControllerEvent
{
    void Run();
}

public interface IBattleControllerEvent_OnWindowShowStateChanged : IBattleControllerEvent
{
    /// <summary>
    /// Raised for opening and closing alike, so a handler has to read the flag.
    /// </summary>
    void Run(bool p_IsWindowShow);
}
