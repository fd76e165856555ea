/*
 * Builds a mailto link whose body carries a report on the account, the versions, the languages and
 * the device. Create joins the lines from Get_Lines and escapes subject and body separately, so a
 * nickname such as "A&B" travels as A%26B and does not cut the body short. The link is only
 * returned here; opening it is left to the caller.
 */
namespace ROzuredura;

/// <summary>A letter to those who help. It brings along what they would have to ask for.</summary>
internal static class SupportMail
{
    /// <summary>
    /// Mail links expect CR LF between the lines of a body; the escaping turns it into %0D%0A.
    /// </summary>
    private const string NewLine = "\r\n";

    /// <summary>A link that opens it in the player's mail program.</summary>
    public static string Create(PlayerData p_Player) =>
        $"mailto:{ROzureduraConfig.Instance.emailAddress}?subject={Uri.EscapeDataString(JTableManager.Get_String(Str_UserMail_Title))}&body={Uri.EscapeDataString(string.Join(NewLine, Get_Lines(p_Player)))}";

    /// <summary>
    /// The labels in brackets are fixed and do not come from the string table, so the report can be
    /// read the same way whatever language the player uses.
    /// </summary>
    private static string[] Get_Lines(PlayerData p_Player)
    {
        ROzureduraConfig config = ROzureduraConfig.Instance;
        App device = Stage.Current.App;
        return
        [
            JTableManager.Get_String(Str_UserMail_InputInfor), "", "", "", "", "", "",
            JTableManager.Get_String(Str_UserMail_CompulsoryReportLine0),
            JTableManager.Get_String(Str_UserMail_CompulsoryReportLine1),
            JTableManager.Get_String(Str_UserMail_CompulsoryReportLine2),
            $"[CS Code] {JMarketPlatform.Instance.dozaPlayerId}",
            $"[Game ID] {p_Player.uid}",
            $"[Nickname] {p_Player.nickname}",
            $"[Level] {p_Player.level}",
            $"[ServerCode] {p_Player.createdServerCode}",
            $"[Country] {p_Player.createdCountry}",
            $"[ClientVersion] {config.clientVersion}",
            $"[TableVersion] {config.tableVersion}",
            $"[GameLanguage] {ROzureduraConfig.Language}",
            $"[SystemLanguage] {device.SystemLanguage}",
            $"[CreatedDateTime] {p_Player.createdDateTime}",
            $"[DeviceModel] {device.DeviceModel}",
            "[DeviceType] Desktop",
            $"[DeviceName] {device.DeviceName}",
            "",
        ];
    }
}
