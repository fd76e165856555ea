using System.Net;
using System.Net.Http.Headers;
using System.Text;

namespace ROzuredura.Engine;

/// <summary>
/// One HTTP exchange, to be looked at once a frame until it is done. The work happens elsewhere, but nothing of it ever calls the
/// game: it only becomes visible here.
/// </summary>
public sealed class WebCall : IDisposable
{
    private const int MostBytes = 64 << 20, ChunkBytes = 16 << 10;

    /// <summary>Cookies are the caller's own business, and a proxy that is asked for costs seconds on some machines.</summary>
    private static readonly HttpClient Client = new(new SocketsHttpHandler
    {
        UseCookies = false, UseProxy = false, ConnectTimeout = TimeSpan.FromSeconds(10), AutomaticDecompression = DecompressionMethods.All,
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    private readonly Stage? _stage = Stage.OfThread;
    private readonly CancellationTokenSource _stop = new();
    private readonly Dictionary<string, string> _headers = new(StringComparer.OrdinalIgnoreCase);
    private volatile bool _isDone;
    private volatile float _progress;
    private ReadOnlyMemory<byte> _bytes;
    private string _text = "";
    private string? _error;

    private WebCall(HttpRequestMessage request, float timeout)
    {
        if (timeout > 0) _stop.CancelAfter(TimeSpan.FromSeconds(timeout));
        CancellationToken stop = _stop.Token;
        _stage?.CountCall(1);
        _ = Task.Run(() => Run(request, stop), CancellationToken.None);
    }

    public bool IsDone => _isDone;

    /// <summary>
    /// None after a success. For an answer of the server that refuses it
    /// names the status, as in "HTTP/1.1 503 Service Unavailable".
    /// </summary>
    public string? Error => _isDone ? _error : null;

    public string Text => _isDone ? _text : "";

    /// <summary>The answer as it came, for what is no text.</summary>
    public ReadOnlyMemory<byte> Bytes => _isDone ? _bytes : default;

    /// <summary>The share of the answer that has arrived, as far as its length is known.</summary>
    public float Progress => _isDone ? 1 : _progress;

    public static WebCall Get(string address, float timeout = 30) => Send(HttpMethod.Get, address, null, null, timeout);

    /// <summary>Fields may repeat and keep their order.</summary>
    public static WebCall Post(
        string address, IEnumerable<KeyValuePair<string, string>> fields,
        IEnumerable<KeyValuePair<string, string>>? headers = null, float timeout = 0) =>
        Send(HttpMethod.Post, address, FormOf(fields), headers, timeout);

    public static WebCall PostJson(string address, string json, float timeout = 30) =>
        Send(HttpMethod.Post, address, new StringContent(json, Encoding.UTF8, "application/json"), null, timeout);

    /// <summary>A header of the answer, however its name is written; none when it has none.</summary>
    public string? Header(string name) => _isDone ? _headers.GetValueOrDefault(name) : null;

    /// <summary>The call ends with an error, unless it was done.</summary>
    public void Abort()
    {
        if (!_isDone) _stop.Cancel();
    }

    public void Dispose()
    {
        Abort();
        _stop.Dispose();
    }

    private static WebCall Send(
        HttpMethod method, string address, HttpContent? content, IEnumerable<KeyValuePair<string, string>>? headers,
        float timeout)
    {
        var request = new HttpRequestMessage(method, Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) ? uri : null) { Content = content };
        foreach ((string name, string value) in headers ?? []) request.Headers.TryAddWithoutValidation(name, value);
        return new WebCall(request, timeout);
    }

    /// <summary>The platform's own form content refuses fields beyond 64 KB on some versions and copies large ones several times.</summary>
    private static ByteArrayContent FormOf(IEnumerable<KeyValuePair<string, string>> fields)
    {
        var body = new StringBuilder();
        foreach ((string name, string value) in fields)
        {
            if (body.Length > 0) body.Append('&');
            body.Append(WebUtility.UrlEncode(name)).Append('=').Append(WebUtility.UrlEncode(value));
        }
        var content = new ByteArrayContent(Encoding.ASCII.GetBytes(body.ToString()));
        content.Headers.ContentType = new MediaTypeHeaderValue("application/x-www-form-urlencoded");
        return content;
    }

    private async Task Run(HttpRequestMessage request, CancellationToken stop)
    {
        try
        {
            if (request.RequestUri == null) throw new HttpRequestException("The address is not complete.");
            using HttpResponseMessage response = await Client.SendAsync(
                request, HttpCompletionOption.ResponseHeadersRead, stop).ConfigureAwait(false);
            foreach ((string name, IEnumerable<string> values) in response.Headers.Concat(response.Content.Headers))
                _headers[name] = string.Join(",", values);
            _bytes = await Read(response.Content, stop).ConfigureAwait(false);
            _text = Encoding.UTF8.GetString(_bytes.Span);
            if (!response.IsSuccessStatusCode) _error = $"HTTP/{response.Version} {(int)response.StatusCode} {response.ReasonPhrase}";
        }
        catch (OperationCanceledException)
        {
            _error = "The call was aborted or took too long.";
        }
        catch (Exception exception)
        {
            _error = exception.Message;
        }
        finally
        {
            request.Dispose();
            _isDone = true;
            _stage?.CountCall(-1);
        }
    }

    private async Task<ReadOnlyMemory<byte>> Read(HttpContent content, CancellationToken stop)
    {
        long length = content.Headers.ContentLength ?? 0;
        using Stream stream = await content.ReadAsStreamAsync(stop).ConfigureAwait(false);
        var bytes = new MemoryStream((int)Math.Min(length, MostBytes));
        byte[] chunk = new byte[ChunkBytes];
        while (await stream.ReadAsync(chunk, stop).ConfigureAwait(false) is var count and > 0)
        {
            if (bytes.Length + count > MostBytes) throw new IOException($"The answer is longer than {MostBytes >> 20} MB.");
            bytes.Write(chunk, 0, count);
            if (length > 0) _progress = Math.Min(1, bytes.Length / (float)length);
        }
        return bytes.GetBuffer().AsMemory(0, (int)bytes.Length);
    }
}
