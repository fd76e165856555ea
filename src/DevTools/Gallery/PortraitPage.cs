/*
 * Shows each named model in a cream panel of its own, two to a row, on a canvas built once; panel
 * 3 goes to 360, -420.
 */
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>Figures as large as the detail screens show them.</summary>
internal sealed class PortraitPage(params string[] names) : Component
{
    protected override void WhenCreated()
    {
        var canvas = new Node("Canvas", RectShape.Fill()) { new Canvas(), new Image { color = Color.Of(0x3F3273) } };
        for (int i = 0; i < names.Length; i++)
            canvas.Add(new Node(names[i], RectShape.At(0, 1, i % 2 * 360, i / 2 * -420, 360, 420)) { new Image { spriteName = "Panel_Cream" }, new ModelView { modelName = names[i] } });
        Node.Add(canvas);
    }
}
