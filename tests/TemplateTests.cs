/*
 * Creates each template outside "Scene/" in a logged-in game, once per language, and lets it run
 * for two frames. Reflection over its components finds the templates they refer to, and texts and
 * logged errors are checked as well. Faults are gathered with their path and asserted at the end,
 * so one run names them all.
 */
using System.Collections;
using System.Reflection;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests;

/// <summary>
/// Whatever a template is registered for, it must live with a rich player,
/// name only what exists, and keep its words in their places.
/// </summary>
public sealed class TemplateTests : GameTest
{
    [Theory]
    [InlineData("English")]
    [InlineData("Korean")]
    public void Every_template_lives(string language)
    {
        ROzureduraConfig.Set_Language(language);
        RichPlayer.LogIn(GameContent.Load(language));
        Game.Open(WindowId.Empty);
        var faults = new List<string>();
        foreach (string path in Game.Stage.Templates.Paths.Where(static path => !path.StartsWith("Scene/", StringComparison.Ordinal)))
        {
            Node node = Game.Stage.Templates.Find(path)!.Create();
            Game.Frames(2);
            faults.AddRange(NamedTemplates(node).Where(named => Game.Stage.Templates.Find(named) == null).Select(named => $"{path}: there is no {named}"));
            faults.AddRange(LayoutFaults.TooLongTexts(node).Select(text => $"{path}: {text}"));
            faults.AddRange(Game.TakeErrors().Select(error => $"{path}: {error}"));
            // A template may have destroyed itself during the two frames.
            if (node.Exists()) node.DestroyNow();
        }
        Assert.Empty(faults);
    }

    private static IEnumerable<string> NamedTemplates(Node node) =>
        node.Components.SelectMany(static component => Named(component, component.GetType())).Concat(node.Children.SelectMany(NamedTemplates));

    /// <summary>
    /// Yields the path of each TemplateRef held in a field, directly or as an element of a
    /// collection.
    /// </summary>
    private static IEnumerable<string> Named(object owner, Type type)
    {
        // A single value is wrapped in an array to share the loop with collections. Private fields
        // declared in a base class are not returned by GetFields.
        foreach (FieldInfo field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        foreach (object? value in field.GetValue(owner) is IEnumerable many and not string ? many : new[] { field.GetValue(owner) })
            if (value?.GetType() is { IsGenericType: true } kind && kind.GetGenericTypeDefinition() == typeof(TemplateRef<>))
                yield return (string)kind.GetProperty("Path")!.GetValue(value)!;
    }
}
