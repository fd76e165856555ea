/*
 * Reads and changes the player's consent to notices through the native plugin. Both requests carry
 * a listener, and executeEngine later answers it with the consent record found in the reply.
 */
namespace ROzuredura;

/// <summary>What the player lets the platform send him.</summary>
public static class Push
{
    public delegate void onRemotePush(ResultAPI p_Result, RemotePush p_RemotePush);

    public static DozaReply getRemotePush(onRemotePush p_Listener) =>
        DOZAOrbelPlugin.callNative(DOZAOrbelPlugin.createParam(nameof(Push), "getRemotePush", p_Listener));

    /// <summary>
    /// The two flags travel as a nested record named remotePush, with the same keys that the
    /// RemotePush constructor reads back.
    /// </summary>
    public static DozaReply setRemotePush(RemotePush p_RemotePush, onRemotePush p_Listener) =>
        DOZAOrbelPlugin.callNative(DOZAOrbelPlugin.createParam(nameof(Push), "setRemotePush", p_Listener)
            .Add("remotePush", new DozaRequest().Add("isAgreeNotice", p_RemotePush.isAgreeNotice).Add("isAgreeNight", p_RemotePush.isAgreeNight)));

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        // Both methods share one listener type and one reply shape, so one cast serves them. A new
        // method with another delegate needs its own branch.
        if (method is "getRemotePush" or "setRemotePush") ((onRemotePush)listener)(result, new RemotePush(p_Reply.Record("remotePush")));
    }

    public sealed class RemotePush
    {
        public bool isAgreeNotice, isAgreeNight;

        public RemotePush() { }

        public RemotePush(DozaReply p_Record) => (isAgreeNotice, isAgreeNight) = (p_Record.Bool("isAgreeNotice"), p_Record.Bool("isAgreeNight"));

        public override string ToString() => $"RemotePush {{isAgreeNotice = {isAgreeNotice}, isAgreeNight = {isAgreeNight} }}\n";
    }
}
