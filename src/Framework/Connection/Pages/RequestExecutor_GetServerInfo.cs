/*
 * Asks the server about itself and keeps the answer on the shared JWWW client, where log-in and
 * purchases check IsServerInfoInitDone before they go out.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed class RequestExecutor_GetServerInfo(
        GetServerInfoRequest? p_Request, Action<GetServerInfoResponse>? p_Callback, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetServerInfoRequest, GetServerInfoResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetServerInfo";

        protected override Dictionary<OptionType, object> Default_Option_Dic => Start_Option();

        protected override void OnResponse(JWWWItem p_Item, GetServerInfoResponse p_Response)
        {
            Instance.IsServerInfoInitDone = true;
            Instance.GetServerInfoResponse = p_Response;
            // The table version is read from the common part of the answer, not from
            // GetServerInfoResponse, so commonResponse must be there.
            Instance.ServerTableVersion = p_Item.commonResponse!.tableVersion;
            RulesLog.Info($"{JWWWLogPrefix} Got Table Version from Server : {Instance.ServerTableVersion}");
        }
    }
}
