/*
 * Keeps the saved copy count and ability of one artifact and reports when a level-up becomes
 * affordable or stops being so. Contract_PlayerData must come before Contract_Data, which finds
 * the table row that costs and the level limit depend on. The Apply methods change the count or
 * level, refresh the affordability flag and then raise their own event, so listeners find the new
 * state in place.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The copies of one artifact and, in its ability, its level. The first copy unlocks level 1 and still counts.</summary>
[XmlType("D_Ar")]
public sealed class DataArtifact
{
    /// <summary>
    /// The short XML names are the saved format; changing one makes existing saves lose that value
    /// on loading.
    /// </summary>
    [XmlElement("id")] public string artifactId = "";
    [XmlElement("a")] public long count;
    [XmlElement("b")] public DataAbility dataAbility = null!;

    /// <summary>
    /// The last known answer of IsEnough_LevelUpCostCount, kept so that notifications go out only
    /// when it changes.
    /// </summary>
    [XmlIgnore] public bool isEnoughLevelUpCostCount;
    [XmlIgnore] public PlayerData playerData = null!;

    public event Action? OnApplied_CountAdd;
    public event Action? OnApplied_CountRemove;
    public event Action? OnApplied_LevelUp;
    public event Action? OnApplied_EnoughLevelUpCost;
    public event Action? OnApplied_NotEnoughLevelUpCost;

    /// <summary>
    /// XmlSerializer needs a constructor without parameters.
    /// </summary>
    public DataArtifact()
    {
    }

    public DataArtifact(SubTableItem_Artifact p_SubTableItem, DataAbility p_DataAbility)
    {
        artifactId = p_SubTableItem.artifactId;
        dataAbility = p_DataAbility;
    }

    /// <summary>
    /// Stays null until Contract_Data, even after construction from a row, so IsMaxLevel and the
    /// cost methods cannot be used before then.
    /// </summary>
    [XmlIgnore] public SubTableItem_Artifact SubTableItem { get; private set; } = null!;

    public int Level => dataAbility.level;

    /// <summary>
    /// The level counts too, because removing the last copy leaves the level as it was.
    /// </summary>
    public bool Has => count > 0 || Level > 0;

    public bool IsMaxLevel => Level >= SubTableItem.maxLevel;

    public void Contract_PlayerData(PlayerData p_PlayerData)
    {
        playerData = p_PlayerData;
        dataAbility.Contract_PlayerData(p_PlayerData);
    }

    public void Contract_Data()
    {
        SubTableItem = playerData.table.Get_SubTable<SubTable_Artifact>().Get_Item(artifactId)!;
        dataAbility.Contract_SubTableItem(SubTableItem);
        dataAbility.Contract_Data();
        // Sets the flag directly, without a notification or event; it needs both the row and the
        // contracted ability from the steps above.
        isEnoughLevelUpCostCount = IsEnough_LevelUpCostCount();
    }

    /// <summary>
    /// Falls back to one copy when the current level has no cost row.
    /// </summary>
    public int Get_LevelUpCostCount() => Get_CostSubTableItem()?.costCount ?? 1;

    public Asset? Get_LevelUpCostAsset() => Get_CostSubTableItem() is { } row
        ? AssetCountable.Create_Asset(row.costAssetId, row.Get_CostAssetCount(SubTableItem.star), playerData)
        : null;

    /// <summary>
    /// At maximum level this is false however many copies there are.
    /// </summary>
    public bool IsEnough_LevelUpCostCount() => !IsMaxLevel && count >= Get_LevelUpCostCount();

    public bool IsEnough_LevelUpCostAsset() =>
        !IsMaxLevel && Get_LevelUpCostAsset() is { } cost && playerData.SubPlayerData_Asset.IsEnough_Asset(cost);

    /// <summary>
    /// Scales with the copies: 3 copies at 20 each yield 60. Null when the star has no price row.
    /// </summary>
    public AssetMoney? Get_ExtractionAsset(long p_Count)
    {
        SubTableItem_ArtifactPrice? row = playerData.table.Get_SubTable<SubTable_ArtifactPrice>().Get_Item(SubTableItem.star);
        return row == null ? null : AssetCountable.Create_Asset<AssetMoney>(row.extractionAssetId, p_Count * row.extractionAssetCount, playerData);
    }

    public AssetMoney? Get_TotalExtractionAsset() => Get_ExtractionAsset(count);

    public bool Apply_Add(long p_AddCount)
    {
        if (p_AddCount <= 0) return false;
        // Must come before the count grows, since Has would then be true and the first level would
        // never be granted.
        if (!Has) dataAbility.Apply_LevelUp(1);
        count += p_AddCount;
        Apply_Refresh_EnoughLevelUpCostCount();
        OnApplied_CountAdd?.Invoke();
        return true;
    }

    public bool Apply_Remove(long p_RemoveCount)
    {
        if (count < p_RemoveCount)
        {
            RulesLog.Error($"현재 개수보다 소비하고자 하는 개수가 많습니다. artifactId : {artifactId}, count : {count}, consumeCount : {p_RemoveCount}");
            return false;
        }
        count -= p_RemoveCount;
        Apply_Refresh_EnoughLevelUpCostCount();
        OnApplied_CountRemove?.Invoke();
        return true;
    }

    public bool Apply_Level_Up(int p_AddLevel)
    {
        dataAbility.Apply_LevelUp(p_AddLevel);
        // The new level may have another price, so the same count can stop being enough.
        Apply_Refresh_EnoughLevelUpCostCount();
        OnApplied_LevelUp?.Invoke();
        return true;
    }

    public void Apply_Refresh_EnoughLevelUpCostCount()
    {
        bool isEnough = IsEnough_LevelUpCostCount();
        if (isEnough == isEnoughLevelUpCostCount) return;
        isEnoughLevelUpCostCount = isEnough;
        Apply_Noti_EnableLevelUp(isEnough);
    }

    public void Apply_Noti_EnableLevelUp(bool p_IsEnable)
    {
        if (p_IsEnable)
        {
            playerData.SubPlayerData_Noti.Apply_AddKey(SubTableItem.EnableUpgradeNotiId, ["EnableLevelUp"]);
            OnApplied_EnoughLevelUpCost?.Invoke();
        }
        else
        {
            playerData.SubPlayerData_Noti.Apply_RemoveKey(SubTableItem.EnableUpgradeNotiId, ["EnableLevelUp"]);
            OnApplied_NotEnoughLevelUpCost?.Invoke();
        }
    }

    /// <summary>
    /// Looked up by the current level, so a row holds the price of leaving that level.
    /// </summary>
    private SubTableItem_ArtifactCost? Get_CostSubTableItem() =>
        playerData.table.Get_SubTable<SubTable_ArtifactCost>().TryGet_Item(Level);
}
