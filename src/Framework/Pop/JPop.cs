/*
 * Forwards static calls to the component that does the work, so that callers need no reference to
 * any node. Each call goes through Instance to one field, and the template must have filled these
 * fields before the first request. Little is decided here: queueing, timing and closing belong to
 * the components, and the Is... properties only report their state.
 */
namespace ROzuredura;

/// <summary>The one way to show a pop-up. Its template carries one component of every kind, which all requests use again.</summary>
public sealed partial class JPop : JCoreSingleton<JPop>
{
    /// <summary>
    /// Two components of the same class with separate queues: a notice in one neither replaces nor
    /// delays a notice in the other.
    /// </summary>
    public required JPopMessage jPopMessage, jPopMessageRise;
    public required JPopWindow jPopWindow;
    public required JPopFader jPopFader;
    public required JPopLoading jPopLoading;
    public required JPopWaiting jPopWaiting;
    public required JPopGuideArrow jPopGuideArrow;
    public required JPopScreenSaver jPopScreenSaver;
    public required JPopTalkingScene jPopTalkingScene;
    public required JPopErrorLog jPopErrorLog;
    public required JPopWarning jPopWarning;
    public required JPopInput jPopInput;
    public required JPopSelectionList jPopSelectionList;

    protected override void OnCreated() { }

    /// <summary>
    /// Without p_Queue the notice drops the shown one and those that wait. With it, the notice
    /// waits its turn, and p_LifeTime counts from the moment it appears, not from this call.
    /// </summary>
    public static void PopMessage(
        string p_Message, string p_Title = "", JPopMessage.SizeType p_SizeType = JPopMessage.SizeType.OneLine,
        JPopMessage.BgType p_BgType = JPopMessage.BgType.Info, Sprite? p_IconSprite = null, float p_LifeTime = 2,
        bool p_Queue = false) =>
        Instance.jPopMessage.Show(p_Message, p_Title, p_SizeType, p_BgType, p_IconSprite, p_LifeTime, p_Queue);

    /// <summary>
    /// Also drops the notices that still wait in the queue.
    /// </summary>
    public static void PopMessageClose() => Instance.jPopMessage.Stop();

    /// <summary>
    /// Stays true after PopMessageClose until the component's next step finds its queue empty.
    /// </summary>
    public static bool IsPopMessageShow => Instance.jPopMessage.IsShow;

    public static void PopMessageRise(
        string p_Message, string p_Title = "", JPopMessage.SizeType p_SizeType = JPopMessage.SizeType.OneLine,
        JPopMessage.BgType p_BgType = JPopMessage.BgType.Info, Sprite? p_IconSprite = null, float p_LifeTime = 2,
        bool p_Queue = false) =>
        Instance.jPopMessageRise.Show(p_Message, p_Title, p_SizeType, p_BgType, p_IconSprite, p_LifeTime, p_Queue);

    public static void PopMessageRiseClose() => Instance.jPopMessageRise.Stop();

    public static bool IsPopMessageRiseShow => Instance.jPopMessageRise.IsShow;

    /// <summary>
    /// There is no queue: a second warning overwrites the text of one that is still open.
    /// </summary>
    public static void PopWarning(string p_Message) => Instance.jPopWarning.Show(p_Message);

    public static void PopErrorLogDisable()
    {
        // Unsubscribes from the log first, then switches off the whole canvas that carries the
        // component, not just its panel.
        Instance.jPopErrorLog.DisableEvent();
        Instance.jPopErrorLog.Node.SetActive(false);
    }

    /// <summary>The callback gets the text after the dialog has closed.</summary>
    public static void PopInput(
        string p_Title, string p_Message, string p_ConfirmButtonText, string p_InputFieldIndicateText,
        Action<string>? p_OnConfirmButton, Action? p_OnCloseButton = null) =>
        Instance.jPopInput.Show(p_Title, p_Message, p_ConfirmButtonText, p_InputFieldIndicateText, p_OnConfirmButton, p_OnCloseButton);

    public static void PopInputCloseByCancel() => Instance.jPopInput.CloseByCancel();

    public static bool IsPopInputShow => Instance.jPopInput.IsShow;

    /// <summary>
    /// The spread runs through the sequence once, here, and builds a new list. Its items are of
    /// type DataItem, so the call goes to the list overload below and not back to this one.
    /// </summary>
    public static void PopSelectionList(string p_Title, int p_DefaultIndex, IEnumerable<(string name, Action action)> p_Tuples) =>
        PopSelectionList(p_Title, p_DefaultIndex, [.. p_Tuples.Select(static choice => new JPopSelectionList.DataItem(choice.name, choice.action))]);

    public static void PopSelectionList(string p_Title, int p_DefaultIndex, List<JPopSelectionList.DataItem> p_DataItemList) =>
        Instance.jPopSelectionList.Show(p_Title, p_DefaultIndex, p_DataItemList);

    /// <summary>Points at the first of these labels that an enabled target carries.</summary>
    public static void PopGuideArrow(params string[] p_Label_OrderedByPriority) => Instance.jPopGuideArrow.Activate(0, p_Label_OrderedByPriority);

    /// <summary>
    /// The overload without a time goes the same way with a p_LifeTime of 0.
    /// </summary>
    public static void PopGuideArrow(float p_LifeTime, params string[] p_Label_OrderedByPriority) =>
        Instance.jPopGuideArrow.Activate(p_LifeTime, p_Label_OrderedByPriority);

    public static void PopGuideArrowShow(bool p_Bool) => Instance.jPopGuideArrow.Show(p_Bool);

    public static void PopGuideClose() => Instance.jPopGuideArrow.Close();
}
