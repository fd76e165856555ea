/*
 * Sets up the store's singleton from a template holding just this component.
 */
namespace ROzuredura;

/// <summary>Buys from the store.</summary>
public sealed partial class JDozaIAP : JCoreSingleton<JDozaIAP>
{
    [Template("JDozaIAP_Prefab")]
    private static Node Template() => new("JDozaIAP") { new JDozaIAP() };

    protected override void OnCreated() { }
}
