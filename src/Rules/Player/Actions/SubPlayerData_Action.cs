using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>
/// The books of the actions applied to this state: serial numbers, the
/// running action, the unconfirmed queue and the visible history.
/// </summary>
public sealed partial class SubPlayerData_Action : SubPlayerData
{
    public long lastActionSerialNumber;
    public DateTime lastActionRun_UtcTime;
    public string lastActionRun_Name = "";
    [XmlIgnore] public int lastActionFrameCount;
    public List<ActionLogInfo> actionLogInfo_List = [];
    [XmlIgnore] public bool isActionRunning;
    [XmlIgnore] public List<ActionItem> actionItemResult_List = [];
    [XmlIgnore] public DateTime prevLastActionRun_UtcTime;
    [XmlIgnore] public string prevLastActionRun_Name = "";
    [XmlIgnore] public ActionItem? currentActionItem;
    [XmlIgnore] public bool isAcionSimulating;
    private bool _isWaitingResponse;

    public DateTime LastActionRun_LocalTime => TimeUtil.ToLocalTime(lastActionRun_UtcTime, playerData.CreatedServerUtcOffset);

    /// <summary>Actions were sent and are not answered yet. A replay of the answer itself is never held up by it.</summary>
    [XmlIgnore]
    public bool IsWaitingResponse
    {
        get => _isWaitingResponse && !isAcionSimulating;
        set => _isWaitingResponse = value;
    }

    public override void SetInitialData()
    {
        actionItemResult_List = [];
        lastActionRun_UtcTime = playerData.createdDateTime;
        lastActionRun_Name = "";
    }

    public override void Contract_Data() { }

    public void Remove_ActionItem_byActionSerialNumber(long p_SerialNumber) =>
        actionItemResult_List.RemoveAll(a => a.serialNumber <= p_SerialNumber);

    internal void Start(ActionItem p_ActionItem)
    {
        prevLastActionRun_UtcTime = lastActionRun_UtcTime;
        prevLastActionRun_Name = lastActionRun_Name;
        lastActionRun_UtcTime = p_ActionItem.actionDateTime;
        lastActionRun_Name = p_ActionItem.ActionTypeName;
        lastActionFrameCount = RulesHost.Current.Surroundings.Frame;
        isActionRunning = true;
        currentActionItem = p_ActionItem;
    }

    internal void Roll_Back()
    {
        lastActionRun_UtcTime = prevLastActionRun_UtcTime;
        lastActionRun_Name = prevLastActionRun_Name;
        isActionRunning = false;
    }
}
