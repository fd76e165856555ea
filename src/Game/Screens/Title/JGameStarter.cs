namespace ROzuredura;

/// <summary>The title scene: it brings the client from its boot into the game.</summary>
public sealed partial class JGameStarter : Component
{
    [Template("Scene/" + JKernel.JGameStarterSceneName)]
    private static Node Scene() => new(nameof(JGameStarter)) { new JGameStarter() };

    /// <summary>A restart arrives here with time standing still.</summary>
    protected override void WhenCreated() => Stage.Current.Time.Scale = 1;
}
