/*
 * Prepares pools for fighters, puts fighters on the field and tells which side still lives. The
 * Create_Pool overloads work down from ally to party to member and end in JPool. Spawn takes an
 * actor from its pool, initializes it and subscribes the controller, so its death, revival and
 * despawn turn into battle events. The questions about the living go over the enabled actors by
 * status, not over the party lists.
 */
namespace ROzuredura;

public abstract partial class CompBattleController
{
    /// <summary>Every fighter of a crowd gets the same.</summary>
    private readonly Action<long> _onDeath, _onAlive;
    private readonly Action<CompActor> _onDespawn;

    /// <summary>
    /// Set here because a field initializer cannot refer to methods of its own instance. Keeping
    /// the delegates saves creating new ones for every spawn.
    /// </summary>
    protected CompBattleController() =>
        (_onDeath, _onAlive, _onDespawn) = (Invoke_OnCompActorDeath, Invoke_OnCompActorAlive, Invoke_OnCompActorDespawn);

    protected const string Label_MyDragon = "MyDragon";

    /// <summary>
    /// p_InitialCount applies to the member's own prefab; each servant gets a pool of one, and
    /// empty servant slots are skipped.
    /// </summary>
    public static void Create_Pool(PartyMember p_PartyMember, int p_InitialCount, string p_Label = "")
    {
        JPool.Create_Pool(p_PartyMember.ActorPrefabPath, p_InitialCount, p_Label: p_Label);
        foreach (Servant? servant in p_PartyMember.servant_Array)
            if (servant != null) JPool.Create_Pool(servant.PrefabPath, 1, p_Label: p_Label);
    }

    public static void Create_Pool(Party p_Party, int p_InitialCount, string p_Label = "")
    {
        // One pool per character: three members with the same characterId ask for p_InitialCount
        // objects once, not three times.
        foreach (PartyMember member in p_Party.partyMember_List.DistinctBy(static member => member.characterId))
            Create_Pool(member, p_InitialCount, p_Label);
    }

    public static void Create_Pool(Ally p_Ally, int p_InitialCount, string p_Label = "")
    {
        // Repeats are dropped only within a party, so a character found in two parties is passed
        // on twice.
        foreach (Party party in p_Ally.party_List) Create_Pool(party, p_InitialCount, p_Label);
    }

    public static void Create_Pool(CompBattleEvilPartySpawn.EvilPartySpawnInfo p_Info, int p_InitialCount, string p_Label = "") =>
        JPool.Create_Pool(ResourceManager.GetPrefabPath_PartySpawner(p_Info.partySpawnerId), p_InitialCount, p_Label: p_Label);

    public static void Create_Pool(List<CompBattleEvilPartySpawn.EvilPartySpawnInfo> p_Infos, int p_InitialCount, string p_Label = "")
    {
        foreach (CompBattleEvilPartySpawn.EvilPartySpawnInfo info in p_Infos) Create_Pool(info, p_InitialCount, p_Label);
    }

    /// <summary>
    /// Gives null, after logging an error, when the pool yields nothing or its object has no
    /// CompActor; callers have to handle that.
    /// </summary>
    public CompActor? Spawn(PartyMember p_PartyMember, Vector3 p_Position, Quaternion p_Rotation)
    {
        if (JPool.Spawn(p_PartyMember.ActorPoolName, p_Position, p_Rotation, Vector3.One)?.Node.Get<CompActor>() is not { } actor)
        {
            RulesLog.Error($"PoolObject is null. characterId : {p_PartyMember.characterId}");
            return null;
        }
        actor.Init(p_PartyMember);
        SetOption(actor);
        ContractEvent(actor);
        return actor;
    }

    public void SetOption(CompActor p_CompActor)
    {
        p_CompActor.EnableShadow = EnableCompActorShadow;
        // The AI starts switched off, and an actor without one is accepted.
        p_CompActor.Node.Get<CompAI>()?.Enabled = false;
    }

    /// <summary>
    /// Adds one subscription per call, so calling it twice for one spawn would report each event
    /// twice.
    /// </summary>
    public void ContractEvent(CompActor p_CompActor)
    {
        p_CompActor.OnDeath += _onDeath;
        p_CompActor.OnAlive += _onAlive;
        p_CompActor.OnDespawn += _onDespawn;
    }

    /// <summary>
    /// Stops at the first party that held the member. An unknown ally and a member already gone
    /// both end in the warning and false, without an exception.
    /// </summary>
    public bool Remove_GoodAllyPartyMember(PartyMember p_PartyMember)
    {
        foreach (Party party in Get_Ally(p_PartyMember.myAlly)?.party_List ?? [])
            if (party.partyMember_List.Remove(p_PartyMember)) return true;
        RulesLog.Warning($"The member was removed already. uid : {p_PartyMember.uid}, characterId : {p_PartyMember.characterId}");
        return false;
    }

    /// <summary>
    /// Counts only Alive, so a side whose fighters are all still Appearing is dead by this test,
    /// though IsNobodyLeft would say otherwise. A side with no actors counts as dead too.
    /// </summary>
    public static bool IsAllActorDeath(AllyFlagsType p_AllyFlagsType) => !IsAtLeastOne_CompActor(p_AllyFlagsType);

    public static bool IsAtLeastOne_CompActor(AllyFlagsType p_AllyFlagsType)
    {
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (actor.PartyMember?.myAlly == p_AllyFlagsType && actor.AliveStatus == AliveStatus.Alive) return true;
        return false;
    }

    /// <summary>Nobody lives, and nobody is about to: where several fall at once, the next wave may be there before all of them are counted.</summary>
    protected static bool IsNobodyLeft(AllyFlagsType p_AllyFlagsType)
    {
        // The "or" belongs to the pattern after "is", so the ally test covers both statuses.
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (actor.PartyMember?.myAlly == p_AllyFlagsType && actor.AliveStatus is AliveStatus.Appearing or AliveStatus.Alive) return false;
        return true;
    }

    /// <summary>
    /// Only starts the disappearance by setting the status. Actors in any other status are passed
    /// over, so those already on their way out are not started again.
    /// </summary>
    public static void Kill_Ally(AllyFlagsType p_AllyFlagsType)
    {
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
        {
            if (actor.PartyMember?.myAlly == p_AllyFlagsType && actor.AliveStatus is AliveStatus.Appearing or AliveStatus.Alive)
                actor.AliveStatus = AliveStatus.Disappearing;
        }
    }
}
