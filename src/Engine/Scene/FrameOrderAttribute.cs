namespace ROzuredura.Engine;

/// <summary>Steps components of this type before (negative) or after (positive) the others in every frame pass.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class FrameOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
