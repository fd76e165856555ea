namespace ROzuredura;

public static partial class Kit
{
    /// <summary>Of the height of its picture. The antlers, halos and wings of the grown reach far above their heads.</summary>
    private const float FillOfHatchling = 0.84f, FillOfGrown = 0.64f;

    /// <summary>A place in a pop-up where a dragon stands on a hill of its land.</summary>
    public static Node Showcase(out ModelView model, out Image land, float width, float height)
    {
        land = new Image { spriteName = "Vista_Neutral", catchesTouches = false };
        return Showcase(out model, width, height, Vista("Place", RectShape.Fill(), land));
    }

    /// <summary>The same in a room, of which the part shows that lies so far below its upper edge.</summary>
    public static Node Showcase(out ModelView model, float width, float height, string room, float below) => Showcase(
        out model, width, height, Framed(
            "Place", RectShape.Fill(), Icon("Room", RectShape.At(0.5f, 1, 0, below, width + 64, (width + 64) * 1.186f), room), Light()));

    private static Node Showcase(out ModelView model, float width, float height, Node place) => new("Showcase", RectShape.Of(width, height))
    {
        place, new Node("Model", RectShape.Fill(10)) { (model = new ModelView { fill = 0.78f }) },
    };

    /// <summary>A framed hill, for whoever stands there.</summary>
    public static Node Vista(string name, RectShape rect, Image land) =>
        Framed(name, rect, new Node("Land", RectShape.At(0.5f, 0, 0, -92, 720, 480)) { land }, Light());

    /// <summary>A picture with round corners; what reaches out of its frame is cut off.</summary>
    public static Node Framed(string name, RectShape rect, params ReadOnlySpan<Node> picture) => new(name, rect)
    {
        new Node("Window", RectShape.Fill(8)) { new UiClip() }.With(picture),
        new Node("Frame", RectShape.Fill()) { new Image { spriteName = "Panel_Window", catchesTouches = false } },
    };

    private static Node Light() => new("Light", RectShape.At(0.5f, 0.5f, 0, 0, 10, 10)) { Rays(RectShape.Of(900, 900), 0.2f) };

    /// <summary>As large as a dragon may stand under the title of a card.</summary>
    public static void Fit_Card(this ModelView model) => model.fill = float.Lerp(FillOfHatchling, FillOfGrown, (model.look as DragonLook)?.Age ?? 0);

    /// <summary>The figure that a model template shows.</summary>
    public static void Show_Prefab(this ModelView model, string prefabPath)
    {
        string name = Path.GetFileName(prefabPath)
            .Replace("Emission_Prefab", "", StringComparison.Ordinal)
            .Replace("_Prefab", "", StringComparison.Ordinal);
        if (model.modelName != name) model.modelName = name;
    }
}
