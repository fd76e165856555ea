namespace ROzuredura;

/// <summary>Applies all that time decides in the shop: stock, sale periods, daily payments.</summary>
public sealed class ActionItem_Shop_RefreshAll : ClientActionItem
{
    public static ActionItem_Shop_RefreshAll Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Shop_RefreshAll(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Get<SubPlayerData_Shop>().Apply_Refresh_All();
        return Success();
    }
}
