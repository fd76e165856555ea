/*
 * Supplies the JTween singleton with a template node that carries just this component.
 */
namespace ROzuredura;

/// <summary>Small movements of the interface.</summary>
public sealed partial class JTween : JCoreSingleton<JTween>
{
    [Template("JTween_Prefab")]
    private static Node Template() => new("JTween") { new JTween() };

    protected override void OnCreated() { }
}
