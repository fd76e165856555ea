/*
 * Copies new levels and stats from the player's character data to the party members on the field.
 * A spawn on the Good side subscribes to the character's two events, a despawn or the end of this
 * component unsubscribes. The handlers only note the character and the game time; EachFrame does
 * the copying once the events have been quiet for the delay. Level and stat have a set, a time and
 * a delay each, so one doesn't hold up the other.
 */
namespace ROzuredura;

/// <summary>Brings new levels and stats to the dragons that already fight. A burst of changes is copied once, after it.</summary>
public sealed class CompBattleDragonDataRefresher : Component,
    IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnCompActorSpawned, IBattleControllerEvent_OnCompActorDespawn
{
    public float levelRefreshDelay = 1, statRefreshDelay = 1;

    private readonly Dictionary<string, ManageItem> _managedItem_Dic = [];
    private readonly HashSet<DataCharacter> _refreshStatDataChar_HashSet = [], _refreshLevelDataChar_HashSet = [];
    private CompBattleController _compBattleController = null!;
    private double _lastLevelChangedTime, _lastStatChangedTime;

    /// <summary>
    /// Keeps the very delegates that were attached. A lambda written anew would not equal them, and
    /// the handlers would stay on the character data.
    /// </summary>
    private sealed record ManageItem(DataCharacter dataCharacter, Action onTotalStatChanged, Action<long> onLevelUp);

    public int OrderOfIBattleController => 0;

    void IBattleControllerEvent_OnAwake.Run() => _compBattleController = Node.Get<CompBattleController>()!;

    void IBattleControllerEvent_OnCompActorSpawned.Run(CompActor p_CompActor)
    {
        if (p_CompActor.PartyMember is not { myAlly: AllyFlagsType.Good } member || _managedItem_Dic.ContainsKey(member.characterId)) return;
        if (JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(member.characterId) is { } dragon)
            Add_ManageItem(dragon);
    }

    void IBattleControllerEvent_OnCompActorDespawn.Run(CompActor p_CompActor)
    {
        if (p_CompActor.PartyMember is { myAlly: AllyFlagsType.Good } member) Remove_ManageItem(member.characterId);
    }

    protected override void EachFrame()
    {
        double now = Node.Stage.Time.Game;
        // Each new event starts the wait again: with a delay of 1, changes at 10.0 and 10.6 are
        // copied in the first frame after 11.6.
        if (_refreshLevelDataChar_HashSet.Count > 0 && now > _lastLevelChangedTime + levelRefreshDelay) Refresh_Level();
        if (_refreshStatDataChar_HashSet.Count > 0 && now > _lastStatChangedTime + statRefreshDelay) Refresh_Stat();
    }

    protected override void WhenDestroyed() => RemoveAll_ManageItem();

    /// <summary>
    /// The id must not be managed yet, which the spawn event checks: the handlers are attached
    /// before Dictionary.Add, and that throws on a duplicate key.
    /// </summary>
    public void Add_ManageItem(DataCharacter p_DataCharacter)
    {
        var item = new ManageItem(p_DataCharacter, () => OnTotalStatChanged(p_DataCharacter), _ => OnLevelUp(p_DataCharacter));
        p_DataCharacter.OnTotalStatChangedEvent += item.onTotalStatChanged;
        p_DataCharacter.OnApplied_LevelChanged += item.onLevelUp;
        _managedItem_Dic.Add(p_DataCharacter.characterId, item);
    }

    public void Remove_ManageItem(string p_CharacterId)
    {
        if (!_managedItem_Dic.Remove(p_CharacterId, out ManageItem? item)) return;
        item.dataCharacter.OnTotalStatChangedEvent -= item.onTotalStatChanged;
        item.dataCharacter.OnApplied_LevelChanged -= item.onLevelUp;
    }

    public void RemoveAll_ManageItem()
    {
        // Goes through a copy of the keys, because each call takes an entry out of the dictionary.
        foreach (string id in _managedItem_Dic.Keys.ToArray()) Remove_ManageItem(id);
    }

    private void OnLevelUp(DataCharacter p_DataCharacter)
    {
        _refreshLevelDataChar_HashSet.Add(p_DataCharacter);
        // One time serves all dragons, so a level-up of one also puts off the copy for the others
        // that wait.
        _lastLevelChangedTime = Node.Stage.Time.Game;
    }

    private void OnTotalStatChanged(DataCharacter p_DataCharacter)
    {
        _refreshStatDataChar_HashSet.Add(p_DataCharacter);
        _lastStatChangedTime = Node.Stage.Time.Game;
    }

    private void Refresh_Level()
    {
        foreach (DataCharacter dragon in _refreshLevelDataChar_HashSet)
        foreach (PartyMember member in Members_Of(dragon))
            member.level = dragon.Level;
        _refreshLevelDataChar_HashSet.Clear();
    }

    private void Refresh_Stat()
    {
        foreach (DataCharacter dragon in _refreshStatDataChar_HashSet)
        {
            Stat stat = dragon.Get_StatForMode();
            foreach (PartyMember member in Members_Of(dragon))
            {
                // The basic stat has to be in place before the member refreshes its current one.
                member.basicStat = stat;
                member.Refresh_CurrentStat();
            }
        }
        _refreshStatDataChar_HashSet.Clear();
    }

    /// <summary>
    /// Compares ids, so a dragon that has left the party meanwhile gives an empty list and its
    /// refresh does nothing.
    /// </summary>
    private List<PartyMember> Members_Of(DataCharacter p_DataCharacter) =>
        _compBattleController.Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List().FindAll(
            member => member.myAlly == AllyFlagsType.Good && member.characterId == p_DataCharacter.characterId);
}
