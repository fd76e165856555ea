/*
 * Builds the window that presents a dragon. The three template methods stand for getting, evolving
 * and changing, and all return the same layout from Template, which creates the window, fills the
 * fields that Show later uses, and then reworks the finished tree so that a tap anywhere confirms.
 */
namespace ROzuredura;

public sealed partial class CompGUIJPopWindowItem_GetCharacter
{
    [Template("GUI/Prefab/GUIJPopWindowItem_GetCharacter/GUIJPopWindowItem_GetCharacter_Prefab")]
    private static Node GetCharacter() => Template();

    [Template("GUI/Prefab/GUIJPopWindowItem_GetCharacter/GUIJPopWindowItem_GetEvolutionCharacter_Prefab")]
    private static Node GetEvolutionCharacter() => Template();

    [Template("GUI/Prefab/GUIJPopWindowItem_GetCharacter/GUIJPopWindowItem_GetChangeCharacter_Prefab")]
    private static Node GetChangeCharacter() => Template();

    /// <summary>It goes by itself or at a touch anywhere, so its buttons are not seen.</summary>
    private static Node Template()
    {
        var window = new JPopWindowItem();
        Node showcase = Kit.Showcase(out ModelView model, out Image land, 528, 380);
        var homes = new CompGUIStateGroup();
        // One state for each attribute id: for Fire the land image takes the sprite named Vista_
        // followed by that id. SetAttribute picks the state by the same id, so a new attribute
        // needs an entry here.
        foreach (string id in (ReadOnlySpan<string>)[AttributeId.Neutral, AttributeId.Fire, AttributeId.Water, AttributeId.Tree])
            homes.items[id] = new() { { land, $"Vista_{id}" } };
        showcase.Add(homes);
        var item = new CompGUIJPopWindowItem_GetCharacter
        {
            jPopWindowItem = window, modelView = model, attributeStateGroup = homes, isBigStarImage = true,
        };
        showcase.Add(new Node("Stars", RectShape.At(0.5f, 0, 0, -20, 300, 52))
        {
            new Image { spriteName = "Panel_Navy", catchesTouches = false }, Kit.Picture("Star", RectShape.Fill(12, 4, 12, 4), out item.star_Image),
        });
        Node root = Kit.PopItem(
            item, window, "", showcase,
            Kit.PopMessage(window),
            Kit.Label("Speech", RectShape.Of(528, 70), out item.oneLineSpeechText, Kit.BodyStyle with { Size = 24, Italic = true }));
        Node canvas = root.Children[0];
        // Switches off the parent of the sub button, not just the button.
        window.subButton!.Node.Parent!.SetActive(false);
        // Replaces the window's confirm button with one that fills the canvas. CR_HeedTaps then
        // locks and frees this one, as it goes through the same field.
        window.confirmButton = new Button();
        canvas.Add(new Node("Anywhere", RectShape.Fill()) { window.confirmButton });
        return root;
    }
}
