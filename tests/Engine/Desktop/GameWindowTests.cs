using System.Buffers.Binary;
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Engine.Desktop;
using SkiaSharp;

namespace ROzuredura.Tests.Engine.Desktop;

[Trait("Category", "Slow")]
public sealed class GameWindowTests
{
    /// <summary>The whole way: window, shaders, ground, figures, particles, letters. Two runs must not differ in a single pixel.</summary>
    [Fact]
    public void Two_runs_show_the_same_picture()
    {
        byte[] first = TakePicture(), second = TakePicture();

        Assert.Equal((300, 400), (BinaryPrimitives.ReadInt32BigEndian(first.AsSpan(16)), BinaryPrimitives.ReadInt32BigEndian(first.AsSpan(20))));
        Assert.True(first.Length > 60_000, "The picture is nearly empty.");
        Assert.Equal(first, second);
    }

    /// <summary>A window is drawn on other ways than a picture where there is no graphics card, and not every version of Mesa mixes colours well.</summary>
    [Fact]
    public void A_window_shows_the_colours_that_were_painted()
    {
        string path = Path.GetTempFileName();
        try
        {
            using var stage = new Stage();
            stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas(), new Image { color = Color.Of(0xE08040) }, new Node("Veil", RectShape.Fill()) { new Image { color = Color.Of(0x2040C0, 0.5f) } } });
            stage.Frame(0.1);
            using (var window = new DesktopWindow(new WindowOptions { Width = 300, Height = 400 }))
            {
                window.Draw(stage);
                window.SavePicture(path);
            }
            using SKBitmap picture = SKBitmap.Decode(path);
            SKColor seen = picture.GetPixel(150, 200);
            Assert.InRange(Math.Abs(seen.Red - 0x80) + Math.Abs(seen.Green - 0x60) + Math.Abs(seen.Blue - 0x80), 0, 9);
        }
        finally
        {
            File.Delete(path);
        }
    }

    private static byte[] TakePicture()
    {
        string path = Path.GetTempFileName();
        try
        {
            using var stage = new Stage();
            stage.Add(new Node("World")
            {
                new Ground(),
                new Node("Camera", position: new(0, 10, -16)) { LocalRotation = Quaternion.CreateFromYawPitchRoll(0, 0.53f, 0) },
                new Node("Dragon")
                {
                    new Model { Look = ModelLook.FromName("dragon_common_04") },
                    new ParticleSystem { Look = new ParticleLook { Rate = 60 } },
                },
            });
            stage.Roots[0].Find("Camera")!.Add(new Camera());
            stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas(), new Text { text = "하늘 Sky", style = new TextStyle { Size = 90, Outline = 6 } } });
            GameWindow.Run(stage, new WindowOptions { Width = 300, Height = 400, PicturePath = path, PictureAfterSeconds = 0.2, Step = 1 / 30.0 });
            return File.ReadAllBytes(path);
        }
        finally
        {
            File.Delete(path);
        }
    }
}
