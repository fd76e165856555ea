/*
 * Run looks up one energy by id and hands it the wanted charge state together with the action
 * time, then logs the result.
 */
namespace ROzuredura;

/// <summary>Stops an energy or lets it go on. It fails when the energy is in that state already.</summary>
public sealed class ActionItem_AssetEnergy_StopCharge : ClientActionItem
{
    public string assetEnergyId = "";
    public bool stopCharge;

    public static ActionItem_AssetEnergy_StopCharge Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_AssetEnergyId, bool p_StopCharge) =>
        Start(new ActionItem_AssetEnergy_StopCharge { assetEnergyId = p_AssetEnergyId, stopCharge = p_StopCharge }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // An id that is missing or belongs to another kind of asset is an Error, while a state
        // that is already set is a plain Fail below.
        if (Assets.Get_Asset(assetEnergyId) is not AssetEnergy energy) return Error();
        if (!energy.Apply_StopCharge(stopCharge, actionDateTime)) return Fail();
        // The log holds the opposite of the request: stopCharge true is written as activeCharge
        // false.
        actionLog = new Log { assetId = assetEnergyId, activeCharge = !stopCharge };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string assetId = "";
        public bool activeCharge;
    }
}
