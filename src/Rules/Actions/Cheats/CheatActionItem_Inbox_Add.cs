/*
 * Builds a fixed gold asset and puts it into the player's inbox as a mail.
 */
namespace ROzuredura;

/// <summary>Sends the player a mail with gold.</summary>
public sealed class CheatActionItem_Inbox_Add : CheatActionItem
{
    public static CheatActionItem_Inbox_Add Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new CheatActionItem_Inbox_Add(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // Without a gold asset the action ends in Error, before the inbox is touched.
        if (Value(AssetId.Asset_Gold, 500) is not { } gold) return Error();
        Get<SubPlayerData_Inbox>().Apply_Add_Inbox(Str_System_Confirm, [], gold, 2);
        return Success();
    }
}
