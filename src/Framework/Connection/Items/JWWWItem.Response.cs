/*
 * Takes a finished call apart and checks it before anything relies on it. CR_Response sends
 * transport errors to a retry or a restart, plain downloads to Take_Download, and game server
 * answers through the decoding methods to CR_Judge. Those methods report by text: an empty string
 * means that all is well, anything else ends up in errorMessage. On the way they fill
 * commonResponse and downloadedObject. Finish closes a request whose answer has been taken: it
 * lets the queue go on, runs the callbacks and unloads the item.
 */
using System.Diagnostics;
using System.Globalization;

namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed partial class JWWWItem
    {
        private IEnumerator<Wait> CR_Response()
        {
            _stopwatch.Stop();
            _status = ItemStatus.PROCESSING_RESPONSE;
            // The channel is needed only for the exchange itself, so others may send while this
            // answer is being processed.
            SetFalse_ExclusiveChannelBusy();
            if (_www!.Error is { } error)
            {
                errorMessage = $"WWW ERROR : {RequestUrl} {error} \n";
                // An error such as "HTTP/1.1 503 Service Unavailable" counts as a server that is
                // down, which leads to a restart; other errors are tried again.
                bool isDown = error.StartsWith("HTTP/", StringComparison.Ordinal) && error.Contains(" 503 ", StringComparison.Ordinal);
                yield return Wait.For(isDown ? CR_ServerDown() : CR_CheckRetry());
                yield break;
            }

            // Deliveries and mere questions, which the guild's talk asks all the time, leave the server's own actions as due as before.
            if (Has(OptionType.Request_ServerAction)) LastResponseRealtime = Stage.Current.Time.Real;
            totalSpendTime = _stopwatch.Elapsed.TotalMilliseconds;
            RulesLog.Info($"{JWWWLogPrefix}Response Get Success! {_www.Text.Length}");
            if (!IsForGameServer)
            {
                Take_Download(_www);
                Finish();
                yield break;
            }
            // Decoding succeeds only after commonResponse has been set, so CR_Judge gets a real
            // one.
            yield return Wait.For(Decode_GameServerProtocol(_www) ? CR_Judge(commonResponse!) : CR_CheckRetry());
        }

        private static IEnumerator<Wait> CR_ServerDown()
        {
            IsStoppedOnServerClosed = true;
            yield return Wait.RealSeconds(5);
            RulesLog.Warning("JWWW : 서버다운 중 입니다.");
            Show_Restart(JTableManager.Get_String(Str_System_Server_Error_Title), JTableManager.Get_String(Str_System_Server_Error_Content), 60);
        }

        private void Take_Download(WebCall p_www)
        {
            // An expected size of 0 turns the check off. With 1200 expected and 1199 received,
            // errorMessage is set and downloadedObject is not.
            int expected = (int)_optionDic[OptionType.CHECK_BYTES];
            errorMessage = expected == 0 || expected == p_www.Bytes.Length ? "" : "ERROR : Bytes is different!";
            if (errorMessage.Length > 0) return;
            downloadedObject = itemType == ItemType.STRING ? p_www.Text : Sprite.Read(FileName, p_www.Bytes.Span);
        }

        /// <summary>
        /// The order matters: Decode_TResponse accepts only an item with status SUCCESS, so the
        /// status is set before the callbacks run, and Unload, which replaces it with UNLOADED,
        /// comes last.
        /// </summary>
        private void Finish()
        {
            Clear_www();
            _status = ItemStatus.SUCCESS;
            RulesLog.Info($"{JWWWLogPrefix}<color=lightblue> [  {FileName} | <b>finish!</b> ] </color>{serverHostName}");
            _client.Pick_JWWWItem();
            Remove_WaitingGameServerResponse_ForAction(_label);
            // The copy lets a callback add to the list without breaking the loop; one added that
            // way is not run by it.
            foreach (JWWWCallback callback in wwwCallback_List.ToArray()) callback.Run(this);
            Unload();
        }

        private bool Decode_GameServerProtocol(WebCall p_www)
        {
            errorMessage = Find_ProtocolError(p_www);
            return errorMessage.Length == 0;
        }

        /// <summary>Empty when the answer is whole and belongs to this request.</summary>
        private string Find_ProtocolError(WebCall p_www)
        {
            foreach (string name in (string[])["HASH", "COMMONRESPONSE", "HOSTNAME"])
                if (p_www.Header(name) == null) return $"Header Error : !www.responseHeaders.ContainsKey({name})";

            string text = p_www.Text;
            // The header tells how many characters of the text belong to the CommonResponse.
            // NumberStyles.None takes digits only, so the length cannot be negative, and a value
            // that does not parse leaves 0.
            int.TryParse(EnvelopeCode.Decode(p_www.Header("COMMONRESPONSE")!), NumberStyles.None, CultureInfo.InvariantCulture, out int length);
            // A length beyond the text would make the slice throw, so it is turned into the decode
            // error below: 500 announced with 300 received fails this way.
            string xml = length <= text.Length ? EnvelopeCode.Decode(text[..length]) : "";
            if (xml.Length == 0) return $"CommonResponse string decode error! length:{length}";
            Log_Step("CommonResponse", $" decoded length : {xml.Length}");
            if (XmlUtil.Deserialize<CommonResponse>(xml, out string error) is not { } response || error.Length > 0)
                return $"Response string decode error! {error}";
            // Set before the remaining checks, so CR_CheckRetry can read its result even when one
            // of them fails.
            commonResponse = response;
            foreach (string line in response.debug_List) RulesLog.Info($"{JWWWLogPrefix}<color=#003377>Server</color> {line}");

            serverHostName = p_www.Header("HOSTNAME")!;
            if (serverHostName.Length == 0) return "serverHostName is NullOrEmpty";
            string hash = p_www.Header("HASH")!;
            // This hash is built from the announced length, not from the text.
            if (hash != EnvelopeCode.Hash(length)) return $"Hash Header Error : {hash}";
            // The server repeats the hash of the request it answers; a different one means that
            // the answer belongs to another request.
            if (response.commonRequestHash != _commonRequestHash)
                return $"CommonRequestHash Error : {response.commonRequestHash}!={_commonRequestHash}";
            // Only an answer that passed the checks above may replace the cookie, which Send adds
            // to later requests.
            if (p_www.Header("Set-Cookie") is { } cookie)
            {
                RulesLog.Info($"{JWWWLogPrefix} [ {FileName} | Cookie ]");
                _client.ServerCookie = cookie;
            }
            JMarketPlatform.marketUrl = response.marketUrl;
            JMarketPlatform.newestClientVersion = response.newestClientVersion;
            // The rest of the text is the page's own record. With a length of 900 in a text of
            // 2500, the last 1600 characters go there, trimmed.
            return Find_BodyError(text[length..].Trim(), response);
        }

        /// <summary>
        /// An answer without a body is valid and leaves downloadedObject as an empty string.
        /// </summary>
        private string Find_BodyError(string p_Body, CommonResponse p_Response)
        {
            downloadedObject = "";
            if (p_Body.Length > 0)
            {
                long start = Stopwatch.GetTimestamp();
                // The key depends on the session and on this request's serial number, so a body
                // made for another request is not decoded with the same values.
                string xml = EnvelopeCode.Decode_Body(p_Body, _client.ServerClientSessionKeyHash, commonRequest.serialNumber);
                if (xml.Length == 0) return "T response string decode error!";
                Log_Step("TResponse", $" length {xml.Length} decoded in {Get_Milliseconds(start)} ms");
                // Computed from the trimmed body's length; downloadedObject receives the record
                // only after this has matched.
                if (p_Response.hash != EnvelopeCode.Hash(p_Body.Length)) return $"JWWW : [ Error | {FileName} ]  CommonResponse Error ";
                downloadedObject = xml;
            }
            Log_Step("CommonResponse", "Done!");
            return "";
        }
    }
}
