/*
 * Draws a place in three parts: DrawSky lays pictures behind the horizon, Draw lays the floor, and
 * PlaceProps hands props to the FigureRenderer. DrawSky and Draw both get their textures from
 * Find, which paints missing places in the background and shows a former one meanwhile. Prepare
 * starts that painting early. The ground repeats every Ground.Period, so floor and props are set
 * anew around the camera and the way has no end.
 */
using System.Numerics;
using ROzuredura.Engine.Desktop;
using ROzuredura.Engine.Effects;
using ROzuredura.Engine.Models;
using SkiaSharp;

namespace ROzuredura.Engine.Scenery;

/// <summary>Draws the sky and the floor of a place, and sets its trees and stones around the camera.</summary>
internal sealed class GroundRenderer
{
    private const int Rows = 64;
    /// <summary>
    /// The strips beside the floor have their middles at 9 + 20 = 29 to either side and so reach
    /// from 9 to 49, overlapping the floor, which ends at 30.
    /// </summary>
    private const float FloorHalf = 30, BeyondStart = 9, BeyondHalf = 20, CloudSpeed = 0.004f;
    private const float LandmarkPlace = 0.735f, BroadLandmarkPlace = 0.83f, CountersPart = 0.05f;
    private const int PiecesBeyond = 2;

    private readonly IGpu _gpu;
    private readonly FigureRenderer _figures;
    private readonly FloorShader _floor, _beyond;
    private readonly PictureRenderer _sky;
    private readonly uint _floorMesh;
    /// <summary>
    /// Holds two places at most, since MakeRoom runs before each new one is added.
    /// </summary>
    private readonly Dictionary<GroundLook, GroundPictures> _pictures = [];
    private readonly Dictionary<GroundLook, Task<SKBitmap[]>> _painting = [];
    private readonly bool _isPatient;
    private readonly Dictionary<int, GroundLook> _lastOfLayer = [];
    private GroundPictures? _lastSeen;

    /// <param name="isPatient">Waits for a place that is still being painted.</param>
    public GroundRenderer(IGpu gpu, FigureRenderer figures, PictureRenderer sky, bool isPatient)
    {
        _gpu = gpu;
        _isPatient = isPatient;
        _figures = figures;
        _sky = sky;
        (_floor, _beyond) = (new(gpu, ""), new(gpu, "BEYOND"));
        _floorMesh = CreateStrip(Rows);
    }

    /// <summary>Begins to paint where somebody will be soon.</summary>
    public void Prepare(List<GroundLook> expected)
    {
        foreach (GroundLook look in expected)
            if (!_pictures.ContainsKey(look) && !_painting.ContainsKey(look)) _painting[look] = GroundPictures.Paint(look);
        // Empties the caller's list, so that it can be filled afresh.
        expected.Clear();
    }

    public bool IsPainted(GroundLook place) => _pictures.ContainsKey(place);

    public void PlaceProps(Ground ground, in CameraView view, bool isBroad)
    {
        foreach ((PropLook look, Matrix4x4 place) in ground.Props) Place(ground, view, look, place, 0);
        if (!isBroad) return;
        // Sets the same props again one and two periods to each side, four copies in all.
        foreach ((PropLook look, Matrix4x4 place) in ground.PropsBeyond)
            for (int piece = 1; piece <= PiecesBeyond; piece++)
            {
                Place(ground, view, look, place, piece * Ground.Period);
                Place(ground, view, look, place, -piece * Ground.Period);
            }
    }

    /// <summary>Far land moves a little with the camera, clouds with the wind.</summary>
    public void DrawSky(Ground ground, in CameraView view, double time)
    {
        GroundPictures pictures = Find(ground);
        // The sky reaches 0.05 below the horizon, so that no gap opens above the floor. On a
        // screen up to 0.6 as wide as high, 0.42 of a picture's width is seen; broader screens see
        // more, up to all of it.
        float bottom = view.Horizon / view.Pixels.Y - 0.05f, height = Math.Max(0.02f, 1 - bottom), across = view.Pixels.X / view.Pixels.Y;
        float width = Math.Min(1, 0.42f * Math.Max(1, across / 0.6f)), up = width * 2 * height / across;
        _sky.Draw(pictures.Light, new(0, bottom, 1, height), new(0.62f - width / 2, 1, width, -Math.Clamp(up, 0.5f, 1)), Blending.None);
        DrawDrifting(pictures.Land, view.Eye.X * 0.002f);
        if (ground.HasLandmark) _sky.Draw(pictures.Landmark, FindLandmark(view), new(0, 1, 1, -1), Blending.Premultiplied);
        // The remainder is taken in double, as a float would lose the small steps after a long
        // time.
        DrawDrifting(pictures.Clouds, view.Eye.X * 0.003f + (float)(time * CloudSpeed % 1));

        // In two parts where the picture begins anew: software renderers are slow at repeating one.
        void DrawDrifting(uint picture, float drift)
        {
            float left = 0.5f - width / 2 + drift;
            left -= MathF.Floor(left);
            // With left 0.8 and width 0.42 the picture ends at 0.2 / 0.42 = 0.476 of the screen;
            // the second part fills the rest with 0 to 0.22 of the picture.
            float seam = Math.Min(1, (1 - left) / width);
            _sky.Draw(picture, new(0, bottom, seam, height), new(left, 1, width * seam, -up), Blending.Premultiplied);
            if (seam < 1) _sky.Draw(picture, new(seam, bottom, 1 - seam, height), new(0, 1, width * (1 - seam), -up), Blending.Premultiplied);
        }
    }

