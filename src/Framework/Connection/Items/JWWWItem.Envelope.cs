/*
 * Builds the form fields that a request posts: the envelope, its hash and the body. Build fills
 * commonRequest, chooses the actions to send, encodes the body, and then serializes and encodes
 * the whole. The order matters, since the body's hash and the actions must be in commonRequest
 * before it is serialized. On request the envelope is also saved on the device, where
 * Choose_Actions can find its actions again.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed partial class JWWWItem
    {
        private const int MostDeviceLetters = 40;

        private string _commonRequestHash = "";

        /// <summary>False when the envelope cannot be written: then the actions saved before stay where they are.</summary>
        private bool Build(string p_RequestString)
        {
            // Takes a serial number even if a later step fails, so the numbers that are sent can
            // have gaps.
            Fill_CommonRequest();
            ActionRequestInfo actions = commonRequest.actionRequestInfo;
            if (Has(OptionType.Send_ClientAction)) actions.actionItemList = Choose_Actions();
            // Applies in the editor with the simulation setting on. A failed comparison ends the
            // request before anything is encoded or saved.
            if (Has(OptionType.Compare_Action_Before_Send) && Stage.Current.App.IsEditor && ROzureduraConfig.Instance.simulateActionBeforeSendOnEditor
                && !JPlayerDataManager.Compare_Action()) return false;
            // The player data is needed just for the serialization below. The reference is cleared
            // right after it, so the request object does not hold on to the data.
            if (IsLogInDone && Has(OptionType.Send_PlayerData_inMobile)) actions.playerData_for_Test = JPlayerDataManager.MyPlayerData;
            actions.requestServerAction = Has(OptionType.Request_ServerAction);
            if (!actions.requestServerAction) RulesLog.Info($"{JWWWLogPrefix} 서버 액션을 요청하지 않음.");

            string body = "";
            // An empty request string is allowed: no body hash is set here and the Request field
            // is posted empty. An empty result of Encode_Body for a text that was not empty is a
            // failure instead.
            if (p_RequestString.Length > 0)
            {
                long start = Stopwatch.GetTimestamp();
                // The session key hash and the serial number go into the encoding, and
                // Fill_CommonRequest has put the same two values into the envelope.
                body = EnvelopeCode.Encode_Body(p_RequestString, _client.ServerClientSessionKeyHash, commonRequest.serialNumber);
                commonRequest.hash = EnvelopeCode.Hash(body);
                Log_Step("TRequest", $" Length : {body.Length}b/{p_RequestString.Length}b encoded in {Get_Milliseconds(start)} ms");
                if (body.Length == 0) return false;
            }

            long serializeStart = Stopwatch.GetTimestamp();
            string xml = XmlUtil.Serialize(commonRequest, out string error);
            Log_Step("CommonRequest", $" serialize in : {Get_Milliseconds(serializeStart)} ms");
            actions.playerData_for_Test = null;
            if (error.Length > 0) RulesLog.Error($"WWWITEM : {error}");
            long encodeStart = Stopwatch.GetTimestamp();
            string envelope = xml.Length == 0 ? "" : EnvelopeCode.Encode(xml);
            Log_Step("CommonRequest", $" encoded in : {Get_Milliseconds(encodeStart)} ms");
            // Must stay ahead of the save below, or an envelope that failed would overwrite the
            // last good one on the device.
            if (error.Length > 0 || envelope.Length == 0) return false;

            if (Has(OptionType.Save_CommonRequest))
            {
                Save_CommonRequestXmlString_To_PersistentDataPath(envelope);
                _client.SavedSerialNumber = commonRequest.serialNumber;
            }
            // Taken from the plain XML, not from the encoded envelope, so it matches the text that
            // comes out after decoding.
            _commonRequestHash = EnvelopeCode.Hash(xml);
            _form.Add(new("CommonRequest", envelope));
            _form.Add(new("CommonRequestHash", _commonRequestHash));
            _form.Add(new("Request", body));
            return true;
        }

        /// <summary>
        /// Copies the state of the client, the device, the configuration and the market platform
        /// into commonRequest. It runs first in Build, which needs the serial number for the body.
        /// </summary>
        private void Fill_CommonRequest()
        {
            App app = Stage.Current.App;
            GameSurroundings device = GameSurroundings.Current;
            ROzureduraConfig config = ROzureduraConfig.Instance;
            JMarketPlatform market = JMarketPlatform.Instance;
            CommonRequest request = commonRequest;
            request.uid = _client.Uid;
            request.uidPasswordHash = _client.UidPasswordHash;
            request.clientSessionKey = _client.ClientSessionKey;
            request.serverClientSessionKeyHash = _client.ServerClientSessionKeyHash;
            request.mode = app.IsEditor ? CommonRequest.Mode.EDITOR : CommonRequest.Mode.MOBILE;
            request.osInfo = RuntimeInformation.OSDescription;
            request.deviceUID = EncodeUtil.Hash(app.DeviceName);
            request.deviceModel = app.DeviceModel.Cut(MostDeviceLetters);
            request.deviceType = "Desktop";
            request.deviceName = app.DeviceName.Cut(MostDeviceLetters);
            request.clientVersion = config.clientVersion;
            request.tableVersion = _client.ServerTableVersion;
            request.language = app.SystemLanguage;
            request.userlanguage = ROzureduraConfig.Language;
            request.clientTime = JTimer.Get_UTCNow();
            request.deviceUtcNow = device.DeviceUtcNow;
            request.deviceLocalNow = device.DeviceLocalNow;
            // This request gets the number as it was before counting up: at 7 it sends 7 and
            // leaves 8 for the next.
            request.serialNumber = _client.RequestSerialNumber++;
            request.isUseLocalTable = config.UseLocalTable;
            request.authPlatformType = market.authPlatformType;
            request.enableRedisCache = config.enableRedisCache;
            request.ignoreServerClose = config.ignoreServerClose;
            // Index 0 is sent as long as there is no server info response.
            request.gameServerIndex = _client.GetServerInfoResponse?.gameServerIndex ?? 0;
            request.countryCode = market.countryCode;
            request.serverCode = _client.PhysicalServerCode;
            request.dozaAuthRequest = new()
            {
                dozaPlayerId = market.dozaPlayerId,
                dozaDid = market.dozaDid,
                dozaToken = market.dozaPlayerToken,
                dozaProviderId = market.dozaProviderId,
                dozaGooglePlayerIdAuthCode = market.dozaGooglePlayerIdAuthCode,
                dozaServerZone = market.dozaServerZoneType,
            };
            if (JMarketPlatform.AdvertisingIdEnabled) request.advertisingId = JMarketPlatform.AdvertisingId;
            if (JKernel.DebugMode) request.test = market.TestString;
        }

        /// <summary>
        /// Picks the actions for the envelope: those saved on the device, the queue in the player
        /// data, or both joined.
        /// </summary>
        private List<ActionItem> Choose_Actions()
        {
            // Without a uid stored at the start of the client, the file is not read at all. An
            // unreadable or missing file gives an empty list.
            List<ActionItem> saved = _client.IsSavedUid_InPlayerPrefs_OnGameInit ? Load_CommonRequestXmlString_From_PersistentDataPath() ?? [] : [];
            // The table version of the first action speaks for the whole list. Actions of another
            // version are left out of this request, but the file is not deleted here.
            if (saved.Count == 0 || saved[0].tableVersion != _client.ServerTableVersion)
            {
                RulesLog.Info($"{JWWWLogPrefix}액션 다시보내기 : 이전에 저장되었던 액션이 없거나, 테이블 버젼이 맞지 않아 보내지 않습니다.");
                saved = [];
            }
            // Before log-in the queue is left alone, and the saved actions are sent by themselves.
            List<ActionItem> actions = IsLogInDone ? Join_Queue(saved) : saved;
            RulesLog.Info(JWWWLogPrefix + (actions.Count == 0
                ? "보낼 액션이 없습니다."
                : $"총 {actions.Count}개의 액션을 보냅니다. {actions[0].serialNumber}~{actions[^1].serialNumber}"));
            return actions;
        }

        /// <summary>Saved actions go first when the queue continues them without a gap; else the queue goes alone.</summary>
        private static List<ActionItem> Join_Queue(List<ActionItem> p_Saved)
        {
            // This is the live list of the player data. When it goes alone it is copied, so that
            // later changes to the queue do not alter the envelope's list.
            List<ActionItem> queue = JPlayerDataManager.MyPlayerData.SubPlayerData_Action.actionItemResult_List;
            if (queue.Count == 0) return p_Saved;
            // With 5 to 7 saved, a queue that starts at 8 fits. One that starts at 7 or 9 does
            // not, and the saved actions are left out.
            if (p_Saved.Count == 0 || queue[0].serialNumber != p_Saved[^1].serialNumber + 1) return [.. queue];
            foreach (ActionItem action in queue)
            {
                // Joining ends at the first gap: 5 to 7 saved and a queue of 8, 9, 11 gives 5 to
                // 9, and 11 is not part of this envelope.
                if (action.serialNumber != p_Saved[^1].serialNumber + 1) break;
                p_Saved.Add(action);
            }
            return p_Saved;
        }

        /// <summary>
        /// Expects a value from Stopwatch.GetTimestamp, which counts in ticks of the Stopwatch and
        /// not in milliseconds.
        /// </summary>
        private static double Get_Milliseconds(long p_Start) => Stopwatch.GetElapsedTime(p_Start).TotalMilliseconds;

        private void Log_Step(string p_What, string p_Text) => RulesLog.Info($"{JWWWLogPrefix} [ {p_What} ] {p_Text}");
    }
}
