namespace ROzuredura;

/// <summary>A touch on its object shows a few words. The next touch, wherever it goes, takes them away, and so does leaving.</summary>
internal sealed class ShortTip : Component
{
    public required Node tip;
    public required Button button;

    protected override void WhenCreated() => button.onClick.Add(() => tip.SetActive(!tip.ActiveSelf));

    protected override void WhenDisabled() => tip.SetActive(false);

    protected override void EachFrame()
    {
        if (tip.ActiveSelf && Node.Stage.Input.Pointer.WasPressed && Node.Stage.Input.Events.Hovered?.GetInParents<ShortTip>() != this)
            tip.SetActive(false);
    }
}
