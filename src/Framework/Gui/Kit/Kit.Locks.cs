/*
 * Builds an overlay whose component switches between two looks: padlock shown and parts hidden, or
 * the reverse.
 */
namespace ROzuredura;

public static partial class Kit
{
    /// <summary>Lies over a button while its content is locked, and says what opens it. So long the other parts are away.</summary>
    public static Node ContentLock(string contentId, params ReadOnlySpan<Node> parts)
    {
        var button = new Button();
        var shade = new Node("Shade", RectShape.Fill(), active: false)
        {
            new Node("Dark", RectShape.Fill(4)) { new Image { spriteName = "Pill_Soft", catchesTouches = false } },
            Icon("Padlock", RectShape.At(0.5f, 0.5f, 0, 12, 52, 52), "icon/padlock/Silver"), button,
        };
        // Both kinds of lock below use the same locked look, so a change to it shows in both.
        GUIState locked = new() { { shade, true } }, unlocked = new() { { shade, false } };
        foreach (Node part in parts)
        {
            locked.Add(part, false);
            // Unlocking switches each part on, even one that was hidden for another reason.
            // Without parts only the shade changes.
            unlocked.Add(part, true);
        }
        return new("Lock", RectShape.Fill())
        {
            new CompGUIViewContentUnlockState
            {
                contentId = contentId, button = button, lockGoddessLevelState = locked, lockComebackCountState = locked,
                unlockState = unlocked,
            },
            shade,
        };
    }
}
