namespace ROzuredura.Tests.Framework.Connection;

public sealed class SaveKillTests
{
    /// <summary>"dotnet run --project tests -- kills 1000" does it more often.</summary>
    [Fact]
    [Trait("Category", "Slow")]
    public void A_game_killed_while_it_saves_leaves_whole_files() => SaveKills.Run(100, seed: 1);
}
