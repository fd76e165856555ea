using System.Net;
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;

namespace ROzuredura.Server;

/// <summary>The authority over the game's players. It can be reached from this machine only.</summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>Thousands of actions fit in, and a game sends dozens.</summary>
    private const int MaxRequestBytes = 512 * 1024;

    private const string PageFolder = "/Pages/", PageEnding = ".aspx", CountryPath = "/public/api/getCountryCodeByIp";

    private static readonly FormOptions Form = new()
    {
        ValueCountLimit = 64, KeyLengthLimit = 64, ValueLengthLimit = MaxRequestBytes, BufferBodyLengthLimit = MaxRequestBytes
    };

    private readonly WebApplication _web;
    private readonly GameWorld _world;

    private GameServer(WebApplication p_Web, GameWorld p_World) => (_web, _world) = (p_Web, p_World);

    /// <summary>Host and port.</summary>
    public string Address { get; private set; } = "";

    public static async Task<GameServer> Start(ServerOptions p_Options)
    {
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.Listen(IPAddress.Loopback, p_Options.Port);
            kestrel.Limits.MaxRequestBodySize = MaxRequestBytes;
            kestrel.AddServerHeader = false;
        });
        var server = new GameServer(builder.Build(), new GameWorld(p_Options));
        server._web.Run(server.Answer);
        await server._web.StartAsync();
        server.Address = new Uri(server._web.Urls.Single()).Authority;
        return server;
    }

    /// <summary>
    /// Has a server action done to a player at his next request: "10001
    /// Shop_Refund &lt;shopItemId&gt;shop_item_gem_1&lt;/shopItemId&gt;".
    /// </summary>
    /// <returns>What is wrong with the order; empty when it was taken.</returns>
    public string Order(string order) => _world.Order(order);

    /// <summary>Lets running requests end first.</summary>
    public async ValueTask DisposeAsync()
    {
        await _web.StopAsync();
        await _web.DisposeAsync();
        _world.Dispose();
    }

    private async Task Answer(HttpContext p_Context)
    {
        if (Is_FromWebPage(p_Context.Request))
        {
            p_Context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }
        string path = p_Context.Request.Path.Value ?? "";
        if (path.StartsWith(PageFolder, StringComparison.Ordinal) && path.EndsWith(PageEnding, StringComparison.Ordinal))
            await Answer_Page(p_Context, path[PageFolder.Length..^PageEnding.Length]);
        else if (path == CountryPath)
            await CountryService.Answer(p_Context.Response, _world.Options.CountryCode);
        else if (path == "/")
            await p_Context.Response.WriteAsync("The game server is here.");
        else
            p_Context.Response.StatusCode = StatusCodes.Status404NotFound;
    }

    /// <summary>Browsers can reach this machine too. They name the page that sends them, or the name that it gave to this address.</summary>
    private static bool Is_FromWebPage(HttpRequest p_Request) =>
        p_Request.Headers.Origin.Count > 0
        || !(p_Request.Host.Host == "localhost"
            || (IPAddress.TryParse(p_Request.Host.Host, out IPAddress? address) && IPAddress.IsLoopback(address)));

    private async Task Answer_Page(HttpContext p_Context, string p_Page)
    {
        if (!p_Context.Request.HasFormContentType)
        {
            p_Context.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }
        PostedRequest posted;
        try
        {
            IFormCollection form = await p_Context.Request.ReadFormAsync(Form, p_Context.RequestAborted);
            posted = new(
                p_Page, p_Context.Request.Host.Value ?? Address, form["CommonRequest"].ToString(), form["CommonRequestHash"].ToString(),
                form["Request"].ToString());
        }
        catch (Exception error) when (error is InvalidDataException or BadHttpRequestException)
        {
            p_Context.Response.StatusCode = (error as BadHttpRequestException)?.StatusCode ?? StatusCodes.Status413PayloadTooLarge;
            return;
        }

        // From here to the packed answer nothing waits: the rules belong to one thread.
        if (_world.Answer(posted) is not { } answer)
        {
            p_Context.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }
        p_Context.Response.Headers["HASH"] = answer.LengthHash;
        p_Context.Response.Headers["COMMONRESPONSE"] = answer.EncodedLength;
        // Windows lets computers be named in any script, of which a header takes only the Latin one.
        p_Context.Response.Headers["HOSTNAME"] = Uri.EscapeDataString(_world.Options.HostName);
        p_Context.Response.ContentLength = answer.Envelope.Length + answer.Body.Length;
        await p_Context.Response.WriteAsync(answer.Envelope + answer.Body, Encoding.ASCII);
        await p_Context.Response.CompleteAsync();
        _world.Tidy();
    }
}
