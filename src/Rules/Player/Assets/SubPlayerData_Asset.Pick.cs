namespace ROzuredura;

/// <summary>Opening boxes. Every draw depends on the player's seed and a stored phase only, so the replay draws the same.</summary>
public sealed partial class SubPlayerData_Asset
{
    private List<string>? _drawnSeedOffsetId_List;

    public long Get_Phase(string p_SeedOffsetId) => seedPhase_Dic.GetValueOrDefault(p_SeedOffsetId);

    public void Apply_Increase_Phase(string p_SeedOffsetId)
    {
        seedPhase_Dic[p_SeedOffsetId] = Get_Phase(p_SeedOffsetId) + 1;
        _drawnSeedOffsetId_List?.Add(p_SeedOffsetId);
    }

    /// <summary>Starts counting simulated picks at the phases that real ones have reached.</summary>
    public void Sync_SimulatePhase()
    {
        foreach ((string seedOffsetId, long phase) in seedPhase_Dic) seedPhase_Dic_ForSimulate[seedOffsetId] = phase;
    }

    public void Simulate_Increase_Phase(string p_SeedOffsetId) =>
        seedPhase_Dic_ForSimulate[p_SeedOffsetId] = seedPhase_Dic_ForSimulate.GetValueOrDefault(p_SeedOffsetId) + 1;

    /// <summary>Opens a box for real. When the caller has no use for what is in it, nothing was drawn, and there is no answer.</summary>
    public List<Asset>? Apply_Pick_If(string p_AssetId, bool p_IsRecursively, Predicate<List<Asset>> p_IsUseful) =>
        Create_Asset(p_AssetId, 1) is { } asset ? Apply_Pick_If(asset, p_IsRecursively, p_IsUseful) : null;

    /// <inheritdoc cref="Apply_Pick_If(string, bool, Predicate{List{Asset}})"/>
    public List<Asset>? Apply_Pick_If(Asset p_Asset, bool p_IsRecursively, Predicate<List<Asset>> p_IsUseful)
    {
        List<string> drawn = _drawnSeedOffsetId_List = [];
        List<Asset> assets = Pick(p_Asset, p_IsRecursively, false);
        _drawnSeedOffsetId_List = null;
        if (p_IsUseful(assets)) return assets;

        foreach (string id in drawn) seedPhase_Dic[id]--;
        return null;
    }

    public IEnumerable<Asset> Apply_Pick(Asset p_Asset) => Pick(p_Asset, false, false);

    public IEnumerable<Asset> Apply_Pick(string p_AssetId) => Pick(p_AssetId, false, false);

    public IEnumerable<Asset> Apply_Pick(Asset p_Asset, bool p_IsRecursively) => Pick(p_Asset, p_IsRecursively, false);

    public IEnumerable<Asset> Apply_Pick(string p_AssetId, bool p_IsRecursively) => Pick(p_AssetId, p_IsRecursively, false);

    public IEnumerable<Asset> Apply_Pick_Recursively(Asset p_Asset) => Pick(p_Asset, true, false);

    public IEnumerable<Asset> Apply_Pick_Recursively(string p_AssetId) => Pick(p_AssetId, true, false);

    public IEnumerable<Asset> Simulate_Pick(Asset p_Asset) => Pick(p_Asset, false, true);

    public IEnumerable<Asset> Simulate_Pick(string p_AssetId) => Pick(p_AssetId, false, true);

    public IEnumerable<Asset> Simulate_Pick_Recursively(Asset p_Asset) => Pick(p_Asset, true, true);

    public IEnumerable<Asset> Simulate_Pick_Recursively(string p_AssetId) => Pick(p_AssetId, true, true);

    public List<Asset> Pick(string p_AssetId, bool p_IsRecursively, bool p_SimulatePhase) =>
        Create_Asset(p_AssetId, 1) is { } asset ? Pick(asset, p_IsRecursively, p_SimulatePhase) : [];

    /// <summary>
    /// What the asset yields when it is opened; anything but a box yields itself. A simulated pick
    /// shows what the next real one draws: it reads the stored phase, leaves it alone and needs no preparation.
    /// </summary>
    public List<Asset> Pick(Asset p_Asset, bool p_IsRecursively, bool p_SimulatePhase)
    {
        switch (p_Asset)
        {
            case AssetRandomBox randomBox:
                var drawn = new List<Asset>();
                for (long i = 0; i < randomBox.Count; i++) drawn.AddRange(Pick(randomBox, p_IsRecursively, p_SimulatePhase));
                return drawn;
            case AssetBox box:
                return Pick(box, p_IsRecursively, p_SimulatePhase);
            default:
                return [p_Asset];
        }
    }

    private List<Asset> Pick(AssetBox p_AssetBox, bool p_IsRecursively, bool p_SimulatePhase)
    {
        SubTableItem_AssetBox row = p_AssetBox.SubTableItem;
        var contents = new List<Asset>();
        for (int i = 0; i < row.assetId_List.Count; i++) Add_Listed(contents, row.assetId_List[i], row.assetCount_List[i] * p_AssetBox.Count);
        return p_IsRecursively ? [.. contents.SelectMany(a => Pick(a, true, p_SimulatePhase))] : contents;
    }

    private List<Asset> Pick(AssetRandomBox p_AssetRandomBox, bool p_IsRecursively, bool p_SimulatePhase)
    {
        SubTableItem_RandomBox row = p_AssetRandomBox.SubTableItem;
        if (playerData.table.Get_SubTable<SubTable_SeedOffset>().Get_Item(row.seedOffsetId) is not { } seedOffset) return [];

        long seed = unchecked(playerData.createdSeed + seedOffset.seedOffset);
        long phase = Get_Phase(row.seedOffsetId);
        if (p_SimulatePhase) Simulate_Increase_Phase(row.seedOffsetId);
        else Apply_Increase_Phase(row.seedOffsetId);

        // All three draws start at the same seed: each group takes one, each choice among several rows, each reward.
        var contents = new List<Asset>();
        long groupSeed = seed, rowSeed = seed, countSeed = seed;
        foreach (List<SubTableItem_RandomBoxRow> group in Get_Groups(row))
        {
            if (!RandomUtil.Is(groupSeed++, group[0].probability, phase)) continue;
            int index = group.Count == 1 ? 0 : PlayerData.Pick_Index([.. group.Select(r => r.weightInSubGroup)], rowSeed++, phase);
            if (index < 0) continue;
            foreach (SubTableItem_RewardAsset reward in group[index].rewardAsset_List)
                Add_Listed(contents, reward.assetId, RandomUtil.Range(countSeed++, reward.min, reward.max, phase));
        }
        return p_IsRecursively ? [.. contents.SelectMany(a => a is AssetRandomBox ? Pick(a, true, p_SimulatePhase) : [a])] : contents;
    }

    /// <summary>Groups stand in the order in which the box first names them.</summary>
    private static IEnumerable<List<SubTableItem_RandomBoxRow>> Get_Groups(SubTableItem_RandomBox p_Row) =>
        p_Row.subGroup_List.GroupBy(r => r.subGroupIndex).Select(g => g.ToList());

    /// <summary>An amount is listed once, single things one by one.</summary>
    private void Add_Listed(List<Asset> p_Contents, string p_AssetId, long p_Count)
    {
        if (Create_Asset(p_AssetId, p_Count) is not { } asset) return;
        if (asset is AssetCountable)
        {
            p_Contents.Add(asset);
            return;
        }
        for (long i = 0; i < p_Count; i++) p_Contents.Add(Asset.Create_Asset(p_AssetId, playerData)!);
    }
}
