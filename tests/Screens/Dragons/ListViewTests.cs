/*
 * Tests components that fill element groups from the player's data: lists of lines, places of a
 * team, and formations, along with the drop-down that offers sort orders. Group builds an empty
 * group on the stage and hands back a function that reads the ids its rows were given. A test
 * passes such groups to a view, sets or refreshes it, and compares ids, order or element counts.
 * Several tests first save a team or a bond, because the views read these from the player.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Screens;

/// <summary>Views and groups that fill rows with dragons, lines or places.</summary>
public sealed class ListViewTests : DragonScreenTest
{
    [Fact]
    public void Lines_are_listed_by_rarity_and_perhaps_of_one_kind_only()
    {
        CompElementGroup rows = Group(out Func<string[]> shown);
        var view = new CompGUIViewEvolSetGroup { evolsetGroup = rows, characterType = CharacterType.Uncommon };
        view.Refresh();
        string[] all = shown();
        // Sorting is stable, so lines of equal rarity stay as shown and only the order of rarities
        // is tested.
        Assert.Equal(all.OrderBy(static id => Line(id).majorDataCharacter.CharSubTableItem.rarityId), all);

        view.useAttributeId = true;
        view.Set(Dragon(Kiln + 0).CharSubTableItem.MainAttributeSubTableItem!);
        // The dragon given is of fire, so the fire lines must remain, in the order they had
        // before.
        Assert.Equal(all.Where(static id => Line(id).AttributeId == AttributeId.Fire), shown());
    }

    /// <summary>Free dragons come first; nobody accompanies itself, and who has too few stars stays at home.</summary>
    [Fact]
    public void Only_grown_dragons_are_asked_to_come_along()
    {
        // Makes kiln the companion of tidebell, so that two lines are no longer free.
        CheatActionItem_Character_Bind.Run(Game.PlayerData, Game.DeviceUtcNow, "tidebell", "kiln", 0);
        CompElementGroup rows = Group(out Func<string[]> shown);
        var view = new CompGUIViewBindableEvolSetGroup { elementGroup = rows };
        var place = new Node("Place", active: false) { view };
        Game.Stage.Add(place);
        // The place is still inactive: setting the line fills no rows until the place is switched
        // on.
        view.Set(Line("moth"));
        Assert.Empty(shown());

        place.SetActive(true);
        string[] ids = shown();
        // The two bound lines close the list. Sorting them here leaves their order among
        // themselves open.
        Assert.Equal(["kiln", "tidebell"], ids[^2..].Order());
        Assert.DoesNotContain("moth", ids);
        // The best stage of a line decides, and it needs at least three stars.
        Assert.All(ids, static id => Assert.InRange(Line(id).Get_BestDataCharacter()!.CharSubTableItem.starCount, 3, 9));
        // The free lines, all but the last two, run from the strongest to the weakest.
        Assert.Equal(ids[..^2].OrderByDescending(static id => Line(id).Get_BestPowerAmount()), ids[..^2]);
    }

    [Fact]
    public void A_team_lies_on_open_places_between_locked_ones()
    {
        CompElementGroup locked = Group(out _), open = Group(out _), dragons = Group(out _);
        var strip = new CompGUITeamPreset { lockIconGroup = locked, openIconGroup = open, charIconGroup = dragons };
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, Game.DeviceUtcNow, TeamPresetId.Campaign, [Kiln + 0, Tidebell + 1]);
        strip.Set(ModeId.Campaign, TeamPresetId.Campaign);
        strip.Refresh();
        // Of the three open places the team of two fills two, and the third shows no dragon.
        Assert.Equal((6, 3, 2), (locked.ElementCount, open.ElementCount, dragons.ElementCount));
    }

    /// <summary>Leafing ends at the first and the last formation, and a place without a dragon stays empty.</summary>
    [Fact]
    public void Formations_of_the_team_s_size_are_leafed_through()
    {
        CompElementGroup marks = Group(out _), slots = Group(out _), dragons = Group(out _);
        var formation = new CompGUIFormation { slotGroup = slots, charGroup = dragons, usePlayerData = true };
        var selector = new CompGUIFormationSelector { compIndexGroup = marks, selectedIndexGo = new Node("Selected"), compGUIFormation = formation };
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, Game.DeviceUtcNow, TeamPresetId.RankingPVP_0, [Kiln + 0, Tidebell + 1]);
        selector.SetFormationIdArray(3);
        // This id is not one of the formations for three that the selector was just given. After
        // it and a step back, the selector must stand on the first of them.
        selector.SetCurrentIndex("Formation6_0");
        selector.SetCharIdArray(Characters.Get_DataTeamPreset(TeamPresetId.RankingPVP_0)!);
        selector.Refresh();
        selector.Prev();
        Assert.Equal("Formation3_0", selector.CurrentFormationId);
        // Two dragons on three places: the third element exists but is hidden.
        Assert.Equal([true, true, false], dragons.Get_Element_List(true).Select(static dragon => dragon.ActiveSelf));
        // Nine steps are more than the formations from index 0 to 3, so leafing has to stop at the
        // last instead of starting over.
        for (int i = 0; i < 9; i++) selector.Next();
        // The mark for the selection moves by changing its parent, so it must now hang under the
        // fourth index.
        Assert.Equal(("Formation3_3", marks.Get_Element(3)), (selector.CurrentFormationId, selector.selectedIndexGo.Parent));

        // Moves a place, saves, and leafs away and back. The dragon then has to stand at the saved
        // position, not at the one the formation started with.
        slots.Get_Element(1).LocalPosition = new Vector3(5, 6, 0);
        formation.Save();
        selector.Prev();
        selector.Next();
        Assert.Equal(new Vector3(5, 6, 0), dragons.Get_Element(1).LocalPosition);
    }

    [Fact]
    public void Orders_without_letters_leave_names_out()
    {
        // Set before the drop-down is built, since the language decides which orders it offers.
        ROzureduraConfig.Set_Language("ChineseSimplified");
        List<CharSortingDropType> heard = [];
        Node menu = Kit.Dropdown("Order", RectShape.Of(300, 60), out Dropdown list, out _);
        var order = new CompGUICharAlignDropdown { dropdown = list, OnSelected = { heard.Add } };
        Game.Stage.Add(menu.With(order));
        Assert.Equal(8, order.dropdown.options.Count);
        // With the name orders left out, 6 and 7 are the last two of eight positions and must be
        // translated into the orders that stand there.
        order.OnValueChanged(6);
        order.OnValueChanged(7);
        Assert.Equal([CharSortingDropType.TakeDesc, CharSortingDropType.TakeAsec], heard);
    }

    /// <summary>
    /// Static and reached through MyPlayerData, so that the static lambdas of the tests can use it.
    /// </summary>
    private static DataEvolutionSet Line(string id) =>
        JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataEvolutionSet(id)!;

    /// <summary>Rows that remember the line they were given.</summary>
    private CompElementGroup Group(out Func<string[]> shown)
    {
        var group = new CompElementGroup { template = static () => new Node("Row") { new LineName() } };
        Game.Stage.Add(new Node("Rows") { group });
        // Reads the rows anew at each call, so one function serves before and after a change.
        shown = () => [.. group.Get_Element_List(false).Select(static row => row.Get<LineName>()!.Id)];
        return group;
    }

    /// <summary>
    /// A view hands a row its line through ISet, so this component sees just what the view gave.
    /// </summary>
    private sealed class LineName : Component, ISet<DataEvolutionSet>
    {
        public string Id { get; private set; } = "";

        public void Set(DataEvolutionSet p_T) => Id = p_T.evolSetId;
    }
}
