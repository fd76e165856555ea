namespace ROzuredura;

public static partial class Kit
{
    /// <summary>A look in which only some of several parts are seen.</summary>
    public static GUIState Only(ReadOnlySpan<Node> parts, params ReadOnlySpan<Node> seen)
    {
        var state = new GUIState();
        foreach (Node part in parts) state.Add(part, seen.Contains(part));
        return state;
    }

    /// <summary>A look that is only another picture.</summary>
    public static GUIState Looks(Image image, string spriteName) => new() { { image, spriteName } };
}
