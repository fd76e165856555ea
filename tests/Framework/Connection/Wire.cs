/*
 * Runs a small web server on a loopback port that passes the game's requests on to the real server
 * and brings the answers back. Carry handles a request in a fixed order: a stored file, silence,
 * the next queued spoil, or plain forwarding through Ask. Tests queue spoils beforehand, and a
 * spoil serves one request under /Pages, first in, first out. Server address and keys come from
 * delegates asked at the time of use, so the server may vanish and return while Address stays the
 * same. Requests run beside the test's own thread, which is why the shared collections are
 * concurrent.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Http.Headers;
using System.Net.Sockets;
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Connections.Features;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using ROzuredura.Server;

namespace ROzuredura.Tests.Framework.Connection;

/// <summary>Lies between the game and its server. It carries everything there and back, except where a test spoils an answer.</summary>
public sealed class Wire : IAsyncDisposable
{
    private static readonly HttpClient Web = new() { Timeout = TimeSpan.FromSeconds(60) };

    private readonly WebApplication _web;
    /// <summary>
    /// A spoil receives the form as bytes because Carry has already read the request stream to its
    /// end.
    /// </summary>
    private readonly ConcurrentQueue<Func<HttpContext, byte[], Task>> _spoils = new();
    private readonly Func<string?> _findServer;
    private readonly Func<EncodeSettings> _getKeys;
    /// <summary>
    /// Used as a set of the connections now held in silence; the bool means nothing. The socket is
    /// the key so that SilentCount can ask the line itself whether the client is still there.
    /// </summary>
    private readonly ConcurrentDictionary<Socket, bool> _silent_Dic = new();
    private CancellationTokenSource _silence = new();

    private Wire(WebApplication web, Func<string?> findServer, Func<EncodeSettings> getKeys) =>
        (_web, _findServer, _getKeys) = (web, findServer, getKeys);

    /// <summary>
    /// Host and port without a scheme; empty until Start has finished.
    /// </summary>
    public string Address { get; private set; } = "";

    /// <summary>Nobody answers, however long one waits. When that is over, those who still wait lose their connection.</summary>
    public bool IsSilent
    {
        get;
        set
        {
            field = value;
            if (value) return;
            // The new source is in place before the old one is cancelled, so a request that falls
            // silent later does not end at once.
            Interlocked.Exchange(ref _silence, new()).Cancel();
            // KeepSilent takes its line out after the cancellation, so the setter returns only
            // when nobody is left waiting.
            SpinWait.SpinUntil(() => _silent_Dic.IsEmpty);
        }
    }

    /// <summary>How many wait for an answer that never comes. Whoever has hung up is not among them, even if nobody here has heard it yet.</summary>
    public int SilentCount => _silent_Dic.Keys.Count(static line => !HasHungUp(line));

    /// <summary>The pages asked for, each with its last kind of attempt, such as "RefreshAction Retry_TimeOut".</summary>
    public ConcurrentQueue<string> Asked { get; } = new();

    /// <summary>What lies there for everybody to fetch, by its path.</summary>
    public ConcurrentDictionary<string, byte[]> Files { get; } = new();

    /// <summary>How many answers will still be spoiled.</summary>
    public int SpoilCount => _spoils.Count;

    /// <param name="findServer">The server's address; none while there is no server.</param>
    public static async Task<Wire> Start(Func<string?> findServer, Func<EncodeSettings> getKeys)
    {
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new());
        // Port 0 lets the system pick a free port. The address can therefore only be read after
        // StartAsync.
        builder.WebHost.UseKestrelCore().ConfigureKestrel(static kestrel => kestrel.Listen(IPAddress.Loopback, 0));
        var wire = new Wire(builder.Build(), findServer, getKeys);
        // Registers Carry as the handler for all paths; it neither starts the server nor blocks.
        wire._web.Run(wire.Carry);
        await wire._web.StartAsync();
        wire.Address = new Uri(wire._web.Urls.Single()).Authority;
        return wire;
    }

    /// <summary>The server hears nothing and the connection breaks.</summary>
    public void Refuse() => _spoils.Enqueue(static (context, _) => Break(context));

    /// <summary>The server answers, and only so much of it arrives.</summary>
    public void Cut(double part) => _spoils.Enqueue(async (context, form) =>
    {
        (HttpResponseMessage answer, byte[] body) = await Ask(context, form);
        CopyHeaders(answer, context.Response);
        // The full length is announced although less follows, so the client can tell that the
        // answer is incomplete. With 1000 bytes and a part of 0.3, it gets 300 and then a broken
        // connection.
        context.Response.ContentLength = body.Length;
        await context.Response.Body.WriteAsync(body.AsMemory(0, (int)(body.Length * part)));
        // Pushes the written bytes out before the abort, which could otherwise discard them.
        await context.Response.Body.FlushAsync();
        await Break(context);
    });

    /// <summary>The server answers, and a letter of it changes on the way.</summary>
    public void Damage(double place) => _spoils.Enqueue(async (context, form) =>
    {
        (HttpResponseMessage answer, byte[] body) = await Ask(context, form);
        // Flips the lowest bit of one byte and keeps the length. A place of 0 is the first byte
        // and 1 the last; 101 bytes at 0.5 give index 50. The body must not be empty.
        body[(int)((body.Length - 1) * place)] ^= 1;
        CopyHeaders(answer, context.Response);
        await context.Response.Body.WriteAsync(body);
    });

    /// <summary>
    /// Answers with the bare status and no body; the server is not asked.
    /// </summary>
    public void Fail(int status) => _spoils.Enqueue((context, _) =>
    {
        context.Response.StatusCode = status;
        return Task.CompletedTask;
    });

    /// <summary>The server does what it was asked, and nobody hears of it.</summary>
    public void Lose() => _spoils.Enqueue(async (context, form) =>
    {
        await Ask(context, form);
        // The wait ends when the game hangs up or when IsSilent is set to false, even if it was
        // not true before.
        await KeepSilent(context);
    });

    /// <summary>The server refuses, having done nothing.</summary>
    public void Refuse(GameServerResult result, ServerStatus status = ServerStatus.OPEN) =>
        Reply(new()
        {
            gameServerResult = result, serverStatus = status, serverOpenTime = new(2026, 3, 2, 12, 0, 0), newestClientVersion = "9.9.9",
        });

    /// <summary>Somebody else answers in the server's place, perhaps with the record of the page.</summary>
    public void Reply(CommonResponse response, string bodyXml = "") => _spoils.Enqueue(async (context, form) =>
    {
        // Splitting at both signs puts names and values in turn: "a=1&b=2" becomes a, 1, b, 2.
        // Read finds a name, takes the entry after it and undoes the URL encoding.
        string[] fields = Encoding.ASCII.GetString(form).Split('&', '=');
        response.commonRequestHash = Read("CommonRequestHash");
        PackedAnswer answer;
        using (new RulesHost(new TestSurroundings()).Enter())
        {
            // The keys are set ahead of the decoding and encoding that follow.
            EncodeUtil.Settings = _getKeys();
            string body = "";
            if (bodyXml.Length > 0)
            {
                // The body is encoded with the key hash and serial number that the game itself
                // sent, so its request has to be decoded first. The hash of the body's length must
                // be in the response before that is serialized into the envelope.
                CommonRequest request = XmlUtil.Deserialize<CommonRequest>(EnvelopeCode.Decode(Read("CommonRequest")), out _)!;
                body = EnvelopeCode.Encode_Body(bodyXml, request.serverClientSessionKeyHash, request.serialNumber);
                response.hash = EnvelopeCode.Hash(body.Length);
            }
            answer = new PackedAnswer(EnvelopeCode.Encode(XmlUtil.Serialize(response, out _)), body);
            // Headers go in before the first write, because they can no longer change once the
            // body has begun.
            IHeaderDictionary headers = context.Response.Headers;
            (headers["HASH"], headers["COMMONRESPONSE"], headers["HOSTNAME"]) = (answer.LengthHash, answer.EncodedLength, "wire");
        }
        await context.Response.WriteAsync(answer.Envelope + answer.Body);

        string Read(string name) => WebUtility.UrlDecode(fields[Array.IndexOf(fields, name) + 1]);
    });

    public async ValueTask DisposeAsync()
    {
        // A delay of 0 gives a token that is already cancelled, so stopping does not wait for
        // requests that are still held open.
        using var stop = new CancellationTokenSource(0);
        await _web.StopAsync(stop.Token);
        await _web.DisposeAsync();
    }

    private async Task Carry(HttpContext context)
    {
        // Files come first, so fetching one works during silence, uses up no spoil and does not
        // show up in Asked.
        if (Files.TryGetValue(context.Request.Path.Value!, out byte[]? file))
        {
            await context.Response.Body.WriteAsync(file);
            return;
        }
        var form = new MemoryStream();
        await context.Request.Body.CopyToAsync(form);
        string page = Path.GetFileNameWithoutExtension(context.Request.Path.Value!);
        // Keeps what follows the last "=", the value of the last form field. It is noted before
        // silence and spoils are considered, so attempts that get no answer are listed too.
        Asked.Enqueue($"{page} {Encoding.ASCII.GetString(form.ToArray()).Split('=')[^1]}");
        if (IsSilent)
        {
            await KeepSilent(context);
            return;
        }
        // The path is tested before anything is dequeued, so a request outside /Pages leaves the
        // queue as it is. Silent requests have returned above and leave it alone too.
        if (context.Request.Path.StartsWithSegments("/Pages") && _spoils.TryDequeue(out Func<HttpContext, byte[], Task>? spoil))
        {
            await spoil(context, form.ToArray());
            return;
        }
        try
        {
            (HttpResponseMessage answer, byte[] body) = await Ask(context, form.ToArray());
            context.Response.StatusCode = (int)answer.StatusCode;
            CopyHeaders(answer, context.Response);
            await context.Response.Body.WriteAsync(body);
        }
        catch (HttpRequestException)
        {
            // A missing or unreachable server looks to the game like a connection that broke.
            await Break(context);
        }
    }

    private async Task<(HttpResponseMessage Answer, byte[] Body)> Ask(HttpContext context, byte[] form)
    {
        string server = _findServer() ?? throw new HttpRequestException("There is no server.");
        using var request = new HttpRequestMessage(HttpMethod.Post, $"http://{server}{context.Request.Path}")
        {
            Content = new ByteArrayContent(form),
        };
        request.Content.Headers.ContentType = MediaTypeHeaderValue.Parse(context.Request.ContentType!);
        // Passes on the host name the game used instead of the address of the server behind.
        request.Headers.Host = context.Request.Host.Value;
        HttpResponseMessage answer = await Web.SendAsync(request);
        return (answer, await answer.Content.ReadAsByteArrayAsync());
    }

    private async Task KeepSilent(HttpContext context)
    {
        using var end = CancellationTokenSource.CreateLinkedTokenSource(context.RequestAborted, _silence.Token);
        Socket line = context.Features.Get<IConnectionSocketFeature>()!.Socket;
        _silent_Dic[line] = true;
        // The empty continuation swallows the cancellation. Without it the await would throw, the
        // line would stay in the dictionary, and the setter of IsSilent would spin without end.
        await Task.Delay(Timeout.Infinite, end.Token).ContinueWith(static _ => { }, TaskScheduler.Default);
        _silent_Dic.TryRemove(line, out _);
        await Break(context);
    }

    private static bool HasHungUp(Socket line)
    {
        try
        {
            // A line becomes readable when data arrives or the other side closes. A client that
            // only waits for its answer sends nothing, so readable is taken as hung up. A socket
            // already disposed counts the same.
            return line.Poll(0, SelectMode.SelectRead);
        }
        catch (ObjectDisposedException)
        {
            return true;
        }
    }

    private static void CopyHeaders(HttpResponseMessage from, HttpResponse to)
    {
        // Only these headers are carried over. One that is absent is skipped, and one with several
        // values makes Single throw.
        foreach (string name in (string[])["HASH", "COMMONRESPONSE", "HOSTNAME"])
            if (from.Headers.TryGetValues(name, out IEnumerable<string>? values)) to.Headers[name] = values.Single();
    }

    private static Task Break(HttpContext context)
    {
        context.Abort();
        return Task.CompletedTask;
    }
}
