namespace ROzuredura;

public abstract partial class CompBattleController
{
    private const int MadePerFrame = 100, PlacedPerFrame = 120, KeptAtOnce = 1000;

    /// <summary>
    /// Makes both sides and what they carry while the field is covered: always so many in a frame, so that a crowd stops no picture and
    /// the same fight follows on every machine.
    /// </summary>
    private IEnumerator<Wait> CR_Make_Fighters()
    {
        int made = 0;
        foreach ((string pool, int count) in Count_Needed())
            while (JPool.Grow(pool, count))
            {
                // A crowd stays for long. Moved among what is old all at once, in the middle of its fight, it would stop the picture.
                if (++made % KeptAtOnce == 0) GC.Collect(1);
                if (made % MadePerFrame == 0) yield return Wait.NextFrame;
            }
    }

    /// <summary>
    /// A crowd takes its places over several frames. Those who come last do so at the usual moment, and meanwhile the player sees the
    /// dragons of the stage before standing there.
    /// </summary>
    private IEnumerator<Wait> CR_Place_Crowd()
    {
        while (_compBattleGoodPartySpawn!.UnplacedCount > PlacedPerFrame)
        {
            yield return Wait.NextFrame;
            _compBattleGoodPartySpawn.Spawn(PlacedPerFrame);
        }
        yield return Wait.NextFrame;
    }

    private Dictionary<string, int> Count_Needed()
    {
        Dictionary<string, int> needed = [];
        foreach (PartyMember member in _ally_List.SelectMany(static ally => ally.Get_PartyMember_List()))
        {
            Add(member.ActorPoolName);
            Add(ResourceManager.GetPoolName_GUIInGameHpBar());
            foreach (WeaponSlot entry in JResources.Load(member.ActorPrefabPath)?.Prototype.Get<CompWeaponSlot>()?.weaponSlot_List ?? [])
                Add(entry.weaponJPoolObject.Prototype.poolName);
        }
        return needed;

        void Add(string p_PoolName) => needed[p_PoolName] = needed.GetValueOrDefault(p_PoolName) + 1;
    }
}
