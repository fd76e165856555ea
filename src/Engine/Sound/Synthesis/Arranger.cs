/*
 * Turns a MusicStyle into timed notes, one bar for each call of Write. The form is a string of
 * letters, each standing for a part of eight bars; the letter selects chords and melody, and its
 * case decides whether the melody is heard. Write passes the bar to one method for each voice, and
 * these hand their notes to Add, which turns eighths into seconds. All notes draw on one random
 * generator, so the same piece results only if the bars are written in the same order.
 */
namespace ROzuredura.Engine.Synthesis;

/// <summary>Writes the notes of a piece bar by bar. A part that comes back is played by others, so that minutes do not feel like a loop.</summary>
internal sealed class Arranger
{
    private readonly MusicStyle _style;
    private readonly MelodyNote[][] _melodies;
    private readonly Random _hand;

    public Arranger(MusicStyle style)
    {
        _style = style;
        _hand = new Random(style.Seed);
        // One melody for each part, composed once, so a part that returns keeps its tune; the
        // added index gives each part its own seed.
        _melodies = [.. style.Chords.Select((chords, part) => Melody.Compose(style.Seed * 31 + part, chords, style.Liveliness))];
    }

    public void Write(int bar, List<Note> notes)
    {
        // Bar 19 is place 2, bar 3 within the part; after the last letter the form starts over.
        int place = bar / 8 % _style.Form.Length, inPart = bar % 8;
        char letter = _style.Form[place];
        // 'a' and 'A' both give part 0, so they share their chords.
        int part = char.ToUpperInvariant(letter) - 'A', chord = _style.Chords[part][inPart];
        // Only the first eight bars of the piece are the opening, not later rounds of the form:
        // bass enters at bar 4, drums at bar 8.
        bool isOpening = bar < 8, sings = char.IsUpper(letter);
        AddPad(notes, chord);
        AddRipple(notes, chord, sings ? 0.55f : 0.8f);
        if (!isOpening || inPart >= 4) AddBass(notes, chord);
        if (!isOpening) AddDrums(notes, inPart == 7);
        if (sings) AddMelody(notes, part, inPart, _style.Leads[place % _style.Leads.Length]);
    }

    private void AddMelody(List<Note> notes, int part, int bar, Instrument lead)
    {
        foreach (MelodyNote note in _melodies[part])
            if (note.Bar == bar) Add(notes, lead, note.Eighth, note.Length * 0.93f, PitchOf(note.Step), note.Eighth == 0 ? 0.9f : 0.78f, 0.12f);
    }

    private void AddPad(List<Note> notes, int chord)
    {
        for (int i = 0; i < 3; i++)
        {
            // Keeps the triad within steps 3 to 9 for every chord: chord 5 gives 5, 7, 9 and chord
            // 0 gives 7, 9, 4.
            int step = (chord + 2 * i) % 7;
            Add(notes, Instrument.Pad, 0, 8, PitchOf(step < 3 ? step + 7 : step) / 2, 0.7f, (i - 1) * 0.6f);
        }
    }

    private void AddRipple(List<Note> notes, int chord, float strength)
    {
        // A pattern value of -9 or less is a rest.
        for (int i = 0; i < 8; i++)
            if (_style.RipplePattern[i] > -9)
                Add(
                    notes, _style.Ripple, i, 1.5f, PitchOf(chord % 7 + _style.RipplePattern[i]) / 2,
                    strength * (i % 4 == 0 ? 0.8f : 0.6f), -0.35f + 0.1f * (i % 4));
    }

    private void AddBass(List<Note> notes, int chord)
    {
        for (int i = 0; i < 8; i++)
        {
            if (_style.Bass[i] == '.') continue;
            // Dots lengthen the note before them, though it sounds for at most 3 * 0.9 = 2.7
            // eighths; dots at the start of a bar are silent.
            int length = 1;
            while (i + length < 8 && _style.Bass[i + length] == '.') length++;
            float root = PitchOf(chord % 7) / 4, pitch = _style.Bass[i] == '5' ? PitchOf(chord % 7 + 4) / 4 : _style.Bass[i] == '8' ? root * 2 : root;
            // Notes above 110 Hz drop an octave, so 130.8 becomes 65.4.
            Add(notes, Instrument.Bass, i, Math.Min(length, 3) * 0.9f, pitch > 110 ? pitch / 2 : pitch, i == 0 ? 0.9f : 0.7f, 0);
        }
    }

    private void AddDrums(List<Note> notes, bool isLastBar)
    {
        for (int i = 0; i < _style.Drums.Length; i++)
        {
            // Drum places are sixteenths; in the last bar of a part, 12 and 14 become soft kicks
            // that lead into the next.
            char stroke = isLastBar && i >= 12 && i % 2 == 0 ? 'k' : _style.Drums[i];
            if (stroke == '.') continue;
            (Instrument drum, float pitch) = char.ToUpperInvariant(stroke) switch
            {
                'K' => (Instrument.Drum, 62f), 'S' => (Instrument.Snare, 190f), _ => (Instrument.Shaker, 440f),
            };
            Add(notes, drum, i / 2f, 0.6f, pitch, char.IsUpper(stroke) ? 0.8f : 0.45f, drum == Instrument.Shaker ? 0.4f : 0);
        }
    }

    /// <summary>Nobody plays exactly on the beat.</summary>
    private void Add(List<Note> notes, Instrument instrument, float eighth, float length, float pitch, float strength, float side)
    {
        // Notes come up to 12 milliseconds late, never early.
        float unit = _style.BarSeconds / 8, late = _hand.NextSingle() * 0.012f;
        notes.Add(new(instrument, eighth * unit + late, length * unit, pitch, strength * (0.92f + 0.16f * _hand.NextSingle()), side));
    }

    private float PitchOf(int step)
    {
        // Floor makes negative steps work too: -1 is octave -1, scale place 6, and 9 is octave 1,
        // place 2.
        int octave = (int)MathF.Floor(step / 7f), halfTones = _style.Key + 12 * octave + _style.Scale[step - 7 * octave];
        // Half tone 69 is 440 Hz, and 12 more double it.
        return 440 * MathF.Pow(2, (halfTones - 69) / 12f);
    }
}
