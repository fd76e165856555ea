/*
 * Stands the named figures in rows before a plain backdrop, all built once on creation. Row
 * spacing follows the number of rows, so that more of them still fit the same height.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>What names turn into, row by row, turned aside by some radians.</summary>
internal sealed class SpeciesPage(IEnumerable<string[]> rows, float turn = 0.6f) : Component
{
    private const float Across = 2.2f, Tall = 19.2f;

    protected override void WhenCreated()
    {
        Stage.Current.Display.Light = new WorldLight { Haze = Color.Clear };
        Node.Add(new Node("Backdrop", RectShape.Fill()) { new Canvas { order = -1 }, new Image { color = Color.Of(0x6E86B4) } });
        Node.Add(new Node("Camera", position: new(0, 0, -60)) { new Camera { FieldOfView = 18.6f } });
        // Copied to an array because the number of rows is needed before the first is placed.
        string[][] all = [.. rows];
        // Up to six rows keep a step of 3.2 and start at 6.7; eight rows shrink the step to 2.4
        // and start at 7.5.
        float down = Tall / Math.Max(6, all.Length), y = Tall / 2 - down + 0.3f;
        foreach (string[] row in all)
        {
            for (int i = 0; i < row.Length; i++)
            {
                // Entry 2 stands in the middle, so a row of five spans -4.4 to 4.4 and a shorter
                // one sits to the left.
                var node = new Node(row[i], position: new((i - 2) * Across, y, 0)) { new Model { Look = ModelLook.FromName(row[i]) } };
                node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI - turn);
                Node.Add(node);
            }
            y -= down;
        }
    }
}
