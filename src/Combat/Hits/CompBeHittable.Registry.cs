/*
 * Keeps two dictionaries of the parts in play, keyed by uid: all that shots can touch, and the
 * subset that homing shots may choose. A part enters through Add_EnabledCompBeHittable_Dic once it
 * has been seen and leaves when it dies or is disabled. CompShotCollider walks the first
 * dictionary, Find searches the second.
 */
namespace ROzuredura;

/// <summary>Which parts can be hit now, and which of them homing shots may choose.</summary>
public sealed partial class CompBeHittable
{
    private static readonly HostStatic<Dictionary<long, CompBeHittable>> _enabledCompBeHittable_Dic = new(static () => []);
    private static readonly HostStatic<Dictionary<long, CompBeHittable>> _homingTargetCompBeHittable_Dic = new(static () => []);
    private static readonly HostStatic<long> _compBeHittableUidCounter = new(static () => 0);

    public static Dictionary<long, CompBeHittable> enabledCompBeHittable_Dic => _enabledCompBeHittable_Dic.Value;

    public static Dictionary<long, CompBeHittable> homingTargetCompBeHittable_Dic => _homingTargetCompBeHittable_Dic.Value;

    public static void Add_EnabledCompBeHittable_Dic(CompBeHittable p_CompBeHittable)
    {
        // Each registration draws a new number, so a part that comes back isn't mistaken for its
        // former self in a set of excluded uids.
        long uid = p_CompBeHittable.compBeHittableUid = _compBeHittableUidCounter.Value++;
        enabledCompBeHittable_Dic.Add(uid, p_CompBeHittable);
        // homingTarget is read only here; changing it later has no effect until the part registers
        // again.
        if (p_CompBeHittable.homingTarget) homingTargetCompBeHittable_Dic.Add(uid, p_CompBeHittable);
    }

    public static void Remove_EnabledCompBeHittable_Dic(CompBeHittable p_CompBeHittable)
    {
        enabledCompBeHittable_Dic.Remove(p_CompBeHittable.compBeHittableUid);
        homingTargetCompBeHittable_Dic.Remove(p_CompBeHittable.compBeHittableUid);
        // Marks the part as unregistered, so that WhenDisabled doesn't remove it a second time
        // after its death.
        p_CompBeHittable.compBeHittableUid = -1;
    }

    /// <summary>
    /// The parts keep their uids; a later removal then just finds nothing to take out.
    /// </summary>
    public static void Clear_CompBeHittable_Dic()
    {
        enabledCompBeHittable_Dic.Clear();
        homingTargetCompBeHittable_Dic.Clear();
    }

    public static CompBeHittable? Get_CompBeHittable(long p_Uid) => enabledCompBeHittable_Dic.GetValueOrDefault(p_Uid);

    /// <summary>Something for a homing shot to follow; none when nobody of these sides is left.</summary>
    public static JTargetTransformAgent? Find(
        Vector3 p_Position, AllyFlagsType p_AllyFlagsType, TargetFindType p_TargetFindType, HashSet<long> p_Excluded) =>
        (p_TargetFindType switch
        {
            TargetFindType.Closest => Find_Closest(p_Position, p_AllyFlagsType, p_Excluded),
            TargetFindType.Random => Find_Random(p_AllyFlagsType, p_Excluded),
            _ => null,
        })?.jTargetTransform?.Request_JTargetTransformAgent();

    private static CompBeHittable? Find_Closest(Vector3 p_Position, AllyFlagsType p_AllyFlagsType, HashSet<long> p_Excluded)
    {
        CompBeHittable? found = null;
        float best = float.MaxValue;
        foreach (CompBeHittable part in homingTargetCompBeHittable_Dic.Values)
        {
            if (!part.Is_Target(p_AllyFlagsType, p_Excluded)) continue;
            float distance = Vector3.DistanceSquared(part.Node.Position, p_Position);
            // Of two parts equally far away the one met first stays.
            if (distance < best) (found, best) = (part, distance);
        }
        return found;
    }

    /// <summary>
    /// Counts the candidates, draws an index and walks again to it, which needs no list. With three
    /// candidates and index 1 the first lowers it to 0 and the second is returned. The index falls
    /// only at candidates, so both walks must use the same test.
    /// </summary>
    private static CompBeHittable? Find_Random(AllyFlagsType p_AllyFlagsType, HashSet<long> p_Excluded)
    {
        int count = 0;
        foreach (CompBeHittable part in homingTargetCompBeHittable_Dic.Values)
            if (part.Is_Target(p_AllyFlagsType, p_Excluded)) count++;
        if (count == 0) return null;
        int index = Stage.Current.Random.Next(count);
        foreach (CompBeHittable part in homingTargetCompBeHittable_Dic.Values)
            if (part.Is_Target(p_AllyFlagsType, p_Excluded) && index-- == 0) return part;
        return null;
    }

    /// <summary>
    /// Sides are flags, so one shared bit is enough. The status asked for is the fighter's; a dead
    /// part has already left the dictionary.
    /// </summary>
    private bool Is_Target(AllyFlagsType p_AllyFlagsType, HashSet<long> p_Excluded) =>
        (myAlly & p_AllyFlagsType) != 0 && compActor?.AliveStatus == AliveStatus.Alive && !p_Excluded.Contains(compBeHittableUid);
}
