/*
 * Describes the game's sound effects as data: each name maps to a recipe of tones that are laid
 * over one another, with a level and an echo for the whole. SoundBank looks a name up here after
 * the music styles, has EffectBrush render the recipe into samples, and keeps the clip. Render
 * makes the clip as long as its last tone plus half the echo time, then scales the mix so that its
 * loudest sample fits the recipe's level. A change to a start time, a duration or the echo
 * therefore also changes the length of the clip.
 */
namespace ROzuredura.Engine.Synthesis;

/// <summary>
/// The level on a recipe sets the peak of the finished clip, before the closing fade, at 0.9 times
/// its value: "Error" with 0.4 peaks at 0.36, "Roar" with 0.95 at 0.855. The level on a tone
/// belongs to that tone alone and cannot raise this peak.
/// </summary>
internal static class EffectRecipes
{
    /// <summary>
    /// Frequencies in hertz of the tempered scale in which A5 is 880. Halving one lowers it by an
    /// octave, which the brass chords use: G5 / 2 is about 392.
    /// </summary>
    private const float C5 = 523.25f, D5 = 587.33f, E5 = 659.26f, F5 = 698.46f, G5 = 783.99f, A5 = 880, B5 = 987.77f;
    /// <summary>
    /// Apart from rounding these are twice their namesakes above, as 1046.5 = 2 * 523.25, and C7 is
    /// four times C5.
    /// </summary>
    private const float C6 = 1046.5f, D6 = 1174.66f, E6 = 1318.51f, G6 = 1567.98f, B6 = 1975.53f, C7 = 2093;

