/*
 * Checks what a Painter writes into its batch: the extent of partly filled pictures, the clip of
 * each step, and that painting again needs no new memory. The constructor opens a canvas before
 * each test, because the drawing calls rely on its scale and size. The tests then draw in canvas
 * units and read the batch's vertices and steps, where everything appears at twice the size.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Tests.Engine.Painting;

public sealed class PainterTests : IDisposable
{
    private readonly Atlas _atlas = new();
    private readonly Painter _painter;

    public PainterTests()
    {
        _painter = new Painter(_atlas);
        // The scale of 2 makes a mix-up of canvas units and scaled units visible, and the 400 by
        // 400 area is the clip that holds while none is pushed.
        _painter.BeginCanvas(Matrix3x2.CreateScale(2), new Vector2(400, 400));
    }

    public void Dispose() => _atlas.Dispose();

    /// <summary>
    /// The smallest box around all vertices in the batch. With nothing drawn, min stays above max,
    /// so a test must draw first.
    /// </summary>
    private (Vector2 Min, Vector2 Max) Bounds()
    {
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (QuadVertex vertex in _painter.Batch.Vertices)
        {
            min = Vector2.Min(min, vertex.Position.AsVector2());
            max = Vector2.Max(max, vertex.Position.AsVector2());
        }
        return (min, max);
    }

    [Theory]
    [InlineData(FillKind.Horizontal, 0.25f, false, 20, 20, 45, 60)]
    [InlineData(FillKind.Horizontal, 0.25f, true, 95, 20, 120, 60)]
    [InlineData(FillKind.Vertical, 0.5f, false, 20, 20, 120, 40)]
    [InlineData(FillKind.Radial, 0.5f, false, 70, 20, 120, 60)]
    [InlineData(FillKind.Radial, 0.5f, true, 20, 20, 70, 60)]
    [InlineData(FillKind.Whole, 0f, false, 20, 20, 120, 60)]
    [InlineData(FillKind.Horizontal, 7f, false, 20, 20, 120, 60)]
    public void A_fill_shows_its_part_of_the_picture(FillKind kind, float amount, bool reversed, float left, float bottom, float right, float top)
    {
        // Position 10, 10 and size 50 by 20 become 20..120 by 20..60 when doubled. A horizontal
        // fill of 0.25 keeps 25 of the 100, so it ends at 45, or begins at 95 when reversed. Whole
        // ignores its amount, and 7 shows no more than the full picture.
        _painter.Draw(SpriteCatalog.Find("Button_Green"), new(10, 10), new(50, 20), Color.White, new Fill(kind, amount, reversed));

        (Vector2 min, Vector2 max) = Bounds();
        Assert.Equal((left, bottom, right, top), (MathF.Round(min.X), MathF.Round(min.Y), MathF.Round(max.X), MathF.Round(max.Y)));
    }

    [Fact]
    public void Clips_narrow_each_other_and_end_when_popped()
    {
        _painter.PushClip(new(10, 10), new(50, 50));
        // Together the clips leave x 40..60 and y 10..30; doubled, and written as corner and size,
        // that is 80, 20, 40, 40.
        _painter.PushClip(new(40, 0), new(100, 30));
        _painter.DrawBox(new(0, 0), new(200, 200), Color.White);
        // Lies wholly above the clip and must leave no quad, or the first step would count 2.
        _painter.DrawBox(new(0, 100), new(50, 50), Color.White);
        _painter.PopClip();
        _painter.PopClip();
        _painter.DrawBox(new(0, 0), new(200, 200), Color.White);

        Assert.Equal([new(80, 20, 40, 40), new Vector4(0, 0, 400, 400)], _painter.Batch.Steps.ToArray().Select(step => step.Clip));
        Assert.All(_painter.Batch.Steps.ToArray(), step => Assert.Equal(1, step.Count));
    }

    [Fact]
    public void Painting_the_same_again_allocates_nothing()
    {
        var text = new RichTextLayout("하늘 <b>Sky</b> 1,234", new TextStyle { Outline = 3 }, new(300, 60));
        Sprite panel = SpriteCatalog.Find("Panel_Cream"), icon = SpriteCatalog.Find("Asset_Gold");
        // The first round may fill the atlas and let buffers grow; only the rounds after it have
        // to do without new memory.
        Paint();
        Assert.Equal(0, Allocation.LeastOf(Paint));

        void Paint()
        {
            // Emptied at each round, so the batch needs the same room again instead of growing
            // with every call.
            _painter.Batch.Clear();
            for (int i = 0; i < 50; i++)
            {
                _painter.Draw(panel, default, new(150, 150), Color.White);
                _painter.Draw(icon, default, new(40, 40), Color.White, new Fill(FillKind.Radial, 0.7f));
                _painter.Draw(text, default, Color.White);
            }
        }
    }
}
