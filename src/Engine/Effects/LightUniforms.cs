/*
 * Looks up the uniforms for camera and light once for a given shader, then fills them from a view
 * and a light on each Set. Spare vector components carry further numbers, such as the haze alpha
 * or the bend.
 */
using System.Numerics;
using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Effects;

/// <summary>Hands a view and the light of its place to a shader that includes View.glsl or Light.glsl.</summary>
internal sealed class LightUniforms(IGpu gpu, uint shader)
{
    private readonly int _view = gpu.FindUniform(shader, "uView"), _sun = gpu.FindUniform(shader, "uSun"), _sunColor = gpu.FindUniform(shader, "uSunColor"),
        _shade = gpu.FindUniform(shader, "uShade"), _sky = gpu.FindUniform(shader, "uSky"), _haze = gpu.FindUniform(shader, "uHaze"),
        _eye = gpu.FindUniform(shader, "uEye"), _ahead = gpu.FindUniform(shader, "uAhead"), _bend = gpu.FindUniform(shader, "uBend");

    public void Set(in CameraView view, WorldLight light)
    {
        // Uniforms go to the shader in use, so this comes first. It stays in use afterwards, and
        // ShadowRenderer.Draw relies on that when it sets its tint.
        gpu.UseShader(shader);
        gpu.Set(_view, view.Matrix);
        gpu.Set(_sun, new Vector4(light.Sun, 0));
        gpu.Set(_sunColor, new Vector4(light.SunColor.Rgb, 0));
        gpu.Set(_shade, new Vector4(light.Shade.Rgb, 0));
        gpu.Set(_sky, new Vector4(light.Sky.Rgb, 0));
        gpu.Set(_haze, new Vector4(light.Haze.Rgb, light.Haze.A));
        gpu.Set(_eye, new Vector4(view.Eye, 0));
        gpu.Set(_ahead, new Vector4(view.LevelAhead, view.HazeStart, view.HazeEnd));
        gpu.Set(_bend, new Vector4(view.BendStart, view.Bend, 0, 0));
    }
}
