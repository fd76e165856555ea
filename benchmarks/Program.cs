using BenchmarkDotNet.Running;
using ROzuredura.Benchmarks.Rules;

namespace ROzuredura.Benchmarks;

internal static class Program
{
    private static void Main(string[] args)
    {
        TableLoading.Write_Document();
        BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
    }
}
