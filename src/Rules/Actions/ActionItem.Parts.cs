namespace ROzuredura;

/// <summary>What the bodies of actions work with.</summary>
public abstract partial class ActionItem
{
    protected SubPlayerData_Asset Assets => playerData.SubPlayerData_Asset;
    protected SubPlayerData_Character Characters => Get<SubPlayerData_Character>();
    protected SubPlayerData_Campaign Campaign => Get<SubPlayerData_Campaign>();
    protected Table Table => playerData.table;

    protected T Get<T>() where T : SubPlayerData => playerData.Get_SubPlayerData<T>();

    /// <summary>An amount that nobody owns: a price, a reward.</summary>
    protected AssetCountable? Value(string p_AssetId, long p_Count) => AssetCountable.Create_Asset(p_AssetId, p_Count, playerData);

    /// <summary>Gives the player an asset and answers what it turned out to be.</summary>
    protected List<Asset> Apply_Add(Asset p_Asset)
    {
        Assets.Apply_Add_Asset(p_Asset, out List<AssetChangeInfo> changes);
        return changes.ConvertAll(static change => change.addedAsset);
    }

    /// <inheritdoc cref="Apply_Add(Asset)"/>
    protected List<Asset> Apply_Add(List<Asset> p_Asset_List)
    {
        Assets.Apply_Add_Asset(p_Asset_List, out List<AssetChangeInfo> changes);
        return changes.ConvertAll(static change => change.addedAsset);
    }

    /// <summary>Tells the player in the history of the account.</summary>
    protected void Apply_ActionLog(string p_Text) =>
        playerData.SubPlayerData_Action.Apply_ActionLog(ActionLogType.Action, actionDateTime, p_Text);
}
