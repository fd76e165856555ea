/*
 * Asks the store's game services for the player's profile and returns it to the listener.
 * getMyProfile sends the request, and executeEngine later turns the reply's profileList into
 * objects.
 */
namespace ROzuredura;

/// <summary>Who the player is to the store's game services.</summary>
public static class SocialGoogle
{
    public delegate void onProfileGoogle(ResultAPI p_Result, List<ProfileGooglePlay> p_ProfileList);

    public static void getMyProfile(onProfileGoogle p_Listener) =>
        DOZAOrbelPlugin.callNative(DOZAOrbelPlugin.createParam(nameof(SocialGoogle), "getMyProfile", p_Listener));

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        // Any other method name is ignored. The profile comes as a list, so a listener must expect
        // that it can be empty.
        if (method == "getMyProfile")
            ((onProfileGoogle)listener)(result, [.. p_Reply.Elements("profileList").Select(static record => new ProfileGooglePlay(record))]);
    }

    public sealed class ProfileGooglePlay(DozaReply p_Record)
    {
        public string playerId = p_Record.Text("playerId"), playerName = p_Record.Text("playerName");

        public override string ToString() => $"ProfileGoogle {{playerId = {playerId}, playerName = {playerName} }}\n";
    }
}
