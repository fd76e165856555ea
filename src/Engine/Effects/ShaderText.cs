using System.Text;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine.Effects;

/// <summary>Reads shaders from Effects/Shaders. A line `#include Name` puts another file in its place.</summary>
internal static class ShaderText
{
    public static string Read(string file, string define = "") =>
        $"#version 330 core\n{(define.Length > 0 ? $"#define {define}\n" : "")}{Expand(file)}";

    private static string Expand(string file)
    {
        var text = new StringBuilder();
        foreach (string line in Encoding.UTF8.GetString(Resources.Read(file)).Split('\n'))
            text.Append(line.StartsWith("#include ", StringComparison.Ordinal) ? Expand(line[9..].Trim()) : line).Append('\n');
        return text.ToString();
    }
}
