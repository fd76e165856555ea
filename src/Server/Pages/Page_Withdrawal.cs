/*
 * Reads, sets or clears the withdrawal time of the caller's account and reports the state that
 * results.
 */
namespace ROzuredura.Server;

/// <summary>A withdrawn account plays on until its session ends; the next log-in begins a new one.</summary>
internal sealed class Page_Withdrawal : Page<WithdrawalRequest, WithdrawalResponse>
{
    protected override WithdrawalResponse Answer(Session p_Session, WithdrawalRequest p_Request)
    {
        Account account = p_Session.Account;
        // The uid must be the session's own, so a request cannot mark somebody else's account.
        if (p_Request.playerUid != account.Uid) return new() { resultType = WithdrawalResponse.ResultType.Fail };
        if (p_Request.actionType != WithdrawalRequest.ActionType.Check)
        {
            // SetTrue stamps the current world time, also over an earlier one; an action type
            // other than SetTrue and Check clears it.
            account = account with { Withdrawn = p_Request.actionType == WithdrawalRequest.ActionType.SetTrue ? p_Session.World.UtcNow : null };
            p_Session.World.Accounts.Save(account);
        }
        // Without a withdrawal the date is only the default value; isWithdrawal tells.
        return new()
        {
            resultType = WithdrawalResponse.ResultType.Success, isWithdrawal = account.Withdrawn != null,
            withdrawalDateTime = account.Withdrawn ?? default
        };
    }
}
