/*
 * Defines the assets a player can own and the timers that refill them. Static builders make single
 * rows with defaults that suit most tests, and Add_Assets registers a row for each id in the three
 * lists, then the assets that need a special row. Tickets depend on a chain of ids: a ticket names
 * a week, the week names a day, and the day holds the start hour. Add_Account adds the first
 * goddess level and its challenge grade.
 */
namespace ROzuredura.Tests.Rules;

public sealed partial class TableFixture
{
    /// <summary>
    /// An id listed here gets a row with no practical upper limit and a starting count of 0.
    /// Asset_Gem is left out because its row has to point to two others.
    /// </summary>
    private static readonly string[] Moneys =
    [
        AssetId.Asset_Gold, AssetId.Asset_GemFree, AssetId.Asset_GemCash, AssetId.Asset_DragonStone,
        AssetId.Asset_DragonSoul, AssetId.Asset_LuckCommon10,
        AssetId.Asset_HealthStone, AssetId.Asset_EggOpenTicketExtra, AssetId.Asset_BlackShard, AssetId.Asset_ShinyShard, AssetId.Asset_CondensedMana,
        AssetId.Asset_HonorCoin, AssetId.Asset_AncientJewel, AssetId.Asset_ContributionCoin, AssetId.Asset_SuperEggBoost, AssetId.Asset_CrackCoin,
        AssetId.Asset_Event1YearCoin,
    ];

    /// <summary>
    /// Asset_Egg and Asset_Rush are missing here because they need the row type with abilities.
    /// </summary>
    private static readonly string[] Energies =
    [
        AssetId.Asset_TreasureBox, AssetId.Asset_ComebackTicket, AssetId.Asset_AutoHandPlay, AssetId.Asset_AutoHandPlayCash,
        AssetId.Asset_DailyBossTicket, AssetId.Asset_DealBossTicket, AssetId.Asset_RankingPVPTicket, AssetId.Asset_DragonSearchTicket,
        AssetId.Asset_ArtifactSearchTicket,
    ];

    private static readonly string[] Tickets =
    [
        AssetId.Asset_DailyQuestTicket, AssetId.Asset_AttendanceTicket, AssetId.Asset_JourneyTicket, AssetId.Asset_SecretMarketTicket,
        AssetId.Asset_GuildMissionTicket, AssetId.Asset_DailyBossRemainChargeCount, AssetId.Asset_DealBossRemainChargeCount,
        AssetId.Asset_JourneyRemainChargeCount, AssetId.Asset_RankingPVPRemainChargeCount,
        AssetId.Asset_EggOpenTicket, AssetId.Asset_EggOpenTicketDebuff1, AssetId.Asset_EggOpenTicketDebuff2,
    ];

    /// <summary>
    /// Tests that need a cap or a starting amount pass them here. By default the count may grow up
    /// to long.MaxValue.
    /// </summary>
    public static SubTableItem_AssetMoney Money(string p_AssetId, long p_MaxCount = long.MaxValue, long p_InitialCount = 0) =>
        new() { assetId = p_AssetId, maxCount = p_MaxCount, initialCount = p_InitialCount };

    /// <summary>Refills one unit in a number of seconds.</summary>
    public static SubTableItem_AssetEnergy Energy(
        string p_AssetId, int p_ChargeTime, int p_MaxCountByTime, int p_MaxCount = 1000, int p_InitialCount = 0) =>
        Set_Energy(new(), p_AssetId, p_ChargeTime, p_MaxCountByTime, p_MaxCount, p_InitialCount);

    /// <summary>One charge a day at five in the morning.</summary>
    public static SubTableItem_AssetOnTime Ticket(
        string p_AssetId, int p_MaxCountByTime = 1, int p_InitialCount = 0, string p_TimerWeekId = "EveryDay") => new()
    {
        assetId = p_AssetId, chargeCount = 1, maxCount = 1000, maxCountByTime = p_MaxCountByTime,
        initialCount = p_InitialCount, timerWeekId = p_TimerWeekId,
    };

    public static SubTableItem_TimerWeek Week(string p_TimerWeekId, string p_TimerDayId) =>
        new() { timerWeekId = p_TimerWeekId, timerDayId_Array = [.. Enumerable.Repeat(p_TimerDayId, 7)] };

    /// <summary>
    /// Takes the row from the caller so that a derived type can be filled as well. It changes that
    /// row and returns the same object.
    /// </summary>
    private static SubTableItem_AssetEnergy Set_Energy(
        SubTableItem_AssetEnergy p_Row, string p_AssetId, int p_ChargeTime, int p_MaxCountByTime, int p_MaxCount, int p_InitialCount)
    {
        p_Row.assetId = p_AssetId;
        p_Row.chargeTimeMode = true;
        p_Row.chargeTime = p_ChargeTime;
        p_Row.maxCountByTime = p_MaxCountByTime;
        p_Row.maxCount = p_MaxCount;
        p_Row.initialCount = p_InitialCount;
        return p_Row;
    }

    private void Add_Assets()
    {
        foreach (string id in Moneys) Add(Money(id));
        // One unit an hour up to 5, so an empty energy is full again after five hours.
        foreach (string id in Energies) Add(Energy(id, 3600, 5));
        foreach (string id in Tickets) Add(Ticket(id));

        SubTableItem_AssetMoney gem = Money(AssetId.Asset_Gem);
        // Asset_Gem stands for the free and the paid gems together. Both have rows of their own
        // from the first loop.
        gem.colonyAssetId = AssetId.Asset_GemFree;
        gem.colonyAssetId2 = AssetId.Asset_GemCash;
        Add(gem);

        // The egg starts with 20, which is also its limit by time, so refilling begins only after
        // some are spent. One comes back every 6 seconds, 120 seconds for all 20.
        SubTableItem_AssetEnergy egg = Set_Energy(new SubTableItem_AssetEnergyWithAbility(), AssetId.Asset_Egg, 6, 20, 1000, 20);
        egg.canBoostDebuff = true;
        Add(egg);
        Add(Set_Energy(new SubTableItem_AssetEnergyWithAbility(), AssetId.Asset_Rush, 3600, 3, 1000, 0));

        foreach (string attribute in new[] { AttributeId.Neutral, AttributeId.Fire, AttributeId.Water, AttributeId.Tree })
            Add(new SubTableItem_AssetAttributeEssence { assetId = AttributeId.ToAssetId(attribute), attributeId = attribute, maxCount = long.MaxValue });
        Add(new SubTableItem_AssetInboxItem { assetId = "Inbox_Default" });

        Add("Day_5", new SubTableItem_TimerDay { timerDayId = "Day_5", startTime = 5 });
        // This id must stay equal to the default of Ticket, and "Day_5" to the id of the row
        // above.
        Add("EveryDay", Week("EveryDay", "Day_5"));
        Add("SeedOffset_0", new SubTableItem_SeedOffset { seedOffsetId = "SeedOffset_0" });
        Config(ConfigId.PlayerNicknameChangeCost, 100);
        Config(ConfigId.ConfirmNoticeReward, 50);
    }

    private void Add_Account()
    {
        // Add_Dragons adds a row for goddess level 1 too, with the level limits of the dragons.
        Add(1, new SubTableItem_GoddessLevel { goddessLevel = 1 });
        Add(1, new SubTableItem_GoddessChallengeGrade { goddessLevel = 1, challengeGrade = 1 });
    }
}
