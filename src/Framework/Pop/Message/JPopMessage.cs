namespace ROzuredura;

/// <summary>Short notices, one after the other.</summary>
public sealed partial class JPopMessage : Component
{
    /// <summary>After a window was read for long, only the latest are still worth telling.</summary>
    private const int MostWaiting = 3;

    /// <summary>For less nobody begins again.</summary>
    public const double LeastSeconds = 0.5;

    /// <summary>One view for each size.</summary>
    public required List<JPopMessageItem> jPopMessageItem_List;

    /// <summary>Holds the views.</summary>
    public required Node field;

    /// <summary>Gains are told over a screen, too. What explains the field waits until the player is back there.</summary>
    public required Weight weightOverScreen;

    /// <summary>Whoever has waited longer for his turn has nothing new to tell.</summary>
    public required float newsSeconds;

    private readonly List<PopMessageItemInfo> _popMessageItemInfo_List = [];
    private JPopMessageItem? _currentJPopMessageItem;

    public enum SizeType { OneLine, TwoLine, Mini, OneLineNoMove }

    public enum BgType { Info, Success, Fail }

    /// <summary>Until the frame after the last notice.</summary>
    public bool IsShow { get; private set; }

    protected override void WhenCreated() => SetActiveFalseAll();

    protected override void EachFrame() => Step();

    /// <summary>Replaces what is shown and what waits, unless it queues up itself. What queues up leaves windows in peace.</summary>
    public void Show(
        string p_Message, string p_Title = "", SizeType p_SizeType = SizeType.OneLine, BgType p_BgType = BgType.Info,
        Sprite? p_IconSprite = null, float p_LifeTime = 2, bool p_Queue = false)
    {
        if (!p_Queue) Stop();
        else if (TakesPlace.IsAny(Weight.Reading) && _popMessageItemInfo_List.Count(Is_Waiting) >= MostWaiting)
            _popMessageItemInfo_List.Remove(_popMessageItemInfo_List.First(Is_Waiting));
        _popMessageItemInfo_List.Add(new PopMessageItemInfo(p_SizeType, p_BgType, p_Title, p_Message, p_IconSprite, p_LifeTime, p_Queue, Stage.Current.Time.Real));
        Step();
    }

    public void Stop()
    {
        if (IsShow) SetActiveFalseAll();
        _popMessageItemInfo_List.Clear();
    }

    public void SetActiveFalseAll()
    {
        foreach (JPopMessageItem item in jPopMessageItem_List)
        {
            item.Node.SetActive(false);
            item.iconImage?.sprite = null;
        }
    }

    private bool Is_OldNews(PopMessageItemInfo p_Info) =>
        p_Info.isPatient && Is_Waiting(p_Info) && p_Info.toldSeconds == 0 && Stage.Current.Time.Real > p_Info.sentTime + newsSeconds;

    private static bool Is_Waiting(PopMessageItemInfo p_Info) => p_Info.startTime == null;

    /// <summary>Over a screen what queues up is small, also when it began on the field.</summary>
    private JPopMessageItem Get_View(PopMessageItemInfo p_Info) =>
        jPopMessageItem_List[(int)(p_Info.isPatient && CompGUIWindowManager.IsScreenOpen ? SizeType.Mini : p_Info.sizeType)];

    /// <summary>Nobody asked for what queues up: it gives way, also to an answer. The place changes with the screen behind it.</summary>
    private void Set_Place(JPopMessageItem p_View, bool p_IsPatient)
    {
        bool isScreenOpen = CompGUIWindowManager.IsScreenOpen;
        p_View.way.Enabled = p_IsPatient;
        p_View.way.weight = isScreenOpen ? weightOverScreen : Weight.Notice;
        p_View.claim.Enabled = !p_IsPatient;
        p_View.claim.weight = isScreenOpen ? Weight.AnswerOverScreen : Weight.Bonus;
        field.Rect!.Position = new(0, Get_Rise(p_View));
    }

    /// <summary>How much higher than on the field it stands. In a screen the smallest stand right below the purse.</summary>
    private float Get_Rise(JPopMessageItem p_View)
    {
        RectShape rect = p_View.Node.Rect!;
        if (CompGUIPop.IsActivePop) return AboveFoot - p_View.restY - rect.AnchorMin.Y * (field.Rect!.Size.Y - rect.Size.Y);
        return CompGUIWindowManager.IsScreenOpen && p_View.restY == -BelowSign ? BelowSign - BelowPurse : 0;
    }

    private void Step()
    {
        if (_popMessageItemInfo_List.Count > 0) _popMessageItemInfo_List.RemoveAll(Is_OldNews);
        if (_popMessageItemInfo_List.Count == 0)
        {
            IsShow = false;
            return;
        }
        PopMessageItemInfo info = _popMessageItemInfo_List[0];
        double now = Stage.Current.Time.Real;
        JPopMessageItem view = info.startTime == null || CompGUIWindowManager.IsScreenOpen ? Get_View(info) : _currentJPopMessageItem!;
        Set_Place(view, info.isPatient);
        bool isInWay = info.isPatient && (JPop.IsPopLoadingShow || !view.way.IsFree);
        if (info.startTime == null)
        {
            if (isInWay) return;
            IsShow = true;
            info.startTime = now;
            _currentJPopMessageItem = view;
            view.Show(info);
        }
        else if (isInWay || view != _currentJPopMessageItem)
        {
            info.toldSeconds += now - info.startTime.Value;
            info.startTime = null;
            IsShow = false;
            SetActiveFalseAll();
            if (info.lifeTime - info.toldSeconds < LeastSeconds) _popMessageItemInfo_List.RemoveAt(0);
        }
        else if (now >= info.startTime + info.lifeTime - info.toldSeconds)
        {
            view.animator?.Play("Hide");
            view.way.Enabled = view.claim.Enabled = false;
            _popMessageItemInfo_List.RemoveAt(0);
        }
    }

    public sealed record PopMessageItemInfo(SizeType sizeType, BgType bgType, string title, string message, Sprite? icon, float lifeTime, bool isPatient, double sentTime)
    {
        /// <summary>None while it waits.</summary>
        public double? startTime;

        /// <summary>Before something heavier came. It is told to its end afterwards.</summary>
        public double toldSeconds;
    }
}
