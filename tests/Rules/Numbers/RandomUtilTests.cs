/*
 * Pins the exact numbers that RandomUtil gives for fixed seeds and phases, so that a change to its
 * arithmetic, its table or its generator shows up here. A draw is named by a seed and a phase: the
 * seed picks the series and the phase the place in it. The tests therefore walk through phases
 * with the seed held still, and need no player or tables.
 */
namespace ROzuredura.Tests.Rules.Numbers;

public class RandomUtilTests : RulesTest
{
    /// <summary>
    /// 12345 and -12345 share a result, so the sign is dropped. 1073741824 gives the 91 of seed 1,
    /// so large seeds wrap instead of overflowing.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 91)]
    [InlineData(12345, 382695)]
    [InlineData(-12345, 382695)]
    [InlineData(1073741823, 102005473)]
    [InlineData(1073741824, 91)]
    [InlineData(5000000000, 7050327)]
    public void Seeds_are_remade(long seed, int remade) => Assert.Equal(remade, RandomUtil.Remake_Seed(seed));

    /// <summary>
    /// Phase 100 is back at the 22 of phase 0. Below zero that 22 comes at -99 and not at -100, so
    /// counting back is shifted by one.
    /// </summary>
    [Theory]
    [InlineData(0, 22)]
    [InlineData(100, 22)]
    [InlineData(-1, 24)]
    [InlineData(-99, 22)]
    [InlineData(-100, 61)]
    public void The_table_wraps_both_ways(long phase, int entry) => Assert.Equal(entry, RandomUtil.Get_Random_Int(phase));

    [Theory]
    [InlineData(0, new uint[] { 2782108143, 545243597, 3770412908, 2185221644, 398324908 })]
    [InlineData(1, new uint[] { 634461135, 683582669, 1287614444, 1077907020, 918409356 })]
    public void The_generator_draws_the_game_s_sequence(uint seed, uint[] numbers)
    {
        var random = new RandomUtil.Well512Random(seed);
        foreach (uint number in numbers) Assert.Equal(number, random.Next());
    }

    [Fact]
    public void Wide_ranges_draw_from_the_generator_and_narrow_ones_from_the_table()
    {
        Assert.Equal([296, 441, 33, 617, 209], Enumerable.Range(0, 5).Select(phase => RandomUtil.Range(12345, 0, 999, phase)));
        // The phase wraps as well: HalfIntMaxValue repeats the draw of phase 0.
        Assert.Equal(RandomUtil.Range(12345, 0, 999, 0), RandomUtil.Range(12345, 0, 999, RandomUtil.HalfIntMaxValue));
        Assert.Equal([19, 25, 70, 5, 34, 37], Enumerable.Range(0, 6).Select(phase => RandomUtil.Range(12345, 0, 99, phase)));
        Assert.Equal(5, RandomUtil.Range(7, 5, 5, 3));
    }

    [Fact]
    public void Draws_stay_in_range_and_reach_both_bounds()
    {
        // Bounds may come in either order and both are inclusive. The widest pair spans 2001
        // values, so 40000 phases give about 20 draws per value.
        foreach ((int min, int max) in new[] { (3, 9), (9, 3), (-50, 49), (0, 100), (-1000, 1000) })
        {
            int[] draws = [.. Enumerable.Range(0, 40000).Select(phase => RandomUtil.Range(99, min, max, phase))];
            Assert.Equal((Math.Min(min, max), Math.Max(min, max)), (draws.Min(), draws.Max()));
        }
    }

    [Fact]
    public void Chances_in_whole_percent()
    {
        Assert.Equal("....+.++.+", Draw(50));
        Assert.Equal("+..+.+..+.", Draw(33));
        Assert.Equal("..........", Draw(0));
        Assert.Equal("++++++++++", Draw(100));
        // A ratio of 33 hits exactly 33 times in 100 successive phases, which independent draws
        // would not guarantee.
        foreach (int ratio in new[] { 1, 20, 33, 40, 50, 60, 66, 80, 99 })
            Assert.Equal(ratio, Enumerable.Range(0, 100).Count(phase => RandomUtil.Is(4711L, ratio, phase)));

        static string Draw(int ratio) => string.Concat(Enumerable.Range(0, 10).Select(phase => RandomUtil.Is(12345L, ratio, phase) ? '+' : '.'));
    }

    [Fact]
    public void Chances_with_decimals()
    {
        Assert.True(RandomUtil.Is(1, (LongFloat)100, 0));
        Assert.False(RandomUtil.Is(1, default(LongFloat), 0));
        int hits = Enumerable.Range(0, 100000).Count(static phase => RandomUtil.Is(1, LongFloat.Create(2.5), phase));
        // 2.5 percent of 100000 phases is 2500 hits; unlike whole percents, the count is only near
        // that, so 200 either way are allowed.
        Assert.InRange(hits, 2300, 2700);
    }

    [Fact]
    public void Shuffling_keeps_every_element_and_repeats_with_its_seed()
    {
        int[] numbers = [.. Enumerable.Range(0, 200)];
        // Each call gets its own copy, so numbers stays sorted for the comparisons below even if
        // the shuffle works in place.
        int[] first = RandomUtil.Shuffle([.. numbers], 42), second = RandomUtil.Shuffle([.. numbers], 42);
        Assert.Equal(first, second);
        Assert.NotEqual(numbers, first);
        Assert.Equal(numbers, first.Order());
    }
}
