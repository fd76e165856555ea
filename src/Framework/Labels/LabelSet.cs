namespace ROzuredura;

/// <summary>Named reasons for holding something back. It is held while any label is in the set; a label held twice counts once.</summary>
public sealed class LabelSet(Action? p_OnChanged = null)
{
    private readonly HashSet<string> _labels = new(StringComparer.Ordinal);

    public bool IsEmpty => _labels.Count == 0;
    public IReadOnlyCollection<string> Labels => _labels;

    public void Add(string p_Label)
    {
        _labels.Add(p_Label);
        p_OnChanged?.Invoke();
    }

    public void Remove(string p_Label)
    {
        _labels.Remove(p_Label);
        p_OnChanged?.Invoke();
    }

    public void Clear()
    {
        _labels.Clear();
        p_OnChanged?.Invoke();
    }

    /// <summary>For sequences: `using var hold = labels.Hold("Taming");` lets go on every way out.</summary>
    public LabelHold Hold(string p_Label)
    {
        Add(p_Label);
        return new LabelHold(this, p_Label);
    }
}

public readonly struct LabelHold(LabelSet p_Set, string p_Label) : IDisposable
{
    public void Dispose() => p_Set.Remove(p_Label);
}
