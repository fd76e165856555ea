/*
 * Plays through the detail window of one dragon: lessons, evolution, skills, companions,
 * awakening, trade and starting over. A test usually opens the window with OpenDetail, clicks
 * through its panels and compares the texts on screen with the player data behind them. A dragon
 * is named by its line and a stage number, such as Kiln + 1, and the stages of a line share one
 * DataEvolutionSet with its level and lesson steps. Waits stand where a reading depends on
 * something that takes time on the screen.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Screens;

public sealed class DragonDetailTests : DragonScreenTest
{
    [Fact]
    public void A_lesson_fills_the_ring_and_a_held_button_goes_on()
    {
        OpenDetail(Kiln + 1);
        DataEvolutionSet line = Dragon(Kiln + 1).DataEvolSet;
        int level = line.level;
        Game.Click("Lessons/Train");
        Assert.Equal(1, line.expStep);
        Game.Wait(0.6);
        // A level here takes three steps, so one lesson fills a third of the ring; the wait before
        // lets it get there.
        Assert.Equal(1 / 3f, Game.Find("Lessons/Level").Get<JGuiCircleSlider>()!.NormalizedValue, 3);

        // Press and release are pushed apart to hold the button. One step is already taken, and
        // the hold must add exactly two: 1 + 2 = 3 completes the level and leaves expStep at 0. A
        // different holding time could change that number.
        Game.Stage.Input.Push(InputRecord.Pressed(Game.Find("Lessons/Train").CenterOnScreen()));
        Game.Wait(1.1);
        Game.Stage.Input.Push(InputRecord.Released(Game.Find("Lessons/Train").CenterOnScreen()));
        Game.Wait(1);
        Assert.Equal((level + 1, 0), (line.level, line.expStep));
        Assert.Equal($"{level + 1}", Game.TextOf("Lessons/Level"));
    }

    [Fact]
    public void An_evolution_shows_both_dragons_first_and_the_new_one_afterwards()
    {
        OpenDetail(Kiln + 1);
        Game.Click("EvolveRow");
        Assert.Equal(Dragon(Kiln + 1).CharSubTableItem.CharacterName, Game.TextOf("EvolutionPop/Now/Name"));
        Assert.Equal(Dragon(Kiln + 2).CharSubTableItem.CharacterName, Game.TextOf("EvolutionPop/Next/Name"));
        Assert.Equal(Kiln + 2, Game.Find("EvolutionPop/Next/Model").Get<ModelView>()!.modelName);
        Game.Click("EvolutionPop/Evolve");
        Assert.Equal("Not enough dragons of this kind.", Notice);

        // The refusal left the pop open, so once there are enough copies Return can confirm the
        // same evolution.
        Give(Kiln + 1, 5);
        Game.Press(Key.Return);
        Assert.Equal(1, Dragon(Kiln + 2).count);
        Assert.Equal(Dragon(Kiln + 2).CharSubTableItem.CharacterName, Game.TextOf("DragonDetail/Header"));
        // The new dragon is in the data and in the header at once, while the pop that presents it
        // comes only after a delay. Both moments are checked.
        Assert.False(JPop.IsPopWindowShow);
        Game.Wait(1.2);
        Assert.True(JPop.IsPopWindowShow);
    }

    /// <summary>
    /// Each case opens a dragon, spoils one condition if needed, clicks its way to the refusal and
    /// names the words expected there. The cases run one after another in the same game, so what
    /// one Prepare changes can still hold for the cases after it; mind this when adding or moving
    /// one.
    /// </summary>
    [Fact]
    public void Every_refusal_says_why()
    {
        (string Dragon, Action Prepare, string[] Clicks, string Words)[] cases =
        [
            (Tidebell + 2, () => Game.Find("Cards").Children[1].Name = "Second", ["Second"], "Opens at 7 stars"),
            (Tidebell + 2, () => { }, ["Companion", "Enhance"], "All of this dragon's skills must be fully trained first."),
            (Moth + 3, () => { }, ["StageIcon", "EvolveRow", "EvolutionPop/Evolve"], "Not enough dragons of this kind."),
            (Tidebell + 3, () => { }, ["Awaken"], "Evolve it first"),
            (Moth + 4, () => { }, ["Awaken", "AwakeningPop/Awaken", "AwakeningConfirm/Confirm"], "Not enough dragons of this kind to awaken it."),
            (Moth + 3, () => { }, ["Trade", "TradePop/Confirm"], "Not enough for this trade."),
            (Kiln + 0, () => { }, ["Unlearn", "StoneRefundPop/Refund"], "No stones to give back."),
            (Drizzle + 1, () => Dragon(Drizzle + 0).dataSkill_List[0].Apply_Set_Level(20), ["Skill/Train"], "With 4 stars it can learn more."),
            (Kiln + 0, () => Take("Asset_FireStone"), ["Skill/Train"], "Not enough Ember Stones. Old Chimney sits on a heap of them."),
            (Kiln + 0, () => Take(AssetId.Asset_Gold), ["Lessons/Train"], "Not enough for the next level."),
            (Kiln + 0, () => Dragon(Kiln + 0).DataEvolSet.level = Dragon(Kiln + 0).LimitLevel, ["Lessons/Train"], "Reach level "),
        ];
        // Filled in the order of the cases, because the comparison at the end pairs them by index.
        List<string> heard = [];
        foreach ((string dragon, Action prepare, string[] clicks, _) in cases)
        {
            OpenDetail(dragon);
            // Runs after the window has opened, since some preparations rename nodes that must
            // exist by then.
            prepare();
            foreach (string click in clicks) ScrollAndClick(click);
            heard.Add(Notice);
            // A pop left open by this case must not lie over the next one's screen.
            CompGUIPop.DeactiveAll();
            Game.Wait(2.5);
            CompGUIWindowManager.Instance!.Close_Window();
        }
        // Comparing after the loop lets one run report all wrong answers. Only the beginning is
        // compared, because some words go on with a value, as after "Reach level ".
        Assert.All(cases, (it, i) => Assert.StartsWith(it.Words, heard[i], StringComparison.Ordinal));
    }

    [Fact]
    public void A_companion_leaves_its_team_lends_its_strength_and_costs_gems_to_part_with()
    {
        OpenDetail(Tidebell + 2);
        DataEvolutionSet master = Dragon(Tidebell + 2).DataEvolSet, strongest = Dragon(Kiln + 0).DataEvolSet;
        // The team holds stage 4 while the line was fetched through stage 0. Inviting the line
        // must empty the team all the same, because being a companion binds the whole line.
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, Game.DeviceUtcNow, TeamPresetId.Campaign, [Kiln + 4]);
        // Taken before the invitation, as the measure for the strength the companion lends.
        float alone = master.Get_BestPowerAmount();
        ScrollAndClick("Companion");
        Game.Click("ServantSlotPop/Invite");
        Game.Click("Candidate/Invite");
        Confirm();
        Assert.Same(master, strongest.Master);
        Assert.Empty(Characters.Get_DataTeamPreset(TeamPresetId.Campaign)!.CharacterId_List);
        Assert.True(master.Get_BestPowerAmount() > alone);
        Assert.True(Game.Find("Companions/Title/Swap").IsActive);

        // Visiting leads to the companion's own page, which shows its stage 4, and Master leads
        // back from there.
        Game.Click("ServantSlotPop/Visit");
        Assert.Equal(Dragon(Kiln + 4).CharSubTableItem.CharacterName, Game.TextOf("DragonDetail/Header"));
        ScrollAndClick("Master");
        Assert.Equal(Dragon(Tidebell + 2).CharSubTableItem.CharacterName, Game.TextOf("DragonDetail/Header"));

        // The first swap puts the companion into slot 1, and the second undoes it before the
        // parting below.
        ScrollAndClick("Swap");
        Assert.Same(strongest, master.dataServantSlot_Array[1].DataEvolSet);
        ScrollAndClick("Swap");

        // Read just before parting, so that the difference of 50 is the price of the parting
        // alone.
        long gems = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_Gem)!.Count;
        ScrollAndClick("Companion");
        Game.Click("ServantSlotPop/Part");
        Confirm();
        Assert.False(strongest.HasMaster);
        Assert.Null(Game.FindIfAny("Companions/Title/Swap"));
        Assert.Equal(gems - 50, Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_Gem)!.Count);
    }

    [Fact]
    public void What_an_earlier_stage_has_taught_counts_at_once()
    {
        // The label is read without a wait after the click, so the new skill level must be there
        // at once.
        OpenDetail(Kiln + 1);
        ScrollAndClick("Skill/Train");
        Assert.Equal("1", Game.TextOf("SkillLevel/Value"));
    }

    [Fact]
    public void Awakening_takes_dragons_and_gives_a_choice_of_gifts()
    {
        OpenDetail(Moth + 4);
        // Copies of lower stages pay for the awakening. Six are given, and the confirmation must
        // mark just three as used.
        Give(Moth + 1, 3);
        Give(Moth + 0, 3);
        ScrollAndClick("Awaken");
        // Reads the panel afresh at each call, so the same function serves before the awakening,
        // after it and after the choice.
        string[] States() =>
        [
            .. from level in Game.Find("Levels").Children
               select level.GetInChildren<CompGUIAwakeningSkill>()!.Node.Get<CompGUIStateGroup>()!.SelectedId,
        ];
        Assert.Equal(["Lock", "Lock", "Lock", "Lock", "Lock"], States());
        Game.Click("AwakeningPop/Awaken");
        Assert.Equal(3, Game.Find("AwakeningConfirm/Copies").Children.Count(static copy => copy.Get<CompGUIStateGroup>()!.SelectedId == "Active"));
        Game.Click("AwakeningConfirm/Confirm");
        // Awakening alone opens the first level only as far as NeedSelect; it turns Active when a
        // gift is taken.
        Assert.Equal(["NeedSelect", "Lock", "Lock", "Lock", "Lock"], States());
        Game.Click("Levels/Claw");
        Game.Click("SelectConfirm/Take");
        Assert.Equal("Active", States()[0]);
        // The first number is the awakening level reached, the second the index of the gift chosen
        // for it.
        Assert.Equal((1, 0), (Dragon(Moth + 4).DataEvolSet.awakeningLevel, Dragon(Moth + 4).DataEvolSet.awakeningSKillIndexList[0]));
    }

    [Fact]
    public void A_spare_copy_of_a_finished_line_is_traded_for_another_dragon()
    {
        // Both the last stage and a spare of the one before it are given, so the line is finished
        // and has something to trade.
        Give(Moth + 3, 1);
        Give(Moth + 4, 1);
        Game.Frame();
        // The sum runs over the traded dragon too. One copy goes and one of another dragon comes,
        // -1 + 1 = 0, so the sum must stay equal while this count falls by one.
        long copies = Dragon(Moth + 3).count, others = Characters.dataCharacter_Dic.Values.Sum(static dragon => dragon.count);
        OpenDetail(Moth + 3);
        ScrollAndClick("Trade");
        Game.Click("TradePop/Confirm");
        Assert.Equal((copies - 1, others), (Dragon(Moth + 3).count, Characters.dataCharacter_Dic.Values.Sum(static dragon => dragon.count)));
        Game.Wait(1.5);
        Assert.True(JPop.IsPopWindowShow);
    }

    [Fact]
    public void Starting_over_gives_everything_back()
    {
        OpenDetail(Kiln + 1);
        // Taken before the refund, which must leave more gold than this.
        long gold = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_Gold)!.Count;
        ScrollAndClick("AllRefund");
        Game.Click("AllRefundPop/Refund");
        Assert.True(Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_Gold)!.Count > gold);
        Assert.Equal((1, "1"), (Dragon(Kiln + 1).Level, Game.TextOf("Lessons/Level")));
        Assert.True(JPop.IsPopWindowShow);
    }

    /// <summary>What a dragon is decides what can be done for it.</summary>
    [Theory]
    [InlineData("dragon_common_04", "Lessons Stats Story")]
    [InlineData(Drizzle + "0", "Stages EvolveRow Lessons Stats Story Skills HoldEffects Companions AllRefund")]
    [InlineData(Moth + "4", "Stages Lessons Stats Story Skills HoldEffects Companions Awaken AllRefund")]
    [InlineData(Moth + "3", "Stages EvolveRow Lessons Stats Story Skills HoldEffects Companions Trade AllRefund")]
    [InlineData(Tidebell + "0", "Stages EvolveRow Lessons Stats Story Skills HoldEffects Companions")]
    public void Each_kind_has_its_panels(string id, string panels)
    {
        OpenDetail(id);
        // Inactive panels are skipped and the rest compared in child order, so the expected names
        // must stand in the order of the sections.
        Assert.Equal(panels.Split(' '), Game.Find("Sections").Children.Where(static panel => panel.ActiveSelf).Select(static panel => panel.Name));
    }

    [Fact]
    public void The_back_key_closes_the_open_panel_first()
    {
        CompGUIWindow_DragonDetail detail = OpenDetail(Kiln + 1);
        Game.Click("Information");
        // The first Escape may close only the information panel; the second then leaves the
        // window.
        Game.Press(Key.Escape);
        Assert.Equal((false, WindowId.DragonDetail), (detail.popInformation!.ActiveSelf, CompGUIWindowManager.Instance!.currentWindowId));
        Game.Press(Key.Escape);
        Assert.Equal(WindowId.Empty, CompGUIWindowManager.Instance!.currentWindowId);
    }
}
