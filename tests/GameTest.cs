namespace ROzuredura.Tests;

/// <summary>Tests on a booted client. An error line that the test does not take fails it.</summary>
public abstract class GameTest : IDisposable
{
    protected GameTest() => Game.Boot();

    protected GameHost Game { get; } = new();

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
        Assert.Empty(Game.Errors);
    }
}
