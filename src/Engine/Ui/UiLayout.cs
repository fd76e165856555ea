namespace ROzuredura.Engine;

/// <summary>Lets the lists and fitting texts that something has changed put their rectangles right, until nothing is left to do.</summary>
internal sealed class UiLayout(Stage stage)
{
    private const int MostPasses = 16;

    private readonly List<ILayoutPart> _parts = [];
    private bool _hasComplained;
    private readonly Dictionary<ILayoutPart, int> _places = new(ReferenceEqualityComparer.Instance);

    public void Add(ILayoutPart part)
    {
        _places[part] = _parts.Count;
        _parts.Add(part);
    }

    public void Remove(ILayoutPart part)
    {
        if (!_places.Remove(part, out int place)) return;
        ILayoutPart last = _parts[^1];
        _parts.RemoveAt(_parts.Count - 1);
        if (last == part) return;
        _parts[place] = last;
        _places[last] = place;
    }

    /// <summary>Later parts mostly lie deeper, and what is outside follows what is inside.</summary>
    public void Settle()
    {
        for (int pass = 0; pass < MostPasses; pass++)
        {
            bool isSettled = true;
            for (int i = _parts.Count - 1; i >= 0; i--)
            {
                if (!_parts[i].IsDue) continue;
                _parts[i].Settle();
                isSettled = false;
            }
            if (isSettled) return;
        }
        if (_hasComplained) return;
        _hasComplained = true;
        stage.Log.Error($"The layout does not come to rest: two rectangles follow each other. {(_parts.Find(static part => part.IsDue) as Component)?.Node}");
    }
}

public static class UiLayoutExtensions
{
    /// <summary>Lists and fitting texts get their places and sizes now, not only before the next picture.</summary>
    public static void SettleLayout(this Node node) => node.Stage.Layout.Settle();
}
