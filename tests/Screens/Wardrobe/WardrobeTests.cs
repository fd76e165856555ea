/*
 * Plays through the GoddessCloth window as a player would and compares what the stage shows with
 * what the player's data holds. xUnit runs the constructor before every test, so each one starts
 * logged in, with the window open and the dress in Drawing clicked but not yet made. From there
 * the tests click, wait and look up nodes by name.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Wardrobe;

public sealed class WardrobeTests : GameTest
{
    private const string Worn = "Cloth_Morning", Drawing = "Cloth_Harbour";

    public WardrobeTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.Open(WindowId.GoddessCloth);
        Game.Click(Drawing);
    }

    private SubPlayerData_GoddessCloth Clothes => Game.PlayerData.Get_SubPlayerData<SubPlayerData_GoddessCloth>();

    [Fact]
    public void She_tries_on_what_is_looked_at()
    {
        Assert.Equal(("goddess_01", Worn), (Game.Find("Goddess").Get<ModelView>()!.modelName, Clothes.dressedClothId));
        Assert.Equal("Chosen", Game.Find(Drawing).Children[0].Name);
        Assert.Equal("80", Game.TextOf("Sew/Count"));
        Assert.Null(Game.Stage.FindActive("Wear"));
        Node[] lines = [.. Game.Find("Details/Lines").Children];
        Assert.NotEmpty(lines);
        // A dress that is not made yet has no present value to compare with, so only the next
        // value may show.
        Assert.All(lines, static line => Assert.Equal((false, false), (line.Find("Now1")!.ActiveSelf, line.Find("Arrow")!.ActiveSelf)));
        // The text stands in Next1 or Next2, whichever is active.
        Assert.Equal(["3", "10%"], lines.Select(static line => (line.Find("Next1")!.ActiveSelf ? line.Find("Next1")! : line.Find("Next2")!).Get<Text>()!.text));
    }

    [Fact]
    public void A_dress_that_was_made_can_be_put_on_at_once()
    {
        Game.Click("Sew");
        Game.Wait(0.3);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        Assert.Equal((1, Drawing), (Clothes.Get_DataCloth(Drawing)!.level, Clothes.dressedClothId));
        Assert.NotNull(Game.Stage.FindActive("IsWorn"));

        // Sewing has already put the new dress on, so another one must be chosen before Wear is of
        // use.
        Game.Click(Worn);
        Game.Click("Wear");
        Assert.Equal(Worn, Clothes.dressedClothId);
    }

    [Fact]
    public void The_finest_dress_costs_nothing_more()
    {
        CheatActionItem_GoddessCloth_AddLevel.Run(Game.PlayerData, JTimer.Get_UTCNow(), Worn, 100);
        Game.Click(Worn);
        Assert.Null(Game.Stage.FindActive("Sew"));
        Assert.NotNull(Game.Stage.FindActive("Most"));
    }

    [Fact]
    public void An_unfolded_sheet_is_still_unfolded_when_the_player_comes_back()
    {
        Game.Click("Total/Toggle");
        Game.Press(Key.Escape);
        // Without this check a window that never closed would pass as well.
        Assert.Null(Game.Stage.FindActive("GoddessCloth"));
        Game.Open(WindowId.GoddessCloth);
        Assert.NotNull(Game.Stage.FindActive("Sheet"));
    }
}
