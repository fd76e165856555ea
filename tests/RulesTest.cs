namespace ROzuredura.Tests;

/// <summary>Runs each test inside a host of its own. An error line that the test does not take fails it.</summary>
public abstract class RulesTest : IDisposable
{
    private readonly RulesHost.Entered _entered;

    protected RulesTest()
    {
        Host = new RulesHost(Surroundings);
        _entered = Host.Enter();
        EncodeUtil.Settings = EncodeSettings.Create();
    }

    protected RulesHost Host { get; }
    protected TestSurroundings Surroundings { get; } = new();

    public void Dispose()
    {
        _entered.Dispose();
        GC.SuppressFinalize(this);
        Assert.Empty(Surroundings.Errors);
    }

    protected string[] TakeErrors()
    {
        string[] errors = [.. Surroundings.Errors];
        Surroundings.Errors.Clear();
        return errors;
    }
}
