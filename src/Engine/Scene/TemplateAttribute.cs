namespace ROzuredura.Engine;

/// <summary>Registers a static method without parameters that builds a new tree each time. A path is found with or without its extension.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}

/// <summary>One factory for all paths of a pattern: "Character/{0}/{0}_A_Prefab" calls the method with the id, which may answer none.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateFamilyAttribute(string pattern) : Attribute
{
    public string Pattern { get; } = pattern;
}
