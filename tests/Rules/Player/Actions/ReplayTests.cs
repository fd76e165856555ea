/*
 * Checks how a list of recorded actions is replayed against a player, as a server does with what a
 * client sent. Serial numbers decide what happens: those already done are skipped, the next must
 * follow without a gap, and the first failure ends the run. Sent builds the actions, whose default
 * body notes its serial number in _ran, so the tests see what really ran.
 */
namespace ROzuredura.Tests.Rules.Player.Actions;

public class ReplayTests : PlayerTest
{
    private readonly List<long> _ran = [];

    private SubPlayerData_Action Book => Player.SubPlayerData_Action;

    /// <summary>
    /// After 6, the list 5, 6, 7 runs only 7. After 3 it lacks 4, so nothing runs. With 5, 7 the
    /// gap lies within the list, and even 5 is not run, because the whole list is checked first.
    /// </summary>
    [Theory]
    [InlineData(6, new long[] { 5, 6, 7 }, RunClientAction_ResultType.Success, new long[] { 7 })]
    [InlineData(3, new long[] { 5, 6, 7 }, RunClientAction_ResultType.CriticalError_Action_is_Missing_and_not_Sequential, new long[0])]
    [InlineData(4, new long[] { 5, 7 }, RunClientAction_ResultType.CriticalError_Action_List_SerialNumber_is_not_Sequential, new long[0])]
    [InlineData(4, new long[0], RunClientAction_ResultType.Action_Count_is_Zero, new long[0])]
    public void Actions_run_once_each_and_only_without_a_gap(long p_Last, long[] p_Serials, RunClientAction_ResultType p_Result, long[] p_Ran)
    {
        Start();
        Book.lastActionSerialNumber = p_Last;

        Assert.Equal(p_Result, Book.Run_ActionList([.. p_Serials.Select(s => Sent(s))]).resultType);

        Assert.Equal(p_Ran, _ran);
        // Only a gap within the list is logged as an error; the other refusals are told by the
        // result alone.
        Assert.Equal(p_Result == RunClientAction_ResultType.CriticalError_Action_List_SerialNumber_is_not_Sequential ? 1 : 0, TakeErrors().Length);
    }

    [Fact]
    public void A_replay_stops_at_the_first_action_that_does_not_succeed()
    {
        Start();
        List<ActionItem> actions = [Sent(1), Sent(2), Sent(3, () => throw new InvalidOperationException("broken")), Sent(4)];

        RunClientActionResultInfo result = Book.Run_ActionList(actions);

        Assert.Equal(RunClientAction_ResultType.CriticalError_Action_Run, result.resultType);
        // Serial 3 throws, so 2 stays the last success and 4 is not tried. The running flags are
        // cleared all the same, or later actions would be blocked.
        Assert.Equal(
            (1, 2, 3, ActionResultType.Error),
            (result.startedSerialNumber, result.lastSuccessSerialNumber, result.currentSerialNumber, result.actionResultType));
        Assert.Equal((2, false, false), (Book.lastActionSerialNumber, Book.isActionRunning, Book.isAcionSimulating));
        Assert.Equal(2, TakeErrors().Length);
    }

    [Fact]
    public void An_action_of_other_tables_or_of_the_past_is_refused()
    {
        Start();
        ActionItem newer = Sent(1);
        newer.tableVersion = "0.97";
        Assert.Equal("0.97", Book.Run_ActionList([newer]).neededTableVersion);

        // Serial 1 can be used again, since the refused action did not advance the last serial
        // number.
        ActionItem late = Sent(1);
        late.actionDateTime = Now.AddSeconds(-2);
        RunClientActionResultInfo result = Book.Run_ActionList([late]);
        Assert.Equal(RunClientAction_ResultType.CriticalError_Action_Time, result.resultType);
        Assert.StartsWith("diff:2, ", result.runErrorActionMessage, StringComparison.Ordinal);
    }

    [Fact]
    public void A_replay_is_not_held_up_by_the_answer_that_carries_it()
    {
        Start();
        Book.IsWaitingResponse = true;
        // A new action is refused while an answer is awaited, but the replay below must go
        // through, and it leaves the flag as it was.
        Assert.Equal(ActionResultType.WaitingResponse, Act(() => { }).actionResultType);
        Assert.Single(TakeErrors());
        Assert.Equal(RunClientAction_ResultType.Success, Book.Run_ActionList([Sent(1)]).resultType);
        Assert.True(Book.IsWaitingResponse);
    }

    [Fact]
    public void The_server_confirms_the_head_of_the_queue()
    {
        Start();
        for (int i = 0; i < 5; i++) Act(() => { });
        // Confirming 3 removes 1 and 2 with it, not just the one entry.
        Book.Remove_ActionItem_byActionSerialNumber(3);
        Assert.Equal([4, 5], Book.actionItemResult_List.Select(a => a.serialNumber));
    }

    /// <summary>
    /// Serial 2 is in both lists as two objects; the one from the earlier list wins, and null marks
    /// the newcomer 3. A gap, 2 to 4, yields null as a whole, whereas no lists at all yield an
    /// empty list.
    /// </summary>
    [Fact]
    public void Lists_merge_into_one_run_or_into_none()
    {
        Start();
        List<ActionItem> first = [Sent(1), Sent(2)];
        Assert.Equal(
            [first[0], first[1], null],
            SubPlayerData_Action.Merge_ActionLists([first, [Sent(2), Sent(3)]])!.Select(a => first.Contains(a) ? a : null));
        Assert.Null(SubPlayerData_Action.Merge_ActionLists([first, [Sent(4)]]));
        Assert.Empty(SubPlayerData_Action.Merge_ActionLists([])!);
    }

    /// <summary>
    /// The time is taken from the clock when the action is built, so a wait before the replay would
    /// make it an action of the past.
    /// </summary>
    private TestAction Sent(long p_SerialNumber, Action? p_Body = null) => new()
    {
        serialNumber = p_SerialNumber,
        actionDateTime = Now,
        tableVersion = TableFixture.Version,
        body = p_Body ?? (() => _ran.Add(p_SerialNumber)),
    };
}
