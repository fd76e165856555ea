/*
 * Builds the slow-egg notice from code. Add lays the panel out under the canvas, then puts the
 * component on the controller's node with its fields pointing at the parts just made, so panel and
 * logic live on different nodes.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIEggDebuffMessage
{
    /// <summary>Above the egg that it speaks of.</summary>
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        Node header = Kit.Header(out Text title, 420);
        Node desc = Kit.Label("Desc", RectShape.Of(456, 60), out Text descText, Kit.BodyStyle with { Size = 25 }),
            reset = Kit.Label("ResetTime", RectShape.Of(456, 30), out Text resetText, Kit.BodyStyle with { Size = 21, Color = Color.Of(0x8A5AA8) });
        descText.fitsHeight = resetText.fitsHeight = true;
        var panel = new Node("EggDebuffMessage", RectShape.At(1, 0, -20, 440, 540, 200))
        {
            new Image { spriteName = "Panel_Cream" }, new GivesWay { weight = Weight.Advice }, new VerticalList { padding = new(42, 66, 42, 36), spacing = 12, fitsContent = true }, desc,
            reset, header, Kit.CloseButton(out Button close),
        };
        p_Canvas.Add(panel);
        // The parts have to exist by now: the component's fields are required, and its awake
        // handler uses them without a null check.
        p_Controller.Add(
            new CompBattleUIEggDebuffMessage
            {
                eggDebuffMessageGo = panel, title = title, desc = descText, desc_ResetTime = resetText, closeButton = close
            });
    }
}
