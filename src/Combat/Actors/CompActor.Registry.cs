/*
 * Hands out uids to fighters and finds them by uid, character or distance. A fighter is entered
 * when its pooled object spawns and leaves when that is despawned or destroyed, so an entry may
 * still be appearing or may have fallen already. Whoever needs a living one has to check
 * AliveStatus.
 */
namespace ROzuredura;

/// <summary>Who is on the field, by uid. Of equally good answers the one first met in the registry wins.</summary>
public sealed partial class CompActor
{
    private static readonly HostStatic<Dictionary<long, CompActor>> _enabledCompActor_Dic = new(static () => []);
    private static readonly HostStatic<long> _compActorUidCounter = new(static () => 0);

    public static Dictionary<long, CompActor> enabledCompActor_Dic => _enabledCompActor_Dic.Value;

    public static void Add_EnabledCompActor_Dic(CompActor p_CompActor)
    {
        // The first uid is 0 and the counter only rises, so -1 can mean that a fighter is not
        // entered.
        p_CompActor.compActorUid = _compActorUidCounter.Value++;
        enabledCompActor_Dic.Add(p_CompActor.compActorUid, p_CompActor);
    }

    public static void Remove_EnabledCompActor_Dic(CompActor p_CompActor)
    {
        enabledCompActor_Dic.Remove(p_CompActor.compActorUid);
        // A despawned object may be destroyed later and come here again; with -1 the second
        // removal finds nothing.
        p_CompActor.compActorUid = -1;
    }

    public static void Clear_EnabledCompActor_Dic() => enabledCompActor_Dic.Clear();

    public static CompActor? Get_CompActor(long p_Uid) => enabledCompActor_Dic.GetValueOrDefault(p_Uid);

    /// <summary>
    /// The uids are copied into a list, so the caller may despawn fighters while going through it.
    /// </summary>
    public static List<long> Find_CompActor(string p_CharacterId, long p_ExcludeUid) =>
        [.. enabledCompActor_Dic
            .Where(entry => entry.Key != p_ExcludeUid && entry.Value.partyMember?.characterId == p_CharacterId)
            .Select(static entry => entry.Key)];

    public static long? Find_ClosestCompActor(string p_CharacterId, Vector3 p_Position, long p_ExcludeUid) =>
        Find_Closest(p_CharacterId, p_Position, float.PositiveInfinity, p_ExcludeUid);

    /// <summary>An empty id stands for any fighter.</summary>
    public static long? Find_CompActor_InDistance(string p_CharacterId, Vector3 p_Position, float p_Distance, long p_ExcludeUid) =>
        Find_Closest(p_CharacterId.Length == 0 ? null : p_CharacterId, p_Position, p_Distance, p_ExcludeUid);

    private static long? Find_Closest(string? p_CharacterId, Vector3 p_Position, float p_Distance, long p_ExcludeUid)
    {
        long? found = null;
        foreach ((long uid, CompActor actor) in enabledCompActor_Dic)
        {
            if (uid == p_ExcludeUid || (p_CharacterId != null && actor.partyMember?.characterId != p_CharacterId)) continue;
            float distance = Vector3.Distance(actor.Node.Position, p_Position);
            // The limit shrinks to the best distance so far and must be beaten. With a limit of 5
            // and distances 5, 3 and 3, the first is too far, the second wins and the third
            // changes nothing.
            if (distance >= p_Distance) continue;
            (found, p_Distance) = (uid, distance);
        }
        return found;
    }
}
