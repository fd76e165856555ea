using System.Buffers.Binary;
using System.Numerics;
using ROzuredura.Engine;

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
