/*
 * Checks an energy whose count grows, or drains, with time. The count is computed from the stored
 * amount and the time since the last refresh; reading it stores nothing, and only actions such as
 * Apply_Refresh or Apply_Consume write the result back. The tests move the clock with Wait, read
 * the count, and store it through Act. Between them they cover boosts, the ceiling for timed
 * charging, stopped time and abilities that change the pace.
 */
namespace ROzuredura.Tests.Rules.Player.Assets;

public class AssetEnergyTests : PlayerTest
{
    private const string Id = "Asset_TestEnergy";

    private void Start(SubTableItem_AssetEnergy p_Row) => Start(t => t.Add(p_Row));

    /// <summary>
    /// ChargeTime is in seconds per unit, and MaxCountByTime is where timed charging ends; 1000 is
    /// the separate maximum of the asset.
    /// </summary>
    private static SubTableItem_AssetEnergy Boostable(int p_ChargeTime, int p_MaxCountByTime, int p_InitialCount)
    {
        SubTableItem_AssetEnergy row = TableFixture.Energy(Id, p_ChargeTime, p_MaxCountByTime, 1000, p_InitialCount);
        row.canBoostDebuff = true;
        return row;
    }

    [Fact]
    public void A_boost_that_ended_meanwhile_speeds_up_only_the_time_before_its_end()
    {
        Start(Boostable(6, 20, 5));
        var energy = Owned<AssetEnergy>(Id);
        Wait(TimeSpan.FromSeconds(3));
        Act(() => energy.Apply_Boosting(2, Now, 10, "Ad"));
        // Three of six seconds have passed, half a unit on top of the initial 5.
        Assert.Equal(LongFloat.Create(5.5), energy.LongFloatCount);

        Wait(TimeSpan.FromSeconds(33));
        // Ten boosted seconds count double, the other 23 once: 43 seconds at 6 per unit are
        // 7.1666, and with 5.5 that makes 12.6666.
        Assert.Equal(12, energy.Count);
        Act(() => energy.Apply_Refresh(Now));

        // The amount is held as an integer of 100000 parts per unit, with the rest cut off.
        Assert.Equal(1266666, energy._longFloatCount.multipliedValue);
        Assert.Equal(12, energy._count);
        Assert.False(energy.UseBoosting);
        Assert.Equal("Ad", energy.PrevBoostingTag);
        Assert.Equal(Now, energy.LastRefreshDateTime);
    }

    [Fact]
    public void A_time_limit_counts_the_first_hours_only_and_a_boost_only_within_them()
    {
        SubTableItem_AssetEnergy row = Boostable(10, 10000, 0);
        row.maxCount = 10000;
        row.chargeLimitTimeFromLastRefresh = 3600;
        Start(row);
        var energy = Owned<AssetEnergy>(Id);
        Act(() => energy.Apply_Boosting(2, Now, 600, "Ad"));

        Wait(TimeSpan.FromMinutes(1));
        Assert.Equal(12, energy.Count);
        Wait(TimeSpan.FromHours(6));
        // Only the first 3600 seconds after the last refresh charge: 600 of them doubled plus 3000
        // plain make 4200, at 10 per unit 420. The look after one minute did not move that start.
        Assert.Equal(420, energy.Count);
    }

    [Fact]
    public void Progress_survives_below_the_ceiling_and_starts_anew_from_it()
    {
        Start(TableFixture.Energy(Id, 60, 5, 1000, 2));
        var energy = Owned<AssetEnergy>(Id);
        Wait(TimeSpan.FromSeconds(90));
        Act(() => energy.Apply_Consume(1));
        // 90 seconds bring 2 to 3.5; consuming 1 keeps the half unit.
        Assert.Equal(LongFloat.Create(2.5), energy.LongFloatCount);

        Grant(Id, 10);
        Wait(TimeSpan.FromDays(3));
        Assert.Equal(12, energy.Count);
        Act(() => energy.Apply_Consume(8));
        // The grant made 12.5, above the ceiling of 5, where no progress is kept. Consuming 8
        // therefore leaves 4 and not 4.5, and the next unit takes a full 60 seconds.
        Assert.Equal((LongFloat)4, energy.LongFloatCount);

        Wait(TimeSpan.FromSeconds(59));
        Assert.Equal(4, energy.Count);
        Wait(TimeSpan.FromSeconds(1));
        Assert.Equal(5, energy.Count);
    }

