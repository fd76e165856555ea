/*
 * Delivers replies about friends, messages, invitations and posts from an outside network, and
 * describes the contents of a post. As in the sister classes, Open_Reply supplies listener and
 * result, and the method name picks the cast. FacebookPostContents goes the other way: its Write
 * produces a request part, and nothing in executeEngine reads it.
 */
namespace ROzuredura;

/// <summary>Friends elsewhere. This game asks for none of them, but the replies are understood.</summary>
public static class SocialFacebook
{
    public delegate void onProfileFacebook(ResultAPI p_Result, List<ProfileFacebook> p_ProfileList);

    public delegate void onSendMessageFacebook(ResultAPI p_Result);

    public delegate void onShowInvitationDialogFacebook(ResultAPI p_Result, List<string> p_InvitedUserList);

    public delegate void onPostFacebook(ResultAPI p_Result);

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        switch (method)
        {
            // One's own profile also comes as a list, so both methods can share a listener type.
            case "getMyProfile" or "getFriends":
                ((onProfileFacebook)listener)(result, [.. p_Reply.Elements("profileList").Select(static record => new ProfileFacebook(record))]);
                break;
            case "sendMessageFacebook": ((onSendMessageFacebook)listener)(result); break;
            // The invited users arrive as plain texts, not records, hence Texts instead of
            // Elements.
            case "showInvitationDialog": ((onShowInvitationDialogFacebook)listener)(result, [.. p_Reply.Texts("invitedUserList")]); break;
            case "postFacebook" or "postFacebookWithContentURL": ((onPostFacebook)listener)(result); break;
        }
    }

    public sealed record ProfileFacebook(DozaReply Data);

    /// <summary>What a post there would say.</summary>
    public sealed class FacebookPostContents
    {
        /// <summary>
        /// Empty by default, so Write sends all four keys even when the caller sets only a title.
        /// </summary>
        public string title = "", contentDescription = "", contentURL = "", imageURL = "";

        public DozaRequest Write() => new DozaRequest()
            .Add("title", title).Add("contentDescription", contentDescription).Add("contentURL", contentURL).Add("imageURL", imageURL);

        public override string ToString() =>
            $"FacebookPostContents {{ title = {title}, contentDescription = {contentDescription}, contentURL = {contentURL}, imageURL = {imageURL} }}\n";
    }
}
