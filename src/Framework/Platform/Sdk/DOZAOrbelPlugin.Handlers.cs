namespace ROzuredura;

/// <summary>Listeners wait for one reply; those of promotions for one of each event.</summary>
public sealed partial class DOZAOrbelPlugin
{
    private const string Open = "OPEN", Close = "CLOSE", StartPlayback = "START_PLAYBACK", FinishPlayback = "FINISH_PLAYBACK", Exit = "EXIT";

    public static int pushHandler(Delegate p_Listener)
    {
        _bridge.Value.CallbackHandler[_bridge.Value.HandlerId] = p_Listener;
        return _bridge.Value.HandlerId++;
    }

    public static Delegate? popHandler(int p_Id) => _bridge.Value.CallbackHandler.Remove(p_Id, out Delegate? listener) ? listener : null;

    public static int pushPromotionHandler(string p_MethodName, Delegate p_Listener)
    {
        Bridge bridge = _bridge.Value;
        switch (p_MethodName)
        {
            case "showPromotion" or "showCustomContents" or "showReview" or "showOfferwall" or "showMoreGames":
                Keep(Open, Close, StartPlayback, FinishPlayback);
                break;
            case "showExit": Keep(Open, Close, Exit); break;
            case "setEngagementHandler": bridge.UserEngagementHandler = p_Listener; break;
            default: return pushHandler(p_Listener);
        }
        return bridge.HandlerId++;

        void Keep(params ReadOnlySpan<string> p_Events)
        {
            foreach (string name in p_Events) bridge.PromotionHandler[name][bridge.HandlerId] = p_Listener;
        }
    }

    public static Delegate? popPromotionHandler(DozaReply p_Reply)
    {
        int id = p_Reply.Int("handler", -1);
        if (id == -1) return null;
        switch (p_Reply.Text("method"))
        {
            case "showPromotion" or "showCustomContents" or "showOfferwall" or "showReview" or "showMoreGames" or "showExit":
                Dictionary<int, Delegate>? waiting = _bridge.Value.PromotionHandler.GetValueOrDefault(p_Reply.Text("promotionEventType"));
                return waiting?.Remove(id, out Delegate? listener) == true ? listener : null;
            case "setEngagementHandler": return _bridge.Value.UserEngagementHandler;
            default: return popHandler(id);
        }
    }

    /// <summary>What replies have in common: their method, the listener that waits for it, and how it went.</summary>
    internal static bool Open_Reply(DozaReply p_Reply, out string o_Method, out Delegate o_Listener, out ResultAPI o_Result)
    {
        o_Method = p_Reply.Text("method");
        o_Listener = popHandler(p_Reply.Int("handler", -1))!;
        o_Result = new ResultAPI(p_Reply.Record("resultAPI"));
        return o_Listener != null;
    }
}
