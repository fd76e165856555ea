/*
 * Runs a long random series of actions on two copies of one player and compares their saved forms
 * after each step. The client copy lives in the fixture's own host, the server copy in a second
 * RulesHost that must be entered whenever that copy is read or changed. Time and choice of action
 * come from the seed and the step number, so a failing run can be repeated exactly.
 */
namespace ROzuredura.Tests.Rules.Player.Root;

/// <summary>Client and server hold a copy each, in one process, and must agree after every step.</summary>
public class TwoCopiesTests : PlayerTest
{
    /// <summary>
    /// Kept apart from the fixture's surroundings, so errors on the server side can be checked on
    /// their own at the end.
    /// </summary>
    private readonly TestSurroundings _serverSurroundings = new();

    [Theory]
    [InlineData(0, 1)]
    [InlineData(540, 2)]
    [InlineData(-330, 3)]
    public void The_same_actions_keep_both_copies_equal(int p_UtcOffsetMin, int p_Seed)
    {
        Start(
            t => t.Add(new SubTableItem_RandomBox
            {
                assetId = "Random",
                seedOffsetId = "SeedOffset_0",
                subGroup_List = [new() { probability = 60, weightInSubGroup = 1, rewardAsset_List = [new() { assetId = AssetId.Asset_Gold, min = 1, max = 5000 }] }],
            }),
            p_UtcOffsetMin,
            new(2026, 2, 26, 22, 0, 0, DateTimeKind.Utc));
        var server = new RulesHost(_serverSurroundings);
        PlayerData copy;
        // Read inside the server's host, so the copy is wired there and not to the client's
        // surroundings.
        using (server.Enter()) copy = PlayerStateTests.Read(Player.Create_PlayerDataXmlString(), Player.table);

        for (int step = 0; step < 150; step++)
        {
            Wait(TimeSpan.FromSeconds(RandomUtil.Range(p_Seed, 0, 20000, step)));
            Action<PlayerData> change = Changes[RandomUtil.Range(p_Seed, 0, Changes.Length - 1, step)];
            Act(() => change(Player));
            // The same change with the same Now: the two runs may differ only in the copy and the
            // host they work on.
            using (server.Enter()) TestAction.Run(copy, Now, () => change(copy));
            // Compared after each step, so a failure points at the action that caused it and not
            // at a later one.
            Assert.Equal(Player.Create_PlayerDataXmlString(), copy.Create_PlayerDataXmlString());
        }
        // Guards against a run in which nothing happened, where equal copies would prove little.
        Assert.NotEqual(0, CountOf(AssetId.Asset_Gold));
        Assert.Empty(_serverSurroundings.Errors);
    }

    /// <summary>
    /// Each change takes its time and its amounts from the player it is given, not from the
    /// fixture, so that both copies work from their own state. The charge on eggs is limited to the
    /// smaller of 7 and the count in stock, so it does not ask for more than there is.
    /// </summary>
    private static readonly Action<PlayerData>[] Changes =
    [
        p => p.SubPlayerData_Asset.Apply_Add_Asset("Random", 2, out _),
        p => p.SubPlayerData_Asset.Apply_Add_Asset(AssetId.Asset_Gem, 10, out _),
        p => p.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.Apply_Boosting(
            3, p.SubPlayerData_Action.lastActionRun_UtcTime, 7200, "Ad"),
        p => p.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.Apply_Debuff(
            LongFloat.Create(0.5), p.SubPlayerData_Action.lastActionRun_UtcTime, 3600, "Slow"),
        p => p.SubPlayerData_Asset.Apply_Consume_Asset(
            AssetId.Asset_Egg,
            Math.Min(7, p.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!._count),
            out _),
        p => p.SubPlayerData_Asset.Get_AssetList_IncludeSubClass<AssetEnergy>()
            .ForEach(e => e.Apply_Refresh(p.SubPlayerData_Action.lastActionRun_UtcTime)),
        p => p.SubPlayerData_Asset.Get_AssetList<AssetOnTime>().ForEach(t => t.Apply_Refresh(p.SubPlayerData_Action.lastActionRun_UtcTime)),
        p => p.Get_SubPlayerData<SubPlayerData_Inbox>().Apply_Add_Inbox("Str_Mail", null, AssetCountable.Create_Asset(AssetId.Asset_Gold, 1, p)!, 3),
        p => p.SubPlayerData_Login.Apply_Connection(p.SubPlayerData_Action.lastActionRun_UtcTime),
        p => p.Apply_Satisfy_SingularEvent(SingularEventId.firstRush),
    ];
}
