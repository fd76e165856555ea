/*
 * Holds the three kinds of data that the push calls exchange with the platform. Each can be filled
 * by hand through its empty constructor or read from a reply, and its Write makes the nested
 * request that the calls in the other half of Push attach under their own key. Key names are the
 * contract with the native side, so a new field needs its line in both the reading constructor and
 * Write.
 */
namespace ROzuredura;

public static partial class Push
{
    public sealed class RemotePush
    {
        /// <summary>
        /// Both are false on a new object, and Write sends both each time. To change one consent,
        /// start from the values last received, or the other is sent as false.
        /// </summary>
        public bool isAgreeNotice, isAgreeNight;

        public RemotePush() { }

        public RemotePush(DozaReply p_Record) => (isAgreeNotice, isAgreeNight) = (p_Record.Bool("isAgreeNotice"), p_Record.Bool("isAgreeNight"));

        public DozaRequest Write() => new DozaRequest().Add("isAgreeNotice", isAgreeNotice).Add("isAgreeNight", isAgreeNight);

        public override string ToString() => $"RemotePush {{isAgreeNotice = {isAgreeNotice}, isAgreeNight = {isAgreeNight} }}\n";
    }

    /// <summary>Whether messages also come while the game is open.</summary>
    public sealed class PushSetting
    {
        public bool useForegroundRemotePush, useForegroundLocalPush;

        public PushSetting() { }

        /// <summary>
        /// Reads the same two keys that Write sends, so a setting survives the round trip.
        /// </summary>
        public PushSetting(DozaReply p_Record) =>
            (useForegroundRemotePush, useForegroundLocalPush) = (p_Record.Bool("useForegroundRemotePush"), p_Record.Bool("useForegroundLocalPush"));

        public DozaRequest Write() =>
            new DozaRequest().Add("useForegroundRemotePush", useForegroundRemotePush).Add("useForegroundLocalPush", useForegroundLocalPush);

        public override string ToString() =>
            $"PushSetting {{useForegroundRemotePush = {useForegroundRemotePush}, useForegroundLocalPush = {useForegroundLocalPush} }}\n";
    }

    /// <summary>A message that the device shows by itself.</summary>
    public sealed class LocalPush
    {
        /// <summary>
        /// The id ties a message to its cancellation: Push.unregisterLocalPush takes the same
        /// number and sends it under noticeID, the spelling that Write uses too.
        /// </summary>
        public int noticeId, buckettype, bucketsize;
        public long after;
        /// <summary>
        /// Texts start empty rather than null, so Write has a string for each key even when the
        /// caller fills in only a few.
        /// </summary>
        public string title = "", msg = "", bigmsg = "", ticker = "", type = "", icon = "", sound = "", active = "", broadcastAction = "";
        public string bigpicture = "", icon_color = "";

        public LocalPush() { }

        /// <summary>
        /// Reads noticeId, with a small d at the end, while Write sends noticeID. Using one
        /// spelling for both would break one direction.
        /// </summary>
        public LocalPush(DozaReply p_Record)
        {
            (noticeId, buckettype, bucketsize) = (p_Record.Int("noticeId"), p_Record.Int("buckettype"), p_Record.Int("bucketsize"));
            after = p_Record.Long("after");
            (title, msg, bigmsg, ticker) = (p_Record.Text("title"), p_Record.Text("msg"), p_Record.Text("bigmsg"), p_Record.Text("ticker"));
            (type, icon, sound, active) = (p_Record.Text("type"), p_Record.Text("icon"), p_Record.Text("sound"), p_Record.Text("active"));
            (broadcastAction, bigpicture, icon_color) = (p_Record.Text("broadcastAction"), p_Record.Text("bigpicture"), p_Record.Text("icon_color"));
        }

        /// <summary>The platform writes the number's name otherwise than it reads it.</summary>
        public DozaRequest Write() => new DozaRequest()
            .Add("active", active).Add("after", after).Add("bigmsg", bigmsg).Add("bigpicture", bigpicture).Add("broadcastAction", broadcastAction)
            .Add("bucketsize", bucketsize).Add("buckettype", buckettype).Add("icon", icon).Add("icon_color", icon_color).Add("msg", msg)
            .Add("noticeID", noticeId).Add("sound", sound).Add("ticker", ticker).Add("title", title).Add("type", type);
    }
}
