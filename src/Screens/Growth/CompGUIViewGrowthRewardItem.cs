/*
 * Shows one gift of a track, and draws it again when it is satisfied or taken.
 */
namespace ROzuredura;

/// <summary>A gift that waits for a level.</summary>
public sealed class CompGUIViewGrowthRewardItem : CompGUIView<DataGrowthRewardItem>, IDataEventGrowthRewardItem_Satisfied, IDataEventGrowthRewardItem_Taked
{
    public Text? playerLevelText;
    public Node? rewardAssetGo;
    public GUIState defaultState = new(), enableGetState = new(), takedState = new();

    public DataGrowthRewardItem? DataGrowthRewardItem => Data;

    public void OnSatisfied() => Refresh();

    public void OnTaked() => Refresh();

    /// <summary>
    /// Taken is tested first and wins over the rest. A satisfied gift in a track that is not open
    /// gets defaultState, the same look as one that is not satisfied yet.
    /// </summary>
    protected override void Show(DataGrowthRewardItem p_Data)
    {
        playerLevelText?.text = JTableManager.Get_StringFormat(Str_UI_GrowthProduct_PlayerLevel, p_Data.SubTableItem.playerLevel);
        if (p_Data.Get_RewardAsset() is { } reward) rewardAssetGo?.Set<Asset>(reward);
        (p_Data.isTaked ? takedState : p_Data is { isSatisfied: true, DataGroup.isOpen: true } ? enableGetState : defaultState).Apply();
    }
}
