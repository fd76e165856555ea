/*
 * Seats up to eight members around the fire, each as a model with a name below. Sit walks through
 * the places from back to front, because a node added later covers the earlier ones, and slips the
 * fire in halfway. Members take the places in the order given, and whoever comes after the eighth
 * is not shown.
 */
namespace ROzuredura;

/// <summary>The members' dragons around the fire. Whoever is away sleeps.</summary>
internal static class GuildCircle
{
    /// <summary>Places from the far side to the near one, so that those in front cover those behind.</summary>
    private static readonly (float X, float Y, float Size, float Turn)[] _places =
    [
        (240, 594, 124, 34), (482, 594, 124, -34), (124, 628, 146, 40), (598, 628, 146, -40), (78, 740, 166, 48), (646, 740, 166, -48),
        (236, 800, 176, 30), (488, 800, 176, -30),
    ];

    private static readonly TextStyle _name = Kit.LabelStyle with { Size = 17, Outline = 3, Wraps = false, SmallestSize = 11 };

    /// <summary>Seats that are still free are cushions.</summary>
    public static void Sit(Node p_Place, params ReadOnlySpan<(string Dragon, string Name, bool IsAwake)> p_Members)
    {
        // Gathered apart and added last, so that no dragon in front covers a name behind it.
        var names = new Node("Names", RectShape.Fill());
        for (int i = 0; i < _places.Length; i++)
        {
            (float x, float y, float size, float turn) = _places[i];
            // Four places lie behind the fire and four before it, so moving or adding places means
            // checking this index.
            if (i == 4) p_Place.Add(Fire());
            if (i >= p_Members.Length)
            {
                p_Place.Add(Kit.Icon("Cushion", Kit.Spot(x - size * 0.3f, y - size * 0.36f, size * 0.6f, size * 0.45f), "Cushion"));
                continue;
            }
            (string dragon, string name, bool isAwake) = p_Members[i];
            // x is the middle of the figure and y lies near its feet: size 124 at (240, 594)
            // starts at 178 and about 486.
            p_Place.Add(Kit.Figure("Member", Kit.Spot(x - size / 2, y - size * 0.87f, size, size), out ModelView model, 0.6f, turn));
            model.modelName = dragon;
            // Of those awake, seats 0, 3 and 6 play the happy animation, so the circle does not
            // move as one.
            model.Play(isAwake ? i % 3 == 0 ? "Happy" : "Idle" : "Sleep");
            if (!isAwake)
            {
                model.color = Color.Of(0xA8A8DC);
                names.Add(Kit.Label("Dreams", Kit.Spot(x - 10, y - size * 0.95f, 90, 34), "z z Z",
                    _name with { Size = 21, Italic = true }).With(Kit.Bounce(new(4, 8))));
            }
            // The outermost places give 13 and 581, just inside the limits. A place further out
            // would have its name pushed back in.
            names.Add(Kit.Label("Name", Kit.Spot(Math.Clamp(x - 65, 8, 582), y + 2, 130, 24), name,
                _name with { Color = isAwake ? Color.Of(0xFFF0C0) : Color.Of(0xA8A0D8) }));
        }
        p_Place.Add(names);
    }

    /// <summary>
    /// Each flame has its own flicker time, so they do not move in step.
    /// </summary>
    private static Node Fire() => new("Fire", Kit.Spot(210, 420, 300, 260))
    {
        Kit.Glimmer("Warmth", RectShape.At(0.5f, 0, 0, -120, 620, 440), 0xFF8A3C, 0.5f, 1.3f),
        Flame(-30, 92, 0.9f), Flame(32, 84, 1.1f), Flame(0, 138, 0.7f),
        Kit.Embers("Sparks", RectShape.At(0.5f, 0, 0, 80, 10, 10), 12, 40, 320, 0xFFE08A, 0xFF8A3C),
    };

    /// <summary>
    /// The width follows the height at 0.8, so a flame of 138 is about 110 wide.
    /// </summary>
    private static Node Flame(float p_X, float p_Height, float p_Seconds) => new("Flame", RectShape.At(0.5f, 0, p_X, 8, p_Height * 0.8f, p_Height))
    {
        new Image { spriteName = "Flame", keepsShape = true, catchesTouches = false }, Kit.Flicker(p_Seconds),
    };
}
