/*
 * Carries an action from its creation to its result. Start calls Init for the number and time,
 * then Execute, which calls the subclass's Run. That body opens with Init_Run, which claims the
 * player's Book, and closes with Success, which records the action, or with Fail or Error, which
 * roll the Book back. Callers read the outcome from actionResultType and the fields of the action,
 * since Execute drops what Run returns. One action at a time may be running on a player.
 */
using System.Diagnostics.CodeAnalysis;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>
/// One change of a player's state: it checks, changes, and is replayed by the other side with the same result.
/// Everything that it decides on is among its inputs, its time and the state. Once it has changed something it may no longer refuse.
/// </summary>
public abstract partial class ActionItem
{
    /// <summary>
    /// The short XML names are the message format, so both sides have to agree on them.
    /// </summary>
    [XmlElement("sn")] public long serialNumber;
    [XmlElement("dt")] public DateTime actionDateTime;
    [XmlElement("v")] public string tableVersion = "";
    [XmlElement("es")] public string extraInfo = "";
    /// <summary>
    /// Left out of the message, as are the results below; a received action gets its player through
    /// Contract.
    /// </summary>
    [XmlIgnore] public PlayerData playerData = null!;
    [XmlIgnore] public ActionResultType actionResultType;
    [XmlIgnore] public Dictionary<string, AssetChangeData> assetChangeDataDic = [];
    [XmlIgnore] public ActionLog? actionLog;

    public static bool IsEditor => RulesHost.Current.Surroundings.IsEditor;
    public DateTime ActionLocalTime => TimeUtil.ToLocalTime(actionDateTime, playerData.CreatedServerUtcOffset);
    public string ActionTypeName => GetType().Name;
    public virtual bool ShowLog => true;

    private SubPlayerData_Action Book => playerData.SubPlayerData_Action;

    /// <summary>
    /// The number is only proposed here: lastActionSerialNumber moves on in
    /// Add_to_ActionItemResultList. With 7 as the last, this action gets 8, and if it fails the
    /// next one gets 8 as well.
    /// </summary>
    public void Init(PlayerData p_PlayerData, DateTime p_ActionDateTime)
    {
        playerData = p_PlayerData;
        serialNumber = Book.lastActionSerialNumber + 1;
        actionDateTime = p_ActionDateTime;
        tableVersion = p_PlayerData.tableVersion;
    }

    /// <summary>
    /// Attaches the player but keeps the number, time and table version that the action already
    /// carries, which Init would overwrite.
    /// </summary>
    public void Contract(PlayerData p_PlayerData) => playerData = p_PlayerData;

    /// <summary>Runs the body; whatever it throws ends this action only.</summary>
    [SuppressMessage("Design", "CA1031", Justification = "An action that fails must not leave the player's state closed to the next one.")]
    public void Execute()
    {
        try
        {
            Run();
        }
        catch (Exception exception)
        {
            RulesLog.Error($"{ActionTypeName} : {exception}");
            // Another action may be the running one, when this was started within it.
            if (Book.currentActionItem == this && Book.isActionRunning) Error();
            else actionResultType = ActionResultType.Error;
        }
    }

    /// <summary>Makes this the running action, unless the player's state is not open to it now.</summary>
    public bool Init_Run()
    {
        if (Book.IsWaitingResponse)
        {
            actionResultType = ActionResultType.WaitingResponse;
            RulesLog.Error($"{ActionTypeName} : IsWaitingResponse");
            return false;
        }
        if (Book.isActionRunning)
        {
            actionResultType = ActionResultType.Error;
            Log_StillRunning();
            RulesHost.Current.Surroundings.Crash("");
            return false;
        }
        // Time may stand still between actions but not run backwards; an equal time passes.
        if (actionDateTime < Book.lastActionRun_UtcTime)
        {
            actionResultType = ActionResultType.Error;
            RulesLog.Error("액션 시각이 이전 액션보다 더 이전입니다. "
                + $"Try:{ActionTypeName} {actionDateTime},  Last:{Book.lastActionRun_Name} {Book.lastActionRun_UtcTime}");
            return false;
        }
        // From here on the Book names this as the current action, which Success and the catch in
        // Execute compare against.
        Book.Start(this);
        if (IsLogged) Log_Try();
        return true;
    }

