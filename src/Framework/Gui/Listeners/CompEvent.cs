/*
 * A small event hub: a listener is in the list only while enabled, and Invoke runs each one's
 * configured reactions in the order they joined.
 */
namespace ROzuredura;

/// <summary>A call to everybody in the same template who listens.</summary>
public sealed class CompEvent : Component
{
    private readonly List<CompEventListener> _listener_List = [];

    public void Add(CompEventListener p_Listener) => _listener_List.Add(p_Listener);

    public void Remove(CompEventListener p_Listener) => _listener_List.Remove(p_Listener);

    public void Invoke()
    {
        // Count is read anew at each step, so a listener that joins during the call is still
        // reached, where foreach would throw.
        for (int i = 0; i < _listener_List.Count; i++) _listener_List[i].React();
    }
}

public sealed class CompEventListener : Component
{
    public required CompEvent compEvent;
    public readonly ConfiguredEvent onReact = new();

    protected override void WhenEnabled() => compEvent.Add(this);

    protected override void WhenDisabled() => compEvent.Remove(this);

    public void React() => onReact.Invoke();
}
