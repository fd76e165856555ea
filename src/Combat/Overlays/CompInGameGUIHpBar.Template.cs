/*
 * Builds the prefab of a fighter's health bar. The slider and the images go both into the fields
 * of the bar component and into the node tree, so what the component writes reaches what is drawn.
 */
namespace ROzuredura;

public sealed partial class CompInGameGUIHpBar
{
    [Template("GUI/Prefab/GUIInGameHpBar_Prefab")]
    private static Node Template()
    {
        Image back = new() { spriteName = "Bar_Back", catchesTouches = false },
            fill = new() { fillKind = FillKind.Horizontal, catchesTouches = false };
        var slider = new Slider { fill = fill };
        var bar = new CompInGameGUIHpBar
        {
            _hpSlider = slider, _hpBg = back, _hpFill = fill,
            _goodAllyBgColor = Color.White, _evilAllyBgColor = Color.White, _neutralAllyBgColor = Color.White,
            _goodAllyFillColor = Color.Of(0x7AE84A), _evilAllyFillColor = Color.Of(0xFF5A50), _neutralAllyFillColor = Color.Of(0xFFD24A),
        };
        // The bar component sits on the root and the slider on "Bar", so hiding the slider's node
        // leaves the component enabled to show it again.
        return new("GUIInGameHpBar_Prefab", RectShape.Of(54, 14))
        {
            new JPoolObject { poolName = "GUIInGameHpBar_Prefab" }, new JUI_WorldToCanvasCoord(), new UiGroup { touches = false }, bar,
            new Node("Bar", RectShape.Fill()) { slider, back, new Node("Fill", RectShape.Fill(3.5f)) { fill } },
        };
    }
}
