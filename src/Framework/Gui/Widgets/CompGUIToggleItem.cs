/*
 * Keeps its own isOn and carries it to the toggle and the look. Setting IsOn draws without raising
 * onValueChanged; a change that comes from the toggle draws first and then raises it.
 */
namespace ROzuredura;

/// <summary>A toggle with a name and a look for on and for off.</summary>
public sealed class CompGUIToggleItem : Component
{
    public Toggle? toggle;
    public Text? nameText;
    public GUIState onState = new(), offState = new();
    public string toggleName = "";
    public bool isOn;

    public readonly ConfiguredEvent<CompGUIToggleItem> onValueChanged = new();

    public bool IsOn
    {
        get => isOn;
        set
        {
            isOn = value;
            Refresh();
        }
    }

    protected override void WhenFirstFrame() => toggle?.onValueChanged.Add(OnValueChanged);

    public void Refresh()
    {
        nameText?.text = toggleName;
        toggle?.isOn = isOn;
        (isOn ? onState : offState).Apply();
    }

    public void OnValueChanged(bool p_BoolValue)
    {
        // Refresh writes the toggle after isOn is stored, so an echo of that write ends here.
        if (p_BoolValue == isOn) return;
        IsOn = p_BoolValue;
        onValueChanged.Invoke(this);
    }
}
