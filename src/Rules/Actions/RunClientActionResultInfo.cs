/*
 * Carries the outcome of a replay: a result type, the details of a failed action and the serial
 * numbers reached.
 */
namespace ROzuredura;

public enum RunClientAction_ResultType
{
    /// <summary>
    /// First in the list and so the default, which a new result info holds until a type is set.
    /// </summary>
    None,
    Success,
    Action_Count_is_Zero,
    TableVersion_Mismatch,
    CriticalError_Action_List_SerialNumber_is_not_Sequential,
    CriticalError_Action_is_Missing_and_not_Sequential,
    CriticalError_Action_Time,
    CriticalError_Action_Run,
    CriticalError_PlayerDataStringCompareError,
}

/// <summary>How far the replay of a list of actions came, and what stopped it.</summary>
public sealed class RunClientActionResultInfo
{
    public bool isClientActionRun_InServer;
    public RunClientAction_ResultType resultType;
    public ActionResultType actionResultType;
    public string runErrorActionType = "";
    public string runErrorActionMessage = "";
    /// <summary>
    /// Serial numbers begin at -1, so that an unset one differs from 0.
    /// </summary>
    public long currentSerialNumber = -1;
    public long startedSerialNumber = -1;
    public long lastSuccessSerialNumber = -1;
    public string neededTableVersion = "";
}
