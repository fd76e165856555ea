namespace ROzuredura.Engine;

/// <summary>What a part of something in the world is drawn with: colours, numbers and places of textures by their names, as "_Color".</summary>
public sealed class Material
{
    private readonly Dictionary<string, object> _properties = [];

    public T Get<T>(string name) => Find<T>(name).Read();

    public void Set<T>(string name, T value) => Find<T>(name).Write(value);

    internal Material With<T>(string name, Func<T> read, Action<T> write)
    {
        _properties.Add(name, new Property<T>(read, write));
        return this;
    }

    private Property<T> Find<T>(string name) => _properties.GetValueOrDefault(name) as Property<T>
        ?? throw new ArgumentException($"There is no {typeof(T).Name} {name} among {string.Join(", ", _properties.Keys)}.");

    private sealed record Property<T>(Func<T> Read, Action<T> Write);
}
