namespace ROzuredura;

/// <summary>Turns named moments of an animation into whatever a template hangs on them.</summary>
public sealed class CompAnimationEventSender : Component
{
    public Dictionary<string, ConfiguredEvent> events = new(StringComparer.Ordinal);

    public void InvokeEvent(string p_Id) => events[p_Id].Invoke();
}
