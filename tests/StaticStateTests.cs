using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace ROzuredura.Tests;

/// <summary>
/// Client, server and every test run side by side in one process, so what changes lies in a host or a stage.
/// Static may be what each thread has for itself, and a <see cref="ConcurrentDictionary{TKey, TValue}"/> that remembers what is the same for all.
/// Fixed tables of the rules and the server are arrays or frozen.
/// </summary>
public class StaticStateTests
{
    private static readonly string[] Allowed = ["HostStaticIndex._last"];

    [Theory]
    [InlineData("Rules", true)]
    [InlineData("Server", true)]
    [InlineData("Engine", false)]
    [InlineData("Framework", false)]
    [InlineData("Combat", false)]
    [InlineData("Battle", false)]
    [InlineData("Guild", false)]
    [InlineData("Screens", false)]
    [InlineData("DevTools", false)]
    [InlineData("Emberhatch", false)]
    public void No_static_field_changes(string assembly, bool hasOnlyFixedTables)
    {
        IEnumerable<string> changing =
            from type in Assembly.Load(assembly).GetTypes()
            where !type.IsDefined(typeof(CompilerGeneratedAttribute), inherit: false)
            from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            where !field.IsLiteral
                && !field.IsDefined(typeof(ThreadStaticAttribute))
                && (!field.IsInitOnly || (hasOnlyFixedTables && IsChangingCollection(field.FieldType)))
            let name = $"{type.Name}.{field.Name}"
            where !name.Contains('<') && !Allowed.Contains(name)
            select name;
        Assert.Empty(changing);
    }

    private static bool IsChangingCollection(Type type) => !type.IsInterface && !type.IsArray && type.Namespace == typeof(List<>).Namespace;
}
