using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Engines;
using BenchmarkDotNet.Jobs;
using ROzuredura.Tests;
using ROzuredura.Tests.Rules.Tables;

namespace ROzuredura.Benchmarks.Rules;

/// <summary>Decode, read and link a document of 96 tables: under 300 ms as the first thing a process does, under 60 ms later.</summary>
[Config(typeof(Config))]
public class TableLoading
{
    private const int RowCount = 100;

    private string _encoded = "";
    private RulesHost _host = null!;

    [GlobalSetup]
    public void Setup()
    {
        // The document comes from a file, since making it would warm up what the cold run measures.
        string path = Path.Combine(AppContext.BaseDirectory, "table.txt"), settingsPath = Path.Combine(AppContext.BaseDirectory, "settings.txt");
        _host = new RulesHost(new TestSurroundings());
        using (_host.Enter())
        {
        }
    }

    [Benchmark]
    public Table? Load()
    {
        using (_host.Enter()) return Table.Create_Table_From_EncodedString(_encoded, "1", out _);
    }

    private sealed class Config : ManualConfig;
}
