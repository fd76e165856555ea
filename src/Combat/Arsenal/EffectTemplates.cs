/*
 * Turns a name of palette, effect and size into a pooled node with particles and, for some
 * effects, a sound. Of writes such a path for others to hold, and Effect takes the name apart
 * again when the template is built. Looks then chooses the particle layers, which Star, Ring and
 * Smoke put together from the colours of the palette. Death and Combine also get a StepForward,
 * which shifts them at each spawn.
 */
namespace ROzuredura;

/// <summary>Sparks and rings of a palette: "Effect/Fire_Hit_2_Prefab".</summary>
internal static class EffectTemplates
{
    /// <summary>A fighter's place lies behind his figure. So far toward the player, what flashes there is seen before him.</summary>
    private static readonly Vector3 _beforeFigure = new(0, 1.85f, -2.45f);

    public static TemplateRef<JPoolObject> Of(string p_Palette, BattleEffect p_Effect, int p_Size) =>
        new($"Effect/{p_Palette}_{p_Effect}_{p_Size}_Prefab");

    [TemplateFamily("Effect/{0}_Prefab")]
    private static Node? Effect(string p_Name)
    {
        // A name that does not come apart into three parts, a known effect and a whole number
        // gives no template.
        if (p_Name.Split('_') is not [var name, var kind, var number]
            || !Enum.TryParse(kind, out BattleEffect effect)
            || !int.TryParse(number, out int step))
            return null;
        BattlePalette palette = BattlePalette.Find(name);
        // Step 0 is plain size and each step adds a quarter: the death of a boss, made with step
        // 3, comes to 1.75.
        float size = 1 + step * 0.25f;
        // The life time has to outlast the particles, the longest of which live 0.8 seconds, and
        // 0.12 in a Muzzle.
        var root = new Node(p_Name)
        {
            new JPoolObject { poolName = $"Effect_{p_Name}", hasLifeTime = true, lifeTime = effect == BattleEffect.Muzzle ? 0.3f : 0.8f }
        };
        if (effect is BattleEffect.Combine or BattleEffect.Death) root.Add(new StepForward());
        foreach (ParticleLook look in Looks(effect, palette, size)) root.Add(new Node(look.Sprite) { new ParticleSystem { Look = look } });
        // Muzzle and Dust have no sound and so get no clip holder. A Death has an omission id of
        // its own, while the others that sound share one.
        if (SoundOf(effect) is { } sound) Sound(root, sound, effect == BattleEffect.Death ? "Death" : "Hit");
        return root;
    }

    private static string? SoundOf(BattleEffect p_Effect) => p_Effect switch
    {
        BattleEffect.Hit or BattleEffect.Blast => "Hit",
        BattleEffect.Critical => "HitCritical",
        BattleEffect.Death => "Defeated",
        BattleEffect.Combine => "Combine",
        _ => null,
    };

    /// <summary>
    /// Needs the JPoolObject already on the root, since that is what plays the clip on spawn.
    /// </summary>
    private static void Sound(Node p_Root, string p_Name, string p_OmissionId)
    {
        var holder = new JAudio_ClipHolder { jAudioClip_List = [new() { name = p_Name, omissionId = p_OmissionId, volumeMultiply = 0.4f }] };
        p_Root.Add(holder);
        JPoolObject pooled = p_Root.Get<JPoolObject>()!;
        (pooled.playJAudioOnSpawn, pooled.jAudio_ClipHolder) = (true, holder);
    }

