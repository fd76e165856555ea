/*
 * Lets components react to the course of a battle: each implements the interface of the moment it
 * cares about and does its work in Run. Many of these share the signature Run(), so a class that
 * listens to several implements each one explicitly, as CompBattleRanks does for waking and for
 * the despawn. Listeners that depend on one another need different values of
 * OrderOfIBattleController. Spawning and despawning hand over the actor itself, the other actor
 * events only its uid.
 */
namespace ROzuredura;

/// <summary>Everything on or below the battle's controller that implements one of these hears of the event, lower orders first.</summary>
public interface IBattleControllerEvent { int OrderOfIBattleController { get; } }

/// <summary>
/// The place to fetch neighbours and to subscribe: CompBattleRanks and CompBattleFirstWords fill
/// fields here that are null before.
/// </summary>
public interface IBattleControllerEvent_OnAwake : IBattleControllerEvent { void Run(); }

public interface IBattleControllerEvent_OnInitFirstStage : IBattleControllerEvent { void Run(); }

public interface IBattleControllerEvent_OnInitEveryStage : IBattleControllerEvent { void Run(); }

public interface IBattleControllerEvent_OnSceneChanged : IBattleControllerEvent { void Run(); }

public interface IBattleControllerEvent_OnSceneInitDone : IBattleControllerEvent { void Run(); }

public interface IBattleControllerEvent_OnSetActiveUI : IBattleControllerEvent { void Run(bool p_IsShow); }

public interface IBattleControllerEvent_OnAppPause : IBattleControllerEvent { void Run(bool p_IsPaused); }

public interface IBattleControllerEvent_OnCompActorSpawned : IBattleControllerEvent { void Run(CompActor p_CompActor); }

public interface IBattleControllerEvent_OnCompActorDespawn : IBattleControllerEvent { void Run(CompActor p_CompActor); }

/// <summary>
/// Whoever needs the actor looks it up by this uid and must allow for finding none, as
/// CompBattleFirstWords does.
/// </summary>
public interface IBattleControllerEvent_OnCompActorDeath : IBattleControllerEvent { void Run(long p_ActorUid); }

public interface IBattleControllerEvent_OnCompActorAlive : IBattleControllerEvent { void Run(long p_ActorUid); }

public interface IBattleControllerEvent_OnCompActorOverlapedByDrag : IBattleControllerEvent { void Run(long p_DraggedActorUid, long p_ActorUid); }

public interface IBattleControllerEvent_OnCompActorHold : IBattleControllerEvent { void Run(long p_ActorUid); }

public interface IBattleControllerEvent_OnCompActorUnHold : IBattleControllerEvent { void Run(long p_ActorUid); }

public interface IBattleControllerEvent_OnGetNewDragonInBattle : IBattleControllerEvent { void Run(long p_ActorUid); }

public interface IBattleControllerEvent_OnCombinedDragon : IBattleControllerEvent { void Run(long p_ActorUid); }

public interface IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn : IBattleControllerEvent { void Run(); }

public interface IBattleControllerEvent_OnStagePlayBeforeFadeIn : IBattleControllerEvent { void Run(); }

public interface IBattleControllerEvent_OnStagePlayFadeInDone : IBattleControllerEvent { void Run(); }

public interface IBattleControllerEvent_OnStageToRush : IBattleControllerEvent { void Run(); }

public interface IBattleControllerEvent_OnStageToComeback : IBattleControllerEvent { void Run(); }

public interface IBattleControllerEvent_OnStageStop : IBattleControllerEvent { void Run(); }

/// <summary>
/// The time to drop what is kept by uid: CompBattleRanks empties its posts here, so that no place
/// is carried over to later dragons.
/// </summary>
public interface IBattleControllerEvent_OnBeforeStageDespawnAll : IBattleControllerEvent { void Run(); }

/// <summary>
/// CompBattleCheer goes through the enabled actors on this event, so the winners must still be on
/// the field when it is raised.
/// </summary>
public interface IBattleControllerEvent_OnStageSuccess : IBattleControllerEvent { void Run(int p_StageIndex); }

public interface IBattleControllerEvent_OnStageFail : IBattleControllerEvent { void Run(int p_StageIndex); }

public interface IBattleControllerEvent_OnStageEvilSpawnStart : IBattleControllerEvent { void Run(); }

public interface IBattleControllerEvent_OnWindowShowStateChanged : IBattleControllerEvent { void Run(bool p_IsShow); }
