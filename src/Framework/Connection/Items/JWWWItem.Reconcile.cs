/*
 * Decides whether a decoded game server answer is accepted, and brings the client into step with
 * it. Find_Refusal is the way in: a result other than SUCCESS goes to Explain, which sorts it into
 * a Refusal, while SUCCESS sets the clock, drops confirmed actions and lets Apply replay the
 * server's own. Null means accepted; a Refusal tells CR_Judge whether the request may be tried
 * again or a fatal error is shown. The steps share the serial numbers kept in _client and the
 * player's action list, so their order matters.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed partial class JWWWItem
    {
        private const string TimeGap = Str_System_TimeGapPleaseCheckTime;

        /// <summary>Why an answer is not accepted. What can be asked again is, without a word.</summary>
        private sealed record Refusal(bool isRetryable, string messageId = Str_System_Server_Error_Data, string note = "", float life = 60);

        /// <summary>
        /// Works step by step without undoing anything: when Apply refuses, the clock is already
        /// set and confirmed actions are already dropped.
        /// </summary>
        private Refusal? Find_Refusal(CommonResponse p_Response)
        {
            RulesLog.Info($"{JWWWLogPrefix}Decode_GameServerResult Start!");
            if (p_Response.gameServerResult != GameServerResult.SUCCESS) return Explain(p_Response);
            bool isForced = Has(OptionType.Reset_ServerTime);
            // The clock comes first, so that an answer whose time is not accepted is refused
            // before any action is dropped or replayed. That refusal is final and shows the time
            // gap message.
            if (!JTimer.Set_UtcFromServer(p_Response.serverTime, out string clockError, p_Response.serverTimeAddFakeMins, isForced))
            {
                errorMessage = $"Time Error : {p_Response.gameServerResult} BUT, {clockError}";
                return new(false, TimeGap);
            }

            Drop_Confirmed(p_Response.actionResponseInfo.runClientActionResultInfo);
            RulesLog.Info($"{JWWWLogPrefix} JWWW SerialNumber {commonRequest.serialNumber} (LogIn SerialNumber {_client.LogInSerialNumber})");
            // Apply is skipped while LogInSerialNumber is -1 and for the log-in request itself.
            // With a log-in number of 5, request 5 passes here, request 6 is applied, and request
            // 4 reaches Apply only to be refused there as too old.
            if (_client.LogInSerialNumber != -1 && commonRequest.serialNumber != _client.LogInSerialNumber && Apply(p_Response) is { } refusal)
                return refusal;
            JLocalNotification.Set_OnTimeReward(p_Response.onTimeRewardInfo_List);
            JTimer.Set_ServerCloseTime(p_Response.serverCloseTime);
            return null;
        }

        /// <summary>
        /// Leaves the details in errorMessage for the log and picks the Refusal by result alone.
        /// Results that CR_Judge handles in branches of its own, such as ERROR_TableVersion, do not
        /// get this far.
        /// </summary>
        private Refusal Explain(CommonResponse p_Response)
        {
            errorMessage = $"GameServer Error : {p_Response.gameServerResult} : {p_Response.serverMessage_Error}";
            switch (p_Response.gameServerResult)
            {
                case GameServerResult.ERROR_Time or GameServerResult.ERROR_DeviceTime or GameServerResult.ERROR_UtcOffset:
                    return new(false, TimeGap);
                case GameServerResult.ERROR_Session:
                    return new(false, Str_System_Server_Error_Concurrent, life: 0);
                case GameServerResult.ERROR_ClientAction or GameServerResult.ERROR_PlayerDataMismatch:
                    // The pattern only decides whether the extra line is logged; the refusal below
                    // is the same either way.
                    if (p_Response.actionResponseInfo is
                        {
                            playerDataXmlString_FromServer.Length: > 0,
                            runClientActionResultInfo:
                            {
                                isClientActionRun_InServer: true,
                                resultType: RunClientAction_ResultType.CriticalError_PlayerDataStringCompareError,
                            },
                        }) RulesLog.Error(" [ Error ] Compare에러가 발생하여, DB에 저장된 playerXmlData가 서버로부터 배달되었습니다.");
                    return new(false, note: "(ERROR_Action)");
                // Whatever is not named above may be tried again. ERROR_DB comes this way too, and
                // CR_CheckRetry later looks at it to choose its question.
                default:
                    return new(true);
            }
        }

        /// <summary>
        /// Forgets what the server has confirmed: the saved request first, then the actions in the
        /// player's data. It does nothing unless the server ran the actions with success, so
        /// unconfirmed ones stay.
        /// </summary>
        private void Drop_Confirmed(RunClientActionResultInfo? p_Result)
        {
            if (p_Result is not { isClientActionRun_InServer: true, resultType: RunClientAction_ResultType.Success }) return;
            // What a later request has saved is more than what this one brought.
            if (commonRequest.serialNumber >= _client.SavedSerialNumber) Delete_CommonRequestXmlString_In_PersistentDataPath();
            // The saved request can be deleted without a player, but the action list below exists
            // only with loaded player data.
            if (!IsLogInDone || JPlayerDataManager.IsNull) return;
            _client.LastSendedClientActionSerailNumber = p_Result.lastSuccessSerialNumber;
            JPlayerDataManager.MyPlayerData.SubPlayerData_Action.Remove_ActionItem_byActionSerialNumber(p_Result.lastSuccessSerialNumber);
            RulesLog.Info($"{JWWWLogPrefix} 서버에서 {p_Result.lastSuccessSerialNumber}번 액션까지 처리되어 클라이언트에서도 삭제합니다.");
        }

        /// <summary>Plays what the server did.</summary>
        private Refusal? Apply(CommonResponse p_Response)
        {
            // Equal numbers cannot occur here, since Find_Refusal keeps the log-in request out.
            // With a log-in number of 7, request 6 is refused and request 8 goes on.
            if (commonRequest.serialNumber < _client.LogInSerialNumber)
            {
                errorMessage = $"The answer is older than the log-in. {commonRequest.serialNumber} < {_client.LogInSerialNumber}";
                RulesLog.Error("!");
                return new(true);
            }

            List<ActionItem> made = p_Response.actionResponseInfo.serverActionItemList;
            // The empty list must be caught here, because Replay reads the first element without
            // asking.
            if (made.Count == 0) RulesLog.Info($"{JWWWLogPrefix} [CommonResponse] 서버로부터 액션이 전달되지 않았습니다.");
            else if (Replay(made) is { } refusal) return refusal;
            if (_client.Uid == p_Response.uid) return null;
            errorMessage = $"UID mismatch Error! JWWW.Instance.uid:{_client.Uid} != commonResponse.uid:{p_Response.uid}";
            return new(false);
        }

        /// <summary>
        /// Runs the server's actions on the player's data as a continuation of the client's own
        /// numbering. Null means that they all ran.
        /// </summary>
        private Refusal? Replay(List<ActionItem> p_Made)
        {
            const string prefix = JWWWLogPrefix + "<color=#ffbb33> ServerAction</color>";
            SubPlayerData_Action actions = JPlayerDataManager.MyPlayerData.SubPlayerData_Action;
            long first = p_Made[0].serialNumber;
            RulesLog.Info($"{prefix}이 {p_Made.Count}개 생성되어 전달되었음.");
            RulesLog.Info($"{prefix}의 첫번째 시리얼 넘버: {first}");
            // The server's actions must follow on without gap or overlap: after action 41 the
            // first must be 42. The test comes before anything is run, so a refusal here leaves
            // the player's data untouched.
            if (first != actions.lastActionSerialNumber + 1)
            {
                RulesLog.Error($"{prefix}의 첫번째 시리얼 넘버: {first} 와, 기존 액션의 마지막+1 넘버 :{actions.lastActionSerialNumber + 1} 가 다르다!");
                return new(true);
            }

            // Emptied before the run, so that after a failure nobody finds the results of an
            // earlier answer here.
            _client.LastServerActionItemResult_List = [];
            RunClientActionResultInfo result = actions.Run_ActionList(p_Made);
            if (result.resultType != RunClientAction_ResultType.Success)
            {
                errorMessage = $"JWWW : Server Action Run Fail!!! {result.resultType} {result.runErrorActionType}";
                return new(false);
            }
            // The list may hold results from before this run, so only the tail belongs to the
            // server's actions: of five results after two actions, the last two. They are copied
            // out before the list is cleared.
            _client.LastServerActionItemResult_List = [.. actions.actionItemResult_List.TakeLast(p_Made.Count)];
            actions.actionItemResult_List.Clear();
            RulesLog.Info($"{prefix}이 실행됨. lastActionSerialNumber : {actions.lastActionSerialNumber}");
            return null;
        }
    }
}
