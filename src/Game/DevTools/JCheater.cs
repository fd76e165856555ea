/*
 * Gives debug mode its cheat console as a singleton built from a template; Add answers with the
 * shared instance and neither runs nor keeps the action it receives.
 */
namespace ROzuredura;

/// <summary>The cheat console of debug mode.</summary>
public sealed partial class JCheater : JCoreSingleton<JCheater>
{
    [Template("JCheater_Prefab")]
    private static Node Template() => new("JCheater") { new JCheater() };

    protected override void OnCreated() { }

    public bool IsShow { get; private set; }

    public static JCheater Add(
        string p_Label, string p_CategoryName, string p_Name, Action p_Action, Color p_Color = default,
        int p_Priority = 0, Sprite? p_Sprite = null, Key p_KeyCode = Key.None) => Instance;
}
