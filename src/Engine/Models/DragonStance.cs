using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>One leg or arm, on the right side. W is how thick it is.</summary>
internal readonly record struct Limb(Vector4 Hip, Vector4 Foot, bool IsArm = false);

/// <summary>A body at one age: the backbone from tail tip to neck, where wings begin, and the limbs.</summary>
internal sealed record DragonStance(Vector3 Head, float HeadScale, Vector3 Shoulder, Vector4[] Back, Limb[] Limbs)
{
    /// <summary>From the ground to the top of the head, horns left out.</summary>
    public float Height => Head.Y + 0.33f * HeadScale;

    public static DragonStance Mix(DragonStance young, DragonStance grown, float age) => new(
        Vector3.Lerp(young.Head, grown.Head, age), float.Lerp(young.HeadScale, grown.HeadScale, age),
        Vector3.Lerp(young.Shoulder, grown.Shoulder, age),
        [.. young.Back.Zip(grown.Back, (from, to) => Vector4.Lerp(from, to, age))],
        [
            .. young.Limbs.Zip(
                grown.Limbs, (from, to) => new Limb(Vector4.Lerp(from.Hip, to.Hip, age), Vector4.Lerp(from.Foot, to.Foot, age), to.IsArm)),
        ]);
}
