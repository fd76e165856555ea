/*
 * Tests how Book.Run_ClientActionList treats a batch of actions from a client. Receive gives the
 * actions the numbers, time and table version that the book expects, so that the result depends on
 * the kind of action and on whether cheats are allowed.
 */
namespace ROzuredura.Tests.Rules.Actions;

/// <summary>What the server lets a client do to its copy of the state.</summary>
public class ClientMessageTests : PlayerTest
{
    private SubPlayerData_Action Book => Player.SubPlayerData_Action;

    [Fact]
    public void Rights_of_the_server_and_of_developers_are_refused_before_anything_runs()
    {
        Start();
        string before = Player.Create_PlayerDataXmlString();
        // An ordinary action goes first and the foreign one second. The unchanged XML afterwards
        // shows that neither left a mark.
        foreach (ActionItem foreign in new ActionItem[] { new ServerActionItem_Asset_Add(), new CheatActionItem_AssetCountable_Add { assetCountableId = AssetId.Asset_Gem, addCount = 5 } })
            Assert.Equal(RunClientAction_ResultType.CriticalError_Action_Run, Receive(new ActionItem_Asset_EnergyRefreshAll(), foreign).resultType);
        Assert.Equal(before, Player.Create_PlayerDataXmlString());
        Assert.Equal(2, TakeErrors().Length);
    }

    [Fact]
    public void Developers_may_cheat_where_it_is_allowed()
    {
        Start();
        Assert.Equal(
            RunClientAction_ResultType.Success,
            Receive(p_AllowCheat: true, new CheatActionItem_AssetCountable_Add { assetCountableId = AssetId.Asset_Gem, addCount = 5 }).resultType);
        Assert.Equal(5, CountOf(AssetId.Asset_Gem));
    }

    /// <summary>
    /// Without the flag, cheats are off.
    /// </summary>
    private RunClientActionResultInfo Receive(params ActionItem[] p_Actions) => Receive(false, p_Actions);

    private RunClientActionResultInfo Receive(bool p_AllowCheat, params ActionItem[] p_Actions)
    {
        for (int i = 0; i < p_Actions.Length; i++)
        {
            // Numbers must follow the last one without a gap: after 0 the batch gets 1, 2 and so
            // on.
            p_Actions[i].serialNumber = Book.lastActionSerialNumber + 1 + i;
            p_Actions[i].actionDateTime = Now;
            p_Actions[i].tableVersion = Player.tableVersion;
        }
        return Book.Run_ClientActionList([.. p_Actions], p_AllowCheat);
    }
}
