/*
 * Tracks one reward of a growth track: whether the player's level has reached it and whether it
 * was taken. Contract_Data links it to its table row and group, and the level check needs that
 * row. State and events are separate, so whoever calls Apply_Refresh_Satisfied decides whether to
 * call Invoke_Satisfied.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class DataGrowthRewardItem
{
    public const string NotkKey_EnableGetReward = "EnableGetReward";

    public string id = "";
    public bool isSatisfied;
    public bool isTaked;
    [XmlIgnore] public PlayerData playerData = null!;

    public event Action? OnApplied_Satisfied;
    public event Action? OnApplied_Taked;

    private AssetCountable? _rewardAsset;

    [XmlIgnore] public SubTableItem_GrowthRewardItem SubTableItem { get; private set; } = null!;
    [XmlIgnore] public DataGrowthRewardGroup? DataGroup { get; private set; }

    public void Contract_Data()
    {
        // Without a row both links stay null, and the level check must not be called.
        if (playerData.table.Get_SubTable<SubTable_GrowthRewardItem>().TryGet_Item(id) is not { } row) return;
        SubTableItem = row;
        DataGroup = playerData.Get_SubPlayerData<SubPlayerData_GrowthReward>().Get_DataGroup(row.groupId);
    }

    public bool IsSatisfied() => playerData.level >= SubTableItem.playerLevel;

    /// <summary>
    /// Created on first use and then reused. This does not grant it to the player.
    /// </summary>
    public AssetCountable? Get_RewardAsset() =>
        _rewardAsset ??= AssetCountable.Create_Asset(SubTableItem.assetId, SubTableItem.assetCount, playerData);

    /// <summary>Lights the item once its level is reached.</summary>
    public bool Apply_Refresh_Satisfied()
    {
        // Reaching the level is enough: an item for level 10 lights at 10.
        isSatisfied = IsSatisfied();
        if (isSatisfied) playerData.SubPlayerData_Noti.Apply_AddKey(id, NotkKey_EnableGetReward);
        return isSatisfied;
    }

    public void Invoke_Satisfied() => OnApplied_Satisfied?.Invoke();

    public void Invoke_Taked() => OnApplied_Taked?.Invoke();
}
