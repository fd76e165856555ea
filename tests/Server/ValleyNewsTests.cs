/*
 * Lives through 28 days of play, one day at a time, and collects each news and event text that
 * differs from the one before. The collected texts are then checked for number, repetition and
 * wording.
 */
namespace ROzuredura.Tests.Server;

public sealed class ValleyNewsTests : ServerTest
{
    [Fact]
    public async Task Every_week_has_its_paper_and_two_events()
    {
        ScriptedClient client = await Enter();
        // Both lists start with the texts found on entering, so 28 days make 1 + 4 papers and 1 +
        // 2 * 4 events.
        List<string> papers = [Read<SubPlayerData_Notice>(client)], events = [Read<SubPlayerData_NoticeEvent>(client)];
        for (int day = 0; day < 28; day++)
        {
            Now += TimeSpan.FromDays(1);
            Play(client, 5);
            await client.Flush();
            await client.Flush();
            if (Read<SubPlayerData_Notice>(client) is var paper && paper != papers[^1]) papers.Add(paper);
            if (Read<SubPlayerData_NoticeEvent>(client) is var news && news != events[^1]) events.Add(news);
        }
        Assert.Equal((5, 9), (papers.Count, events.Count));
        Assert.StartsWith("Welcome", papers[0], StringComparison.Ordinal);
        Assert.Equal(papers.Count + events.Count, papers.Concat(events).Distinct().Count());
        Assert.All(papers.Skip(1), paper => Assert.Contains(client.PlayerData.nickname, paper, StringComparison.Ordinal));
        // A brace left in a text would be a placeholder that nobody filled.
        Assert.All(papers.Concat(events), text => Assert.DoesNotContain('{', text));
        Assert.Matches(@"\d,\d{3} points", string.Concat(papers));
        // Four digits in a row may only follow a word character or "tage ": "1,234" and "Stage
        // 1234" pass, a bare "1234" does not.
        Assert.DoesNotMatch(@"(?<!\w|tage )\d{4}", string.Concat(papers));
        DateTime posted = client.PlayerData.Get_SubPlayerData<SubPlayerData_Notice>().dateTimeUtc;
        Assert.Equal(TimeSpan.Zero, TimeUtil.ToLocalTime(posted, client.PlayerData.CreatedServerUtcOffset).TimeOfDay);
        await AssertSameState(client);
    }

    private string Read<T>(ScriptedClient client) where T : SubPlayerData_Abstract_Notice => client.Do(
        () => EncodeUtil.Decode(client.PlayerData.Get_SubPlayerData<T>().message, Keys.localPassword, Keys.localPhase, true));
}
