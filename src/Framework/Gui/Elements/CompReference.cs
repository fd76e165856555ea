namespace ROzuredura;

/// <summary>Names objects and components of a template for those who cannot know it.</summary>
public sealed class CompReference : Component
{
    public Dictionary<string, EngineObject> targets = [];

    public T? GetObject<T>(string p_Id) where T : EngineObject => targets.GetValueOrDefault(p_Id) as T;
}
