namespace ROzuredura;

/// <summary>Follows changes of the player's data while it is enabled, and tells the views of its own object.</summary>
public abstract class CompDataEventListener : Component
{
    public virtual bool HasPublisher => true;

    protected override void WhenEnabled()
    {
        if (HasPublisher) Add_Event();
    }

    protected override void WhenDisabled() => Clear_Event();

    protected abstract void Add_Event();

    protected abstract void Remove_Event();

    /// <summary>Stops listening although the listener stays enabled.</summary>
    public void Clear_Event()
    {
        if (HasPublisher) Remove_Event();
    }

    protected static T Get_Part<T>() where T : SubPlayerData => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<T>();

    /// <summary>Runs in the midst of a change of the player's data, so a view that fails must not stop it.</summary>
    protected void Tell<TView>(Action<TView> p_Call, Action? p_Event = null) where TView : class
    {
        foreach (TView view in Node.All<TView>()) EventUtil.TryInvoke(p_Call, view);
        Raise(p_Event);
    }

    protected static void Raise(Action? p_Event) => EventUtil.TryInvoke(p_Event);
}

/// <summary>Follows one record, which may be replaced at any time.</summary>
public abstract class CompDataEventListener<T> : CompDataEventListener, ISet<T>
    where T : class
{
    private T? _data;

    public override bool HasPublisher => _data != null;

    public virtual T? Data
    {
        get => _data;
        set
        {
            if (_data != null) Remove_Event();
            _data = value;
            if (value != null && IsRunning) Add_Event();
        }
    }

    public virtual void Set(T p_T) => Data = p_T;
}
