/*
 * Checks how a saved state is brought from an older table version up to a newer one. Each test
 * sets tableVersion back by hand, shapes the state as needed, and calls Migration with a
 * dictionary of tables per version, a target and a time. An empty string means success; otherwise
 * the text begins with the version that failed. Tables gives all its versions the player's own
 * table, so mostly the steps themselves are tested and not differences in content.
 */
using System.Globalization;

namespace ROzuredura.Tests.Rules.Player.Root;

public class MigrationTests : PlayerTest
{
    private const string Subscription = "shop_item_flat_rate_autoplay_1";

    [Fact]
    public void An_old_state_passes_every_version_and_loses_nothing()
    {
        Start();
        Grant(AssetId.Asset_Gem, 70);
        Grant(AssetId.Asset_Event1YearCoin, 5);
        Grant(AssetId.Asset_Gold, 9);
        // Takes one part away, so the migration has to create it again with its starting values.
        Player.subPlayerData_Dic.Remove(nameof(SubPlayerData_WorldBoss));
        Player.tableVersion = "0.90";

        Assert.Equal("", Player.Migration(Tables("0.90", "0.91", "0.92", "0.93", "0.94", "0.95", "0.96"), "0.96", Now));

        Assert.Equal(("0.96", 34), (Player.tableVersion, Player.subPlayerData_Dic.Count));
        // The 70 plain gems move over to the paid store: the gem count without the other stores is
        // 0 and Asset_GemCash holds 70.
        Assert.Equal((0, 70), (Owned<AssetMoney>(AssetId.Asset_Gem).CountWithoutColony, CountOf(AssetId.Asset_GemCash)));
        // The event coins are cleared, while gold stands for what must pass through unchanged.
        Assert.Equal((0, 9), (CountOf(AssetId.Asset_Event1YearCoin), CountOf(AssetId.Asset_Gold)));
        Assert.Equal("WorldBoss_Neutral", Get<SubPlayerData_WorldBoss>().worldBossId);
    }

    [Fact]
    public void Newer_tables_add_what_they_bring()
    {
        Start();
        Player.tableVersion = "0.95";
        Dictionary<string, Table> tables = Tables("0.95");
        // The only row of this table is a new currency with a starting count of 3, which the
        // player must receive once.
        tables.Add("0.96", new TableFixture().Add(TableFixture.Money("Asset_New", 100, 3)).Link());
        Assert.Equal("", Player.Migration(tables, "0.96", Now));
        Assert.Equal(3, CountOf("Asset_New"));
        Assert.Single(Wallet.Get_AssetList<AssetMoney>(), a => a.assetId == "Asset_New");
    }

    [Fact]
    public void A_missing_table_stops_at_the_last_completed_version()
    {
        Start();
        Player.tableVersion = "0.91";
        // From 0.91 the step to 0.92 succeeds, then 0.93 has no table. The walk stops there,
        // although 0.96 is present, and tableVersion keeps the last finished step.
        Assert.StartsWith("0.93 ", Player.Migration(Tables("0.91", "0.92", "0.96"), "0.96", Now), StringComparison.Ordinal);
        Assert.Equal("0.92", Player.tableVersion);
    }

    [Theory]
    [InlineData(90, "2026-03-04T00:00")]
    [InlineData(60, "2026-03-03T00:00")]
    public void Paid_minutes_of_auto_play_become_days(int p_Minutes, string p_EndOfDay)
    {
        // 14:00 UTC with an offset of 540 minutes is 23:00 on 2 March for the player, so the pay
        // period starts with that local day.
        Start(
            t => t.Shop(new SubTableItem_ShopItem { shopItemId = Subscription, shopItemGroupId = "Group", dailyPayInfo_List = [new() { assetId = AssetId.Asset_Gold }] }),
            540, Utc("2026-03-02T14:00"));
        Owned<AssetEnergy>(AssetId.Asset_AutoHandPlayCash).Apply_Set(p_Minutes);
        Player.tableVersion = "0.94";

        Assert.Equal("", Player.Migration(Tables("0.94", "0.95"), "0.95", Now));

        DataDailyPay pay = Get<SubPlayerData_Shop>().Get_DataShopItem(Subscription)!.dataDailyPay_List[0];
        // Local midnight is nine hours earlier in UTC. From 2 March, 60 minutes reach 3 March, one
        // day, and 90 minutes reach 4 March, two days, so the 30 left over count as a full day.
        Assert.Equal((Utc("2026-03-02T00:00").AddHours(-9), Utc(p_EndOfDay).AddHours(-9)), (pay.startUtcTime, pay.endUtcTime));
    }

    [Fact]
    public void Old_mails_get_their_state()
    {
        Start();
        AssetInboxItem used = null!, expired = null!, open = null!;
        Act(() =>
        {
            var inbox = Get<SubPlayerData_Inbox>();
            used = inbox.Apply_Add_Inbox("", null, Value(AssetId.Asset_Gold, 1), 30);
            expired = inbox.Apply_Add_Inbox("", null, Value(AssetId.Asset_Gold, 1), 1);
            open = inbox.Apply_Add_Inbox("", null, Value(AssetId.Asset_Gold, 1), 30);
        });
        (used.isUsed, used.usedType) = (true, InboxUsedType.Admin);
        Player.tableVersion = "0.94";

        // Two days later the mail with a period of one day has run out and the 30-day one has not.
        // The mail marked as used by Admin becomes Recovered.
        Assert.Equal("", Player.Migration(Tables("0.94", "0.95"), "0.95", Now.AddDays(2)));

        Assert.Equal((InboxStateType.Recovered, InboxStateType.Expired, InboxStateType.Normal), (used.stateType, expired.stateType, open.stateType));
        // An expired mail must also give up its key, or it would keep the inbox dot lit.
        Assert.DoesNotContain(expired.Key, Player.SubPlayerData_Noti.Get_NotiInfo(NotiInfoId.MainMenu_Inbox)!.key_HashSet);
    }

    private Dictionary<string, Table> Tables(params string[] p_Versions) => p_Versions.ToDictionary(v => v, _ => Player.table);

    /// <summary>
    /// Parsed text without an offset has no kind. SpecifyKind marks it as UTC without shifting the
    /// hours.
    /// </summary>
    private static DateTime Utc(string p_Text) => DateTime.SpecifyKind(DateTime.Parse(p_Text, CultureInfo.InvariantCulture), DateTimeKind.Utc);
}
