/*
 * Runs a queue of notices whose first entry is the one on the screen. Show adds an entry, and
 * Step, called from Show and on each frame, starts it, keeps it placed and removes it when its
 * time is over. The views are made once and used again, picked by size.
 */
namespace ROzuredura;

/// <summary>Short notices, one after the other, each for its own time.</summary>
public sealed partial class JPopMessage : Component
{
    /// <summary>One view for each size.</summary>
    public required List<JPopMessageItem> jPopMessageItem_List;

    /// <summary>Holds the views.</summary>
    public required Node field;

    private readonly List<PopMessageItemInfo> _popMessageItemInfo_List = [];
    /// <summary>
    /// Set in the same step as the entry's startTime, so it is not null wherever a started entry is
    /// handled.
    /// </summary>
    private JPopMessageItem? _currentJPopMessageItem;

    /// <summary>
    /// The value is the index into jPopMessageItem_List, so a new size needs a view at the same
    /// position in Create.
    /// </summary>
    public enum SizeType { OneLine, TwoLine, Mini, OneLineNoMove }

    public enum BgType { Info, Success, Fail }

    /// <summary>Until the frame after the last notice.</summary>
    public bool IsShow { get; private set; }

    protected override void WhenCreated() => SetActiveFalseAll();

    protected override void EachFrame() => Step();

    /// <summary>Replaces what is shown and what waits, unless it queues up itself.</summary>
    public void Show(
        string p_Message, string p_Title = "", SizeType p_SizeType = SizeType.OneLine, BgType p_BgType = BgType.Info,
        Sprite? p_IconSprite = null, float p_LifeTime = 2, bool p_Queue = false)
    {
        if (!p_Queue) Stop();
        _popMessageItemInfo_List.Add(new PopMessageItemInfo(p_SizeType, p_BgType, p_Title, p_Message, p_IconSprite, p_LifeTime));
        // Starts the notice at once if it is first, without waiting for the next frame.
        Step();
    }

    public void Stop()
    {
        // Hides without the closing motion. IsShow remains true until the next Step.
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
            IsShow = true;
            // Time starts here, so waiting in the queue costs a notice nothing.
            info.startTime = now;
            _currentJPopMessageItem = jPopMessageItem_List[(int)info.sizeType];
            _currentJPopMessageItem.Show(info);
        }
        else if (now >= info.startTime + info.lifeTime)
        {
            // A notice with a lifeTime of 2 that started at 10.0 goes in the first step at or
            // after 12.0. The next entry starts one step later.
            _currentJPopMessageItem!.Hide();
            _popMessageItemInfo_List.RemoveAt(0);
            return;
        }
        // Repeated on each step, because a screen may open or close under a notice that is already
        // shown.
        Set_Place(_currentJPopMessageItem!);
    }

    public sealed record PopMessageItemInfo(SizeType sizeType, BgType bgType, string title, string message, Sprite? icon, float lifeTime)
    {
        /// <summary>None while it waits.</summary>
        public double? startTime;
    }
}
