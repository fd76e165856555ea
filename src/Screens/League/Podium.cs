/*
 * Shows the first three of a ranking on a podium. Create builds the node and calls Add for each
 * entry of _places; Add keeps the changeable parts of a place in _place_List. Set walks that list
 * and switches each place between taken and free, so it has an effect only after Create, and it
 * can be called again with a new ranking.
 */
namespace ROzuredura;

/// <summary>The best three stand on it, the first in the middle. A place that nobody has taken yet is empty, but lit.</summary>
public sealed class Podium : Component
{
    /// <summary>
    /// The order is the rank. X is the middle of a place, 310 being half of the podium's 620; a
    /// larger Y lies lower; Size is that of the dragon.
    /// </summary>
    private static readonly (float X, float Y, float Size)[] _places = [(310, 8, 250), (108, 56, 210), (512, 78, 196)];

    /// <summary>
    /// _points is derived from _name, and static fields are set in the order of the text, so _name
    /// has to stay first.
    /// </summary>
    private static readonly TextStyle _name = Kit.LabelStyle with { Size = 21, Wraps = false, SmallestSize = 12 },
    _points = _name with { Size = 18, Color = Color.Of(0xFFE9A0) };

    private readonly List<Place> _place_List = [];

    private sealed record Place(Node Taken, Node Free, ModelView Dragon, Text Name, Text Points);

    internal static Node Create(float p_X, float p_Y, out Podium o_Podium)
    {
        var podium = new Node("Podium", Kit.Spot(p_X, p_Y, 620, 190)) { new Image { spriteName = "Podium", catchesTouches = false },
            (o_Podium = new()) };
        for (int i = 0; i < _places.Length; i++) podium.Add(o_Podium.Add(i));
        return podium;
    }

    /// <summary>Each sends the dragon that leads his team.</summary>
    internal void Set(CompGUIUserRankItem.Data[] p_Ranking)
    {
        for (int i = 0; i < _place_List.Count; i++)
        {
            Place place = _place_List[i];
            // A ranking shorter than three gives default data, whose name is null. Broken records
            // from RankerRows come the same way, so both leave the place free without moving the
            // others.
            CompGUIUserRankItem.Data data = p_Ranking.ElementAtOrDefault(i);
            bool isTaken = !string.IsNullOrEmpty(data.userName);
            place.Taken.SetActive(isTaken);
            place.Free.SetActive(!isTaken);
            if (!isTaken) continue;
            // A player without a team still gets his name and points, with an empty model name.
            place.Dragon.modelName = data.charArray?.FirstOrDefault().charId ?? "";
            place.Name.text = data.userName!;
            place.Points.text = JTableManager.Get_StringFormat(Str_UI_RankingPvp_WinPointFormat, data.dailySeasonWinPoint);
        }
    }

    private Node Add(int p_Index)
    {
        (float x, float y, float size) = _places[p_Index];
        Node free = Kit.Glimmer("Free", RectShape.At(0.5f, 1, 0, 130, 180, 180), 0xFFF0C0, 0.5f);
        Node taken = new("Taken", RectShape.Fill())
        {
            Kit.Figure("Dragon", RectShape.At(0.5f, 1, 0, size - 20, size, size), out ModelView dragon, 0.6f, p_Index == 1 ? -20 : 20),
            Kit.Label("Name", RectShape.Band(1, -46, 30, 8), out Text name, _name),
            Kit.Label("Points", RectShape.Band(1, -72, 26, 8), out Text points, _points),
        };
        name.Take_Literally();
        if (p_Index == 0)
            taken.With(
                Kit.Icon("Crown", RectShape.At(0.5f, 1, 0, size + 8, 76, 60), "icon/crown/Gold").With(Kit.Bounce(new(0, 8))),
                Kit.Twinkles(RectShape.At(0.5f, 1, 0, size - 20, 10, 10), new(220, 190), 7));
        // Add is called in the order of _places, so the position in this list is the rank less
        // one.
        _place_List.Add(new(taken, free, dragon, name, points));
        // The box is 200 wide around x and always ends at 190: the second place starts at 108 -
        // 100 = 8 and is 190 - 56 = 134 high.
        return new("Place", Kit.Spot(x - 100, y, 200, 190 - y))
        {
            Kit.Label("Number", RectShape.Band(1, -10, 34), $"{p_Index + 1}", Kit.TitleStyle with { Size = 27 }), free, taken,
        };
    }
}
