/*
 * Logs the player in and turns the answer into the living player data. OnBeforeRequest demands
 * that the server info has come, then fills in the server code. OnResponse stores the identity,
 * reads the player data from XML, ties it to the tables, publishes it as MyPlayerData and runs the
 * first actions on it. The flags IsLogInDone and IsPlayerDataInitProcessDone are raised at two
 * different points on this way.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    /// <summary>Brings the player's whole state and starts his session.</summary>
    public sealed class RequestExecutor_LogIn(Action<LogInResponse>? p_Callback) : RequestExecutor<LogInRequest, LogInResponse>(null, p_Callback, null)
    {
        protected override string ServerPageName => "LogIn";

        protected override Dictionary<OptionType, object> Default_Option_Dic => Option(OptionType.Limit_WaitTime, 40)!;

        protected override bool OnBeforeRequest(LogInRequest p_Request)
        {
            RulesLog.Info($"{JWWWLogPrefix}RequestExecutor_LogIn OnBeforeRequest() start");
            RulesLog.Info($"{JWWWLogPrefix}RequestExecutor_LogIn logInPlatformType : {JMarketPlatform.Instance.authPlatformType}");
            if (!Instance.IsServerInfoInitDone)
            {
                RulesLog.Error($"{JWWWLogPrefix}JWWW.ServerInfo.Init() must be pre-initialized!");
                return false;
            }
            p_Request.serverCode = Instance.PhysicalServerCode;
            Instance.LogInSerialNumber = Instance.RequestSerialNumber;
            return true;
        }

        protected override void OnResponse(JWWWItem p_Item, LogInResponse p_Response)
        {
            JWWW client = Instance;
            client.Uid = p_Item.commonResponse!.uid;
            client.UidPasswordHash = p_Response.uidPasswordHash;
            client.ServerClientSessionKeyHash = p_Response.serverClientSessionKeyHash;
            // The identity is saved before the player data is read, so it is kept even when that
            // data turns out to be unreadable.
            client.Save_Identity();

            PlayerData? playerData = XmlUtil.Deserialize<PlayerData>(p_Response.playerDataXml, out string error);
            if (error.Length > 0) RulesLog.Error($"RequestExecutor_LogIn : {error}");
            // An error text alone is only logged. Without an object the log-in ends here as
            // refused, before IsLogInDone and MyPlayerData are set.
            if (playerData == null)
            {
                IsRefused = true;
                Show_FatalError();
                return;
            }
            // The table goes in before the two Contract calls, and MyPlayerData is set after them,
            // so nobody gets the new data from there half prepared.
            playerData.table = JTableManager.RootTable!;
            playerData.Contract();
            playerData.Contract_Event();
            JPlayerDataManager.MyPlayerData = playerData;
            RulesLog.Info($"{JWWWLogPrefix}lastActionSerialNumber : {playerData.SubPlayerData_Action.lastActionSerialNumber}  (서버에서 실행한 액션 번호 반영)");
            IsLogInDone = true;
            client.LogInUTCDateTime = GameSurroundings.Current.DeviceUtcNow;

            JTimer.Clear_Cache();
            // One moment serves all three actions, so they agree on the time.
            DateTime now = JTimer.Get_UTCNow();
            ActionItem_LogIn.Run(playerData, now, client.Uid);
            ActionItem_Asset_EnergyRefreshAll.Run(playerData, now);
            ActionItem_Noti_Refresh.Run(playerData, now);
            // Raised last, so whoever waits for it finds log-in, energy and notifications already
            // worked through.
            JPlayerDataManager.IsPlayerDataInitProcessDone = true;
            if (!Stage.Current.App.IsEditor)
                Configuration.setServerId(DozaUtil.GetDozaServerId(playerData.createdServerCode, JMarketPlatform.Instance.marketPlatformType));
        }
    }
}
