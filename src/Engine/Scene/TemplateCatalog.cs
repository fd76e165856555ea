/*
 * Turns a path into a Template by asking three sources in order: builders given to Add, factories
 * marked with TemplateAttribute, then pattern families. Find keeps its answers per catalog, a miss
 * included, until Add is called with that same path. What reflection finds in an assembly is kept
 * in a static table that all catalogs share.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.RegularExpressions;

namespace ROzuredura.Engine;

/// <summary>Finds templates by path in the assemblies it was given.</summary>
public sealed class TemplateCatalog(params Assembly[] assemblies)
{
    private static readonly ConcurrentDictionary<Assembly, Registry> Registries = new();

    private readonly Dictionary<string, Template?> _found = new(StringComparer.Ordinal);
    private readonly Dictionary<string, Func<Node>> _added = new(StringComparer.Ordinal);

    public IEnumerable<string> Paths => assemblies.SelectMany(assembly => Of(assembly).Factories.Keys).Concat(_added.Keys);

    public void Add(string path, Func<Node> build)
    {
        _added[path] = build;
        _found.Remove(path);
    }

    public Template? Find(string path) => _found.TryGetValue(path, out Template? known) ? known : _found[path] = Search(WithoutExtension(path));

    private static string WithoutExtension(string path)
    {
        // Only a dot after the last slash counts, and the first one cuts: "a.b/c.d.e" becomes
        // "a.b/c". Without a slash LastIndexOf gives -1, so the search starts at 0.
        int dot = path.IndexOf('.', path.LastIndexOf('/') + 1);
        return dot < 0 ? path : path[..dot];
    }

    private Template? Search(string path)
    {
        if (_added.TryGetValue(path, out Func<Node>? added)) return new Template(path, added);
        foreach (Assembly assembly in assemblies)
            if (Of(assembly).Factories.TryGetValue(path, out Func<Node>? build)) return new Template(path, build);
        foreach (Assembly assembly in assemblies)
        {
            foreach ((Regex pattern, Func<string, Node?> build) in Of(assembly).Families)
            {
                if (pattern.Match(path) is not { Success: true } match) continue;
                string id = match.Groups[1].Value;
                // This call only asks whether the family knows the id, and its tree is dropped;
                // the template gets a delegate that builds another. On null the search goes on.
                if (build(id) != null) return new Template(path, () => build(id)!);
            }
        }
        return null;
    }

    private static Registry Of(Assembly assembly) => Registries.GetOrAdd(assembly, static a => new Registry(a));

    private sealed class Registry
    {
        public readonly Dictionary<string, Func<Node>> Factories = new(StringComparer.Ordinal);
        public readonly List<(Regex, Func<string, Node?>)> Families = [];

        public Registry(Assembly assembly)
        {
            foreach (Type type in assembly.GetTypes())
            foreach (MethodInfo method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                // Add throws if two methods of one assembly claim the same path.
                if (method.GetCustomAttribute<TemplateAttribute>() is { } template)
                    Factories.Add(template.Path, method.CreateDelegate<Func<Node>>());
                foreach (TemplateFamilyAttribute family in method.GetCustomAttributes<TemplateFamilyAttribute>())
                    Families.Add((ToRegex(family.Pattern), method.CreateDelegate<Func<string, Node?>>()));
            }
        }

        private static Regex ToRegex(string pattern)
        {
            // Escape turns "{0}" into "\{0}", which is undone here. The first becomes a group and
            // later ones must repeat its text: "Character/Fox/Fox_A_Prefab" gives the id Fox,
            // "Character/Fox/Cat_A_Prefab" does not match. A pattern needs at least one {0}, or
            // the slice below throws.
            string escaped = Regex.Escape(pattern).Replace("\\{0}", "{0}", StringComparison.Ordinal);
            int first = escaped.IndexOf("{0}", StringComparison.Ordinal);
            return new Regex(
                "^" + escaped[..first] + "([^/]+?)" + escaped[(first + 3)..].Replace("{0}", "\\1", StringComparison.Ordinal) + "$",
                RegexOptions.CultureInvariant);
        }
    }
}
