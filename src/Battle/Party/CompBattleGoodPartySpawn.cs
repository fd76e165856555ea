/*
 * Builds the player's team for a battle, puts its members on the field and remembers where they
 * stood. The controller's events drive it in order: awake binds the sibling components, the first
 * stage loads the places saved for the world, every stage prepares the party, and the moment
 * before the fade-in spawns it. Before a stage is despawned the positions are written back to
 * _characterPositionInfo_List, from which the next Spawn takes its places.
 * Run_ActionItem_Character_SavePosition also hands that list on to the player data.
 */
namespace ROzuredura;

/// <summary>The player's side: the team of the mode, each dragon where it stood before.</summary>
public sealed partial class CompBattleGoodPartySpawn : Component,
    IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnInitFirstStage, IBattleControllerEvent_OnInitEveryStage,
    IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn, IBattleControllerEvent_OnBeforeStageDespawnAll,
    IBattleControllerEvent_OnWindowShowStateChanged, IBattleControllerEvent_OnScreenResized
{
    private static readonly HostStatic<CompBattleGoodPartySpawn?> _instance = new(static () => null);

    /// <summary>Every common dragon fights too, as often as it is owned.</summary>
    public bool useCommonDragon = true;

    /// <summary>The party of the first stage stays for all.</summary>
    public bool spawnOnce;
    public bool autoSpawn = true;
    public string teamPresetId = "";

    private CompBattleController _compBattleController = null!;
    private CompBattleGameCamera_SkyAndGround _compBattleGameCamera_SkyAndGround = null!;
    private SubPlayerData_Character? _subPlayerData_Character;
    private List<CharacterPositionInfo> _characterPositionInfo_List = [];
    private bool _isSpawnedOnce;
    private Vector2 _screenSize;

    /// <summary>Saved places that nobody has taken yet, while a crowd comes.</summary>
    private Dictionary<string, Queue<CharacterPositionInfo>>? _freePlaces;

    public event Action<CompActor>? OnCompActorSpawned;

    public static CompBattleGoodPartySpawn? Instance => _instance.Value;

    public int OrderOfIBattleController => 0;
    public int UnplacedCount => Members.Count(static member => !member.isSpawned);

    private List<PartyMember> Members => _compBattleController.Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List();

    protected override void WhenCreated() => _instance.Value = this;

    protected override void WhenDestroyed()
    {
        // A newer instance may already have registered itself, and its entry must survive the end
        // of this one.
        if (_instance.Value == this) _instance.Value = null;
        // Undoes the subscription made in OnAwake. The field is still null when that event never
        // ran, and then nothing is removed.
        _subPlayerData_Character?.OnApplied_AddMemberToCampaignTeamFromAsset -= Add_EnterBattleCharacterInfo_For_ShowFromBack;
    }

    void IBattleControllerEvent_OnAwake.Run()
    {
        _compBattleController = Node.Get<CompBattleController>()!;
        _compBattleGameCamera_SkyAndGround = Node.Get<CompBattleGameCamera_SkyAndGround>()!;
        _subPlayerData_Character = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        _subPlayerData_Character.OnApplied_AddMemberToCampaignTeamFromAsset += Add_EnterBattleCharacterInfo_For_ShowFromBack;
    }

    void IBattleControllerEvent_OnInitFirstStage.Run()
    {
        enterBattleCharacterInfo_List_for_ShowFromBack.Clear();
        // A new list, because Save_GoodAllyCharacterPosition clears it and must not empty the list
        // of the player data. With nothing saved for this world it is empty, and Spawn falls back
        // to random places.
        _characterPositionInfo_List =
        [
            .. _subPlayerData_Character!.Get_DataTeamPosition(_compBattleController.worldId)?.characterPositionInfo_List ?? []
        ];
    }

    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        // Drops what a partial Spawn left over, so that the queues are built again from the latest
        // positions.
        _freePlaces = null;
        // With spawnOnce the later stages stop here and keep the party the ally already has;
        // adding another would double the team.
        if (spawnOnce && _isSpawnedOnce) return;
        _isSpawnedOnce = true;
        Party party = _subPlayerData_Character!.Get_DataTeamPreset(teamPresetId) is { } preset ? Party.Create(preset) : new Party();
        if (useCommonDragon)
        {
            foreach (DataCharacter dragon in _subPlayerData_Character.Get_DataCharacter_List(CharacterType.Common))
                party.partyMember_List.AddRange(PartyMember.Create_All(dragon));
        }
        foreach (PartyMember member in party.partyMember_List)
        {
            member.myAlly = AllyFlagsType.Good;
            member.enemyAlly = AllyFlagsType.Evil;
            member.isUser = true;
        }
        Ally good = _compBattleController.Get_Ally(AllyFlagsType.Good)!;
        good.party_List.Add(party);
        CompBattleController.Create_Pool(good, 1, "MyDragon");
        Cancel_OldEntries();
        Leave_Out_Entering(party);
    }

    void IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn.Run()
    {
        if (!autoSpawn) return;
        Spawn();
        Enter_Again();
        Enter_Late();
    }

    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run() => Save_GoodAllyCharacterPosition();

    void IBattleControllerEvent_OnWindowShowStateChanged.Run(bool p_IsWindowShow)
    {
        if (!p_IsWindowShow) Apply_EnterBattleCharacterInfo_For_ShowFromBack();
    }

    /// <summary>Nobody stays outside a narrower window. A camera that only comes nearer moves nobody.</summary>
    void IBattleControllerEvent_OnScreenResized.Run()
    {
        Vector2 size = Node.Stage.Display.Size;
        if (!autoSpawn || size == _screenSize) return;
        _screenSize = size;
        foreach (PartyMember member in Members)
            if (member.aliveStatus is AliveStatus.Alive or AliveStatus.Disappeared && member.CompActor is { } actor) Bring_IntoView(actor, actor.Node.Position);
    }

    /// <summary>Everybody, or so many of them, takes the saved place of his kind, or a random one when those are used up.</summary>
    public void Spawn(int p_Most = int.MaxValue)
    {
        // Places are queued by kind in the order they were saved. With three saved for a kind and
        // five members of it, the first three take them and the other two land at random. The
        // queues outlive a call that stops at p_Most, so the next call goes on where it ended.
        _freePlaces ??= _characterPositionInfo_List
            .GroupBy(static place => place.characterId).ToDictionary(static kind => kind.Key, static kind => new Queue<CharacterPositionInfo>(kind));
        foreach (PartyMember member in Members)
        {
            if (member.isSpawned) continue;
            // Counts tries, not successes: Spawn(2) handles two unspawned members and returns at
            // the third, before a place is taken for it.
            if (p_Most-- == 0) return;
            Vector3? known = Take_Place(_freePlaces, member.characterId);
            // The random x lies between -2 and 2, the random z between -5 and -1.
            Vector3 position = known ?? new(Random(-2, 2), 0, Random(-2, 2) - 3);
            if (_compBattleController.Spawn(member, position, Quaternion.Identity) is not { } actor) continue;
            // CompBattleRanks reads this: a common dragon on a saved place starts from exactly
            // there, while one placed at random is first kept behind the front limit of the field.
            actor.isStaying = known != null;
            Bring_IntoView(actor, position);
            OnCompActorSpawned?.Invoke(actor);
        }
        _freePlaces = null;
    }

    public void Save_GoodAllyCharacterPosition()
    {
        _characterPositionInfo_List.Clear();
        foreach (PartyMember member in Members)
        {
            // Stored as whole tenths, cut toward zero: 1.27 becomes 12 and returns from Take_Place
            // as 1.2. The height is not kept and comes back as 0.
            _characterPositionInfo_List.Add(new()
            {
                characterId = member.characterId,
                x = (int)(member.position.X * 10),
                z = (int)(member.position.Z * 10),
            });
        }
    }

    public void Run_ActionItem_Character_SavePosition()
    {
        if (!_compBattleController.IsStageWorking) return;
        Save_GoodAllyCharacterPosition();
        var action = ActionItem_Character_SavePosition.Run(
            JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow(), _compBattleController.worldId, _characterPositionInfo_List);
        // A failure is only logged; the list in memory keeps the new positions either way.
        if (action.actionResultType != ActionResultType.Success) RulesLog.Error("!");
    }

    private void Bring_IntoView(CompActor p_CompActor, Vector3 p_Position) =>
        _compBattleGameCamera_SkyAndGround.Set_CompDraggablePositionInScreen(p_CompActor.compDraggable, p_Position, 0.5f, 0.5f, 0.5f, true);

    private static Vector3? Take_Place(Dictionary<string, Queue<CharacterPositionInfo>> p_Places, string p_CharacterId) =>
        p_Places.TryGetValue(p_CharacterId, out Queue<CharacterPositionInfo>? ofKind) && ofKind.TryDequeue(out CharacterPositionInfo? place)
            ? new(place.x / 10f, 0, place.z / 10f)
            : null;

    private float Random(float p_Min, float p_Max) => float.Lerp(p_Min, p_Max, Node.Stage.Random.NextSingle());
}
