/*
 * Puts a mail supplied by the caller into the player's inbox. Run does it all at once, while
 * Create stops after Init, so that a caller can hold the action and execute it later.
 */
namespace ROzuredura;

/// <summary>Delivers a mail.</summary>
public sealed class ServerActionItem_Asset_InboxAdd : ServerActionItem
{
    public AssetInboxItem? assetInboxItem;

    public static ServerActionItem_Asset_InboxAdd Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, AssetInboxItem p_AssetInboxItem)
    {
        ServerActionItem_Asset_InboxAdd action = Create(p_PlayerData, p_ActionDateTime, p_AssetInboxItem);
        action.Execute();
        return action;
    }

    /// <summary>
    /// The action that it returns has not run yet: the mail is not delivered until Execute is
    /// called.
    /// </summary>
    public static ServerActionItem_Asset_InboxAdd Create(PlayerData p_PlayerData, DateTime p_ActionDateTime, AssetInboxItem p_AssetInboxItem)
    {
        var action = new ServerActionItem_Asset_InboxAdd { assetInboxItem = p_AssetInboxItem };
        action.Init(p_PlayerData, p_ActionDateTime);
        return action;
    }

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (assetInboxItem == null) return Error();
        // The wallet keeps the mail that it gets, and the action has still to be written as it was.
        var mail = (AssetInboxItem)assetInboxItem.Clone();
        mail.Contract_PlayerData(playerData);
        // Count is shown only when the asset is an AssetCountable; for another kind of asset, or
        // none, the text leaves it empty.
        DebugInActionItem($"assetInboxItem Tag:{mail.serverTag}, AssetId:{mail.asset?.assetId}, Count:{(mail.asset as AssetCountable)?.Count}, "
            + $"TitleString:{mail.title}, TitleStringId:{mail.titleStrId}");
        Get<SubPlayerData_Inbox>().Apply_Add_Inbox(mail);
        return Success();
    }
}
