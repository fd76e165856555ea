/*
 * Checks web calls and the host check against an HTTP listener on the local machine. The test
 * class is created anew for each test, so each one gets its own server and port, closed again by
 * Dispose. A call is under way as soon as it is created; the test then lets Answer receive the
 * request and reply, and waits with Finish before it reads the result.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Web;

public sealed class WebCallTests : IDisposable
{
    private readonly HttpListener _server = new();
    private readonly string _address;

    /// <summary>Another program may take the free port between the question and the answer.</summary>
    public WebCallTests()
    {
        while (true)
        {
            // Port 0 lets the system choose a free port, which is read from the probe and given up
            // again so that the server can take it.
            using var probe = new TcpListener(IPAddress.Loopback, 0);
            probe.Start();
            _address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/";
            probe.Stop();
            _server.Prefixes.Clear();
            _server.Prefixes.Add(_address);
            try
            {
                _server.Start();
                return;
            }
            catch (HttpListenerException)
            {
                // The port was taken in the meantime; a fresh listener replaces the failed one and
                // the loop asks for another port.
                _server = new();
            }
        }
    }

    public void Dispose() => _server.Close();

    [Fact]
    public async Task A_form_arrives_with_repeated_fields_and_headers_and_the_answer_with_its_own()
    {
        // Each syllable is three bytes in UTF-8 and nine characters when escaped, so this field
        // alone sends 1.8 million characters.
        string large = new('가', 200_000);
        using var call = WebCall.Post(
            _address,
            [new("Request", "a+b &=용"), new("Request", "2"), new("Large", large)],
            [new("Hash", "h1"), new("Cookie", "id=7")]);
        string sent = await Answer(
            request => Assert.Equal(("h1", "id=7", "POST"), (request.Headers["Hash"], request.Headers["Cookie"], request.HttpMethod)),
            200, "답", ("COMMONRESPONSE", "12"));
        Finish(call);
        // The header was sent in capitals and is found in another spelling; one that is missing
        // gives null.
        Assert.Equal((null, "답", "12", null, 1f), (call.Error, call.Text, call.Header("CommonResponse"), call.Header("none"), call.Progress));
        // The repeated field arrives twice and in its given order, so the fields must not pass
        // through a dictionary.
        Assert.Equal($"Request={WebUtility.UrlEncode("a+b &=용")}&Request=2&Large={WebUtility.UrlEncode(large)}", sent);
    }

    [Fact]
    public async Task A_refusal_names_its_status_and_keeps_the_answer()
    {
        using var call = WebCall.PostJson(_address, "{\"a\":1}");
        Assert.Equal(
            "{\"a\":1}",
            await Answer(request => Assert.StartsWith("application/json", request.ContentType, StringComparison.Ordinal), 503, "closed"));
        Finish(call);
        // A status of refusal counts as an error, yet the body of the answer can still be read.
        Assert.Contains("503", call.Error, StringComparison.Ordinal);
        Assert.Equal("closed", call.Text);
    }

    [Fact]
    public void Abort_time_out_and_a_bad_address_end_the_call_with_an_error()
    {
        using WebCall aborted = WebCall.Get(_address), late = WebCall.Get(_address, timeout: 0.05f), wrong = WebCall.Get("nowhere");
        Assert.False(aborted.IsDone);
        aborted.Abort();
        // The server never replies here, so the first call ends by Abort, the second by its limit
        // of 0.05 seconds and the third by an address that is not a full one.
        foreach (WebCall call in new[] { aborted, late, wrong })
        {
            Finish(call);
            Assert.NotNull(call.Error);
        }
    }

    [Fact]
    public void A_host_that_listens_is_reachable()
    {
        var open = new HostCheck(new Uri(_address));
        // Nobody answers a request on this server, so being reachable cannot depend on a reply.
        Assert.True(SpinWait.SpinUntil(() => open.IsDone, 10_000) && open.IsReachable);
        _server.Stop();
        var closed = new HostCheck(new Uri(_address));
        Assert.True(SpinWait.SpinUntil(() => closed.IsDone, 10_000) && !closed.IsReachable);
    }

    /// <summary>
    /// Waits at most ten seconds, so a call that never ends fails the test instead of hanging it.
    /// </summary>
    private static void Finish(WebCall call) => Assert.True(SpinWait.SpinUntil(() => call.IsDone, 10_000));

    /// <summary>
    /// Takes the next request, checks it, reads its whole body and only then replies. It returns
    /// the body as sent, still escaped. If the check throws, no reply goes out; if no request comes
    /// within 20 seconds, the wait throws.
    /// </summary>
    private async Task<string> Answer(Action<HttpListenerRequest> check, int status, string text, params (string Name, string Value)[] headers)
    {
        HttpListenerContext context = await _server.GetContextAsync().WaitAsync(TimeSpan.FromSeconds(20));
        check(context.Request);
        string sent = await new StreamReader(context.Request.InputStream, Encoding.UTF8).ReadToEndAsync();
        context.Response.StatusCode = status;
        foreach ((string name, string value) in headers) context.Response.Headers[name] = value;
        context.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: true);
        return sent;
    }
}
