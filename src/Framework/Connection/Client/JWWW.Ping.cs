namespace ROzuredura;

public sealed partial class JWWW
{
    private const string PingLabel = "Ping";

    /// <summary>What a server needs to start again.</summary>
    private const float Moment = 3;

    /// <summary>Holds the game until the game server can be reached, and then goes on.</summary>
    public static void Ping(Action p_SuccessCallback) => Instance.StartSequence(CR_Reach(p_SuccessCallback));

    /// <summary>For sequences: ends when the game goes on.</summary>
    public static IEnumerator<Wait> CR_Ping(Action p_SuccessCallback)
    {
        bool isReached = false;
        Ping(() => isReached = true);
        while (!isReached) yield return Wait.NextFrame;
        p_SuccessCallback();
    }

    private static IEnumerator<Wait> CR_Reach(Action p_SuccessCallback)
    {
        JPop.PopWaiting();
        Add_WaitingGameServerResponse_ForAction(PingLabel);
        while (true)
        {
            var address = new Uri(Get_ServerUrl() ?? "http://localhost");
            var check = new HostCheck(address);
            while (!check.IsDone) yield return Wait.NextFrame;
            RulesLog.Info(check.IsReachable ? $"Ping {address.Host} ({check.Milliseconds})" : $"Ping TimeOut! {address.Host}");
            if (check.IsReachable) break;
            if (check.Milliseconds < 1000 * Moment) yield return Wait.RealSeconds(Moment);
            yield return Wait.For(CR_Ask_Delay(10));
        }
        EventUtil.TryInvoke(p_SuccessCallback);
        Remove_WaitingGameServerResponse_ForAction(PingLabel);
        JPop.PopWaitingClose();
    }
}
