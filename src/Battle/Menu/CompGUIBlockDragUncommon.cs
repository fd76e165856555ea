/*
 * Shows a switch in its two states: IsOn activates either the on or the off node, the effect going
 * with on, while IsActive shows or hides the whole button.
 */
namespace ROzuredura;

/// <summary>Shows whether uncommon dragons hold their ground.</summary>
public sealed class CompGUIBlockDragUncommon : Component
{
    public required Node buttonOnOff, activeEffect, off, on;

    public void IsActive(bool p_IsActive) => buttonOnOff.SetActive(p_IsActive);

    public void IsOn(bool p_IsOn)
    {
        activeEffect.SetActive(p_IsOn);
        on.SetActive(p_IsOn);
        off.SetActive(!p_IsOn);
    }
}
