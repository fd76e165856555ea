namespace ROzuredura;

/// <summary>Stores what all energies and timed tickets gained up to now. This is where the resets of missed days happen.</summary>
public sealed class ActionItem_Asset_EnergyRefreshAll : ClientActionItem
{
    public static ActionItem_Asset_EnergyRefreshAll Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Asset_EnergyRefreshAll(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        foreach (AssetEnergy energy in Assets.Get_AssetList_IncludeSubClass<AssetEnergy>()) energy.Apply_Refresh(actionDateTime);
        foreach (AssetOnTime onTime in Assets.Get_AssetList_IncludeSubClass<AssetOnTime>()) onTime.Apply_Refresh(actionDateTime);
        return Success();
    }
}
