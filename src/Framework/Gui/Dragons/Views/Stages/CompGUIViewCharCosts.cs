/*
 * Shows what is paid for a level, an evolution, a catch or a change. Asset costs go to a
 * CompGUIAssetGroup, while dragons that are paid get an icon apiece. The amounts come from the
 * dragon, or for a catch from the player's search data. The level cost also redraws when the
 * dragon's level changes.
 */
namespace ROzuredura;

/// <summary>What the next lesson costs.</summary>
public sealed class CompGUIViewCharLevelUpCost : CompGUIView<DataCharacter>, IDataEventCharacter_LevelChanged
{
    public CompGUIAssetGroup? assetGroup;

    public void OnCharLevelChanged(DataCharacter p_DataCharacter) => Refresh();

    protected override void Show(DataCharacter p_Data) => assetGroup?.Set(p_Data.Get_ExpStepUpCostAsset_List());
}

/// <summary>What an evolution costs besides copies of the dragon.</summary>
public sealed class CompGUIViewCharEvolUpCostAssetGroup : CompGUIView<DataCharacter>
{
    public CompGUIAssetGroup? assetGroup;

    protected override void Show(DataCharacter p_Data) => assetGroup?.Set(p_Data.CachedEvolUpCostAsset_List);
}

/// <summary>The copies that an evolution costs, one icon each.</summary>
public sealed class CompGUIViewCharEvolUpCostCharGroup : CompGUIView<DataCharacter>
{
    public CompElementGroup? iconGroup;

    protected override void Show(DataCharacter p_Data)
    {
        // The dragon to be paid can differ from the one shown, and it is its evolution row that
        // gives the number. A count of 3 makes three icons, each set to that same dragon. If a
        // link is missing, the icons stay as they were.
        if (iconGroup == null || p_Data.Get_CostDataCharacter() is not { } cost || cost.Get_EvolutionCostSubTableItem() is not { } row) return;
        foreach (Node icon in iconGroup.Get_Element_List(row.costCharacterCount)) icon.Set(cost);
    }
}

/// <summary>What it takes to keep a tamed dragon.</summary>
public sealed class CompGUIViewCharCatchCostGroup : CompGUIViewCharRow
{
    public CompGUIAssetGroup? assetGroup;

    protected override void Show(SubTableItem_Character p_Data)
    {
        // Without a known catch cost the group is left untouched.
        if (JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>().Get_CatchCostAsset(p_Data.id) is { } cost)
            assetGroup?.Set(cost);
    }
}

/// <summary>What is given for a change: assets, and the dragon itself.</summary>
public sealed class CompGUIViewCharChangeCostGroup : CompGUIView<DataCharacter>
{
    public CompGUIAssetGroup? costAssetGroup;
    public CompGUICharGroup? costCharGroup;

    protected override void Show(DataCharacter p_Data)
    {
        SubPlayerData_Asset wallet = p_Data.PlayerData.SubPlayerData_Asset;
        // The wallet turns the cost into the assets that would be picked for it. Without a cost
        // the group gets an empty list.
        costAssetGroup?.Set(p_Data.Get_ChangeCostAsset() is { } cost ? [.. wallet.Simulate_Pick_Recursively(cost)] : []);
        if (costCharGroup == null) return;
        // The group must be set first, as the icons fetched next belong to the dragon it then
        // shows.
        costCharGroup.Set(p_Data.characterId);
        List<CompGUIStateGroup> icons = costCharGroup.charIconGroup.Get_Element_List<CompGUIStateGroup>(true);
        // Lights as many icons as the player has copies: with three icons and a count of 2, the
        // first two get "Enable" and the last "Disable".
        for (int i = 0; i < icons.Count; i++) icons[i].Apply(i < p_Data.count ? "Enable" : "Disable");
    }
}
