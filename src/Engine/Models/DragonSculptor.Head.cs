/*
 * Sculpts the head and what grows from it: skull, snout, mouth, brows, horns, ears and crest.
 * AddHead lays down the skull and calls AddMuzzle, which adds the mouth unless the mesh is coarse;
 * AddCrest picks a form and leaves the larger ones to AddRow, AddBackSail, AddMane and AddSprout.
 * AddRow and AddBackSail also go on down the back, along the rings of _back. Places pass through
 * OnHead and most thicknesses are multiplied by _headScale, so new shapes on the head need both.
 * Age drives much of the form, with thresholds at which parts appear.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

internal sealed partial class DragonSculptor
{
    private static readonly Vector3 HeadRadius = new(0.365f, 0.325f, 0.335f);

    /// <summary>Hatchlings look at the world with huge eyes, the old ones from under their brows.</summary>
    private float EyeSize => IsBall ? 1.06f : float.Lerp(1.20f, 0.94f, _age);

    private void AddHead()
    {
        _mesh.Use(Paint.Body, Part.Head).Ellipsoid(OnHead(0, 0.01f, -0.02f), HeadRadius * _headScale, 13);
        AddMuzzle();
        _face.AddEyes(EyeSize, pupil: float.Lerp(1.15f, 0.8f, _age));
        _face.AddCheeks();
        // Brows appear at the same age as the teeth in AddMuzzle.
        if (_age > 0.45f) foreach (float side in Sides) AddBrow(side);
    }

    private void AddBrow(float side)
    {
        // The weight grows from about 0.022, when brows first appear, to 0.032 at age 1, before
        // the head's scale.
        float weight = (0.014f + 0.018f * _age) * _headScale;
        // The middle point is the highest and the thickest, which gives the brow its arch. Side
        // mirrors only x.
        _mesh.Detail(Paint.Body, Part.Head).Fade(0.62f, 0.80f).Tube(
            [OnHead(side * 0.125f, 0.180f, 0.290f), OnHead(side * 0.215f, 0.222f, 0.238f), OnHead(side * 0.315f, 0.190f, 0.150f)],
            [weight * 0.6f, weight * 1.3f, weight * 0.3f], 6);
    }

    /// <summary>The snout grows with the years. Under it hangs the jaw, and between both lies the mouth.</summary>
    private void AddMuzzle()
    {
        (float width, float height, float length) = _look.Muzzle switch
        {
            DragonMuzzle.Long => (0.185f, 0.115f, 0.26f),
            DragonMuzzle.Beak => (0.15f, 0.12f, 0.20f),
            DragonMuzzle.Snub => (0.235f, 0.125f, 0.125f),
            _ => (0.215f, 0.120f, 0.175f),
        };
        (width, length) = (width * (1.02f - 0.10f * _age), length * (0.72f + 0.52f * _age));
        // This is the middle of the snout. As length is also its half-length, the back end stays
        // at 0.085, inside the skull, and growth goes only forward. A long muzzle has its middle
        // at about 0.27 at age 0 and 0.41 at age 1.
        float front = 0.085f + length;
        bool hasBeak = _look.Muzzle == DragonMuzzle.Beak;
        _mesh.Use(hasBeak ? Paint.Bone : Paint.Body, Part.Head).Ellipsoid(OnHead(0, -0.045f, front), At(width, height, length) * _headScale, 10);
        // The jaw is a little smaller than the snout and lies further back, so it stays under it.
        // It has its own part, apart from the head.
        _mesh.Use(hasBeak ? Paint.Bone : Paint.Belly, Part.Jaw).Fade(0.84f, 1).Ellipsoid(
            OnHead(0, -0.132f, front - 0.012f), At(width * 0.95f, 0.064f, length * 0.95f) * _headScale, 10);
        // The top of the mouth lies at -0.062 and that of the jaw at -0.068, so a thin layer of
        // mouth shows above the jaw. Both belong to Part.Jaw and must stay together.
        _mesh.Detail(Paint.Mouth, Part.Jaw).Ellipsoid(OnHead(0, -0.112f, front - 0.012f), At(width * 0.88f, 0.050f, length * 0.90f) * _headScale, 9);
        if (!_mesh.IsCoarse) AddMouth(width, length, front);
        if (hasBeak)
            _mesh.Use(Paint.Bone, Part.Head)
                .Cone(OnHead(0, -0.04f, front + length * 0.7f), OnHead(0, -0.16f, front + length * 1.2f), 0.075f * _headScale, 6);
        // The hook of the beak is added before this return because it shapes the outline; nostrils
        // and teeth are left out of a coarse mesh.
        if (_mesh.IsCoarse) return;
        foreach (float side in Sides)
        {
            _mesh.Detail(Paint.Dark, Part.Head)
                .Ellipsoid(OnHead(side * width * 0.4f, 0.0f, front + length * 0.86f), At(0.022f, 0.016f, 0.02f) * _headScale, 5);
            // The tooth starts at -0.095 and reaches down to -0.155 at age 1. A beak has none.
            if (_age > 0.45f && !hasBeak)
                _mesh.Detail(Paint.White, Part.Head).Cone(
                    OnHead(side * width * 0.66f, -0.095f, front + length * 0.62f), OnHead(side * width * 0.68f, -0.125f - 0.03f * _age, front + length * 0.66f),
                    0.017f * _headScale, 5);
        }
    }

    /// <summary>The line of the lips smiles a little. Behind it lie tongue and palate.</summary>
    private void AddMouth(float width, float length, float front)
    {
        const int steps = 6;
        Span<Vector3> lips = stackalloc Vector3[steps + 1];
        Span<float> radii = stackalloc float[steps + 1];
        // The angle runs from -1.35 to 1.35, about 77 degrees to either side, so the line wraps
        // round the front of the snout and ends before its widest point.
        for (int i = 0; i <= steps; i++)
        {
            (float sin, float cos) = MathF.SinCos((i / (float)steps - 0.5f) * 2.7f);
            // The fourth power keeps the middle flat and lifts only the corners: from -0.108 in
            // the middle to about -0.061 at the ends, while the points next to the middle rise by
            // just 0.002.
            float up = -0.108f + 0.052f * sin * sin * sin * sin;
            (lips[i], radii[i]) = (OnHead(sin * width * 0.93f, up, front + cos * length * 0.93f), (0.012f - 0.005f * sin * sin) * _headScale);
        }
        _mesh.Detail(Paint.Dark, Part.Head).Tube(lips, radii, 4);
        if (!_mesh.IsFine) return;
        // The tongue goes with the jaw and the palate with the head, so each stays on its own side
        // of the mouth.
        _mesh.Detail(Paint.Blush, Part.Jaw, null, 1.1f).Ellipsoid(OnHead(0, -0.082f, front - length * 0.05f), At(width * 0.46f, 0.034f, length * 0.70f) * _headScale, 7);
        _mesh.Detail(Paint.Mouth, Part.Head).Ellipsoid(OnHead(0, -0.090f, front - 0.05f), At(width * 0.84f, 0.085f, length * 0.80f) * _headScale, 8);
    }

    private void AddHorns()
    {
        float length = _look.HornLength;
        // Grow gives stage 0 a length of 0, so its dragons end here.
        if (length < 0.1f) return;
        // Paint and part are set once for the horns below, which only call Tube. Another Use
        // inside the loop would change the paint of all that follow.
        _mesh.Use(Paint.Bone, Part.Head).Fade(0.80f, 1.06f);
        foreach (float side in Sides)
        {
            // Under 0.6 any kind of horn is drawn as nubs, but None stays None. None and a
            // full-length Single have no case here; Single is drawn once after the loop, not once
            // for each side.
            switch (_look.Horns is not DragonHorns.None && length < 0.6f ? DragonHorns.Nubs : _look.Horns)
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
                // The path goes out and back, then down and forward again, which takes five points
                // for the curl.
                case DragonHorns.Ram:
                    Horn(
                        [
                            At(0.20f, 0.23f, -0.10f), At(0.36f, 0.34f, -0.24f), At(0.49f, 0.15f, -0.34f),
                            At(0.53f, -0.06f, -0.16f), At(0.50f, 0.02f, 0.04f),
                        ],
                        [0.10f, 0.10f, 0.085f, 0.06f, 0.004f]);
                    break;
                // A main beam and two tines that start beside it, so three tubes on each side.
                case DragonHorns.Antlers:
                    Horn(
                        [At(0.14f, 0.27f, -0.12f), At(0.27f, 0.46f, -0.20f), At(0.36f, 0.66f, -0.18f), At(0.34f, 0.84f, -0.12f)],
                        [0.055f, 0.045f, 0.035f, 0.004f]);
                    Horn([At(0.27f, 0.45f, -0.20f), At(0.43f, 0.52f, -0.15f), At(0.52f, 0.64f, -0.11f)], [0.038f, 0.03f, 0.004f]);
                    Horn([At(0.33f, 0.60f, -0.19f), At(0.23f, 0.72f, -0.22f), At(0.21f, 0.82f, -0.21f)], [0.032f, 0.025f, 0.004f]);
                    break;
                // Three horns on each side, six in all, from the front of the head to the back.
                case DragonHorns.Crown:
                    Horn([At(0.10f, 0.29f, 0.02f), At(0.12f, 0.42f, 0.02f), At(0.12f, 0.52f, 0.05f)], [0.05f, 0.035f, 0.004f]);
                    Horn([At(0.21f, 0.23f, -0.10f), At(0.31f, 0.41f, -0.14f), At(0.37f, 0.62f, -0.08f)], [0.07f, 0.055f, 0.004f]);
                    Horn([At(0.25f, 0.13f, -0.22f), At(0.43f, 0.28f, -0.34f), At(0.55f, 0.46f, -0.34f)], [0.065f, 0.05f, 0.004f]);
                    break;
            }

            // Writes into the arrays it is given, so each call needs fresh ones, as the
            // expressions above create them.
            void Horn(Vector3[] path, float[] radii)
            {
                Vector3 root = path[0];
                for (int i = 0; i < path.Length; i++)
                {
                    // Growth starts at the root, so the foot stays on the head at any length. With
                    // length 0.85 the tip of a curved horn, written at height 0.73 over a root at
                    // 0.23, ends at 0.655. Thickness follows the head, not the length.
                    Vector3 grown = root + (path[i] - root) * length;
                    path[i] = OnHead(grown.X * side, grown.Y, grown.Z);
                    radii[i] *= _headScale;
                }
                _mesh.Tube(path, radii, 7);
            }
        }
        // The limit must match the one in the loop: a shorter single horn was already drawn there
        // as two nubs.
        if (_look.Horns == DragonHorns.Single && length >= 0.6f)
            _mesh.Tube(
                [OnHead(0, 0.28f, 0.10f), OnHead(0, 0.28f + 0.22f * length, 0.19f), OnHead(0, 0.28f + 0.46f * length, 0.23f)],
                [0.075f * _headScale, 0.05f * _headScale, 0.004f],
                7);
    }

    private void AddEars()
    {
        foreach (float side in Sides)
        {
            // The ears are written for one side, and this mirrors them. Bends and directions given
            // to Blade do not pass through it and need side of their own.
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
                    // The inner ear is narrower than the outer, 0.07 against 0.11, and lies
                    // slightly in front, so a border of body colour remains.
                    _mesh.Detail(Paint.Belly, Part.Head)
                        .Blade(On(0.33f, 0.19f, -0.06f), On(0.62f, -0.02f, -0.17f), 0.07f * _headScale, Vector3.UnitZ, side * -0.10f);
                    break;
                case DragonEars.Tufts:
                    // The roots drop by 0.05 from tuft to tuft and the tips by 0.17, which spreads
                    // the three like a fan.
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
        // From 0.45 for a hatchling to 1.20 at full age, times the scale of the head. The helpers
        // receive it with that scale already in it.
        float size = (0.45f + 0.75f * _age) * _headScale;
        switch (_look.Crest)
        {
            case DragonCrest.Spikes:
                AddRow(size, 0.065f, isBroad: false);
                break;
            case DragonCrest.Sail:
                _mesh.Use(Paint.Accent, Part.Head).Tone(0, 0.5f)
                    .Blade(OnHead(0, 0.18f, 0.14f), OnHead(0, 0.22f + 0.22f * size, -0.30f - 0.36f * size), 0.20f * size, Vector3.Normalize(new(0, 1, 0.3f)), 0, 8);
                // The sail on the back comes only after age 0.3; before that the head has one
                // alone.
                if (_age > 0.3f) AddBackSail(0.20f * size);
                break;
            case DragonCrest.Mane:
                AddMane(size);
                break;
            case DragonCrest.Plates:
                AddRow(size, 0.105f, isBroad: true);
                break;
            case DragonCrest.Sprout:
                AddSprout(size);
                break;
            case DragonCrest.Flame:
                ReadOnlySpan<Vector3> tips = [new(0, 0.66f, -0.20f), new(0.12f, 0.54f, -0.14f), new(-0.13f, 0.57f, -0.16f), new(0, 0.46f, -0.48f)];
                // Each tongue starts near the middle, bulges outwards and ends in its tip. Size
                // scales the height above 0.22: the first tip stands at 0.66 with size 1 and at
                // about 0.42 with 0.45.
                for (int i = 0; i < tips.Length; i++)
                    _mesh.Use(i == 0 ? Paint.Belly : Paint.Accent, Part.Head).Tone(0, 0.75f).Fade(1.05f, 1.3f)
                        .Tube(
                            [
                                OnHead(tips[i].X * 0.4f, 0.22f, -0.08f - i * 0.03f),
                                OnHead(tips[i].X * 1.1f, 0.24f + 0.16f * size, -0.12f - i * 0.05f),
                                OnHead(tips[i].X, 0.22f + (tips[i].Y - 0.22f) * size, tips[i].Z * size),
                            ],
                            [0.09f * _headScale, 0.10f * _headScale, 0.004f],
                            6);
                if (_age > 0.3f) AddRow(size * 0.8f, 0.06f, isBroad: false);
                break;
        }
    }

    /// <summary>Spikes or plates from the brow to the tail, largest over the shoulders. The young have only the first of them.</summary>
    private void AddRow(float size, float width, bool isBroad)
    {
        // These two blades on the head come with any age and build; the return below affects only
        // the back.
        for (int i = 0; i < 2; i++)
            _mesh.Use(Paint.Accent, Part.Head).Tone(0, 0.5f).Fade(0.8f, 1.1f).Blade(
                OnHead(0, 0.27f - i * 0.09f, -0.02f - i * 0.17f), OnHead(0, 0.29f + 0.19f * size - i * 0.08f, -0.08f - 0.12f * size - i * 0.20f),
                width * _headScale, Vector3.Normalize(new(0, 0.5f, -1)));
        if (IsBall || _age < 0.15f || _look.Build == DragonBuild.Bulwark) return;
        // Three at the start, five at age 0.5, eight at age 1.
        int count = 3 + (int)(_age * 5);
        for (int i = 0; i < count; i++)
        {
            float reach = _look.Build == DragonBuild.Serpent ? 0.30f : 0.62f;
            // The row starts at 0.90 and runs backwards, closer together in the young. At age 1
            // the last of eight stands near 0.36, or 0.64 on a serpent with its shorter reach.
            // Dividing by count + 1 keeps swell above zero at both ends of the row, with its peak
            // in the middle.
            float t = 0.90f - i * (reach / count) * (0.5f + 0.5f * _age), swell = MathF.Sin((i + 1) / (count + 1f) * MathF.PI);
            Backbone.Ring ring = _back.At(t);
            // The foot lies at 0.86 of the radius, under the skin, so that no gap opens. The tip
            // leans against the direction of the ring.
            Vector3 foot = ring.Place + ring.Up * (ring.Radius * 0.86f), tip = ring.Up * (0.10f + 0.17f * swell) - ring.Along * 0.09f;
            float swing = ring.Swing;
            // Part and swing come from the ring, so each blade moves with the spot it stands on.
            _mesh.Use(Paint.Accent, ring.Part, _ => swing).Tone(0, 0.5f).Fade(0.75f, 1.12f)
                .Blade(foot, foot + tip * (0.35f + size), width * (0.55f + 0.6f * swell), ring.Along, 0, isBroad ? 6 : 5);
        }
    }

    private void AddBackSail(float height)
    {
        const int rays = 5;
        // Five panels need six rays. Neighbours share one, Ray(i + 1) being the first of the next
        // panel, so the sail has no seams.
        for (int i = 0; i < rays; i++)
        {
            (Vector3 Root, Vector3 Tip) one = Ray(i), other = Ray(i + 1);
            _mesh.Use(Paint.Accent, Part.Trunk).Tone(0, 0.6f).Fade(0.85f, 1.1f).Sail(one, other, 0.14f, 0);
        }

        (Vector3 Root, Vector3 Tip) Ray(int i)
        {
            Backbone.Ring ring = _back.At(0.86f - i * 0.068f);
            Vector3 root = ring.Place + ring.Up * (ring.Radius * 0.85f);
            // The root at 0.85 of the radius and the added 0.15 bring the tip up to the skin, and
            // the height comes on top of that. The sine makes ray 2 the tallest and lowers both
            // ends.
            return (root, root + (ring.Up - ring.Along * 0.35f) * (height * (0.6f + 0.9f * MathF.Sin((i + 0.6f) / (rays + 1f) * MathF.PI)) + ring.Radius * 0.15f));
        }
    }

    private void AddMane(float size)
    {
        // Both counts are odd, so one lock stands upright in the middle.
        int count = _age > 0.5f ? 9 : 7;
        for (int i = 0; i < count; i++)
        {
            (float sin, float cos) = MathF.SinCos(-0.55f + i * (MathF.PI + 1.1f) / (count - 1));
            // Odd locks are longer, 0.52 against 0.42 at size 1, which makes the edge ragged.
            float reach = 0.24f + (0.18f + 0.10f * (i % 2)) * size;
            _mesh.Use(Paint.Accent, Part.Head).Tone(i % 2 == 0 ? 0 : 0.35f, i % 2 == 0 ? 0.35f : 1).Fade(0.8f, 1.08f)
                .Blade(
                    OnHead(cos * 0.22f, sin * 0.20f, -0.18f), OnHead(cos * reach * 1.1f, 0.02f + sin * reach, -0.24f - 0.16f * size),
                    0.125f * _headScale, Vector3.Normalize(new(-sin, cos, 0)), 0.025f, 7);
        }
    }

    private void AddSprout(float size)
    {
        _mesh.Use(Paint.Body, Part.Head).Tube([OnHead(0, 0.28f, 0), OnHead(0, 0.42f, 0.01f)], [0.025f * _headScale, 0.018f * _headScale], 5);
        // The leaves start at 0.41, just under the top of the stem at 0.42, so they stay joined to
        // it.
        foreach (float side in Sides)
            _mesh.Use(Paint.Accent, Part.Head).Tone(0, 0.4f)
                .Blade(OnHead(0, 0.41f, 0.01f), OnHead(side * (0.20f + 0.10f * size), 0.50f + 0.08f * size, -0.02f), 0.09f * _headScale, Vector3.UnitZ, side * 0.05f, 7);
        // Before age 0.6 there are only stem and leaves; the flower opens later.
        if (_age < 0.6f) return;
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5 + 0.3f);
            _mesh.Use(Paint.Belly, Part.Head).Tone(0, 0).Fade(0.95f, 1.12f)
                .Blade(OnHead(0, 0.45f, 0.01f), OnHead(cos * 0.17f, 0.55f, 0.01f + sin * 0.17f), 0.07f * _headScale, Vector3.Normalize(new(-sin, 0, cos)), 0.02f, 6);
        }
        // The heart of the flower lies at 0.50, halfway between the foot of the petals at 0.45 and
        // their tips at 0.55.
        _mesh.Use(Paint.Metal, Part.Head, null, 1.15f).Ellipsoid(OnHead(0, 0.50f, 0.01f), new Vector3(0.055f) * _headScale, 6, down: 4);
    }
}
