/*
 * Builds the podium with up to three players on it, in order of rank. Build goes through the fixed
 * places and not through the given players, so a missing player leaves a glow and a fourth would
 * be ignored. The winner alone gets a crown and twinkles.
 */
namespace ROzuredura;

/// <summary>The best three stand on it, the first in the middle. A place that nobody has taken yet is empty, but lit.</summary>
internal static class Podium
{
    /// <summary>
    /// Ordered by rank, not from left to right: the first stands at 310, the middle of the 620
    /// width, the second to the left and the third to the right. Size is that of the dragon.
    /// </summary>
    private static readonly (float X, float Y, float Size)[] _places = [(310, 8, 250), (108, 56, 210), (512, 78, 196)];

    /// <summary>
    /// _points copies _name, so it must come second in the declaration.
    /// </summary>
    private static readonly TextStyle _name = Kit.LabelStyle with { Size = 21, Wraps = false, SmallestSize = 12 },
    _points = _name with { Size = 18, Color = Color.Of(0xFFE9A0) };

    /// <summary>Of each the lead dragon, the name and a line below it.</summary>
    public static Node Build(float p_X, float p_Y, params ReadOnlySpan<(string Dragon, string Name, string Points)> p_Best)
    {
        var podium = new Node("Podium", Kit.Spot(p_X, p_Y, 620, 190)) { new Image { spriteName = "Podium", catchesTouches = false } };
        for (int i = 0; i < _places.Length; i++)
        {
            (float x, float y, float size) = _places[i];
            // The height is 190 - y, so the steps share one base line: 182, 134 and 112 high for
            // the first, second and third.
            Node place = new("Place", Kit.Spot(x - 100, y, 200, 190 - y));
            place.Add(Kit.Label("Number", RectShape.Band(1, 0, 40), $"{i + 1}", Kit.TitleStyle with { Size = 27 }));
            if (i < p_Best.Length)
            {
                // The lift grows with the dragon's size less a constant 34, giving 216, 176 and
                // 162, so that big and small ones stand at a like level. The second is turned the
                // other way from the rest.
                place.With(
                    Kit.Figure("Dragon", RectShape.At(0.5f, 1, 0, size - 34, size, size), out ModelView model, 0.6f, i == 1 ? -20 : 20),
                    Kit.Label("Name", RectShape.Band(1, -42, 30, 8), p_Best[i].Name, _name),
                    Kit.Label("Points", RectShape.Band(1, -68, 26, 8), p_Best[i].Points, _points));
                model.modelName = p_Best[i].Dragon;
                if (i == 0) place.With(Kit.Icon("Crown", RectShape.At(0.5f, 1, 0, size + 8, 76, 60), "icon/crown/Gold").With(Kit.Bounce(new(0, 8))),
                    Kit.Twinkles(RectShape.At(0.5f, 1, 0, size - 20, 10, 10), new(220, 190), 7));
            }
            else place.Add(Kit.Glimmer("Free", RectShape.At(0.5f, 1, 0, 130, 180, 180), 0xFFF0C0, 0.5f));
            podium.Add(place);
        }
        return podium;
    }
}
