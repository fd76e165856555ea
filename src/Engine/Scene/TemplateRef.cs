namespace ROzuredura.Engine;

/// <summary>A component of another template, named by path and found on first use.</summary>
public sealed class TemplateRef<T>(string path) where T : class
{
    public string Path { get; } = path;

    public Template Template => Stage.Current.Templates.Find(Path) ?? throw new InvalidOperationException($"There is no template {Path}.");

    public T Prototype =>
        Template.Prototype.GetInChildren<T>(inactive: true) ?? throw new InvalidOperationException($"{Path} has no {typeof(T).Name}.");
}
