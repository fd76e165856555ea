/*
 * Switches the guild boss's ticket rule on or off by setting one flag in the boss data.
 */
namespace ROzuredura;

/// <summary>Lets the player fight the guild boss without tickets.</summary>
public sealed class CheatActionItem_Guild_IsNeedTicket : CheatActionItem
{
    public bool isNeedTicket;

    public static CheatActionItem_Guild_IsNeedTicket Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, bool p_IsNeedTicket) =>
        Start(new CheatActionItem_Guild_IsNeedTicket { isNeedTicket = p_IsNeedTicket }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // Stored inverted: isNeedTicket false sets canChallengeManyTimes to true, and true takes
        // it back.
        Get<SubPlayerData_Guild>().dataBoss.canChallengeManyTimes = !isNeedTicket;
        return Success();
    }
}
