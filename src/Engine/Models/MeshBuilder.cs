/*
 * Gathers the vertices and triangles of a figure's mesh from simple shapes such as ellipsoids,
 * tubes, lathes and boxes. Callers choose the state first, with Use or Detail and then Tone, Fade
 * and Facing; the shape methods write vertices through Add, which reads that state, and Triangle
 * indexes them. BendBack reworks vertices already made, and Build casts the shades and packs the
 * lists into a Mesh. Indices are 16 bits wide, so one builder must stay within 65,536 vertices.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace ROzuredura.Engine.Models;

/// <summary>Makes round, soft shapes. Each shape takes the paint and part chosen before it.</summary>
/// <param name="detail">What all numbers of corners are multiplied with.</param>
internal sealed class MeshBuilder(float detail = 1)
{
    private readonly List<MeshVertex> _vertices = [];
    private readonly List<ushort> _silhouette = [], _details = [];
    private readonly List<BellyPatch> _patches = [];
    /// <summary>
    /// Collected here and applied in Build, so a shade also reaches shapes that were added before
    /// it.
    /// </summary>
    private readonly List<(Vector3 Middle, float Radius)> _shades = [];
    private Paint _paint;
    private Part _part;
    private Func<Vector3, float> _swing = static _ => 0;
    private float _light = 1, _endLight = 1, _tone, _endTone;
    private bool _isDetail;
    private Vector3 _facing;

    /// <summary>Small figures go without what nobody would see.</summary>
    public bool IsCoarse => detail < 0.8f;

    public bool IsFine => detail >= 1.5f;

    /// <summary>
    /// Call this before Tone, Fade and Facing, because it sets their values back. Shades, patches
    /// and vertices already added stay as they are.
    /// </summary>
    public MeshBuilder Use(Paint paint, Part part = Part.Trunk, Func<Vector3, float>? swing = null, float light = 1)
    {
        (_paint, _part, _swing, _light, _endLight, _isDetail) = (paint, part, swing ?? (static _ => 0), light, light, false);
        _tone = _endTone = paint == Paint.Body ? -1 : 0;
        _facing = default;
        return this;
    }

    /// <summary>How much of the belly's colour is mixed in at the foot of what follows, and at its tip.</summary>
    public MeshBuilder Tone(float foot, float tip)
    {
        (_tone, _endTone) = (foot, tip);
        return this;
    }

    /// <summary>How light the foot of what follows is, and its tip.</summary>
    public MeshBuilder Fade(float foot, float tip)
    {
        (_light, _endLight) = (foot, tip);
        return this;
    }

    /// <summary>Turns the normals of what follows this way, as a face that the light loves.</summary>
    public MeshBuilder Facing(Vector3 way)
    {
        _facing = way;
        return this;
    }

    /// <summary>A large round part takes light from what lies close to it.</summary>
    public MeshBuilder Shade(Vector3 middle, float radius)
    {
        _shades.Add((middle, radius));
        return this;
    }

    /// <summary>For what lies on the surface of something larger: it casts no shadow and has no outline.</summary>
    public MeshBuilder Detail(Paint paint, Part part = Part.Trunk, Func<Vector3, float>? swing = null, float light = 1)
    {
        // Use clears the detail flag, so the flag has to be set after it.
        Use(paint, part, swing, light);
        _isDetail = true;
        return this;
    }

    public MeshBuilder Patch(Vector3 middle, Vector3 radius)
    {
        _patches.Add(new(middle, radius));
        return this;
    }

    /// <summary>Moves what has been built of a part back, each corner as far as its place seen from the front asks for.</summary>
    public void BendBack(Part part, Func<Vector2, float> way)
    {
        const float step = 0.002f;
        foreach (ref MeshVertex vertex in CollectionsMarshal.AsSpan(_vertices))
        {
            if ((Part)vertex.Part != part) continue;
            var at = new Vector2(vertex.Position.X, vertex.Position.Y);
            float back = way(at);
            var slope = new Vector3(way(at + Vector2.UnitX * step) - back, way(at + Vector2.UnitY * step) - back, 0) / step;
            vertex.Position.Z -= back;
            // A move that grows sideways tilts the surface. If `way` grows by 0.5 for each unit of
            // x, a normal of (0, 0, 1) becomes (0.5, 0, 1) before it is normalized. Swing keeps
            // the value it got at the unbent place.
            vertex.Normal = Vector3.Normalize(vertex.Normal + slope * vertex.Normal.Z);
        }
    }

    /// <summary>
    /// Rings run from the top pole, which is the tip, down to the foot. Without `down` their number
    /// is two thirds of `around` as it was before Finer, so that detail counts only once: 10
    /// corners give 6 rings at detail 1.
    /// </summary>
    public MeshBuilder Ellipsoid(Vector3 center, Vector3 radius, int around = 10, Quaternion? turn = null, int? down = null)
    {
        Quaternion rotation = turn ?? Quaternion.Identity;
        (around, int rings) = (Finer(around), Finer(down ?? Math.Max(3, around * 2 / 3)));
        // Each ring ends with a second corner on the place of its first, so Join needs no wrap at
        // the seam.
        int first = _vertices.Count;
        for (int ring = 0; ring <= rings; ring++)
        for (int side = 0; side <= around; side++)
        {
            (float sinDown, float cosDown) = MathF.SinCos(MathF.PI * ring / rings);
            (float sin, float cos) = MathF.SinCos(MathF.Tau * side / around);
            var direction = new Vector3(sinDown * cos, cosDown, sinDown * sin);
            // An ellipsoid's normal is the direction divided by the radius, not multiplied: it
            // leans toward the flatter axis.
            Add(center + Vector3.Transform(direction * radius, rotation), Vector3.Transform(direction / radius, rotation), 1 - ring / (float)rings);
        }
        Join(first, rings, around, hasPoles: true);
        return this;
    }

    /// <summary>A spot on a ball of radius `bend`, so far aside and up from the place that it is turned to.</summary>
    public MeshBuilder Cap(Vector3 middle, Vector3 outward, Vector3 facing, Vector2 offset, Vector2 radius, float bend, int around)
    {
        // `outward` must have length 1 and must not point straight up or down, where the cross
        // product has no direction. For +Z, across is +X and up is +Y.
        Vector3 across = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, outward)), up = Vector3.Cross(outward, across);
        (around, int rings) = (Finer(around), IsFine ? 4 : IsCoarse ? 1 : 2);
        int first = _vertices.Count;
        for (int ring = 0; ring <= rings; ring++)
        for (int side = 0; side <= around; side++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * side / around);
            Vector2 at = offset + new Vector2(cos, sin) * radius * (ring / (float)rings);
            Vector3 aside = across * at.X + up * at.Y;
            // The drop of d * d / (2 * bend) comes close to that of a ball: 0.2 from the middle on
            // a bend of 1 sinks by 0.02. The last value runs from 0 at the lower rim to 1 at the
            // upper.
            Add(middle + aside - outward * (at.LengthSquared() / (2 * bend)), facing, 0.5f + 0.5f * sin * ring / rings);
        }
        for (int ring = 0; ring < rings; ring++)
        for (int side = 0; side < around; side++)
        {
            int here = first + ring * (around + 1) + side, outer = here + around + 1;
            Triangle(here, outer + 1, outer);
            // In ring 0 the inner corners coincide, so this triangle would have no area there.
            if (ring > 0) Triangle(here, here + 1, outer + 1);
        }
        return this;
    }

    /// <summary>A tube along a path; a radius near 0 closes it to a point. A flat one is as wide as its radii along `wide`.</summary>
    public MeshBuilder Tube(ReadOnlySpan<Vector3> path, ReadOnlySpan<float> radii, int around = 7, float flatness = 1, Vector3? wide = null)
    {
        if (IsFine && path.Length > 2) (path, radii) = Curves.Smooth(path, radii, steps: 3);
        around = Finer(around);
        int first = _vertices.Count;
        Vector3 side = Vector3.Zero;
        for (int i = 0; i < path.Length; i++)
        {
            int before = Math.Max(i - 1, 0), after = Math.Min(i + 1, path.Length - 1);
            Vector3 way = path[after] - path[before], along = Vector3.Normalize(way);
            // Starts from an axis that is not nearly parallel to the path. A given `wide` must not
            // run along the path either.
            if (i == 0) side = wide ?? Vector3.Cross(MathF.Abs(along.X) < 0.7f ? Vector3.UnitX : Vector3.UnitY, along);
            // The side of the ring before is carried on and only squared to the new direction, so
            // the tube does not twist where its path bends.
            side = Vector3.Normalize(side - along * Vector3.Dot(side, along));
            Vector3 up = Vector3.Cross(along, side);
            // Where a tube narrows, its normals tilt toward the tip: from 0.3 to 0.1 over a length
            // of 0.4 the slope is 0.5.
            float slope = (radii[before] - radii[after]) / Math.Max(0.001f, way.Length());
            for (int corner = 0; corner <= around; corner++)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * corner / around);
                // Flatness goes with the sine in the position but with the cosine in the normal,
                // since a flattened ring faces mostly along its thin axis. The path needs at least
                // two points.
                Add(
                    path[i] + (side * cos + up * sin * flatness) * radii[i], side * cos * flatness + up * sin + along * slope,
                    i / (path.Length - 1f));
            }
        }
        Join(first, path.Length - 1, around, hasPoles: false);
        return this;
    }

    /// <summary>A shape turned on a lathe: so wide at each height.</summary>
    public MeshBuilder Lathe(Func<float, float> radius, float bottom, float top, int rings, int around)
    {
        (rings, around) = (Finer(rings), Finer(around));
        int first = _vertices.Count;
        for (int ring = 0; ring <= rings; ring++)
        {
            // The slope is measured 0.01 above and below, so `radius` must also answer just
            // outside bottom and top.
            float y = bottom + (top - bottom) * ring / rings, slope = (radius(y - 0.01f) - radius(y + 0.01f)) / 0.02f;
            for (int side = 0; side <= around; side++)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * side / around);
                // No place between foot and tip is given, so only the foot's values of Tone and
                // Fade count here.
                Add(new(cos * radius(y), y, sin * radius(y)), new(cos, slope, sin));
            }
        }
        Join(first, rings, around, hasPoles: false);
        return this;
    }

    /// <summary>Cloth that hangs in folds, the deeper the nearer to its hem, which is the first of its rings.</summary>
    public MeshBuilder Skirt(ReadOnlySpan<(float Height, float Radius)> rings, int folds, float depth, float turn = 0)
    {
        // Corners are counted by the fold, so that each fold gets the same shape: 8 folds at
        // detail 1 make 40 corners.
        int first = _vertices.Count, around = folds * Finer(5);
        for (int ring = 0; ring < rings.Length; ring++)
        {
            (float height, float radius) = rings[ring];
            (float lower, float wider) = rings[Math.Max(ring - 1, 0)];
            (float higher, float narrower) = rings[Math.Min(ring + 1, rings.Length - 1)];
            // `loose` falls from 1 at the hem to 0 at the last ring, which stays round. It takes
            // at least two rings, listed from low to high.
            float slope = (wider - narrower) / Math.Max(0.01f, higher - lower), loose = 1 - ring / (rings.Length - 1f);
            for (int side = 0; side <= around; side++)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * side / around + turn);
                (float steep, float fold) = MathF.SinCos(MathF.Tau * side / around * folds);
                float reach = radius * (1 + depth * loose * fold);
                Vector3 outward = new(sin, 0, cos), along = new(cos, 0, -sin);
                // `loose` is also the place between foot and tip, so the tip's values of Tone and
                // Fade land on the hem.
                Add(
                    outward * reach + Vector3.UnitY * (height + depth * loose * fold * 0.22f),
                    outward + along * (depth * loose * folds * steep) + Vector3.UnitY * slope, loose);
            }
        }
        Join(first, rings.Length - 1, around, hasPoles: false);
        return this;
    }

    /// <summary>
    /// A straight cone would have 45 percent of its radius left at 55 percent of the way; keeping
    /// 55 makes it bulge a little.
    /// </summary>
    public MeshBuilder Cone(Vector3 foot, Vector3 tip, float radius, int around = 6, float flatness = 1) =>
        Tube([foot, Vector3.Lerp(foot, tip, 0.55f), tip], [radius, radius * 0.55f, 0.004f], around, flatness);

    /// <summary>A feather, leaf or petal: flat, pointed, widest before its middle.</summary>
    public MeshBuilder Blade(Vector3 foot, Vector3 tip, float width, Vector3 wide, float bend = 0, int around = 6)
    {
        Vector3 lift = Vector3.Normalize(Vector3.Cross(tip - foot, wide)) * bend;
        return Tube(
            [foot, Vector3.Lerp(foot, tip, 0.35f) + lift, Vector3.Lerp(foot, tip, 0.7f) + lift * 0.8f, tip],
            [width * 0.3f, width, width * 0.75f, 0.004f],
            around, 0.16f, wide);
    }

    /// <summary>A stretched skin with two faces: a fan around its first point.</summary>
    public MeshBuilder Membrane(ReadOnlySpan<Vector3> outline, float thickness = 0.012f)
    {
        // Takes at least three points; the first, second and last decide the plane of both faces.
        Vector3 normal = Vector3.Normalize(Vector3.Cross(outline[1] - outline[0], outline[^1] - outline[0]));
        for (int face = 0; face < 2; face++, normal = -normal)
        {
            int first = _vertices.Count;
            // The normals lean away from the first point. The tiny vector gives that point a
            // direction too, as its own distance is zero.
            foreach (Vector3 point in outline)
                Add(point + normal * thickness, normal + 0.35f * Vector3.Normalize(point - outline[0] + new Vector3(1e-4f)));
            for (int i = 1; i < outline.Length - 1; i++) Triangle(first, first + i, first + i + 1);
        }
        return this;
    }

    /// <summary>A body drawn over its backbone, a little broader than deep. Its underside is marked for the belly's colour.</summary>
    public MeshBuilder Loft(Backbone back, int around, float girth)
    {
        around = Finer(around);
        int first = _vertices.Count;
        foreach (Backbone.Ring ring in back.Rings)
            for (int corner = 0; corner <= around; corner++)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * corner / around);
                Add(
                    ring.Place + (ring.Side * cos * girth + ring.Up * sin) * ring.Radius,
                    ring.Side * cos / girth + ring.Up * sin + ring.Along * ring.Slope, 0);
                // Replaces the part, swing and tone that Add took from the state, so those of Use
                // and Tone do not count here, while paint and light do. Tone runs from -1 on the
                // back to 1 on the underside.
                _vertices[^1] = _vertices[^1] with
                {
                    Part = (float)ring.Part, Swing = ring.Swing, Tone = -sin, Along = ring.T,
                };
            }
        Join(first, back.Rings.Length - 1, around, hasPoles: false);
        return this;
    }

    /// <summary>A skin stretched between two fingers, each from its root to its tip. Its free edge hangs back between them.</summary>
    public MeshBuilder Sail((Vector3 Root, Vector3 Tip) one, (Vector3 Root, Vector3 Tip) other, float hollow, float billow)
    {
        (int rows, int columns) = (Finer(3), Finer(4));
        Vector3 way = Vector3.Lerp(one.Tip - one.Root, other.Tip - other.Root, 0.5f), across = other.Tip - one.Tip;
        Vector3 normal = Vector3.Normalize(Vector3.Cross(way, across)), outward = Vector3.Normalize(way);
        // Normal and billow change sign together, so their product stays the same and both faces
        // bulge to one side; only the 0.005 holds them apart.
        for (int face = 0; face < 2; face++, normal = -normal, billow = -billow)
        {
            int first = _vertices.Count;
            for (int row = 0; row <= rows; row++)
            for (int column = 0; column <= columns; column++)
            {
                (float u, float v) = (row / (float)rows, column / (float)columns);
                float arch = 4 * v * (1 - v);
                Vector3 at = Vector3.Lerp(Vector3.Lerp(one.Root, one.Tip, u), Vector3.Lerp(other.Root, other.Tip, u), v);
                // The square of u keeps the skin near the roots in place: halfway out it hangs
                // back a quarter as far as at the free edge.
                at += way * (-hollow * arch * u * u) + normal * (billow * arch * u + 0.005f);
                Add(at, normal + outward * (0.45f * u * u) + Vector3.Normalize(across) * ((v - 0.5f) * billow * 5), u);
            }
            Join(first, rows, columns, hasPoles: false);
        }
        return this;
    }

    /// <summary>A box with its own flat faces.</summary>
    public MeshBuilder Box(Vector3 center, Vector3 half, Quaternion? turn = null)
    {
        Quaternion rotation = turn ?? Quaternion.Identity;
        for (int face = 0; face < 6; face++)
        {
            // The lowest bit gives the sign and the others the axis: face 2 is -Y, face 3 is +Y.
            Vector3 normal = (face >> 1) switch { 0 => Vector3.UnitX, 1 => Vector3.UnitY, _ => Vector3.UnitZ } * ((face & 1) * 2 - 1);
            Vector3 right = new(normal.Y, normal.Z, normal.X), up = Vector3.Cross(normal, right);
            int first = _vertices.Count;
            for (int corner = 0; corner < 4; corner++)
            {
                Vector3 at = normal + right * ((corner & 1) * 2 - 1) + up * ((corner & 2) - 1);
                Add(center + Vector3.Transform(at * half, rotation), Vector3.Transform(normal, rotation));
            }
            Triangle(first, first + 1, first + 3);
            Triangle(first, first + 3, first + 2);
        }
        return this;
    }

    /// <summary>
    /// Call this once and last: shades are multiplied into the light of the vertices, so a second
    /// call would darken them again.
    /// </summary>
    public Mesh Build(Joints joints, float height)
    {
        float width = 0;
        CastShades();
        foreach (MeshVertex vertex in _vertices)
            if ((Part)vertex.Part is not (Part.LeftWing or Part.RightWing or Part.Tail or Part.Aloft or Part.Wheel))
                width = Math.Max(width, new Vector2(vertex.Position.X, vertex.Position.Z).Length() * 2);
        return new([.. _vertices], [.. _silhouette, .. _details], _silhouette.Count, joints)
        {
            Height = height, Width = width, Patches = [.. _patches],
        };
    }

    private void CastShades()
    {
        if (_shades.Count == 0) return;
        foreach (ref MeshVertex vertex in CollectionsMarshal.AsSpan(_vertices))
        {
            if ((Paint)vertex.Paint is Paint.Dark or Paint.White or Paint.Iris) continue;
            float open = 1;
            foreach ((Vector3 middle, float radius) in _shades)
            {
                Vector3 way = middle - vertex.Position;
                float distance = way.Length();
                // Corners on or inside the ball, such as those of its own surface, take no shade
                // from it.
                if (distance < radius * 1.02f) continue;
                // Only what is turned toward the ball darkens, less with the square of the
                // distance: a corner that faces a ball of radius 1 from 2 away loses 0.62 / 4 =
                // 0.155.
                open -= 0.62f * Math.Max(0, Vector3.Dot(vertex.Normal, way) / distance) * radius * radius / (distance * distance);
            }
            vertex.Light *= Math.Max(0.5f, open);
        }
    }

    /// <summary>
    /// A ring needs three corners to enclose anything. At detail 0.5 a count of 5 becomes 2.5, is
    /// rounded to the even 2 and raised to 3.
    /// </summary>
    private int Finer(int count) => Math.Max(3, (int)MathF.Round(count * detail));

    /// <summary>
    /// The normal gets length 1 before `_facing` is added, so the length of `_facing` is its
    /// weight: 0 changes nothing, 1 counts as much as the normal. `outward` runs from 0 at the foot
    /// to 1 at the tip.
    /// </summary>
    private void Add(Vector3 position, Vector3 normal, float outward = 0) => _vertices.Add(new MeshVertex
    {
        Position = position,
        Normal = Vector3.Normalize(Vector3.Normalize(normal) + _facing),
        Paint = (float)_paint,
        Part = (float)_part,
        Swing = _swing(position),
        Light = float.Lerp(_light, _endLight, outward),
        Tone = float.Lerp(_tone, _endTone, outward),
    });

    /// <summary>
    /// Expects rows + 1 rings of around + 1 corners, added in order from `first`: with 10 around,
    /// corner 11 lies below corner 0. At a pole a ring shrinks to one place, so the triangle
    /// without area is left out of each square.
    /// </summary>
    private void Join(int first, int rows, int around, bool hasPoles)
    {
        for (int row = 0; row < rows; row++)
        for (int side = 0; side < around; side++)
        {
            int here = first + row * (around + 1) + side, below = here + around + 1;
            if (!hasPoles || row > 0) Triangle(here, here + 1, below + 1);
            if (!hasPoles || row < rows - 1) Triangle(here, below + 1, below);
        }
    }

    /// <summary>Turns the triangle so that its front is where its normals point.</summary>
    private void Triangle(int a, int b, int c)
    {
        (MeshVertex first, MeshVertex second, MeshVertex third) = (_vertices[a], _vertices[b], _vertices[c]);
        // Callers need not mind the order of corners: if the cross product points along the
        // normals, two corners are swapped, so that it points against them. The corners must have
        // been added before, as they are read here.
        Vector3 front = Vector3.Cross(second.Position - first.Position, third.Position - first.Position);
        bool isTurned = Vector3.Dot(front, first.Normal + second.Normal + third.Normal) > 0;
        (_isDetail ? _details : _silhouette).AddRange(isTurned ? [(ushort)a, (ushort)c, (ushort)b] : [(ushort)a, (ushort)b, (ushort)c]);
    }
}
