/*
 * Brings the server's player up to date with the actions in a request and decides the result of
 * the exchange. Run executes them on the copy in memory. After a success Compare checks that copy
 * against the client's, if one came along; after a failure Keep_Successful rebuilds the stored
 * state from the actions that worked.
 */
namespace ROzuredura.Server;

/// <summary>Runs the actions that a client brought on the server's copy of its player.</summary>
internal static class Replay
{
    public static GameServerResult Run(Session p_Session, string p_Envelope, ActionResponseInfo o_Info)
    {
        List<ActionItem> actions = p_Session.Request.actionRequestInfo.actionItemList;
        // Checked before the first action runs, so a refusal leaves the player untouched.
        if (PlayerClock.Is_Ahead(p_Session, actions)) return GameServerResult.ERROR_Time;
        SubPlayerData_Action books = p_Session.PlayerData.SubPlayerData_Action;
        RunClientActionResultInfo result = books.Run_ClientActionList(actions, p_Session.World.Options.IsForDevelopers);
        o_Info.runClientActionResultInfo = result;
        switch (result.resultType)
        {
            // Has to stay apart from Success, which reads the last element of the list.
            case RunClientAction_ResultType.Action_Count_is_Zero:
                return GameServerResult.SUCCESS;
            case RunClientAction_ResultType.Success:
                // Actions that were run before are done as well.
                result.lastSuccessSerialNumber = actions[^1].serialNumber;
                // Emptied before Compare turns the state into XML.
                books.actionItemResult_List.Clear();
                return Compare(p_Session, o_Info);
            default:
                // Both kinds of error keep the actions up to the last good one; only the code sent
                // back differs.
                Keep_Successful(p_Session, p_Envelope, result.lastSuccessSerialNumber);
                return result.resultType == RunClientAction_ResultType.TableVersion_Mismatch
                    ? GameServerResult.ERROR_TableVersion
                    : GameServerResult.ERROR_ClientAction;
        }
    }

    /// <summary>An action that fails may leave things half done. So the last stored state gets the ones before it once more.</summary>
    private static void Keep_Successful(Session p_Session, string p_Envelope, long p_LastSerialNumber)
    {
        PlayerStore players = p_Session.World.Players;
        // Must come before Load, which would otherwise return the half-changed copy from memory.
        // It also cancels a pending save of that copy.
        players.Forget(p_Session.Account.Uid);
        // The request's own action objects have already been through a run, so fresh ones are read
        // from the envelope. With serial numbers 5, 6 and 7 and a last success of 6, 5 and 6
        // remain.
        List<ActionItem> actions = XmlUtil.Deserialize<CommonRequest>(p_Envelope, out _)!.actionRequestInfo.actionItemList.FindAll(
            action => action.serialNumber <= p_LastSerialNumber);
        // Nothing succeeded: the stored state already is the right one.
        if (actions.Count == 0) return;
        PlayerData playerData = players.Load(p_Session.Account.Uid)!;
        playerData.SubPlayerData_Action.Run_ActionList(actions);
        players.Save(playerData);
        // The next Load reads the saved state anew. The session still holds the abandoned copy,
        // which must not be saved after this.
        players.Forget(p_Session.Account.Uid);
    }

    /// <summary>Clients of testers send their own copy along.</summary>
    private static GameServerResult Compare(Session p_Session, ActionResponseInfo o_Info)
    {
        // Without a copy from the client there is nothing to compare.
        if (p_Session.Request.actionRequestInfo.playerData_for_Test is not { } theirs) return GameServerResult.SUCCESS;
        string ours = p_Session.PlayerData.Create_PlayerDataXmlString();
        if (theirs.Create_PlayerDataXmlString() == ours) return GameServerResult.SUCCESS;
        // Replaces the Success that Run has put into the same object, and the server's state goes
        // along with it.
        o_Info.runClientActionResultInfo!.resultType = RunClientAction_ResultType.CriticalError_PlayerDataStringCompareError;
        o_Info.playerDataXmlString_FromServer = ours;
        return GameServerResult.ERROR_PlayerDataMismatch;
    }
}
