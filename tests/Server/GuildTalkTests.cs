/*
 * Lets a client join a guild and reads its talk over simulated hours, days and weeks. Most tests
 * move Now on, ask for the lines since an earlier time and collect them in a dictionary, then
 * judge their number, hours, speakers and repeats. Two others write lines of their own and look at
 * the answer or at what was stored. The last one needs no server and checks the phrases of
 * TalkBook directly.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Server;

public sealed class GuildTalkTests : ServerTest
{
    [Fact]
    public async Task Members_talk_by_day_about_what_has_happened()
    {
        ScriptedClient client = await Enter();
        await JoinGuild(client);
        Dictionary<string, DateTime> said = [];
        for (int hour = 0; hour < 7 * 24; hour++)
        {
            Now += TimeSpan.FromHours(1);
            // The client reports only every eighth hour; the talk in between must go on without
            // it.
            if (hour % 8 == 0) await client.Flush();
            foreach (NetDataGuildTalk line in (await Ask(client, Now.AddHours(-1))).talk_List)
            {
                Assert.InRange(line.time, Now.AddHours(-1), Now);
                Assert.NotEqual(client.Uid, line.uid);
                Assert.True(line.level > 0);
                // The same words from the same speaker count once, and the time is kept in UTC+9,
                // where the hours of the night are judged.
                said[$"{line.name}: {line.text}"] = line.time.AddHours(9);
            }
        }
        // Between 4 and 20 different lines a day on average.
        Assert.InRange(said.Count, 7 * 4, 7 * 20);
        // From two to seven in the morning at most an eighth of the lines may fall, though these
        // are five of 24 hours.
        Assert.InRange(said.Values.Count(time => time.Hour is >= 2 and < 7), 0, said.Count / 8);
        Assert.InRange(said.Keys.Select(line => line.Split(':')[0]).Distinct().Count(), 6, 20);
        // A brace left in a line would be a placeholder that nobody filled in.
        Assert.DoesNotContain(said.Keys, line => line.Contains('{', StringComparison.Ordinal));
        await AssertSameState(client);
    }

    /// <summary>People go on talking, but nobody tells the same joke.</summary>
    [Fact]
    public async Task A_month_of_talk_repeats_nothing()
    {
        ScriptedClient client = await Enter();
        await JoinGuild(client);
        Dictionary<(DateTime, long), string> said = [];
        for (int day = 0; day < 28; day++)
        for (int part = 0; part < 4; part++)
        {
            Now += TimeSpan.FromHours(6);
            await client.Flush();
            // Time and speaker form the key, so a line on the border of two questions, which both
            // may return, is not taken for a repeat.
            foreach (NetDataGuildTalk line in (await Ask(client, Now.AddHours(-6))).talk_List) said[(line.time, line.uid)] = line.text;
        }
        // Lines with digits are left out and may repeat; all others must differ over the four
        // weeks.
        string[] chat = [.. said.Values.Where(static text => !text.Any(char.IsAsciiDigit))];
        Assert.Equal(chat.Distinct(), chat);
        // The last week must still have talk, or a guild that fell silent would pass as one
        // without repeats.
        Assert.InRange(said.Keys.Count(line => line.Item1 > Now.AddDays(-7)), 7, 100);
    }

    [Fact]
    public async Task Who_is_called_by_name_answers_once()
    {
        ScriptedClient client = await Enter();
        await JoinGuild(client);
        GuildActionResponse home = await client.Play<GuildActionRequest, GuildActionResponse>("GuildAction", new());
        string name = home.netDataGuildMemberBinaryList.Select(record => Open<NetDataGuildMember>(client, record))
            .First(member => member.playerUid != client.Uid).playerName;
        DateTime asked = Now;
        // Thanks are said twice, yet only one answer is expected below.
        for (int i = 0; i < 2; i++) await Ask(client, asked, $"Thank you, {name}!");
        Now += TimeSpan.FromMinutes(2);
        // Any of the phrases for thanks may come, so all are collected, with the player's nickname
        // put where the bot would put it.
        string[] thanks =
        [
            .. TalkBook.Get_Phrases("ReplyThanks", new(1, "", default), "English")
                .Select(phrase => phrase.Replace("{0}", client.PlayerData.nickname, StringComparison.Ordinal)),
        ];
        Assert.Single((await Ask(client, asked)).talk_List, line => line.name == name && thanks.Contains(line.text));

        // Who comes in later reads his own words, too.
        Assert.Single((await Ask(client, default)).talk_List, line => line.uid == client.Uid);
    }

    /// <summary>Half a character cannot be stored, and with it the player's whole world would be lost.</summary>
    [Fact]
    public async Task A_long_line_is_cut_between_its_letters()
    {
        ScriptedClient client = await Enter();
        await JoinGuild(client);
        // Each face takes two chars. The single "a" in front shifts them, so that a cut after any
        // even number of chars would split a face.
        string faces = string.Concat(Enumerable.Repeat("😀", 60));
        await Ask(client, Now, $"a{faces}");
        Assert.StartsWith("a😀", Assert.Single((await Ask(client, default)).talk_List, line => line.uid == client.Uid).text, StringComparison.Ordinal);
    }

    [Fact]
    public void Everybody_has_words_for_everything_in_both_languages()
    {
        string[] kinds =
        [
            "Morning", "Noon", "Evening", "Night", "Boss", "BossBest", "BossWeak", "Bravo", "Climbed", "Welcome", "Hello", "Farewell",
            "Promoted", "Level", "Prize", "ReplyHello", "ReplyThanks", "ReplyQuestion", "ReplyAny",
        ];
        // Assert.All passes on an empty list, so a kind without phrases is given an empty text,
        // whose length of 0 then fails.
        foreach (Bot bot in new Population(Now, new BotNames("English")).Get_All(Now).Take(40))
        foreach (string kind in kinds)
        foreach (string language in new[] { "English", "Korean" })
            Assert.All(TalkBook.Get_Phrases(kind, bot, language).DefaultIfEmpty(""), phrase => Assert.InRange(phrase.Length, 2, 100));
        // The last sample has "hi" inside both of its words and must still not be taken for a
        // greeting.
        Assert.Equal(
            ["ReplyHello", "ReplyThanks", "ReplyQuestion", "ReplyAny"],
            new[] { "hey all", "Thanks!", "is this right?", "this thing" }.Select(words => TalkBook.Find_Reply(words, "English")));
    }

    /// <summary>
    /// Without a text this only reads. The time of the question doubles as the time of the line
    /// said.
    /// </summary>
    private static Task<GuildTalkResponse> Ask(ScriptedClient client, DateTime since, string text = "") =>
        client.Ask<GuildTalkRequest, GuildTalkResponse>("GuildTalk", new() { since = since, text = text, time = since });

    private static async Task JoinGuild(ScriptedClient client)
    {
        GuildJoinResponse list = await client.Play<GuildJoinRequest, GuildJoinResponse>(
            "GuildJoin", new() { actionType = GuildJoinRequest.ActionType.SelectNetDataGuildList });
        // Seven to nine members are enough for a lively talk and leave room for the player.
        NetDataGuild guild = list.openNetDataGuildBinaryList.Select(record => Open<NetDataGuild>(client, record))
            .First(guild => guild.memberCount is > 6 and < 10);
        await client.Play<GuildJoinRequest, GuildJoinResponse>(
            "GuildJoin", new() { actionType = GuildJoinRequest.ActionType.GuildJoin, dataGuild = guild.ConvertToDataGuild() });
    }
}
