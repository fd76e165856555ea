/*
 * Tests the window in which dragons are let go in exchange for dreams. A test arranges the copies
 * a player has, touches dragons in the list and compares the strip of chosen ones, read from left
 * to right by Chosen. LetGo opens a question, and only the answer given by AnswerYes changes the
 * player's data. Some tests change that data while the window or the question is open, to see that
 * list and request follow it.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Screens;

public sealed class ExtractionTests : DragonScreenTest
{
    private long Dreams => Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_DragonSoul)!.Count;

    [Fact]
    public void Each_touch_chooses_one_copy_and_a_touch_on_the_chosen_keeps_one()
    {
        // Two more make three copies of stage 0, which the list later shows as "/3".
        Give(Kiln + 0, 2);
        Game.Open(WindowId.Extraction);
        Assert.True(Game.Find("Tip").IsActive);
        foreach (int stage in new[] { 0, 0, 1 }) Touch(Kiln + stage);
        // The latest choice stands leftmost, and repeated touches raise the count of one entry.
        Assert.Equal([(Kiln + 1, "x1"), (Kiln + 0, "x2")], Chosen());
        Assert.Equal(("2", "/3"), (Game.TextOf($"kiln/{Kiln}0/Count/Chosen"), Game.TextOf($"kiln/{Kiln}0/Count/All")));
        // A copy of stage 0 brings 15 dreams, so the two make 30 and the single stage 1 adds the
        // other 30.
        Assert.Equal("60", Game.TextOf("Dreams/First"));

        // In the strip a click takes one copy back: x2 becomes x1, and the next click removes the
        // entry.
        Game.Click($"Deck/{Kiln}0");
        Assert.Equal([(Kiln + 1, "x1"), (Kiln + 0, "x1")], Chosen());
        Game.Click($"Deck/{Kiln}0");
        Game.Click($"Deck/{Kiln}1");
        Assert.Empty(Chosen());
        Assert.True(Game.Find("Tip").IsActive);
    }

    [Fact]
    public void Who_has_to_stay_is_told_why()
    {
        Give(Kiln + 4, 2);
        Dragon(Moth + 0).isExtractable = false;
        Game.Open(WindowId.Extraction);
        Game.Click("LetGo");
        Assert.Equal("Choose the dragons that want to go.", Notice);
        (string Id, int Copies, string Refusal)[] cases =
        [
            (Moth + 0, 0, "This dragon is locked."),
            (Kiln + 4, 2, "Keep one, or nobody remembers its tricks."),
        ];
        foreach ((string id, int copies, string refusal) in cases)
        {
            // One touch more than may be chosen: the locked dragon refuses the first, stage 4
            // accepts two and refuses the third.
            for (int i = 0; i <= copies; i++) Touch(id);
            // The id stands on both sides so that a failure names the case.
            Assert.Equal((id, refusal), (id, Notice));
        }
        // Stage 2 gets no entry, and the second touch on stage 0 leaves it at x1. The refused
        // touches before have not disturbed the two copies of stage 4.
        foreach (int stage in new[] { 2, 0, 0 }) Touch(Kiln + stage);
        Assert.Equal([(Kiln + 0, "x1"), (Kiln + 4, "x2")], Chosen());
    }

    [Fact]
    public void Those_who_leave_are_gone_and_their_dreams_stay()
    {
        // This dragon is the whole team, so once it has left, the team filter has to count (0).
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, Game.DeviceUtcNow, TeamPresetId.Campaign, [Kiln + 0]);
        Game.Open(WindowId.Extraction);
        Touch(Kiln + 0);
        long before = Dreams;
        Game.Click("LetGo");
        Game.Wait(0.5);
        Assert.Equal("15", Game.TextOf("Main/Count"));
        AnswerYes();
        Assert.Equal((before + 15, 0), (Dreams, Dragon(Kiln + 0).count));
        Assert.Equal("They left you this", Game.TextOf("Window/Title"));
        // The first yes lets the dragon go, this one closes the window with the gift. Both have
        // their button at the same path.
        AnswerYes();
        Assert.Empty(Chosen());
        Assert.True(Game.Find("Lines/kiln").IsActive);
        Assert.Contains("(0)", Game.Find("Filter").Get<Dropdown>()!.options[(int)EvolSetFilterType.OnlyTeam]);
    }

    [Fact]
    public void Whoever_comes_while_the_list_is_open_is_counted()
    {
        Game.Open(WindowId.Extraction);
        Touch(Kiln + 1);
        // The copies arrive without reopening the window, so the list has to follow the data by
        // itself and still keep the choice.
        Give(Kiln + 0, 2);
        Assert.Equal("/3", Game.TextOf($"kiln/{Kiln}0/Count/All"));
        Assert.Equal([(Kiln + 1, "x1")], Chosen());
    }

    [Fact]
    public void Nobody_leaves_who_was_locked_meanwhile()
    {
        Game.Open(WindowId.Extraction);
        Touch(Kiln + 0);
        Game.Click("LetGo");
        Game.Wait(0.5);
        // The lock comes after the question was asked, so the check made while choosing is not
        // enough: the request itself has to be refused, leaving copy and choice as they were.
        Dragon(Kiln + 0).isExtractable = false;
        AnswerYes();
        Game.TakeErrors();
        Assert.Equal(1, Dragon(Kiln + 0).count);
        Assert.Equal([(Kiln + 0, "x1")], Chosen());
    }

    [Fact]
    public void Whoever_lacks_dreams_for_an_evolution_finds_them_here()
    {
        OpenDetail(Kiln + 1);
        Game.Click("EvolveRow");
        Game.Click("EvolutionPop/MoreDragons");
        Assert.Equal(WindowId.Extraction, CompGUIWindowManager.Instance!.currentWindowId);
        // Going back has to lead to the detail window from which the player came, not to the empty
        // one.
        Game.Press(Key.Escape);
        Assert.Equal(WindowId.DragonDetail, CompGUIWindowManager.Instance.currentWindowId);
    }

    /// <summary>
    /// The list groups dragons by line, so the path is the line's id and then the dragon's, as in
    /// kiln/dragon_fire_epic_kiln_0.
    /// </summary>
    private void Touch(string id) => ScrollAndClick($"{Dragon(id).DataEvolSet.evolSetId}/{id}");

    private void AnswerYes()
    {
        Game.Click("Window/Confirm");
        Game.Wait(0.5);
    }

    /// <summary>As the strip shows them, from left to right.</summary>
    private (string Id, string Count)[] Chosen() =>
        [.. Game.Find("Deck/Row").Children.Select(static item => (item.Name, item.Get<CompGUIExtractionDeckItem>()!.countText!.text))];
}
