/*
 * Checks the figures that are derived from names alone: FromName turns a name into a look, and
 * Sculpt turns the look into a mesh. The tests run through many made-up names, comparing looks for
 * variety and kinship and examining the vertices and triangles of the meshes. As the names are
 * built from the loop index, the same figures are tested in each run, and a failure can be
 * repeated.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Engine.Models;

namespace ROzuredura.Tests.Engine.Models;

public sealed class ModelLookTests
{
    private static readonly string[] Attributes = ["neutral", "fire", "water", "tree"];

    [Fact]
    public void A_hundred_dragons_differ_in_more_than_colour()
    {
        string[] names = [.. Enumerable.Range(0, 100).Select(i => $"dragon_{Attributes[i % 4]}_line{i}x_1")];
        // With the three colours blanked, looks that differ in nothing else fall together in the
        // set, so 100 entries mean 100 different shapes.
        var shapes = names.Select(name => ModelLook.FromName(name) with { Body = default, Belly = default, Accent = default }).ToHashSet();

        Assert.Equal(100, shapes.Count);
        // Each Select calls FromName anew, so this compares two separate derivations: the same
        // name must give an equal look.
        Assert.Equal(names.Select(ModelLook.FromName), names.Select(ModelLook.FromName));
    }

    [Fact]
    public void Stages_of_a_line_are_kin_and_grow()
    {
        DragonLook[] stages = [.. Enumerable.Range(0, 6).Select(stage => DragonLook.FromName($"dragon_fire_epic_somebody_{stage}"))];

        // The number at the end of the name may change the size, but not these traits; otherwise a
        // dragon would turn into another one as it grows.
        Assert.Single(stages.Select(look => (look.Accent, look.Build, look.Horns, look.Wings, look.Tail)).Distinct());
        // Sorting keeps equal entries in their order, so two stages may be of the same size, but
        // none may be smaller than the one before.
        Assert.Equal(stages.OrderBy(look => look.Size), stages);
        Assert.Equal(stages.OrderBy(look => look.Wingspan), stages);
    }

    [Theory]
    [InlineData("egg_super", CreatureKind.Egg, 2)]
    [InlineData("EggDebuff", CreatureKind.Egg, 3)]
    [InlineData("goddess_04", CreatureKind.Goddess, 4)]
    [InlineData("TreasureBox", CreatureKind.Chest, 0)]
    public void Names_say_what_a_thing_is(string name, CreatureKind kind, int variant)
    {
        var look = Assert.IsType<CreatureLook>(ModelLook.FromName(name));
        Assert.Equal((kind, variant), (look.Kind, look.Variant));
    }

    /// <summary>A zero direction somewhere in a rare combination of parts would tear the figure apart.</summary>
    [Fact]
    public void Every_figure_is_sound()
    {
        string[] kinds = ["dragon", "monster", "boss", "goddess", "egg", "chest", "orb"];
        for (int i = 0; i < 350; i++)
        {
            // The index is part of the name, so all 350 names differ, while the remainders rotate
            // kind, attribute and stage. Even indices are sculpted at 0.65 and odd ones at 2.
            string name = $"{kinds[i % kinds.Length]}_{Attributes[i % 4]}_{i}n_{i % 8}";
            Mesh mesh = ModelLook.FromName(name).Sculpt(i % 2 == 0 ? 0.65f : 2);
            Assert.True(mesh.Vertices.Length is > 50 and < ushort.MaxValue, name);
            // Normalising a zero direction gives NaN, which the finite test finds in a position
            // and the length test in a normal, since a comparison with NaN is false. The squared
            // normal may stray from 1 by less than 0.01.
            Assert.All(
                mesh.Vertices,
                vertex => Assert.True(float.IsFinite(vertex.Position.LengthSquared()) && MathF.Abs(vertex.Normal.LengthSquared() - 1) < 0.01f && vertex.Position.Length() < 4, name));
            Assert.InRange(mesh.SilhouetteCount, 100, mesh.Indices.Length);
        }
    }

    /// <summary>Whoever turns its back would show a wing tip in the middle of its head.</summary>
    [Fact]
    public void Wings_of_young_dragons_that_stand_about_stay_out_of_their_heads()
    {
        for (int i = 0; i < 80; i++)
        {
            // The stage changes after every four names, so each attribute is met at stage 0 and at
            // stage 1.
            var look = DragonLook.FromName($"dragon_{Attributes[i % 4]}_line{i}y_{i / 4 % 2}");
            DragonStance body = DragonAnatomy.Of(look);
            foreach (MeshVertex vertex in look.Sculpt(2).Vertices)
            {
                if ((Part)vertex.Part is not (Part.LeftWing or Part.RightWing)) continue;
                // The wings mirror each other, so both the shoulder's x and the direction of the
                // lift change sign for the left one.
                float side = (Part)vertex.Part == Part.LeftWing ? -1 : 1;
                foreach (float lift in (ReadOnlySpan<float>)[0.24f, 0.36f, 0.48f])
                {
                    // Turns the vertex about its shoulder by three angles in radians, so the wing
                    // is tested in several raised positions and not only as it was sculpted.
                    var beat = Matrix4x4.CreateRotationZ(lift * side, body.Shoulder with { X = body.Shoulder.X * side });
                    // Measured in head sizes, so that one limit serves for small and large heads.
                    float distance = Vector3.Distance(Vector3.Transform(vertex.Position, beat), body.Head) / body.HeadScale;
                    Assert.True(distance > 0.3f, $"{look.Build} {look.Wings}: {distance}");
                }
            }
        }
    }

    [Fact]
    public void Triangles_face_outward()
    {
        Mesh egg = ModelLook.FromName("egg").Sculpt(1);
        // SilhouetteCount counts indices, three to a triangle; those after it are not looked at
        // here.
        for (int i = 0; i < egg.SilhouetteCount; i += 3)
        {
            Vector3 a = egg.Vertices[egg.Indices[i]].Position;
            Vector3 b = egg.Vertices[egg.Indices[i + 1]].Position;
            Vector3 c = egg.Vertices[egg.Indices[i + 2]].Position;
            // The cross product takes c before b, which fixes the winding that the mesh has to
            // keep. Outward is measured from (0, 0.5, 0), taken as a point inside the egg, to the
            // middle of the triangle.
            Vector3 front = Vector3.Cross(c - a, b - a), outward = (a + b + c) / 3 - new Vector3(0, 0.5f, 0);
            // A triangle with almost no area has no usable direction and is let through.
            Assert.True(front.LengthSquared() < 1e-10f || Vector3.Dot(front, outward) > 0);
        }
    }
}
