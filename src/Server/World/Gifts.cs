/*
 * Puts a parcel into the player's inbox when he is there within its hours, at most once a day for
 * each tag. Run sends and Announce foretells; both read giftDay_Dic, which holds the last day each
 * tag was sent. Days and hours are those of the player's own clock.
 */
namespace ROzuredura.Server;

/// <summary>Parcels for those who look in at certain hours, by their own clocks.</summary>
internal static class Gifts
{
    /// <summary>
    /// ToHour is no longer part of the window: lunch runs from 12:00 to 13:59. Tags must differ,
    /// because they are the keys of giftDay_Dic.
    /// </summary>
    private static readonly Gift[] All =
    [
        new("lunch", 12, 14, AssetId.Asset_GemFree, 10, Str_InboxMsg_LunchParcel),
        new("evening", 19, 22, AssetId.Asset_GemFree, 10, Str_InboxMsg_EveningParcel),
    ];

    public static void Run(Session p_Session)
    {
        DateTime now = Get_Own(p_Session);
        foreach (Gift gift in All)
        {
            if (now.Hour < gift.FromHour || now.Hour >= gift.ToHour || p_Session.PlayerWorld.giftDay_Dic.GetValueOrDefault(gift.Tag) == now.Date)
                continue;
            p_Session.PlayerWorld.giftDay_Dic[gift.Tag] = now.Date;
            p_Session.Keep_World();
            Send(p_Session, gift, now);
        }
    }

    /// <summary>What the game may remind its player of, today's and tomorrow's.</summary>
    public static List<OnTimeRewardInfo> Announce(Session p_Session)
    {
        DateTime today = Get_Own(p_Session).Date;
        // Moves a time from the player's clock to the server's. With the server at +9 and the
        // player at +2 it is 7 hours, so lunch at 12:00 is announced as 19:00.
        TimeSpan toServer = p_Session.PlayerData.CreatedServerUtcOffset - p_Session.OwnUtcOffset;
        return
        [
            .. from day in new[] { today, today.AddDays(1) }
               from gift in All
               where p_Session.PlayerWorld.giftDay_Dic.GetValueOrDefault(gift.Tag) != day
               select new OnTimeRewardInfo
               {
                   createdUtcTime = p_Session.World.UtcNow,
                   startLocalTime = day.AddHours(gift.FromHour) + toServer,
                   endLocalTime = day.AddHours(gift.ToHour) + toServer,
                   assetId = gift.AssetId, tag = gift.Tag, count = gift.Count, titleStringId = gift.TitleId,
               },
        ];
    }

    private static DateTime Get_Own(Session p_Session) => TimeUtil.ToLocalTime(p_Session.ActionTime, p_Session.OwnUtcOffset);

    private static void Send(Session p_Session, Gift p_Gift, DateTime p_LocalNow)
    {
        PlayerData player = p_Session.PlayerData;
        DateTime created = p_Session.ActionTime;
        // Tag and own day together form the last argument, so it differs between the two parcels
        // of one day and between days.
        ServerActionItem_Asset_InboxAdd.Run(player, created, AssetInboxItem.CreateDefault(
            player, InboxSenderType.OnTime, 0, null, p_Gift.TitleId, [], AssetCountable.Create_Asset(p_Gift.AssetId, p_Gift.Count, player),
            created, created.AddDays(1), $"{p_Gift.Tag}_{p_LocalNow:yyyyMMdd}"));
    }

    private sealed record Gift(string Tag, int FromHour, int ToHour, string AssetId, long Count, string TitleId);
}
