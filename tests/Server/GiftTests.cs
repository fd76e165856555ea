/*
 * Checks that the lunch parcel lies in the inbox after noon by the player's clock and not before.
 * UtcOffset and Now are set before the client enters.
 */
namespace ROzuredura.Tests.Server;

public sealed class GiftTests : ServerTest
{
    /// <summary>His server may count its days elsewhere: here they are Korea's.</summary>
    [Theory]
    [InlineData(9)]
    [InlineData(-5)]
    [InlineData(5.5)]
    public async Task A_lunch_parcel_comes_at_the_players_own_noon(double hoursAhead)
    {
        UtcOffset = TimeSpan.FromHours(hoursAhead);
        // Noon in UTC: 03:00 for a player 9 hours ahead, 17:00 for one 5 hours behind.
        DateTime noon = Now.Date.AddDays(1).AddHours(12 - hoursAhead);
        Now = noon.AddHours(-1);
        ScriptedClient client = await Enter();
        Assert.Equal(0, Count_Parcels(client));
        // Announced times count in UTC+9, so 17:00 UTC appears as 02:00 of the next day.
        DateTime announced = Assert.Single(client.Response.onTimeRewardInfo_List, info => info.tag == "lunch" && info.startLocalTime.Date <= noon.AddHours(9).Date).startLocalTime;
        Assert.Equal(noon.AddHours(9), announced);

        Now = noon.AddMinutes(5);
        await client.LogIn();
        Assert.Equal(1, Count_Parcels(client));
    }

    private static int Count_Parcels(ScriptedClient client) => client.PlayerData.Get_SubPlayerData<SubPlayerData_Inbox>()
        .AssetInboxItem_List.Count(mail => mail.serverTag.StartsWith("lunch", StringComparison.Ordinal));
}
