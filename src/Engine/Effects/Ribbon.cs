using System.Numerics;

namespace ROzuredura.Engine.Effects;

/// <summary>Lays a band along points so that its face turns to the camera. Its texture lies between two heights, counted in pictures.</summary>
internal ref struct Ribbon(WorldQuads quads, Sprite sprite, bool glows, float top = 0, float bottom = 1)
{
    private RibbonEnd _last;
    private bool _hasLast;

    /// <param name="run">How far the texture has come there, in pictures.</param>
    public void Add(Vector3 place, Vector3 along, float width, Color color, float run = 0.5f)
    {
        Vector3 across = Vector3.Cross(along, place - quads.Eye);
        float length = across.Length();
        var end = new RibbonEnd(place, length < 1e-6f ? quads.Right * (width / 2) : across * (width / 2 / length), color, run);
        if (_hasLast) AddStretch(end);
        (_last, _hasLast) = (end, true);
    }

    private readonly void AddStretch(in RibbonEnd end)
    {
        foreach (Repeat along in new Repeats(_last.Run, end.Run))
        {
            RibbonEnd from = RibbonEnd.Lerp(_last, end, along.Start), to = RibbonEnd.Lerp(_last, end, along.End);
            foreach (Repeat across in new Repeats(top, bottom))
                quads.AddStretch(
                    sprite, new(along.PictureStart, across.PictureStart), new(along.PictureEnd, across.PictureEnd),
                    from.Strip(across.Start, across.End), to.Strip(across.Start, across.End), glows);
        }
    }
}
