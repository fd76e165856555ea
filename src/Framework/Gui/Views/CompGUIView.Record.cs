namespace ROzuredura;

/// <summary>A view of one kind of record. It keeps the record it was given last and shows it again whenever it is enabled.</summary>
public abstract class CompGUIView<T> : CompGUIView, ISet<T>
    where T : class
{
    /// <summary>None before the first one.</summary>
    protected T? Data { get; set; }

    public virtual void Set(T p_T)
    {
        Data = p_T;
        Refresh();
    }

    public override void Refresh()
    {
        if (Data != null) Show(Data);
    }

    protected virtual void Show(T p_Data) { }
}
