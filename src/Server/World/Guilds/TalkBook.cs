/*
 * Holds the phrases of the guild talk, read from the sheet once, and selects them by kind and by
 * the speaker's manner. GuildTalk fills in the facts and decides who speaks and when. Rows of the
 * kind "Words" are no phrases: their text is a pattern for what the player writes, and their
 * Manner column names the kind of the reply, which GuildTalk then passes to Get_Phrases.
 */
using System.Text.RegularExpressions;

namespace ROzuredura.Server;

/// <summary>What people say in guilds (content/server/talk.tsv): by what has happened, and by the manner of who tells it.</summary>
internal static class TalkBook
{
    private const string Everybody = "Any", Words = "Words", OtherReply = "ReplyAny";

    private static readonly string[] Manners = ["Sunny", "Dry", "Dreamy", "Grand"];

    private static readonly Phrase[] Phrases =
    [
        .. ServerSheet.Get_Rows("talk")
            .Select(static row => new Phrase(row.String("Kind"), row.String("Manner"), row.String("English"), row.String("Korean"))),
    ];

    /// <summary>
    /// Drawn from the uid alone, so a bot keeps its manner without having it stored.
    /// </summary>
    public static string Get_Manner(Bot p_Bot) => Manners[Dice.Pick(Manners.Length, p_Bot.Uid, 40)];

    public static string[] Get_Phrases(string p_Kind, Bot p_Speaker, string p_Language)
    {
        string manner = Get_Manner(p_Speaker);
        return
        [
            .. Phrases.Where(phrase => phrase.Kind == p_Kind && (phrase.Manner == manner || phrase.Manner == Everybody))
                .Select(phrase => phrase.In(p_Language)),
        ];
    }

    /// <summary>The kind of phrase that answers what somebody has said.</summary>
    public static string Find_Reply(string p_Text, string p_Language)
    {
        const RegexOptions options = RegexOptions.IgnoreCase | RegexOptions.CultureInvariant;
        // The first matching row wins, so the order of the sheet decides between patterns. Without
        // a match the general reply is used. A pattern that runs for more than a second throws.
        return Array.Find(
            Phrases, phrase => phrase.Kind == Words && Regex.IsMatch(p_Text, phrase.In(p_Language), options, TimeSpan.FromSeconds(1)))?.Manner ?? OtherReply;
    }

    private sealed record Phrase(string Kind, string Manner, string English, string Korean)
    {
        /// <summary>
        /// Languages other than Korean get the English text.
        /// </summary>
        public string In(string p_Language) => p_Language == nameof(Korean) ? Korean : English;
    }
}
