/*
 * Builds the birth cinematic in code instead of loading an asset. Groups gives each tag a path of
 * the form that Create answers, so a new tag has to be added to both. Show builds the node tree
 * once, and Pose then sets the whole picture from the elapsed time. A timer as long as the
 * animation raises the event that the CompEventListener hears, and this ends the wait in CR_Play.
 */
namespace ROzuredura;

/// <summary>
/// The birth of an uncommon dragon: two lights meet, an egg takes them in, shakes and bursts. The rarer the dragon, the longer
/// it lasts and the more it shines.
/// </summary>
internal static class UncommonBirthTemplate
{
    /// <summary>The sound rises for a second and then breaks into bells, together with the shell.</summary>
    private const float SoundRise = 1, BurstSeconds = 1.3f;

    private static readonly Color Cream = Color.Of(0xFFF6D8);

    /// <summary>By the tag of the dragon's line.</summary>
    public static ComebineEffectGroup[] Groups => [Group("Rare"), Group("Epic"), Group("Legendary"), Group("Chronicle")];

    [TemplateFamily("CinematicEffect/Birth/{0}_Prefab")]
    private static Node? Create(string p_Tag) => p_Tag switch
    {
        "Rare" => Show("egg", Color.Of(0x6FD8FF), 1.5f),
        "Epic" => Show("egg_boost", Color.Of(0xD58BFF), 1.8f),
        "Legendary" => Show("egg_boost", Color.Of(0xFFC23C), 2.2f),
        "Chronicle" => Show("egg_super", Color.Of(0xFF6F9E), 2.6f),
        _ => null,
    };

    /// <summary>
    /// A single entry of weight 1, so the weighted pick has only this path to choose.
    /// </summary>
    private static ComebineEffectGroup Group(string p_Tag) => new(p_Tag, [new(1, $"CinematicEffect/Birth/{p_Tag}_Prefab")]);

    /// <summary>
    /// p_BurstTime is the number of seconds until the shell breaks; everything before it stretches
    /// along, while the part after it is the same for all dragons.
    /// </summary>
    private static Node Show(string p_Egg, Color p_Light, float p_BurstTime)
    {
        Image cover = new() { fillsWindow = true },
            flash = new() { color = Color.Clear, fillsWindow = true, catchesTouches = false },
            halo = new() { spriteName = "Glow", glows = true, catchesTouches = false };
        Node rays = Kit.Rays(RectShape.Of(1500, 1500)), egg = new("Egg", RectShape.Of(460, 560)) { new ModelView { modelName = p_Egg, turn = 0 } };
        Node glow = new("Halo", RectShape.Of(760, 760)) { halo },
            left = Orb(p_Light),
            right = Orb(p_Light),
            sound = new("Sound", active: false) { Kit.Jingle("Evolve") };
        Node burst = new("Burst", RectShape.Of(10, 10), active: false)
        {
            new ParticleSystem
            {
                Look = Kit.Sparks with
                {
                    Burst = 90, Speed = (300, 1100), Life = (0.6f, 1.3f), Size = (16, 48), Colors = [Cream, p_Light, p_Light with { A = 0 }]
                }
            },
            new Node("Shells", RectShape.Of(10, 10))
            {
                new ParticleSystem
                {
                    Look = new()
                    {
                        Sprite = "Shell", Burst = 16, Life = (0.8f, 1.3f), Speed = (300, 900), Gravity = 1500, Size = (30, 74), EndSize = 0.6f,
                        Spin = (-2, 2), Glows = false, Colors = [Cream, Cream, Cream with { A = 0 }]
                    }
                }
            },
        };
        // From 2.8 seconds for Rare (1.5 + 1.3) to 3.9 for Chronicle (2.6 + 1.3).
        float length = p_BurstTime + BurstSeconds;
        var over = new CompEvent();
        var timer = new CompTimer { delay = length };
        timer.onTime.Add(over.Invoke);
        return new("UncommonBirth")
        {
            new JUI_AssignCameraToCanvasByLayer(), over, timer, new CompEventListener { compEvent = over },
            new Animator { StateOnEnable = "Show" }.AddState("Show", length, part => Pose(part * length)),
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI)
            {
                new Canvas { order = 6 },
                new Node("Cover", RectShape.Fill()) { cover }, rays, glow, egg, left, right, burst, new Node("Flash", RectShape.Fill()) { flash },
                sound,
            },
        };

