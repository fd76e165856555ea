/*
 * Delivers replies of the platform's friend network: profiles, sent messages, dialogs and badges.
 * Open_Reply finds the listener and the result, and the method name decides which delegate type is
 * expected and which part of the reply is read.
 */
namespace ROzuredura;

/// <summary>The platform's own network of friends. This game asks it for nothing, but its replies are understood.</summary>
public static class SocialDoza
{
    public delegate void onProfileDoza(ResultAPI p_Result, List<ProfileDoza> p_ProfileList);

    public delegate void onSendMessageDoza(ResultAPI p_Result);

    public delegate void onShowDozaDialog(ResultAPI p_Result);

    public delegate void onSocialBadge(ResultAPI p_Result, SocialBadge p_SocialBadge);

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        switch (method)
        {
            case "getMyProfile" or "getProfiles" or "getFriends":
                ((onProfileDoza)listener)(result, [.. p_Reply.Elements("profileList").Select(static record => new ProfileDoza(record))]);
                break;
            // Changing one's profile answers like a sent message, with a result alone, so its
            // listener has to be an onSendMessageDoza too.
            case "setMyProfile" or "sendMessage" or "sendInvitationMessage": ((onSendMessageDoza)listener)(result); break;
            case "showDozaDialog": ((onShowDozaDialog)listener)(result); break;
            case "getBadgeInfo": ((onSocialBadge)listener)(result, new(p_Reply.Record("socialBadge"))); break;
        }
    }

    /// <summary>
    /// Keeps the raw reply instead of named fields; readers look up the keys themselves.
    /// </summary>
    public sealed record ProfileDoza(DozaReply Data);

    public sealed record SocialBadge(DozaReply Data);
}
