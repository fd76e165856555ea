/*
 * Asks whether the game server can be reached and tries again until it can. Ping runs CR_Ping as a
 * sequence; success leads to the callback, failure to the delay window, whose confirmation calls
 * Ping again with the same callback.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    private const string PingLabel = "Ping";

    /// <summary>Holds the game until the game server can be reached, and then goes on.</summary>
    public static void Ping(Action p_SuccessCallback) => Instance.StartSequence(CR_Ping(p_SuccessCallback));

    public static IEnumerator<Wait> CR_Ping(Action p_SuccessCallback)
    {
        JPop.PopWaiting();
        Add_WaitingGameServerResponse_ForAction(PingLabel);
        // Uri takes no null, so without a known server address the check goes to localhost.
        var check = new HostCheck(new Uri(Get_ServerUrl() ?? "http://localhost"));
        while (!check.IsDone) yield return Wait.NextFrame;
        RulesLog.Info(check.IsReachable ? $"Ping ({check.Milliseconds})" : "Ping TimeOut! ");
        if (check.IsReachable) EventUtil.TryInvoke(p_SuccessCallback);
        else Show_Delay(10, () => Ping(p_SuccessCallback));
        // Both outcomes come through here, so the label and the waiting popup of this try are gone
        // before a retry sets its own.
        Remove_WaitingGameServerResponse_ForAction(PingLabel);
        JPop.PopWaitingClose();
    }

    /// <summary>The window that asks for patience. Left alone it confirms itself.</summary>
    internal static void Show_Delay(float p_LifeTime, Action p_OnConfirm, string p_Label = "") => JPop.PopWindow(
        JTableManager.Get_String("Str_System_Server_Delay_Title"), JTableManager.Get_String("Str_System_Server_Delay_Content"),
        JTableManager.Get_String("Str_System_Confirm"), p_OnConfirm, p_LifeTime: p_LifeTime, p_OverPopLoading: true, p_Label: p_Label);
}
