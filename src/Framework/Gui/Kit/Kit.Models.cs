namespace ROzuredura;

public static partial class Kit
{
    /// <summary>A place in a pop-up where a figure stands, in front of light.</summary>
    public static Node Showcase(out ModelView model, float width = 528, float height = 330) => new("Showcase", RectShape.Of(width, height))
    {
        new Image { spriteName = "Panel_Navy" },
        new Node("Window", RectShape.Fill(6)) { new UiClip(), Rays(RectShape.Of(width * 1.2f, width * 1.2f)) },
        new Node("Model", RectShape.Fill(10)) { (model = new ModelView()) },
    };

    /// <summary>The figure that a model template shows.</summary>
    public static void Show_Prefab(this ModelView model, string prefabPath)
    {
        string name = Path.GetFileName(prefabPath)
            .Replace("Emission_Prefab", "", StringComparison.Ordinal)
            .Replace("_Prefab", "", StringComparison.Ordinal);
        if (model.modelName != name) model.modelName = name;
    }
}
