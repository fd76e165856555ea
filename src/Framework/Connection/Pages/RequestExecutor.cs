/*
 * Carries a typed request to a game server page and its typed answer back. The constructor merges
 * the options and calls Request, which prepares the player's data, serializes the record and hands
 * it to JWWW with Response as callback. Response decodes the record, lets the subclass look at it,
 * and then runs the shared handlers and the caller's callback. The options in _option_Dic steer
 * the whole course: whether input is covered, whether actions go along, and how serious a failure
 * is. Sequences can wait on Answered, which follows _isOver.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    /// <summary>One call to a page of the game server. To make one is to send it; the callback runs when the answer has been applied.</summary>
    public abstract class RequestExecutor<TRequest, TResponse>
        where TRequest : class, new()
        where TResponse : class, new()
    {
        private readonly Action<TResponse>? _callback;
        private readonly Dictionary<OptionType, object> _option_Dic;
        private readonly TRequest _tRequest;
        /// <summary>
        /// The first remembers whether a waiting popup was already open before Cover, so that
        /// Uncover closes only one that Cover opened.
        /// </summary>
        private bool _popWaitingShowing_before, _isOver;

        /// <summary>
        /// The request leaves from inside this constructor, so the overrides it uses run before the
        /// body of a subclass constructor. They must not depend on fields that are set there.
        /// </summary>
        protected RequestExecutor(TRequest? p_Request, Action<TResponse>? p_Callback, Dictionary<OptionType, object>? p_OverrideOptions)
        {
            (_tRequest, _callback, _option_Dic) = (p_Request ?? new TRequest(), p_Callback, Default_Option_Dic);
            // The caller's values win over the defaults. They are written into the dictionary that
            // Default_Option_Dic returned, so an override should return a new one each time, or
            // the changes would show up in other requests.
            foreach ((OptionType option, object value) in p_OverrideOptions ?? []) _option_Dic[option] = value;
            Request();
        }

        /// <summary>For sequences: goes on after the callback, and also when there will be none.</summary>
        public Wait Answered => Wait.Until(() => _isOver);

        protected virtual Dictionary<OptionType, object> Default_Option_Dic => Option()!;

        protected virtual ItemType RequestItemType => ItemType.GAMESERVER;

        protected abstract string ServerPageName { get; }

        protected virtual bool ShowPopWaiting => true;

        /// <summary>The answer cannot be used: nobody is told of it.</summary>
        protected bool IsRefused { get; set; }

        private string Name => GetType().Name;

        /// <summary>
        /// Worked out anew at each call, and Uncover relies on the same result as Cover. The
        /// options and ShowPopWaiting must therefore not change in between, or input would stay
        /// blocked.
        /// </summary>
        private bool IsCovered => ShowPopWaiting && !IsDelivery && _option_Dic[OptionType.Wait_Response] is true;

        private bool IsWithActions => _option_Dic[OptionType.Send_ClientAction] is true;

        /// <summary>The game stands still until it has the answer.</summary>
        private bool IsAwaited => _option_Dic[OptionType.Block_Run_Action] is true || _option_Dic[OptionType.Reset_ServerTime] is true;

        /// <summary>The player goes on meanwhile.</summary>
        private bool IsDelivery => IsWithActions && _option_Dic[OptionType.Block_Run_Action] is false;

        /// <summary>False keeps the request from being sent.</summary>
        protected virtual bool OnBeforeRequest(TRequest p_Request) => true;

        /// <summary>
        /// Runs before the shared handlers and the callback, and may set IsRefused to keep both
        /// from running.
        /// </summary>
        protected virtual void OnResponse(JWWWItem p_Item, TResponse p_Response) { }

        private void Request()
        {
            RulesLog.Info($"{Name} : Request요청이 시작되었습니다.");
            if (IsCovered) Cover();
            if (IsWithActions)
            {
                // Done before JWWW.Request, so that the actions made here are there when the
                // request is put together. The refresh needs player data and so waits for the
                // log-in.
                if (IsLogInDone) Refresh_Energies();
                RequestExecutorOnRequest.Run_OnRequestBeforeSendAction();
            }
            // When the subclass declines or the page has no URL, nothing is sent and the callback
            // does not run, but Answered is released so that a waiting sequence goes on.
            if (!OnBeforeRequest(_tRequest) || Get_PageUrl(ServerPageName) is not { } url)
            {
                Uncover();
                _isOver = true;
                return;
            }
            string xml = XmlUtil.Serialize(_tRequest, out string error);
            if (error.Length > 0) RulesLog.Error($"<b>RequestExecutor </b>{typeof(TRequest).Name} : {error}");
            // A false result means that Response will not be called, so the cover is removed and
            // the failure reported here.
            if (JWWW.Request(RequestItemType, url, xml, _option_Dic, new(Response))) return;
            Uncover();
            Fail();
        }

        /// <summary>Without the answer to a mere question, such as a list of ranks, the game goes on.</summary>
        private void Fail()
        {
            _isOver = true;
            // A request that carries actions, holds them back or resets the clock cannot be passed
            // over, so its failure is fatal; others only warn.
            if (IsWithActions || IsAwaited) Show_FatalError();
            else JPop.PopWarning(JTableManager.Get_String(Str_System_Server_Error_Data));
        }

        /// <summary>At the time of the last action, so that nothing between it and this request gets another count.</summary>
        private static void Refresh_Energies()
        {
            PlayerData player = JPlayerDataManager.MyPlayerData;
            var action = ActionItem_Asset_EnergyRefreshAll.Run(player, player.SubPlayerData_Action.lastActionRun_UtcTime);
            if (action.actionResultType != ActionResultType.Success) RulesLog.Error("Error ActionItem_Asset_EnergyRefreshAll.Run!");
        }

        private void Response(JWWWItem p_Item)
        {
            // Comes first, so that input is free again on each way out of this method.
            Uncover();
            if (Decode_TResponse(p_Item) is not { } response)
            {
                RulesLog.Error("Decode_TResponse Error!");
                Fail();
                return;
            }
            if (IsLogInDone) Log();
            OnResponse(p_Item, response);
            // A refusal ends the request here. Otherwise this stays false until the callback has
            // run, so a sequence waiting on Answered finds its effects in place.
            _isOver = IsRefused;
            if (IsRefused) return;
            // The shared handlers come before the callback, which can thus build on what they have
            // changed.
            RequestExecutorOnResponse.Run_OnResponseByType(response);
            if (IsWithActions) RequestExecutorOnResponse.Run_OnResponseAfterApplyAction();
            _callback?.Invoke(response);
            _isOver = true;
        }

        private static TResponse? Decode_TResponse(JWWWItem p_Item)
        {
            // The status must still be SUCCESS: a callback that ran earlier on the same item may
            // have set FAIL, and the record is then not used. Null stands for every kind of
            // failure here.
            if (p_Item is { Status: ItemStatus.SUCCESS, downloadedObject: string xml }
                && XmlUtil.Deserialize<TResponse>(xml, out string error) is { } response && error.Length == 0) return response;
            RulesLog.Error($"RequestExecutor : [ Error | {p_Item.FileName} ]  tResponse xml deserializing error!");
            return null;
        }

        private static void Log()
        {
            SubPlayerData_Login login = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Login>();
            if (login.LocalTime_ConnectionDayDiff == 0) return;
            RulesLog.Info("<color=lightblue> New Day! </color>"
                + $" ConnectionTotalDays : {login.LocalTime_ConnectionTotalDays} ConnectionDayDiff : {login.LocalTime_ConnectionDayDiff}");
        }

        /// <summary>
        /// Blocks touches under the type's name; Uncover must remove the same labels.
        /// </summary>
        private void Cover()
        {
            JTouchInput.Add_DisallowRayInputLabel(Name);
            JTouchInput.Add_DisallowUIInputLabel(Name);
            // Read before the popup is opened, since afterwards it would be true in either case.
            // If one was open already, it stays open after Uncover.
            _popWaitingShowing_before = JPop.IsPopWaitingShow;
            if (!_popWaitingShowing_before) JPop.PopWaiting();
        }

        private void Uncover()
        {
            if (!IsCovered) return;
            JTouchInput.Remove_DisallowRayInputLabel(Name);
            JTouchInput.Remove_DisallowUIInputLabel(Name);
            if (!_popWaitingShowing_before) JPop.PopWaitingClose();
        }
    }
}
