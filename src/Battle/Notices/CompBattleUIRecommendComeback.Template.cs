/*
 * Builds the homecoming advice: a panel with icon, two localized texts, a gold button and a close
 * button. Add hangs it on the canvas and gives the component on the controller the panel and both
 * buttons.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIRecommendComeback
{
    /// <summary>
    /// Distance below the canvas top, used negated as the panel's y. OnUIMenuShow computes from the
    /// same constant, so the resting place and the raised one move together.
    /// </summary>
    private const float Top = 284;

    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        var panel = new Node("RecommendComeback", RectShape.At(0.5f, 1, 30, -Top, 560, 156))
        {
            new Image { spriteName = "Panel_Navy" }, new GivesWay { weight = Weight.Advice }, Kit.Icon("House", RectShape.At(0, 0.5f, 20, 0, 96, 96), "icon/house/Amber"),
            Kit.Localized(
                "Title", RectShape.At(0, 1, 130, -18, 390, 40), Str_UI_Comeback_RecommendTitle,
                Kit.LabelStyle with { Size = 28, Color = Color.Of(0xFFE08A), AlignX = 0, Wraps = false, SmallestSize = 18 }),
            Kit.Localized(
                "Message", RectShape.At(0, 0, 130, 16, 222, 84), Str_UI_Comeback_RecommendMsg,
                Kit.LabelStyle with { Size = 21, AlignX = 0, SmallestSize = 15 }),
            Kit.Button("Comeback", RectShape.At(1, 0, -22, 20, 172, 74), out Button comeback, out Text words, ButtonLook.Gold),
            Kit.CloseButton(out Button close),
        };
        words.Node.Add(new JGuiLocalization { strId = Str_UI_MainMenu_Comeback });
        p_Canvas.Add(panel);
        p_Controller.Add(new CompBattleUIRecommendComeback { recommendComebackGo = panel, closeButton = close, comebackButton = comeback });
    }
}
