/*
 * Builds the small displays for amounts and progress: bars, fractions, numbers with icons, the
 * stage plate and the level ring. Each method returns a finished node and hands out the images,
 * texts or slider in it that change, so the caller keeps those and sets them later; no state is
 * held here. Several sizes are derived from the given rect, which must then carry a real size
 * instead of stretching with its parent.
 */
namespace ROzuredura;

public static partial class Kit
{
    /// <summary>A bar that only shows: "Green", "Gold", "Red", "Blue" or "Violet".</summary>
    public static Node Gauge(string name, RectShape rect, string color, out Image fill, float rim = 3)
    {
        // The colour becomes part of the sprite name, so "Gold" asks for "Bar_Gold"; a word
        // without such a sprite finds no picture.
        fill = new Image { spriteName = $"Bar_{color}", fillKind = FillKind.Horizontal, catchesTouches = false };
        return new(name, rect) { new Image { spriteName = "Bar_Back", catchesTouches = false }, new Node("Fill", RectShape.Fill(rim)) { fill } };
    }

    /// <summary>"3/10": the slash stands in the middle.</summary>
    public static Node Fraction(string name, RectShape rect, out Text have, out Text most, float size = 20)
    {
        TextStyle style = LabelStyle with { Size = size, Wraps = false };
        // Each number gets one half of the rect, shortened by 0.3 of the text size on the side of
        // the slash. The pivots hold the outer edges in place, so at size 20 both halves end 6
        // units from the middle, and the texts are aligned towards it.
        return new(name, rect)
        {
            new Node("Have", new() { AnchorMax = new(0.5f, 1), SizeDelta = new(-size * 0.3f, 0), Pivot = new(0, 0.5f) })
            {
                (have = new Text { style = style with { AlignX = 1 } }),
            },
            Label("Of", RectShape.Fill(), "/", style),
            new Node("Most", new() { AnchorMin = new(0.5f, 0), AnchorMax = Vector2.One, SizeDelta = new(-size * 0.3f, 0), Pivot = new(1, 0.5f) })
            {
                (most = new Text { style = style with { AlignX = 0 } }),
            },
        };
    }

    /// <summary>A number with its icon on a soft dark pill that is as wide as both.</summary>
    public static Node Figure(string name, RectShape rect, string spriteName, out Text number, TextStyle? style = null)
    {
        // Icon and text follow the height alone: 40 gives an icon of 34 by 36 and text of size
        // 26.4. The width grows with the content. A style passed in keeps its other traits, but
        // its size, alignment and wrapping are replaced.
        float size = rect.SizeDelta.Y;
        return new(name, rect)
        {
            new Image { spriteName = "Pill_Soft", catchesTouches = false },
            new HorizontalList { padding = new(6, 0, 12, 0), spacing = 5, fitsContent = true, align = Align.Left },
            Icon("Icon", RectShape.Of(size - 6, size - 4), spriteName),
            new Node("Number", RectShape.Of(20, size))
            {
                (number = new Text { style = (style ?? LabelStyle) with { Size = size * 0.66f, AlignX = 0, Wraps = false }, fitsWidth = true }),
            },
        };
    }

    /// <summary>The red plate that tells the stage.</summary>
    public static Node StagePlate(RectShape rect, out Text number) => new("StagePlate", rect)
    {
        new Image { spriteName = "Panel_Header", catchesTouches = false },
        new Node("Line", RectShape.Fill(10, 2, 10, 10))
        {
            new HorizontalList { spacing = 10, align = Align.Center },
            new Node("Name", RectShape.Of(10, 40))
            {
                new Text { style = LabelStyle with { Size = 23, Wraps = false }, fitsWidth = true },
                new JGuiLocalization { strId = Str_Word_Stage },
            },
            new Node("Number", RectShape.Of(10, 40))
            {
                (number = new Text { style = TitleStyle with { Size = 33, SmallestSize = 0 }, fitsWidth = true }),
            },
        },
    };

    /// <summary>A number in a ring that fills. Its object "Sparks" celebrates when somebody plays it.</summary>
    public static Node LevelRing(RectShape rect, out JGuiCircleSlider slider, out Text level)
    {
        // Made ahead of the tree because the slider and the "Ring" node must share this one image;
        // with two, the slider would fill a picture nobody sees.
        var ring = new Image { spriteName = "Round_Gold", fillKind = FillKind.Radial, catchesTouches = false };
        // Insets follow the width. At 100 the ring starts 3 from the edge and the core 12, which
        // leaves a gold band 9 wide; the number is inset by 16 at size 34. The core comes after
        // the ring so that it covers the middle.
        return new("Level", rect)
        {
            (slider = new JGuiCircleSlider { circleFillImage = ring }), new Image { spriteName = "Round_Dark", catchesTouches = false },
            new Node("Ring", RectShape.Fill(3)) { ring },
            new Node("Core", RectShape.Fill(rect.SizeDelta.X * 0.12f)) { new Image { spriteName = "Round_Dark", catchesTouches = false } },
            new Node("Sparks", RectShape.Of(2, 2)) { new ParticleSystem { PlaysOnEnable = false, UsesRealTime = true, Look = Sparks } },
            Label(
                "Number", RectShape.Fill(rect.SizeDelta.X * 0.16f), out level,
                LabelStyle with { Size = rect.SizeDelta.X * 0.34f, Wraps = false, SmallestSize = 12 }),
        };
    }
}
