using System.Numerics;
using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Effects;

/// <summary>Hands a place's light to a shader that includes Light.glsl.</summary>
internal sealed class LightUniforms(IGpu gpu, uint shader)
{
    private readonly int _view = gpu.FindUniform(shader, "uView"), _sun = gpu.FindUniform(shader, "uSun"), _sunColor = gpu.FindUniform(shader, "uSunColor"),
        _shade = gpu.FindUniform(shader, "uShade"), _sky = gpu.FindUniform(shader, "uSky"), _fog = gpu.FindUniform(shader, "uFog"),
        _eye = gpu.FindUniform(shader, "uEye"), _ahead = gpu.FindUniform(shader, "uAhead"), _far = gpu.FindUniform(shader, "uFar");

    public void Set(in CameraView view, WorldLight light)
    {
        gpu.UseShader(shader);
        gpu.Set(_view, view.Matrix);
        gpu.Set(_sun, new Vector4(light.Sun, 0));
        gpu.Set(_sunColor, new Vector4(light.SunColor.Rgb, 0));
        gpu.Set(_shade, new Vector4(light.Shade.Rgb, 0));
        gpu.Set(_sky, new Vector4(light.Sky.Rgb, 0));
        gpu.Set(_fog, new Vector4(light.Haze.Rgb, light.Haze.A));
        gpu.Set(_eye, new Vector4(view.Eye, 0));
        gpu.Set(_ahead, new Vector4(view.Ahead, light.HazeStart));
        gpu.Set(_far, new Vector4(light.HazeEnd, 0, 0, 0));
    }
}
