using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>
/// Anything the player can own, win or spend. The wallet owns some; all others merely describe an amount,
/// a price or a reward, and cannot be added to or consumed from.
/// </summary>
[XmlInclude(typeof(AssetArtifact))]
[XmlInclude(typeof(AssetAttributeEssence))]
[XmlInclude(typeof(AssetBossTicket))]
[XmlInclude(typeof(AssetBox))]
[XmlInclude(typeof(AssetCharacter))]
[XmlInclude(typeof(AssetEnergy))]
[XmlInclude(typeof(AssetEnergyWithAbility))]
[XmlInclude(typeof(AssetExp))]
[XmlInclude(typeof(AssetInboxItem))]
[XmlInclude(typeof(AssetMoney))]
[XmlInclude(typeof(AssetNormalItem))]
[XmlInclude(typeof(AssetOnTime))]
[XmlInclude(typeof(AssetPotion))]
[XmlInclude(typeof(AssetRandomBox))]
public abstract class Asset
{
    [XmlIgnore] public PlayerData playerData = null!;
    public string assetId = "";
    public bool _isOwnedByPlayer;

    public abstract string Key { get; }
    public virtual string BgSpriteName => "";
    public virtual string IconSpriteName => SubTableItem.iconName;
    public virtual string AssetName => SubTableItem.AssetName;
    public AssetSubTableItem SubTableItem => playerData.table.Get_AssetSubTableItem(assetId)!;
    public bool IsOwnedByPlayer => _isOwnedByPlayer;

    /// <summary>A new asset of the class that the id's row names; none for an id without a row.</summary>
    public static Asset? Create_Asset(string p_AssetId, Table p_Table)
    {
        if (p_Table.Get_AssetSubTableItem(p_AssetId) is not { } row) return null;
        var asset = (Asset)Activator.CreateInstance(row.AssetType)!;
        asset.assetId = p_AssetId;
        return asset;
    }

    public static Asset? Create_Asset(string p_AssetId, PlayerData p_PlayerData)
    {
        Asset? asset = Create_Asset(p_AssetId, p_PlayerData.table);
        asset?.Contract_PlayerData(p_PlayerData);
        return asset;
    }

    public static T? Create_Asset<T>(string p_AssetId, Table p_Table) where T : Asset => Create_Asset(p_AssetId, p_Table) as T;

    public static T? Create_Asset<T>(string p_AssetId, PlayerData p_PlayerData) where T : Asset => Create_Asset(p_AssetId, p_PlayerData) as T;

    public virtual void Contract_PlayerData(PlayerData p_PlayerData) => playerData = p_PlayerData;

    public void Apply_Set_PlayerOwner() => _isOwnedByPlayer = true;
}
