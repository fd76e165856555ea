namespace ROzuredura;

/// <summary>A condition over the player's data that a table row describes. It watches its sources only while somebody listens.</summary>
public abstract class Restriction
{
    public PlayerData playerData = null!;
    public RestrictionSubTableItem subTableItem = null!;

    public event Action? OnSatisfied;

    private readonly List<Action> _actionList = [];
    private bool _isContractEvent;

    public string Id => subTableItem.id;

    public bool IsContractEvent
    {
        get => _isContractEvent;
        set
        {
            if (value == _isContractEvent) return;
            _isContractEvent = value;
            if (value) ContractEvent();
            else DiscontractEvent();
        }
    }

    public abstract bool IsSatisfied();

    public abstract void ContractEvent();

    public abstract void DiscontractEvent();

    /// <summary>The callback is not called; holding it keeps the restriction watching.</summary>
    public void AddListener(Action p_Callback)
    {
        _actionList.Add(p_Callback);
        IsContractEvent = true;
    }

    public void RemoveListener(Action p_Callback)
    {
        _actionList.Remove(p_Callback);
        if (_actionList.Count == 0) IsContractEvent = false;
    }

    public void InvokeIfSatisfied()
    {
        if (IsSatisfied()) OnSatisfied?.Invoke();
    }
}

public abstract class Restriction<T> : Restriction where T : RestrictionSubTableItem
{
    public new T subTableItem => (T)base.subTableItem;
}
