/*
 * Builds a grid with one button for each sound in the bank, violet for music and green for
 * effects. A press goes to Play, which picks a source, sets it up and starts it.
 */
namespace ROzuredura;

/// <summary>A button for every sound and every piece of music.</summary>
internal sealed class SoundPage : Component
{
    private int _next;

    protected override void WhenCreated()
    {
        var grid = new Node("Sounds", RectShape.Fill(20)) { new GridList { cellSize = new(164, 66), spacing = new(8, 8) } };
        foreach (string name in SoundBank.Names)
        {
            bool isMusic = name.StartsWith("Music/", StringComparison.Ordinal);
            grid.Add(Kit.Button(name, RectShape.Of(1, 1), () => Play(name, isMusic), name.Replace("Music/", "", StringComparison.Ordinal), isMusic ? ButtonLook.Violet : ButtonLook.Green));
        }
        Node.Add(new Node("Page", RectShape.Fill()) { new Canvas(), new Image { color = Color.Of(0x2B2052) }, grid });
    }

    private void Play(string p_Name, bool p_IsMusic)
    {
        Sound sound = Stage.Current.Sound;
        // Source 0 is kept for music, so a new piece replaces the last. Effects take turns on the
        // others and can overlap: with five sources they use 1, 2, 3, 4, then 1 again. There must
        // be at least two sources.
        SoundSource source = sound.Sources[p_IsMusic ? 0 : 1 + _next++ % (Sound.SourceCount - 1)];
        source.Group = p_IsMusic ? SoundGroup.Music : SoundGroup.Effects;
        source.Loop = p_IsMusic;
        source.Clip = SoundBank.Find(p_Name);
        source.Play();
    }
}
