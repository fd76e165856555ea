/*
 * Hands replies of the older sign-in to the listeners that wait for them. Open_Reply takes the
 * method name, listener and result out of a reply, and executeEngine picks by that name the
 * delegate type to cast to and the records to read. No method here sends a request.
 */
namespace ROzuredura;

/// <summary>The sign-in that came before <see cref="AuthV4"/>. This game asks it for nothing, but its replies are understood.</summary>
public static class Auth
{
    public enum LoginType { GUEST, ACCOUNT, SELECT, AUTO }

    public delegate void onAuthInitialize(ResultAPI p_Result, AuthInitResult p_AuthInitResult);

    public delegate void onAuthLogin(ResultAPI p_Result, LoginType p_LoginType, Account p_CurrentAccount, Account p_UsedAccount);

    public delegate void onAuthLogout(ResultAPI p_Result);

    public delegate void onAuthShowTerms(ResultAPI p_Result);

    public delegate void onAuthMaintenance(ResultAPI p_Result, AuthMaintenanceInfo p_AuthMaintenanceInfo);

    public delegate void onAuthAdultConfirm(ResultAPI p_Result);

    public delegate void onAuthRequestPermissionViewData(ResultAPI p_Result, PermissionViewData p_Data);

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        // Each name must stand with the delegate type its listener was made as, since a wrong cast
        // throws. A name not listed here is passed over without a call.
        switch (method)
        {
            case "initialize": ((onAuthInitialize)listener)(result, new(p_Reply.Record("authInitResult"))); break;
            // These three share one listener type, so their replies are read alike, with both the
            // current and the used account.
            case "login" or "showLoginSelection" or "bindLogin":
                ((onAuthLogin)listener)(
                    result, Get_LoginType(p_Reply.Text("loginType")), new(p_Reply.Record("currentAccount")), new(p_Reply.Record("usedAccount")));
                break;
            case "logout": ((onAuthLogout)listener)(result); break;
            case "showTerms": ((onAuthShowTerms)listener)(result); break;
            case "checkMaintenance": ((onAuthMaintenance)listener)(result, new(p_Reply.Record("authMaintenanceInfo"))); break;
            case "showAdultConfirm": ((onAuthAdultConfirm)listener)(result); break;
            case "requestPermissionViewData": ((onAuthRequestPermissionViewData)listener)(result, new(p_Reply.Record("data"))); break;
        }
    }

    /// <summary>
    /// The match is exact, capitals included: AUTO gives AUTO, while auto or an unknown name falls
    /// back to the first value, GUEST.
    /// </summary>
    private static LoginType Get_LoginType(string p_Name) => Enum.GetValues<LoginType>().FirstOrDefault(type => $"{type}" == p_Name);

    public sealed record AuthInitResult(DozaReply Data);

    public sealed record AuthMaintenanceInfo(DozaReply Data);
}
