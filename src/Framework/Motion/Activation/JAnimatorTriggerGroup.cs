/*
 * Spreads the delays of its registered triggers evenly, in the order in which they registered.
 * Adding a trigger or changing either timing value rewrites all delays at once.
 */
namespace ROzuredura;

/// <summary>Lets the elements of a list appear one after another.</summary>
public sealed class JAnimatorTriggerGroup : Component
{
    private readonly List<JAnimatorTrigger> _animatorTrigger_List = [];

    public float delay { get; set => Set(ref field, value); }

    public float interval { get; set => Set(ref field, value); }

    public void Add_Trigger(JAnimatorTrigger p_Trigger)
    {
        // A trigger registers again when its parent changes; a second entry would shift those
        // behind it.
        if (_animatorTrigger_List.Contains(p_Trigger)) return;
        _animatorTrigger_List.Add(p_Trigger);
        Apply();
    }

    /// <summary>The others keep their times until something changes.</summary>
    public void Remove_Trigger(JAnimatorTrigger p_Trigger) => _animatorTrigger_List.Remove(p_Trigger);

    public void Apply()
    {
        // With a delay of 0.5 and an interval of 0.1 the first three triggers get 0.5, 0.6 and
        // 0.7.
        for (int i = 0; i < _animatorTrigger_List.Count; i++) _animatorTrigger_List[i].delay = delay + i * interval;
    }

    private void Set(ref float p_Field, float p_Value)
    {
        if (p_Field == p_Value) return;
        p_Field = p_Value;
        Apply();
    }
}