    /// <summary>
    /// Beside the end of the way, its foot behind the land. In an upright picture the counters lie along the upper edge,
    /// and it ends below them; in a broad one it stands beside them.
    /// </summary>
    private static Vector4 FindLandmark(in CameraView view)
    {
        float horizon = view.Horizon / view.Pixels.Y, across = view.Pixels.X / view.Pixels.Y;
        float room = across < 1 ? 1 - horizon - across * CountersPart : (1 - horizon) * 1.1f;
        // Dividing by across turns a share of the screen's height into one of its width. With
        // horizon 0.6 and across 0.5 there is room for 0.375, but across * 0.6 limits the height
        // to 0.3.
        float height = Math.Min(room, across * 0.6f), width = height / across * LandmarkPainter.Width / LandmarkPainter.Height;
        return new((across < 1 ? LandmarkPlace : BroadLandmarkPlace) - view.Eye.X * 0.004f - width / 2, horizon - height * 0.05f, width, height);
    }

    public void Draw(Ground ground, in CameraView view, bool isBroad)
    {
        GroundPictures pictures = Find(ground);
        _gpu.SetState(Blending.None, DepthUse.TestAndWrite, Culling.None);
        DrawFloor(_floor, pictures.Floor, ground, view, 0, FloorHalf);
        if (!isBroad) return;
        pictures.AddBeyond(_gpu, _isPatient);
        if (pictures.Beyond == 0) return;
        // Blended over the finished floor without depth, as both lie at the same height and would
        // otherwise fight for each pixel.
        _gpu.SetState(Blending.Premultiplied, DepthUse.None, Culling.None);
        DrawFloor(_beyond, pictures.Beyond, ground, view, -BeyondStart - BeyondHalf, BeyondHalf);
        DrawFloor(_beyond, pictures.Beyond, ground, view, BeyondStart + BeyondHalf, BeyondHalf);
    }

    private void Place(Ground ground, in CameraView view, PropLook look, in Matrix4x4 place, float aside)
    {
        if (_figures.Find(look, FigureDetail.Small) is not { } figure) return;
        Vector3 origin = ground.Node.Position;
        (float from, float to) = (view.Eye.Z - 2, view.Eye.Z + view.HazeEnd);
        (float x, float z) = (place.M41 + origin.X + aside, place.M43 + origin.Z);
        // Moves to the first copy at or after from, forward or back. With a period of 10, z 3 and
        // from 38 it takes 4 steps to 43; z 57 goes back to 47.
        for (z += MathF.Ceiling((from - z) / Ground.Period) * Ground.Period; z < to; z += Ground.Period)
            if (aside == 0 || view.Shows(new(x, origin.Y, z))) _figures.Add(figure, look, place with { M41 = x, M42 = origin.Y, M43 = z });
    }

    private void DrawFloor(FloorShader shader, uint picture, Ground ground, in CameraView view, float middle, float half)
    {
        Vector3 origin = ground.Node.Position;
        shader.Light.Set(view, ground.Look.Light);
        // Starts 4 behind the eye. A HazeEnd of 100 gives a length of 114, so the floor ends 110
        // ahead, beyond the haze.
        _gpu.Set(shader.Place, new Vector4(origin.X + middle, origin.Y, view.Eye.Z - 4, Math.Min(view.HazeEnd * 1.1f, 400) + 4));
        _gpu.Set(shader.Tile, new Vector4(half, Ground.Period, Ground.Period, origin.X));
        _gpu.BindTexture(0, picture);
        _gpu.DrawQuads(_floorMesh, 0, Rows);
    }

    /// <summary>While a place is being painted the one before it is still seen, and not the one below a screen.</summary>
    private GroundPictures Find(Ground ground)
    {
        GroundLook look = ground.Look;
        int layer = ground.Node.Layer;
        if (_pictures.TryGetValue(look, out GroundPictures? known))
        {
            _lastOfLayer[layer] = look;
            return _lastSeen = known;
        }
        if (!_painting.TryGetValue(look, out Task<SKBitmap[]>? painting)) _painting[look] = painting = GroundPictures.Paint(look);
        if (!_isPatient && !painting.IsCompleted)
        {
            // The layer's last place may have been removed by now, which gives null and leads to
            // _lastSeen. With neither, as at the very start, even an impatient renderer waits
            // below.
            GroundPictures? former = _lastOfLayer.TryGetValue(layer, out GroundLook? last) ? _pictures.GetValueOrDefault(last) : null;
            if ((former ?? _lastSeen) is { } seen) return seen;
        }
        // Removed before the result is read: if painting failed, that throws, and the next call
        // starts over.
        _painting.Remove(look);
        MakeRoom();
        return _lastSeen = _pictures[look] = GroundPictures.Create(_gpu, look, painting.GetAwaiter().GetResult());
    }

    /// <summary>A place that is seen behind a screen stays when the battle beneath it moves on.</summary>
    private void MakeRoom()
    {
        if (_pictures.Count < 2) return;
        (GroundLook look, GroundPictures pictures) = _pictures.First(entry => entry.Value != _lastSeen);
        pictures.Delete(_gpu);
        _pictures.Remove(look);
    }

    private uint CreateStrip(int rows)
    {
        var places = new Vector2[rows * 4];
        // Four corners a row, far edge first: row 0 of 64 has y 1/64, 1/64, 0, 0 and x -1, 1, 1,
        // -1. The shared quad indices rely on this order.
        for (int i = 0; i < places.Length; i++) places[i] = new(i % 4 is 1 or 2 ? 1 : -1, (i / 4 + (i % 4 < 2 ? 1 : 0)) / (float)rows);
        uint vertices = _gpu.CreateBuffer();
        _gpu.Fill<Vector2>(vertices, places);
        return _gpu.CreateMesh(vertices, [new(2)], 0, [], QuadIndices.CreateBuffer(_gpu));
    }
}
