/*
 * Run settles a single AssetEnergy, named by id, at the action time; an id that is missing or of
 * another kind ends in Error.
 */
namespace ROzuredura;

/// <summary>Stores what an energy gained up to now.</summary>
public sealed class ActionItem_Asset_EnergyRefresh : ClientActionItem
{
    public string assetId = "";

    public static ActionItem_Asset_EnergyRefresh Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_AssetId) =>
        Start(new ActionItem_Asset_EnergyRefresh { assetId = p_AssetId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Assets.Get_Asset(assetId) is not AssetEnergy energy) return Error();
        // Must be read before Apply_Refresh, or the debug line would show the same number twice.
        long before = energy.Count;
        energy.Apply_Refresh(actionDateTime);
        DebugInActionItem($"{assetId} : {before} --> {energy.Count}");
        // The log names the energy but not the amount, which goes to the debug line.
        actionLog = new Log { assetId = assetId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string assetId = "";
    }
}