    private static ParticleLook[] Looks(BattleEffect p_Effect, BattlePalette p_Palette, float p_Size)
    {
        // The three differ in their end: glow and flash fade out, while solid keeps its last
        // colour opaque.
        Color[] glow = [p_Palette.Core, p_Palette.Light, p_Palette.Deep.WithAlpha(0)],
            solid = [p_Palette.Core, p_Palette.Light, p_Palette.Deep],
            flash = [p_Palette.Core, p_Palette.Light.WithAlpha(0)];
        // The common ground of the flying sparks. Each effect copies it and changes burst, speed
        // and size; Critical and Combine also replace the palette's own sprite with a plain Spark.
        ParticleLook sparks = new() { Sprite = p_Palette.Spark, Colors = solid, Glows = false, Gravity = 4, Drag = 2, EndSize = 0.2f };
        // The size does not reach everything: the sparks of Critical and Death keep fixed sizes,
        // and Combine, which falls to the last case, ignores it altogether.
        return p_Effect switch
        {
            BattleEffect.Muzzle => [Star("Glow", 0.9f * p_Size, 0.12f, flash)],
            BattleEffect.Hit =>
                [
                    Star("Spark", 1.5f * p_Size, 0.16f, [p_Palette.Core, p_Palette.Light]),
                    sparks with { Burst = 5, Life = (0.25f, 0.5f), Speed = (1.6f, 3.6f), Size = (0.2f * p_Size, 0.32f * p_Size) }
                ],
            BattleEffect.Critical =>
                [
                    Star("Rays", 3.2f * p_Size, 0.22f, flash), Ring(1.9f * p_Size, 0.3f, solid),
                    sparks with { Sprite = "Spark", Burst = 8, Life = (0.3f, 0.55f), Speed = (3, 6), Size = (0.3f, 0.5f) }
                ],
            BattleEffect.Blast =>
                [
                    Star("Ember", 2.7f * p_Size, 0.22f, solid), Ring(3.0f * p_Size, 0.34f, solid),
                    sparks with { Burst = 10, Life = (0.35f, 0.7f), Speed = (2.5f, 5.5f), Size = (0.25f * p_Size, 0.45f * p_Size), Gravity = 7 }
                ],
            BattleEffect.Death =>
                [
                    Star("Glow", 2.6f * p_Size, 0.2f, flash), Ring(1.7f * p_Size, 0.32f, solid), Smoke(p_Size),
                    sparks with { Burst = 10, Life = (0.4f, 0.75f), Speed = (2, 4.6f), Size = (0.2f, 0.36f), Gravity = 5 }
                ],
            BattleEffect.Dust =>
                [
                    Smoke(0.6f * p_Size) with
                    {
                        Burst = 7, Speed = (1.2f, 2.4f), Drag = 3, Direction = Vector3.UnitY, Spread = 88,
                        Colors = [Color.Of(0xFFF4E0, 0.75f), Color.Of(0xC8B090, 0)]
                    }
                ],
            _ =>
                [
                    Star("Rays", 4, 0.45f, glow), Ring(3, 0.4f, solid),
                    sparks with { Sprite = "Spark", Burst = 18, Life = (0.4f, 0.8f), Speed = (2, 5), Size = (0.3f, 0.5f), Gravity = 1 }
                ],
        };
    }

    /// <summary>
    /// A single particle that stays in place and shrinks. Only the Glow and Rays sprites glow, and
    /// only Rays turn.
    /// </summary>
    private static ParticleLook Star(string p_Sprite, float p_Size, float p_Seconds, Color[] p_Colors) => new()
    {
        Sprite = p_Sprite, Burst = 1, Life = p_Seconds, Speed = 0, Size = p_Size, EndSize = 0.3f, Colors = p_Colors,
        Glows = p_Sprite is "Glow" or "Rays", Spin = p_Sprite == "Rays" ? 0.3f : default(Between)
    };

    /// <summary>Grows out of nothing.</summary>
    private static ParticleLook Ring(float p_Size, float p_Seconds, Color[] p_Colors) => new()
    {
        Sprite = "Ring", Burst = 1, Life = p_Seconds, Speed = 0, Size = p_Size * 0.35f, EndSize = 2.85f,
        Colors = [.. p_Colors[..^1], p_Colors[^1].WithAlpha(0)], Glows = false
    };

    private static ParticleLook Smoke(float p_Size) => new()
    {
        Sprite = "Smoke", Burst = 5, Life = (0.4f, 0.75f), Speed = (0.3f, 1), Size = (0.6f * p_Size, 0.9f * p_Size), EndSize = 1.4f, Glows = false,
        Colors = [Color.Of(0xF4ECFF, 0.8f), Color.Of(0xB8A8D8, 0)]
    };

    /// <summary>Toward the player, whichever way the fighter looks.</summary>
    private sealed class StepForward : Component, IJPoolObjectEvent
    {
        /// <summary>
        /// Adds to the place the effect has at that moment, so the pool must have set it anew
        /// before this call, or the shifts would add up with each reuse.
        /// </summary>
        public void OnSpawnedBeforeEnable() => Node.Position += _beforeFigure;

        public void OnDespawned() { }
    }
}
