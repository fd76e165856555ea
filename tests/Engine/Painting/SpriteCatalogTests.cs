/*
 * Checks which names the catalogue can paint and how an atlas hands out, keeps, repaints and frees
 * the room its pictures take. A test usually gets a sprite by name, asks its own atlas for a
 * region of some size and judges the region or the page it lies on; an empty region means that
 * there is nothing to show yet. Slow pictures are painted on another thread, so tests either poll
 * until a time limit or set IsPatient and read the result straight away. Frames are imitated by
 * calling MakeRoom and FinishPainting by hand.
 */
using System.Globalization;
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Engine.Painting;
using SkiaSharp;

namespace ROzuredura.Tests.Engine.Painting;

public sealed class SpriteCatalogTests : IDisposable
{
    /// <summary>
    /// Both surfaces of the packing test share this format, since their pixels are compared byte by
    /// byte.
    /// </summary>
    private static readonly SKImageInfo Small = new(40, 40, SKColorType.Rgba8888, SKAlphaType.Premul);

    /// <summary>
    /// xUnit builds a new instance for each test, so this is read before the test body changes the
    /// culture, and Dispose puts it back even after a failure.
    /// </summary>
    private readonly CultureInfo _culture = CultureInfo.CurrentCulture;

    public void Dispose() => CultureInfo.CurrentCulture = _culture;

    [Fact]
    public void All_icons_of_the_rules_are_in_the_set() =>
        Assert.All(IconRules.Icons.Concat(IconPaintings.Icons), icon => Assert.True(IconPaths.Has(icon), icon));

