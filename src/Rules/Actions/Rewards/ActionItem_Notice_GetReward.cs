namespace ROzuredura;

/// <summary>The player has read the current notice and is paid for it, once.</summary>
public sealed class ActionItem_Notice_GetReward : ClientActionItem
{
    public static ActionItem_Notice_GetReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Notice_GetReward(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        return Get<SubPlayerData_Notice>().Apply_GetReward() ? Success() : Fail();
    }
}
