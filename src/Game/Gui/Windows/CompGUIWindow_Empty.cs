/*
 * A window that adds no content of its own, so entering and leaving it do nothing.
 */
namespace ROzuredura;

/// <summary>The plain battle.</summary>
public sealed class CompGUIWindow_Empty : CompGUIWindow
{
    [Template("GUI/Prefab/GUIWindow_Empty_Prefab")]
    private static Node Template() => new("Empty", RectShape.Fill()) { new CompGUIWindow_Empty() };

    public override void Enter() { }

    public override void Exit() { }
}
