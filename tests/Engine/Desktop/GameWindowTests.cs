/*
 * Draws small scenes through a desktop window, saves them as pictures and compares their pixels.
 * TakePicture goes through the whole loop of GameWindow.Run, while the other picture tests draw
 * with a DesktopWindow by hand, and See repeats that until a condition holds, because some things
 * reach a window only after several draws. AddWorld gives most of them the same ground, camera and
 * dragon. Pictures go to a temporary file that is deleted even when a test fails.
 */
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

        // In a PNG the width stands at byte 16 and the height at byte 20, both big-endian, after
        // the signature and the head of the first chunk.
        Assert.Equal((300, 400), (BinaryPrimitives.ReadInt32BigEndian(first.AsSpan(16)), BinaryPrimitives.ReadInt32BigEndian(first.AsSpan(20))));
        // An empty picture compresses to very little, so the size of the file tells whether
        // something was drawn. Two empty pictures would pass the comparison below.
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
            // Half of each colour: red (E0 + 20) / 2 = 80, green (80 + 40) / 2 = 60, blue (40 +
            // C0) / 2 = 80, all hexadecimal. The three deviations together may reach 9, for
            // rounding.
            Assert.InRange(Math.Abs(seen.Red - 0x80) + Math.Abs(seen.Green - 0x60) + Math.Abs(seen.Blue - 0x80), 0, 9);
        }
        finally
        {
            File.Delete(path);
        }
    }

    /// <summary>Without a graphics card a window draws the world smaller than it is seen, and figures in an interface on a sheet of their own.</summary>
    [Theory]
    [InlineData(600, 1280)]
    [InlineData(1200, 1280)]
    [InlineData(1600, 900)]
    public void A_window_shows_everything_where_a_picture_does(int width, int height)
    {
        string path = Path.GetTempFileName();
        try
        {
            // With a picture path the first draw is taken as it is, since the condition is true at
            // once. It is the measure for the window without one.
            SKColor[] expected = See(new WindowOptions { Width = width, Height = height, IsUpright = true, PicturePath = path }, path, static _ => true);
            SKColor[] seen = See(new WindowOptions { Width = width, Height = height, IsUpright = true }, path, colors => Difference(colors, expected) < 12);
            // See also returns when it has run out of tries, so the difference has to be checked
            // once more.
            Assert.InRange(Difference(seen, expected), 0, 12);
        }
        finally
        {
            File.Delete(path);
        }
    }

    /// <summary>A place takes a while to be painted. Who has only looked away from his own finds it as it was.</summary>
    [Fact]
    public void A_place_seen_just_now_is_there_again_at_once()
    {
        string path = Path.GetTempFileName();
        try
        {
            using var stage = new Stage();
            AddWorld(stage);
            using var window = new DesktopWindow(new WindowOptions { Width = 300, Height = 400 });
            stage.Display.Size = window.PictureSize;
            // The world brings a ground of its own, which would be drawn besides that of the
            // place.
            stage.Roots[0].Get<Ground>()!.Enabled = false;
            SKColor home = Go(GroundLook.MeadowIsle);
            Travel(GroundLook.EmberCanyon);
            Assert.Equal(home, Go(GroundLook.MeadowIsle));
            Travel(GroundLook.TideShore);
            Assert.Equal(home, Go(GroundLook.MeadowIsle));

            // Draws only once after the change, so the colour it returns is what a player sees at
            // first. That is why comparing it with home proves that nothing had to be painted
            // again.
            SKColor Go(GroundLook look)
            {
                stage.FindActive("Place")?.Destroy();
                // Lets the destroyed place leave the stage before the next one is added.
                stage.Frame(0);
                stage.Add(new Node("Place") { new Ground { Look = look } });
                return Draw();
            }

            void Travel(GroundLook look)
            {
                Go(look);
                // Until the new ground is painted the old colour may still be seen. It draws up to
                // 500 times with pauses of 20 ms, about ten seconds, and the assertion after it
                // fails if the colour never changed.
                for (int tries = 0; Draw() == home && tries < 500; tries++) Thread.Sleep(20);
                Assert.NotEqual(home, Draw());
            }

            SKColor Draw()
            {
                stage.Frame(0);
                window.Draw(stage);
                window.SavePicture(path);
                using SKBitmap picture = SKBitmap.Decode(path);
                // A point near the lower left corner, where the ground is seen and the dragon is
                // not in the way.
                return picture.GetPixel(20, 380);
            }
        }
        finally
        {
            File.Delete(path);
        }
    }

    /// <summary>They would all be painted at once when it comes back, before the one that is seen then.</summary>
    [Fact]
    public void A_minimised_window_does_not_collect_the_places_that_are_passed()
    {
        using var stage = new Stage();
        stage.App.SetHidden(true);
        Queue<GroundLook> road = new([GroundLook.MeadowIsle, GroundLook.EmberCanyon, GroundLook.TideShore]);
        // Each round expects one place and the third one quits, so the queue is never asked when
        // it is empty.
        stage.InputDue += () =>
        {
            stage.Display.Expect(road.Dequeue());
            if (road.Count == 0) stage.App.Quit();
        };
        GameWindow.Run(stage, new WindowOptions { Width = 300, Height = 400 });
        Assert.Empty(stage.Display.Expected);
    }

    /// <summary>Draws until all is there that comes later to a window: whatever is still being sculpted.</summary>
    private static SKColor[] See(WindowOptions options, string path, Func<SKColor[], bool> isComplete)
    {
        // The same seed for both pictures, so that chance adds no difference between them.
        using var stage = new Stage { Random = new Random(7) };
        AddWorld(stage);
        stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas(), new Node("Guest", RectShape.At(0.3f, 0.8f, 0, 0, 400, 400)) { new ModelView { modelName = "dragon_common_01" } } });
        using var window = new DesktopWindow(options);
        stage.Display.Size = window.PictureSize;
        stage.Frame(0);
        for (int tries = 1; ; tries++)
        {
            window.Draw(stage);
            window.SavePicture(path);
            using SKBitmap picture = SKBitmap.Decode(path), small = picture.Resize(new SKImageInfo(options.Width / 20, options.Height / 20), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            // Compared at a twentieth of the size, where shifted edges and single pixels are
            // smoothed away. After 100 tries the last picture is returned even if it is not
            // complete, and the caller has to judge it.
            if (isComplete(small.Pixels) || tries == 100) return small.Pixels;
            Thread.Sleep(20);
        }
    }

    /// <summary>Of the place where it is largest.</summary>
    private static int Difference(SKColor[] some, SKColor[] others) =>
        some.Zip(others, static (a, b) => (Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue)) / 3).Max();

    private static byte[] TakePicture()
    {
        string path = Path.GetTempFileName();
        try
        {
            using var stage = new Stage();
            AddWorld(stage);
            stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas(), new Text { text = "하늘 Sky", style = new TextStyle { Size = 90, Outline = 6 } } });
            // A fixed step makes the scene depend on the number of frames and not on the real
            // clock: 0.2 s are six steps of 1/30 s in each run. Without it the particles could
            // differ.
            GameWindow.Run(stage, new WindowOptions { Width = 300, Height = 400, PicturePath = path, PictureAfterSeconds = 0.2, Step = 1 / 30.0 });
            return File.ReadAllBytes(path);
        }
        finally
        {
            File.Delete(path);
        }
    }

    /// <summary>
    /// Has to be called before anything else is added to the stage, because the world is looked up
    /// as the first root, here and in the test that switches its ground off.
    /// </summary>
    private static void AddWorld(Stage stage)
    {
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
    }
}
