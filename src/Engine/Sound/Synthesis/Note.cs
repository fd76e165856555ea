namespace ROzuredura.Engine.Synthesis;

/// <summary>Times are in seconds from the start of the bar; `Side` runs from -1 (left) to 1 (right).</summary>
internal readonly record struct Note(Instrument Instrument, float Start, float Length, float Pitch, float Strength, float Side);
