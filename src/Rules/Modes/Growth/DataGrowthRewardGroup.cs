/*
 * Waits for the player to gain the opening asset, spends one, and then opens the track and checks
 * its items. Contract_Data must run before Contract_Event, because it finds the asset whose event
 * is subscribed to.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A reward track that opens for good once the player obtains its opening asset.</summary>
public sealed class DataGrowthRewardGroup
{
    public string id = "";
    public bool isOpen;
    [XmlIgnore] public PlayerData playerData = null!;

    public event Action? OnApplied_Opened;

    [XmlIgnore] public SubTableItem_GrowthRewardGroup SubTableItem { get; private set; } = null!;
    [XmlIgnore] public List<DataGrowthRewardItem> DataItem_List { get; private set; } = [];
    [XmlIgnore] public AssetCountable? NeedAsset { get; private set; }

    public void Contract_Data()
    {
        // Records outlive the rows that newer tables drop.
        if (playerData.table.Get_SubTable<SubTable_GrowthRewardGroup>().TryGet_Item(id) is not { } row) return;
        var growthReward = playerData.Get_SubPlayerData<SubPlayerData_GrowthReward>();
        SubTableItem = row;
        // OfType drops the nulls that come back for items without a record.
        DataItem_List = [.. SubTableItem.Item_List.Select(item => growthReward.Get_DataItem(item.id)).OfType<DataGrowthRewardItem>()];
        NeedAsset = playerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(SubTableItem.needAssetId);
    }

    public void Contract_Event() => NeedAsset?.OnApplied_CountAdded += OnNeedAssetAdded;

    /// <summary>
    /// True for an empty list too, so a group whose row is gone does not hold back the overall
    /// answer.
    /// </summary>
    public bool IsAllTaked() => DataItem_List.TrueForAll(item => item.isTaked);

    public void OnNeedAssetAdded()
    {
        // Once the track is open, further assets of this kind are not spent here.
        if (isOpen) return;
        playerData.SubPlayerData_Asset.Apply_Consume_Asset(SubTableItem.needAssetId, 1, out _);
        isOpen = true;
        // Items already within the player's level light up now. Their own event is not raised;
        // listeners hear of the opening instead.
        foreach (DataGrowthRewardItem item in DataItem_List) item.Apply_Refresh_Satisfied();
        Invoke_Opened();
    }

    public void Invoke_Opened() => OnApplied_Opened?.Invoke();
}
