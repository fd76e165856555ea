namespace ROzuredura;

public static partial class Kit
{
    private static readonly Color _depth = Color.Of(0x140C34);

    /// <summary>
    /// The painted place that a screen is set in. What belongs to the picture lies in its place, which counts from the picture's upper left corner:
    /// a window of 720 by 1280 begins 80 units below it.
    /// </summary>
    public static Node Scene(string spriteName, out Node place, float up = 0) => new("Scene", RectShape.Fill())
    {
        new Image { color = _depth, fillsWindow = true },
        (place = new Node("Place", RectShape.At(0.5f, 1, 0, 80 + up, 720, 1440))
        {
            new Image { spriteName = spriteName, catchesTouches = false }, new SceneFit { above = 80 + up },
            Aside(spriteName, -2), Aside(spriteName, -1), Aside(spriteName, 1), Aside(spriteName, 2), Dusk(),
        }),
    };

    /// <summary>Only a window that is taller than a phone sees where the picture ends.</summary>
    private static Node Dusk()
    {
        var dusk = new Node("Dusk", RectShape.Band(0, 80, 80)) { new Image { spriteName = "Fade", color = _depth, catchesTouches = false } };
        dusk.LocalScale = new(1, -1, 1);
        return dusk;
    }

    /// <summary>In a broad window the scene goes on, each part the mirror image of the one before.</summary>
    private static Node Aside(string spriteName, int place)
    {
        var aside = new Node("Aside", RectShape.At(0.5f, 0.5f, place * 719, 0, 720, 1440))
        {
            new Image { spriteName = $"{spriteName}_Aside", catchesTouches = false },
        };
        if (place is 1 or -1) aside.LocalScale = new(-1, 1, 1);
        return aside;
    }

    /// <summary>A screen's name between the way back and the counters, before their shade.</summary>
    public static Node ScreenTitle(string strId)
    {
        Node whole = ScreenTitle(out Text title);
        title.Node.Add(new JGuiLocalization { strId = strId });
        return whole;
    }

    /// <inheritdoc cref="ScreenTitle(string)"/>
    public static Node ScreenTitle(out Text title, string words = "", float size = 48) =>
        new("ScreenTitle", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIOver)
    {
        new Canvas { order = 6 }, new JUI_AssignCameraToCanvasByLayer(),
        Label("Title", RectShape.At(0.5f, 1, 0, -2, 490, 80), out title, GloryStyle with { Size = size, Outline = 6, Drop = 5 }, words),
    };

    /// <summary>Counts from the upper left corner of what it lies in.</summary>
    public static RectShape Spot(float x, float y, float width, float height) => RectShape.At(0, 1, x, -y, width, height);

    /// <summary>A figure that stands somewhere in a scene.</summary>
    public static Node Figure(string name, RectShape rect, out ModelView model, float fill = 0.62f, float turn = 28) =>
        new(name, rect) { (model = new ModelView { fill = fill, turn = turn, catchesTouches = false }) };

    /// <summary>Light that breathes: somebody is at home, or something waits to be touched.</summary>
    public static Node Glimmer(string name, RectShape rect, uint light, float alpha = 0.8f, float seconds = 2.4f)
    {
        var image = new Image { spriteName = "Glow", glows = true, catchesTouches = false, color = Color.Of(light, alpha) };
        return new(name, rect)
        {
            image, Endless(seconds, (_, part) => image.color = Color.Of(light, alpha * (0.75f + 0.25f * MathF.Sin(part * MathF.Tau)))),
        };
    }

    /// <summary>Turns a hanging thing a few degrees there and back.</summary>
    public static Animator Sway(float degrees, float seconds) =>
        Endless(seconds, (node, part) => node.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, degrees * MathF.Sin(part * MathF.Tau))));

    /// <summary>Drifts slowly through a rectangle around its place.</summary>
    public static Animator Wander(Vector2 reach, float seconds) => Endless(seconds, (node, part) =>
        node.Rect!.Position = reach * new Vector2(MathF.Sin(part * MathF.Tau), MathF.Sin(part * MathF.Tau * 2 + 1)));

    /// <summary>Grows and shrinks like a flame.</summary>
    public static Animator Flicker(float seconds) => Endless(seconds, static (node, part) =>
        node.LocalScale = new(1 + 0.07f * MathF.Sin(part * MathF.Tau), 1 + 0.13f * MathF.Sin(part * MathF.Tau + 2), 1));

    /// <summary>Sparks that rise from a fire, a lamp or a chimney.</summary>
    public static Node Embers(string name, RectShape rect, float rate, float breadth, float height, params uint[] colors) => new(name, rect)
    {
        new ParticleSystem
        {
            UsesRealTime = true,
            Look = new()
            {
                Rate = rate, Life = (1.2f, 2.6f), Speed = (height * 0.3f, height * 0.6f), Spread = 16, Area = new(breadth, 6, 0), Size = (5, 13),
                EndSize = 0.2f,
                Colors = [Color.Of(colors[0], 0), .. colors.Select(static color => Color.Of(color)), Color.Of(colors[^1], 0)],
            },
        },
    };
}
