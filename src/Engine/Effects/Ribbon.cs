using System.Numerics;

namespace ROzuredura.Engine.Effects;

/// <summary>Lays a band along points so that its face turns to the camera.</summary>
internal ref struct Ribbon(WorldQuads quads, Sprite sprite, bool glows)
{
    private RibbonEnd _last;
    private bool _hasLast;

    public void Add(Vector3 place, Vector3 along, float width, Color color)
    {
        Vector3 across = Vector3.Cross(along, place - quads.Eye);
        float length = across.Length();
        var end = new RibbonEnd(place, length < 1e-6f ? quads.Right * (width / 2) : across * (width / 2 / length), color);
        if (_hasLast) quads.AddStretch(sprite, _last, end, glows);
        (_last, _hasLast) = (end, true);
    }
}
