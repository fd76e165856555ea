/*
 * Turns a click or a submit into the same press, which does nothing unless interactable and
 * otherwise reports the use before it invokes onClick.
 */
namespace ROzuredura.Engine;

public class Button : Control, IPointerClick, ISubmit
{
    public ConfiguredEvent onClick { get; set; } = new();

    /// <summary>Return presses it while the player could.</summary>
    public bool isConfirm { get; set; }

    public virtual void OnPointerClick(PointerEvent e) => Press();

    public void OnSubmit() => Press();

    protected override bool Shrinks => true;

    private void Press()
    {
        if (!interactable) return;
        TellUsed();
        onClick.Invoke();
    }
}
