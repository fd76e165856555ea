namespace ROzuredura;

/// <summary>What there is to read around a large target: the arrow stands at its middle or at its edge, where it hides less of it.</summary>
internal sealed class GuideArrowRoom
{
    /// <summary>In canvas units. What is larger is a panel, and shows enough of itself beside the arrow.</summary>
    private const float LargestThing = 130;

    /// <summary>
    /// Half a picture is still known, half a word is not, and a figure minds the arrow only where there is room beside it. An arrow that lies
    /// outside the window helps nobody.
    /// </summary>
    private const float WordsWeight = 3, FigureWeight = 0.1f, OutsideWeight = 10;

    private readonly Vector2 _target, _window;
    private readonly float _unit;
    private readonly List<(Area Area, float Weight)> _things = [];

    /// <param name="p_Target">A place on the screen.</param>
    /// <param name="p_Reach">So far from it, in canvas units, an arrow may lie.</param>
    public GuideArrowRoom(Stage p_Stage, Vector2 p_Target, float p_Reach, Canvas p_Own)
    {
        (_target, _window, _unit) = (p_Target, p_Stage.Display.Size, p_Stage.Canvases.PixelsPerUnit);
        Area near = Area.Around(p_Target, p_Reach * _unit);
        List<Graphic> graphics = [];
        foreach (Node root in p_Stage.Roots) root.GetAllInChildren(graphics);
        foreach (Graphic graphic in graphics)
        {
            if (!graphic.IsRunning || graphic.Node.Rect == null || graphic.Node.GetInParents<Canvas>()?.Root == p_Own) continue;
            Area seen = Get_Seen(graphic);
            if (!seen.Cut(near).IsEmpty && !IsCovered(graphic, (seen.Min + seen.Max) / 2)) _things.Add((seen, Get_Weight(graphic)));
        }
    }

    /// <summary>How much a square picture would hide whose middle lies there, in canvas units from the target.</summary>
    public float Get_HiddenSize(Vector2 p_Middle, float p_HalfSize)
    {
        Area picture = Area.Around(_target + p_Middle * _unit, p_HalfSize * _unit);
        float outside = picture.Size - picture.Cut(new(default, _window)).Size;
        return (_things.Sum(thing => thing.Area.Cut(picture).Size * thing.Weight) + outside * OutsideWeight) / (_unit * _unit);
    }

    private static float Get_Weight(Graphic p_Graphic) => p_Graphic switch
    {
        Text => WordsWeight,
        ModelView => FigureWeight,
        _ => 1,
    };

    private static Area Get_Seen(Graphic p_Graphic)
    {
        Node node = p_Graphic.Node;
        (Vector2 min, Vector2 size) = (node.Rect!.Min, node.Rect.Size);
        if (p_Graphic.color.A < 0.3f) return default;
        if (p_Graphic is Text words)
        {
            if (words.text.Length == 0) return default;
            Vector2 letters = Vector2.Min(words.PreferredSize, size);
            min += (size - letters) * new Vector2(words.style.AlignX, words.style.AlignY);
            size = letters;
        }
        else if (p_Graphic is not ModelView
            && (p_Graphic is not Image { glows: false, sprite: not null } || size.X > LargestThing || size.Y > LargestThing))
        {
            return default;
        }
        Area seen = new(node.ToScreen(min), node.ToScreen(min + size));
        for (Node? above = node.Parent; above != null; above = above.Parent)
            if (above.Get<UiClip>() != null) seen = seen.Cut(new(above.ToScreen(above.Rect!.Min), above.ToScreen(above.Rect.Min + above.Rect.Size)));
        return seen;
    }

    private static bool IsCovered(Graphic p_Graphic, Vector2 p_Middle)
    {
        if (p_Graphic.Node.Stage.Canvases.Pick(p_Middle) is not { } top) return false;
        int order = top.GetInParents<Canvas>()!.Order - p_Graphic.Node.GetInParents<Canvas>()!.Order;
        return order > 0 || (order == 0 && top.GetInParents<CompGUIPop>() != p_Graphic.Node.GetInParents<CompGUIPop>());
    }

    private readonly record struct Area(Vector2 Min, Vector2 Max)
    {
        public bool IsEmpty => Max.X <= Min.X || Max.Y <= Min.Y;

        public float Size => IsEmpty ? 0 : (Max.X - Min.X) * (Max.Y - Min.Y);

        public static Area Around(Vector2 p_Middle, float p_Reach) => new(p_Middle - new Vector2(p_Reach), p_Middle + new Vector2(p_Reach));

        public Area Cut(Area p_Other) => new(Vector2.Max(Min, p_Other.Min), Vector2.Min(Max, p_Other.Max));
    }
}
