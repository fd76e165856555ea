using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace ROzuredura.Tests;

/// <summary>Client, server and every test run side by side in one process, so what changes lies in a host or a stage.</summary>
public class StaticStateTests
{
    private static readonly string[] Allowed =
    [
        // The current one of each thread.
        "RulesHost._current",
        "Stage._current",
        // Knowledge about types, the same for all.
        "HostStaticIndex._last",
        "XmlUtil._xmlSerializer_Dic",
        "ComponentType.Known",
        "TemplateCatalog.Registries",
    ];

    public static TheoryData<string> Assemblies => ["Rules", "Engine", "Game", "Server", "Emberhatch"];

    [Theory]
    [MemberData(nameof(Assemblies))]
    public void No_static_field_changes(string assembly)
    {
        IEnumerable<string> changing =
            from type in Assembly.Load(assembly).GetTypes()
            where !type.IsDefined(typeof(CompilerGeneratedAttribute), inherit: false)
            from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            where !field.IsLiteral && (!field.IsInitOnly || IsChangingCollection(field.FieldType))
            let name = $"{type.Name}.{field.Name}"
            where !name.Contains('<') && !Allowed.Contains(name)
            select name;
        Assert.Empty(changing);
    }

    // Arrays count as tables that nobody writes to.
    private static bool IsChangingCollection(Type type) =>
        !type.IsArray && typeof(IEnumerable).IsAssignableFrom(type) && type.IsGenericType
        && (type.Namespace == typeof(List<>).Namespace || type.Namespace == typeof(ConcurrentBag<>).Namespace)
        && !type.IsInterface;
}
