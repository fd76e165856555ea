/*
 * Fills the shop, artifact and goddess tables of a TableFixture with small rows that tests can
 * work out by hand. Fill calls the three Add_ methods, and what they make goes into the fixture
 * they are given. Item, Cash and Daily each build one shop row, while Cloth and Late change a row
 * and hand it back so that calls can be nested. Rows point to each other by plain string ids:
 * "RandomRare" and "RandomEpic" must match the boxes that Add_Combining draws.
 */
namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

public static partial class RichTables
{
    private static void Add_Shop(TableFixture p_Tables)
    {
        // The flag at the end of each pay sends it to the inbox. "CashGem" has both kinds, 100
        // cash gems paid directly and 5 gold by mail, and the refund test counts on exactly that
        // split.
        p_Tables.Shop(
            Item("Gold", ShopResetStockType.Daily, (AssetId.Asset_Gold, 100, false), ("RandomRare", 2, false)),
            Item("Mail", ShopResetStockType.Weekly, (AssetId.Asset_Gem, 10, true), (AssetId.Asset_Rush, 1, false)),
            Item("Month", ShopResetStockType.Monthly, ("RandomEpic", 1, false)),
            Cash("CashGem", (AssetId.Asset_GemCash, 100, false), (AssetId.Asset_Gold, 5, true)),
            Cash("CashTrack", (AssetId.Asset_Event1YearCoin, 1, false)),
            Daily("shop_item_flat_rate_autoplay_1", AssetId.Asset_AutoHandPlayCash, p_Inbox: false),
            Daily("DailyMail", "RandomRare", p_Inbox: true));
        p_Tables.Config(ConfigId.WithdrawalOfSubscriptionDays, 7);
        p_Tables.Add(
            "Restriction",
            new SubTableItem_RestrictionCharacter { id = "Restriction", characterId = "fire_1", totalAddedCount = new(true, 5) });
        // The ids tie three rows together: this charge refills "Month" and depends on the
        // restriction "Restriction", which asks for fire_1. Renaming one of them means renaming
        // the others.
        p_Tables.Add("Charge", new SubTableItem_ShopItemCharge
        {
            id = "Charge", shopItemId = "Month", restrictionId = "Restriction", chargeStock = 2,
            useOverridePeriod = true, day = 3,
            repeatDateTime = new() { repeatDateType = RepeatDateType.Weekly, dayOfWeek = 3 },
        });
        p_Tables.Config(ConfigId.SecretMarketItemCount, 3);
        for (int i = 0; i < 5; i++)
        {
            // Five rows for three places, so a choice has to be made. Weights run from 1 to 5 and
            // prices from 0 to 400 gold; row 0 costs nothing and is the one that may repeat.
            p_Tables.Add($"Secret_{i}", new SubTableItem_SecretMarketItem
            {
                id = $"Secret_{i}", weight = i + 1, isRepeat = i == 0,
                sellAssetId = i % 2 == 0 ? "RandomRare" : AssetId.Asset_Rush,
                sellAssetCount = i + 1, costAssetId = AssetId.Asset_Gold, costAssetCount = 100 * i,
            });
        }
    }

    /// <summary>
    /// Three in stock at 7 gems each: buying all of them takes 21 gems, which the shop test relies
    /// on. Day 31 is missing from some months, so a monthly reset has to cope with short ones.
    /// </summary>
    private static SubTableItem_ShopItem Item(
        string p_Id, ShopResetStockType p_Reset, params (string AssetId, int Count, bool Inbox)[] p_Pays) => new()
    {
        shopItemId = p_Id, shopItemGroupId = "Group", strId_Name = p_Id, costAssetId = AssetId.Asset_Gem,
        costAssetCount = 7, isLimitedStock = true, stock = 3, maxStock = 3,
        resetStockType = p_Reset, resetStockDayOfMonth = 31, resetStockTimeOfDay = 5, characterLuck = 1, payInfoList = Pays(p_Pays),
    };

    /// <summary>
    /// Sets a cash amount but no cost asset and no stock limit, unlike Item.
    /// </summary>
    private static SubTableItem_ShopItem Cash(string p_Id, params (string AssetId, int Count, bool Inbox)[] p_Pays) =>
        new() { shopItemId = p_Id, shopItemGroupId = "Group", strId_Name = p_Id, cashAmount = 1000, payInfoList = Pays(p_Pays) };

    /// <summary>
    /// One flag sets both the inbox and the overlap, so the two daily items differ in both at once.
    /// Each pays 2 of its asset over 3 days.
    /// </summary>
    private static SubTableItem_ShopItem Daily(string p_Id, string p_AssetId, bool p_Inbox) => new()
    {
        shopItemId = p_Id, shopItemGroupId = "Group", strId_Name = p_Id, cashAmount = 5000, dailyPayOverlap = p_Inbox,
        dailyPayInfo_List = [new() { dayCount = 3, timeOfDay = 5, isSendInbox = p_Inbox, assetId = p_AssetId, assetCount = 2 }],
    };

