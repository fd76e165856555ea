using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>The eyes and cheeks that all creatures share.</summary>
internal sealed class FaceSculptor(MeshBuilder mesh, Vector3 head, float scale)
{
    /// <summary>Below 1 the eyes look ahead instead of to the sides, as people's do.</summary>
    public float Spread { get; init; } = 1;

    /// <summary>About what both eyes close: the right one's middle.</summary>
    public Vector3 Eye => At(0.206f, 0.06f, 0.24f);

    private float EyeTurn => 0.60f * Spread;

    public Vector3 On(float x, float y, float z) => head + new Vector3(x, y, z) * scale;

    /// <summary>Dark eyes with a white rim, a coloured lower half and two lights.</summary>
    public void AddEyes()
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            Quaternion turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, side * EyeTurn);
            Part(Paint.White, At(side * 0.205f, 0.065f, 0.228f), new(0.102f, 0.126f, 0.044f), 9, turn);
            Part(Paint.Dark, At(side * 0.206f, 0.060f, 0.243f), new(0.080f, 0.107f, 0.042f), 9, turn);
            Part(Paint.Iris, At(side * 0.208f, 0.012f, 0.254f), new(0.053f, 0.043f, 0.036f), 7, turn);
            Part(Paint.White, At(side * 0.195f + 0.026f, 0.102f, 0.283f), new(0.030f, 0.034f, 0.016f), 6, turn, 1.35f);
            Part(Paint.White, At(side * 0.205f - 0.026f, 0.020f, 0.287f), new(0.013f, 0.014f, 0.010f), 5, turn, 1.2f);
        }
    }

    /// <summary>For those who have hair instead of horns.</summary>
    public void AddLashesAndBrows(Paint brow)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            Quaternion turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, side * EyeTurn);
            Vector3 lid = At(side * 0.212f, 0.178f, 0.232f);
            Part(Paint.Dark, lid, new(0.092f, 0.015f, 0.042f), 10, turn * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, side * -0.03f));
            foreach (float lash in (ReadOnlySpan<float>)[0.084f, 0.112f])
                Part(
                    Paint.Dark, At(side * (0.21f + lash), 0.180f - lash * 0.35f, 0.222f - lash * 0.55f), new(0.036f, 0.012f, 0.014f), 6,
                    turn * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, side * 0.7f));
            Part(brow, At(side * 0.205f, 0.268f, 0.198f), new(0.075f, 0.017f, 0.03f), 8, turn * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, side * -0.08f), 0.8f);
        }
    }

    public void AddCheeks()
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Detail(Paint.Blush, Models.Part.Head)
                .Ellipsoid(
                    On(side * 0.285f, -0.075f, 0.145f), new Vector3(0.062f, 0.04f, 0.035f) * scale, 6,
                    Quaternion.CreateFromAxisAngle(Vector3.UnitY, side * 0.60f));
    }

    /// <summary>Nearer to the middle the head reaches further forward.</summary>
    private Vector3 At(float x, float y, float z) => On(x * Spread, y, z + (1 - Spread) * 0.155f);

    private void Part(Paint paint, Vector3 place, Vector3 size, int around, Quaternion turn, float light = 1) =>
        mesh.Detail(paint, Models.Part.Eye, null, light).Ellipsoid(place, size * scale, around, turn);
}
