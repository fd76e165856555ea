/*
 * Shows the icons that belong to currentState: Lock shows slot and lock together, and a new state
 * is not seen until Refresh runs.
 */
namespace ROzuredura;

/// <summary>One place of a team.</summary>
public sealed class CompGUIDeckElement : Component
{
    public Node? slotIcon, charIcon, lockIcon;
    public StateType currentState;

    public enum StateType { Lock, Open, Fill }

    public void Refresh()
    {
        slotIcon?.SetActive(currentState is StateType.Lock or StateType.Open);
        charIcon?.SetActive(currentState == StateType.Fill);
        lockIcon?.SetActive(currentState == StateType.Lock);
    }
}
