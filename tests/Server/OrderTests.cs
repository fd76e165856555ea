/*
 * Hands text orders to the running server and checks what reaches the player. An order begins with
 * the uid, followed by an action and its fields as XML; Order gives an empty text when it is
 * accepted.
 */
namespace ROzuredura.Tests.Server;

public sealed class OrderTests : ServerTest
{
    [Fact]
    public async Task An_order_waits_for_its_player_and_is_done_once()
    {
        ScriptedClient client = await Enter();
        Assert.Equal("", Order($"{client.Uid} ControlSymbol <controlSymbolList><string>STOP_GUILD</string></controlSymbolList>"));
        // The restart shows that a waiting order outlives the server's memory.
        await RestartServer();
        await client.Flush();
        Assert.Equal(["STOP_GUILD"], client.PlayerData.controlSymbolList);
        await AssertSameState(client);

        // A second flush must not bring the same action again.
        await client.Flush();
        Assert.DoesNotContain(client.Response.actionResponseInfo.serverActionItemList, static action => action is ServerActionItem_ControlSymbol);
    }

    [Fact]
    public async Task An_action_that_refuses_is_told_and_changes_nothing()
    {
        ScriptedClient client = await Enter();
        Assert.Equal("", Order($"{client.Uid} Shop_Refund <shopItemId>shop_item_gem_1</shopItemId>"));
        await client.Flush();
        // Taking the expected error also clears the list, which DisposeAsync wants empty.
        Assert.Equal(1, TakeServerErrors());
        await AssertSameState(client);
    }

    [Theory]
    [InlineData("refund")]
    [InlineData("99 Shop_Refund")]
    [InlineData("10001 Shop_Gift")]
    [InlineData("10001 Shop_Refund <shopItemId>")]
    public async Task What_makes_no_sense_is_not_taken(string order)
    {
        await Enter();
        Assert.NotEqual("", Order(order));
        TakeServerErrors();
    }
}
