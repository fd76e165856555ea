/*
 * Carries small exchanges such as a refresh, the server time, error reports, a nickname change and
 * an account withdrawal; the types without fields only name their exchange, and the time itself
 * has its place in CommonResponse.serverTime.
 */
namespace ROzuredura;

/// <summary>Its whole effect travels in the envelope.</summary>
public sealed class RefreshActionRequest;

public sealed class RefreshActionResponse;

public sealed class GetServerTimeRequest;

public sealed class GetServerTimeResponse;

public sealed class ClientErrorRequest
{
    public string type = "";
    public string text = "";
    public string stackTrace = "";
    public long playerUid;
    public DateTime logDateTime;
}

public sealed class ClientErrorResponse;

public sealed class ChangeNicknameRequest
{
    public string tryNickname = "";
}

public sealed class ChangeNicknameResponse
{
    /// <summary>
    /// None is the zero value, so an answer nobody filled in does not pass for Success.
    /// </summary>
    public enum Result { None, Success, Fail_AlreadyExist, Fail_AnotherReason, Error }

    public Result result;
    public string newName = "";
}

public sealed class WithdrawalRequest
{
    public enum ActionType { SetTrue, SetFalse, Check }

    public ActionType actionType;
    public long playerUid;
}

public sealed class WithdrawalResponse
{
    public enum ResultType { None, Success, Fail, Error }

    public ResultType resultType;
    public bool isWithdrawal;
    /// <summary>
    /// Stays at DateTime.MinValue until set, so isWithdrawal has to be read first.
    /// </summary>
    public DateTime withdrawalDateTime;
}
