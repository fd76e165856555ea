namespace ROzuredura;

public sealed partial class ROzureduraConfig
{
    /// <summary>What this build ships. Its only server is the one that the game starts itself.</summary>
    [Template(nameof(ROzureduraConfig))]
    private static Node Template() => new(nameof(ROzureduraConfig))
    {
        new ROzureduraConfig
        {
            ignoreServerClose = false,
            tableVersion = "1.0",
            clientVersion = "1.0.0",
            bundleVersionCode = "1",
        },
    };
}
