using System.Diagnostics;
using ROzuredura.Server;

namespace ROzuredura.Client;

/// <summary>
/// The game server beside the game: this program once more, in its other role. It ends with the game, however that ends. When it ends
/// by itself it is started again under the same address, so that the game's own retries find it.
/// </summary>
internal sealed class ServerProcess : IOwnServer, IDisposable
{
    private const int MostAttempts = 3;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly Lock _lock = new();
    private readonly string _folder;
    private readonly bool _isForDevelopers;
    private readonly SaveCopy _copy;
    private Process? _process;
    private string _complaint = "";
    private int _attempts;
    private volatile bool _isAnswering, _isSaveDamaged;
    private volatile string? _address, _failure;

    /// <param name="folder">Where the game keeps its data; its keys must be there.</param>
    public ServerProcess(string folder, bool isForDevelopers = false)
    {
        _folder = folder;
        _isForDevelopers = isForDevelopers;
        _copy = new SaveCopy(ServerOptions.Get_DatabasePath(folder));
        lock (_lock) Start();
    }

    public string? Address => _address;
    public string? Failure => _failure;
    public string Folder => Path.Combine(_folder, "server");
    public int? Id => _process?.Id;
    public DateTime? CopyTime => _isSaveDamaged ? _copy.Time : null;

    public void Use_Copy()
    {
        lock (_lock)
        {
            _isSaveDamaged = false;
            try
            {
                _copy.Put_Back();
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                _failure = $"The copy cannot take the save's place. {error.Message}";
                return;
            }
            _attempts = 0;
            Start();
        }
    }

    public void Dispose()
    {
        Process? process;
        lock (_lock) (process, _process) = (_process, null);
        if (process == null) return;
        process.StandardInput.Close();
        if (!process.WaitForExit(Patience)) process.Kill();
        process.Dispose();
    }

    /// <summary>Under the lock: the process may end before it is even noted here.</summary>
    private void Start()
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!)
        {
            RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true, CreateNoWindow = true,
        };
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet") start.ArgumentList.Add(typeof(ServerProcess).Assembly.Location);
        start.ArgumentList.Add(ServerRole.Name);
        start.ArgumentList.Add(_folder);
        if (_isForDevelopers) start.ArgumentList.Add(ServerRole.ForDevelopers);
        if (_address is { } former)
        {
            start.ArgumentList.Add(ServerRole.Port);
            start.ArgumentList.Add(former[(former.LastIndexOf(':') + 1)..]);
        }
        _attempts++;
        _isAnswering = false;
        _complaint = "";
        var process = new Process { StartInfo = start, EnableRaisingEvents = true };
        process.OutputDataReceived += (_, line) => Take(line.Data);
        process.ErrorDataReceived += (_, line) => Tell(line.Data);
        process.Exited += (_, _) => Replace(process);
        process.Start();
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
        _process = process;
        _ = Watch(process);
    }

    /// <summary>One that says nothing for so long never will. One that lives so long may fail as often again.</summary>
    private async Task Watch(Process process)
    {
        await Task.Delay(Patience);
        lock (_lock)
        {
            if (_process != process) return;
            if (_isAnswering) _attempts = 0;
            else process.Kill();
        }
    }

    private void Replace(Process ended)
    {
        lock (_lock)
        {
            if (_process != ended) return;
            _process = null;
            ended.WaitForExit(); // for its last words
            _isSaveDamaged = ended.ExitCode == ServerRole.Damaged && _copy.Time != null;
            ended.Dispose();
            if (_isSaveDamaged) return;
            if (_attempts < MostAttempts) Start();
            else _failure = $"The game server does not run. {_complaint}";
        }
    }

    /// <summary>Its one line is its address.</summary>
    private void Take(string? line)
    {
        if (line == null) return;
        _address = line;
        _isAnswering = true;
    }

    private void Tell(string? line)
    {
        if (line == null) return;
        if (_complaint.Length == 0) _complaint = line;
        Console.Error.WriteLine($"Server: {line}");
    }
}
