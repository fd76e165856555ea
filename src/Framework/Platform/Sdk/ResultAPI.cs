namespace ROzuredura;

/// <summary>How an operation of the platform ended. Either of its two codes is enough for a success.</summary>
public sealed partial class ResultAPI
{
    public ErrorCode errorCode;
    public Code code;
    public string errorMessage = "SUCCESS";
    public string message = "SUCCESS";
    public long latencyMs;

    public enum ErrorCode
    {
        SUCCESS = 0,
        NOT_OWNED = 10,
        ITEM_DELIVERY_DELAYED = 11,
        AUTHORIZED = 20,
        INVALID_PARAM = -1,
        NOT_SUPPORTED = -2,
        IN_PROGRESS = -3,
        TIMEOUT = -4,
        NETWORK = -5,
        CANCELED = -6,
        NEED_INITIALIZE = -7,
        RESPONSE_FAIL = -8,
        INVALID_SESSION = -9,
        NEED_RESTORE = -10,
        CONFLICT_PLAYER = -11,
        BLACKLIST = -12,
        DEVELOPER_ERROR = -13,
        DUPLICATED_PROMOTION_CODE = -14,
        PLAYER_CHANGE = -15,
        UNKNOWN = -99,
    }

    public ResultAPI() { }

    public ResultAPI(ErrorCode p_ErrorCode, string p_ErrorMessage) => (errorCode, errorMessage) = (p_ErrorCode, p_ErrorMessage);

    public ResultAPI(int p_ErrorCode, string p_ErrorMessage) : this(To_ErrorCode(p_ErrorCode), p_ErrorMessage) { }

    /// <summary>Read from the "resultAPI" of a reply. Without one nobody knows whether it went well, so it did not.</summary>
    public ResultAPI(DozaReply p_Result)
    {
        if (!p_Result.Exists)
        {
            (errorCode, code, errorMessage) = (ErrorCode.RESPONSE_FAIL, Code.CommonUnknown, "The reply has no result.");
            return;
        }
        errorCode = To_ErrorCode(p_Result.Int("errorCode"));
        code = (Code)p_Result.Int("code");
        if (!Enum.IsDefined(code)) code = Code.CommonUnknown;
        errorMessage = p_Result.Text("errorMessage", errorMessage);
        message = p_Result.Text("message", message);
        latencyMs = p_Result.Long("latencyMs");
    }

    public bool isSuccess() => errorCode >= 0 || code >= 0;

    /// <summary>The player has read why he can't go on, and the game has to end.</summary>
    public bool needExit() => $"{code}".EndsWith("_DoExit", StringComparison.Ordinal);

    public override string ToString() =>
        $"ResultAPI {{ errorCode = {errorCode}, Code = {code}, msg = {errorMessage}{(latencyMs == 0 ? "" : $", latencyMs = {latencyMs}")} }}\n";

    private static ErrorCode To_ErrorCode(int p_Value) => Enum.IsDefined((ErrorCode)p_Value) ? (ErrorCode)p_Value : ErrorCode.UNKNOWN;
}
