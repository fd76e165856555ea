using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Jobs;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// Where the longest frame counts: memory is collected as seldom as in the game that is started by ./play, and since that one is compiled
/// beforehand, no loop is compiled a second time while it runs.
/// </summary>
internal sealed class AsPlayedAttribute() : JobMutatorConfigBaseAttribute(
    Job.Default.WithEnvironmentVariables(new("DOTNET_GCgen0size", "0x2000000"), new("DOTNET_GCLOHThreshold", "0xF4240"), new("DOTNET_TC_QuickJitForLoops", "0")));
