using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Builds a dragon from its look: a small round body, a large head, and what makes it itself.</summary>
internal sealed partial class DragonSculptor
{
    private const float BallHead = 1.24f;

    private static readonly float[] Sides = [-1, 1];

    private readonly DragonLook _look;
    private readonly DragonAnatomy _body;
    private readonly MeshBuilder _mesh;
    private readonly FaceSculptor _face;
    private readonly float _girth, _headScale;

    private DragonSculptor(DragonLook look, float detail)
    {
        _look = look;
        _body = DragonAnatomy.Of(look);
        _mesh = new MeshBuilder(detail);
        _girth = look.Girth;
        _headScale = look.Build == DragonBuild.Ball ? BallHead * look.Girth : look.HeadSize;
        _face = new FaceSculptor(_mesh, _body.Head, _headScale);
    }

    public static Mesh Build(DragonLook look, float detail)
    {
        var sculptor = new DragonSculptor(look, detail);
        sculptor.AddTrunk();
        sculptor.AddTail();
        sculptor.AddHead();
        sculptor.AddHorns();
        sculptor.AddEars();
        sculptor.AddCrest();
        sculptor.AddWings();
        var joints = new Joints(sculptor._body.Neck, sculptor._body.Shoulder, sculptor._body.TailRoot, sculptor._face.Eye);
        return sculptor._mesh.Build(joints, sculptor._body.Head.Y + 0.33f * sculptor._headScale);
    }

    private static Vector3 At(float x, float y, float z) => new(x, y, z);

    /// <summary>A place on the head, seen from its middle.</summary>
    private Vector3 OnHead(float x, float y, float z) => _face.On(x, y, z);

    private Vector3 OnTrunk(float x, float y, float z) => new(x * _girth, y, z * _girth);

    private void AddTrunk()
    {
        switch (_look.Build)
        {
            case DragonBuild.Crawler:
                _mesh.Use(Paint.Body)
                    .Ellipsoid(At(0, 0.45f, -0.10f), OnTrunk(0.28f, 0.27f, 0.42f), 11)
                    .Ellipsoid(At(0, 0.50f, 0.17f), OnTrunk(0.25f, 0.26f, 0.22f), 9);
                _mesh.Patch(At(0, 0.44f, 0.24f), OnTrunk(0.18f, 0.24f, 0.22f));
                AddNeck(At(0, 0.56f, 0.16f));
                foreach (float side in Sides)
                {
                    AddLeg(side, OnTrunk(side * 0.19f, 0.15f, 0.22f), 0.105f);
                    AddLeg(-side, OnTrunk(-side * 0.20f, 0.15f, -0.32f), 0.12f);
                }
                break;
            case DragonBuild.Serpent:
                _mesh.Use(Paint.Body).Tube([At(0, 0.16f, -0.34f), At(0, 0.16f, -0.16f), At(0, 0.26f, 0), At(0, 0.50f, 0.02f), _body.Neck, _body.Head],
                    [0.17f * _girth, 0.21f * _girth, 0.23f * _girth, 0.20f * _girth, 0.17f, 0.16f], 9);
                _mesh.Patch(At(0, 0.46f, 0.20f), At(0.15f * _girth, 0.40f, 0.17f));
                foreach (float side in Sides) AddArm(OnTrunk(side * 0.20f, 0.52f, 0.12f));
                break;
            case DragonBuild.Ball:
                _mesh.Patch(OnHead(0, -0.22f, 0.12f), At(0.24f, 0.13f, 0.24f) * _headScale);
                foreach (float side in Sides)
                {
                    AddLeg(side, OnTrunk(side * 0.20f, 0.11f, 0.04f), 0.115f);
                    AddArm(OnTrunk(side * 0.42f, 0.36f, 0.12f));
                }
                break;
            default:
                _mesh.Use(Paint.Body).Ellipsoid(At(0, 0.46f, -0.02f), OnTrunk(0.31f, 0.35f, 0.33f), 11);
                _mesh.Patch(OnTrunk(0, 0.43f, 0.12f), OnTrunk(0.225f, 0.27f, 0.25f));
                AddNeck(At(0, 0.58f, 0));
                foreach (float side in Sides)
                {
                    AddLeg(side, OnTrunk(side * 0.20f, 0.14f, 0.05f), 0.125f);
                    AddArm(OnTrunk(side * 0.27f, 0.50f, 0.20f));
                }
                break;
        }
        if (_look.IsArmoured) foreach (float side in Sides) AddShoulderPlate(side);
    }

    private void AddNeck(Vector3 from)
    {
        if (_look.Neck > 0.05f)
            _mesh.Use(Paint.Body).Tube([from, Vector3.Lerp(from, _body.Head, 0.5f), _body.Head], [0.21f * _girth, 0.17f, 0.17f], 8);
    }

    private void AddLeg(float side, Vector3 place, float width)
    {
        Part leg = side < 0 ? Part.LeftLeg : Part.RightLeg;
        _mesh.Use(Paint.Body, leg).Ellipsoid(place, At(width, place.Y + 0.02f, width * 1.28f), 7);
        _mesh.Use(Paint.Bone, leg).Ellipsoid(At(place.X * 1.04f, 0.055f, place.Z + 0.12f), At(width * 0.8f, 0.05f, 0.07f), 6);
    }

    private void AddArm(Vector3 place) =>
        _mesh.Use(Paint.Body).Ellipsoid(place, At(0.075f, 0.12f, 0.085f), 6, Quaternion.CreateFromAxisAngle(Vector3.UnitX, -0.7f));

    private void AddShoulderPlate(float side)
    {
        Vector3 place = At(side * (_body.Shoulder.X + 0.14f * _girth), _body.Shoulder.Y, _body.Shoulder.Z + 0.22f);
        _mesh.Use(Paint.Metal).Ellipsoid(place, At(0.15f, 0.10f, 0.17f), 8, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, side * -0.6f));
        _mesh.Use(Paint.Bone).Cone(place + At(side * 0.06f, 0.04f, 0), place + At(side * 0.25f, 0.20f, -0.02f), 0.06f, 5);
    }
}
