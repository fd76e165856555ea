/*
 * Runs a single web call as a sequence on the client, a GET without a form and a POST with one.
 * The sequence looks at IsDone frame by frame and then hands the call to the success or the fail
 * callback.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    private const float SimpleTimeout = 30;

    /// <summary>Fetches what is not the game server's: without envelope, queue or second try.</summary>
    /// <param name="p_Form">Without one nothing is posted.</param>
    public static void SimpleWWW(
        string p_Path, IEnumerable<KeyValuePair<string, string>>? p_Form, Action<WebCall> p_SuccessCallback, Action<WebCall>? p_FailCallback = null) =>
        Instance.StartSequence(CR_SimpleWWW(p_Path, p_Form, p_SuccessCallback, p_FailCallback));

    /// <summary>
    /// The call is disposed when the sequence ends, so a callback has to take what it needs from it
    /// before it returns.
    /// </summary>
    private static IEnumerator<Wait> CR_SimpleWWW(
        string p_Path, IEnumerable<KeyValuePair<string, string>>? p_Form, Action<WebCall> p_SuccessCallback, Action<WebCall>? p_FailCallback)
    {
        using WebCall www = p_Form == null ? WebCall.Get(p_Path, SimpleTimeout) : WebCall.Post(p_Path, p_Form, timeout: SimpleTimeout);
        while (!www.IsDone) yield return Wait.NextFrame;
        if (www.Error == null)
        {
            p_SuccessCallback(www);
            yield break;
        }
        RulesLog.Error($"JWWW : {www.Error}");
        // Without a fail callback the log entry above is all that tells of the failure.
        p_FailCallback?.Invoke(www);
    }
}
