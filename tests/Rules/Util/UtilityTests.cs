/*
 * Checks the small helpers for events, sums, binary conversion, timing, list syncing and ids, each
 * test standing on its own. Expected failures are taken with TakeErrors before the base class
 * looks for leftover error lines.
 */
namespace ROzuredura.Tests.Rules.Util;

public class UtilityTests : RulesTest
{
    [Fact]
    public void A_failing_subscriber_does_not_stop_the_others()
    {
        int calls = 0;
        Action<int> onChanged = value => calls += value;
        // The throwing subscriber sits between two counting ones: 5 + 5 = 10 shows that the one
        // behind it still ran.
        onChanged += static _ => throw new InvalidOperationException();
        onChanged += value => calls += value;
        EventUtil.TryInvoke(onChanged, 5);
        EventUtil.TryInvoke(null);
        Assert.Equal(10, calls);
        Assert.EndsWith("count : 1", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void Sums_of_fixed_point_numbers_do_not_replace_those_of_integers()
    {
        long[] numbers = [LongFloat.MaxValue, 1];
        // The lambda yields a long, so this sum must pass LongFloat.MaxValue without being capped
        // there.
        Assert.Equal(LongFloat.MaxValue + 1, numbers.Sum(static number => number));
        // 0.75 is held as 75000, and two of them make 150000.
        Assert.Equal(150000, numbers.Sum(static number => LongFloat.Create(0.75)).multipliedValue);
        // The first number yields null, which the sum has to pass over.
        Assert.Equal(1, numbers.Sum(static number => number == 1 ? new PairStat { addStat = Stat.One } : null).addStat.Defense);
        Assert.Empty(Surroundings.Lines);
    }

    [Fact]
    public void Records_travel_packed()
    {
        (_, bool isPacked, byte[]? bytes) = ConvertUtil.ConvertDataToBinary(new Stat(2), "");
        Assert.True(isPacked);
        Assert.Equal(2, ConvertUtil.ConvertBinaryToData<Stat>(bytes!, "").Data!.Defense);
        Assert.False(ConvertUtil.ConvertBinaryToData<PairStat>(bytes!, "").Succeeded);
        // Damaged bytes and an empty array both give no data, but only the damaged ones count as a
        // failure.
        Assert.Equal((false, false, null), ConvertUtil.ConvertBinaryToData<Stat>([1, 2, 3], "Test"));
        Assert.Equal((true, false, null), ConvertUtil.ConvertBinaryToData<Stat>([], "Test"));
        Assert.Contains("\n Call Func: Test\n Input Binary: ", TakeErrors()[^1], StringComparison.Ordinal);
    }

    [Fact]
    public void Texts_come_back_from_their_bytes_also_when_cut_through_a_pair()
    {
        // The cut leaves one whole character and half of a surrogate pair. Two bytes for each char
        // keep that half intact, where UTF-8 would replace it.
        string cut = "용🐉"[..2];
        Assert.Equal(4, ConvertUtil.GetBytes(cut).Length);
        Assert.Equal(cut, ConvertUtil.GetString(ConvertUtil.GetBytes(cut)));
    }

    [Fact]
    public void A_gate_opens_on_its_grid()
    {
        var gate = new UpdateInterval(1);
        // After the gap, 3.7 opens the gate once and 4 opens it again, since openings follow whole
        // multiples of the interval and not the last opening.
        Assert.Equal([true, false, true, true, false, true], new[] { 0, 0.5, 1, 3.7, 3.8, 4 }.Select(gate.IsOnTime));
    }

    [Fact]
    public void A_timer_waits_for_its_delay_once()
    {
        var timer = new Timer(0.5f, 2);
        timer.Init();
        Assert.False(timer.isOnTime);
        // The first 0.5 uses up the delay. After that 0.1 + 1.8 = 1.9 is short of the interval of
        // 2, and 0.2 more passes it.
        Assert.Equal([true, false, false, true], new[] { 0.5f, 0.1f, 1.8f, 0.2f }.Select(delta => { timer.Update(delta); return timer.isOnTime; }));
    }

    [Fact]
    public void A_list_of_objects_follows_a_count()
    {
        int made = 0;
        List<int> objects = [], destroyed = [];
        objects.SyncCount(5, () => made++, destroyed.Add);
        objects.SyncCount(2, () => made++, destroyed.Add);
        Assert.Equal([0, 1], objects);
        // Surplus objects go from the end, the newest first.
        Assert.Equal([4, 3, 2], destroyed);
    }

    [Fact]
    public void Ids_of_presets_and_attributes_lead_to_their_mode_and_essence()
    {
        Assert.Equal(ModeId.Journey, TeamPresetId.ToModeId("Journey_2"));
        Assert.Throws<NotImplementedException>(static () => TeamPresetId.ToModeId("journey_2"));
        Assert.Equal(AssetId.Asset_TreeEssence, AttributeId.ToAssetId(AttributeId.Tree));
        Assert.Equal("dragon_common_10", CharacterId.CommonDragonIdArray[10]);
    }
}
