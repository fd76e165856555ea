namespace ROzuredura;

/// <summary>A condition over the player's data that a table row defines. It watches the data only while somebody listens.</summary>
public abstract class Restriction
{
    public PlayerData playerData = null!;
    public RestrictionSubTableItem subTableItem = null!;
    private readonly List<Action> actionList = [];
    private bool isContractEvent;

    /// <summary>A watched change left the condition satisfied.</summary>
    public event Action? OnSatisfied;

    public string Id => subTableItem.id;

    public bool IsContractEvent
    {
        get => isContractEvent;
        set
        {
            if (value == isContractEvent) return;
            isContractEvent = value;
            if (value) ContractEvent();
            else DiscontractEvent();
        }
    }

    public abstract bool IsSatisfied();

    public abstract void ContractEvent();

    public abstract void DiscontractEvent();

    public void AddListener(Action p_Action)
    {
        actionList.Add(p_Action);
        IsContractEvent = true;
    }

    public void RemoveListener(Action p_Action)
    {
        actionList.Remove(p_Action);
        if (actionList.Count == 0) IsContractEvent = false;
    }

    public void InvokeIfSatisfied()
    {
        if (IsSatisfied()) OnSatisfied?.Invoke();
    }
}
