/*
 * Sets up a shader for figures and hands it the values of one figure at a time. The constructor
 * looks up the uniform locations once, and Take then writes joints, pattern, skin and belly
 * patches to them. Set names no shader, so this one must be in use before Take, which Light.Set
 * brings about.
 */
using System.Numerics;
using ROzuredura.Engine.Desktop;
using ROzuredura.Engine.Models;

namespace ROzuredura.Engine.Effects;

/// <summary>A shader that moves figures, with the joints of the mesh in hand.</summary>
internal sealed class FigureShader
{
    private readonly IGpu _gpu;
    private readonly int _neck, _shoulder, _tail, _eye, _pattern;
    private readonly (int Middle, int Radius)[] _patches;

    public FigureShader(IGpu gpu, string vertex, string fragment, string define = "")
    {
        _gpu = gpu;
        Handle = gpu.CreateShader(ShaderText.Read(vertex, define), ShaderText.Read(fragment, define));
        _neck = gpu.FindUniform(Handle, "uNeck");
        _shoulder = gpu.FindUniform(Handle, "uShoulder");
        _tail = gpu.FindUniform(Handle, "uTail");
        _eye = gpu.FindUniform(Handle, "uEyes");
        _pattern = gpu.FindUniform(Handle, "uPattern");
        _patches =
        [
            (gpu.FindUniform(Handle, "uPatch"), gpu.FindUniform(Handle, "uPatchRadius")),
            (gpu.FindUniform(Handle, "uSecondPatch"), gpu.FindUniform(Handle, "uSecondPatchRadius")),
        ];
        Light = new LightUniforms(gpu, Handle);
    }

    public uint Handle { get; }
    public LightUniforms Light { get; }

    public void Take(Figure figure)
    {
        Joints joints = figure.Shape.Joints;
        _gpu.Set(_neck, new Vector4(joints.Neck, 0));
        _gpu.Set(_shoulder, new Vector4(joints.Shoulder, joints.Jaw));
        _gpu.Set(_tail, new Vector4(joints.Tail, 0));
        _gpu.Set(_eye, new Vector4(joints.Eye, joints.EyeHeight));
        // A negative location means that the shader has no uPattern; the patches are then skipped
        // along with pattern and skin.
        if (_pattern < 0) return;
        _gpu.Set(_pattern, new Vector4((float)figure.Look.Pattern, 0.85f, (float)figure.Skin, 0));
        for (int i = 0; i < _patches.Length; i++)
        {
            // Uniforms keep the values of the previous figure, so an unfilled slot gets a patch
            // far below at (0, -9, 0). Patches after the second are not sent, though W still
            // carries the full count.
            BellyPatch patch = i < figure.Shape.Patches.Length ? figure.Shape.Patches[i] : new(new(0, -9, 0), Vector3.One);
            _gpu.Set(_patches[i].Middle, new Vector4(patch.Middle, figure.Shape.Patches.Length));
            _gpu.Set(_patches[i].Radius, new Vector4(patch.Radius, 0));
        }
    }
}
