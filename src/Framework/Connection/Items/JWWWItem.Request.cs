/*
 * Runs the attempts of one request and decides when to make another. CR_Request waits for the
 * exclusive channel, sends, and watches the call until it is done or its time is up; a finished
 * call goes on to CR_Response, a late one is dropped and repeated. CR_CheckRetry takes the
 * failures that may be repeated, with a pause and, later, a question to the player. Retry starts
 * CR_Request anew on the same item, so the counters and the age of the item carry over from
 * attempt to attempt.
 */
using System.Globalization;

namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed partial class JWWWItem
    {
        private const string WindowLabel = "JWWWITEM";

        /// <summary>One attempt. Each is more patient than the one before it.</summary>
        private IEnumerator<Wait> CR_Request()
        {
            // The age counts from the item's creation, time in the queue included, and is looked
            // at only when an attempt begins. One that begins after 261 seconds resets the game
            // instead of sending.
            if ((JTimer.Get_UTCNow() - _created).TotalSeconds > TimeLimit)
            {
                RulesLog.Info($"{JWWWLogPrefix}통신중, 시간이 너무 오래 지체되서 다시 로딩한다.");
                JPop.PopWaitingClose();
                JPop.PopLoadingClose();
                JKernel.ResetAll();
                yield break;
            }
            while (Has(OptionType.Use_Exclusive_Channel) && _client._exclusiveChannelOwner is { } owner && owner != this) yield return Wait.NextFrame;

            RulesLog.Info($"{JWWWLogPrefix} [ <color=lightblue>Request Start!</color> ] "
                + $"{_client.GetServerInfoResponse?.gameServerIndex} {RequestUrl}   (Serial#:{commonRequest.serialNumber})");
            _status = ItemStatus.COMMUNICATING;
            // Counts attempts, not repeats: it is 1 during the first.
            RetriedCount++;
            // No yield lies between the end of the wait above and this line, so no other sequence
            // gets a turn to take the channel first.
            Take_ExclusiveChannel();
            Send();
            // Here SUCCESS only means sent. The channel, the hold on actions and the queue must be
            // released now, since no response step will follow to do it.
            if (!Has(OptionType.Wait_Response))
            {
                RulesLog.Info($"{JWWWLogPrefix}WaitResponse를 하지 않고, 콜백도 실행하지 않는다.");
                SetFalse_ExclusiveChannelBusy();
                Remove_WaitingGameServerResponse_ForAction(_label);
                _status = ItemStatus.SUCCESS;
                _client.Pick_JWWWItem();
                yield break;
            }

            _status = ItemStatus.WAITING_RESPONSE;
            WebCall www = _www!;
            // Only timeouts lengthen the limit. With an option value of 20 the attempts wait 20,
            // 35 and then 50 seconds.
            double limit = Stage.Current.Time.Real + (int)_optionDic[OptionType.Limit_WaitTime] + 15 * RetriedByTimeOutCount;
            while (!www.IsDone && Stage.Current.Time.Real <= limit) yield return Wait.NextFrame;
            if (www.IsDone)
            {
                JPop.PopWindowClose(WindowLabel);
                // The item may have been unloaded while the call was under way; its answer is then
                // ignored.
                if (Status == ItemStatus.WAITING_RESPONSE) Start(CR_Response());
                yield break;
            }

            Clear_www();
            // Two timeouts are repeated at once; from the third on, CR_Ask_Delay comes before the
            // next attempt.
            if (++RetriedByTimeOutCount > 2)
            {
                RulesLog.Warning($"JWWW : 네트워크 상태가 좋지 않습니다. RetriedByTimeOutCount:{RetriedByTimeOutCount}");
                yield return Wait.For(CR_Ask_Delay(60, WindowLabel));
            }
            Retry(JWWWTryType.Retry_TimeOut);
        }

        private void Send()
        {
            _stopwatch.Restart();
            // Cleared so that CR_CheckRetry does not judge this attempt by the result of the one
            // before.
            commonResponse = null;
            Clear_www();
            if (!IsForGameServer)
            {
                // A download carries no form or headers, and CR_Request keeps its time limit.
                _www = WebCall.Get(RequestUrl, timeout: 0);
                return;
            }
            _form.Add(new("TryType", $"{_tryType}"));
            string number = Random.Shared.Next(1000, 30000).ToString(CultureInfo.InvariantCulture);
            List<KeyValuePair<string, string>> headers = [new("Hash", EnvelopeCode.Encode(number))];
            if (_client.ServerCookie.Length > 0) headers.Add(new("Cookie", _client.ServerCookie));
            _www = WebCall.Post(RequestUrl, _form, headers);
        }

        private void Retry(JWWWTryType p_TryType)
        {
            // An item unloaded during a pause or a question must not come back to life.
            if (Status == ItemStatus.UNLOADED) return;
            _tryType = p_TryType;
            // After a timeout the channel is still held. It is given back here, and the new
            // attempt has to wait for it like any other.
            SetFalse_ExclusiveChannelBusy();
            StartRequest();
        }

        /// <summary>The first two failures are tried again without a word; then the player decides, or time does.</summary>
        private IEnumerator<Wait> CR_CheckRetry()
        {
            _status = ItemStatus.WAITING_RETRY;
            string host = _www?.Error == null ? $"{serverHostName} | " : "";
            RulesLog.Error($"JWWW : [ {FileName} | {host}FAIL! (Retrid:{RetriedCount}) ] {errorMessage}");
            RulesLog.Info($"{JWWWLogPrefix} [  {FileName}  | <b>Retry!</b> ]");
            yield return Wait.RealSeconds(5);
            // When the player's own server has failed, repeating is no use, so the sequence ends
            // with a notice instead.
            if (GameSurroundings.Current.OwnServer is { Failure: not null } lost)
            {
                Show_ServerLost(lost);
                yield break;
            }
            // Timeouts count as attempts too: after two of them, the first failed answer already
            // leads to a question.
            if (RetriedCount > 2)
            {
                yield return Wait.For(commonResponse?.gameServerResult == GameServerResult.ERROR_DB && GameSurroundings.Current.OwnServer is { } own
                    ? CR_Ask_Room(own)
                    : CR_Ask(Str_System_Server_Error_Title, Str_System_Server_Error_Content, 30));
            }
            Retry(JWWWTryType.Retry_WWWFail);
        }
    }
}
