/*
 * Chooses and words the one notification that Refresh_LocalNotification keeps pending.
 * Find_NextReward looks for the next reward that may be announced and Announce describes it; when
 * there is none, Invite writes an invitation for the next evening. Reward times are server-local:
 * they are shifted to device time for the night check and the shown end, while the due time is
 * kept in UTC.
 */
using System.Globalization;

namespace ROzuredura;

public sealed partial class JLocalNotification
{
    private const int FirstDayHour = 8, LastDayHour = 21, InvitationHour = 19, MostRandomSeconds = 900, EndStepMinutes = 15;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    /// <summary>Whoever wants to sleep hears only of what begins by day.</summary>
    private static OnTimeRewardInfo? Find_NextReward()
    {
        // Find returns the first match, so the list must be in order of start for that to be the
        // next reward.
        Instance._onTimeRewardInfo_List = [.. Instance._onTimeRewardInfo_List.OrderBy(static reward => reward.startLocalTime)];
        DateTime now = JTimer.Get_ServerLocalNow();
        TimeSpan toDevice = JTimer.Get_Diff_DeviceLocalTime();
        // Only the hour is compared, so 21:59 still counts as day and 22:00 does not. Rewards
        // whose asset cannot be created are passed over, and Announce relies on that.
        return Instance._onTimeRewardInfo_List.Find(reward =>
            reward.startLocalTime > now && (IsNightPushOn || (reward.startLocalTime + toDevice).Hour is >= FirstDayHour and <= LastDayHour)
                && AssetCountable.Create_Asset(reward.assetId, reward.count, Player) != null);
    }

    private static Notification Announce(OnTimeRewardInfo p_Reward)
    {
        // While the player still holds some of the cash variant, this reward is announced as one
        // super egg boost instead.
        bool isWarmth = p_Reward.assetId == AssetId.Asset_AutoHandPlay
            && Player.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlayCash) is { Count: > 0 };
        AssetCountable gift = AssetCountable.Create_Asset(
            isWarmth ? AssetId.Asset_SuperEggBoost : p_Reward.assetId, isWarmth ? 1 : p_Reward.count, Player)!;
        DateTime end = (p_Reward.endLocalTime + JTimer.Get_Diff_DeviceLocalTime()).Round(TimeSpan.FromMinutes(EndStepMinutes));
        // The wait is the difference of two server-local times, so no time zone enters into it,
        // and it is added to UTC now. A random delay of up to about 15 minutes comes on top.
        return new(
            JTimer.Get_UTCNow() + (p_Reward.startLocalTime - JTimer.Get_ServerLocalNow()) + TimeSpan.FromSeconds(Stage.Current.Random.Next(MostRandomSeconds)),
            JTableManager.Get_StringFormat(Str_LocalNotification_GiveTitle, gift.AssetName, gift.StrCountAndUnit),
            JTableManager.Get_StringFormat(Str_LocalNotification_GiveLimitTimeMsg, end.ToString("hh:mm tt", CultureInfo.CurrentCulture)));
    }

    private static Notification Invite()
    {
        // Counted on the device's clock: at 22:30 the wait until 19:00 the next day is 20.5 hours.
        DateTime now = GameSurroundings.Current.DeviceLocalNow;
        return new(
            JTimer.Get_UTCNow() + (now.Date.AddDays(1).AddHours(InvitationHour) - now), JTableManager.Get_String(Str_LocalNotification_SearchChargedMsgTitle),
            JTableManager.Get_String(Str_LocalNotification_SearchChargedMsg));
    }
}
