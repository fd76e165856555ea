using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Tails and wings. Both sway, their ends later than their roots.</summary>
internal sealed partial class DragonSculptor
{
    private float TailSwing(Vector3 at) => Math.Max(0, _body.TailRoot.Z - at.Z - 0.04f);

    private static float WingSwing(Vector3 at) => Math.Max(0, MathF.Abs(at.X) - 0.13f);

    private void AddTail()
    {
        Vector3[] path = [.. _body.TailPath.Select(at => _body.TailRoot + at)];
        _mesh.Use(Paint.Body, Part.Tail, TailSwing).Tube(path, [0.19f * _girth, 0.15f, 0.105f, 0.065f, 0.03f]);
        Vector3 end = path[^1] - new Vector3(0, 0.03f, 0);
        MeshBuilder tip = _mesh.Use(Paint.Accent, Part.Tail, TailSwing);
        switch (_look.Tail)
        {
            case DragonTail.Spade:
                tip.Tube([end, On(0, 0.11f, -0.06f), On(0, 0.29f, -0.05f)], [0.02f, 0.105f, 0.004f], 5);
                break;
            case DragonTail.Club:
                tip.Ellipsoid(On(0, 0.11f, -0.03f), At(0.14f, 0.14f, 0.14f), 8);
                foreach (float side in Sides)
                    _mesh.Use(Paint.Bone, Part.Tail, TailSwing).Cone(On(side * 0.08f, 0.13f, -0.03f), On(side * 0.26f, 0.23f, -0.05f), 0.05f, 5);
                _mesh.Cone(On(0, 0.21f, -0.04f), On(0, 0.39f, -0.07f), 0.05f, 5);
                break;
            case DragonTail.Flame:
                tip.Tube([end, On(0, 0.15f, -0.07f), On(0, 0.33f, -0.02f), On(0, 0.49f, -0.09f)], [0.05f, 0.135f, 0.08f, 0.004f], 7);
                _mesh.Use(Paint.Belly, Part.Tail, TailSwing, 1.2f)
                    .Tube([On(0, 0.03f, 0.03f), On(0.02f, 0.16f, 0.04f), On(0, 0.33f, 0.02f)], [0.03f, 0.075f, 0.004f], 6);
                break;
            case DragonTail.Fin:
                foreach (float side in Sides) tip.Blade(end, On(side * 0.30f, 0.29f, -0.17f), 0.11f, Vector3.Normalize(new(side, -1, 0)), 0.02f);
                break;
            case DragonTail.Leaf:
                tip.Blade(end, On(0, 0.41f, -0.13f), 0.16f, Vector3.UnitX, 0.04f, 8);
                break;
            case DragonTail.Tuft:
                for (int i = -1; i <= 1; i++)
                    tip.Tube([end, On(i * 0.10f, 0.13f, -0.07f), On(i * 0.17f, 0.31f - MathF.Abs(i) * 0.05f, -0.09f)], [0.05f, 0.085f, 0.004f], 6);
                break;
            default:
                tip.Cone(end, On(0, 0.17f, -0.04f), 0.045f, 5);
                break;
        }

        Vector3 On(float x, float y, float z) => end + new Vector3(x, y, z);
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
                case DragonWings.Double: AddDoubleWing(side, part); break;
            }
        }
    }

    private Vector3 OnWing(float side, float x, float y, float z) =>
        new(side * (_body.Shoulder.X + x * _look.Wingspan), _body.Shoulder.Y + y * _look.Wingspan, _body.Shoulder.Z + z * _look.Wingspan);

    private void AddWingArm(float side, Part part, Paint paint = Paint.Body)
    {
        float span = _look.Wingspan;
        _mesh.Use(paint, part, WingSwing).Tube(
            [OnWing(side, 0, 0, 0), OnWing(side, 0.30f, 0.28f, -0.05f), OnWing(side, 0.62f, 0.34f, -0.12f), OnWing(side, 0.98f, 0.16f, -0.22f)],
            [0.065f * span, 0.05f * span, 0.036f * span, 0.006f], 6);
    }

    private void AddBatWing(float side, Part part)
    {
        Vector3 On(float x, float y, float z) => OnWing(side, x, y, z);
        AddWingArm(side, part);
        _mesh.Use(Paint.Bone, part, WingSwing).Cone(On(0.31f, 0.29f, -0.04f), On(0.36f, 0.46f, 0), 0.035f, 5);
        _mesh.Use(Paint.Accent, part, WingSwing).Membrane(
        [
            On(0.02f, 0, -0.02f), On(0.30f, 0.27f, -0.06f), On(0.62f, 0.33f, -0.13f), On(0.97f, 0.155f, -0.23f), On(0.80f, 0.07f, -0.26f),
            On(0.72f, -0.18f, -0.30f), On(0.55f, 0, -0.25f), On(0.40f, -0.29f, -0.28f), On(0.26f, -0.08f, -0.19f), On(0.07f, -0.24f, -0.15f),
        ]);
        _mesh.Detail(Paint.Belly, part, WingSwing)
            .Tube([On(0.31f, 0.26f, -0.07f), On(0.71f, -0.16f, -0.30f)], [0.022f, 0.006f], 4)
            .Tube([On(0.30f, 0.25f, -0.07f), On(0.395f, -0.27f, -0.28f)], [0.02f, 0.006f], 4);
    }

    private void AddFeatheredWing(float side, Part part)
    {
        AddWingArm(side, part);
        for (int i = 0; i < 6; i++)
        {
            float t = i / 5f;
            Vector3 foot = Vector3.Lerp(OnWing(side, 0.10f, 0.08f, -0.03f), OnWing(side, 0.86f, 0.24f, -0.18f), t);
            Vector3 tip = Vector3.Lerp(
                OnWing(side, 0.16f, -0.30f, -0.16f), OnWing(side, 1.18f, 0.02f, -0.34f), t) - new Vector3(0, MathF.Sin(t * MathF.PI) * 0.14f, 0);
            _mesh.Use(i % 2 == 0 ? Paint.Accent : Paint.Belly, part, WingSwing)
                .Blade(foot, tip, 0.095f * _look.Wingspan, Vector3.Normalize(new(side, 0.5f, 0)), 0.02f);
        }
    }

    private void AddLeafWing(float side, Part part)
    {
        Vector3 On(float x, float y, float z) => OnWing(side, x, y, z);
        Vector3 wide = Vector3.Normalize(new(side * -0.5f, 1, 0));
        _mesh.Use(Paint.Accent, part, WingSwing).Blade(On(0, 0, 0), On(0.95f, 0.42f, -0.20f), 0.22f * _look.Wingspan, wide, side * 0.05f, 9);
        _mesh.Use(Paint.Belly, part, WingSwing)
            .Blade(On(0.02f, -0.03f, -0.03f), On(0.72f, -0.14f, -0.20f), 0.16f * _look.Wingspan, wide, side * 0.04f, 8);
        _mesh.Detail(Paint.Body, part, WingSwing)
            .Tube([On(0, 0, 0.01f), On(0.45f, 0.22f, -0.03f), On(0.90f, 0.40f, -0.17f)], [0.03f, 0.02f, 0.004f], 5);
    }

    private void AddFinWing(float side, Part part)
    {
        Vector3 On(float x, float y, float z) => OnWing(side, x, y, z);
        _mesh.Use(Paint.Accent, part, WingSwing).Membrane(
        [
            On(0, 0, 0), On(0.42f, 0.46f, -0.08f), On(0.58f, 0.34f, -0.12f), On(0.80f, 0.30f, -0.18f), On(0.78f, 0.12f, -0.20f),
            On(0.86f, -0.06f, -0.26f), On(0.66f, -0.10f, -0.22f), On(0.54f, -0.28f, -0.24f), On(0.34f, -0.18f, -0.16f),
        ], 0.016f);
        foreach (Vector3 tip in (ReadOnlySpan<Vector3>)[new(0.44f, 0.50f, -0.08f), new(0.84f, 0.32f, -0.18f), new(0.90f, -0.07f, -0.26f), new(0.56f, -0.31f, -0.24f)])
            _mesh.Use(Paint.Body, part, WingSwing)
                .Tube([On(0, 0, 0), On(tip.X * 0.5f, tip.Y * 0.5f, tip.Z * 0.4f), On(tip.X, tip.Y, tip.Z)], [0.05f, 0.034f, 0.006f], 5);
    }

    private void AddDoubleWing(float side, Part part)
    {
        Vector3 On(float x, float y, float z) => OnWing(side, x, y, z);
        Vector3 wide = Vector3.Normalize(new(side * -0.6f, 1, 0));
        _mesh.Use(Paint.Accent, part, WingSwing).Blade(On(0, 0, 0), On(1.02f, 0.50f, -0.14f), 0.14f * _look.Wingspan, wide, 0.01f, 8);
        _mesh.Use(Paint.Belly, part, WingSwing).Blade(On(0, -0.03f, -0.04f), On(0.86f, 0.06f, -0.24f), 0.13f * _look.Wingspan, wide, 0.01f, 8);
    }
}
