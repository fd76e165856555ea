using System.Diagnostics;

namespace ROzuredura;

public enum ItemType { NONE, GAMESERVER, STRING, TEXTURE2D, TEXTURE2D_FORCEDOWN }

public enum ItemStatus { NONE, COMMUNICATING, WAITING_RESPONSE, PROCESSING_RESPONSE, WAITING_RETRY, SUCCESS, FAIL, UNLOADED }

public enum JWWWTryType { FirstTry, Retry_TimeOut, Retry_WWWFail }

public sealed partial class JWWW
{
    /// <summary>One request from its place in the queue to its answer, through all attempts.</summary>
    public sealed partial class JWWWItem
    {
        private const double TimeLimit = 260;

        private readonly JWWW _client;
        private readonly Dictionary<OptionType, object> _optionDic;
        private readonly string _label;
        private readonly DateTime _created = JTimer.Get_UTCNow();
        private readonly Stopwatch _stopwatch = new();
        private readonly List<KeyValuePair<string, string>> _form = [];
        private WebCall? _www;
        private Sequence? _sequence;
        private JWWWTryType _tryType;
        private ItemStatus _status;

        internal JWWWItem(
            JWWW p_Client, ItemType p_ItemType, string p_Url, string p_RequestString,
            Dictionary<OptionType, object>? p_OptionDic, JWWWCallback p_Callback)
        {
            (_client, itemType, RequestUrl, _optionDic) = (p_Client, p_ItemType, p_Url, p_OptionDic ?? Option()!);
            _label = $"{jwwwItemUid = p_Client._jWWWItemUid++}";
            RulesLog.Info($"\n<color=lightblue> [  {FileName}  | Start! ] </color>■■■■■■■■■■■■■■■■■■■■");
            IsReady = !IsForGameServer || Build(p_RequestString);
            wwwCallback_List.Add(p_Callback);
            RulesLog.Info($"{JWWWLogPrefix}WWWItem created Done.");
        }

        public long jwwwItemUid { get; }
        public ItemType itemType { get; }
        public string RequestUrl { get; }
        public string FileName => RequestUrl[(RequestUrl.LastIndexOf('/') + 1)..];
        public List<JWWWCallback> wwwCallback_List { get; } = [];
        public CommonRequest commonRequest { get; } = new();
        public CommonResponse? commonResponse { get; private set; }

        /// <summary>The page's record as XML, or the text or picture that was asked for elsewhere; none when that was no picture.</summary>
        public object? downloadedObject { get; private set; }

        public string errorMessage { get; private set; } = "";
        public string serverHostName { get; private set; } = "";

        /// <summary>A callback may reject what came: to those after it the request has failed.</summary>
        public ItemStatus Status
        {
            get => _status;
            set
            {
                if (value == ItemStatus.FAIL) _status = value;
                else RulesLog.Error("!");
            }
        }

        public double totalSpendTime { get; private set; }
        public double serverSpendTime { get; private set; }
        public int RetriedByTimeOutCount { get; private set; }
        public int RetriedCount { get; private set; }
        public float Progress => _www?.Progress ?? 0;

        /// <summary>The envelope could be written. Nothing is ever sent or saved in its place.</summary>
        internal bool IsReady { get; }

        private bool IsForGameServer => itemType == ItemType.GAMESERVER;

        public bool Has(OptionType p_Option) => _optionDic[p_Option] is true;

        /// <summary>What it carries is written down already: an action run until its turn comes would take the number of the server's own.</summary>
        internal void Hold_Actions()
        {
            if (IsForGameServer && Has(OptionType.Block_Run_Action)) Add_WaitingGameServerResponse_ForAction(_label);
        }

        public void StartRequest() => Start(CR_Request());

        internal void Stop()
        {
            _sequence?.Stop();
            Remove_WaitingGameServerResponse_ForAction(_label);
            Unload();
        }

        public void Unload()
        {
            if (Status == ItemStatus.UNLOADED) return;
            _status = ItemStatus.UNLOADED;
            Clear_www();
        }

        public void Clear_www()
        {
            _www?.Dispose();
            _www = null;
        }

        private void Start(IEnumerator<Wait> p_Steps) => _sequence = _client.StartSequence(p_Steps);

        private void Take_ExclusiveChannel()
        {
            if (Has(OptionType.Use_Exclusive_Channel)) _client._exclusiveChannelOwner = this;
        }

        public void SetFalse_ExclusiveChannelBusy()
        {
            if (_client._exclusiveChannelOwner == this) _client._exclusiveChannelOwner = null;
        }
    }
}
