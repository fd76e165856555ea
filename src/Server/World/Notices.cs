namespace ROzuredura.Server;

/// <summary>Puts the latest news on the player's notice board, in his language.</summary>
internal static class Notices
{
    private static readonly string[] Languages = ["English", "Korean"];

    public static void Run(Session p_Session)
    {
        PlayerData player = p_Session.PlayerData;
        string language = p_Session.Language;
        if (Find(p_Session, "Notice", player.Get_SubPlayerData<SubPlayerData_Notice>(), language) is { } notice)
            ServerActionItem_Notice_Add.Run(
                player, p_Session.ActionTime, notice.noticeId, notice.EncodeMessage(language), language,
                notice.updatedUtcTime);
        if (Find(p_Session, "Event", player.Get_SubPlayerData<SubPlayerData_NoticeEvent>(), language) is { } news)
            ServerActionItem_NoticeEvent_Add.Run(
                player, p_Session.ActionTime, news.noticeId, news.EncodeMessage(language), language, news.updatedUtcTime);
    }

    /// <summary>None when the player has it already.</summary>
    private static NetDataNotice? Find(Session p_Session, string p_Kind, SubPlayerData_Abstract_Notice p_Board, string p_Language)
    {
        NetDataNotice latest = p_Session.World.Notices[p_Kind].MaxBy(static notice => notice.updatedUtcTime)!;
        return p_Board.dateTimeUtc == latest.updatedUtcTime && p_Board.language == p_Language ? null : latest;
    }

    /// <summary>By the kind of board.</summary>
    public static ILookup<string, NetDataNotice> Load() => ServerSheet.Get_Rows("notices").ToLookup(static row => row.String("Kind"), static row =>
    {
        var notice = new NetDataNotice { noticeId = row.String("Id"), updatedUtcTime = row.DateTime("Updated") };
        foreach (string language in Languages) notice.dic.Add(language, row.String(language));
        return notice;
    });
}
