/*
 * Sets up a ground and a battle camera, then lets fighters of two sides be spawned from pools,
 * counted and cleared away. The constructor runs the camera's battle events itself, in the order
 * awake, scene changed, before fade-in. The root table and the current stage must be there first.
 * Counting and clearing go through the shared dictionary of enabled actors, not through Actors.
 */
namespace ROzuredura;

/// <summary>Two sides that fight without a stage: for developers' pages, tests and benchmarks.</summary>
public sealed class Skirmish
{
    private readonly StageTotalInfo _stage;

    public Skirmish(string p_GroundSceneName, int p_StageIndex = 60)
    {
        _stage = JTableManager.RootTable!.Get_StageTotalInfo("Campaign_Neutral", p_StageIndex)!;
        var root = new Node("Skirmish");
        Stage.Current.Add(root);
        GameCamera = new();
        root.Add(GameCamera);
        ((IBattleControllerEvent_OnAwake)GameCamera).Run();
        // Created between the camera's events, so that the ground is there when the camera hears
        // of the changed scene.
        Stage.Current.Templates.Find($"Scene/{p_GroundSceneName}")!.Create();
        ((IBattleControllerEvent_OnSceneChanged)GameCamera).Run();
        ((IBattleControllerEvent_OnStagePlayBeforeFadeIn)GameCamera).Run();
    }

    public CompBattleGameCamera_SkyAndGround GameCamera { get; }
    /// <summary>
    /// In order of placing; the fallen stay listed until Clear.
    /// </summary>
    public List<CompActor> Actors { get; } = [];

    /// <summary>Places a fighter, who begins to fight as soon as he lives.</summary>
    public CompActor Add(string p_CharacterId, AllyFlagsType p_Side, Vector3 p_Position, float p_LevelMultiply = 1, float p_AliveDelay = 0)
    {
        // Both sides are created as evil members, scaled by the stage's info; the sides are
        // overwritten just below.
        PartyMember member = PartyMember.Create_EvilPartyMember(
            new() { characterId = p_CharacterId, levelMultiply = (LongFloat)p_LevelMultiply },
            _stage);
        bool isGood = p_Side == AllyFlagsType.Good;
        (member.myAlly, member.enemyAlly, member.isUser) = (p_Side, isGood ? AllyFlagsType.Evil : AllyFlagsType.Good, isGood);
        // The pool must exist before Spawn asks for it by name.
        JPool.Create_Pool(member.ActorPrefabPath, 1);
        CompActor actor = JPool.Spawn(member.ActorPoolName, p_Position, Quaternion.Identity, Vector3.One)!.Node.Get<CompActor>()!;
        // Subscribed before Init, so coming alive cannot be missed. The lookup by uid may find
        // nobody, and then nothing happens.
        actor.OnAlive += uid => CompActor.Get_CompActor(uid)?.Play_Weapon();
        actor.Init(member);
        actor.aliveDelay = p_AliveDelay;
        Actors.Add(actor);
        return actor;
    }

    /// <summary>
    /// Those still appearing count too: two alive, one appearing and one dead make 3.
    /// </summary>
    public int Get_AliveCount(AllyFlagsType p_Side)
    {
        int count = 0;
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (actor.PartyMember is { } member && member.myAlly == p_Side && member.aliveStatus is AliveStatus.Appearing or AliveStatus.Alive)
                count++;
        return count;
    }

    public void Clear()
    {
        CompShot.DespawnAll_ShotTag();
        // Copied first, since despawning may change the dictionary during the loop.
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values.ToArray()) JPool.Despawn(actor.Node.Get<JPoolObject>()!.id);
        Actors.Clear();
    }
}
