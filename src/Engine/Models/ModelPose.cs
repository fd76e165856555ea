using System.Numerics;
using System.Runtime.InteropServices;

namespace ROzuredura.Engine.Models;

/// <summary>How a figure holds itself at one moment. Only floats, so that two poses mix by their numbers.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct ModelPose
{
    public ModelPose() { }

    /// <summary>The whole figure: how far up and forward, and how it leans, rolls and turns.</summary>
    public float Lift, Advance, Lean, Roll, Turn;

    /// <summary>Its size, and its height while its volume stays.</summary>
    public float Scale = 1, Stretch = 1;

    public float WingLift = 0.12f, WingBeat = 0.62f, WingRate = 7.2f;
    public float TailSway = 0.55f, TailRate = 3.2f;
    public float HeadPitch, HeadRoll, Step;
    public float EyesOpen = 1, EyeSlant, EyeLook, EyeArch, Mouth;

    public static ModelPose Mix(in ModelPose from, in ModelPose to, float t)
    {
        ModelPose mixed = to;
        ReadOnlySpan<float> a = Values(from), b = Values(to);
        Span<float> result = MemoryMarshal.CreateSpan(ref mixed.Lift, b.Length);
        for (int i = 0; i < b.Length; i++) result[i] = float.Lerp(a[i], b[i], t);
        return mixed;
    }

    /// <summary>Where the figure stands when its node lies at the given place.</summary>
    public readonly Matrix4x4 Place(in Matrix4x4 node)
    {
        float across = Scale / MathF.Sqrt(Stretch);
        Matrix4x4 own = Matrix4x4.CreateScale(across, Scale * Stretch, across) * Matrix4x4.CreateFromYawPitchRoll(Turn, Lean, Roll);
        own.Translation = new(0, Lift, Advance);
        return own * node;
    }

    private static ReadOnlySpan<float> Values(in ModelPose pose) =>
        MemoryMarshal.CreateReadOnlySpan(in pose.Lift, System.Runtime.CompilerServices.Unsafe.SizeOf<ModelPose>() / sizeof(float));
}
