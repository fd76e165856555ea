/*
 * Adds the larger ornaments to the dragon's mesh: a domed shell, leaves and petals, a piece of
 * egg, and the jewels and lights of high splendour. The methods return nothing; they append to the
 * shared _mesh and take their places from the backbone, the body or the head, so those must be set
 * up first. AddSplendour decides by level which of AddShard, AddHalo and AddWheel run, and halo
 * and wheel both draw their ring with Circle. Each shape is preceded by a call that chooses paint
 * and part.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Shells and petals on the body, and what hovers about the greatest.</summary>
internal sealed partial class DragonSculptor
{
    /// <summary>A dome with a rim and raised plates.</summary>
    private void AddCarapace()
    {
        (Backbone.Ring rump, Backbone.Ring chest) = (_back.At(0.50f), _back.At(0.76f));
        float radius = _back.At(0.62f).Radius;
        Vector3 middle = Vector3.Lerp(rump.Place, chest.Place, 0.5f) + At(0, radius * 0.30f, 0);
        // Half the distance between the two rings plus 0.62 of the radius makes the dome reach
        // beyond both of them. Girth widens it only sideways.
        Vector3 size = At(radius * 1.26f * _look.Girth, radius * 1.12f, Vector3.Distance(rump.Place, chest.Place) * 0.5f + radius * 0.62f);
        _mesh.Use(Paint.Accent).Fade(0.66f, 1.08f).Ellipsoid(middle, size, 13);
        // Nine plates, three by three. The middle one, row 1 and column 0, points straight up.
        for (int row = 0; row < 3; row++)
        for (int column = -1; column <= 1; column++)
        {
            float around = column * 0.92f, along = (row - 1) * 0.74f;
            // The three terms do not form a unit vector when both angles differ from zero, so
            // without Normalize the corner plates would stand off the dome.
            Vector3 outward = Vector3.Normalize(At(MathF.Sin(around), MathF.Cos(around) * MathF.Cos(along), MathF.Sin(along)));
            // Multiplying by size axis by axis puts the foot on the ellipsoid, and 0.99 sinks it a
            // little so that no gap shows.
            Vector3 place = middle + outward * size * 0.99f;
            // The plates grow with age: a middle one rises 0.17 of the radius at age 0 and 0.49 at
            // age 1, an outer one 0.35 at most. The last radius is nearly zero and closes the tube
            // to a point.
            _mesh.Use(Paint.Accent).Tone(0.25f, 0.60f).Fade(0.95f, 1.15f).Tube(
                [place - outward * 0.05f, place + outward * radius * 0.11f, place + outward * radius * (0.17f + (column == 0 ? 0.32f : 0.18f) * _age)],
                [radius * 0.46f, radius * 0.34f, 0.006f], 6);
        }
    }

    /// <summary>A skirt of leaves, and later a collar of petals.</summary>
    private void AddPetals()
    {
        (Vector3 hips, Vector3 throat) = (_back.At(0.56f).Place, _back.At(0.90f).Place);
        float radius = _back.At(0.60f).Radius;
        // The half step leaves a gap at the front and puts leaf 3 exactly behind, at half a turn.
        for (int i = 0; i < 7; i++)
        {
            (float x, float z) = MathF.SinCos((i + 0.5f) * MathF.Tau / 7);
            // Wide is outward turned by a quarter in the horizontal plane, so each leaf lies
            // across its own direction.
            Vector3 outward = At(x, 0, z), wide = At(z, 0, -x);
            _mesh.Use(Paint.Accent).Tone(0, 0.35f).Fade(0.75f, 1.05f).Blade(
                hips + outward * radius * 0.75f + At(0, radius * 0.35f, 0), hips + outward * radius * 1.62f - At(0, radius * 0.55f, 0), radius * 0.42f, wide, 0.04f, 7);
        }
        if (_age < 0.4f) return;
        // The count is even, so the two alternating colours also differ where the last petal meets
        // the first.
        for (int i = 0; i < 8; i++)
        {
            (float x, float z) = MathF.SinCos(i * MathF.Tau / 8);
            Vector3 outward = At(x, 0, z), wide = At(z, 0, -x);
            _mesh.Use(i % 2 == 0 ? Paint.Belly : Paint.Accent).Tone(0, i % 2 == 0 ? 0 : 0.5f).Fade(0.8f, 1.08f).Blade(
                throat + outward * 0.07f - At(0, 0.05f, 0), throat + outward * (0.20f + 0.16f * _age) + At(0, 0.03f, 0), 0.085f + 0.03f * _age, wide, 0.03f, 6);
        }
    }

    /// <summary>A piece of the egg sits on the back of the head, a little askew. It has the colours of who lay in it.</summary>
    private void AddShell()
    {
        const int points = 7;
        Quaternion tilt = Quaternion.CreateFromYawPitchRoll(0.4f, -0.52f, 0.24f);
        Vector3 top = OnHead(0, 0.11f, -0.12f);
        float radius = 0.29f * _headScale;
        // Each panel runs from the pole to the rim. Edge(7) is a full turn and falls on Edge(0),
        // which closes the shell.
        for (int i = 0; i < points; i++)
            _mesh.Use(Paint.Accent, Part.Head, light: 1.08f).Tone(0.62f, 0.62f).Sail(Edge(i), Edge(i + 1), -0.16f, 0.006f);
        // The spots sit 0.62 or 0.82 down from the pole, inside the rim at 1.02.
        for (int i = 0; i < 3; i++)
        {
            Vector3 spot = Dome(i * 2.3f + 0.9f, 0.62f + i % 2 * 0.2f, 1.0f);
            _mesh.Detail(Paint.Belly, Part.Head).Ellipsoid(spot, new Vector3(0.055f, 0.055f, 0.055f) * _headScale, 6, down: 4);
        }

        Vector3 Dome(float around, float down, float size)
        {
            (float sin, float cos) = MathF.SinCos(down);
            // Down is the angle from the pole, and 1.12 stretches the dome to an egg. The tilt
            // comes before top is added, so the shell leans about its own centre.
            return top + Vector3.Transform(At(MathF.Sin(around) * sin, cos * 1.12f, MathF.Cos(around) * sin) * radius * size, tilt);
        }

        (Vector3 Root, Vector3 Tip) Edge(int i) => (Dome(0, 0, 1), Dome(i * MathF.Tau / points, 1.02f, 1.04f));
    }

    /// <summary>
    /// The levels add up, except that the halo belongs to 3 alone and the wheel to 4 alone. Level 4
    /// thus has jewel, shards and wheel.
    /// </summary>
    private void AddSplendour()
    {
        if (_look.Splendour < 1) return;
        // The turn of about 39 degrees tips the flat side of the jewel upwards, along the slope of
        // the forehead.
        Quaternion brow = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -0.68f);
        _mesh.Use(Paint.Metal, Part.Head).Ellipsoid(OnHead(0, 0.212f, 0.238f), At(0.095f, 0.105f, 0.045f) * _headScale, 8, brow);
        // The stone is smaller than the metal and lies further forward, so the metal frames it.
        _mesh.Detail(Paint.Accent, Part.Head).Tone(0.7f, 0).Fade(1.15f, 1.3f).Ellipsoid(OnHead(0, 0.232f, 0.266f), At(0.056f, 0.066f, 0.034f) * _headScale, 8, brow);
        if (_look.Splendour < 2) return;
        // Levels 2 to 4 give 3 to 5 shards, so the division by shards - 1 below cannot meet zero;
        // with 0 shards the loop does not run.
        int shards = _mesh.IsFine ? 1 + _look.Splendour : 0; // in a crowd they would only be in the way
        for (int i = 0; i < shards; i++)
        {
            // They hover in a half circle behind their bearer, where none can hide a face.
            (float x, float z) = MathF.SinCos(MathF.PI * (0.53f + 0.94f * i / (shards - 1)));
            AddShard(At(x * 0.86f, _body.Shoulder.Y + 0.16f + i % 2 * 0.14f, z * 0.86f), 0.07f, i * 0.7f);
        }
        if (_look.Splendour == 3) AddHalo();
        if (_look.Splendour == 4) AddWheel();
    }

    /// <summary>Fire, drop, leaf or crystal: the element that the dragon commands.</summary>
    private void AddShard(Vector3 place, float size, float phase)
    {
        // The function ignores its argument, so the whole shard gets one phase. Each case below
        // adds its shape with the paint chosen here.
        MeshBuilder mesh = _mesh.Use(_look.Skin == DragonSkin.Wet ? Paint.Belly : Paint.Accent, Part.Aloft, _ => phase).Tone(0.9f, 0.1f).Fade(1.25f, 1.1f);
        switch (_look.Skin)
        {
            case DragonSkin.Ember:
                mesh.Tube([place - At(0, size, 0), place - At(0, size * 0.4f, 0), place + At(0, size * 0.6f, 0), place + At(0, size * 2.2f, 0)], [0.01f, size, size * 0.7f, 0.004f], 6);
                break;
            case DragonSkin.Wet:
                mesh.Tube([place - At(0, size, 0), place - At(0, size * 0.5f, 0), place + At(0, size * 0.3f, 0), place + At(0, size * 1.5f, 0)], [0.01f, size * 0.9f, size * 0.75f, 0.004f], 7);
                break;
            case DragonSkin.Moss:
                mesh.Blade(place - At(0, size * 1.4f, 0), place + At(0, size * 1.8f, 0), size * 1.1f, Vector3.UnitX, 0.03f, 6);
                break;
            // Pearl and None come here: a five-sided crystal, pointed at both ends.
            default:
                mesh.Tube([place - At(0, size * 1.7f, 0), place, place + At(0, size * 1.7f, 0)], [0.004f, size * 0.8f, 0.004f], 5);
                break;
        }
    }

    /// <summary>A ring behind the head, with three jewels.</summary>
    private void AddHalo()
    {
        Vector3 middle = OnHead(0, 0.16f, -0.44f);
        float radius = 0.62f * _headScale;
        Circle(middle, radius, 0.026f, Part.Head, 0);
        for (int i = 0; i < 3; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + 0.5f) * MathF.PI / 3);
            Vector3 outward = At(cos, sin, 0);
            _mesh.Use(Paint.Accent, Part.Head).Tone(0.7f, 0).Fade(1.2f, 1.3f)
                .Blade(middle + outward * (radius - 0.06f), middle + outward * (radius + 0.15f), 0.06f, At(-sin, cos, 0), 0, 6);
        }
    }

    /// <summary>A sun of gold behind head and back. It turns slowly.</summary>
    private void AddWheel()
    {
        // Ring and rays both hand over hub.Y, so the whole wheel shares one value; they must stay
        // equal.
        Vector3 hub = At(0, _body.Head.Y + 0.08f, _body.Shoulder.Z - 0.34f);
        Circle(hub, 0.62f, 0.028f, Part.Wheel, hub.Y);
        for (int i = 0; i < 12; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 12);
            Vector3 outward = At(cos, sin, 0);
            // Rays 0, 3, 6 and 9 are long and form an upright cross. They start at 0.63, still
            // within the thickness of the ring at 0.62.
            bool isLong = i % 3 == 0;
            _mesh.Use(isLong ? Paint.Accent : Paint.Metal, Part.Wheel, _ => hub.Y).Tone(isLong ? 0.6f : 0, 0).Fade(1.05f, 1.3f)
                .Blade(hub + outward * 0.63f, hub + outward * (isLong ? 0.96f : 0.80f), isLong ? 0.075f : 0.05f, At(-sin, cos, 0), 0, 5);
        }
    }

    private void Circle(Vector3 middle, float radius, float width, Part part, float swing)
    {
        const int steps = 18;
        // One point more than there are steps, because the last repeats the first and closes the
        // ring.
        Span<Vector3> path = stackalloc Vector3[steps + 1];
        Span<float> radii = stackalloc float[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / steps);
            (path[i], radii[i]) = (middle + At(cos, sin, 0) * radius, width);
        }
        _mesh.Use(Paint.Metal, part, _ => swing).Fade(1.1f, 1.1f).Tube(path, radii, 5);
    }
}
