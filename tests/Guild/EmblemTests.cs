/*
 * Checks the drawing of a guild emblem and the bench on which it is changed. The first test shows
 * a single layer on a bare node, the second opens the bench through its page. Both need the log-in
 * first, because it loads the game content.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Guild;

public sealed class EmblemTests : GameTest
{
    /// <summary>Pictures come and go with the tables, and guilds keep what they drew.</summary>
    [Fact]
    public void A_layer_whose_picture_is_gone_gets_another_without_complaint()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        var emblem = new DataGuildEmblem();
        emblem.Init();
        // No picture has this id, so Init must find another sprite; a logged error would fail the
        // test in Dispose.
        emblem.symbol2.id = "gone";
        var image = new Image();
        var view = new CompGUIGuildEmblemViewItem { image = image };
        Game.Stage.Add(new Node("Layer", RectShape.Of(10, 10)) { image, view });
        view.Init(emblem.symbol2);
        Assert.NotNull(image.sprite);
    }

    [Fact]
    public void A_tab_opens_its_part_of_the_bench_alone_and_closes_it_again()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.Open(WindowId.Empty);
        GamePage.Pages["emblem"]();
        CompGUIGuildEmblemModifier bench = ((CompGUIWindow_GuildJoin)CompGUIWindowManager.Instance!.CurrentWindow!).dataModifierComp.emblemModifier;
        // Select calls After in order on the same bench, so the second scaleX closes the tab that
        // the first one opened.
        Assert.Equal(["Off On Off", "Off On Off", "Off Off On", "Off Off Off"], new[]
        {
            GuildSymbolValueType.colorR, GuildSymbolValueType.colorG, GuildSymbolValueType.scaleX, GuildSymbolValueType.scaleX,
        }.Select(After));

        string After(GuildSymbolValueType tab)
        {
            bench.FromGUI_TabButtonClicked(tab);
            return $"{bench.designState.SelectedId} {bench.colorState.SelectedId} {bench.scaleState.SelectedId}";
        }
    }
}
