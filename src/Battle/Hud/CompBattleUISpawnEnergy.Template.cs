/*
 * Builds the egg counter at the lower right: four gauges of different colour in the same place,
 * the number over them and the boost's time above. The component on the controller's node then
 * chooses which gauge is seen.
 */
namespace ROzuredura;

public sealed partial class CompBattleUISpawnEnergy
{
    /// <summary>At the foot of the egg.</summary>
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        // They cover one another, so just the normal one starts active.
        Bar normal = new("Blue", true), boost = new("Gold", false), super = new("Violet", false), debuff = new("Green", false);
        Node time = Kit.Figure("BoostTime", RectShape.At(0.5f, 1, 0, 32, 100, 28), "icon/flame/Ember", out Text timeText);
        // Hidden until a boost runs.
        time.SetActive(false);
        p_Canvas.Add(new Node("SpawnEnergy", RectShape.At(1, 0, -26, 262, 146, 30))
        {
            new UiGroup { touches = false }, normal.Node, boost.Node, super.Node, debuff.Node, time,
            Kit.Label("Energy", RectShape.Fill(8, -2, 8, 0), out Text energy, Kit.LabelStyle with { Size = 23, Wraps = false, SmallestSize = 14 }),
        });
        p_Controller.Add(new CompBattleUISpawnEnergy
        {
            spawnEnergyText = energy, energyBoostRemainTime_Go = time, energyBoostRemainTime_Text = timeText,
            energyBarNormal_Go = normal.Node, energyBarNormal_Slider = normal.Slider, energyBarBoost_Go = boost.Node,
            energyBarBoost_Slider = boost.Slider,
            energyBarBoostSuper_Go = super.Node, energyBarBoostSuper_Slider = super.Slider, energyBarDebuff_Go = debuff.Node,
            energyBarDebuff_Slider = debuff.Slider,
        });
    }

    /// <summary>
    /// Keeps a gauge's node and slider together, since the component needs both: the node to switch
    /// it on, the slider to fill it.
    /// </summary>
    private sealed class Bar
    {
        public readonly Node Node;
        public readonly Slider Slider;

        public Bar(string p_Color, bool p_IsShown)
        {
            Node = Kit.Gauge(p_Color, RectShape.Fill(), p_Color, out Image fill);
            // The slider is a mere display and takes no input; white as its disabled colour keeps
            // the gauge's own colour.
            Node.Add(Slider = new Slider { fill = fill, interactable = false, disabledColor = Color.White });
            Node.SetActive(p_IsShown);
        }
    }
}
