/*
 * Tests the list of uncommon dragons, where teams are edited, lessons given and lines filtered and
 * ordered. Most tests open the list directly or through EditLeague, which sets up the editing of a
 * ranking team first; Touch then picks a dragon stage as a player would. A choice lives in the
 * window until it is saved, so tests compare the saved preset with what the slots show. Shown and
 * OptionOf translate between nodes on the stage and line ids or option texts. Several tests close
 * and open the window again to see what it keeps.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Screens;

public sealed class DragonListTests : DragonScreenTest
{
    /// <summary>
    /// Asks for the window by its id instead of the current one, so it also works before the window
    /// opens and while another is in front.
    /// </summary>
    private static CompGUIWindow_UncommonDragonManage Screen =>
        CompGUIWindowManager.Instance!.Get_Window<CompGUIWindow_UncommonDragonManage>(WindowId.UncommonDragonManage)!;

    private DataTeamPreset League => Characters.Get_DataTeamPreset(TeamPresetId.RankingPVP_0)!;

    [Fact]
    public void A_team_is_put_together_by_touch_and_saved()
    {
        EditLeague();
        // Moth + 2 takes the place of Moth + 1, for a line has one member in a team. Touching it
        // again takes it out, and Kiln + 1 then replaces Kiln + 0 in the first place. Drizzle + 1,
        // touched while three lines were in, isn't in the saved team.
        foreach (string id in new[] { Kiln + 0, Tidebell + 1, Moth + 1, Moth + 2, Drizzle + 1 }) Touch(id);
        Touch(Moth + 2);
        Touch(Kiln + 1);
        // Until Save is clicked the touches are known to the window alone.
        Assert.Empty(League.CharacterId_List);
        Game.Click("Orders/Save");
        Assert.Equal([Kiln + 1, Tidebell + 1], League.CharacterId_List);
        Assert.Equal($"{League.Get_TotalPowerAmount():n0}", Game.TextOf("Power"));

        // The concatenation runs from left to right, so the 1 is appended to the name as a digit.
        Game.Click("Team/" + Kiln + 1);
        Assert.Equal(WindowId.DragonDetail, CompGUIWindowManager.Instance!.currentWindowId);
    }

    [Fact]
    public void Who_is_elsewhere_says_so()
    {
        // Makes kiln a companion of tidebell, so a touch on Kiln + 0 must be refused, while moth
        // is barred by the window's own parameter.
        CheatActionItem_Character_Bind.Run(Game.PlayerData, Game.DeviceUtcNow, "tidebell", "kiln", 0);
        EditLeague(unusable: "moth");
        Touch(Kiln + 2);
        Assert.Equal("", Notice);
        Touch(Kiln + 0);
        Assert.Equal("It already accompanies another dragon.", Notice);
        Find(Moth + 0, out CompGUIManageEvolSetItem line);
        ScrollAndClick($"{line.Node.Name}/Elsewhere");
        Assert.Equal("In your other team", Notice);
    }

    [Fact]
    public void A_free_place_invites_and_a_locked_one_tells_who_opens_it()
    {
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, Game.DeviceUtcNow, TeamPresetId.Campaign, [Kiln + 0]);
        Game.Open(WindowId.UncommonDragonManage);
        // The slot gets a name of its own so that the click path can single it out.
        Game.Find("Team").Children[5].Name = "Locked";
        Game.Click("Team/Locked");
        Assert.Equal("The lab can make room for more.", Notice);
        Assert.True(CompGUITutorialQuest.Instance.IsShowGuideArrow);
        Game.Find("Team").Children[1].Name = "Free";
        Game.Click("Team/Free");
        Assert.Equal(CompGUIWindow_UncommonDragonManage.StateType.EditDeck, Screen.param.stateType);
        Assert.False(CompGUITutorialQuest.Instance.IsShowGuideArrow); // it would have a member taken out of the team
    }

    [Fact]
    public void Whoever_hatches_while_the_list_is_open_joins_it()
    {
        DataEvolutionSet line = Dragon(Moth + 0).DataEvolSet;
        // Clearing the stages makes the line one the player has never had, which is why it has no
        // active row at first.
        foreach (DataCharacter stage in line.DataCharacter_List) (stage.everHave, stage.count) = (false, 0);
        Game.Open(WindowId.UncommonDragonManage);
        string filter = Screen.filterDropdown.selectedText!.text;
        Assert.Null(Game.Stage.FindActive(line.evolSetId));
        Give(line.majorDataCharacter.characterId, 1);
        Assert.NotNull(Game.Stage.FindActive(line.evolSetId));
        // The drop-down's captions carry counts, as in "Tide (6)", so a newcomer must change the
        // text.
        Assert.NotEqual(filter, Screen.filterDropdown.selectedText.text);
    }

    [Fact]
    public void Whoever_joins_the_team_while_the_list_is_open_stays_in_it()
    {
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, Game.DeviceUtcNow, TeamPresetId.Campaign, [Kiln + 0]);
        Game.Open(WindowId.UncommonDragonManage);
        Give(Moth + 0, 1);
        // The newcomer has joined the campaign team by itself and fills the second place.
        Assert.Equal("Char", Screen.GetDeckItemStateName(1));
        // Editing starts and is confirmed without a touch. A window still holding the team from
        // its opening would save Kiln + 0 alone and drop the newcomer.
        Screen.OnEditDeckButtonClicked();
        Screen.OnConfirmDeckButtonClicked();
        Assert.Equal([Kiln + 0, Moth + 0], Characters.Get_DataTeamPreset(TeamPresetId.Campaign)!.CharacterId_List);
    }

    [Fact]
    public void A_refused_team_is_not_shown_as_saved()
    {
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, Game.DeviceUtcNow, TeamPresetId.RankingPVP_0, [Tidebell + 1]);
        EditLeague();
        Touch(Kiln + 0);
        // The binding comes after the touch, so the choice was allowed when made and only the
        // saving is refused.
        CheatActionItem_Character_Bind.Run(Game.PlayerData, Game.DeviceUtcNow, "moth", "kiln", 0);
        Game.Click("Orders/Save");
        Game.TakeErrors();
        // The slots must fall back to the saved team: Tidebell + 1 first and the second place free
        // again.
        Assert.Equal(("The team stayed as it was.", Tidebell + 1), (Notice, Game.Find("Team").Children[0].Name));
        Assert.Equal("Slot", Screen.GetDeckItemStateName(1));
    }

    [Fact]
    public void Leaving_an_edited_team_asks()
    {
        // The round without saving must come first, because the other leaves a member in the
        // league team. The count is 0 after the first and 1 after the second.
        foreach (bool isSaved in new[] { false, true })
        {
            EditLeague();
            Touch(Kiln + 0);
            Game.Press(Key.Escape);
            Assert.Equal(WindowId.UncommonDragonManage, CompGUIWindowManager.Instance!.currentWindowId);
            if (isSaved) Game.Press(Key.Return);
            else Game.Click("JPopWindow/Sub");
            Game.Wait(0.5);
            Assert.Equal((WindowId.Empty, isSaved ? 1 : 0), (CompGUIWindowManager.Instance.currentWindowId, League.Count));
            // Opened again to see that the slot agrees with what was saved and not with the
            // abandoned choice.
            Game.Open(WindowId.UncommonDragonManage);
            Assert.Equal(isSaved ? "Char" : "Slot", Screen.GetDeckItemStateName(0));
            CompGUIWindowManager.Instance.Close_Window();
        }
    }

    [Fact]
    public void A_look_at_the_other_list_loses_the_choice_but_not_the_place()
    {
        EditLeague();
        Touch(Kiln + 0);
        // The default is zero, which differs from the 1 of a freshly opened list, so the two can
        // be told apart below.
        Screen.listScroll!.normalizedPosition = default;
        Game.Click("GUIHUD/Tabs/Tab");
        Assert.Equal(WindowId.CommonDragonManage, CompGUIWindowManager.Instance!.currentWindowId);
        DragonTabs.Open(1);
        Assert.Equal(0, Screen.listScroll.normalizedPosition.Y);
        Assert.Equal("Slot", Screen.GetDeckItemStateName(0));
        CompGUIWindowManager.Instance.Close_Window();
        EditLeague();
        // Closing the window, unlike changing the tab, forgets the place and starts at 1 again.
        Assert.Equal(1, Screen.listScroll.normalizedPosition.Y);
    }

    [Fact]
    public void The_list_is_filtered_and_ordered_by_drop_downs()
    {
        Game.Open(WindowId.UncommonDragonManage);
        Assert.Equal(24, Shown().Length);
        Game.Click("Filter");
        Game.Click(OptionOf("Tide (6)"));
        Game.Click("Order");
        Game.Click(OptionOf("Name"));
        // Names are looked up from the ids in row order and compared with a sort by the current
        // culture, so the order is tested and not just the set.
        string[] names = [.. Shown().Select(id => Characters.Get_DataEvolutionSet(id)!.majorDataCharacter.CharSubTableItem.CharacterName)];
        Assert.Equal(6, names.Length);
        Assert.Equal(names.Order(StringComparer.CurrentCulture), names);

        CompGUIWindowManager.Instance!.Close_Window();
        Game.Open(WindowId.UncommonDragonManage);
        // The filter outlives the closing of the window, so 6 of the 24 lines are shown without
        // choosing it again.
        Assert.Equal(6, Shown().Length);

        Assert.Null(Game.FindIfAny("Nobody/Words"));
        CompGUIWindowManager.Instance.Close_Window();
        // With an empty team the filter for team members matches nobody, which brings up the words
        // for an empty list.
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, Game.DeviceUtcNow, TeamPresetId.Campaign, []);
        Game.Open(WindowId.UncommonDragonManage);
        Game.Click("Filter");
        Game.Click(OptionOf("In the team (0)"));
        Game.Frame();
        Assert.Equal("Nobody here right now.", Game.TextOf("Nobody/Words"));
    }

    [Fact]
    public void Every_order_can_be_chosen_in_a_low_window()
    {
        // The low window is set before opening, so that the options have to fit into little
        // height.
        Game.Stage.Display.Size = new(1600, 900);
        Game.Open(WindowId.UncommonDragonManage);
        Game.Click("Order");
        Game.Press(Key.Escape);
        // Escape may close the options only; the window beneath has to stay.
        Assert.Equal((null, WindowId.UncommonDragonManage), (Game.FindIfAny("Options"), CompGUIWindowManager.Instance!.currentWindowId));
        Screen.listScroll!.normalizedPosition = default;
        Game.Click("Order");
        string last = Game.Find("Options").Children[^1].GetInChildren<Text>()!.text;
        Game.Click(OptionOf(last));
        // Choosing an order also sends the list from 0 back to 1. The position is rounded because
        // it needn't be exactly 1.
        Assert.Equal((last, 1), (Game.TextOf("Order/Caption"), MathF.Round(Screen.listScroll.normalizedPosition.Y, 3)));
    }

    [Fact]
    public void Lessons_can_be_taken_from_both_lists()
    {
        Game.Open(WindowId.UncommonDragonManage);
        DataEvolutionSet line = Characters.Get_DataEvolutionSet(Shown()[0])!;
        Game.Click($"{line.evolSetId}/Train");
        Assert.Equal(1, line.expStep);
        Game.Click("GUIHUD/Tabs/Tab");
        Assert.Equal(WindowId.CommonDragonManage, CompGUIWindowManager.Instance!.currentWindowId);
        // The row's own button teaches, while a click on the row itself opens the dragon's page.
        Game.Click("Rows/Row/Train");
        Assert.Equal(1, Dragon("dragon_common_00").ExpStep);
        Game.Click("Rows/Row");
        Assert.Equal("dragon_common_00", ((CompGUIWindow_DragonDetail)CompGUIWindowManager.Instance.CurrentWindow!).characterId);
    }

    /// <summary>It has become stronger than its neighbour meanwhile, and somebody new brings the list in order.</summary>
    [Fact]
    public void Whoever_is_taught_for_long_keeps_his_place_until_the_button_is_let_go()
    {
        Game.Open(WindowId.UncommonDragonManage);
        Game.Wait(0.5);
        DataEvolutionSet[] lines = [.. Shown().Take(2).Select(id => Characters.Get_DataEvolutionSet(id)!)];
        // Pressed without a release, so lessons go on until the second line has passed the first
        // in power.
        Game.Stage.Input.Push(InputRecord.Pressed(Game.Find($"{lines[1].evolSetId}/Train").CenterOnScreen()));
        Game.Until(() => lines[1].Get_BestPowerAmount() > lines[0].Get_BestPowerAmount());
        (int, int) neighbour = (lines[0].level, lines[0].expStep);
        // Hatching would bring the list in order now. If the rows moved under the held pointer,
        // the neighbour would get the lessons, so its level and steps must not change.
        Hatch();
        Game.Wait(1);
        Assert.Equal(neighbour, (lines[0].level, lines[0].expStep));
        Game.Stage.Input.Push(InputRecord.Released(default));
        // The release needs a frame to be handled before the next hatching may move the rows.
        Game.Frame();
        Hatch();
        Assert.Equal(lines[1].evolSetId, Shown()[0]);

        void Hatch() => CheatActionItem_Character_Add.Run(Game.PlayerData, JTimer.Get_UTCNow(), "Campaign_Neutral", Drizzle + 0);
    }

    [Fact]
    public void A_light_that_was_left_behind_has_gone_out()
    {
        Game.Open(WindowId.UncommonDragonManage);
        CompGUIGlow light = Game.Find(Shown()[0]).Get<CompGUIGlow>()!;
        // The glow is proved to be lit before the window closes; otherwise its being dark
        // afterwards would show nothing.
        light.Play();
        Game.Frame();
        Assert.True(light.image.color.A > 0);
        CompGUIWindowManager.Instance!.Close_Window();
        Game.Wait(1);
        Game.Open(WindowId.UncommonDragonManage);
        Assert.Equal(0, light.image.color.A);
    }

    /// <summary>
    /// "Raise special dragons to level 10 (2/3)" is not helped by a lesson for one that is among the two.
    /// One that fights makes the better pupil.
    /// </summary>
    [Fact]
    public void The_guide_points_at_a_dragon_whose_lesson_counts()
    {
        SubPlayerData_Quest quests = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Quest>();
        quests.currentTutorialGroupIndex = 2;
        quests.Get_DataTutorial(2)!.progress = 9;
        int asked = quests.Get_CurrentTutorialInfo()!.AskedDragonLevel;
        DataEvolutionSet pupil = Dragon(Kiln + 0).DataEvolSet;
        // One level short of what is asked, so that a single level gained would count.
        pupil.level = pupil.bestLevel = asked - 1;
        Game.Open(WindowId.UncommonDragonManage);
        Assert.Equal([pupil.evolSetId], PointedAt());
        DataEvolutionSet fighter = Dragon(Tidebell + 1).DataEvolSet;
        fighter.level = fighter.bestLevel = asked - 1;
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, Game.DeviceUtcNow, TeamPresetId.Campaign, [Tidebell + 1]);
        CompGUIWindowManager.Instance!.Close_Window();
        Game.Open(WindowId.UncommonDragonManage);
        // Both lines are now one level short, and the one in the team is preferred.
        Assert.Equal([fighter.evolSetId], PointedAt());
        while (fighter.level < asked) ScrollAndClick($"{fighter.evolSetId}/Train");
        // The fighter has reached the level and no longer counts, so the pointer returns to the
        // other line.
        Assert.Equal([pupil.evolSetId], PointedAt());
        while (pupil.level < asked) ScrollAndClick($"{pupil.evolSetId}/Train");
        Assert.Empty(PointedAt());

        // Collects the rows whose guide target carries the label. Find_List may give null, which
        // is read as nothing pointed at.
        static string[] PointedAt() =>
        [
            .. (JGameObject_Label.Find_List<JGameObject_GuideArrowTarget>("TrainUncommonDragon") ?? [])
                .Select(static target => target.Node.GetInParents<CompGUIManageEvolSetItem>()!.Node.Name),
        ];
    }

    /// <summary>
    /// Gives the ids of the visible rows in child order, on which the tests of ordering rely.
    /// </summary>
    private string[] Shown() => [.. Game.Find("Lines").Children.Where(static line => line.ActiveSelf).Select(static line => line.Name)];

    /// <summary>
    /// Strips the markup from each caption, renames the matching option and returns the path to it.
    /// If no caption matches, nothing is renamed, and it's the click that will fail.
    /// </summary>
    private string OptionOf(string words)
    {
        foreach (Node option in Game.Find("Options").Children)
            if (System.Text.RegularExpressions.Regex.Replace(option.GetInChildren<Text>()!.text, "<.*?>", "") == words) option.Name = "Wanted";
        return "Options/Wanted";
    }

    private void EditLeague(string unusable = "")
    {
        // The manager has to exist before Screen can be asked for, and the parameters must be set
        // before Open so that the window starts in editing.
        CompGUIWindowManager.Create();
        Screen.param = new(ModeId.RankingPVP, TeamPresetId.RankingPVP_0)
        {
            stateType = CompGUIWindow_UncommonDragonManage.StateType.EditDeck,
            unusableEvolSetIdHashSet = [unusable], unusableMessageStrId = "Str_UI_PvpTeamEdit_DragonManageUsedDragon",
        };
        Game.Open(WindowId.UncommonDragonManage);
    }

    private void Touch(string id)
    {
        CompGUIManageCharItem stage = Find(id, out CompGUIManageEvolSetItem line);
        // The stage is renamed to its id so that a path through its row finds this one among its
        // siblings.
        stage.Node.Name = id;
        ScrollAndClick($"{line.Node.Name}/{id}");
    }

    private CompGUIManageCharItem Find(string id, out CompGUIManageEvolSetItem line)
    {
        line = Game.Find("Lines/" + Dragon(id).DataEvolSet.evolSetId).Get<CompGUIManageEvolSetItem>()!;
        // Matches by the data object, not by position; First throws if the row doesn't show that
        // stage.
        return line.charIemArray.First(item => item.charIcon.DataCharacter == Dragon(id));
    }
}
