namespace ROzuredura;

/// <summary>A value that goes from one end to the other while something moves away.</summary>
public abstract record DistanceBlend<T>(Node target, float startDistance, T start, float endDistance, T end)
{
    public bool IsStartLargerThanEnd => startDistance > endDistance;

    public void Apply(Vector3 p_From)
    {
        float distance = Vector3.Distance(target.Position, p_From);
        Apply(distance < startDistance ? start : distance > endDistance ? end : Mix((distance - startDistance) / (endDistance - startDistance)));
    }

    protected abstract void Apply(T p_Value);

    protected abstract T Mix(float p_Part);
}