    /// <summary>
    /// Names are matched by exact case. Writing a name twice would raise no error: the later recipe
    /// would replace the earlier one. Each recipe needs at least one tone, because Render takes the
    /// maximum over them, which fails on an empty list.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, EffectRecipe> All = new Dictionary<string, EffectRecipe>(StringComparer.Ordinal)
    {
        ["Click"] = new(new Tone(760, 0.07f) { To = 520 }, new Tone(2600, 0.02f) { Hiss = 0.8f, Level = 0.35f }) { Level = 0.6f },
        ["Back"] = new(new Tone(520, 0.09f) { To = 340 }, new Tone(1800, 0.02f) { Hiss = 0.8f, Level = 0.3f }) { Level = 0.6f },
        ["Switch"] = new(new Tone(620, 0.05f), new Tone(830, 0.07f) { At = 0.05f }) { Level = 0.5f },
        ["Open"] = new(
            new Tone(600, 0.22f) { To = 2200, Hiss = 0.5f, Attack = 0.06f, Level = 0.5f },
            new Tone(G5, 0.25f) { At = 0.06f, Level = 0.5f }, new Tone(C6, 0.3f) { At = 0.11f, Level = 0.4f })
        {
            // The last tone ends at 0.11 + 0.3 = 0.41 seconds, and the echo adds 0.25, so the clip
            // lasts about 0.66.
            Level = 0.55f, Echo = 0.5f,
        },
        ["Close"] = new(
            new Tone(1800, 0.18f) { To = 500, Hiss = 0.5f, Attack = 0.03f, Level = 0.5f },
            new Tone(G5, 0.16f) { To = C5, Level = 0.5f }) { Level = 0.5f },
        ["Error"] = new(
            new Tone(220, 0.12f) { Grit = 0.3f, Hold = 0.4f },
            new Tone(185, 0.2f) { At = 0.13f, Grit = 0.3f, Hold = 0.3f }) { Level = 0.4f },
        ["Notice"] = new(new Tone(E6, 0.5f) { Bell = 1.2f }, new Tone(C6, 0.7f) { At = 0.14f, Bell = 1.2f }) { Level = 0.6f, Echo = 0.8f },
        ["Tick"] = new(new Tone(1500, 0.04f) { Bell = 0.6f }) { Level = 0.45f },
        ["Pop"] = new(new Tone(280, 0.11f) { To = 900, Attack = 0.004f }, new Tone(3000, 0.02f) { Hiss = 1, Level = 0.2f }) { Level = 0.7f },
        ["Pick"] = new(new Tone(420, 0.09f) { To = 760 }) { Level = 0.55f },
        ["Drop"] = new(new Tone(520, 0.12f) { To = 210 }, new Tone(400, 0.06f) { Hiss = 0.9f, Level = 0.4f }) { Level = 0.65f },

        ["Coin"] = new(new Tone(B5, 0.09f) { Bell = 1.5f, Hold = 0.3f }, new Tone(E6, 0.5f) { At = 0.075f, Bell = 1.5f })
        {
            // The second tone starts at 0.075, before the first ends at 0.09, so the two run into
            // each other without a gap.
            Level = 0.6f, Echo = 0.4f,
        },
        ["Coins"] = new(
            new Tone(B6, 0.25f) { Bell = 1.8f }, new Tone(E6, 0.3f) { At = 0.06f, Bell = 1.8f },
            new Tone(2350, 0.25f) { At = 0.11f, Bell = 1.8f, Level = 0.8f },
            new Tone(G6, 0.3f) { At = 0.19f, Bell = 1.8f }, new Tone(B6, 0.45f) { At = 0.26f, Bell = 1.8f })
        {
            // Five strikes at uneven distances of 0.06, 0.05, 0.08 and 0.07 seconds, so they sound
            // like a handful of coins and not like a steady beat.
            Level = 0.6f, Echo = 0.5f,
        },
        ["Gem"] = new(new Tone(E6, 0.5f) { Bell = 0.8f, Ratio = 5 }, new Tone(B6, 0.8f) { At = 0.07f, Bell = 0.8f, Ratio = 5, Level = 0.8f })
        {
            // An echo of 1 adds half a second to the 0.87 seconds of the tones, so that it has
            // room to fade.
            Level = 0.55f, Echo = 1,
        },
        ["Reward"] = new(
            new Tone(G5, 0.35f) { Bell = 1 }, new Tone(C6, 0.35f) { At = 0.09f, Bell = 1 },
            new Tone(E6, 0.4f) { At = 0.18f, Bell = 1 }, new Tone(G6, 0.9f) { At = 0.27f, Bell = 1 })
        {
            // A rising C major chord, G, C, E, G, with a new tone each 0.09 seconds; the last is
            // held longest and ends at 1.17.
            Level = 0.7f, Echo = 1.2f,
        },
        ["Chest"] = new(
            new Tone(180, 0.16f) { To = 120, Grit = 0.2f },
            new Tone(700, 0.25f) { To = 1500, Hiss = 0.25f, At = 0.05f, Level = 0.5f },
            new Tone(C6, 0.7f) { At = 0.28f, Bell = 1 }, new Tone(G6, 0.9f) { At = 0.36f, Bell = 1 })
        {
            // The two bell tones wait until 0.28, when the low thud has ended at 0.16 and the
            // sweep is nearly over at 0.3.
            Level = 0.75f, Echo = 1,
        },

        ["EggShake"] = new(
            new Tone(320, 0.07f) { To = 240 }, new Tone(900, 0.04f) { Hiss = 0.4f, Level = 0.6f },
            new Tone(300, 0.07f) { To = 220, At = 0.12f },
            new Tone(850, 0.04f) { Hiss = 0.4f, Level = 0.6f, At = 0.12f }) { Level = 0.6f },
        ["Hatch"] = new(
            new Tone(2400, 0.05f) { Hiss = 0.7f }, new Tone(1700, 0.06f) { Hiss = 0.7f, At = 0.07f, Level = 1.3f },
            new Tone(330, 0.12f) { To = 1000, At = 0.14f }, new Tone(G5, 0.3f) { At = 0.2f, Bell = 0.8f, Level = 0.7f },
            new Tone(C6, 0.35f) { At = 0.27f, Bell = 0.8f, Level = 0.7f },
            new Tone(E6, 0.6f) { At = 0.34f, Bell = 0.8f, Level = 0.7f })
        {
            // The second crack has a tone level of 1.3, which cannot overload the clip, since the
            // mix is scaled to a peak of 0.9 * 0.75 = 0.675 afterwards.
            Level = 0.75f, Echo = 0.8f,
        },
        ["Combine"] = new(
            new Tone(400, 0.14f) { To = 1200, Level = 0.7f }, new Tone(C6, 0.4f) { At = 0.08f, Bell = 1 },
            new Tone(G6, 0.6f) { At = 0.15f, Bell = 1, Level = 0.8f })
        {
            // The first bell enters at 0.08, while the sweep still climbs until 0.14.
            Level = 0.65f, Echo = 0.7f,
        },
        ["CombineNew"] = new(
            new Tone(300, 0.25f) { To = 1500, Level = 0.6f }, new Tone(C5, 0.5f) { At = 0.1f, Bell = 1 },
            new Tone(G5, 0.5f) { At = 0.18f, Bell = 1 }, new Tone(C6, 0.5f) { At = 0.26f, Bell = 1 },
            new Tone(E6, 0.6f) { At = 0.34f, Bell = 1 }, new Tone(G6, 1.2f) { At = 0.42f, Bell = 1 },
            new Tone(C7, 1.2f) { At = 0.5f, Bell = 0.6f, Level = 0.5f })
        {
            // After the sweep the tones climb from C5 to C7 in steps of 0.08 seconds. The last
            // ends at 1.7, and with 0.8 for the echo the clip lasts about 2.5 seconds.
            Level = 0.8f, Echo = 1.6f,
        },
        ["LevelUp"] = new(
            new Tone(C5, 0.14f) { Grit = 0.15f, Hold = 0.5f },
            new Tone(E5, 0.14f) { At = 0.1f, Grit = 0.15f, Hold = 0.5f },
            new Tone(G5, 0.14f) { At = 0.2f, Grit = 0.15f, Hold = 0.5f },
            new Tone(C6, 0.7f) { At = 0.3f, Grit = 0.1f, Hold = 0.2f, Bell = 0.5f })
        {
            // Each of the first three tones lasts 0.14 seconds but the next follows after 0.1, so
            // they overlap by 0.04 and the run sounds tied.
            Level = 0.6f, Echo = 0.9f,
        },
        ["Evolve"] = new(
            new Tone(200, 1.1f) { To = 1600, Hiss = 0.3f, Attack = 0.7f, Level = 0.6f },
            new Tone(130.8f, 1.2f) { To = 261.6f, Grit = 0.2f, Attack = 0.5f, Hold = 0.7f, Level = 0.5f },
            new Tone(C5, 1.6f) { At = 1, Bell = 1 }, new Tone(G5, 1.6f) { At = 1.04f, Bell = 1 },
            new Tone(C6, 1.6f) { At = 1.08f, Bell = 1 }, new Tone(E6, 1.8f) { At = 1.12f, Bell = 1, Level = 0.8f })
        {
            // Two sweeps build up first, the lower one over exactly an octave from 130.8 to 261.6.
            // The chord enters at 1, before they end at 1.1 and 1.2, so no hole opens between
            // them.
            Level = 0.85f, Echo = 2,
        },
        ["Heart"] = new(new Tone(E5, 0.2f) { Hold = 0.2f }, new Tone(A5, 0.5f) { At = 0.12f, Bell = 0.4f }) { Level = 0.55f, Echo = 0.8f },

        ["Whoosh"] = new(new Tone(400, 0.3f) { To = 1500, Hiss = 0.6f, Attack = 0.1f }) { Level = 0.5f },
        ["Shot"] = new(
            new Tone(900, 0.12f) { To = 300, Level = 0.7f },
            new Tone(1800, 0.1f) { To = 700, Hiss = 0.6f, Level = 0.6f }) { Level = 0.45f },
        ["Fire"] = new(
            new Tone(500, 0.45f) { To = 160, Hiss = 0.9f, Attack = 0.03f },
            new Tone(110, 0.3f) { To = 60, Level = 0.6f }) { Level = 0.6f },
        ["Ice"] = new(
            new Tone(C7, 0.3f) { Bell = 1, Ratio = 5.4f },
            new Tone(2637, 0.35f) { At = 0.04f, Bell = 1, Ratio = 5.4f, Level = 0.7f },
            new Tone(4200, 0.12f) { Hiss = 0.5f, Level = 0.4f })
        {
            // 2637 is an E an octave above E6, for which there is no constant.
            Level = 0.5f, Echo = 0.6f,
        },
        ["Leaf"] = new(
            new Tone(2400, 0.22f) { To = 900, Hiss = 0.5f, Attack = 0.04f },
            new Tone(D5, 0.2f) { To = F5, Level = 0.3f }) { Level = 0.5f },
        ["Bolt"] = new(
            new Tone(2800, 0.06f) { Hiss = 1.2f, Level = 1.2f },
            new Tone(1200, 0.25f) { To = 250, Hiss = 1, At = 0.03f }, new Tone(90, 0.3f) { Level = 0.7f, At = 0.02f }) { Level = 0.6f },
        ["Hit"] = new(new Tone(210, 0.13f) { To = 70 }, new Tone(1100, 0.05f) { Hiss = 0.9f, Level = 0.7f }) { Level = 0.6f },
        ["HitCritical"] = new(
            new Tone(190, 0.24f) { To = 50 }, new Tone(1500, 0.1f) { To = 500, Hiss = 1, Level = 0.9f },
            new Tone(D6, 0.25f) { Bell = 2, Level = 0.25f })
        {
            // All three tones start at once, so the blow lands without delay; the bell has a level
            // of only 0.25 and colours the hit.
            Level = 0.8f, Echo = 0.4f,
        },
        ["Defeated"] = new(new Tone(480, 0.4f) { To = 120 }, new Tone(900, 0.3f) { To = 250, Hiss = 0.5f, Level = 0.5f }) { Level = 0.55f },
        ["Chirp"] = new(
            new Tone(700, 0.1f) { To = 1150, Grit = 0.2f, Attack = 0.01f },
            new Tone(900, 0.16f) { To = 620, At = 0.1f, Grit = 0.2f, Attack = 0.01f }) { Level = 0.5f },
        ["Roar"] = new(
            new Tone(120, 1.3f) { To = 70, Grit = 1, Tremble = 0.06f, Attack = 0.12f, Hold = 0.5f },
            new Tone(182, 1.2f) { To = 104, Grit = 0.8f, Tremble = 0.08f, Attack = 0.15f, Hold = 0.4f, Level = 0.6f },
            new Tone(700, 1.2f) { To = 350, Hiss = 0.5f, Attack = 0.15f, Hold = 0.4f, Level = 0.7f })
        {
            // The two gritty tones start and end about a fifth apart, 182 to 120 and 104 to 70,
            // and sink together.
            Level = 0.95f, Echo = 1.2f,
        },

        ["Warning"] = new(
            new Tone(330, 0.3f) { Grit = 0.25f, Hold = 0.7f, Attack = 0.02f },
            new Tone(330, 0.3f) { At = 0.42f, Grit = 0.25f, Hold = 0.7f, Attack = 0.02f },
            new Tone(311, 0.6f) { At = 0.84f, Grit = 0.25f, Hold = 0.5f, Attack = 0.02f })
        {
            // Between the first two tones lie 0.12 seconds, filled only by the echo, so they are
            // heard as two separate calls; the third is lower and twice as long.
            Level = 0.5f, Echo = 0.8f,
        },
        ["Victory"] = new(
        [
            .. Brass(0, 0.16f, C5, G5 / 2), .. Brass(0.18f, 0.16f, C5, G5 / 2), .. Brass(0.36f, 0.34f, F5, A5 / 2),
            .. Brass(0.72f, 0.2f, E5, G5 / 2), .. Brass(0.92f, 1.4f, G5, C5, E5),
            new Tone(C7, 1.2f) { At = 0.95f, Bell = 0.8f, Level = 0.25f },
        ])
        {
            // The brass chords follow closely: the one at 0.72 ends at 0.92, just when the last
            // begins. That one is held until 2.32, and the echo brings the clip to about 3.07
            // seconds.
            Level = 0.85f, Echo = 1.5f,
        },
        ["Defeat"] = new([.. Brass(0, 0.4f, E5 / 2, C5 / 2), .. Brass(0.42f, 0.4f, D5 / 2, B5 / 4), .. Brass(0.84f, 1.4f, C5 / 2, A5 / 4)])
        {
            Level = 0.65f, Echo = 1.5f,
        },
    };

    /// <summary>
    /// One tone for each pitch, all with the same start and length. The level is shared out, so a
    /// chord of three gives each tone 1/3 and does not drown the chords of two beside it.
    /// </summary>
    private static IEnumerable<Tone> Brass(float at, float seconds, params float[] pitches) =>
        pitches.Select(pitch => new Tone(pitch, seconds) { At = at, Grit = 0.45f, Attack = 0.03f, Hold = 0.6f, Tremble = 0.0015f, Level = 1f / pitches.Length });
}
