namespace ROzuredura.Engine.Synthesis;

internal readonly record struct MelodyNote(int Bar, int Eighth, int Length, int Step);

/// <summary>
/// Eight bars that a listener can hum: two bars say something, two answer, two go elsewhere and two come home. The same moves over
/// other chords keep the tune together; long notes always belong to the chord.
/// </summary>
internal static class Melody
{
    private const int Lowest = 4, Highest = 13, Tries = 40;

    private static readonly int[][] Calm = [[4, 4], [6, 2], [4, 2, 2], [3, 1, 4], [2, 2, 4]], Lively =
    [
        [2, 2, 2, 2],
        [3, 1, 2, 2],
        [2, 1, 1, 4],
        [1, 1, 2, 4],
        [3, 3, 2],
    ];
    private static readonly int[] Moves = [-2, -1, -1, -1, 1, 1, 1, 2, 3], Order = [0, 1, 0, 1, 2, 2, 0];

    /// <summary>Throws many tunes away and keeps the one that flows best.</summary>
    public static MelodyNote[] Compose(int seed, int[] chords, float liveliness)
    {
        var random = new Random(seed);
        return Enumerable.Range(0, Tries).Select(_ => Draft(random, chords, liveliness)).MinBy(Awkwardness)!;
    }

    private static MelodyNote[] Draft(Random random, int[] chords, float liveliness)
    {
        (int[] Rhythm, int[] Moves)[] motifs = [Motif(random, liveliness), Motif(random, liveliness), Motif(random, liveliness)];
        var notes = new List<MelodyNote>();
        int step = 6 + random.Next(5);
        for (int bar = 0; bar < Order.Length; bar++)
        {
            (int[] rhythm, int[] moves) = motifs[Order[bar]];
            int eighth = 0;
            for (int i = 0; i < rhythm.Length; i++)
            {
                int next = step + moves[i];
                step = next is < Lowest or > Highest ? step - moves[i] : next;
                if (eighth % 4 == 0 || rhythm[i] >= 3) step = Nearest(step, chords[bar]);
                notes.Add(new(bar, eighth, rhythm[i], step));
                eighth += rhythm[i];
            }
        }
        notes.Add(new(7, 0, 6, Nearest(step, chords[7])));
        return [.. notes];
    }

    /// <summary>Notes that tread on the spot, wide leaps, and an end that does not rest on the chord's root.</summary>
    private static float Awkwardness(MelodyNote[] notes)
    {
        float sum = notes[^1].Step % 7 == 0 ? 0 : 2;
        for (int i = 1; i < notes.Length; i++)
        {
            int leap = Math.Abs(notes[i].Step - notes[i - 1].Step);
            sum += leap == 0 ? 1.2f : leap > 3 ? leap - 3 : 0;
            if (notes[i].Step > 11) sum += 0.2f;
        }
        return sum / notes.Length - notes.DistinctBy(note => note.Step).Count() * 0.04f;
    }

    /// <summary>The step of the chord (root, third or fifth, in any octave) that lies closest.</summary>
    private static int Nearest(int step, int chord)
    {
        for (int distance = 0; ; distance++)
        {
            if (IsInChord(step - distance)) return step - distance;
            if (IsInChord(step + distance)) return step + distance;
        }

        bool IsInChord(int at) => ((at - chord) % 7 + 7) % 7 is 0 or 2 or 4;
    }

    private static (int[] Rhythm, int[] Moves) Motif(Random random, float liveliness)
    {
        int[][] rhythms = random.NextSingle() < liveliness ? Lively : Calm;
        int[] rhythm = rhythms[random.Next(rhythms.Length)];
        return (rhythm, [.. rhythm.Select(_ => Moves[random.Next(Moves.Length)])]);
    }
}
