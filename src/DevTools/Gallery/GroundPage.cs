/*
 * Sets up a ground, a camera and fourteen dragons, so that a GroundLook can be judged with figures
 * on it.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>A place with a handful of dragons on it.</summary>
internal sealed class GroundPage(GroundLook look) : Component
{
    protected override void WhenCreated()
    {
        Node.Add(new Node("Ground") { new Ground { Look = look } });
        Node.Add(new Node("Camera", position: new(0, 10.6f, -16.3f)) { LocalRotation = Quaternion.CreateFromYawPitchRoll(0, 0.53f, 0) });
        // Children[^1] is the camera node just added, so nothing may be added in between.
        Node.Children[^1].Add(new Camera { FieldOfView = 38 });
        for (int i = 0; i < 14; i++)
        {
            // Rows of four, with every second row shifted by 0.4. Wings start at 1, which leaves
            // out value 0.
            var node = new Node("Dragon", position: new(i % 4 * 1.7f - 2.5f + i / 4 % 2 * 0.4f, 0, i / 4 * 1.8f - 3))
            {
                new Model { Look = new DragonLook { Build = (DragonBuild)(i % 4), Horns = (DragonHorns)(i % 8), Wings = (DragonWings)(1 + i % 5) } },
            };
            node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI + (i % 2 == 0 ? 0.7f : -0.7f));
            Node.Add(node);
        }
    }
}
