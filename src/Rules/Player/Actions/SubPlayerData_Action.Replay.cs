/*
 * Applies actions recorded elsewhere to this state. Run_ClientActionList first refuses forbidden
 * kinds and then hands over to Run_ActionList, which checks the serial numbers and calls Replay
 * with isAcionSimulating set. Replay skips what was already applied and stops at the first
 * failure; the actions before it are not undone here, and the result tells how far it came.
 * Merge_ActionLists prepares a single list from overlapping ones.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Action
{
    /// <summary>Replays actions of the other side in serial order and stops at the first that cannot be applied here.</summary>
    public RunClientActionResultInfo Run_ActionList(List<ActionItem> p_ActionItem_List)
    {
        // The empty check comes first because the next one reads the first element. With
        // lastActionSerialNumber at 10, a list starting at 11 or lower passes, while one starting
        // at 12 leaves a gap and is refused.
        var result = new RunClientActionResultInfo();
        if (p_ActionItem_List.Count == 0)
            result.resultType = RunClientAction_ResultType.Action_Count_is_Zero;
        else if (lastActionSerialNumber < p_ActionItem_List[0].serialNumber - 1)
            result.resultType = RunClientAction_ResultType.CriticalError_Action_is_Missing_and_not_Sequential;
        else if (!Check_ActionNumberIsSequential(p_ActionItem_List))
            result.resultType = RunClientAction_ResultType.CriticalError_Action_List_SerialNumber_is_not_Sequential;
        else
        {
            result.isClientActionRun_InServer = true;
            // While this is set, IsWaitingResponse reads false.
            isAcionSimulating = true;
            try
            {
                result.resultType = Replay(p_ActionItem_List, result);
            }
            finally
            {
                // Reset even when an action throws; otherwise IsWaitingResponse would go on
                // reading false after the replay.
                isAcionSimulating = false;
            }
        }
        return result;
    }

    /// <summary>
    /// The same for actions that a client sent. What only the server may do is refused
    /// before anything runs, and so are cheats unless they are allowed.
    /// </summary>
    public RunClientActionResultInfo Run_ClientActionList(List<ActionItem> p_ActionItem_List, bool p_AllowCheat)
    {
        // The whole list is searched before the first action runs, so one forbidden action refuses
        // all of them. Allowing cheats does not admit a ServerActionItem.
        if (p_ActionItem_List.Find(action => action is ServerActionItem || (action is CheatActionItem && !p_AllowCheat)) is not { } foreign)
            return Run_ActionList(p_ActionItem_List);
        RulesLog.Error($"클라이언트가 보낼 수 없는 액션입니다. {foreign.serialNumber}.{foreign.ActionTypeName}");
        return new()
        {
            resultType = RunClientAction_ResultType.CriticalError_Action_Run,
            runErrorActionType = foreign.ActionTypeName,
            actionResultType = ActionResultType.Error,
        };
    }

    public bool Check_ActionNumberIsSequential(List<ActionItem> p_ActionItem_List)
    {
        // Each action is compared with the one before it, so a list of one passes. A repeated
        // number fails just like a gap.
        for (int i = 1; i < p_ActionItem_List.Count; i++)
        {
            ActionItem before = p_ActionItem_List[i - 1], after = p_ActionItem_List[i];
            if (after.serialNumber == before.serialNumber + 1) continue;
            RulesLog.Error($"Action번호 검사 에러 : {before.serialNumber}.{before.ActionTypeName}과 {after.serialNumber}.{after.ActionTypeName}의 액션 넘버가 이어지지 않습니다.");
            return false;
        }
        return true;
    }

    /// <summary>Joins overlapping lists into one run without gaps; none when a serial number is missing.</summary>
    public static List<ActionItem>? Merge_ActionLists(IEnumerable<List<ActionItem>> p_ActionItem_Lists)
    {
        var bySerial = new SortedDictionary<long, ActionItem>();
        // When lists overlap, the first action seen for a serial number is kept and later ones are
        // ignored.
        foreach (ActionItem action in p_ActionItem_Lists.SelectMany(l => l)) bySerial.TryAdd(action.serialNumber, action);
        if (bySerial.Count == 0) return [];
        // The keys are distinct and sorted, so the span proves completeness: 3, 4, 5 span 2 with a
        // count of 3, while 3 and 5 span 2 with a count of 2 and give null.
        return bySerial.Keys.Last() - bySerial.Keys.First() == bySerial.Count - 1 ? [.. bySerial.Values] : null;
    }

    private RunClientAction_ResultType Replay(List<ActionItem> p_ActionItem_List, RunClientActionResultInfo p_Result)
    {
        foreach (ActionItem action in p_ActionItem_List)
        {
            // With 10 applied last, a list from 9 to 12 starts at 11. If all are skipped, the
            // result is still Success and no serial number is entered in it.
            if (action.serialNumber <= lastActionSerialNumber) continue;
            action.Contract(playerData);
            // Set before the checks, so after a failure it names the action that stopped the run,
            // while lastSuccessSerialNumber still names the last one that succeeded.
            p_Result.currentSerialNumber = action.serialNumber;
            if (p_Result.startedSerialNumber == -1) p_Result.startedSerialNumber = action.serialNumber;

            // An action runs only under the table version it was made with. On a mismatch it is
            // not executed, and the result names the version needed.
            if (action.tableVersion != playerData.tableVersion)
            {
                p_Result.neededTableVersion = action.tableVersion;
                return RunClientAction_ResultType.TableVersion_Mismatch;
            }
            // Time may stand still between two actions but not run backwards.
            if (lastActionRun_UtcTime > action.actionDateTime)
            {
                p_Result.runErrorActionType = action.ActionTypeName;
                p_Result.runErrorActionMessage = FormattableString.Invariant(
                    $"diff:{(lastActionRun_UtcTime - action.actionDateTime).TotalSeconds}, lastActionRun_Name:{lastActionRun_Name},  lastActionRun_UtcTime:{lastActionRun_UtcTime}, p_ActionItem_List[i].actionDateTime:{action.actionDateTime}");
                return RunClientAction_ResultType.CriticalError_Action_Time;
            }

            action.Execute();
            if (action.actionResultType != ActionResultType.Success)
            {
                RulesLog.Error($"액션 실행 에러 {action.serialNumber}.{action.ActionTypeName}");
                p_Result.runErrorActionType = action.ActionTypeName;
                p_Result.actionResultType = action.actionResultType;
                return RunClientAction_ResultType.CriticalError_Action_Run;
            }
            p_Result.lastSuccessSerialNumber = action.serialNumber;
        }
        return RunClientAction_ResultType.Success;
    }
}
