/*
 * Turns a dragon's look and a level of detail into a finished mesh. Build makes a sculptor for one
 * dragon, whose constructor works out stance, backbone and face, then lets the Add methods draw
 * into one shared mesh builder, and ends with Finish, which shades the mesh and hands over the
 * joints. Paint and part set by Use hold for the shapes that follow, so the order of calls within
 * a method matters.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Builds a dragon from its look: a body drawn over its backbone, a face that can speak, and what makes it itself.</summary>
internal sealed partial class DragonSculptor
{
    /// <summary>Dragons have so many parts that in a crowd each can do with fewer corners.</summary>
    private const float CrowdDetail = 0.85f;

    private static readonly float[] Sides = [-1, 1];

    private readonly DragonLook _look;
    private readonly DragonStance _body;
    private readonly Backbone _back;
    private readonly MeshBuilder _mesh;
    private readonly FaceSculptor _face;
    private readonly float _age, _headScale;

    private DragonSculptor(DragonLook look, float detail)
    {
        (_look, _age) = (look, look.Age);
        _body = DragonAnatomy.Of(look);
        _back = new Backbone(_body.Back, DragonAnatomy.TailJoint, DragonAnatomy.NeckJoint, steps: (int)(detail * 2));
        // Only a detail of exactly 1 is lowered to 0.85; other values pass as they are. The
        // backbone's steps above come from the full value: 2 at detail 1.
        _mesh = new MeshBuilder(detail == 1 ? CrowdDetail : detail);
        _headScale = _body.HeadScale;
        _face = new FaceSculptor(_mesh, _body.Head, _headScale);
    }

    private bool IsBall => _look.Build == DragonBuild.Ball;

    public static Mesh Build(DragonLook look, float detail)
    {
        var sculptor = new DragonSculptor(look, detail);
        sculptor.AddBody();
        sculptor.AddTailEnd();
        sculptor.AddHead();
        sculptor.AddHorns();
        sculptor.AddEars();
        sculptor.AddCrest();
        sculptor.AddWings();
        sculptor.AddSplendour();
        if (look.HasShell) sculptor.AddShell();
        return sculptor.Finish();
    }

    private static Vector3 At(float x, float y, float z) => new(x, y, z);

    private Mesh Finish()
    {
        _mesh.Shade(_body.Head, 0.34f * _headScale);
        // The backbone runs from tail tip to neck, so 5/8 is a little past the middle, towards the
        // neck.
        Backbone.Ring belly = _back.At(5 / 8f);
        if (!IsBall) _mesh.Shade(belly.Place, belly.Radius);
        var joints = new Joints(
            _body.Back[DragonAnatomy.NeckJoint].AsVector3(), _body.Shoulder, _body.Back[DragonAnatomy.TailJoint].AsVector3(), _face.Eye)
        {
            Jaw = OnHead(0, 0, 0.06f).Z, EyeHeight = 0.125f * _headScale * EyeSize,
        };
        return _mesh.Build(joints, _body.Height);
    }

    /// <summary>A place on the head, seen from its middle.</summary>
    private Vector3 OnHead(float x, float y, float z) => _face.On(x, y, z);

    private void AddBody()
    {
        _mesh.Use(Paint.Body).Loft(_back, 11, 1.06f * _look.Girth);
        // The first pair of legs keeps its side and later ones swap it: the left leg at index 1 is
        // a RightLeg. Legs diagonal to each other thus share a part. The index counts arms as
        // well.
        for (int i = 0; i < _body.Limbs.Length; i++)
            foreach (float side in Sides)
                if (_body.Limbs[i].IsArm) AddArm(_body.Limbs[i], side);
                else AddLeg(_body.Limbs[i], side, (side < 0) == (i == 0) ? Part.LeftLeg : Part.RightLeg);
        switch (_look.Build)
        {
            case DragonBuild.Ball: _mesh.Patch(OnHead(0, -0.24f, 0.12f), At(0.25f, 0.13f, 0.26f) * _headScale); break;
            case DragonBuild.Bulwark: AddCarapace(); break;
            case DragonBuild.Bloom: AddPetals(); break;
        }
        if (_look.IsArmoured) foreach (float side in Sides) AddShoulderPlate(side);
    }

    private void AddLeg(in Limb leg, float side, Part part)
    {
        (Vector3 hip, Vector3 foot) = (Mirror(leg.Hip, side), Mirror(leg.Foot, side));
        (float thigh, float ankle) = (leg.Hip.W * _look.Girth, leg.Foot.W);
        // The knee goes forward by 0.15 of the hip's height and the hock back by 0.13, which bends
        // the leg both ways; for a hip at 0.5 that is 0.075 and 0.065.
        Vector3 knee = Vector3.Lerp(hip, foot, 0.44f) + At(side * 0.015f, 0, 0.15f * hip.Y);
        Vector3 hock = Vector3.Lerp(hip, foot, 0.78f) - At(0, 0, 0.13f * hip.Y), heel = At(foot.X, ankle * 0.7f, foot.Z);
        // Keeps a thin thigh from giving a shin less than about half the ankle's thickness.
        float shin = Math.Max(thigh * 0.36f, ankle * 0.52f);
        // Set before the branch because both tubes and the foot below them use it.
        _mesh.Use(Paint.Body, part);
        if (_mesh.IsFine)
            _mesh.Tube(
                [hip + At(0, thigh * 0.98f, 0), hip + At(0, thigh * 0.80f, 0), hip + At(0, thigh * 0.45f, 0), hip, knee, hock, heel],
                [thigh * 0.08f, thigh * 0.60f, thigh * 0.90f, thigh, thigh * 0.74f, shin, ankle * 0.62f], 7);
        else
            _mesh.Tube([hip + At(0, thigh * 0.9f, 0), hip, knee, hock, heel], [thigh * 0.35f, thigh, thigh * 0.70f, shin, ankle * 0.62f], 7);
        _mesh.Ellipsoid(At(foot.X, ankle * 0.52f, foot.Z + ankle * 0.25f), At(ankle, ankle * 0.58f, ankle * 1.3f), 7, down: 4);
        // A mesh that is not fine gets one claw reaching 0.8 ankles to each side, nearly as broad
        // as three, which reach 0.62 + 0.27 = 0.89.
        int claws = _mesh.IsFine ? 3 : 1;
        for (int i = 0; i < claws; i++)
        {
            float aside = claws == 1 ? 0 : (i - 1) * 0.62f;
            _mesh.Detail(Paint.Bone, part).Ellipsoid(
                At(foot.X + aside * ankle, ankle * 0.34f, foot.Z + ankle * (1.42f - MathF.Abs(aside) * 0.35f)),
                At(ankle * (claws == 1 ? 0.8f : 0.27f), ankle * 0.28f, ankle * 0.36f), 5, down: 3);
        }
    }

    private void AddArm(in Limb arm, float side)
    {
        (Vector3 shoulder, Vector3 hand) = (Mirror(arm.Hip, side), Mirror(arm.Foot, side));
        Vector3 elbow = Vector3.Lerp(shoulder, hand, 0.5f) + At(side * 0.04f, -0.05f, -0.02f);
        _mesh.Use(Paint.Body).Tube([shoulder, elbow, hand], [arm.Hip.W, arm.Hip.W * 0.95f, arm.Foot.W * 0.8f], 6);
        if (_mesh.IsFine) AddHand(hand, Vector3.Normalize(hand - elbow), arm.Foot.W);
        else _mesh.Ellipsoid(hand, new Vector3(arm.Foot.W * 1.08f), 6, down: 4);
    }

    /// <summary>Three fingers with claws, ready to hold something.</summary>
    private void AddHand(Vector3 palm, Vector3 way, float size)
    {
        // Way must have length 1 and not point straight up or down, where the cross product is
        // zero and aside would not be a number.
        Vector3 aside = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, way));
        _mesh.Ellipsoid(palm, new Vector3(size * 0.94f), 6, down: 4);
        for (int i = -1; i <= 1; i++)
        {
            // The middle finger reaches 0.78 of size along the arm, the outer two 0.68.
            Vector3 finger = palm + (way * (0.78f - 0.10f * i * i) + aside * (i * 0.60f) - Vector3.UnitY * 0.12f) * size;
            _mesh.Use(Paint.Body).Ellipsoid(finger, new Vector3(size * 0.42f), 5, down: 3);
            _mesh.Detail(Paint.Bone).Ellipsoid(finger + (way * 0.34f - Vector3.UnitY * 0.16f) * size, new Vector3(size * 0.21f), 5, down: 3);
        }
    }

    private void AddShoulderPlate(float side)
    {
        Backbone.Ring chest = _back.At(0.73f);
        // Girth widens the body, so the plate moves out with it; otherwise it would sink into a
        // stout chest.
        Vector3 place = chest.Place + At(side * (chest.Radius * _look.Girth + 0.01f), chest.Radius * 0.42f, 0.02f);
        Quaternion turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, side * -0.75f);
        _mesh.Use(Paint.Metal).Fade(0.75f, 1.08f).Ellipsoid(place, At(0.155f, 0.085f, 0.17f), 9, turn);
        _mesh.Use(Paint.Accent).Ellipsoid(place + At(side * 0.03f, -0.05f, 0), At(0.15f, 0.06f, 0.16f), 8, turn);
        _mesh.Use(Paint.Bone).Fade(0.8f, 1.1f).Cone(place + At(side * 0.05f, 0.05f, 0), place + At(side * 0.20f, 0.24f, -0.04f), 0.05f, 5);
    }

    /// <summary>
    /// Limbs are stored for the right side, and a side of -1 flips X. W, the thickness, is dropped,
    /// so callers read it from the limb.
    /// </summary>
    private static Vector3 Mirror(Vector4 place, float side) => new(place.X * side, place.Y, place.Z);
}
