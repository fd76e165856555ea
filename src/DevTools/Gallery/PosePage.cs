/*
 * Fills a grid, four to a row, with figures that each play one animation state. WhenCreated shows
 * the poses first, then one figure for each expression, then fading, dissolving and flashing, and
 * last the chest and the eggs. The local function Show places each figure and records its
 * animator, and EachFrame uses that list to keep the poses repeating.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>What figures can do, and the faces they make.</summary>
internal sealed class PosePage : Component
{
    private static readonly string[] _states = ["idle", "walk", "fly", "attack", "hit", "die", "sleep", "happy"];

    private readonly List<Animator> _animators = [];

    protected override void WhenCreated()
    {
        Node.Add(new Node("Camera", position: new(0, 0, -60)) { new Camera { FieldOfView = 16.4f } });
        int count = 0;
        foreach (string state in _states) Show(new Model { Look = ModelLook.FromName("dragon_common_04") }, state);
        foreach (Expression expression in Enum.GetValues<Expression>())
            Show(new Model { Look = ModelLook.FromName("dragon_common_02"), Expression = expression }, "idle");
        Show(new Model { Look = ModelLook.FromName("dragon_common_06"), Alpha = 0.45f }, "idle");
        Show(new Model { Look = ModelLook.FromName("dragon_common_06"), Dissolve = 0.3f }, "idle");
        Show(new Model { Look = ModelLook.FromName("dragon_common_06"), Dissolve = 0.7f }, "idle");
        Show(new Model { Look = ModelLook.FromName("dragon_common_06"), Flash = 0.8f }, "idle");
        Show(new Model { Look = ModelLook.FromName("chest") }, "open");
        Show(new Model { Look = ModelLook.FromName("egg") }, "open");
        Show(new Model { Look = ModelLook.FromName("egg") }, "shake");

        // Shares count with the enclosing method, so the order of calls decides the place.
        // Whole-number division gives the row: figure 5 is in column 1 of row 1, at x -1.1 and y
        // 4.0.
        void Show(Model p_Model, string p_State)
        {
            var animator = new Animator();
            _animators.Add(animator);
            var node = new Node(p_State, position: new(count % 4 * 2.3f - 3.4f, 6.2f - count / 4 * 2.2f, 0)) { animator, p_Model };
            // Stops 0.6 radians short of a half turn, so the figure is seen at an angle rather
            // than square on.
            node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI - 0.6f);
            Node.Add(node);
            animator.Play(p_State);
            count++;
        }
    }

    protected override void EachFrame()
    {
        // Plays the state the animator already has, so that poses which end, such as "die" or
        // "open", come round again after 1.6.
        foreach (Animator animator in _animators)
            if (animator.StateTime > 1.6f) animator.Play(animator.State);
    }
}
