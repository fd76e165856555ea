/*
 * Draws a dragon's tail end and wings into the mesh builder that the whole class shares. The look
 * picks the shapes, while age sets the size of the tail end and how many pieces some wings have.
 * Wing shapes are written in fractions of the wingspan from the shoulder; OnWing mirrors them and
 * turns them into body space. AddWings builds each wing under its own part before BendAroundHead
 * works on that part, a step that a ball-shaped body skips.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Tails and wings. Both sway, their ends later than their roots.</summary>
internal sealed partial class DragonSculptor
{
    /// <summary>
    /// Nothing within 0.13 of the middle plane swings, so the wing's root stays on the body; beyond
    /// that the swing grows with distance, to 0.50 at X = 0.63 or -0.63.
    /// </summary>
    private static float WingSwing(Vector3 at) => Math.Max(0, MathF.Abs(at.X) - 0.13f);

    /// <summary>What the tail ends in grows with its bearer.</summary>
    private void AddTailEnd()
    {
        // The backbone starts at the tail tip, so ring 0 is the tail's end. Along points towards
        // the body there, which is why it is negated for the way onward, and why end lies 0.03
        // inside the tail and leaves no gap.
        Backbone.Ring last = _back.Rings[0];
        // Size goes from 0.42 at age 0 to 1.16 at age 1. One swing value serves the whole end, so
        // it moves with the last ring instead of tearing away from it.
        float size = 0.42f + 0.74f * _age, swing = last.Swing;
        Vector3 end = last.Place + last.Along * 0.03f;
        // If onward is straight up, its cross product with up is zero and could not be normalised;
        // the small X still gives aside a direction.
        Vector3 onward = Vector3.Normalize(-last.Along + new Vector3(0, 0.55f, 0)), aside = Vector3.Normalize(Vector3.Cross(onward, Vector3.UnitY) + new Vector3(1e-3f, 0, 0));
        Vector3 over = Vector3.Cross(aside, onward);
        MeshBuilder tip = _mesh.Use(Paint.Accent, Part.Tail, _ => swing).Tone(0, 0.55f).Fade(0.8f, 1.12f);
        switch (_look.Tail)
        {
            case DragonTail.Spade:
                tip.Blade(On(0, -0.02f, 0), On(0, 0.34f, 0), 0.14f * size, aside, 0, 7);
                break;
            case DragonTail.Club:
                tip.Ellipsoid(On(0, 0.10f, 0), new Vector3(0.135f * size), 9);
                foreach (float side in Sides)
                    _mesh.Use(Paint.Bone, Part.Tail, _ => swing).Fade(0.7f, 1.1f).Cone(On(side * 0.08f, 0.12f, 0), On(side * 0.27f, 0.22f, 0), 0.05f * size, 5);
                // These cones name no paint: they take the bone that the loop's last Use has set,
                // so they must follow it.
                _mesh.Cone(On(0, 0.20f, 0), On(0, 0.38f, 0), 0.05f * size, 5).Cone(On(0, 0.12f, 0.08f), On(0, 0.20f, 0.27f), 0.05f * size, 5);
                break;
            case DragonTail.Flame:
                tip.Fade(1.05f, 1.25f).Tube([end, On(0, 0.15f, -0.03f), On(0, 0.33f, 0.03f), On(0, 0.52f, -0.03f)], [0.05f * size, 0.135f * size, 0.085f * size, 0.004f], 7);
                foreach (float side in Sides)
                    tip.Tube([end, On(side * 0.12f, 0.14f, 0), On(side * 0.17f, 0.32f, 0)], [0.04f * size, 0.075f * size, 0.004f], 6);
                _mesh.Use(Paint.Belly, Part.Tail, _ => swing, 1.25f)
                    .Tube([On(0, 0.03f, 0.05f), On(0.02f, 0.16f, 0.09f), On(0, 0.34f, 0.07f)], [0.03f * size, 0.075f * size, 0.004f], 6);
                break;
            case DragonTail.Fin:
                foreach (float side in Sides) tip.Blade(On(0, -0.02f, 0), On(side * 0.26f, 0.33f, 0), 0.125f * size, Vector3.Normalize(aside - onward * side), 0.02f, 7);
                break;
            case DragonTail.Leaf:
                tip.Blade(On(0, -0.02f, 0), On(0, 0.44f, 0), 0.17f * size, aside, 0.04f, 8);
                break;
            case DragonTail.Tuft:
                for (int i = -1; i <= 1; i++)
                    tip.Tube([end, On(i * 0.10f, 0.13f, -0.03f), On(i * 0.17f, 0.33f - MathF.Abs(i) * 0.05f, 0)], [0.05f * size, 0.09f * size, 0.004f], 6);
                break;
            default:
                tip.Cone(end, On(0, 0.17f, 0), 0.045f * size, 5);
                break;
        }

        // Measures from end along aside, onward and over, in units of size. Radii do not pass
        // through here, so callers multiply them by size themselves.
        Vector3 On(float x, float y, float z) => end + (aside * x + onward * y + over * z) * size;
    }

    private void AddWings()
    {
        foreach (float side in Sides)
        {
            Part part = side < 0 ? Part.LeftWing : Part.RightWing;
            switch (_look.Wings)
            {
                case DragonWings.Bat: AddBatWing(side, part); break;
                case DragonWings.Feathers: AddFeatheredWing(side, part); break;
                case DragonWings.Leaves: AddLeafWing(side, part); break;
                case DragonWings.Fins: AddFinWing(side, part); break;
                case DragonWings.Double: AddPetalWing(side, part); break;
            }
            if (!IsBall) BendAroundHead(side, part);
        }
    }

    /// <summary>The head of a hatchling hangs over its shoulders: the wings it holds up while it stands must go around the back of it, even when it yawns.</summary>
    private void BendAroundHead(float side, Part part)
    {
        // Each vertex is tested where it would be with the wing raised by 0.5 radians about the
        // shoulder; the sign of side makes both wings go up.
        var raised = Matrix3x2.CreateRotation(side * 0.5f, new(side * _body.Shoulder.X, _body.Shoulder.Y));
        var head = new Vector2(_body.Head.X, _body.Head.Y);
        Vector3 radius = HeadRadius * _headScale;
        float yawn = 0.24f * (1 - _age) * (head.Y - _body.Back[DragonAnatomy.NeckJoint].Y);
        _mesh.BendBack(part, at =>
        {
            Vector2 place = (Vector2.Transform(at, raised) - head) / new Vector2(radius.X, radius.Y);
            // Place is measured in head radii, so this is half the head's thickness there: all of
            // radius.Z in the middle, 0.8 of it at length 0.6. Past length 1 the root would be of
            // a negative number, hence the clamp to 0.
            float depth = radius.Z * MathF.Sqrt(Math.Max(0, 1 - place.LengthSquared()));
            // How far the head's back lies behind the shoulder, and never less than 0.
            return Math.Max(0, _body.Shoulder.Z - _body.Head.Z + depth + yawn);
        });
    }

    /// <summary>Feathers and leaves lie aslant, so that they are broad to an eye before them and to one above.</summary>
    private const float Twist = -0.62f;

    private Vector3 OnWing(float side, float x, float y, float z) =>
        new(side * (_body.Shoulder.X + x * _look.Wingspan), _body.Shoulder.Y + y * _look.Wingspan, _body.Shoulder.Z + z * _look.Wingspan);

    /// <summary>
    /// Takes the path in wing units, not yet through OnWing, and needs four points to match the
    /// four radii.
    /// </summary>
    private void AddWingArm(float side, Part part, ReadOnlySpan<Vector3> path)
    {
        float span = _look.Wingspan;
        Vector3[] arm = [.. path.ToArray().Select(at => OnWing(side, at.X, at.Y, at.Z))];
        _mesh.Use(Paint.Body, part, WingSwing).Fade(0.95f, 0.85f).Tube(arm, [0.070f * span, 0.056f * span, 0.042f * span, 0.008f], 6);
    }

    /// <summary>A hand with four long fingers and skin between them.</summary>
    private void AddBatWing(float side, Part part)
    {
        Vector3 On(float x, float y, float z) => OnWing(side, x, y, z);
        // The wrist is also the third point of the arm path below, there in wing units; the two
        // must change together or the fingers leave the arm.
        Vector3 wrist = On(0.50f, 0.58f, -0.06f), root = On(0, 0.02f, 0);
        ReadOnlySpan<Vector3> tips = [On(1.18f, 0.68f, -0.30f), On(1.10f, 0.16f, -0.50f), On(0.76f, -0.14f, -0.56f), On(0.36f, -0.20f, -0.42f)];
        AddWingArm(side, part, [new(0, 0, 0), new(0.26f, 0.20f, -0.02f), new(0.50f, 0.58f, -0.06f), new(0.54f, 0.74f, -0.03f)]);
        // Four fingers carry four sails: the first three reach to the next finger, the last to a
        // line at the body that runs down from the root.
        for (int i = 0; i < tips.Length; i++)
        {
            (Vector3, Vector3) next = i < tips.Length - 1 ? (wrist, tips[i + 1]) : (root, On(0.02f, -0.16f, -0.22f));
            _mesh.Use(Paint.Accent, part, WingSwing).Tone(0.30f, 0).Fade(1.08f, 0.84f).Sail((wrist, tips[i]), next, 0.22f, 0.05f * _look.Wingspan);
            // Subtracting On(0, 0, 0) takes the shoulder out again and leaves a mirrored, scaled
            // offset that bows the finger.
            _mesh.Use(Paint.Body, part, WingSwing).Tube(
                [wrist, Vector3.Lerp(wrist, tips[i], 0.5f) + On(0.02f, 0.03f, 0.01f) - On(0, 0, 0), tips[i]],
                [0.036f * _look.Wingspan, 0.026f * _look.Wingspan, 0.004f], 5);
        }
        _mesh.Use(Paint.Bone, part, WingSwing).Fade(0.7f, 1.1f).Cone(wrist, On(0.56f, 0.78f, 0.02f), 0.036f * _look.Wingspan, 5);
    }

    /// <summary>Long feathers from the arm, shorter ones over their roots.</summary>
    private void AddFeatheredWing(float side, Part part)
    {
        ReadOnlySpan<Vector3> arm = [new(0, 0, 0), new(0.30f, 0.22f, -0.03f), new(0.66f, 0.36f, -0.08f), new(0.92f, 0.30f, -0.14f)];
        AddWingArm(side, part, arm);
        int count = _age < 0.3f || _mesh.IsCoarse ? 5 : 7;
        for (int layer = 0; layer < (_mesh.IsCoarse ? 1 : 2); layer++)
        for (int i = 0; i < count - layer * 2; i++)
        {
            // While t runs from 0 at the arm's end to 1 at the shoulder, feathers turn from 0.30
            // radians, slightly up, to -1.95, down and inwards, and lose 40 percent of their
            // length. The smallest row has 3 feathers, so the divisor is at least 2.
            float t = i / (count - 1f - layer * 2), angle = float.Lerp(0.30f, -1.95f, MathF.Pow(t, 0.8f)), length = (layer == 0 ? 0.62f : 0.32f) * (1 - 0.40f * t);
            // Feet go from arm[3] through arm[1] at t = 0.5 to arm[0]; t = 0.25 is halfway between
            // arm[3] and arm[1].
            Vector3 foot = t < 0.5f ? Vector3.Lerp(arm[3], arm[1], t * 2) : Vector3.Lerp(arm[1], arm[0], t * 2 - 1);
            (float sin, float cos) = MathF.SinCos(angle);
            Vector3 tip = foot + new Vector3(cos, sin, -0.26f - 0.42f * t) * length;
            float lift = layer * 0.045f;
            // Long feathers are broader when there are fewer, about 0.123 of the span with 7 and
            // 0.178 with 5, so that they still fill the wing.
            _mesh.Use(layer == 0 ? Paint.Accent : Paint.Belly, part, WingSwing)
                .Tone(layer == 0 ? 0.75f : 0, 0).Fade(layer == 0 ? 0.92f : 0.90f, layer == 0 ? 0.98f + i % 2 * 0.12f : 1.08f)
                .Blade(
                    OnWing(side, foot.X, foot.Y, foot.Z + lift), OnWing(side, tip.X, tip.Y, tip.Z + lift), (layer == 0 ? 0.80f / (count - 0.5f) : 0.090f) * _look.Wingspan,
                    Vector3.Normalize(new(-sin * side, cos, Twist)), 0.02f);
        }
    }

    private void AddLeafWing(float side, Part part)
    {
        Vector3 On(float x, float y, float z) => OnWing(side, x, y, z);
        ReadOnlySpan<(Vector3 Tip, float Width)> leaves = [(new(0.90f, 0.66f, -0.20f), 0.25f), (new(0.90f, 0.10f, -0.38f), 0.20f), (new(0.54f, -0.22f, -0.40f), 0.15f)];
        int count = _age < 0.3f ? 1 : _age < 0.6f ? 2 : 3;
        for (int i = 0; i < count; i++)
        {
            (Vector3 at, float width) = leaves[i];
            // Wide is the leaf's direction turned a quarter in the XY plane, then tilted by Twist.
            Vector3 foot = On(0, -i * 0.03f, -i * 0.03f), tip = On(at.X, at.Y, at.Z), wide = Vector3.Normalize(new(-at.Y * side, at.X, Twist));
            _mesh.Use(Paint.Accent, part, WingSwing).Tone(0, 0.25f + i * 0.18f).Fade(0.78f, 1.1f).Blade(foot, tip, width * _look.Wingspan, wide, side * 0.05f, 9);
            _mesh.Detail(Paint.Belly, part, WingSwing).Fade(0.9f, 1).Tube(
                [foot, Vector3.Lerp(foot, tip, 0.5f) + new Vector3(0, 0, 0.058f * _look.Wingspan), tip], [0.024f, 0.018f, 0.003f], 5);
        }
    }

    private void AddFinWing(float side, Part part)
    {
        Vector3 On(float x, float y, float z) => OnWing(side, x, y, z);
        ReadOnlySpan<Vector3> tips = [On(0.52f, 0.80f, -0.08f), On(0.92f, 0.58f, -0.24f), On(1.02f, 0.16f, -0.42f), On(0.78f, -0.18f, -0.48f), On(0.32f, -0.26f, -0.34f)];
        Vector3 root = On(0, 0, 0);
        for (int i = 0; i < tips.Length; i++)
        {
            // A skin needs two rays, so the first pass draws none: five rays, four skins.
            if (i > 0) _mesh.Use(Paint.Accent, part, WingSwing).Tone(0, 0.85f).Fade(0.88f, 1.10f).Sail((root, tips[i - 1]), (root, tips[i]), 0.13f, 0.03f);
            _mesh.Use(Paint.Body, part, WingSwing).Tube(
                [root, Vector3.Lerp(root, tips[i], 0.5f), root + (tips[i] - root) * 1.06f], [0.046f * _look.Wingspan, 0.030f * _look.Wingspan, 0.005f], 5);
        }
    }

    /// <summary>Two long wings like those of a dragonfly.</summary>
    private void AddPetalWing(float side, Part part)
    {
        Vector3 On(float x, float y, float z) => OnWing(side, x, y, z);
        ReadOnlySpan<Vector3> tips = [new(0.98f, 0.72f, -0.18f), new(1.00f, 0.14f, -0.36f), new(0.60f, -0.20f, -0.38f)];
        int count = _age < 0.3f ? 1 : _age < 0.8f ? 2 : 3;
        for (int i = 0; i < count; i++)
        {
            Vector3 tip = tips[i], wide = Vector3.Normalize(new(-tip.Y * side, tip.X, Twist)), foot = On(0, -i * 0.04f, -i * 0.04f);
            Vector3 end = On(tip.X, tip.Y, tip.Z);
            _mesh.Use(Paint.Accent, part, WingSwing).Tone(0.1f, 0.9f).Fade(0.85f, 1.12f).Tube(
                [foot, Vector3.Lerp(foot, end, 0.3f), Vector3.Lerp(foot, end, 0.62f), Vector3.Lerp(foot, end, 0.86f), end],
                [0.03f, 0.09f * _look.Wingspan, 0.155f * _look.Wingspan, 0.125f * _look.Wingspan, 0.006f], 8, 0.12f, wide);
        }
    }
}
