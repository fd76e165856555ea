/*
 * Holds the game's music as plain data: each name leads to a MusicStyle from which the notes are
 * worked out later, so a piece is changed here by changing numbers and letters. MusicClip takes
 * one style and plays it bar by bar. The scale arrays and instruments are shared between entries,
 * so altering one in place would alter every piece that uses it.
 */
namespace ROzuredura.Engine.Synthesis;

internal static class MusicStyles
{
    /// <summary>
    /// Half tones above the key note for each of seven steps; Melody counts chord notes modulo 7
    /// and so relies on that length. Step 3 of Major is 5, which over key 60 gives 65. Dorian is
    /// Minor with a raised sixth step (9 for 8), Lydian is Major with a raised fourth (6 for 5).
    /// They must stand above All, because static fields are filled in textual order and the styles
    /// would otherwise receive null.
    /// </summary>
    private static readonly int[] Major = [0, 2, 4, 5, 7, 9, 11], Minor = [0, 2, 3, 5, 7, 8, 10], Dorian = [0, 2, 3, 5, 7, 9, 10], Lydian = [0, 2, 4, 6, 7, 9, 11];

    /// <summary>
    /// Names are matched by exact case. Form uses the letters A to C in either case, one for each
    /// of the three chord rows; each row needs eight steps, since Melody reads a chord for bars 0
    /// to 7. Bass and RipplePattern hold eight eighths, Drums sixteen sixteenths, so each spans one
    /// bar. What an entry leaves out keeps the default of MusicStyle. Form and Tempo set the
    /// length: World1 has 10 letters, 80 bars of 240 / 96 = 2.5 seconds, 200 seconds in all.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, MusicStyle> All = new Dictionary<string, MusicStyle>(StringComparer.Ordinal)
    {
        ["Music/Title"] = new()
        {
            Seed = 11, Tempo = 76, Key = 65, Scale = Major, Form = "aABACBAb", Liveliness = 0.3f, Echo = 3,
            Chords = [[0, 4, 5, 3, 0, 4, 3, 0], [3, 4, 2, 5, 3, 4, 0, 0], [5, 3, 0, 4, 5, 3, 4, 4]],
            Leads = [Instrument.Flute, Instrument.MusicBox], Ripple = Instrument.Harp, RipplePattern = [0, 4, 7, 9, 11, 9, 7, 4],
        },
        ["Music/World1"] = new()
        {
            Seed = 21, Tempo = 96, Key = 60, Scale = Major, Form = "aABAbCABAc", Liveliness = 0.5f, Drums = "k...h.h.k.k.h.h.",
            Chords = [[0, 3, 0, 4, 0, 3, 4, 0], [5, 2, 3, 0, 5, 2, 3, 4], [3, 4, 0, 5, 3, 4, 0, 0]],
            Leads = [Instrument.Flute, Instrument.Marimba], Ripple = Instrument.Marimba, RipplePattern = [0, 4, 7, 4, 9, 4, 7, 4],
        },
        ["Music/World2"] = new()
        {
            Seed = 34, Tempo = 84, Key = 62, Scale = Dorian, Form = "aABAcBACb", Liveliness = 0.4f, Drums = "k.....h.k...h.h.",
            Chords = [[0, 3, 0, 6, 0, 3, 6, 0], [2, 6, 3, 0, 2, 6, 3, 4], [0, 0, 3, 3, 2, 6, 0, 0]],
            Leads = [Instrument.Horn, Instrument.Flute], Ripple = Instrument.Harp, RipplePattern = [0, 4, 7, 8, 9, 8, 7, 4],
        },
        ["Music/World3"] = new()
        {
            Seed = 47, Tempo = 72, Key = 67, Scale = Lydian, Form = "aABACbAB", Liveliness = 0.25f, Echo = 3.6f,
            Chords = [[0, 1, 0, 4, 5, 1, 4, 0], [5, 4, 1, 0, 5, 4, 1, 4], [2, 5, 1, 4, 2, 5, 0, 0]],
            Leads = [Instrument.MusicBox, Instrument.Flute], Ripple = Instrument.MusicBox, RipplePattern = [0, -9, 4, 9, -9, 7, 11, -9],
        },
        ["Music/World4"] = new()
        {
            Seed = 58, Tempo = 92, Key = 57, Scale = Minor, Form = "aABACBAcB", Liveliness = 0.4f, Drums = "K..k..k.S..k..h.", Bass = "1..1.5..",
            Chords = [[0, 5, 2, 6, 0, 5, 6, 0], [3, 0, 5, 6, 3, 0, 6, 6], [5, 6, 0, 0, 5, 6, 2, 6]],
            Leads = [Instrument.Strings, Instrument.Horn], Ripple = Instrument.Harp, RipplePattern = [0, 4, 7, 4, 8, 4, 7, 4],
        },
        ["Music/Battle"] = new()
        {
            Seed = 63, Tempo = 124, Key = 64, Scale = Minor, Form = "aABABCABaCAB", Liveliness = 0.6f,
            Drums = "K.h.S.hkK.k.S.h.", Bass = "1.1.1.51", Echo = 1.4f,
            Chords = [[0, 0, 5, 6, 0, 0, 5, 6], [3, 3, 0, 0, 5, 6, 0, 0], [5, 6, 0, 2, 5, 6, 4, 4]],
            Leads = [Instrument.Horn, Instrument.Strings], Ripple = Instrument.Marimba, RipplePattern = [0, 7, 4, 7, 0, 7, 4, 9],
        },
        ["Music/Boss"] = new()
        {
            Seed = 79, Tempo = 138, Key = 62, Scale = Minor, Form = "aABACBaABCAB", Liveliness = 0.55f,
            Drums = "K.kkS.k.K.kkS.SS", Bass = "11811181", Echo = 1.6f,
            Chords = [[0, 0, 5, 5, 3, 3, 6, 6], [0, 5, 3, 6, 0, 5, 6, 6], [3, 3, 0, 0, 5, 5, 4, 4]],
            Leads = [Instrument.Horn, Instrument.Strings], Ripple = Instrument.Strings, RipplePattern = [0, 0, 4, 0, 7, 0, 4, 2],
        },
        ["Music/Lair"] = new()
        {
            Seed = 86, Tempo = 112, Key = 59, Scale = Minor, Form = "aABAbCABaCB", Liveliness = 0.5f,
            Drums = "K..hS..hK.khS.h.", Bass = "1..51..8", Echo = 2.4f,
            Chords = [[0, 0, 4, 4, 5, 5, 6, 4], [3, 0, 3, 0, 5, 6, 0, 0], [5, 4, 3, 2, 5, 4, 6, 6]],
            Leads = [Instrument.Marimba, Instrument.Horn], Ripple = Instrument.Harp, RipplePattern = [0, 4, -9, 7, 4, -9, 9, 7],
        },
        ["Music/Rift"] = new()
        {
            Seed = 97, Tempo = 126, Key = 61, Scale = Lydian, Form = "aABaCABACB", Liveliness = 0.35f,
            Drums = "K...S.k.K.k.S.SS", Bass = "1.8.1.88", Echo = 3.4f,
            Chords = [[0, 0, 1, 1, 0, 0, 6, 6], [2, 1, 0, 6, 2, 1, 4, 4], [5, 5, 1, 1, 3, 3, 0, 0]],
            Leads = [Instrument.Strings, Instrument.MusicBox], Ripple = Instrument.MusicBox, RipplePattern = [0, 7, 11, 7, -9, 9, 11, 4],
        },
    };
}
