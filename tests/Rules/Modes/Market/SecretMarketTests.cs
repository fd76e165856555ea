/*
 * Checks which offers the secret market draws and when it replaces them. Offers fills the table
 * with weighted rows and sets how many are picked; Start already makes the first draw. Later draws
 * come from refreshing the market's ticket or from Apply_Reset, and each picked offer gets the
 * next number as its key.
 */
namespace ROzuredura.Tests.Rules.Modes.Market;

public class SecretMarketTests : PlayerTest
{
    private SubPlayerData_SecretMarket Market => Get<SubPlayerData_SecretMarket>();

    [Fact]
    public void Every_charge_of_the_ticket_brings_other_offers()
    {
        Start(t => Offers(t, 12, 4));
        Assert.True(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_SecretMarket));
        HashSet<string> draws = [Drawn()];
        for (int day = 1; day <= 20; day++)
        {
            // Every fifth wait lasts three days, yet one refresh brings one new draw, not three.
            Wait(TimeSpan.FromDays(day % 5 == 0 ? 3 : 1));
            Act(() => Market.TicketAsset.Apply_Refresh(Now));

            Assert.Equal(4, Market.dataSecretMarketItem_Dic.Values.Select(item => item.id).Distinct().Count());
            // The first draw used the keys 0 to 3, so day 1 has 4 to 7. The numbers go on across
            // draws and an old key finds nothing later.
            Assert.Equal(Enumerable.Range(day * 4, 4).Select(uid => (long)uid), Market.dataSecretMarketItem_Dic.Keys);
            draws.Add(Drawn());
        }
        // More than 15 different results among 21 draws show that the draw really moves on.
        Assert.True(draws.Count > 15);
        Assert.Null(Market.Get_DataSecretMarketItem(0));
        string Drawn() => string.Join(',', Market.dataSecretMarketItem_Dic.Values.Select(item => item.id));
    }

    [Fact]
    public void A_repeating_row_can_fill_the_market_and_too_few_rows_leave_gaps()
    {
        Start(t => Offers(t, 1, 4));
        Assert.Single(Market.dataSecretMarketItem_Dic);
        // The single row leaves the pool once picked, so the second pick finds no weights. One
        // error for three open places shows that the draw stops there.
        Assert.Equal(["weightList의 Count가 0입니다."], TakeErrors());

        // The flag is changed on the table row behind the offer, so the reset can pick this row
        // four times.
        Market.Get_DataSecretMarketItem(0)!.SubTableItem.isRepeat = true;
        Market.Apply_Reset();

        // Five picks in total are the one from the start and these four; the failed pick was not
        // counted.
        Assert.Equal((4, 5), (Market.dataSecretMarketItem_Dic.Count, Market.totalPickCount));
    }

    private static void Offers(TableFixture p_Tables, int p_RowCount, int p_PickCount)
    {
        p_Tables.Config(ConfigId.SecretMarketItemCount, p_PickCount);
        for (int i = 0; i < p_RowCount; i++)
            p_Tables.Add($"Offer_{i}", new SubTableItem_SecretMarketItem
            {
                id = $"Offer_{i}", weight = i + 1, sellAssetId = AssetId.Asset_Gem, costAssetId = AssetId.Asset_Gold,
            });
    }
}