    private static List<SubTableItem_ShopItem.PayInfo> Pays((string AssetId, int Count, bool Inbox)[] p_Pays) =>
        [.. p_Pays.Select(static pay => new SubTableItem_ShopItem.PayInfo { assetId = pay.AssetId, assetCount = pay.Count, sendInbox = pay.Inbox })];

    private static void Add_Artifacts(TableFixture p_Tables)
    {
        for (int i = 0; i < 4; i++)
        {
            // The lambda reads i, which a for loop shares between its rounds, so the right stat
            // depends on the lambda running before the round ends. Only artifact 0 has a maximum
            // low enough, 3, to be reached quickly.
            p_Tables.Artifact(
                $"Artifact_{i}", i % 2,
                row => TableFixture.Buff(row, i % 2 == 0 ? StatType.Damage : StatType.Hp, 5, p_MaxLevel: i == 0 ? 3 : 500));
            p_Tables.Add(
                i,
                new SubTableItem_ArtifactPrice { starCount = i, price_Dic = new() { [AssetId.Asset_Gold] = 50 * (i + 1) }, extractionAssetId = AssetId.Asset_AncientJewel, extractionAssetCount = 2 });
        }
        // Whole-number division raises the cost by one every 50 levels: 1 for levels 0 to 49, 4
        // for levels 150 to 199.
        for (int i = 0; i < 200; i++)
            p_Tables.Add(
                i,
                new SubTableItem_ArtifactCost { level = i, costCount = 1 + i / 50, costAssetId = AssetId.Asset_AncientJewel, costAssetCountArray = [1, 2, 3] });
        Draw(p_Tables, "RandomArtifact", [.. Enumerable.Range(0, 4).Select(static i => ($"Asset_Artifact_{i}", 1, 1, i + 1))]);
        // The three rows step through the switches: row 0 has neither, row 1 uses the artifact
        // price, row 2 has that and the free one.
        for (int i = 0; i < 3; i++)
            p_Tables.Add(
                i,
                new SubTableItem_SearchArtifact { index = i, randomBoxId = "RandomArtifact", priceAssetId = AssetId.Asset_Gold, priceAssetCount = 30, useArtifactPrice = i > 0, freeOnAllPurchase = i == 2 });
        p_Tables.Config(ConfigId.SearchArtifactAllbuyDiscount, 0.3);
    }

    private static void Add_Goddess(TableFixture p_Tables)
    {
        p_Tables.Pair("Cloth", p_Multiple: new() { DamagePerSec = 0.1f });
        for (int i = 0; i < 3; i++)
        {
            p_Tables.Add($"Cloth_{i}", new SubTableItem_GoddessCloth
            {
                id = $"Cloth_{i}", firstLevel = i == 0 ? 1 : 0, maxLevel = 4, holdFirstPairStatId = "Cloth",
                holdAddPairStatId = "Cloth", equipFirstPairStatId = "Cloth", equipAddPairStatId = "Cloth",
                holdFirstRushPassStage = 1, equipAddRushPassStage = 1, unlockCostAssetId = AssetId.Asset_Gem,
                unlockCostAssetValue = 30, normalCostAssetId = AssetId.Asset_Gold, normalCostAssetFirstValue = 10,
                normalCostAssetAddValue = 10, specialCostInterval = 2, specialCostAssetId = AssetId.Asset_Gold, specialCostAssetFirstValue = 5,
            });
            p_Tables.Lab($"LabCloth_{i}", row => Cloth(TableFixture.Buff(row, StatType.Defense, 2)), p_FirstLevel: i < 2 ? 1 : 0);
        }
        foreach (string kind in new[] { "RushPassStage", "RushPassStageBonus", "OfflineEfficiency", "OfflineMarch", "OpenEggJumpChance", "CombineJumpChance", "StartStageJump" })
            p_Tables.Lab(kind, row => TableFixture.Ability(row, kind, 10));
        p_Tables.Lab("Energy", static row => TableFixture.Ability(row, "AssetEnergyMaxCountByTime", 2, p_Category: AssetId.Asset_Rush));
        p_Tables.Lab("ByComeback", static row => Late(TableFixture.Buff(row, StatType.Damage, 3, p_Attribute: AttributeId.Fire)));
    }

    private static SubTableItem_GoddessShop Cloth(SubTableItem_GoddessShop p_Row)
    {
        p_Row.itemType = GoddessShopItemType.Cloth;
        return p_Row;
    }

    /// <summary>
    /// Makes the row free but bound to two comebacks, so that the count alone holds it back.
    /// </summary>
    private static SubTableItem_GoddessShop Late(SubTableItem_GoddessShop p_Row)
    {
        (p_Row.unlockPrice, p_Row.unlockComebackCount) = (0, 2);
        return p_Row;
    }
}
