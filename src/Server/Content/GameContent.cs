using System.Buffers.Binary;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace ROzuredura.Server;

/// <summary>The game's own world: the authoring texts of the folder "content", carried by this assembly.</summary>
public static class GameContent
{
    private const string Tables = "tables/", Generated = "generated/", Strings = "strings/", Server = "server/";

    private static readonly Assembly Home = typeof(GameContent).Assembly;

    /// <summary>
    /// It changes with every change of the content and of the code that puts it into words, so that clients ask for the new one: an old
    /// document would read as nothing where a field got another name.
    /// </summary>
    public static string Version { get; } = Create_Version();

    /// <summary>All tables of the game, ready for use, with the texts of a language.</summary>
    public static Table Load(string p_Language)
    {
        Table table = Create_Table("1.0");
        table.Contract();
        table.SubTable_String = Create_Strings(p_Language);
        return table;
    }

    /// <summary>All tables of the game, unlinked and without texts.</summary>
    public static Table Create_Table(string p_Version) => Table.Create_From_Texts(p_Version, [.. Get_Texts(Tables), .. Get_Texts(Generated)]);

    public static SubTable_String Create_Strings(string p_Language) => SubTable_String.Create_From_Texts(p_Language, Get_Texts(Strings));

    internal static string Get_ServerText(string p_Name) => Read($"{Server}{p_Name}.tsv");

    private static string Create_Version()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach ((string name, string text) in Get_Texts(Tables).Concat(Get_Texts(Generated)).Concat(Get_Texts(Strings)))
            hash.AppendData(Encoding.UTF8.GetBytes(name + text));
        hash.AppendData(typeof(Table).Module.ModuleVersionId.ToByteArray());
        return $"1.{BinaryPrimitives.ReadUInt32LittleEndian(hash.GetHashAndReset()) % 1_000_000}";
    }

    private static IEnumerable<(string Name, string Text)> Get_Texts(string p_Folder) => Home.GetManifestResourceNames()
        .Where(name => name.StartsWith(p_Folder, StringComparison.Ordinal))
        .Order(StringComparer.Ordinal)
        .Select(name => (Path.GetFileNameWithoutExtension(name), Read(name)));

    private static string Read(string p_Name)
    {
        using var reader = new StreamReader(Home.GetManifestResourceStream(p_Name)!);
        return reader.ReadToEnd();
    }
}
