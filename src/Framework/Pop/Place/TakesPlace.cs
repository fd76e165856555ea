namespace ROzuredura;

/// <summary>Keeps the place of its object clear of everything lighter.</summary>
public class TakesPlace : Component
{
    private static readonly HostStatic<List<TakesPlace>> _present = new(static () => []);

    public required Weight weight;

    /// <summary>It is there, and nothing heavier hides it.</summary>
    public bool IsSeen { get; protected set; } = true;

    /// <summary>Nothing else lies there that is at least as heavy.</summary>
    public bool HasRoom => !Meets(weight);

    protected override void WhenEnabled() => _present.Value.Add(this);

    protected override void WhenDisabled() => _present.Value.Remove(this);

    /// <summary>Something at least as heavy is there, wherever.</summary>
    public static bool IsAny(Weight p_Weight)
    {
        foreach (TakesPlace other in _present.Value)
            if (other.weight >= p_Weight) return true;
        return false;
    }

    protected bool Meets(Weight p_Least)
    {
        foreach (TakesPlace other in _present.Value)
            if (other != this && other.weight >= p_Least && other.IsSeen && Meet(other.Node, Node)) return true;
        return false;
    }

    private static bool Meet(Node p_One, Node p_Other)
    {
        (Vector2 min, Vector2 max) = Place_Of(p_One);
        (Vector2 otherMin, Vector2 otherMax) = Place_Of(p_Other);
        return min.X < otherMax.X && otherMin.X < max.X && min.Y < otherMax.Y && otherMin.Y < max.Y;
    }

    private static (Vector2 Min, Vector2 Max) Place_Of(Node p_Node) =>
        (p_Node.ToScreen(p_Node.Rect!.Min), p_Node.ToScreen(p_Node.Rect.Min + p_Node.Rect.Size));
}
