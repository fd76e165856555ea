/*
 * Tests the hatching of common dragons and what governs the pace of the egg: boosts paid with gems
 * and the debuff that sets in without ordinary tickets. The tests move the time with Wait or set
 * the player's offset from UTC, and compare exact counts and end times.
 */
namespace ROzuredura.Tests.Rules.Actions;

public class HatchTests : PlayerTest
{
    [Fact]
    public void A_hatch_spends_the_plainest_ticket_and_a_unit_of_the_egg()
    {
        Start();
        // The extra ticket is granted first, so the order of granting cannot be why the plain one
        // is spent first.
        Grant(AssetId.Asset_EggOpenTicketExtra, 1);
        Grant(AssetId.Asset_EggOpenTicket, 1);
        ActionItem_Character_AddCommon hatch = ActionItem_Character_AddCommon.Run(Player, Now);
        Assert.Equal(
            (ActionResultType.Success, CharacterId.DragonCommon00, false),
            (hatch.actionResultType, hatch.addedDataCharacter?.characterId, hatch.isNewChar));
        Assert.Equal(
            (0, 1, 19, 1),
            (CountOf(AssetId.Asset_EggOpenTicket), CountOf(AssetId.Asset_EggOpenTicketExtra), CountOf(AssetId.Asset_Egg), Get<SubPlayerData_Character>().CommonSpawnCount));

        ActionItem_Character_AddCommon.Run(Player, Now);
        // Both tickets are gone by now. The egg stays at 18, so a hatch that fails costs no unit.
        Assert.Equal(ActionResultType.Fail, ActionItem_Character_AddCommon.Run(Player, Now).actionResultType);
        Assert.Equal(18, CountOf(AssetId.Asset_Egg));
    }

    [Fact]
    public void A_boost_that_is_renewed_keeps_the_time_it_has_left_and_none_that_is_over()
    {
        Start();
        Grant(AssetId.Asset_Gem, 1000);
        AssetEnergy egg = Owned<AssetEnergy>(AssetId.Asset_Egg);
        ActionItem_Asset_EggBoostGem.Run(Player, Now);
        Wait(TimeSpan.FromSeconds(480));
        ActionItem_Asset_EggBoostGem.Run(Player, Now);
        // A boost lasts 600 seconds. After 480 of them 120 are left, and 120 + 600 = 720.
        Assert.Equal(720, (egg.BoostingEndTime - Now).TotalSeconds);
        Assert.Equal(ActionItem_Asset_EggBoostAd.ResultType.Fail_AlreadyGem, ActionItem_Asset_EggBoostAd.Run(Player, Now).resultType);
        // Waiting 900 seconds goes 180 past the end. The next boost runs its full 600 from now,
        // with nothing taken off for the gap.
        Wait(TimeSpan.FromSeconds(900));
        ActionItem_Asset_EggBoostGem.Run(Player, Now);
        Assert.Equal(600, (egg.BoostingEndTime - Now).TotalSeconds);
    }

    [Fact]
    public void Without_ordinary_tickets_the_egg_is_slow_until_midnight()
    {
        Start(p_UtcOffsetMin: 540, p_Created: new(2026, 3, 2, 9, 0, 0, DateTimeKind.Utc));
        AssetEnergy egg = Owned<AssetEnergy>(AssetId.Asset_Egg);
        Grant(AssetId.Asset_EggOpenTicketDebuff1, 1);
        Assert.Equal(ActionResultType.Success, ActionItem_Asset_RefreshEggDebuff.Run(Player, Now).actionResultType);
        // With an offset of 540 minutes local midnight is 15:00 UTC, so the debuff ends one second
        // before it. Refreshing again with the same tickets fails.
        Assert.Equal((ActionItem_Asset_RefreshEggDebuff.DebuffStep1, new DateTime(2026, 3, 2, 14, 59, 59)), (egg.DebuffTag, egg.DebuffEndTime));
        Assert.Equal(ActionResultType.Fail, ActionItem_Asset_RefreshEggDebuff.Run(Player, Now).actionResultType);

        // Without even the debuff ticket the second step applies; an ordinary ticket then lifts
        // the debuff altogether.
        Act(() => Wallet.Apply_Consume_Asset(AssetId.Asset_EggOpenTicketDebuff1, 1, out _));
        ActionItem_Asset_RefreshEggDebuff.Run(Player, Now);
        Assert.Equal(ActionItem_Asset_RefreshEggDebuff.DebuffStep2, egg.DebuffTag);
        Grant(AssetId.Asset_EggOpenTicket, 1);
        ActionItem_Asset_RefreshEggDebuff.Run(Player, Now);
        Assert.False(egg.UseDebuff);
    }
}
