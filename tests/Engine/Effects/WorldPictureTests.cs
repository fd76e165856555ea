/*
 * Checks what the world's flat pictures hand to the renderer: the order in which WorldContents
 * gathers sprites, and the quads that a LineRenderer writes for a scaled or shifted texture. Both
 * tests build a small stage and read the gathered data directly, without drawing it. The line test
 * turns each quad back into shares of the line and of the picture, so that the expectations can be
 * written as plain text.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Engine.Effects;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Tests.Engine.Effects;

public sealed class WorldPictureTests
{
    /// <summary>A shot is dark outside and white inside, also when its object is used again.</summary>
    [Fact]
    public void Later_pictures_lie_over_earlier_ones_however_often_they_come_back()
    {
        using var stage = new Stage();
        WorldSprite[] layers = [new(), new(), new(), new()];
        var shot = new Node("Shot") { layers[0], layers[1], layers[2], layers[3] };
        var other = new Node("Other") { new WorldSprite() };
        stage.Add(other);
        stage.Add(shot);
        var contents = new WorldContents();
        // Shot is on at the end of each round, but how it got there changes: when i is a multiple
        // of 3 it simply stays on, otherwise it leaves and comes back, with other on in even
        // rounds and off in odd ones. This mixes the order in which the sprites sign on.
        for (int i = 0; i < 200; i++)
        {
            (i % 3 == 0 ? other : shot).SetActive(false);
            other.SetActive(i % 2 == 0);
            shot.SetActive(true);
            contents.Gather(stage.Display);
            // Drops the sprite of other, since only the order of the four layers among themselves
            // matters.
            Assert.Equal(layers, contents.Above.Select(static seen => seen.Picture).Where(layers.Contains));
        }
    }

    /// <summary>Each quad as how far along the line and across it lies which part of the picture.</summary>
    [Theory]
    [InlineData(1, 1, 0, 0, "0..1 shows 0..1, 0..1 shows 0..1")]
    [InlineData(0.5f, 0.25f, 0.5f, 0.75f, "0..1 shows 0.5..1, 0..1 shows 0.75..1")]
    [InlineData(1, 1, 0.25f, 0, "0..0.75 shows 0.25..1, 0..1 shows 0..1", "0.75..1 shows 0..0.25, 0..1 shows 0..1")]
    [InlineData(1, 1, 0, -0.25f, "0..1 shows 0..1, 0..0.25 shows 0.75..1", "0..1 shows 0..1, 0.25..1 shows 0..0.75")]
    [InlineData(2, 1, 0, 0, "0..0.5 shows 0..1, 0..1 shows 0..1", "0.5..1 shows 0..1, 0..1 shows 0..1")]
    public void What_leaves_a_line_s_texture_comes_in_again_at_the_other_side(
        float p_ScaleX, float p_ScaleY, float p_OffsetX, float p_OffsetY, params string[] p_Expected)
    {
        using var stage = new Stage();
        using var atlas = new Atlas { IsPatient = true };
        var line = new LineRenderer { StartWidth = 1, EndWidth = 1 };
        (line.TextureScale, line.TextureOffset) = (new(p_ScaleX, p_ScaleY), new(p_OffsetX, p_OffsetY));
        // The line runs from x = 0 to x = 1 with width 1, so a vertex's x is at once its share of
        // the length, and its y runs from 0.5 to -0.5 across.
        line.SetPoints([Vector3.Zero, Vector3.UnitX]);
        Node eye = new("Eye", position: new(0, 0, -5));
        stage.Add(new Node("Line") { line });
        stage.Add(eye);
        var quads = new WorldQuads(atlas);
        quads.Begin(eye);
        line.Draw(quads);

        Region picture = atlas.Find(line.Sprite, line.Sprite.Size);
        // Four vertices make a quad, and corners 0 and 2 lie opposite each other, so they give its
        // full extent. With an offset of 0.25 the first quad shows 0.25..1 on 0..0.75 of the line,
        // and a second one brings the missing 0..0.25 at the end.
        Assert.Equal(p_Expected, quads.Vertices.ToArray().Chunk(4).Select(quad =>
        {
            Vector2 min = Part(quad[0]), max = Part(quad[2]);
            return $"{quad[0].Position.X:0.##}..{quad[2].Position.X:0.##} shows {min.X:0.##}..{max.X:0.##}, "
                + $"{0.5f - quad[0].Position.Y:0.##}..{0.5f - quad[2].Position.Y:0.##} shows {min.Y:0.##}..{max.Y:0.##}";
        }));

        // Takes out the picture's place in the atlas, so that 0..1 spans the picture wherever it
        // was packed.
        Vector2 Part(QuadVertex p_Vertex) => (p_Vertex.Uv - picture.Min) / (picture.Max - picture.Min);
    }
}
