/*
 * Times how the tables come out of their encoded text, both in a new process and in a warm one.
 * Program calls Write_Document once in the starting process, which leaves the document and the
 * settings it was encoded with in the temporary folder. Setup reads both in each measured process,
 * and Load then does only the decoding and building.
 */
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Engines;
using BenchmarkDotNet.Jobs;
using ROzuredura.Server;
using ROzuredura.Tests;

namespace ROzuredura.Benchmarks.Rules;

/// <summary>Decode, read and link the game's own tables, as every start does. Budget: 300 ms as the first thing a process does, 60 ms later.</summary>
[Config(typeof(ColdAndWarm))]
public class TableLoading
{
    private const string Version = "1";

    /// <summary>
    /// The names are fixed, so both processes arrive at the same paths without passing them on.
    /// </summary>
    private static readonly string DocumentPath = Path.Combine(Path.GetTempPath(), "emberhatch-benchmark-tables.txt");
    private static readonly string SettingsPath = Path.Combine(Path.GetTempPath(), "emberhatch-benchmark-settings.xml");

    private RulesHost.Entered _host;
    private string _document = "";

    /// <summary>Runs in the starting process, since whoever writes the document is no longer cold.</summary>
    public static void Write_Document()
    {
        using var host = new RulesHost(new TestSurroundings()).Enter();
        // New settings must be in place before Encode below and are saved beside the document,
        // since the reading process has to decode with the same ones.
        EncodeUtil.Settings = EncodeSettings.Create();
        File.WriteAllText(SettingsPath, EncodeUtil.Settings.Write());
        Table table = GameContent.Create_Table(Version);
        table.Contract();
        File.WriteAllText(DocumentPath, Table.Encode(XmlUtil.Serialize(table, out _), Version));
    }

    [GlobalSetup]
    public void Setup()
    {
        _host = new RulesHost(new TestSurroundings()).Enter();
        // Settings that cannot be read stop the run here with their error.
        EncodeUtil.Settings = EncodeSettings.Read(File.ReadAllText(SettingsPath), out string error) ?? throw new InvalidOperationException(error);
        _document = File.ReadAllText(DocumentPath);
    }

    [GlobalCleanup]
    public void Cleanup() => _host.Dispose();

    [Benchmark]
    public Table? Load() => Table.Create_Table_From_EncodedString(_document, Version, out _);

    private sealed class ColdAndWarm : ManualConfig
    {
        public ColdAndWarm()
        {
            // Passed on to the build of the measured process, so that it too runs without dynamic
            // code.
            Argument[] asShipped = [new MsBuildArgument("/p:DynamicCodeSupport=false")];
            // Five launches of one iteration each: every figure is the first load of a new
            // process.
            AddJob(Job.Default.WithId("Cold").WithStrategy(RunStrategy.ColdStart).WithLaunchCount(5).WithIterationCount(1).WithArguments(asShipped));
            AddJob(Job.ShortRun.WithId("Warm").WithArguments(asShipped));
        }
    }
}
