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
        for (int i = 0; i < 200; i++)
        {
            (i % 3 == 0 ? other : shot).SetActive(false);
            other.SetActive(i % 2 == 0);
            shot.SetActive(true);
            contents.Gather(stage.Display);
            Assert.Equal(layers, contents.Above.Select(static seen => seen.Picture).Where(layers.Contains));
        }
    }

    /// <summary>Each quad as where across the line it lies, and which part of the picture it shows.</summary>
    [Theory]
    [InlineData(0, "-1..1 shows 0..1")]
    [InlineData(0.25f, "-1..0.5 shows 0.25..1", "0.5..1 shows 0..0.25")]
    [InlineData(-0.25f, "-1..-0.5 shows 0.75..1", "-0.5..1 shows 0..0.75")]
    public void A_picture_that_runs_across_its_line_comes_in_again_at_the_other_side(float p_Offset, params string[] p_Expected)
    {
        using var stage = new Stage();
        using var atlas = new Atlas { IsPatient = true };
        var line = new LineRenderer { StartWidth = 2, EndWidth = 2, TextureOffset = new(0, p_Offset) };
        line.SetPoints([Vector3.Zero, Vector3.UnitY]);
        Node eye = new("Eye", position: new(0, 0, -5));
        stage.Add(new Node("Line") { line });
        stage.Add(eye);
        var quads = new WorldQuads(atlas);
        quads.Begin(eye);
        line.Draw(quads);

        Region picture = atlas.Find(line.Sprite, line.Sprite.Size);
        Assert.Equal(p_Expected, quads.Vertices.ToArray().Chunk(4).Select(
            quad => $"{quad[0].Position.X:0.##}..{quad[3].Position.X:0.##} shows {Part(quad[0]):0.##}..{Part(quad[3]):0.##}"));

        float Part(QuadVertex p_Vertex) => (p_Vertex.Uv.X - picture.Min.X) / (picture.Max.X - picture.Min.X);
    }
}
