namespace ROzuredura;

/// <summary>Changes nothing: <see cref="ActionItem_Shop_RefreshAll"/> pays what is due. Older clients may still send it.</summary>
public sealed class ActionItem_Shop_DailyPayRefresh : ClientActionItem
{
    public string shopItemId = "";

    public static ActionItem_Shop_DailyPayRefresh Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_ShopItemId) =>
        Start(new ActionItem_Shop_DailyPayRefresh { shopItemId = p_ShopItemId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run() => Init_Run() ? Success() : this;
}
