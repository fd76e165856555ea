/*
 * Keeps the current state of a part of the screen and applies the looks below it that match. The
 * elements are collected once, in WhenAuthored, and Refresh goes through that list.
 */
namespace ROzuredura;

public enum StateType { NONE = -1, Enable, Lock, Select, Highlight, Disable, Hide, LENGTH }

/// <summary>Shows one kind of state on all objects below it that have a look for it.</summary>
public sealed class CompGUIStateSelector : Component
{
    private readonly List<CompGUIStateElement> _elementList = [];

    public StateType currentStateType;

    public StateType CurrentStateType
    {
        get => currentStateType;
        set
        {
            // The same state again does nothing; call Refresh to apply its looks anew.
            if (currentStateType == value) return;
            currentStateType = value;
            Refresh();
        }
    }

    protected override void WhenAuthored()
    {
        // Inactive objects are included, since a look may have to switch them on.
        Node.GetAllInChildren(_elementList, inactive: true);
        Refresh();
    }

    public void Set_StateType(bool p_IsEnable) => CurrentStateType = p_IsEnable ? StateType.Enable : StateType.Disable;

    public void Refresh()
    {
        // Other looks are not undone: what the former state changed stays unless a matching look
        // sets it.
        foreach (CompGUIStateElement element in _elementList)
            if (element.stateType == currentStateType) element.Apply();
    }
}
