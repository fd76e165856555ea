using System.Globalization;

namespace ROzuredura.Server;

/// <param name="DatabasePath">The file that holds all players.</param>
/// <param name="Keys">The client's keys: without them neither side can read the other.</param>
public sealed record ServerOptions(string DatabasePath, EncodeSettings Keys)
{
    private const string DatabaseFile = "server/world.db";

    /// <summary>0 takes any free one.</summary>
    public int Port { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Where the country service says that everybody is.</summary>
    public string CountryCode { get; init; } = Get_CountryOfMachine();

    /// <summary>What the server calls itself.</summary>
    public string HostName { get; init; } = Environment.MachineName;

    /// <summary>All accounts are developers': their clients may cheat.</summary>
    public bool IsForDevelopers { get; init; }

    /// <summary>Gets what went wrong.</summary>
    public Action<string> LogError { get; init; } = Console.Error.WriteLine;

    /// <summary>For the server of a client whose data lies in that folder.</summary>
    public static ServerOptions Load(string p_Folder, string p_KeysFile)
    {
        string path = Path.Combine(p_Folder, p_KeysFile), error;
        EncodeSettings? keys;
        using (new RulesHost(new ServerSurroundings(TimeProvider.System, Console.Error.WriteLine)).Enter())
            keys = EncodeSettings.Read(File.ReadAllText(path), out error);
        return new(Get_DatabasePath(p_Folder), keys ?? throw new InvalidDataException($"{path} is damaged. {error}"));
    }

    public static string Get_DatabasePath(string p_Folder) => Path.Combine(p_Folder, DatabaseFile);

    /// <summary>A rules host hides it: ask before one is entered.</summary>
    private static string Get_CountryOfMachine()
    {
        string name = CultureInfo.CurrentCulture.Name;
        string code = name.Contains('-', StringComparison.Ordinal) ? new RegionInfo(name).TwoLetterISORegionName : "";
        return PhysicalServer.IsCountryCode(code) ? code : "ETC";
    }
}
