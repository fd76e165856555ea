/*
 * Tests the bookkeeping around an action: serial numbers, order in time, nesting, exceptions,
 * waiting for the server and the record of changed assets. Most tests start a player, run a small
 * body through Act or TestAction.Run, and then read the result from the action or from Book.
 */
namespace ROzuredura.Tests.Rules.Actions;

public class ActionItemTests : PlayerTest
{
    private SubPlayerData_Action Book => Player.SubPlayerData_Action;

    [Fact]
    public void Every_class_can_be_read_from_a_message()
    {
        // The XML serializer can read a derived class through its base only if the base names it.
        // Comparing both sorted lists finds a class that is missing as well as one listed twice.
        IEnumerable<string> classes = typeof(ActionItem).Assembly.GetTypes()
            .Where(t => t.IsSubclassOf(typeof(ActionItem)) && !t.IsAbstract)
            .Select(t => t.Name);
        IEnumerable<string> known = typeof(ActionItem)
            .GetCustomAttributes(inherit: false).OfType<System.Xml.Serialization.XmlIncludeAttribute>()
            .Select(i => i.Type!.Name);
        Assert.Equal(classes.Order(StringComparer.Ordinal), known.Order(StringComparer.Ordinal));
    }

    [Fact]
    public void A_refused_action_leaves_no_mark_and_its_number_to_the_next_one()
    {
        Start();
        Act(static () => { });
        Wait(TimeSpan.FromSeconds(5));
        // Taken after the wait, so that a difference could come only from the refused action.
        string before = Player.Create_PlayerDataXmlString_for_Compare(false);
        ActionItem_ReviewRecommand refused = ActionItem_ReviewRecommand.Run(Player, Now);
        // The first action took number 1. The refused one carries 2 but doesn't use it up, so the
        // next success gets 2 again and the list holds 1 and 2.
        Assert.Equal((ActionResultType.Fail, 2), (refused.actionResultType, refused.serialNumber));
        Assert.Equal(before, Player.Create_PlayerDataXmlString_for_Compare(false));
        Assert.Equal(2, Act(static () => { }).serialNumber);
        Assert.Equal([1L, 2], Book.actionItemResult_List.Select(a => a.serialNumber));
    }

    [Fact]
    public void An_action_may_share_the_time_of_the_last_one_but_not_be_earlier()
    {
        Start();
        Act(static () => { });
        // The same moment is accepted as action 2. One second earlier is an error, and the last
        // number stays at 2.
        Assert.Equal(ActionResultType.Success, TestAction.Run(Player, Now, static () => { }).actionResultType);
        Assert.Equal(ActionResultType.Error, TestAction.Run(Player, Now.AddSeconds(-1), static () => { }).actionResultType);
        Assert.Equal(2, Book.lastActionSerialNumber);
        Assert.StartsWith("액션 시각이 이전 액션보다 더 이전입니다.", Assert.Single(TakeErrors()), StringComparison.Ordinal);
    }

    [Fact]
    public void An_action_started_within_another_one_ends_the_game()
    {
        Start();
        ActionItem? inner = null;
        // The inner action runs inside the outer one's body, so its result has to be carried out
        // through the captured variable.
        Act(() => inner = TestAction.Run(Player, Now, static () => { }));
        Assert.Equal((ActionResultType.Error, ""), (inner!.actionResultType, Surroundings.CrashReason));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void A_body_that_throws_ends_its_own_action_only()
    {
        Start();
        // The exception comes back as an Error result instead of reaching the test, and the next
        // action shows that nothing stays blocked.
        Assert.Equal(ActionResultType.Error, Act(static () => throw new InvalidOperationException("broken")).actionResultType);
        Assert.Contains("broken", TakeErrors()[0], StringComparison.Ordinal);
        Assert.Equal(ActionResultType.Success, Act(static () => { }).actionResultType);
    }

    [Fact]
    public void Nothing_starts_while_the_server_has_not_answered()
    {
        Start();
        Book.IsWaitingResponse = true;
        Assert.Equal(ActionResultType.WaitingResponse, Act(static () => { }).actionResultType);
        Book.IsWaitingResponse = false;
        // The action turned away while waiting used no number, so this one is still the first.
        Assert.Equal(1, Act(static () => { }).serialNumber);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void Changes_of_one_asset_become_one_entry()
    {
        Start();
        TestAction action = Act(() =>
        {
            Wallet.Apply_Add_Asset(AssetId.Asset_Gold, 5, out _);
            Wallet.Apply_Consume_Asset(AssetId.Asset_Gold, 3, out _);
        });
        AssetChangeData change = action.assetChangeDataDic[AssetId.Asset_Gold];
        // Adding 5 and consuming 3 gives one entry: 0 before the action and a net change of 2.
        Assert.Equal((0, 2), (change.prevCount, change.addedCount));
    }
}
