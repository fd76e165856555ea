namespace ROzuredura;

/// <summary>Shows pop-ups that nobody asked for, one at a time and only while the screen is quiet.</summary>
public sealed class JSuddenPopTrigger : JCoreSingleton<JSuddenPopTrigger>
{
    public const string EnterGameNotYet = "EnterGameNotYet";

    private const int QuietFrames = 10;

    private readonly LabelSet _disallow = new();
    private readonly OrderedDictionary<string, SuddenPopInfo> _suddenPopInfo_Dic = [];
    private int _trueFrameCount;

    [Template("JSuddenPopTrigger_Prefab")]
    private static Node Template() => new("JSuddenPopTrigger") { new JSuddenPopTrigger() };

    protected override void OnCreated() { }

    protected override void EachFrame()
    {
        if (!Update_Check()) return;
        foreach (SuddenPopInfo info in _suddenPopInfo_Dic.Values)
            if (info.isTriggered) return;
        SuddenPopInfo next = _suddenPopInfo_Dic.GetAt(0).Value;
        next.isTriggered = true;
        next.action();
    }

    /// <summary>While any label is held, nothing pops up.</summary>
    public static LabelSet Disallow => Instance._disallow;

    public static int SuddenPopAddedCount => Instance._suddenPopInfo_Dic.Count;

    public static void Add_DisallowLabel(string p_ContentId) => Disallow.Add(p_ContentId);

    /// <summary>Also by what a restart destroys: nothing is held then any more.</summary>
    public static void Remove_DisallowLabel(string p_ContentId)
    {
        if (!IsNull) Disallow.Remove(p_ContentId);
    }

    public static void Remove_AllDisallowLabel() => Disallow.Clear();

    /// <summary>Queues a pop-up. Its owner calls <see cref="Done"/> when it has closed; until then nothing else comes.</summary>
    public static void Add(string p_Id, Action p_Action)
    {
        OrderedDictionary<string, SuddenPopInfo> queue = Instance._suddenPopInfo_Dic;
        if (queue.ContainsKey(p_Id)) RulesLog.Warning($"{JSuddenPopTriggerPrefix} {p_Id}키가 이미 존재해서 오버라딩했습니다.");
        queue[p_Id] = new SuddenPopInfo(p_Id, JTimer.Get_UTCNow(), p_Action);
    }

    public static void Done(string p_Id) => Instance._suddenPopInfo_Dic.Remove(p_Id);

    public override void Clear()
    {
        _disallow.Clear();
        _suddenPopInfo_Dic.Clear();
        base.Clear();
    }

    private static string JSuddenPopTriggerPrefix => TextUtil.RichText("JSuddenPopTrigger ", p_Bold: true, p_Color: "#0099ff");

    private bool Update_Check()
    {
        bool isQuiet = _disallow.IsEmpty && JKernel.IsInitDone && JWWW.IsLogInDone && !JWWW.IsWaitingGameServerResponse
            && !JPop.IsPopWindowShow && !JPop.IsPopTalkingSceneShow && !JPop.IsPopScreenSaverShow && !JPop.IsPopLoadingShow && !JPop.IsPopWaitingShow;
        _trueFrameCount = isQuiet ? _trueFrameCount + 1 : 0;
        return _trueFrameCount > QuietFrames && _suddenPopInfo_Dic.Count > 0;
    }

    private sealed record SuddenPopInfo(string id, DateTime time, Action action)
    {
        public bool isTriggered;
    }
}
