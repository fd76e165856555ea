/*
 * A switch that flips on a click or a submit; both go through Press, while setting isOn directly
 * skips its checks. Enabling joins the group and disabling leaves it.
 */
namespace ROzuredura.Engine;

public sealed class Toggle : Control, IPointerClick, ISubmit
{
    /// <summary>Shown while the toggle is on.</summary>
    public Node? mark
    {
        get;
        set
        {
            field = value;
            value?.SetActive(isOn);
        }
    }

    /// <summary>Of one group only one toggle is on.</summary>
    public ToggleGroup? group { get; set; }

    public ConfiguredEvent<bool> onValueChanged { get; } = new();

    public bool isOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            mark?.SetActive(value);
            // The others go off, and their listeners run, before this toggle's own listeners hear
            // of it. They are set to false, so they do not call the group back.
            if (value) group?.TurnOffOthers(this);
            onValueChanged.Invoke(value);
        }
    }

    public void OnPointerClick(PointerEvent e) => Press();

    public void OnSubmit() => Press();

    protected internal override void WhenEnabled() => group?.Join(this);

    protected internal override void WhenDisabled() => group?.Leave(this);

    protected override bool Shrinks => true;

    private void Press()
    {
        if (!interactable || (isOn && group is { allowsNone: false })) return;
        TellUsed();
        isOn = !isOn;
    }
}
