using System.Numerics;

namespace ROzuredura.Engine.Effects;

/// <summary>
/// What a picture of the world is taken with. Far ground bends down, so that the sky shows even to a camera that looks at its feet;
/// distances for that and for the haze count level from the eye.
/// </summary>
internal readonly record struct CameraView(Matrix4x4 Matrix, Vector3 Eye, Vector3 Ahead, Vector2 Pixels)
{
    private const float NearFlat = 1.25f;

    /// <summary>The part of the picture's height that a unit fills at distance 1.</summary>
    public float Scale { get; private init; }

    /// <summary>How large the picture is beside the one that is seen. Lines are as wide as they shall look in the latter.</summary>
    public float Reduction { get; init; } = 1;

    public float BendStart { get; private init; }
    public float Bend { get; private init; }
    public float HazeStart { get; private init; }
    public float HazeEnd { get; private init; } = float.MaxValue;

    /// <summary>Pixels from the lower edge.</summary>
    public float Horizon { get; private init; }

    public Vector2 LevelAhead
    {
        get
        {
            var level = new Vector2(Ahead.X, Ahead.Z);
            return level == default ? Vector2.UnitY : Vector2.Normalize(level);
        }
    }

    /// <summary>The breadth says how many times as much is seen from side to side.</summary>
    public static CameraView Of(Camera camera, Vector2 pixels, float breadth = 1)
    {
        Matrix4x4 projection = camera.Projection;
        projection.M11 /= breadth;
        return new(camera.View * projection, camera.Node.Position, camera.Node.Forward, pixels) { Scale = projection.M22 / 2 };
    }

    /// <summary>The same view above ground of this height that shall end at the given part of the picture.</summary>
    public CameraView Over(float ground, float horizon)
    {
        float height = Math.Max(0.1f, Eye.Y - ground);
        Vector3 sight = Sight(0, 0.5f), rim = Sight(0, horizon);
        float start = (sight.Y < -0.02f ? Level(sight) / -sight.Y * height : height * 4) * NearFlat;
        float slope = -rim.Y / Math.Max(0.01f, Level(rim));
        float bend = slope <= 0 ? 0 : FindBend(height, start, slope), end = bend == 0 ? start * 6 : MathF.Sqrt(start * start + height / bend);
        return this with { BendStart = start, Bend = bend, HazeStart = start * 0.8f, HazeEnd = end, Horizon = Pixels.Y * (slope <= 0 ? HeightOf(Eye + new Vector3(LevelAhead.X, 0, LevelAhead.Y) * 1000) : horizon) };
    }

    /// <summary>A rectangle of x and z around the ground that lies near enough to show shadows.</summary>
    public bool FindFloor(float ground, out Vector2 min, out Vector2 max)
    {
        (min, max) = (new(float.MaxValue), new(float.MinValue));
        float height = Eye.Y - ground;
        Vector3 sight = Sight(0, 0.5f);
        if (height * sight.Y >= 0) return false;
        Vector3 farthest = Eye + new Vector3(LevelAhead.X, 0, LevelAhead.Y) * (Level(sight) / -sight.Y * height * NearFlat);
        float top = HeightOf(farthest with { Y = ground });
        for (int corner = 0; corner < 4; corner++)
        {
            Vector3 direction = Sight((corner & 1) * 2 - 1, corner < 2 ? 0 : top);
            Vector3 place = Eye + direction * (-height / direction.Y);
            min = Vector2.Min(min, new(place.X, place.Z));
            max = Vector2.Max(max, new(place.X, place.Z));
        }
        return true;
    }

    /// <summary>How many pixels high a unit is seen at a place.</summary>
    public float PixelsPerUnit(Vector3 place) => Scale * Pixels.Y / Math.Max(0.1f, Vector3.Dot(place - Eye, Ahead));

    /// <summary>False for what stands so far aside that not even its top reaches into the picture.</summary>
    public bool Shows(Vector3 place)
    {
        Vector4 seen = Vector4.Transform(new Vector4(place, 1), Matrix);
        return MathF.Abs(seen.X) < seen.W + 2;
    }

    private static float Level(Vector3 direction) => new Vector2(direction.X, direction.Z).Length();

    /// <summary>
    /// Ground that falls with the square of the distance touches the line of sight
    /// where it is steepest: looks for the fall that makes it this slope.
    /// </summary>
    private static float FindBend(float height, float start, float slope)
    {
        float low = 0, high = 4;
        for (int i = 0; i < 24; i++)
        {
            float bend = (low + high) / 2;
            bool isTooSteep = 2 * bend * (MathF.Sqrt(start * start + height / bend) - start) > slope;
            (low, high) = isTooSteep ? (low, bend) : (bend, high);
        }
        return low;
    }

    /// <summary>The direction seen at a place of the picture: x from -1 to 1, height from 0 to 1.</summary>
    private Vector3 Sight(float x, float height)
    {
        Matrix4x4.Invert(Matrix, out Matrix4x4 back);
        Vector4 far = Vector4.Transform(new Vector4(x, height * 2 - 1, 1, 1), back);
        return Vector3.Normalize(far.AsVector3() / far.W - Eye);
    }

    private float HeightOf(Vector3 world)
    {
        Vector4 seen = Vector4.Transform(new Vector4(world, 1), Matrix);
        return 0.5f + seen.Y / seen.W / 2;
    }
}
