/*
 * Hands the platform's replies about banners, badges, invitations and engagement to their
 * listeners. The listener comes from popPromotionHandler, the reply's method name selects the
 * delegate type, and the payload is wrapped in small records that keep the raw reply.
 */
namespace ROzuredura;

/// <summary>The platform's banners and invitations. This game asks for none, but the replies are understood.</summary>
public static class Promotion
{
    public delegate void onPromotionView(ResultAPI p_Result, string p_PromotionEventType);

    public delegate void onPromotionViewInfo(ResultAPI p_Result, List<PromotionViewInfo> p_ViewInfoList);

    public delegate void onPromotionBadgeInfo(ResultAPI p_Result, List<PromotionBadgeInfo> p_BadgeInfoList);

    public delegate void onAppInvitationData(ResultAPI p_Result, AppInvitationData p_AppInvitationData);

    public delegate void onEngagement(ResultAPI p_Result, string p_EngagementEventType, string p_EngagementEventState, DozaReply p_Param);

    /// <summary>What is shown tells of itself more than once, so its listener waits elsewhere.</summary>
    internal static void executeEngine(DozaReply p_Reply)
    {
        // Without a listener the reply is dropped before anything is read from it.
        if (DOZAOrbelPlugin.popPromotionHandler(p_Reply) is not { } listener) return;
        // The other bridges get their result from Open_Reply; here the listener is found another
        // way, so the result is built by hand.
        var result = new ResultAPI(p_Reply.Record("resultAPI"));
        switch (p_Reply.Text("method"))
        {
            // These six share one delegate type, so a listener for one of them must be an
            // onPromotionView or the cast throws.
            case "showPromotion" or "showCustomContents" or "showOfferwall" or "showReview" or "showMoreGames" or "showExit":
                ((onPromotionView)listener)(result, p_Reply.Text("promotionEventType"));
                break;
            case "getViewInfo":
                ((onPromotionViewInfo)listener)(result, [.. p_Reply.Elements("viewInfoList").Select(static record => new PromotionViewInfo(record))]);
                break;
            case "getBadgeInfo":
                ((onPromotionBadgeInfo)listener)(result, [.. p_Reply.Elements("badgeInfoList").Select(static record => new PromotionBadgeInfo(record))]);
                break;
            case "getAppInvitationData": ((onAppInvitationData)listener)(result, new(p_Reply.Record("appInvitationData"))); break;
            // The only case that passes part of the reply on unparsed: the event's parameters stay
            // a DozaReply for the listener to read.
            case "setEngagementHandler":
                ((onEngagement)listener)(
                    result, p_Reply.Text("engagementEventType"), p_Reply.Text("engagementEventState"), p_Reply.Record("param"));
                break;
        }
    }

    public sealed record PromotionViewInfo(DozaReply Data);

    public sealed record PromotionBadgeInfo(DozaReply Data);

    /// <summary>Its texts come with escapes that nobody wants.</summary>
    public sealed class AppInvitationData(DozaReply p_Record)
    {
        /// <summary>
        /// Each backslash goes, not only those before a slash: a\/b becomes a/b, and a backslash
        /// followed by n leaves just the n.
        /// </summary>
        public string Text(string p_Key) => p_Record.Text(p_Key).Replace("\\", "", StringComparison.Ordinal);
    }
}
