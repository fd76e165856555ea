using System.Numerics;

namespace ROzuredura.Engine.Models;

internal sealed partial class DragonSculptor
{
    private void AddHead()
    {
        _mesh.Use(Paint.Body, Part.Head).Ellipsoid(OnHead(0, 0.01f, -0.02f), At(0.365f, 0.325f, 0.335f) * _headScale, 13);
        AddMuzzle();
        _face.AddEyes();
        _face.AddCheeks();
        if (!_look.IsArmoured) return;
        Quaternion brow = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -0.68f);
        _mesh.Use(Paint.Metal, Part.Head).Ellipsoid(OnHead(0, 0.212f, 0.238f), At(0.10f, 0.10f, 0.045f) * _headScale, 8, brow);
        _mesh.Detail(Paint.Accent, Part.Head, null, 1.25f).Ellipsoid(OnHead(0, 0.232f, 0.266f), At(0.052f, 0.060f, 0.032f) * _headScale, 8, brow);
    }

    private void AddMuzzle()
    {
        (float width, float height, float length) = _look.Muzzle switch
        {
            DragonMuzzle.Long => (0.185f, 0.125f, 0.26f),
            DragonMuzzle.Beak => (0.15f, 0.13f, 0.20f),
            DragonMuzzle.Snub => (0.235f, 0.14f, 0.125f),
            _ => (0.215f, 0.135f, 0.175f),
        };
        float front = 0.085f + length;
        Paint paint = _look.Muzzle == DragonMuzzle.Beak ? Paint.Bone : Paint.Body;
        _mesh.Use(paint, Part.Head).Ellipsoid(OnHead(0, -0.065f, front), At(width, height, length) * _headScale, 9);
        _mesh.Patch(OnHead(0, -0.15f, front), At(width * 1.1f, height * 0.62f, length * 1.3f) * _headScale);
        if (_look.Muzzle == DragonMuzzle.Beak)
            _mesh.Use(Paint.Bone, Part.Head)
                .Cone(OnHead(0, -0.05f, front + length * 0.7f), OnHead(0, -0.17f, front + length * 1.2f), 0.075f * _headScale, 6);
        foreach (float side in Sides)
            _mesh.Detail(Paint.Dark, Part.Head)
                .Ellipsoid(OnHead(side * width * 0.4f, -0.018f, front + length * 0.86f), At(0.022f, 0.016f, 0.02f) * _headScale, 5);
    }

    private void AddHorns()
    {
        float length = _look.HornLength;
        _mesh.Use(Paint.Bone, Part.Head);
        foreach (float side in Sides)
        {
            switch (_look.Horns)
            {
                case DragonHorns.Nubs:
                    Horn([At(0.17f, 0.25f, -0.12f), At(0.235f, 0.41f, -0.18f), At(0.24f, 0.53f, -0.15f)], [0.07f, 0.05f, 0.004f]);
                    break;
                case DragonHorns.Curved:
                    Horn(
                        [At(0.19f, 0.23f, -0.12f), At(0.34f, 0.38f, -0.20f), At(0.44f, 0.56f, -0.14f), At(0.40f, 0.73f, -0.04f)],
                        [0.085f, 0.075f, 0.05f, 0.004f]);
                    break;
                case DragonHorns.Swept:
                    Horn(
                        [At(0.15f, 0.23f, -0.18f), At(0.21f, 0.37f, -0.38f), At(0.24f, 0.44f, -0.58f), At(0.22f, 0.54f, -0.78f)],
                        [0.075f, 0.065f, 0.045f, 0.004f]);
                    break;
                case DragonHorns.Ram:
                    Horn(
                        [
                            At(0.20f, 0.23f, -0.12f), At(0.38f, 0.36f, -0.22f), At(0.55f, 0.24f, -0.28f),
                            At(0.56f, 0.02f, -0.16f), At(0.44f, -0.03f, -0.02f),
                        ],
                        [0.10f, 0.10f, 0.085f, 0.06f, 0.004f]);
                    break;
                case DragonHorns.Antlers:
                    Horn(
                        [At(0.14f, 0.27f, -0.12f), At(0.27f, 0.46f, -0.20f), At(0.36f, 0.66f, -0.18f), At(0.34f, 0.84f, -0.12f)],
                        [0.055f, 0.045f, 0.035f, 0.004f]);
                    Horn([At(0.27f, 0.45f, -0.20f), At(0.43f, 0.52f, -0.15f), At(0.52f, 0.64f, -0.11f)], [0.038f, 0.03f, 0.004f]);
                    Horn([At(0.33f, 0.60f, -0.19f), At(0.23f, 0.72f, -0.22f), At(0.21f, 0.82f, -0.21f)], [0.032f, 0.025f, 0.004f]);
                    break;
                case DragonHorns.Crown:
                    Horn([At(0.10f, 0.29f, 0.02f), At(0.12f, 0.42f, 0.02f), At(0.12f, 0.52f, 0.05f)], [0.05f, 0.035f, 0.004f]);
                    Horn([At(0.21f, 0.23f, -0.10f), At(0.31f, 0.41f, -0.14f), At(0.37f, 0.62f, -0.08f)], [0.07f, 0.055f, 0.004f]);
                    Horn([At(0.25f, 0.13f, -0.22f), At(0.43f, 0.28f, -0.34f), At(0.55f, 0.46f, -0.34f)], [0.065f, 0.05f, 0.004f]);
                    break;
            }

            void Horn(Vector3[] path, float[] radii)
            {
                Vector3 root = path[0];
                for (int i = 0; i < path.Length; i++)
                {
                    Vector3 grown = root + (path[i] - root) * length;
                    path[i] = OnHead(grown.X * side, grown.Y, grown.Z);
                    radii[i] *= _headScale;
                }
                _mesh.Tube(path, radii, 6);
            }
        }
        if (_look.Horns == DragonHorns.Single)
            _mesh.Tube(
                [OnHead(0, 0.28f, 0.10f), OnHead(0, 0.28f + 0.22f * length, 0.19f), OnHead(0, 0.28f + 0.46f * length, 0.23f)],
                [0.075f * _headScale, 0.05f * _headScale, 0.004f],
                7);
    }

    private void AddEars()
    {
        foreach (float side in Sides)
        {
            Vector3 On(float x, float y, float z) => OnHead(side * x, y, z);
            switch (_look.Ears)
            {
                case DragonEars.Fins:
                    _mesh.Use(Paint.Accent, Part.Head)
                        .Tube(
                            [On(0.32f, 0.05f, -0.14f), On(0.46f, 0.11f, -0.24f), On(0.60f, 0.21f, -0.32f)],
                            [0.075f * _headScale, 0.07f * _headScale, 0.004f],
                            5);
                    break;
                case DragonEars.Long:
                    _mesh.Use(Paint.Body, Part.Head)
                        .Blade(On(0.27f, 0.20f, -0.10f), On(0.66f, -0.05f, -0.20f), 0.11f * _headScale, Vector3.UnitZ, side * -0.10f, 8);
                    _mesh.Detail(Paint.Belly, Part.Head)
                        .Blade(On(0.33f, 0.19f, -0.06f), On(0.62f, -0.02f, -0.17f), 0.07f * _headScale, Vector3.UnitZ, side * -0.10f);
                    break;
                case DragonEars.Tufts:
                    for (int i = 0; i < 3; i++)
                        _mesh.Use(i == 1 ? Paint.Belly : Paint.Accent, Part.Head)
                            .Blade(
                                On(0.30f, 0.02f - i * 0.05f, -0.06f), On(0.56f - i * 0.05f, 0.16f - i * 0.17f, -0.18f),
                                0.055f * _headScale, Vector3.UnitY);
                    break;
                case DragonEars.Leaves:
                    _mesh.Use(Paint.Accent, Part.Head)
                        .Blade(
                            On(0.28f, 0.13f, -0.12f), On(0.64f, 0.34f, -0.20f), 0.11f * _headScale,
                            Vector3.Normalize(new(side * -0.4f, 1, 0)), 0.03f);
                    break;
            }
        }
    }

    private void AddCrest()
    {
        switch (_look.Crest)
        {
            case DragonCrest.Spikes:
                _mesh.Use(Paint.Accent, Part.Head)
                    .Cone(OnHead(0, 0.29f, -0.04f), OnHead(0, 0.49f, -0.16f), 0.065f * _headScale, 5)
                    .Cone(OnHead(0, 0.23f, -0.22f), OnHead(0, 0.41f, -0.38f), 0.06f * _headScale, 5);
                AddBackSpikes();
                break;
            case DragonCrest.Sail:
                _mesh.Use(Paint.Accent, Part.Head)
                    .Blade(OnHead(0, 0.18f, 0.14f), OnHead(0, 0.40f, -0.58f), 0.20f * _headScale, Vector3.Normalize(new(0, 1, 0.3f)), 0, 8);
                _mesh.Use(Paint.Accent)
                    .Blade(
                        _body.Spine[0].Place, _body.Spine[2].Place + _body.Spine[2].Outward, 0.17f,
                        Vector3.Normalize(_body.Spine[1].Outward), 0, 8);
                break;
            case DragonCrest.Mane:
                for (int i = 0; i < 7; i++)
                {
                    (float sin, float cos) = MathF.SinCos(-0.35f + i * (MathF.PI + 0.7f) / 6);
                    _mesh.Use(i % 2 == 0 ? Paint.Accent : Paint.Belly, Part.Head)
                        .Blade(
                            OnHead(cos * 0.24f, sin * 0.22f, -0.20f), OnHead(cos * 0.50f, 0.02f + sin * 0.48f, -0.36f),
                            0.11f * _headScale, Vector3.Normalize(new(-sin, cos, 0)), 0.02f);
                }
                break;
            case DragonCrest.Plates:
                for (int i = 0; i < 3; i++)
                    _mesh.Use(Paint.Accent, Part.Head)
                        .Blade(
                            OnHead(0, 0.26f - i * 0.09f, 0.02f - i * 0.15f),
                            OnHead(0, 0.50f - i * 0.07f, -0.10f - i * 0.20f), 0.10f * _headScale,
                            Vector3.Normalize(new(0, 0.5f, -1)));
                foreach ((Vector3 place, Vector3 outward) in _body.Spine)
                    _mesh.Use(Paint.Accent).Blade(place, place + outward * 1.25f, 0.10f, Vector3.Normalize(new(0, -outward.Z, outward.Y)));
                break;
            case DragonCrest.Sprout:
                _mesh.Use(Paint.Body, Part.Head).Tube([OnHead(0, 0.28f, 0), OnHead(0, 0.42f, 0.01f)], [0.025f * _headScale, 0.018f * _headScale], 5);
                foreach (float side in Sides)
                    _mesh.Use(Paint.Accent, Part.Head)
                        .Blade(OnHead(0, 0.41f, 0.01f), OnHead(side * 0.27f, 0.55f, -0.02f), 0.09f * _headScale, Vector3.UnitZ, side * 0.05f);
                break;
            case DragonCrest.Flame:
                ReadOnlySpan<Vector3> tips = [new(0, 0.66f, -0.20f), new(0.12f, 0.54f, -0.14f), new(-0.13f, 0.57f, -0.16f), new(0, 0.46f, -0.48f)];
                for (int i = 0; i < tips.Length; i++)
                    _mesh.Use(i == 0 ? Paint.Belly : Paint.Accent, Part.Head, null, 1.15f)
                        .Tube(
                            [
                                OnHead(tips[i].X * 0.4f, 0.22f, -0.08f - i * 0.03f),
                                OnHead(tips[i].X * 1.1f, 0.38f, -0.12f - i * 0.05f),
                                OnHead(tips[i].X, tips[i].Y, tips[i].Z),
                            ],
                            [0.09f * _headScale, 0.10f * _headScale, 0.004f],
                            6);
                AddBackSpikes();
                break;
        }
    }

    private void AddBackSpikes()
    {
        for (int i = 0; i < 2; i++)
            _mesh.Use(Paint.Accent).Cone(_body.Spine[i].Place, _body.Spine[i].Place + _body.Spine[i].Outward, 0.065f - i * 0.01f, 5);
    }
}
