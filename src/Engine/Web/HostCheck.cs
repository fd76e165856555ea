using System.Diagnostics;
using System.Net.Sockets;

namespace ROzuredura.Engine;

/// <summary>
/// Whether a host answers: a connection is opened and closed again. An echo
/// request would need rights that a plain user often lacks.
/// </summary>
public sealed class HostCheck
{
    private readonly Stage? _stage = Stage.OfThread;
    private volatile bool _isDone;

    public HostCheck(string host, int port, float timeout = 10)
    {
        _stage?.CountCall(1);
        _ = Task.Run(() => Connect(host, port, TimeSpan.FromSeconds(timeout)));
    }

    /// <summary>The host of an address, at the port that the address uses.</summary>
    public HostCheck(Uri address, float timeout = 10) : this(address.Host, address.Port, timeout) { }

    public bool IsDone => _isDone;
    public bool IsReachable { get; private set; }
    public int Milliseconds { get; private set; }

    private async Task Connect(string host, int port, TimeSpan timeout)
    {
        long start = Stopwatch.GetTimestamp();
        try
        {
            using var client = new TcpClient();
            using var stop = new CancellationTokenSource(timeout);
            await client.ConnectAsync(host, port, stop.Token).ConfigureAwait(false);
            IsReachable = true;
        }
        catch (Exception exception) when (exception is SocketException or OperationCanceledException or ArgumentException)
        {
            IsReachable = false;
        }
        Milliseconds = (int)Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        _isDone = true;
        _stage?.CountCall(-1);
    }
}
