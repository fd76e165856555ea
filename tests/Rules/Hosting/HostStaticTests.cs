/*
 * Checks that a HostStatic keeps a separate value for each host and follows the host that is
 * entered.
 */
namespace ROzuredura.Tests.Rules.Hosting;

public class HostStaticTests
{
    private static readonly HostStatic<List<int>> Numbers = new(static () => []);

    [Fact]
    public void Every_host_has_its_own_value_and_leaving_restores_the_outer_one()
    {
        var client = new RulesHost(new TestSurroundings());
        var server = new RulesHost(new TestSurroundings());
        using (client.Enter())
        {
            Numbers.Value.Add(1);
            using (server.Enter()) Assert.Empty(Numbers.Value);
            // The 1 survived the visit to the other host, whose own list was empty.
            Assert.Equal([1], Numbers.Value);
        }
        // With no host entered there is no value to choose, so reading throws.
        Assert.Throws<InvalidOperationException>(() => Numbers.Value);
    }
}
