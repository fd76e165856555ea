/*
 * Draws a fading band from the places a node has lately passed. After each frame's movement
 * EachLateFrame writes the node's position and game time into a ring of marks, and Draw walks that
 * ring from the newest mark back, thinning and recolouring the band by age. The two share _marks,
 * _next and _count.
 */
using System.Numerics;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Engine;

/// <summary>The band that something fast leaves in the air behind it.</summary>
public sealed class Trail : WorldPicture
{
    private const float LeastStep = 0.04f;

    /// <summary>
    /// A ring: _next is the slot to be written next, so the newest mark lies just before it, and
    /// the 24 slots limit the band's length.
    /// </summary>
    private readonly (Vector3 Place, double Time)[] _marks = new (Vector3, double)[24];
    private int _next, _count;

    /// <summary>How long the air remembers.</summary>
    public float Seconds { get; set; } = 0.25f;

    public float Width { get; set; } = 0.2f;
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.Clear;
    public Sprite Sprite { get; set; } = SpriteCatalog.Find("Glow");
    public bool Glows { get; set; } = true;

    public void Clear() => _count = 0;

    internal override void Draw(WorldQuads quads)
    {
        double now = Node.Stage.Time.Game;
        var ribbon = new Ribbon(quads, Sprite, Glows);
        Vector3 former = Node.Position;
        Color start = StartColor.WithAlpha(StartColor.A * Alpha), end = EndColor.WithAlpha(EndColor.A * Alpha);
        for (int i = 0; i < _count; i++)
        {
            (Vector3 place, double time) = _marks[(_next - 1 - i + _marks.Length) % _marks.Length];
            // Age runs from 0 to 1 over Seconds: with 0.25, a mark 0.1 seconds old has age 0.4 and
            // keeps 0.6 of the width.
            float age = (float)((now - time) / Seconds);
            if (i == 0) ribbon.Add(former, former - place, Width, start);
            ribbon.Add(place, former - place, Width * Math.Max(0, 1 - age), Color.Lerp(start, end, Math.Min(1, age)));
            // The first mark that is too old still closes the band at width zero; those behind it
            // are older still.
            if (age >= 1) break;
            former = place;
        }
    }

    protected internal override void WhenEnabled()
    {
        // Marks from before a pause would draw a band across to where the node is now.
        base.WhenEnabled();
        Clear();
    }

    protected internal override void EachLateFrame()
    {
        Vector3 place = Node.Position;
        if (_count > 0 && Vector3.DistanceSquared(place, _marks[(_next - 1 + _marks.Length) % _marks.Length].Place) < LeastStep * LeastStep) return;
        _marks[_next] = (place, Node.Stage.Time.Game);
        _next = (_next + 1) % _marks.Length;
        _count = Math.Min(_count + 1, _marks.Length);
    }
}
