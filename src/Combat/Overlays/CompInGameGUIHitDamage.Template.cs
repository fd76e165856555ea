/*
 * Builds the four kinds of damage number, for master and servant, normal and critical. They differ
 * only in style and spring; Number gives them all the same tree and the same animation. The
 * component gets the text to fill and the animator to play.
 */
namespace ROzuredura;

public sealed partial class CompInGameGUIHitDamage
{
    private const float PopSeconds = 0.75f;

    private static readonly TextStyle _style = new() { Size = 30, Outline = 3.5f, Drop = 2, AlignX = 0.5f, AlignY = 0.5f, Wraps = false };

    [Template("GUI/Prefab/Damage/GUIInGameDamageMasterNormal_Prefab")]
    private static Node MasterNormal() => Number("GUIInGameDamageMasterNormal_Prefab", _style with { BottomColor = Color.Of(0xBFDCFF) }, 1);

    [Template("GUI/Prefab/Damage/GUIInGameDamageMasterCritical_Prefab")]
    private static Node MasterCritical() =>
        Number(
            "GUIInGameDamageMasterCritical_Prefab",
            _style with { Size = 42, Color = Color.Of(0xFFF3A0), BottomColor = Color.Of(0xFF7A3C), OutlineColor = Color.Of(0x5A1030) }, 1.5f);

    [Template("GUI/Prefab/Damage/GUIInGameDamageServantNormal_Prefab")]
    private static Node ServantNormal() =>
        Number("GUIInGameDamageServantNormal_Prefab", _style with { Size = 24, Color = Color.Of(0xE4FFF0), BottomColor = Color.Of(0x7AE0B8) }, 1);

    [Template("GUI/Prefab/Damage/GUIInGameDamageServantCritical_Prefab")]
    private static Node ServantCritical() =>
        Number(
            "GUIInGameDamageServantCritical_Prefab",
            _style with { Size = 33, Color = Color.Of(0xF0FFD0), BottomColor = Color.Of(0x4AC86A), OutlineColor = Color.Of(0x10402E) }, 1.4f);

    /// <summary>Springs up, rises and fades.</summary>
    private static Node Number(string p_PoolName, TextStyle p_Style, float p_Spring)
    {
        // The animation moves and scales this child, so it doesn't disturb the root, which
        // JUI_WorldToCanvasCoord places.
        Node label = Kit.Label("Text", RectShape.At(0.5f, 0.5f, 0, 0, 10, 10), out Text text, p_Style);
        var group = new UiGroup { touches = false };
        label.Add(group);
        Animator animator = new Animator().AddState("Pop", PopSeconds, part =>
        {
            // The spring is over after a sixth of the time, 0.125 seconds; rest counts down from 1
            // to 0.
            float spring = Math.Min(1, part * 6), rest = 1 - part;
            // Grows from half size to full size with a sine on top that is 0 at both ends.
            // Halfway, a spring of 1 gives 0.5 + 0.25 + 0.5 = 1.25, one of 1.5 gives 1.5.
            label.LocalScale = new(0.5f + spring * 0.5f + p_Spring * 0.5f * MathF.Sin(spring * MathF.PI));
            // Rises fast and then slows down: 34.5 of the 46 are done at half time.
            label.Rect!.Position = new(0, 46 * (1 - rest * rest));
            // Stays opaque for two thirds of the time and then fades to 0.
            group.alpha = Math.Min(1, rest * 3);
        });
        // The pool object lives exactly as long as the animation, so it goes when the number has
        // faded.
        return new(p_PoolName, RectShape.Of(10, 10))
        {
            new JPoolObject { poolName = p_PoolName, hasLifeTime = true, lifeTime = PopSeconds },
            new JUI_WorldToCanvasCoord { followOnce = true }, new CompInGameGUIHitDamage { damageText = text, animator = animator }, animator, label,
        };
    }
}
