/*
 * Opens a log in one folder three times and checks that the last run is in log.txt and the second
 * in log.before.txt. What is logged after disposal must not reach the file, so log.txt ends with
 * the error.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Apps;

public class LogFileTests
{
    [Fact]
    public void Every_run_begins_a_new_log_and_keeps_the_one_before()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        foreach (string run in new[] { "first", "second", "third" })
        {
            var log = new EngineLog();
            using (LogFile.TryOpen(folder, log)) log.Error(run);
            log.Info("too late");
        }
        Assert.EndsWith("Error: third\n", File.ReadAllText(Path.Combine(folder, "log.txt")).ReplaceLineEndings("\n"), StringComparison.Ordinal);
        Assert.Contains("second", File.ReadAllText(Path.Combine(folder, "log.before.txt")), StringComparison.Ordinal);
        Directory.Delete(folder, recursive: true);
    }
}
