namespace ROzuredura;

/// <summary>What makes a moment bigger than the ones around it.</summary>
public static partial class Kit
{
    /// <summary>Letters that shine: for a few big words.</summary>
    public static readonly TextStyle GloryStyle = new()
    {
        Size = 76, Color = Color.Of(0xFFFBE0), BottomColor = Color.Of(0xFFB02E), Outline = 7,
        OutlineColor = Color.Of(0x5A1838), Drop = 6, AlignX = 0.5f, AlignY = 0.5f, Wraps = false, SmallestSize = 34,
    };

    private static readonly uint[] _paper = [0xFFD24C, 0xFF6F7E, 0x66D4FF, 0x9BE85A, 0xC58BFF];

    /// <summary>
    /// Comes and goes with an animator's value. Parts of the body spring up one after the other, and what lies in it begins anew each time: bursts, sounds, loops.
    /// </summary>
    public static Animator Entrance(string valueName, Node body, float seconds, params Node[] parts)
    {
        UiGroup group = body.Get<UiGroup>()!;
        return new Animator { UsesRealTime = true }.AddBlend(valueName, seconds, come =>
        {
            body.SetActive(come > 0);
            group.alpha = Math.Min(1, come * 3);
            for (int i = 0; i < parts.Length; i++)
            {
                float begin = parts.Length < 2 ? 0 : 0.5f * i / (parts.Length - 1), part = Math.Clamp((come - begin) / 0.5f, 0, 1);
                parts[i].LocalScale = new(Math.Max(0.001f, part >= 1 ? 1 : Overshoot(part)));
            }
        });
    }

    /// <summary>
    /// "Show" brings a medal down like a stamp: the others fly up from its blow, and what lies in them begins then. "Hide" shrinks all of it away.
    /// </summary>
    public static Animator StampMotion(Node medal, params Node[] others)
    {
        const float blow = 0.26f;
        return Motion(0.7f, 0.2f, (node, shown, isComing) =>
        {
            node.LocalScale = new(isComing ? 1 : 0.85f + 0.15f * shown);
            if (!isComing) return;
            node.Get<UiGroup>()!.alpha = Math.Min(1, shown * 8);
            float fall = Math.Min(1, shown / blow), after = Math.Clamp((shown - blow) / (1 - blow), 0, 1);
            medal.LocalScale = new(shown < blow ? 2.3f - 1.45f * fall * fall : 1 - 0.15f * MathF.Cos(after * 9) * MathF.Pow(1 - after, 3));
            foreach (Node other in others)
            {
                other.SetActive(shown >= blow);
                other.LocalScale = new(Math.Max(0.001f, Overshoot(Math.Min(1, after * 1.8f))));
            }
        });
    }

    /// <summary>A ring of light that runs outwards from a blow.</summary>
    public static Node Shock(RectShape rect, uint light = 0xFFE9A8)
    {
        var ring = new Image { spriteName = "Ring", glows = true, catchesTouches = false };
        var running = new Animator { UsesRealTime = true, StateOnEnable = "Run" };
        running.AddState("Run", 0.45f, part =>
        {
            running.Node.LocalScale = new(0.4f + 1.8f * MathF.Sqrt(part));
            ring.color = Color.Of(light, 1 - part);
        });
        return new("Shock", rect) { ring, running };
    }

    /// <summary>Paper in five colours, thrown up once and sailing down.</summary>
    public static Node Confetti(RectShape rect, int count = 60, float power = 900)
    {
        var confetti = new Node("Confetti", rect);
        foreach (uint color in _paper)
        {
            var scraps = new ParticleSystem
            {
                UsesRealTime = true,
                Look = new()
                {
                    Sprite = "Shard", Burst = count / _paper.Length, Life = (1.6f, 2.8f),
                    Speed = (power * 0.35f, power), Direction = Vector3.UnitY, Spread = 62, Area = new(40, 10, 0),
                    Gravity = 520, Drag = 1.7f, Size = (12, 26), EndSize = 0.7f, Spin = (-2.2f, 2.2f), Glows = false,
                    Colors = [Color.Of(color), Color.Of(color), Color.Of(color), Color.Of(color, 0)],
                },
            };
            confetti.Add(new Node("Scraps", RectShape.Fill()) { scraps });
        }
        return confetti;
    }

    /// <summary>Stars that flash up around something that matters.</summary>
    public static Node Twinkles(RectShape rect, Vector2 area, float rate = 9) => new("Twinkles", rect)
    {
        new ParticleSystem
        {
            UsesRealTime = true,
            Look = new()
            {
                Sprite = "Spark", Rate = rate, Burst = 6, Life = (0.4f, 0.9f), Speed = (0, 24), Area = new(area / 2, 0),
                Size = (16, 46), EndSize = 0.1f, Spin = (-0.3f, 0.3f),
                Colors = [Color.Of(0xFFFFFF, 0), Color.Of(0xFFF6C8), Color.Of(0xFFD24C, 0)],
            },
        },
    };
}
