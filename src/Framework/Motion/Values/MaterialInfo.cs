namespace ROzuredura;

/// <summary>Something in materials of one renderer, by its name, and what it is led from and to.</summary>
public abstract class MaterialInfo<T>
{
    public required IRenderer targetRenderer;
    public required string parameterName;
    public int[] materialIndex_List = [0];
    public required T end;
    public T? start;

    /// <summary>It starts with what the template gave the first of the materials.</summary>
    public bool useCurrentValueAsStartValue;

    public void Take_Start()
    {
        if (useCurrentValueAsStartValue) start = targetRenderer.Materials[materialIndex_List[0]].Get<T>(parameterName);
    }

    public void Set(float p_Part)
    {
        foreach (int index in materialIndex_List) targetRenderer.Materials[index].Set(parameterName, Lerp(p_Part));
    }

    protected abstract T Lerp(float p_Part);
}
