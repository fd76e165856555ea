/*
 * Applies one action to many pools: despawning, labelling or deleting, chosen by label, tag or
 * name. Most methods walk Pools and leave the work to each Pool. Deletion goes through
 * Delete_Pool, which also keeps the name and path dictionaries in step. Because Pools walks by
 * index over the live dictionary, no pool may be removed during a walk.
 */
namespace ROzuredura;

/// <summary>What happens to many pools at once.</summary>
public sealed partial class JPool
{
    /// <summary>What leaves may ask for pools that are not there yet.</summary>
    private static IEnumerable<Pool> Pools
    {
        get
        {
            // Count is read anew each round, so a pool added meanwhile is visited too, where an
            // ordinary enumerator would throw. A removal would shift the later pools down and one
            // would be skipped.
            for (int i = 0; i < Instance._pool_Dic.Count; i++) yield return Instance._pool_Dic.GetAt(i).Value;
        }
    }

    /// <param name="p_LingeringLabel">What has it is seen until it is spawned anew or sent away.</param>
    public static void DespawnAll(string? p_LingeringLabel = null)
    {
        // The null test comes first because Contains_Label logs an error for a null label.
        foreach (Pool pool in Pools) pool.DespawnAll(p_LingeringLabel != null && pool.Contains_Label(p_LingeringLabel));
    }

    /// <summary>What still lingers goes.</summary>
    public static void Send_Away(string p_Label)
    {
        foreach (Pool pool in Pools)
            if (pool.Contains_Label(p_Label)) pool.Send_Away();
    }

    public static void DespawnAll_And_DestroyToCount(int p_FinalCount = 1)
    {
        foreach (Pool pool in Pools) pool.DespawnAll_And_DestroyToCount(p_FinalCount);
    }

    public static void Despawn_ByLabel(string p_Label)
    {
        foreach (Pool pool in Pools)
            if (pool.Contains_Label(p_Label)) pool.DespawnAll();
    }

    public static void Despawn_All_IfDontHasLabel(string p_Label)
    {
        // No pool holds a null or empty label, so such a label empties them all.
        foreach (Pool pool in Pools)
            if (!pool.Contains_Label(p_Label)) pool.DespawnAll();
    }

    public static void Despawn_All_ByTag(string p_Tag)
    {
        foreach (Pool pool in Pools) pool.DespawnByTag(p_Tag);
    }

    public static void Add_Label(string p_PoolName, string p_Label)
    {
        if (Instance._pool_Dic.TryGetValue(p_PoolName, out Pool? pool)) pool.Add_Label(p_Label);
        else RulesLog.Error($"풀이 존재하지 않습니다. PoolName : {p_PoolName}");
    }

    public static void Change_Label(string p_Lable, string p_NewLabel)
    {
        foreach (Pool pool in Pools) pool.Change_Label(p_Lable, p_NewLabel);
    }

    public static void Delete_Pool(string p_Name)
    {
        // Asked before Instance is touched, so a deletion while JPool is not ready does nothing.
        if (!IsReady()) return;
        JPool owner = Instance;
        if (!owner._pool_Dic.Remove(p_Name, out Pool? pool))
        {
            RulesLog.Warning($"JPool : [error] There's no JPoolObject with the name of <b>{p_Name}</b>");
            return;
        }
        pool.DestroyAll();
        // Only pools made from a path have an entry in the second dictionary. It has to go as
        // well, or the path would still lead to a destroyed pool.
        if (pool.resourcePath.Length > 0 && !owner._poolPathAndPool_Dic.Remove(pool.resourcePath))
            RulesLog.Error("Path에 의해 만들어 졌으나 _poolPathAndPool_Dic에 등록되어 있지 않음.");
    }

    /// <summary>Pools that somebody else still needs only lose the label.</summary>
    public static void Delete_PoolByLabelOnly(string p_Label)
    {
        // Names are collected first and deleted after the walk, since deleting shifts the indexes.
        // With label A, a pool labelled A and B keeps B, while one labelled only A is deleted.
        List<string> unneeded = [];
        foreach (Pool pool in Pools)
        {
            if (!pool.Contains_Label(p_Label)) continue;
            if (pool.LabelCount == 1) unneeded.Add(pool.PoolName);
            else pool.Remove_Label(p_Label);
        }
        foreach (string name in unneeded) Delete_Pool(name);
    }

    public static void Delete_PoolAll()
    {
        JPool owner = Instance;
        owner._totalSpawnedCount = 0;
        RulesLog.Info("JPool : 기존의 모든 Pool을 제거합니다.");
        // The keys are copied because Delete_Pool changes the dictionary being read.
        foreach (string name in owner._pool_Dic.Keys.ToArray()) Delete_Pool(name);
        owner._spawned_Dic.Clear();
    }
}