    [Fact]
    public void Stopped_time_never_charges()
    {
        Start(TableFixture.Energy(Id, 60, 100));
        var energy = Owned<AssetEnergy>(Id);
        Wait(TimeSpan.FromSeconds(150));
        Act(() => Assert.True(energy.Apply_StopCharge(true, Now)));
        Wait(TimeSpan.FromDays(1));
        Assert.Equal(LongFloat.Create(2.5), energy.LongFloatCount);
        // Read twice on purpose: the first look must not alter what the second one sees.
        Assert.Equal(LongFloat.Create(2.5), energy.LongFloatCount);

        Act(() => Assert.True(energy.Apply_StopCharge(false, Now)));
        Wait(TimeSpan.FromSeconds(30));

        // The half unit from before the stop is still there, so 30 seconds complete the third; the
        // stopped day adds nothing.
        Assert.Equal((LongFloat)3, energy.LongFloatCount);
        Act(() => Assert.False(energy.Apply_StopCharge(false, Now)));
    }

    [Fact]
    public void A_draining_energy_falls_to_its_floor_and_reports_what_it_lost()
    {
        // A negative charge time drains one unit per 60 seconds, and the 2 is then a floor instead
        // of a ceiling.
        Start(TableFixture.Energy(Id, -60, 2, 1000, 10));
        var energy = Owned<AssetEnergy>(Id);
        int consumed = 0;
        energy.OnApplied_CountConsumed += () => consumed++;

        Wait(TimeSpan.FromSeconds(90));
        Assert.Equal(LongFloat.Create(8.5), energy.LongFloatCount);
        Act(() => energy.Apply_Refresh(Now));
        // 8.5 is stored with a whole count of 8, so two whole units are gone from 10, reported in
        // one event.
        Assert.Equal((8, 2, 1), (energy._count, energy._totalConsumedCount, consumed));

        Wait(TimeSpan.FromHours(1));
        Act(() => energy.Apply_Refresh(Now));
        Assert.Equal(2, energy._count);
    }

    [Theory]
    [InlineData(24, 1)]
    [InlineData(24, 24 * 60)]
    [InlineData(24 * 40, 7 * 60)]
    public void However_often_it_is_refreshed_the_same_time_gives_the_same_count(int p_Hours, int p_MinutesBetween)
    {
        Start(TableFixture.Energy(Id, 1000, 100000, 100000));
        var energy = Owned<AssetEnergy>(Id);
        for (int minute = 0; minute < p_Hours * 60; minute += p_MinutesBetween)
        {
            // The last step is shortened so that the total time is exact, as 40 days do not divide
            // by 7 hours.
            Wait(TimeSpan.FromMinutes(Math.Min(p_MinutesBetween, p_Hours * 60 - minute)));
            Act(() => energy.Apply_Refresh(Now));
        }
        // 24 hours at 1000 seconds per unit give 86.4. Up to 1440 refreshes may each round, and
        // the tolerance keeps that error from adding up unnoticed.
        Assert.Equal(p_Hours * 3600 / 1000.0, energy.LongFloatCount, 0.1);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(17)]
    [InlineData(7 * 60)]
    public void A_boost_a_day_adds_its_own_time_whatever_the_rhythm(int p_MinutesBetween)
    {
        SubTableItem_AssetEnergy row = Boostable(1000, 100000, 0);
        row.maxCount = 100000;
        // A start at 23:30 makes the boosted hour run across midnight. With steps of 7 hours its
        // end falls inside the first step, with 17 minutes between two refreshes.
        Start(t => t.Add(row), p_Created: new(2026, 2, 20, 23, 30, 0, DateTimeKind.Utc));
        var energy = Owned<AssetEnergy>(Id);
        const int days = 20;
        for (int day = 0; day < days; day++)
        {
            DateTime tomorrow = Now.AddDays(1);
            Act(() => energy.Apply_Boosting(3, Now, 3600, "Ad"));
            while (Now < tomorrow)
            {
                Wait(TimeSpan.FromMinutes(Math.Min(p_MinutesBetween, (tomorrow - Now).TotalMinutes)));
                Act(() => energy.Apply_Refresh(Now));
            }
            Assert.False(energy.UseBoosting);
        }
        // A triple pace for 3600 seconds adds two more hours' worth: 20 days of 86400 + 7200
        // seconds give 1872.
        Assert.Equal(days * (86400 + 2 * 3600) / 1000.0, energy.LongFloatCount, 0.3);
        Assert.Equal(days, energy.boostingCount_Dic["Ad"]);
    }

