/*
 * Joins two toggle items into one yes-or-no choice. A press reaches Choose and then
 * OnValueChanged, which stores the choice, sets both items to match and raises onSwith. Code that
 * writes isOn itself must call Refresh.
 */
namespace ROzuredura;

/// <summary>Two toggles of which one is on: yes or no. The chosen one cannot be pressed again.</summary>
public sealed class CompGUIToggleSwitch : Component
{
    public required CompGUIToggleItem onToggleItem, offToggleItem;
    public bool isOn;

    public readonly ConfiguredEvent<bool> onSwith = new();

    protected override void WhenCreated()
    {
        onToggleItem.onValueChanged.Add(item => Choose(item, true));
        offToggleItem.onValueChanged.Add(item => Choose(item, false));
    }

    protected override void WhenFirstFrame() => Refresh();

    public void Refresh()
    {
        onToggleItem.toggle?.interactable = !isOn;
        // Setting IsOn does not raise the item's onValueChanged, so this does not lead back to
        // Choose.
        onToggleItem.IsOn = isOn;
        offToggleItem.toggle?.interactable = isOn;
        offToggleItem.IsOn = !isOn;
    }

    public void OnValueChanged(bool p_IsOn)
    {
        isOn = p_IsOn;
        Refresh();
        onSwith.Invoke(p_IsOn);
    }

    private void Choose(CompGUIToggleItem p_Item, bool p_IsOn)
    {
        // An item going off is no choice and is passed over.
        if (p_Item.IsOn) OnValueChanged(p_IsOn);
    }
}
