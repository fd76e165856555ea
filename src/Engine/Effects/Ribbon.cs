using System.Numerics;

namespace ROzuredura.Engine.Effects;

/// <summary>Lays a band along points so that its face turns to the camera.</summary>
internal ref struct Ribbon(WorldQuads quads, Sprite sprite, bool glows, float shift = 0)
{
    private RibbonEnd _last;
    private bool _hasLast;

    public void Add(Vector3 place, Vector3 along, float width, Color color)
    {
        Vector3 across = Vector3.Cross(along, place - quads.Eye);
        float length = across.Length();
        var end = new RibbonEnd(place, length < 1e-6f ? quads.Right * (width / 2) : across * (width / 2 / length), color);
        if (_hasLast) AddStretch(end);
        (_last, _hasLast) = (end, true);
    }

    /// <summary>A picture that has wandered comes in again at the other side.</summary>
    private readonly void AddStretch(in RibbonEnd end)
    {
        float gone = shift - MathF.Floor(shift), seam = 1 - gone;
        quads.AddStretch(sprite, gone, 1, _last.Strip(0, seam), end.Strip(0, seam), glows);
        if (gone > 0) quads.AddStretch(sprite, 0, gone, _last.Strip(seam, 1), end.Strip(seam, 1), glows);
    }
}
