namespace ROzuredura.Engine.Models;

/// <summary>An expression as the shader draws it: eyes and mouth.</summary>
/// <param name="Slant">Lids that fall towards the nose are angry, the other way round sad.</param>
/// <param name="Arch">Bends closed eyes up, or down.</param>
internal readonly record struct FaceOf(float Open = 1, float Slant = 0, float Look = 0, float Arch = 0, float Mouth = 0)
{
    public static FaceOf Find(Expression expression) => expression switch
    {
        Expression.Angry => new(Slant: 0.50f, Mouth: 0.06f),
        Expression.Fury => new(Slant: 0.62f, Mouth: 0.50f),
        Expression.Smile => new(Mouth: 0.22f),
        Expression.Happy => new(0.20f, Arch: 0.85f, Mouth: 0.45f),
        Expression.Sleep => new(0.13f, Arch: -0.50f),
        Expression.Disappoint => new(Slant: -0.34f, Look: 0.010f),
        Expression.LookLeft => new(Look: -0.018f),
        Expression.LookRight => new(Look: 0.018f),
        Expression.Proud => new(0.62f, Slant: 0.26f, Mouth: 0.25f),
        Expression.Hurt => new(0.70f, Slant: -0.70f, Arch: -0.2f, Mouth: 0.30f),
        _ => new(Open: 1),
    };
}
