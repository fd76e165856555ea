/*
 * Builds a switch out of two stacked faces, a grey one with a still gear and a green one with a
 * turning gear. Create has Face make each with a toggle item of its own, then ties both items to
 * one CompGUIToggleSwitch, which the caller gets back to set it and listen to it.
 */
namespace ROzuredura;

/// <summary>A gear that turns while the dragons look for fights themselves.</summary>
internal static class AutoPlaySwitch
{
    public static Node Create(RectShape p_Rect, out CompGUIToggleSwitch o_Switch)
    {
        Node start = Face("Start", ButtonLook.Grey, Kit.Icon("Gear", RectShape.At(0.5f, 0.5f, 0, 4, 48, 48), "icon/auto-repair/Silver"),
            out CompGUIToggleItem on);
        Node stop = Face("Stop", ButtonLook.Green, Kit.Turning("Gear", RectShape.At(0.5f, 0.5f, 0, 4, 48, 48), "icon/auto-repair/Leaf"),
            out CompGUIToggleItem off);
        (on.onState, on.offState) = (new() { { start, false } }, new() { { start, true } });
        (off.onState, off.offState) = (new() { { stop, false } }, new() { { stop, true } });
        // Each item maps its own face to false in its on state and to true in its off state.
        o_Switch = new() { onToggleItem = on, offToggleItem = off };
        return new("AutoPlay", p_Rect) { o_Switch, start, stop };
    }

    private static Node Face(string p_Name, ButtonLook p_Look, Node p_Gear, out CompGUIToggleItem o_Item)
    {
        Toggle toggle = new();
        o_Item = new() { toggle = toggle };
        return new(p_Name, RectShape.Fill()) { new Image { spriteName = $"Button_{p_Look}" }, toggle, o_Item, p_Gear };
    }
}