        // Keeps no state between calls: each value follows from p_Time alone, so skipped frames do
        // no harm.
        void Pose(float p_Time)
        {
            // Three phases, each running from 0 to 1: the lights come during the first 45 percent
            // of p_BurstTime, the egg shakes for the other 55, and the rest follows the burst. For
            // Rare the lights meet at 0.675 seconds, shaking is 0.5 at about 1.09, and the shell
            // breaks at 1.5.
            float coming = Math.Clamp(p_Time / (p_BurstTime * 0.45f), 0, 1),
                shaking = Math.Clamp((p_Time / p_BurstTime - 0.45f) / 0.55f, 0, 1),
                after = Math.Clamp((p_Time - p_BurstTime) / BurstSeconds, 0, 1);
            // The exact comparison works because Clamp returns 0 for any time up to the burst.
            bool isWhole = after == 0;
            // Darkens within a quarter of a second and clears in the first quarter of the last
            // phase, about 0.33 seconds.
            cover.color = Color.Of(0x160A30, 0.82f * Math.Min(1, p_Time * 4) * Math.Max(0, 1 - after * 4));
            // Half a turn apart, so the two lights stay opposite each other all the way in.
            Circle(left, coming, 0);
            Circle(right, coming, MathF.PI);
            // Takes over in the very frame in which Circle hides the lights.
            egg.SetActive(isWhole && coming >= 1);
            // Pops in at 1.3 with a quickly dying wobble, then swells slowly to about 1.16.
            egg.LocalScale = new(1 + 0.16f * shaking + 0.3f * MathF.Exp(-14 * shaking) * MathF.Cos(shaking * 60));
            // The squared factor lets the sway start softly and grow to 0.16 radians, about 9
            // degrees.
            egg.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Sin(p_Time * 42) * 0.16f * shaking * shaking);
            // Reaches half strength as the lights meet and 0.85 at the burst, and fades from that
            // same value, so there is no jump.
            halo.color = p_Light with { A = 0.85f * (isWhole ? coming * (0.5f + 0.5f * shaking) : 1 - after) };
            rays.SetActive(shaking > 0);
            // The small constant keeps the scale above zero. Both branches give 0.7 at the burst,
            // so the rays grow on without a break.
            rays.LocalScale = new(0.001f + (isWhole ? 0.7f * shaking : 0.7f + after));
            rays.Get<Image>()!.color = p_Light with { A = isWhole ? 0.6f * shaking : 0.9f * (1 - after) };
            // Starts SoundRise early so that its bells fall on the burst: for Rare at 0.5 seconds.
            sound.SetActive(p_Time >= p_BurstTime - SoundRise);
            burst.SetActive(!isWhole);
            // Full at the burst and gone fast: an eighth is left at half of the last phase.
            flash.color = Cream with { A = isWhole ? 0 : MathF.Pow(1 - after, 3) };
        }
    }

    private static Node Orb(Color p_Light) => new("Orb", RectShape.Of(150, 150))
    {
        new Image { spriteName = "Glow", color = p_Light, glows = true, catchesTouches = false },
        new ParticleSystem
        {
            Look = new()
            {
                Sprite = "Spark", Rate = 70, Life = (0.25f, 0.6f), Speed = (10, 70), Size = (14, 40),
                Colors = [Cream, p_Light, p_Light with { A = 0 }]
            }
        },
    };

    /// <summary>In narrowing rounds to the middle.</summary>
    private static void Circle(Node p_Orb, float p_Part, float p_Turn)
    {
        p_Orb.SetActive(p_Part < 1);
        // The square makes the light speed up inwards: at half time the radius is still 315 of 420
        // and the angle 0.375 of a turn, and it ends in the middle after one and a half turns.
        float radius = 420 * (1 - p_Part * p_Part), angle = p_Turn + p_Part * p_Part * MathF.Tau * 1.5f;
        p_Orb.Rect!.Position = new(MathF.Cos(angle) * radius, MathF.Sin(angle) * radius);
    }
}
