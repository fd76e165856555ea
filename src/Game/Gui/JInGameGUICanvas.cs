namespace ROzuredura;

/// <summary>The canvases of what follows objects of the battle.</summary>
public sealed partial class JInGameGUICanvas : JCoreSingleton<JInGameGUICanvas>
{
    [Template("JInGameGUICanvas_Prefab")]
    private static Node Template() => new("JInGameGUICanvas") { new JInGameGUICanvas() };

    protected override void OnCreated() { }
}
