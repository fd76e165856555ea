/*
 * Covers the items of the goddess shop: unlocking through a comeback, price and goddess level
 * limits, the message for a locked or limited item, and merging a newer table. Each test starts a
 * player with its own lab rows, whose callback adjusts the row before returning it, and then reads
 * the item by id.
 */
namespace ROzuredura.Tests.Rules.Dragons;

public class GoddessShopTests : DragonTest
{
    private SubPlayerData_GoddessShop Lab => Get<SubPlayerData_GoddessShop>();

    [Fact]
    public void Two_stat_items_unlocked_by_one_comeback_both_reach_every_line()
    {
        // Claws and Teeth cost nothing and need one comeback, so a single Apply_Comeback unlocks
        // both. Their 10% bonuses must add up to 0.2 on each line checked, which fails if the
        // second unlock is missed. Priced keeps its price and must stay locked.
        Start(t => t.Lab("Claws", r => Free(r, p_Comebacks: 1)).Lab("Teeth", r => Free(r, p_Comebacks: 1)).Lab("Priced", r => TableFixture.Buff(r, StatType.Damage, 10)));
        Act(() => Get<SubPlayerData_Campaign>().Apply_Comeback(Get<SubPlayerData_Campaign>().CurrentWorldId, 10, false));

        Assert.False(Lab.Get_DataGoddessShopItem("Claws")!.IsLock);
        Assert.True(Lab.Get_DataGoddessShopItem("Priced")!.IsLock);
        Assert.All(["Fire", "Water"], id => Assert.Equal(0.2f, Line(id).goddessShopItemPairStat.multipleStat.DamagePerSec));
    }

    /// <summary>
    /// Level 0 shows the unlock price; the other prices fit 50 × (level + 1), as in 50 × 30 = 1500.
    /// The goddess level starts at 5 and rises by 3 for each 10 full levels, so level 29 needs 5 +
    /// 2 × 3 = 11.
    /// </summary>
    [Theory]
    [InlineData(0, 1000, 5)]
    [InlineData(1, 100, 5)]
    [InlineData(4, 250, 5)]
    [InlineData(10, 550, 8)]
    [InlineData(29, 1500, 11)]
    public void Price_and_needed_goddess_level_rise_with_the_level(int p_Level, int p_Price, int p_GoddessLevel)
    {
        Start(t => t.Lab("Claws", r =>
        {
            (r.unlockGoddessLevel, r.levelLimit_Step, r.levelLimit_GoddessLevelStep) = (5, 10, 3);
            return TableFixture.Buff(r, StatType.Damage, 1, p_MaxLevel: 50);
        }, p_Level));
        DataGoddessShopItem item = Lab.Get_DataGoddessShopItem("Claws")!;
        Assert.Equal(p_Price, item.Get_PriceToNextLevel().Count);
        Assert.Equal(p_GoddessLevel, item.LimitGoddessLevel);
        Assert.True(item.IsLimitGoddessLevel);
    }

    /// <summary>
    /// The third case shows the step: at item level 2, one full step of 2 adds 6 to the unlock
    /// level 1, giving 7. At item level 1 the step is not yet complete.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 0, "Comebacks 2")]
    [InlineData(0, 4, 0, "Level 4")]
    [InlineData(0, 1, 2, "Level 7")]
    [InlineData(0, 1, 1, "")]
    public void It_says_what_holds_an_item_back(int p_Comebacks, int p_GoddessLevel, int p_Level, string p_Message)
    {
        Start(
            t => t.Text("Str_UI_GoddessShop_UnlockTermsComeback", "Comebacks {0}")
                .Text("Str_UI_GoddessShop_UnlockTermsGoddessLevel", "Level {0}")
                .Lab("Claws", r =>
        {
            (r.unlockComebackCount, r.unlockGoddessLevel, r.levelLimit_Step, r.levelLimit_GoddessLevelStep) = (p_Comebacks, p_GoddessLevel, 2, 6);
            return TableFixture.Buff(r, StatType.Damage, 1);
        }, p_Level));
        Assert.Equal(p_Message, Lab.Get_DataGoddessShopItem("Claws")!.Get_TermsMessage());
    }

    [Fact]
    public void A_newer_table_adds_items_and_keeps_the_old_ones()
    {
        Start(t => t.Lab("Claws", r => TableFixture.Buff(r, StatType.Damage, 1)));
        Act(() => Lab.Get_DataGoddessShopItem("Claws")!.Apply_Upgrade_Level(2));
        // The newer table lists only Teeth. Claws must survive with the level 2 it was raised to,
        // and Teeth enters at its own first level.
        Lab.AddDataFromTable(new TableFixture().Lab("Teeth", r => TableFixture.Buff(r, StatType.Damage, 1), p_FirstLevel: 1).Link());
        Assert.Equal((2, 1), (Lab.Get_DataGoddessShopItem("Claws")!.Level, Lab.Get_DataGoddessShopItem("Teeth")!.Level));
    }

    /// <summary>
    /// Changes the row it is given and returns it, as the Lab callback expects.
    /// </summary>
    private static SubTableItem_GoddessShop Free(SubTableItem_GoddessShop p_Row, int p_Comebacks)
    {
        (p_Row.unlockPrice, p_Row.unlockComebackCount) = (0, p_Comebacks);
        return TableFixture.Buff(p_Row, StatType.Damage, 10);
    }
}
