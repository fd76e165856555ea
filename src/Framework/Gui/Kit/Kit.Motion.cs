namespace ROzuredura;

/// <summary>How things come, go and wait. All of it goes on while the game stands still.</summary>
public static partial class Kit
{
    /// <summary>"Show" springs up, "Hide" shrinks away. Like the two below it needs a group on the same object.</summary>
    public static Animator PopMotion() => Motion(0.28f, 0.2f, static (node, shown, isComing) =>
        node.LocalScale = new(isComing ? 0.7f + 0.3f * Overshoot(shown) : 0.85f + 0.15f * shown));

    /// <summary>Comes from below its place and leaves upwards.</summary>
    public static Animator RiseMotion(float way = 60)
    {
        Vector2? place = null;
        return Motion(0.25f, 0.3f, (node, shown, isComing) =>
        {
            place ??= node.Rect!.Position;
            node.Rect!.Position = place.Value + new Vector2(0, (isComing ? -way : way) * (1 - shown) * (1 - shown));
        });
    }

    /// <summary>Rises into its place whenever its screen opens.</summary>
    public static Node Rising(this Node node)
    {
        Animator motion = RiseMotion(90);
        motion.StateOnEnable = "Show";
        return node.With(new UiGroup(), motion);
    }

    public static Animator FadeMotion() => Motion(0.15f, 0.2f, static (_, _, _) => { });

    /// <summary>"Show" springs out of nothing. A negative start waits first.</summary>
    public static Animator JumpMotion()
    {
        var animator = new Animator { UsesRealTime = true };
        return animator.AddState("Show", 0.35f, part => animator.Node.LocalScale = new(part <= 0 ? 0 : Overshoot(part)));
    }

    /// <summary>Swings there and back without end.</summary>
    public static Animator Bounce(Vector2 way)
    {
        Vector2? place = null;
        return Endless(0.8f, (node, part) =>
        {
            place ??= node.Rect!.Position;
            node.Rect!.Position = place.Value - way * MathF.Abs(MathF.Sin(part * MathF.PI));
        });
    }

    /// <summary>An egg about to hatch: the game is busy.</summary>
    public static Node Egg(RectShape rect) => new("Egg", rect)
    {
        new Image { spriteName = "Egg", keepsShape = true, catchesTouches = false },
        Endless(1.4f, static (node, part) =>
        {
            float wobble = part < 0.6f ? MathF.Sin(part / 0.6f * MathF.PI * 6) * (0.6f - part) * 0.4f : 0;
            node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, wobble);
        }),
    };

    /// <summary>Light that turns slowly behind something new.</summary>
    public static Node Rays(RectShape rect, float alpha = 0.55f) => new("Rays", rect)
    {
        new Image { spriteName = "Rays", color = Color.Of(0xFFD27A, alpha), glows = true, catchesTouches = false },
        Endless(24, static (node, part) => node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -part * MathF.Tau)),
    };

    /// <summary>An icon that turns as long as it is there: something goes on by itself.</summary>
    public static Node Turning(string name, RectShape rect, string spriteName)
    {
        Node node = Icon(name, rect, spriteName);
        node.Add(Endless(3, static (node, part) => node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -part * MathF.Tau)));
        return node;
    }

    /// <summary>A burst of light where something has become better.</summary>
    public static ParticleLook Sparks => new()
    {
        Sprite = "Spark", Burst = 24, Life = (0.35f, 0.8f), Speed = (90, 340), Drag = 2, Size = (12, 30),
        Colors = [Color.Of(0xFFF6C0), Color.Of(0xFFC93C), Color.Of(0xFF8A3C, 0)],
    };

    private static Animator Motion(float showSeconds, float hideSeconds, Action<Node, float, bool> pose)
    {
        var animator = new Animator { UsesRealTime = true };
        return animator
            .AddState("Show", showSeconds, part => Pose(part, true))
            .AddState("Hide", hideSeconds, part => Pose(1 - part, false));

        void Pose(float shown, bool isComing)
        {
            animator.Node.Get<UiGroup>()!.alpha = Math.Min(1, shown * 2);
            pose(animator.Node, shown, isComing);
        }
    }

    private static Animator Endless(float seconds, Action<Node, float> pose)
    {
        var animator = new Animator { UsesRealTime = true };
        animator.AddState("Idle", seconds, part => pose(animator.Node, part), loops: true).Play("Idle");
        return animator;
    }

    private static float Overshoot(float t) => 1 + 2.7f * MathF.Pow(t - 1, 3) + 1.7f * MathF.Pow(t - 1, 2);
}
