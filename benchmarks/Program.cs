/*
 * Chooses by the first argument what to run: "frames" plays the first minutes, "screens" the first
 * openings, and anything else goes to BenchmarkDotNet. Only the last way writes the tables'
 * document first.
 */
using System.Globalization;
using BenchmarkDotNet.Columns;
using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Reports;
using BenchmarkDotNet.Running;
using Perfolizer.Horology;
using ROzuredura.Benchmarks.Game;
using ROzuredura.Benchmarks.Rules;

namespace ROzuredura.Benchmarks;

internal static class Program
{
    /// <summary>Without arguments everything, in one table.</summary>
    private static readonly string[] _all = ["--filter", "*", "--join"];

    private static void Main(string[] args)
    {
        // Further arguments are let through, but only "methods" in the last place counts, as in
        // "frames 5 methods". Numbers are read with a decimal point whatever the machine's
        // language.
        if (args is ["frames", var minutes, ..])
        {
            LongestFrames.Play(double.Parse(minutes, CultureInfo.InvariantCulture), args is [.., "methods"]);
            return;
        }
        // Takes exactly one number; with more arguments the line goes to BenchmarkDotNet.
        if (args is ["screens", var seconds])
        {
            FirstOpenings.Play(double.Parse(seconds, CultureInfo.InvariantCulture));
            return;
        }
        // Must come before the run, because TableLoading reads these files in processes of its
        // own.
        TableLoading.Write_Document();
        IConfig config = DefaultConfig.Instance
            .WithSummaryStyle(SummaryStyle.Default.WithTimeUnit(TimeUnit.Microsecond))
            .HideColumns(
            Column.Namespace, Column.Job, Column.Arguments, Column.EnvironmentVariables, Column.InvocationCount, Column.IterationCount,
            Column.LaunchCount, Column.RunStrategy, Column.UnrollFactor, Column.WarmupCount, Column.Error, Column.StdDev, Column.Median,
            Column.Gen0, Column.Gen1, Column.Gen2);
        BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args.Length > 0 ? args : _all, config);
    }
}
