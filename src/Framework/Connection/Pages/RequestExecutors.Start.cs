/*
 * Ties the requests for tables and accounts to their server pages. All three take their default
 * options from Start_Option, as RequestExecutor_GetServerInfo does, and so differ from the queries
 * and from requests with inherited options. The two account requests also set a wait limit.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed class RequestExecutor_GetTable(
        GetTableRequest? p_Request = null, Action<GetTableResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetTableRequest, GetTableResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetTable";

        /// <summary>
        /// No extra pair here, so the tables keep whatever wait limit Start_Option brings.
        /// </summary>
        protected override Dictionary<OptionType, object> Default_Option_Dic => Start_Option();
    }

    public sealed class RequestExecutor_GlobalAccount(
        GlobalAccountRequest? p_Request = null, Action<GlobalAccountResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GlobalAccountRequest, GlobalAccountResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GlobalAccount";

        /// <summary>
        /// Puts Limit_WaitTime at 40 beside the start options, the same value that
        /// RequestExecutor_LogIn uses.
        /// </summary>
        protected override Dictionary<OptionType, object> Default_Option_Dic => Start_Option(OptionType.Limit_WaitTime, 40);
    }

    public sealed class RequestExecutor_LinkOldAccountToDoza(
        LinkOldAccountToDozaRequest? p_Request = null,
        Action<LinkOldAccountToDozaResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<LinkOldAccountToDozaRequest, LinkOldAccountToDozaResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "LinkOldAccountToDoza";

        /// <summary>
        /// Written out separately from GlobalAccount: a new limit for one does not change the
        /// other.
        /// </summary>
        protected override Dictionary<OptionType, object> Default_Option_Dic => Start_Option(OptionType.Limit_WaitTime, 40);
    }
}
