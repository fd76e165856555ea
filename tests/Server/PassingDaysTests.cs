/*
 * Plays through eight days, three times a day, and compares client and server after each flush. At
 * the end it looks at the mails and the notice that have gathered.
 */
namespace ROzuredura.Tests.Server;

public sealed class PassingDaysTests : ServerTest
{
    [Fact]
    public async Task A_week_goes_by()
    {
        ScriptedClient client = await Enter();
        DateTime start = Now.Date.AddHours(1);
        for (int day = 0; day < 8; day++)
        {
            // Ten, twenty and the next midnight by the clocks of Korea.
            foreach (int hour in new[] { 0, 10, 14 })
            {
                // With start at 01:00 UTC, which is 10:00 in Korea, 14 hours more are 15:00 UTC or
                // midnight there.
                Now = start.AddDays(day).AddHours(hour);
                // Only days 1, 4 and 7 log in anew; the others turn within a running session.
                if (day % 3 == 1) await client.LogIn();
                Play(client, 5);
                await client.Flush();
                await AssertSameState(client);
            }
            // Day 0 already ends past midnight in Korea, so it counts as two.
            Assert.Equal(day + 2, client.PlayerData.SubPlayerData_Login.LocalTime_ConnectionTotalDays);
        }
        Assert.Equal(
            8,
            client.PlayerData.Get_SubPlayerData<SubPlayerData_Inbox>()
                .AssetInboxItem_List.Count(mail => mail.serverTag.StartsWith("evening", StringComparison.Ordinal)));
        Assert.All(
            client.PlayerData.Get_SubPlayerData<SubPlayerData_Inbox>()
                .AssetInboxItem_List.GroupBy(static mail => (mail.titleStrId, mail.createdTime.Date)),
            static day => Assert.Single(day.DistinctBy(static mail => mail.createdTime)));
        Assert.NotEmpty(
            client.Do(
                () => EncodeUtil.Decode(
                    client.PlayerData.Get_SubPlayerData<SubPlayerData_Notice>().message, Keys.localPassword, Keys.localPhase, true)));
    }
}