    public virtual ActionItem? Success()
    {
        actionResultType = ActionResultType.Success;
        // A body that did not open with Init_Run is not the current action: it gets null and is
        // not entered in the result list.
        if (Book.currentActionItem != this)
        {
            RulesLog.Error("if (!Init_Run()) return this; 을 추가하세요.");
            return null;
        }
        if (IsLogged) Log_Success();
        Add_to_ActionItemResultList();
        if (IsEditor) Complete_ActionLog();
        // Reopens the Book as the last step, after the action has been recorded. Until then a
        // nested action is refused.
        Book.isActionRunning = false;
        return this;
    }

    public ActionItem Fail()
    {
        // Undoes through the Book and leaves the action out of the result list, so its serial
        // number is not used up.
        End(ActionResultType.Fail);
        if (IsLogged) Log_Fail();
        if (IsEditor && this is ServerActionItem) RulesLog.Error($"서버 액션은 실패할 수 없습니다. {ActionTypeName}");
        return this;
    }

    /// <summary>Refuses for a reason that the caller can show.</summary>
    protected ActionItem Fail<T>(out T o_FailType, T p_FailType)
    {
        o_FailType = p_FailType;
        return Fail();
    }

    public ActionItem Error()
    {
        End(ActionResultType.Error);
        if (!IsSilent) Log_Error();
        return this;
    }

    public void Add_to_ActionItemResultList()
    {
        Book.actionItemResult_List.Add(this);
        Book.lastActionSerialNumber = serialNumber;
    }

    public void AddAssetChangeData(AssetChangeData p_AssetChangeData)
    {
        // Changes of one asset are merged into one entry: the first entry's other values stay and
        // the added counts are summed, so 5 and then 3 leave 8.
        if (assetChangeDataDic.TryGetValue(p_AssetChangeData.assetId, out AssetChangeData known))
            p_AssetChangeData = known with { addedCount = known.addedCount + p_AssetChangeData.addedCount };
        assetChangeDataDic[p_AssetChangeData.assetId] = p_AssetChangeData;
    }

    /// <summary>
    /// Must begin with "if (!Init_Run()) return this;", make its checks before its changes, and end
    /// in Success, Fail or Error.
    /// </summary>
    protected abstract ActionItem? Run();

    protected static T Start<T>(T p_Action, PlayerData p_PlayerData, DateTime p_ActionDateTime) where T : ActionItem
    {
        p_Action.Init(p_PlayerData, p_ActionDateTime);
        p_Action.Execute();
        return p_Action;
    }

    /// <summary>The same for an action whose successes are told.</summary>
    protected static T Start<T>(
        T p_Action, PlayerData p_PlayerData, DateTime p_ActionDateTime, HostStatic<Action<T>?> p_OnSuccess) where T : ActionItem
    {
        Start(p_Action, p_PlayerData, p_ActionDateTime);
        // Told after Execute, when the Book is open again, so a listener may start another action.
        // What a listener throws is not caught by Execute.
        if (p_Action.actionResultType == ActionResultType.Success) p_OnSuccess.Value?.Invoke(p_Action);
        return p_Action;
    }

    private void End(ActionResultType p_ResultType)
    {
        actionResultType = p_ResultType;
        Book.Roll_Back();
    }

    private void Complete_ActionLog()
    {
        // A log that the body has already filled is kept, with its own type, and only the shared
        // fields are set on it.
        actionLog ??= new();
        actionLog.createdUtcTime = actionDateTime;
        actionLog.actionTypeName = ActionTypeName;
        actionLog.assetChangeDataDic = assetChangeDataDic;
    }
}
