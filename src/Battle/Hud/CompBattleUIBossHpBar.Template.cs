/*
 * Builds the boss's gauge with skull and face at the top of the canvas, all of it deaf to touches.
 * The component on the controller's node gets just the fill image and the animator.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIBossHpBar
{
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        Node gauge = Kit.Gauge("Hp", RectShape.Fill(24, 0, 0, 0), "Red", out Image fill, 4),
            skull = Kit.Icon("Skull", RectShape.At(0, 0.5f, -10, 2, 58, 58), "Boss");
        fill.Node.Rect!.OffsetMin = new(24, 4); // beside the skull, or the last hits would be hidden
        var bar = new Node("Bar", RectShape.Fill())
        {
            new UiGroup { touches = false }, gauge, skull, new Node("Face", RectShape.At(0.5f, 0, 0, -290, 420, 280)) { new TakesPlace { weight = Weight.Boss } }
        };
        // Uses the same IsShow constant that the component switches, so the name of the parameter
        // cannot drift apart.
        Animator animator = Kit.Entrance(IsShow, bar, 0.4f, gauge, skull);
        p_Canvas.Add(new Node("BossHpBar", RectShape.At(0.5f, 1, 8, -170, 420, 26)) { animator, bar });
        p_Controller.Add(new CompBattleUIBossHpBar { hpBarImage = fill, animator = animator });
    }
}