    /// <summary>A sprite ends at its edge, and whatever reaches over it is cut off. In Swedish a minus is another letter than in outlines.</summary>
    [Fact]
    public void No_painted_icon_is_cut()
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("sv-SE");
        const int room = 10, size = (int)IconPaintings.Size;
        // The margin of 10 pixels on each side catches what reaches over the edge; on a bitmap of
        // the icon's own size it would be lost unseen.
        using var picture = new SKBitmap(size + room * 2, size + room * 2);
        using var canvas = new SKCanvas(picture);
        // Moved only once for the whole set, so an icon that left the canvas shifted or scaled
        // would spoil the ones painted after it.
        canvas.Translate(room, room);
        Assert.All(IconPaintings.Icons, icon =>
        {
            canvas.Clear(SKColors.Transparent);
            IconPaintings.Find(icon)!(canvas, IconTint.Gold);
            for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
                if (Math.Min(x, y) < room - 1 || Math.Max(x, y) > size + room)
                    Assert.True(picture.GetPixel(x, y).Alpha < 64, $"{icon} reaches to {x - room}, {y - room}");
        });
    }

    /// <summary>
    /// Each row packs a group of names into one string, which the test splits at the spaces. The
    /// last row holds odd ones, such as a lone underscore or Hangul, which must give a picture too.
    /// </summary>
    [Theory]
    [InlineData("Panel_Cream Panel_Navy Panel_Row Panel_RowDark Panel_Inset Panel_Header Panel_Tip Panel_Toast Button_Green Button_Cream Button_Round Frame_Epic UI_Bg_Evolution_3")]
    [InlineData("Pill Pill_Soft Bar_Back Bar_Green Nav_Bar Nav_Active Badge Knob Toggle_On Toggle_Off Round_Dark Round_Gold Egg")]
    [InlineData("Glow Ember Spark Ring Smoke Petal Leaf Bubble Shard Shadow_Round Vignette Fade Beam Rays")]
    [InlineData("UI_Common_XIcon UI_Common_Icon_Star_Epic_2 UI_Flat_icon_challengeGrade_3 Asset_DailyBossTicket UI_Shop_Gem_4 Emblem_Mask_Shield Emblem_Symbol_Crown icon/compass/Sky")]
    [InlineData("Zeppelin x _ 7 한글 _Off")]
    public void Every_name_can_be_painted(string names)
    {
        using var atlas = new Atlas();
        foreach (string name in names.Split(' '))
        {
            Sprite sprite = SpriteCatalog.Find(name);
            Assert.Equal(name, sprite.Name);
            // There is no polling here: the atlas is not patient, and still the first request has
            // to return a region with room in it.
            Assert.False(atlas.Find(sprite, sprite.Size * 2).IsEmpty, name);
        }
    }

    [Fact]
    public void A_portrait_appears_when_it_is_done()
    {
        using var atlas = new Atlas();
        Sprite portrait = SpriteCatalog.Find("dragon_common_04");

        // Asks again on each turn, because the region stays empty until the portrait is painted.
        // The 20 seconds are only a limit; the wait ends with the first region that is not empty.
        Assert.True(SpinWait.SpinUntil(() => !atlas.Find(portrait, portrait.Size).IsEmpty, TimeSpan.FromSeconds(20)));
    }

    [Fact]
    public void A_background_stays_while_its_window_is_drawn_larger()
    {
        using var atlas = new Atlas();
        Sprite room = SpriteCatalog.Find("Room_Market");
        Region small = default;
        // The assignment inside the condition keeps the very region that ended the wait, for the
        // comparisons below.
        Assert.True(SpinWait.SpinUntil(() => !(small = atlas.Find(room, room.Size / 2)).IsEmpty, TimeSpan.FromSeconds(20)));

        // The first request at full size must answer with the half-size region instead of an empty
        // one, or the background would vanish while the larger one is painted. Later requests then
        // change over to the new region.
        Assert.Equal(small, atlas.Find(room, room.Size));
        Assert.True(SpinWait.SpinUntil(() => atlas.Find(room, room.Size) != small, TimeSpan.FromSeconds(20)));
    }

    [Fact]
    public void A_packed_picture_is_drawn_as_before()
    {
        using SKSurface painted = SKSurface.Create(Small);
        // A translucent colour with smoothed edges gives many different premultiplied values, for
        // example red 250 at alpha 90 is stored as about 88, so a lossy packing would show in the
        // bytes.
        using (var light = new SKPaint { Color = new SKColor(250, 130, 40, 90), IsAntialias = true }) painted.Canvas.DrawCircle(20, 20, 15, light);
        var picture = new PackedPicture(painted.Snapshot());
        byte[] before = Draw(picture);
        picture.Pack();

        Assert.True(picture.IsPacked);
        Assert.Equal(before, Draw(picture));
    }

    [Fact]
    public void Backgrounds_of_closed_screens_make_room_while_small_pictures_stay()
    {
        using var atlas = new Atlas { IsPatient = true };
        Region icon = atlas.Find(SpriteCatalog.Find("Coin"), new(40));
        // Twenty screens with a background each, shown for 100 frames. A background is asked for
        // in every frame of its screen and never again afterwards, which is how the atlas can tell
        // that the screen is closed.
        for (int screen = 0; screen < 20; screen++)
        for (int frame = 0; frame < 100; frame++)
        {
            atlas.MakeRoom();
            Assert.False(atlas.Find(SpriteCatalog.Find($"Quark{screen}"), new(1500)).IsEmpty);
            atlas.FinishPainting();
        }
        // Twenty different backgrounds have passed through, yet two or three pages are enough, so
        // the room of closed screens was used again.
        Assert.InRange(atlas.Pages.Count, 2, 3);
        Assert.Equal(0, atlas.Generation);

        // Now nothing is asked for during 1000 frames. The page with the coin is the one that
        // stays, and the coin still has its first region although it was last requested before the
        // loops.
        for (int frame = 0; frame < 1000; frame++) atlas.MakeRoom();
        Assert.Single(atlas.Pages);
        Assert.Equal(icon, atlas.Find(SpriteCatalog.Find("Coin"), new(40)));
    }

    [Fact]
    public void A_closed_screens_page_is_emptied_though_a_later_one_is_in_use()
    {
        using var atlas = new Atlas { IsPatient = true };
        Region closed = atlas.Find(SpriteCatalog.Find("Quark1"), new(1500)), open = default;
        for (int frame = 0; frame < 1000; frame++)
        {
            open = atlas.Find(SpriteCatalog.Find("Quark2"), new(1500));
            atlas.FinishPainting();
            atlas.MakeRoom();
        }
        // A region names its page by index. The earlier page is therefore emptied but stays in the
        // list, or the index held by the open region would point to another page.
        Assert.Equal((true, false), (atlas.Pages[closed.Page].IsEmpty, atlas.Pages[open.Page].IsEmpty));
    }

    [Fact]
    public void What_takes_long_keeps_no_frame_waiting_and_comes_later()
    {
        using var atlas = new Atlas();
        using var hand = new ManualResetEventSlim();
        // Paint has to return while its painter is still blocked on the event. Were the painter
        // run on this thread, the wait would never end, because Set is only called further down.
        Region region = atlas.Paint(400, 400, canvas =>
        {
            hand.Wait();
            canvas.Clear(SKColors.White);
        });
        AtlasPage page = atlas.Pages[region.Page];
        atlas.FinishPainting();
        // A change is reported although the painter has not drawn yet. It is taken here, before
        // the event is set, so that the poll below looks for a later one.
        Assert.True(HasChanged(page));

        hand.Set();
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                atlas.MakeRoom();
                atlas.FinishPainting();
                return HasChanged(page);
            },
            TimeSpan.FromSeconds(20)));
    }

    /// <summary>It is painted on another processor, where nobody could catch what goes wrong.</summary>
    [Fact]
    public void A_picture_that_cannot_be_painted_is_told_once_and_the_others_are_seen()
    {
        List<string> faults = [];
        using var atlas = new Atlas { IsPatient = true, Failed = fault => faults.Add(fault.Message) };
        atlas.Paint(20, 20, static _ => throw new InvalidOperationException("No such colour."));
        Region good = atlas.Paint(20, 20, static canvas => canvas.Clear(SKColors.White));
        atlas.FinishPainting();
        // The second call shows that a fault already told is not told again.
        atlas.FinishPainting();
        Assert.Equal(["No such colour."], faults);
        Assert.True(HasChanged(atlas.Pages[good.Page]));
    }

    [Fact]
    public void Pictures_in_the_atlas_never_touch()
    {
        using var atlas = new Atlas();
        var taken = new List<(float Page, Vector2 Min, Vector2 Max)>();
        for (int i = 0; i < 400; i++)
        {
            // Widths run from 8 to 257 and heights from 8 to 237; picture 10 is 128 by 78. The two
            // remainders repeat together only after 5750 steps, so all 400 sizes differ.
            Region region = atlas.Find(SpriteCatalog.Find($"Quark{i}"), new(8 + i * 37 % 250, 8 + i * 53 % 230));
            // Regions are fractions of a page. They are turned into pixels and grown by one on
            // each side, so grown boxes that do not overlap mean a gap of at least two pixels
            // between pictures, and one to the page's edge.
            taken.Add((region.Page, region.Min * AtlasPage.Size - Vector2.One, region.Max * AtlasPage.Size + Vector2.One));
        }

        Assert.All(
            taken,
            one => Assert.DoesNotContain(taken, other => one != other && one.Page == other.Page && one.Min.X < other.Max.X && other.Min.X < one.Max.X && one.Min.Y < other.Max.Y && other.Min.Y < one.Max.Y));
        Assert.All(taken, one => Assert.True(one.Min.X >= 0 && one.Min.Y >= 0 && one.Max.X <= AtlasPage.Size && one.Max.Y <= AtlasPage.Size));
    }

    private static byte[] Draw(PackedPicture picture)
    {
        using SKSurface seen = SKSurface.Create(Small);
        picture.Draw(seen.Canvas, Small.Rect, SKSamplingOptions.Default);
        using SKPixmap pixels = seen.PeekPixels();
        // Copied, because the span points into the surface's own memory, which is released on
        // return.
        return pixels.GetPixelSpan().ToArray();
    }

    private static bool HasChanged(AtlasPage page)
    {
        List<PageChange> changes = [];
        page.TakeChanges(changes);
        return changes.Count > 0;
    }
}
