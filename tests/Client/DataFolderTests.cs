using ROzuredura.Client;

namespace ROzuredura.Tests.Client;

public sealed class DataFolderTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("data").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void It_is_for_one_game_and_its_user_alone()
    {
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(_folder, (UnixFileMode)0b111_101_101);
        using (DataFolder.Take(_folder))
        {
            if (!OperatingSystem.IsWindows()) Assert.Equal((UnixFileMode)0b111_000_000, File.GetUnixFileMode(_folder));
            Assert.Contains("already", Refuse(_folder), StringComparison.Ordinal);
        }
        DataFolder.Take(_folder).Dispose();
    }

    [Fact]
    public void One_that_cannot_be_written_is_named()
    {
        string path = Path.Combine(_folder, "file", "data");
        File.WriteAllText(Path.GetDirectoryName(path)!, "");
        Assert.Contains(path, Refuse(path), StringComparison.Ordinal);
    }

    private static string Refuse(string path) => Assert.Throws<InvalidOperationException>(() => DataFolder.Take(path)).Message;
}
