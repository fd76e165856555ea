/*
 * Holds display switches and random offset ranges in plain fields, so setting one does not by
 * itself raise onChanged.
 */
namespace ROzuredura;

/// <summary>What developers want to see.</summary>
public sealed class GameConfig : JScriptableSingleton<GameConfig>
{
    public bool showDamage, showDebugGUI, hideHpBar;
    public MinMaxRandom damageXOffset = new(-1, 1), damageYOffset = new(0, 0.5f);
    public Action? onChanged;

    [Template("ScriptableSingleton/GameConfig")]
    private static Node Template() => new("GameConfig") { new GameConfig() };
}
