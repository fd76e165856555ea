/*
 * Shows one model for each name, in rows of five, before a fixed camera with a narrow view and
 * with the haze cleared.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>What names turn into.</summary>
internal sealed class SpeciesPage(params string[] names) : Component
{
    private const int Columns = 5;

    protected override void WhenCreated()
    {
        Stage.Current.Display.Light = new WorldLight { Haze = Color.Clear };
        Node.Add(new Node("Camera", position: new(0, 0, -60)) { new Camera { FieldOfView = 18.6f } });
        for (int i = 0; i < names.Length; i++)
        {
            ModelLook look = ModelLook.FromName(names[i]);
            // Both divisions are on integers: index 7 is column 2 of row 1, so x is 2 * 2.15 - 4.3
            // = 0 and y is 7.4 - 2.35 = 5.05.
            var node = new Node(names[i], position: new(i % Columns * 2.15f - 4.3f, 7.4f - i / Columns * 2.35f, 0))
            {
                new Model { Look = look with { Size = Math.Min(look.Size, 1.3f) } },
            };
            node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI - 0.6f);
            Node.Add(node);
        }
    }
}
