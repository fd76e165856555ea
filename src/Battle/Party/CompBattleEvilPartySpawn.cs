/*
 * Turns the stage's wave rows into parties and releases them through pooled spawners. Initialising
 * a stage fills evilPartySpawnInfo_List and creates the pools; the spawn-start event opens the
 * gate, and EachFrame calls Spawn whenever the next wave is due. Each wave's spawner stays in a
 * list until it reports its end, and every spawned actor is tied to its party member. Clear resets
 * all this before the next stage.
 */
namespace ROzuredura;

/// <summary>The enemy's waves: built from the stage's row, then released one after another.</summary>
public sealed class CompBattleEvilPartySpawn : Component,
    IBattleControllerEvent_OnInitEveryStage, IBattleControllerEvent_OnBeforeStageDespawnAll, IBattleControllerEvent_OnStageEvilSpawnStart
{
    /// <summary>Without it only the controller starts waves.</summary>
    public bool autoSpawnStart = true;
    public List<EvilPartySpawnInfo> evilPartySpawnInfo_List = [];

    private readonly List<JPoolSpawner> _spawningJPoolSpawner_List = [];
    private CompBattleController _compBattleController = null!;
    private double _spawnScheduledTime;
    /// <summary>
    /// Index of the next wave to start; equal to the list's count once all have been started.
    /// </summary>
    private int _nextSpawnIndex;

    public event Action<CompActor>? OnCompActorSpawned;

    /// <summary>
    /// burstInterval is the pause between the start of the wave before and this one; spawnInterval
    /// is handed to the wave's own spawner.
    /// </summary>
    public sealed record EvilPartySpawnInfo(Party party, string partySpawnerId, float burstInterval, float spawnInterval);

    public int OrderOfIBattleController => 0;
    public bool IsSpawnStarted { get; private set; }
    public bool IsSpawning => _spawningJPoolSpawner_List.Count > 0;
    /// <summary>
    /// Also true while the list is empty, so before a stage is initialised and after Clear.
    /// </summary>
    public bool IsEndAllSpawn => _nextSpawnIndex >= evilPartySpawnInfo_List.Count && !IsSpawning;

    protected override void WhenCreated() => _compBattleController = Node.Get<CompBattleController>()!;

    protected override void EachFrame()
    {
        if (autoSpawnStart && IsSpawnStarted && _compBattleController.IsPlayingOrPreparing && Node.Stage.Time.Game >= _spawnScheduledTime) Spawn();
    }

    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        StageTotalInfo stage = JPlayerDataManager.MyPlayerData.table.Get_StageTotalInfo(
            _compBattleController.worldId, _compBattleController.stageIndex)!;
        Ally evil = _compBattleController.Get_Ally(AllyFlagsType.Evil)!;
        foreach (SubTableItem_SpawnInfo wave in stage.stageSubTableItem.spawnInfo_List)
        {
            var party = new Party();
            foreach (SubTableItem_EnemyInfo enemy in wave.enemyInfo_List)
                for (int i = 0; i < enemy.count; i++) party.partyMember_List.Add(PartyMember.Create_EvilPartyMember(enemy, stage));
            evil.party_List.Add(party);
            // Only appended here. Clear has to empty the list between stages, or the old waves
            // would be released again.
            evilPartySpawnInfo_List.Add(new(party, wave.partySpawnerId, wave.burstInterval, wave.spawnInterval));
        }
        CompBattleController.Create_Pool(evil, 1);
        CompBattleController.Create_Pool(evilPartySpawnInfo_List, 1);
        IsSpawnStarted = false;
    }

    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run() => Clear();

    void IBattleControllerEvent_OnStageEvilSpawnStart.Run() => IsSpawnStarted = true;

    /// <summary>Starts the next wave, and at once those that follow without a pause.</summary>
    public void Spawn()
    {
        if (_nextSpawnIndex >= evilPartySpawnInfo_List.Count) return;
        EvilPartySpawnInfo wave = evilPartySpawnInfo_List[_nextSpawnIndex++];
        Start_Wave(wave);
        if (_nextSpawnIndex >= evilPartySpawnInfo_List.Count) return;
        // With burst intervals 3, 0 and 5, the first wave starts on the first allowed frame, as
        // the scheduled time is still 0 and its own 3 is not read. The second follows in the same
        // call, the third 5 seconds later.
        float interval = evilPartySpawnInfo_List[_nextSpawnIndex].burstInterval;
        _spawnScheduledTime = Node.Stage.Time.Game + interval;
        if (interval == 0) Spawn();
    }

    public void Clear()
    {
        _spawnScheduledTime = 0;
        _nextSpawnIndex = 0;
        IsSpawnStarted = false;
        // Walks over a copy, because a spawner that reports its end while being stopped would
        // change the list.
        foreach (JPoolSpawner spawner in _spawningJPoolSpawner_List.ToArray())
            if (spawner.Exists()) spawner.Stop();
        _spawningJPoolSpawner_List.Clear();
        evilPartySpawnInfo_List.Clear();
    }

    private void Start_Wave(EvilPartySpawnInfo p_Wave)
    {
        // A random height from -2 up to, but not including, 2.
        float height = Node.Stage.Random.NextSingle() * 4 - 2;
        string poolName = ResourceManager.GetPoolName_PartySpawner(p_Wave.partySpawnerId);
        if (JPool.Spawn(poolName, new(0, height, 0), Quaternion.Identity, Vector3.One) is not { } template) return;
        template.Node.GetInChildren<JFormation>()?.Clear_Occupied();
        JPoolSpawner spawner = template.Node.GetInChildren<JPoolSpawner>()!;
        spawner.spawnInfo_List = [];
        foreach (PartyMember member in p_Wave.party.partyMember_List)
        {
            var entry = new JPoolSpawner.SpawnInfo { poolName = member.ActorPoolName };
            // Each pass of the loop has its own member, so every actor is wired to the one whose
            // pool it came from.
            entry.onSpawned.AddListener(spawned => Wire(spawned, member));
            spawner.spawnInfo_List.Add(entry);
        }
        spawner.startDelay = 0;
        spawner.Set_PoolCreatedDone();
        spawner.Set_SpawnInterval(p_Wave.spawnInterval);
        spawner.onEndSpawn.AddListener(OnEndSpawn);
        // Listed and listened to before Play, so that even a wave that ends at once is taken off
        // the list and IsSpawning does not stay true.
        _spawningJPoolSpawner_List.Add(spawner);
        spawner.Play();
    }

    private void OnEndSpawn(JPoolSpawner p_JPoolSpawner) => _spawningJPoolSpawner_List.Remove(p_JPoolSpawner);

    private void Wire(JPoolObject p_Spawned, PartyMember p_Member)
    {
        CompActor actor = p_Spawned.Node.Get<CompActor>()!;
        actor.Init(p_Member);
        actor.aliveDelay = 0;
        _compBattleController.SetOption(actor);
        _compBattleController.ContractEvent(actor);
        // Raised last, so listeners receive an actor that has its member, its options and its
        // battle events.
        OnCompActorSpawned?.Invoke(actor);
    }
}
