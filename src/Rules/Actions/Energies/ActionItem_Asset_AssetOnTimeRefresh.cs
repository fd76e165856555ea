/*
 * Run finds one AssetOnTime by id and lets it settle its count at the action time; an id of
 * another kind ends in Error.
 */
namespace ROzuredura;

/// <summary>Stores the charges of a timed ticket up to now.</summary>
public sealed class ActionItem_Asset_AssetOnTimeRefresh : ClientActionItem
{
    public string assetId = "";

    public static ActionItem_Asset_AssetOnTimeRefresh Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_AssetId) =>
        Start(new ActionItem_Asset_AssetOnTimeRefresh { assetId = p_AssetId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Assets.Get_Asset(assetId) is not AssetOnTime onTime) return Error();
        // Kept from before the refresh, because the debug line shows the count on both sides of
        // it.
        long before = onTime.Count;
        onTime.Apply_Refresh(actionDateTime);
        DebugInActionItem($"{assetId} : {before} --> {onTime.Count}");
        return Success();
    }
}
