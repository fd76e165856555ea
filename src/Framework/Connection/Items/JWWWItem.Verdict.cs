/*
 * Turns a decoded answer into the game's next step. CR_Judge tests the results that concern the
 * whole server or client first, and only then calls Find_Refusal, which sets the clock and changes
 * player data. Each path ends in Finish, in another attempt, or in a notice that stops the
 * request. Several of the final paths delete the saved request before they show their notice.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed partial class JWWWItem
    {
        /// <summary>What the answer's result means for the game.</summary>
        private IEnumerator<Wait> CR_Judge(CommonResponse p_Response)
        {
            // Kept whatever the result, so it may also be an answer that is refused further down.
            _client.LastCommonResponse = p_Response;
            serverSpendTime = p_Response.stopwatchMilliseconds;
            GameServerResult result = p_Response.gameServerResult;
            if (result == GameServerResult.ERROR_TableMigration)
            {
                RulesLog.Error("Table Migration중 오류 발생!");
                yield return Wait.RealSeconds(10);
                Delete_CommonRequestXmlString_In_PersistentDataPath();
                Show_Restart(
                    JTableManager.Get_String(Str_System_ErrorMigrationTitle),
                    $"{JTableManager.Get_String(Str_System_ErrorMigrationMsg)}\nUID: <b><color=#ffaa99ff>{p_Response.uid}</color></b>");
            }
            else if (result == GameServerResult.ERROR_ClientVersion)
            {
                // An outdated client is tested before a closed server, so the closing notice has
                // to be shown here as well; the branch for closed servers is not reached.
                if (p_Response.serverStatus == ServerStatus.CLOSE)
                    JPop.PopWarning($"[ {JTableManager.Get_String(Str_System_SeverCheckMsgTitle)} ]\n\n{Get_ClosedText()}");
                RulesLog.Warning(p_Response.serverMessage_Error);
                Delete_CommonRequestXmlString_In_PersistentDataPath();
                JMarketPlatform.Show_UpdatePopup(false, JKernel.ResetAll);
            }
            else if (p_Response.serverStatus == ServerStatus.CLOSE)
            {
                // Unlike the branches around it, this one leaves the saved request in place, since
                // the closed server has not dealt with what it carries.
                IsStoppedOnServerClosed = true;
                yield return Wait.RealSeconds(5);
                RulesLog.Warning("JWWW : 서버점검 중 입니다.");
                Show_Restart(JTableManager.Get_String(Str_System_SeverCheckMsgTitle), Get_ClosedText());
            }
            else if (result == GameServerResult.ERROR_TableVersion)
            {
                // Reached only while the server is not closed, because a closed one is caught
                // above whatever its result.
                RulesLog.Warning("테이블 업데이트가 필요합니다.");
                Delete_CommonRequestXmlString_In_PersistentDataPath();
                Show_Restart(JTableManager.Get_String(Str_System_NewDataMsgTitle), JTableManager.Get_String(Str_System_NewDataMsg));
            }
            else if (result == GameServerResult.ERROR_Server)
            {
                RulesLog.Error("서버 초기화에 문제가 생겼습니다. 몇초뒤 다시 연결을 시도합니다.");
                // The pause grows with the attempts: one second after the first, two after the
                // second. Nobody is asked; what ends the repeats is the age limit in CR_Request.
                yield return Wait.RealSeconds(RetriedCount);
                Retry(_tryType);
            }
            else if (result == GameServerResult.ERROR_PlatformAuth)
            {
                RulesLog.Error("플랫폼 인증 실패. 20초뒤 다시 연결을 시도합니다.");
                // Also repeated without a question. At 20 seconds a round, the 260 seconds allowed
                // in CR_Request are used up after about thirteen rounds.
                yield return Wait.RealSeconds(20);
                Retry(_tryType);
            }
            else if (Find_Refusal(p_Response) is not { } refusal)
            {
                // By now Find_Refusal has replayed the server's actions, so the callbacks run by
                // Finish see the player's data with them applied.
                RulesLog.Info($"{JWWWLogPrefix}<color=lightblue> [ GameServer Success! ]</color> in {serverSpendTime} / {totalSpendTime:0} msec.");
                Finish();
            }
            else
            {
                RulesLog.Warning($"{JWWWLogPrefix}The game server answers {result}. {p_Response.serverMessage_Error}");
                if (JKernel.DebugMode) RulesLog.Error($" [ GameServer Error! ] {refusal} {errorMessage} {serverHostName}");
                // CR_CheckRetry keeps the saved request for the next attempt, while Show gives it
                // up.
                if (refusal.isRetryable) yield return Wait.For(CR_CheckRetry());
                else Show(refusal);
            }
        }

        private static string Get_ClosedText() =>
            JTableManager.Get_StringFormat(Str_System_SeverCheckMsg, ServerOpenDeviceTime.ToStringByCultureInfo());

        /// <summary>
        /// The end for a refusal that cannot be retried: the saved request is deleted before the
        /// error appears, so that it does not outlast its refusal.
        /// </summary>
        private static void Show(Refusal p_Refusal)
        {
            Delete_CommonRequestXmlString_In_PersistentDataPath();
            Show_FatalError(p_Refusal.messageId, p_Refusal.note, p_Refusal.life);
        }
    }
}
