/*
 * Tests what battles against the daily boss, the deal boss and the world boss cost, pay and
 * record. Enter, Sweep and Buy run the matching daily boss action for the player at the current
 * time, and the tests compare fail types and ticket counts around them. The tables come from
 * RichTables.Fill, so the expected prices and numbers of steps depend on it.
 */
using ROzuredura.Tests.Rules.Actions.RandomPlay;
using ROzuredura.Tests.Rules.Dragons;

namespace ROzuredura.Tests.Rules.Actions;

public class BossActionTests : DragonTest
{
    private const string Daily = "DailyBoss_Fire", Deal = "DealBoss_Neutral";

    [Fact]
    public void Only_a_victory_over_the_daily_boss_costs_a_ticket()
    {
        Start(RichTables.Fill);
        // Entering needs a ticket but doesn't take it: of the two granted, both are left after the
        // loss and one after the victory.
        Assert.Equal(ActionItem_DailyBoss_Start.FailType.NotEnoughTicket, Enter(0).failType);
        Grant(AssetId.Asset_DailyBossTicket, 2);
        Enter(0);
        ActionItem_DailyBoss_Fail.Run(Player, Now, 100);
        Assert.Equal(2, CountOf(AssetId.Asset_DailyBossTicket));
        Enter(0);
        ActionItem_DailyBoss_Success win = ActionItem_DailyBoss_Success.Run(Player, Now, 100);
        // The values are read from left to right, so the tickets are counted before Enter(1),
        // which succeeds now that step 0 is beaten.
        Assert.Equal((true, 1, ActionResultType.Success), (win.isFirstClear, CountOf(AssetId.Asset_DailyBossTicket), Enter(1).actionResultType));
        Assert.NotEmpty(win.assetList);
        TakeErrors();
    }

    [Fact]
    public void A_step_of_the_daily_boss_is_swept_once_the_next_is_beaten()
    {
        Start(RichTables.Fill);
        Grant(AssetId.Asset_DailyBossTicket, 9);
        for (int i = 0; i < 4; i++)
        {
            // Each step is swept before it is beaten itself. Steps 0 to 2 ask for the next one to
            // be cleared; step 3 has no next one and is refused as the last, even after its own
            // victory.
            Assert.Equal(
                i == 3 ? ActionItem_DailyBoss_ImmediateSuccess.FailType.LastStep : ActionItem_DailyBoss_ImmediateSuccess.FailType.NeedToClearNextStep,
                Sweep(i).failType);
            Enter(i);
            ActionItem_DailyBoss_Success.Run(Player, Now, 100);
        }
        // Four victories take 9 tickets down to 5, and the sweep of step 2 takes one more. The
        // refused sweeps cost none.
        Assert.Equal((ActionResultType.Success, 4), (Sweep(2).actionResultType, CountOf(AssetId.Asset_DailyBossTicket)));
        Assert.Equal(ActionItem_DailyBoss_ImmediateSuccess.FailType.LastStep, Sweep(3).failType);
    }

    [Fact]
    public void Tickets_get_dearer_until_none_is_left_to_buy()
    {
        Start(t =>
        {
            RichTables.Fill(t);
            // Leaves two purchases, so that the third fails for want of charges and not of gems.
            SubTableItem_AssetOnTime remain = TableFixture.Ticket(AssetId.Asset_DailyBossRemainChargeCount, p_MaxCountByTime: 2, p_InitialCount: 2);
            remain.maxCount = 2;
            t.Add(remain);
        });
        Grant(AssetId.Asset_Gem, 25);
        // The first ticket costs 10 of the 25 gems. The second costs 20, so with 15 in hand the
        // action reports the 5 that are missing.
        Assert.Equal((ActionResultType.Success, 15), (Buy().actionResultType, CountOf(AssetId.Asset_Gem)));
        Assert.Equal(5, ((AssetCountable)Buy().notEnoughAsset!).Count);
        Grant(AssetId.Asset_Gem, 25);
        // The refused purchase took nothing: 15 and 25 make 40, and the price of 20 leaves 20.
        Assert.Equal((ActionResultType.Success, 20, 2), (Buy().actionResultType, CountOf(AssetId.Asset_Gem), CountOf(AssetId.Asset_DailyBossTicket)));
        Assert.Equal(ActionItem_DailyBoss_ChargeTicket.FailType.NotEnoughChargeCount, Buy().failType);
    }

    [Fact]
    public void The_best_damage_is_kept_with_its_team()
    {
        Start(RichTables.Fill);
        Hold("fire_1");
        Hold("tree_1");
        Grant(AssetId.Asset_DealBossTicket, 3);
        var records = Get<SubPlayerData_DealBoss>();
        // Both teams do the same damage, which shows that a tie doesn't replace the earlier
        // record: fire_1 stays.
        foreach ((string dragon, long damage) in new[] { ("fire_1", 500L), ("tree_1", 500L) })
        {
            ActionItem_Character_SaveTeam.Run(Player, Now, Deal, [dragon]);
            ActionItem_DealBoss_Start.Run(Player, Now, Deal);
            Assert.NotEmpty(ActionItem_DealBoss_End.Run(Player, Now, Deal, -1, damage).addedAssets);
        }
        Assert.Equal(["fire_1"], records.Get_DataRecord(Deal)!.charId_List);
        // This end has no start before it and another fourth argument than the two above. It is an
        // error despite its higher damage and takes no ticket, so one of three remains.
        Assert.Equal(
            (ActionResultType.Error, 1),
            (ActionItem_DealBoss_End.Run(Player, Now, Deal, 99, 900).actionResultType, CountOf(AssetId.Asset_DealBossTicket)));
        TakeErrors();
    }

    [Fact]
    public void A_beaten_world_boss_is_gone_for_hours_and_a_lost_battle_changes_nothing_of_it()
    {
        Start(RichTables.Fill);
        var boss = Get<SubPlayerData_WorldBoss>();
        (string Id, DateTime Time) first = (boss.worldBossId, boss.activeUtcTime);
        // A loss pays nothing and leaves the boss, its time and its phase as they were.
        Assert.Empty(ActionItem_WorldBoss_End.Run(Player, Now, 0, false).addedAssetList);
        Assert.Equal((first, 0), ((boss.worldBossId, boss.activeUtcTime), boss.phase));
        Assert.NotEmpty(ActionItem_WorldBoss_End.Run(Player, Now, 0, true).addedAssetList);
        // After the victory the boss isn't active yet, so a second one at the same moment is an
        // error and the phase stays at 1.
        Assert.Equal((ActionResultType.Error, 1), (ActionItem_WorldBoss_End.Run(Player, Now, 0, true).actionResultType, boss.phase));
        Assert.InRange(boss.activeUtcTime - Now, TimeSpan.FromHours(2), TimeSpan.FromHours(30));
        TakeErrors();
    }

    private ActionItem_DailyBoss_Start Enter(int p_StageIndex) => ActionItem_DailyBoss_Start.Run(Player, Now, Daily, p_StageIndex);

    private ActionItem_DailyBoss_ImmediateSuccess Sweep(int p_StageIndex) =>
        ActionItem_DailyBoss_ImmediateSuccess.Run(Player, Now, Daily, p_StageIndex);

    private ActionItem_DailyBoss_ChargeTicket Buy() => ActionItem_DailyBoss_ChargeTicket.Run(Player, Now);
}