    [Fact]
    public void Abilities_quicken_an_energy_and_raise_its_ceiling()
    {
        Start(t => t
            .Lab("Quick", r => TableFixture.Ability(r, "AssetEnergyChargeTime", -2, p_Category: AssetId.Asset_Egg), 1)
            .Lab("Large", r => TableFixture.Ability(r, "AssetEnergyMaxCountByTime", 5, p_Category: AssetId.Asset_Egg), 1)
            .Lab("Instant", r => TableFixture.Ability(r, "AssetEnergyChargeTime", -3600, p_Category: AssetId.Asset_Rush), 1));
        var egg = Owned<AssetEnergy>(AssetId.Asset_Egg);
        Assert.Equal((25, 20), (egg.MaxCountByTime, egg.Count));
        Wait(TimeSpan.FromSeconds(8));
        Assert.Equal(22, egg.Count);
        Wait(TimeSpan.FromHours(1));
        Assert.Equal(25, egg.Count);

        Assert.Equal(3, CountOf(AssetId.Asset_Rush));
        Assert.NotEmpty(TakeErrors());
    }

    /// <summary>Screens read the count all the time, the server's replay never does.</summary>
    [Fact]
    public void A_look_at_the_count_changes_nothing()
    {
        Assert.Equal(Charge(false), Charge(true));

        LongFloat Charge(bool p_Looks)
        {
            Start(t => t.Lab("Quick", r => TableFixture.Ability(r, "AssetEnergyChargeTime", -2, p_Category: AssetId.Asset_Egg)));
            var egg = Owned<AssetEnergy>(AssetId.Asset_Egg);
            Act(() => egg.Apply_Consume(15));
            Wait(TimeSpan.FromSeconds(9));
            if (p_Looks) Assert.True(egg.Count > 5);
            // The pace changes here while nine seconds are not yet stored. Had the look stored
            // them at the old pace, the two runs could end with different amounts.
            Act(() => Get<SubPlayerData_GoddessShop>()._dataGoddessShopItem_Dic["Quick"].Apply_Upgrade_Level(1));
            Act(() => egg.Apply_Refresh(Now));
            return egg._longFloatCount;
        }
    }

    /// <summary>
    /// After 24 seconds the count is 2.4. A target of -1 means the next whole unit, 0.6 away or 36
    /// seconds; 9 is cut to the ceiling of 5, 2.6 away or 156 seconds; 2 is already reached.
    /// </summary>
    [Theory]
    [InlineData(-1, 36)]
    [InlineData(4, 96)]
    [InlineData(9, 156)]
    [InlineData(2, 0)]
    public void The_remaining_time_ends_at_the_ceiling(long p_Target, double p_Seconds)
    {
        Start(TableFixture.Energy(Id, 60, 5, 1000, 2));
        Wait(TimeSpan.FromSeconds(24));
        Assert.Equal(LongFloat.Create(p_Seconds), Owned<AssetEnergy>(Id).Get_RemainSec_ToCount(Now, p_Target));
    }

    [Fact]
    public void Inside_an_action_the_count_is_the_one_at_its_time()
    {
        Start(TableFixture.Energy(Id, 60, 100));
        var energy = Owned<AssetEnergy>(Id);
        DateTime actionTime = Now.AddMinutes(5);
        Wait(TimeSpan.FromMinutes(9));

        long counted = 0;
        // The action is dated five minutes in while the clock stands at nine, and its reads must
        // use its own time, or a replay would count differently.
        TestAction.Run(Player, actionTime, () => counted = energy.Count);

        Assert.Equal((5, 9), (counted, energy.Count));
    }
}
