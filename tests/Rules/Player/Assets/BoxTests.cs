/*
 * Checks how boxes turn into assets: fixed boxes by multiplication, random ones by draws that a
 * seed and a phase determine. A pick only lists the contents of a box, while adding the box to the
 * wallet grants them and opens the boxes inside. The phase of a seed offset moves on with each
 * real pick, so the same player gets the same series, and a test can compute the draws itself with
 * RandomUtil.
 */
namespace ROzuredura.Tests.Rules.Player.Assets;

public class BoxTests : PlayerTest
{
    [Fact]
    public void A_box_multiplies_its_contents_and_opens_the_boxes_in_it()
    {
        Start(t => t
            .Add(Box("Box_Outer", ("Box_Inner", 2), (AssetId.Asset_Gem, 5)))
            .Add(Box("Box_Inner", (AssetId.Asset_Gold, 100), ("Asset_Unknown", 1))));
        AssetCountable box = Value("Box_Outer", 3);

        // Three boxes give 3 x 2 inner boxes and 3 x 5 gems. The inner box is listed unopened, and
        // nothing is granted, as the 15 gems below show.
        Assert.Equal([("Box_Inner", 6), (AssetId.Asset_Gem, 15)], Listed(Wallet.Apply_Pick(box)));
        Act(() => Wallet.Apply_Add_Asset(box, out _));

        // Six inner boxes hold 100 gold each. The unknown asset costs one error and does not stop
        // the rest.
        Assert.Equal((600, 15), (CountOf(AssetId.Asset_Gold), CountOf(AssetId.Asset_Gem)));
        Assert.Null(Wallet.Get_Asset("Box_Outer"));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void Only_a_real_pick_moves_on_to_the_next_draw()
    {
        // With a range of a million values, equal amounts can hardly come from different draws by
        // accident.
        Start(t => t.Add(RandomBox("Random", Row(0, 100, 1, (AssetId.Asset_Gold, 1, 1000000)))));
        var preview = Listed(Wallet.Simulate_Pick("Random"));
        Assert.Equal(preview, Listed(Wallet.Simulate_Pick("Random")));
        // Simulated picks are counted in a dictionary of their own, so the real phase is still 0
        // and the real pick gives what the preview showed.
        Assert.Equal((0, 2), (Wallet.Get_Phase("SeedOffset_0"), Wallet.seedPhase_Dic_ForSimulate["SeedOffset_0"]));

        Assert.Equal(preview, Listed(Wallet.Apply_Pick("Random")));
        var three = Listed(Wallet.Apply_Pick(Value("Random", 3)));

        Wallet.Sync_SimulatePhase();
        // One pick and then three, one phase per box, make 4; the sync brings the simulated phase
        // from 2 to the real one.
        Assert.Equal((4, 4), (Wallet.Get_Phase("SeedOffset_0"), Wallet.seedPhase_Dic_ForSimulate["SeedOffset_0"]));
        Assert.Equal(4, three.Concat(preview).Distinct().Count());
    }

    [Fact]
    public void All_draws_start_at_one_seed_and_each_takes_its_own_steps()
    {
        // Group 2 comes first, is certain and has one row; group 1 never comes; group 3 is certain and has two rows.
        Start(t => t
            .Add("Wrap", new SubTableItem_SeedOffset { seedOffsetId = "Wrap", seedOffset = int.MaxValue })
            .Add(RandomBox("Random", "Wrap",
                Row(2, 100, 0, (AssetId.Asset_Gold, 0, 90), (AssetId.Asset_Gem, 90, 0)),
                Row(1, 0, 1, (AssetId.Asset_DragonSoul, 1, 1)),
                Row(3, 100, 30, (AssetId.Asset_HonorCoin, 0, 90)),
                Row(3, 0, 70, (AssetId.Asset_CrackCoin, 0, 90)))));
        // The sum wraps to a negative number before it is widened to long, so this also covers
        // draws with a negative seed.
        long seed = unchecked(Seed + int.MaxValue);
        Assert.True(seed < 0);

        for (long phase = 0; phase < 20; phase++)
        {
            // Choosing between the weights 30 and 70 uses the seed itself, as the groups before it
            // needed no draw to be chosen. The amounts step on their own: seed, seed + 1, seed +
            // 2. The second row's probability of 0 does not matter, since the group's first row
            // says 100.
            string third = RandomUtil.Range(seed, 1, 100, phase) <= 30 ? AssetId.Asset_HonorCoin : AssetId.Asset_CrackCoin;
            Assert.Equal(
                [
                    (AssetId.Asset_Gold, RandomUtil.Range(seed, 0, 90, phase)),
                    (AssetId.Asset_Gem, RandomUtil.Range(seed + 1, 0, 90, phase)),
                    (third, RandomUtil.Range(seed + 2, 0, 90, phase)),
                ],
                Listed(Wallet.Apply_Pick("Random")));
        }
    }

    [Fact]
    public void A_single_thing_listed_twice_is_two_things()
    {
        Start(t => t.Add(Box("Mails", ("Inbox_Default", 2))));
        Act(() => Wallet.Apply_Add_Asset("Mails", 1, out _));
        // Assets without a count become separate entries, each with its own uid, instead of one
        // entry of 2.
        Assert.Equal(["0", "1"], Wallet.Get_AssetList<AssetInboxItem>().Select(m => m.uid));
    }

    /// <summary>
    /// Ids and counts go into two lists that are matched by position.
    /// </summary>
    private static SubTableItem_AssetBox Box(string p_Id, params (string Id, long Count)[] p_Contents) =>
        new() { assetId = p_Id, assetId_List = [.. p_Contents.Select(c => c.Id)], assetCount_List = [.. p_Contents.Select(c => c.Count)] };

    private static SubTableItem_RandomBox RandomBox(string p_Id, params SubTableItem_RandomBoxRow[] p_Rows) =>
        RandomBox(p_Id, "SeedOffset_0", p_Rows);

    private static SubTableItem_RandomBox RandomBox(string p_Id, string p_SeedOffsetId, params SubTableItem_RandomBoxRow[] p_Rows) =>
        new() { assetId = p_Id, seedOffsetId = p_SeedOffsetId, subGroup_List = [.. p_Rows] };

    private static SubTableItem_RandomBoxRow Row(
        int p_Group, int p_Probability, int p_Weight, params (string Id, int Min, int Max)[] p_Rewards) => new()
    {
        subGroupIndex = p_Group,
        probability = p_Probability,
        weightInSubGroup = p_Weight,
        rewardAsset_List = [.. p_Rewards.Select(r => new SubTableItem_RewardAsset { assetId = r.Id, min = r.Min, max = r.Max })],
    };

    /// <summary>
    /// Keeps the order of the pick, and throws on an asset that is not countable.
    /// </summary>
    private static List<(string, long)> Listed(IEnumerable<Asset> p_Assets) => [.. p_Assets.Select(a => (a.assetId, ((AssetCountable)a).Count))];
}
