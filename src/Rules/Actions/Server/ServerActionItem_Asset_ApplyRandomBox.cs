/*
 * Picks the contents of the box that the caller names and puts each picked asset into the inbox as
 * a mail of its own, with the same title and expiry.
 */
namespace ROzuredura;

/// <summary>Opens a box for the player and sends what is in it by mail.</summary>
public sealed class ServerActionItem_Asset_ApplyRandomBox : ServerActionItem
{
    public string randomBoxId = "";
    public string titleStrId = "";
    public string[] titleStrFormatParamArray = [];
    /// <summary>
    /// Chosen by the caller, unlike the rank and marathon mails, which use a constant of their own.
    /// </summary>
    public int expireDays;

    public static ServerActionItem_Asset_ApplyRandomBox Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_RandomBoxId, string p_TitleStrId,
        string[] p_TitleStrFormatParamArray, int p_ExpireDays) =>
        Start(
            new ServerActionItem_Asset_ApplyRandomBox
            {
                randomBoxId = p_RandomBoxId, titleStrId = p_TitleStrId,
                titleStrFormatParamArray = p_TitleStrFormatParamArray,
                expireDays = p_ExpireDays,
            },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // An id without a table entry ends in an error before the pick, so no mail is sent.
        if (Table.Get_AssetSubTableItem(randomBoxId) == null) return Error();
        foreach (Asset asset in Assets.Pick(randomBoxId, true, false))
            Get<SubPlayerData_Inbox>().Apply_Add_Inbox(titleStrId, titleStrFormatParamArray, asset, expireDays);
        return Success();
    }
}
