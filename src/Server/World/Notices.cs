/*
 * Compares, for each of the two boards, the newest notice from the sheet with the latest issue of
 * ValleyNews and adds the later one to the player's data. Run calls Find once per board, and Find
 * answers null when nothing has to be added, so Run can be repeated at each visit. Load groups the
 * sheet's rows by the kind under which notices are looked up.
 */
namespace ROzuredura.Server;

/// <summary>Puts the latest news on the player's two boards, in his language: what was written for everybody, or what his own world tells.</summary>
internal static class Notices
{
    /// <summary>
    /// Each name is both a column of the sheet and a key in the notice's dic, so a new language
    /// needs both.
    /// </summary>
    private static readonly string[] Languages = ["English", "Korean"];

    public static void Run(Session p_Session)
    {
        PlayerData player = p_Session.PlayerData;
        string language = p_Session.Language;
        if (Find(p_Session, false, player.Get_SubPlayerData<SubPlayerData_Notice>()) is { } notice)
            ServerActionItem_Notice_Add.Run(
                player, p_Session.ActionTime, notice.noticeId, notice.EncodeMessage(language), language, notice.updatedUtcTime);
        if (Find(p_Session, true, player.Get_SubPlayerData<SubPlayerData_NoticeEvent>()) is { } news)
            ServerActionItem_NoticeEvent_Add.Run(
                player, p_Session.ActionTime, news.noticeId, news.EncodeMessage(language), language, news.updatedUtcTime);
    }

    /// <summary>By the kind of board.</summary>
    public static ILookup<string, NetDataNotice> Load() => ServerSheet.Get_Rows("notices").ToLookup(static row => row.String("Kind"), static row =>
    {
        var notice = new NetDataNotice { noticeId = row.String("Id"), updatedUtcTime = row.DateTime("Updated") };
        foreach (string language in Languages) notice.dic.Add(language, row.String(language));
        return notice;
    });

    /// <summary>None when the player has it already and can read it.</summary>
    private static NetDataNotice? Find(Session p_Session, bool p_IsEvent, SubPlayerData_Abstract_Notice p_Board)
    {
        // Both kinds need at least one notice, or there is no date to compare with.
        NetDataNotice latest = p_Session.World.Notices[p_IsEvent ? "Event" : "Notice"].MaxBy(static notice => notice.updatedUtcTime)!;
        DateTime issue = ValleyNews.Get_Issue(p_Session, p_IsEvent);
        // Without an issue the date is minimal and the sheet's notice wins.
        bool isOwnWorld = issue > latest.updatedUtcTime;
        DateTime updated = isOwnWorld
            ? DateTime.SpecifyKind(TimeUtil.ToUtcTime(issue, p_Session.PlayerData.CreatedServerUtcOffset), latest.updatedUtcTime.Kind)
            : latest.updatedUtcTime;
        // All three must match: a player who changes his language gets the same notice again in
        // the new one.
        if (p_Board.dateTimeUtc == updated && p_Board.language == p_Session.Language && p_Board.IsReadable) return null;
        if (!isOwnWorld) return latest;
        // Holds the session's language alone, unlike a notice from the sheet.
        return new()
        {
            noticeId = $"{(p_IsEvent ? "Event" : "Paper")}_{LeagueSeasons.Get_SeasonId(issue)}", updatedUtcTime = updated,
            dic = { [p_Session.Language] = p_IsEvent ? ValleyNews.Write_Event(p_Session, issue) : ValleyNews.Write_Paper(p_Session, issue) },
        };
    }
}
