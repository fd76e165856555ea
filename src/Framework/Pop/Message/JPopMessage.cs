namespace ROzuredura;

/// <summary>Short notices, one after the other.</summary>
public sealed partial class JPopMessage : Component
{
    /// <summary>After a window was read for long, only the latest are still worth telling.</summary>
    private const int MostWaiting = 3;

    /// <summary>One view for each size.</summary>
    public required List<JPopMessageItem> jPopMessageItem_List;

    /// <summary>Holds the smallest views.</summary>
    public required Node edge;

    private static readonly HostStatic<LabelSet> _readingLabels = new(static () => new LabelSet());

    private readonly List<PopMessageItemInfo> _popMessageItemInfo_List = [];
    private JPopMessageItem? _currentJPopMessageItem;

    public enum SizeType { OneLine, TwoLine, Mini, OneLineNoMove }

    public enum BgType { Info, Success, Fail }

    /// <summary>Who covers the field with something to read. Patient notices wait until it is gone.</summary>
    public static LabelSet ReadingLabels => _readingLabels.Value;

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
        else if (IsPlayerReading && _popMessageItemInfo_List.Count(Is_Waiting) >= MostWaiting)
            _popMessageItemInfo_List.Remove(_popMessageItemInfo_List.First(Is_Waiting));
        _popMessageItemInfo_List.Add(new PopMessageItemInfo(p_SizeType, p_BgType, p_Title, p_Message, p_IconSprite, p_LifeTime, p_Queue));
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

    private static bool IsPlayerReading => JPop.IsPopLoadingShow || JPop.IsPopWindowShow || CompGUIPop.IsActivePop || !ReadingLabels.IsEmpty;

    private static bool Is_Waiting(PopMessageItemInfo p_Info) => p_Info.startTime == null;

    /// <summary>Nobody asked for what queues up, so over a screen it is small, also when it began on the field.</summary>
    private JPopMessageItem Get_View(PopMessageItemInfo p_Info) =>
        jPopMessageItem_List[(int)(p_Info.isPatient && CompGUIWindowManager.IsScreenOpen ? SizeType.Mini : p_Info.sizeType)];

    /// <summary>The smallest leave the stage's sign, faces and the title of a panel in sight.</summary>
    private static float Get_EdgeRise(float p_Height) =>
        CompGUIPop.IsActivePop ? BelowSign + AboveFoot - p_Height : CompGUIWindowManager.IsScreenOpen ? BelowSign - AboveFaces : 0;

    private void Step()
    {
        if (_popMessageItemInfo_List.Count == 0)
        {
            IsShow = false;
            return;
        }
        PopMessageItemInfo info = _popMessageItemInfo_List[0];
        double now = Stage.Current.Time.Real;
        if (info.startTime == null)
        {
            if (info.isPatient && IsPlayerReading) return;
            IsShow = true;
            info.startTime = now;
            edge.Rect!.Position = new(0, Get_EdgeRise(edge.Rect.Size.Y));
            _currentJPopMessageItem = Get_View(info);
            _currentJPopMessageItem.Show(info);
        }
        else if (info.isPatient && (IsPlayerReading || (CompGUIWindowManager.IsScreenOpen && _currentJPopMessageItem != Get_View(info))))
        {
            info.startTime = null;
            IsShow = false;
            SetActiveFalseAll();
        }
        else if (now >= info.startTime + info.lifeTime)
        {
            _currentJPopMessageItem!.animator?.Play("Hide");
            _popMessageItemInfo_List.RemoveAt(0);
        }
    }

    public sealed record PopMessageItemInfo(SizeType sizeType, BgType bgType, string title, string message, Sprite? icon, float lifeTime, bool isPatient)
    {
        /// <summary>None while it waits.</summary>
        public double? startTime;
    }
}
