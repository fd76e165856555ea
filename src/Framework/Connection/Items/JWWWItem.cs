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
        private readonly Action<JWWWItem> _callback;
        private readonly string _label;
        private readonly DateTime _created = JTimer.Get_UTCNow();
        private readonly Stopwatch _stopwatch = new();
        private readonly List<KeyValuePair<string, string>> _form = [];
        private WebCall? _www;
        private Sequence? _sequence;
        private JWWWTryType _tryType;

        internal JWWWItem(
            JWWW p_Client, ItemType p_ItemType, string p_Url, string p_RequestString,
            Dictionary<OptionType, object> p_OptionDic, Action<JWWWItem> p_Callback)
        {
            (_client, itemType, RequestUrl, _optionDic, _callback) = (p_Client, p_ItemType, p_Url, p_OptionDic, p_Callback);
            _label = $"{jwwwItemUid = p_Client._jWWWItemUid++}";
            RulesLog.Info($"\n<color=lightblue> [  {FileName}  | Start! ] </color>■■■■■■■■■■■■■■■■■■■■");
            IsReady = Build(p_RequestString);
            RulesLog.Info($"{JWWWLogPrefix}WWWItem created Done.");
        }

        public long jwwwItemUid { get; }
        public ItemType itemType { get; }
        public string RequestUrl { get; }
        public string FileName => RequestUrl[(RequestUrl.LastIndexOf('/') + 1)..];
        public CommonRequest commonRequest { get; } = new();
        public CommonResponse? commonResponse { get; private set; }
        public string downloadedObject { get; private set; } = "";
        public string errorMessage { get; private set; } = "";
        public string serverHostName { get; private set; } = "";
        public ItemStatus Status { get; private set; }
        public double totalSpendTime { get; private set; }
        public double serverSpendTime { get; private set; }
        public int RetriedByTimeOutCount { get; private set; }
        public int RetriedCount { get; private set; }
        public float Progress => _www?.Progress ?? 0;

        /// <summary>The envelope could be written. Nothing is ever sent or saved in its place.</summary>
        internal bool IsReady { get; }

        public bool Has(OptionType p_Option) => _optionDic[p_Option] is true;

        /// <summary>What it carries is written down already: an action run until its turn comes would take the number of the server's own.</summary>
        internal void Hold_Actions()
        {
            if (Has(OptionType.Block_Run_Action)) Add_WaitingGameServerResponse_ForAction(_label);
        }

        internal void StartRequest() => Start(CR_Request());

        internal void Stop()
        {
            _sequence?.Stop();
            Remove_WaitingGameServerResponse_ForAction(_label);
            Unload();
        }

        public void Unload()
        {
            if (Status == ItemStatus.UNLOADED) return;
            Status = ItemStatus.UNLOADED;
            Clear_www();
        }

        private void Clear_www()
        {
            _www?.Dispose();
            _www = null;
        }

        private void Start(IEnumerator<Wait> p_Steps) => _sequence = _client.StartSequence(p_Steps);

        private void Take_ExclusiveChannel()
        {
            if (Has(OptionType.Use_Exclusive_Channel)) _client._exclusiveChannelOwner = this;
        }

        private void SetFalse_ExclusiveChannelBusy()
        {
            if (_client._exclusiveChannelOwner == this) _client._exclusiveChannelOwner = null;
        }
    }
}
