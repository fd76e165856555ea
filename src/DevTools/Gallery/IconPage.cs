/*
 * Lays out one framed picture for each given name in a six-column grid on a single canvas, built
 * once on creation.
 */
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>The pictures that names get.</summary>
internal sealed class IconPage(params string[] names) : Component
{
    private const int Columns = 6;

    /// <summary>
    /// One frame for each row, starting over after the sixth: pictures 0 to 5 get None, 6 to 11
    /// Good, and 36 to 41 None again.
    /// </summary>
    private static readonly string[] _frames = ["None", "Good", "Rare", "Epic", "Legendary", "Chronicle"];

    protected override void WhenCreated()
    {
        var canvas = new Node("Canvas", RectShape.Fill()) { new Canvas(), new Image { color = Color.Of(0x3F3273) } };
        for (int i = 0; i < names.Length; i++)
        {
            // The remainder is the column and the whole quotient the row: picture 7 is in column 1
            // of row 1, at 126, -126.
            canvas.Add(new Node(names[i], RectShape.At(0, 1, 8 + i % Columns * 118, -8 - i / Columns * 118, 112, 112))
            {
                new Image { spriteName = $"Frame_{_frames[i / Columns % _frames.Length]}" },
                new Node("Icon", RectShape.Fill(12)) { new Image { spriteName = names[i] } },
            });
        }
        Node.Add(canvas);
    }
}
