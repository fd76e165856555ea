/*
 * Before the queued actions leave, OnBeforeRequest reports newly achieved singular events, firing
 * each by an action on the player data first and then sending it to analytics. It returns true
 * whatever happened to the events, so they do not hold the request back.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    /// <summary>Brings the queued actions to the server.</summary>
    public sealed class RequestExecutor_RefreshAction(
        RefreshActionRequest? p_Request = null, Action<RefreshActionResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<RefreshActionRequest, RefreshActionResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "RefreshAction";

        protected override bool OnBeforeRequest(RefreshActionRequest p_Request)
        {
            JLocalNotification.Get_PushFromDoza();
            PlayerData playerData = JPlayerDataManager.MyPlayerData;
            DateTime now = JTimer.Get_UTCNow();
            foreach ((string eventId, DataSingularEventItem item) in playerData.Get_SubPlayerData<SubPlayerData_SingularEvent>().dataEventItemDic)
            {
                // Only events that are achieved and not yet fired go on, which keeps one from
                // being reported twice.
                if (!item.achieved || item.fired) continue;
                // Analytics hears of an event only after the action has succeeded; a refused one
                // is skipped and looked at again before the next refresh.
                if (ActionItem_SingularEvent_Fire.Run(playerData, now, eventId).actionResultType != ActionResultType.Success) continue;
                RulesLog.Info($"Send SingularEvent! eventId : {eventId}");
                Analytics.sendEvent(eventId);
            }
            return true;
        }
    }
}
