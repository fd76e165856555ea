namespace ROzuredura;

/// <summary>A view of one kind of asset. An asset of another kind leaves it empty.</summary>
public abstract class CompGUIViewAsset<T> : CompGUIView, ISet<Asset>
    where T : Asset
{
    protected T? Data { get; private set; }

    public void Set(Asset? p_T)
    {
        Data = p_T as T;
        Refresh();
    }

    public override void Refresh()
    {
        if (Data != null) Show(Data);
    }

    protected abstract void Show(T p_Asset);
}
