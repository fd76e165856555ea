/*
 * Applies one of two looks by a flag. Setting Selected to the value it already has draws nothing;
 * the first look comes from enabling.
 */
namespace ROzuredura;

public sealed class CompGUIViewSelectState : CompGUIView
{
    public GUIState selectState = new(), deselectState = new();
    public bool selected;

    public bool Selected
    {
        get => selected;
        set
        {
            if (selected == value) return;
            selected = value;
            Refresh();
        }
    }

    public override void Refresh() => (selected ? selectState : deselectState).Apply();
}
