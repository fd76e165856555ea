/*
 * Ties four requests used during play to their server pages: nickname, client error, withdrawal
 * and server time. The first and third keep the inherited options, and the other two start from
 * Query_Option. Their answers are not handled here but left to RequestExecutor and the caller's
 * callback.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed class RequestExecutor_ChangeNickname(
        ChangeNicknameRequest? p_Request = null, Action<ChangeNicknameResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<ChangeNicknameRequest, ChangeNicknameResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "ChangeNickname";
    }

    public sealed class RequestExecutor_ClientError(
        ClientErrorRequest? p_Request = null, Action<ClientErrorResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<ClientErrorRequest, ClientErrorResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "ClientError";

        /// <summary>
        /// An error report is sent with query options, so it does not travel like an ordinary game
        /// request.
        /// </summary>
        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option();
    }

    public sealed class RequestExecutor_Withdrawal(
        WithdrawalRequest? p_Request = null, Action<WithdrawalResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<WithdrawalRequest, WithdrawalResponse>(p_Request, p_Callback, p_Options)
    {
        /// <summary>
        /// No check of its own stands before this request, so asking the player whether he is sure
        /// is up to the caller.
        /// </summary>
        protected override string ServerPageName => "Withdrawal";
    }

    public sealed class RequestExecutor_GetServerTime(
        GetServerTimeRequest? p_Request = null, Action<GetServerTimeResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetServerTimeRequest, GetServerTimeResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetServerTime";

        /// <summary>
        /// Adds Reset_ServerTime to the query options. The other requests here leave it out, so a
        /// plain query does not ask for it.
        /// </summary>
        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option(OptionType.Reset_ServerTime, true);
    }
}
