/*
 * Turns the time away into dragons. Apply_Add_Dragons limits the time, picks the speed by
 * subscription and lets Combine_Eggs work out how many dragons of each grade that time buys. The
 * dragons then go through Apply_Add_Dragon, which raises the character's count and the tally in
 * the result together.
 */
namespace ROzuredura;

/// <summary>Meanwhile the egg went on hatching and equal dragons went on combining.</summary>
public sealed partial class ActionItem_Campaign_OfflineReward
{
    private const int CombinedGrade = 9, MillisecondsPerSecond = 1000;

    private void Apply_Add_Dragons(Campaign_OfflineReward_ResultInfo p_Result)
    {
        DataShopItem? subscription = Get<SubPlayerData_Shop>().DataShopItem_Dic.GetValueOrDefault(ServerActionItem_Shop_Buy.AutoPlaySubscriptionId);
        // Without the shop item the comparison with null is false, so the player counts as having
        // no subscription.
        bool hasSubscription = subscription?.Get_RemainDailyPayDayCount(ActionLocalTime) > 0;
        long limit = Math.Min(
            (long)Table.Get_ConfigInt(ConfigId.OfflineAutoPlayTimeLimit) * SecondsPerHour,
            p_Result.trimElapseTimeSec) * MillisecondsPerSecond;
        LongFloat secondsPerEgg = Table.Get_ConfigLongFloat(
            hasSubscription ? ConfigId.OfflineAutoPlaySpeedOnCash : ConfigId.OfflineAutoPlaySpeedOffCash);
        long[] counts = Combine_Eggs(limit, (long)secondsPerEgg * MillisecondsPerSecond, out long eggs);
        // Leaves before the result is marked, so a time too short for one egg does not show up as
        // offline play.
        if (eggs <= 0) return;

        p_Result.appliedOfflineAutoPlay = true;
        p_Result.useCombineAutoPlay = hasSubscription;
        // Grades below the highest are added in bulk; the highest follows one by one, because each
        // of its dragons has its own roll.
        for (int grade = 0; grade < CombinedGrade; grade++) Apply_Add_Dragon(grade, (int)counts[grade], p_Result);
        int seed = playerData.Get_Seed(SubTable_SeedOffset.CombineJump);
        LongFloat chance = Table.Get_ConfigLongFloat(ConfigId.Common10DragonGetChance);
        long phase = Characters.Get_CombineCount(CharacterId.DragonCommon01);
        // Each dragon of grade 9 may become grade 10 instead. Adding i gives each roll its own
        // phase, continuing from the combine count.
        for (int i = 0; i < counts[CombinedGrade]; i++)
            Apply_Add_Dragon(RandomUtil.Is(seed, chance, phase + i) ? CombinedGrade + 1 : CombinedGrade, 1, p_Result);
        // Capped before the cast, since eggs is a long and could exceed an int.
        Get<SubPlayerData_StackBonus>()
            .Apply_TryAddByTerms(StackBonusTermsType.SpawnEgg, (int)Math.Min(eggs, int.MaxValue), out p_Result.stackPointChangeInfoDic);
    }

    /// <summary>
    /// Spends the time on the highest grade that the player ever had, and the rest on
    /// lower ones. A dragon takes the eggs of all that were combined into it.
    /// </summary>
    private long[] Combine_Eggs(long p_Limit, long p_Interval, out long o_Eggs)
    {
        long[] counts = new long[CombinedGrade + 1];
        o_Eggs = 0;
        // Guards the division below, as the price of a dragon is a multiple of the interval.
        if (p_Interval <= 0) return counts;
        for (int grade = CombinedGrade; grade >= 0; grade--)
        {
            if (Get_DataCharacter(grade) is not { everHave: true }) continue;
            // A dragon of grade g takes 2 to the power g eggs. With 1 second per egg, 23 seconds
            // and grades 0 to 3 once owned, grade 3 costs 8 seconds and gives 2 dragons; the 7
            // seconds left give one each of grades 2, 1 and 0, for 23 eggs in all.
            long eggsPerDragon = 1L << grade, price = p_Interval * eggsPerDragon;
            counts[grade] = p_Limit / price;
            o_Eggs += counts[grade] * eggsPerDragon;
            p_Limit -= counts[grade] * price;
        }
        return counts;
    }

    private void Apply_Add_Dragon(int p_Grade, int p_Count, Campaign_OfflineReward_ResultInfo p_Result)
    {
        // A dragon without character data is neither added nor counted in the result.
        if (p_Count <= 0 || Get_DataCharacter(p_Grade) is not { } dragon) return;
        dragon.Apply_Add_Count(p_Count, true);
        p_Result.actualAddedDragonCount[p_Grade] += p_Count;
    }

    /// <summary>
    /// Asked for grades 0 to 10, so the id array needs an entry for the grade above CombinedGrade
    /// too.
    /// </summary>
    private DataCharacter? Get_DataCharacter(int p_Grade) => Characters.dataCharacter_Dic.GetValueOrDefault(CharacterId.CommonDragonIdArray[p_Grade]);
}
