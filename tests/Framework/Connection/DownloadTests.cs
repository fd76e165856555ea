using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Connection;

/// <summary>What the client fetches beside the pages of its game server.</summary>
public sealed class DownloadTests : OnlineTest
{
    private const string Dot = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==";

    public DownloadTests()
    {
        Online.StartGame();
        Wire.Files["/text"] = "용"u8.ToArray();
        Wire.Files["/dot"] = Convert.FromBase64String(Dot);
    }

    [Fact]
    public void Texts_and_pictures_arrive_whole_or_not_at_all()
    {
        Assert.Equal("용", Fetch(ItemType.STRING, "text", OptionType.CHECK_BYTES, 3).downloadedObject);
        Assert.Equal(Vector2.One, Assert.IsType<Sprite>(Fetch(ItemType.TEXTURE2D, "dot").downloadedObject).Size);
        Assert.Null(Fetch(ItemType.TEXTURE2D, "text").downloadedObject);
        JWWW.JWWWItem cut = Fetch(ItemType.STRING, "text", OptionType.CHECK_BYTES, 4);
        Assert.Equal((null, "ERROR : Bytes is different!"), (cut.downloadedObject, cut.errorMessage));
        Assert.False(JWWW.IsBusy || JWWW.IsWaitingGameServerResponse);
    }

    [Fact]
    public void Whoever_asked_is_called_by_name_while_he_is_there()
    {
        var asker = new Asker();
        Game.Stage.Add(new Node("Asker") { asker });
        var callback = new JWWW.JWWWCallback(asker, "Take");
        JWWW.JWWWItem item = Fetch(ItemType.STRING, "text");
        callback.Run(item);
        Assert.Equal("용", asker.Text);
        asker.Node.Destroy();
        Game.Frame();
        callback.Run(item);
        Assert.Single(Game.TakeErrors());
    }

    [Fact]
    public void A_plain_call_tells_how_it_went()
    {
        var told = new List<string>();
        JWWW.SimpleWWW($"http://{Wire.Address}/text", null, www => told.Add(www.Text));
        JWWW.SimpleWWW("http://127.0.0.1:1/", [new("a", "b")], static _ => { }, _ => told.Add("failed"));
        Online.Until(() => told.Count == 2);
        Assert.Equal(["failed", "용"], told.Order(StringComparer.Ordinal));
        Assert.Single(Game.TakeErrors());
    }

    private JWWW.JWWWItem Fetch(ItemType p_Type, string p_File, params object[] p_Options)
    {
        JWWW.JWWWItem? done = null;
        JWWW.Request(p_Type, $"http://{Wire.Address}/{p_File}", "", JWWW.Option(p_Options), new(item => done = item));
        Online.Until(() => done != null);
        return done!;
    }

    private sealed class Asker : Component
    {
        public object? Text { get; private set; }

        private void Take(JWWW.JWWWItem p_Item) => Text = p_Item.downloadedObject;
    }
}
