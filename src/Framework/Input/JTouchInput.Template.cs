/*
 * Builds the touch input's node together with an inactive, see-through, full-screen cover that
 * catches touches above the interface once it is switched on.
 */
namespace ROzuredura;

public sealed partial class JTouchInput
{
    [Template("JTouchInput_Prefab")]
    private static Node Template()
    {
        var blocker = new Node("BlockUI", RectShape.Fill(), active: false)
        {
            new Canvas { order = 10000 },
            new Image { color = new Color(0, 0, 0, 0), catchesTouches = true },
        };
        return new("JTouchInput") { new JTouchInput { blockUI = blocker }, blocker };
    }
}
