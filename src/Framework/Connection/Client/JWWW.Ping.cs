namespace ROzuredura;

public sealed partial class JWWW
{
    private const string PingLabel = "Ping";

    /// <summary>What a server needs to start again.</summary>
    private const float Moment = 3;

    /// <summary>Holds the game until the game server can be reached, and then goes on.</summary>
    public static void Ping(Action p_SuccessCallback) => Instance.StartSequence(CR_Ping(p_SuccessCallback));

    private static IEnumerator<Wait> CR_Ping(Action p_SuccessCallback)
    {
        while (true)
        {
            JPop.PopWaiting();
            Add_WaitingGameServerResponse_ForAction(PingLabel);
            var check = new HostCheck(new Uri(Get_ServerUrl() ?? "http://localhost"));
            while (!check.IsDone) yield return Wait.NextFrame;
            RulesLog.Info(check.IsReachable ? $"Ping ({check.Milliseconds})" : "Ping TimeOut! ");
            if (check.IsReachable) EventUtil.TryInvoke(p_SuccessCallback);
            else if (check.Milliseconds < 1000 * Moment) yield return Wait.RealSeconds(Moment);
            Remove_WaitingGameServerResponse_ForAction(PingLabel);
            JPop.PopWaitingClose();
            if (check.IsReachable) yield break;
            yield return Wait.For(CR_Ask_Delay(10));
        }
    }
}
