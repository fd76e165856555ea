/*
 * Tests views that pick one of several GUIState looks for a dragon, a line, a skill, a bond or an
 * asset. Most tests use Look, which gives every such field of a view a mark named after the field,
 * runs the given steps in order and returns the name of the mark left visible. Expected strings
 * are therefore the names of the views' fields. Where records compete for one look, a test builds
 * the marks itself and reads them with Seen.
 */
using System.Reflection;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Screens;

/// <summary>Views that judge what they are given, and show one of several looks.</summary>
public sealed class StateViewTests : DragonScreenTest
{
    /// <summary>
    /// Needs at least one dragon that the player has never had; with none, First throws.
    /// </summary>
    private DataCharacter Unknown => Characters.dataCharacter_Dic.Values.First(static dragon => !dragon.everHave);

    [Fact]
    public void A_dragon_is_had_known_or_neither_and_learns_or_not()
    {
        Give(Drizzle + 0, 1);
        Give(Tidebell + 0, 1);
        DataCharacter gone = Dragon(Drizzle + 0), limited = Dragon(Kiln + 0), mature = Dragon(Moth + 1);
        // It was given first and is then emptied, so it counts as once had and not as unknown.
        gone.count = 0;
        // The limit is asked of the dragon and the maximum of its line, which is why the two cases
        // get different looks.
        limited.DataEvolSet.level = limited.LimitLevel;
        mature.DataEvolSet.level = mature.DataEvolSet.MaxLevel;
        Assert.Equal(
            ["emptyState", "lockState", "hadState", "haveState", "levelLimitState", "levelMaxState"],
            [
                Look(new CompGUIViewCharState(), static view => view.Set(null!)),
                Look(new CompGUIViewCharState(), view => view.Set(Unknown)),
                Look(new CompGUIViewCharState(), view => view.Set(gone)),
                Look(new CompGUIViewCharState(), view => view.Set(Dragon(Tidebell + 0))),
                Look(new CompGUIViewCharState(), view => view.Set(limited)),
                Look(new CompGUIViewCharState(), view => view.Set(mature)),
            ]);
        // This view looks only at possession: the dragon at its level limit is simply had.
        Assert.Equal(
            ["emptyState", "lockState", "hadState", "haveState"],
            [
                Look(new CompGUIViewCharCountState(), static view => view.Set(null!)),
                Look(new CompGUIViewCharCountState(), view => view.Set(Unknown)),
                Look(new CompGUIViewCharCountState(), view => view.Set(gone)),
                Look(new CompGUIViewCharCountState(), view => view.Set(limited)),
            ]);
        // Here the line is judged by its level alone, without a dragon.
        Assert.Equal(
            ["normalState", "levelLimitState", "levelMaxState"],
            [
                Look(new CompGUIViewEvolSetState(), view => view.Set(Dragon(Tidebell + 0).DataEvolSet)),
                Look(new CompGUIViewEvolSetState(), view => view.Set(limited.DataEvolSet)),
                Look(new CompGUIViewEvolSetState(), view => view.Set(mature.DataEvolSet)),
            ]);
    }

    /// <summary>Each check alone turns a trade down; without checks everything can be traded.</summary>
    [Fact]
    public void Only_a_spare_stage_of_a_finished_line_can_be_traded()
    {
        Give(Moth + 3, 1);
        Give(Moth + 4, 1);
        Give(Tidebell + 1, 1);
        // Without its last stage the tidebell line is unfinished.
        Characters.Get_DataEvolutionSet("tidebell")!.DataCharacter_List[^1].count = 0;
        // Stage 3 of moth can be traded. Stage 4 is the last of its line, and tidebell lacks its
        // last; with both of these checks off, even tidebell passes.
        Assert.Equal(
            ["enableState", "disableState", "disableState", "enableState"],
            [
                Judge(Moth + 3), Judge(Moth + 4), Judge(Tidebell + 1),
                Judge(Tidebell + 1, static view => view.checkMaxEvol = view.checkLastEvol = false),
            ]);
        // With the gems gone only the price stands in the way, so switching off that check alone
        // must allow the trade again.
        Take(AssetId.Asset_Gem);
        Assert.Equal(["disableState", "enableState"], [Judge(Moth + 3), Judge(Moth + 3, static view => view.checkCost = false)]);

        // The changes to the checks run before the dragon is set, because setting it is what makes
        // the view judge.
        string Judge(string id, Action<CompGUIViewCharChangeableState>? with = null) =>
            Look(new CompGUIViewCharChangeableState(), with ?? (static _ => { }), view => view.Set(Dragon(id)));
    }

    [Fact]
    public void Of_several_records_one_look_counts()
    {
        var marks = new Node("Marks") { new Node("first"), new Node("second"), new Node("fallback") };
        GUIState Mark(string name) => Kit.Only([.. marks.Children], marks.Find(name)!);
        // Single throws when no mark or more than one is visible, so each reading also checks that
        // the looks exclude one another.
        string Seen() => marks.Children.Single(static mark => mark.ActiveSelf).Name;
        SubTableItem_Character row = Dragon(Kiln + 0).CharSubTableItem;

        // Both records fit the attribute, and the first one counts.
        new CompGUIViewAttributeState { optionalStateArray = [new(AttributeId.Fire, Mark("first")), new(AttributeId.Fire, Mark("second"))] }
            .Set(row.MainAttributeSubTableItem!);
        Assert.Equal("first", Seen());
        // Both fit here too, but for rarity the last one counts.
        new CompGUIViewRarityState { optionalStateArray = [new(RarityId.Epic, Mark("first")), new(RarityId.Epic, Mark("second"))] }
            .Set(row.RaritySubTableItem!);
        Assert.Equal("second", Seen());
        // Neither record fits: one asks for a star more than the dragon has, the other for another
        // rarity. That leaves the fallback.
        new CompGUIViewCharOptionalState
        {
            fallbackState = Mark("fallback"),
            optionalState_List = { new(Mark("first"), star: row.starCount + 1), new(Mark("second"), rarityId: RarityId.Rare) },
        }.Set(row);
        Assert.Equal("fallback", Seen());
        // The first record has no condition and no look. It still ends the search, so the second
        // must not show.
        new CompGUIViewCharEvolUpEnableState { fallbackState = Mark("fallback"), optionalStateArray = [new(null), new(Mark("first"))] }
            .Set(Dragon(Kiln + 0));
        Assert.Equal("fallback", Seen());
        // The last stage has no next evolution, so the first record fails and the second, which
        // has no condition, counts.
        new CompGUIViewCharEvolUpEnableState { optionalStateArray = [new(Mark("first"), existNextEvolution: true), new(Mark("second"))] }
            .Set(Dragon(Kiln + 4));
        Assert.Equal("second", Seen());
    }

    [Fact]
    public void A_skill_is_locked_growing_held_back_or_mastered()
    {
        DataSkill[] skills = [.. Dragon(Moth + 4).DataEvolSet.Get_DataSkill_List()];
        skills[1].Apply_Set_Level(1);
        skills[2].Apply_Set_Level(skills[2].MaxLevel);
        // Raised to its limit but not to its maximum, this skill is held back rather than
        // mastered.
        DataSkill heldBack = Dragon(Drizzle + 0).dataSkill_List[0];
        heldBack.Apply_Set_Level(heldBack.LimitLevel);
        Assert.Equal(
            ["lockState", "normalState", "maxState", "limitState"],
            from skill in (DataSkill[])[skills[0], skills[1], skills[2], heldBack]
            select Look(new CompGUIViewSkillLevelState(), view => view.Set(skill)));

        DataSkill late = Dragon(Moth + 2).dataSkill_List[0];
        // A skill or a dragon alone gives no look. With both, the skill of stage 2 is off for
        // stage 1 and on for stage 2.
        Assert.Equal(
            ["", "", "disableState", "enableState"],
            [
                Look(new CompGUIViewSkillAppliedState(), view => view.Set(late)),
                Look(new CompGUIViewSkillAppliedState(), view => view.Set(Dragon(Moth + 1))),
                Look(new CompGUIViewSkillAppliedState(), view => view.Set(late), view => view.Set(Dragon(Moth + 1))),
                Look(new CompGUIViewSkillAppliedState(), view => view.Set(late), view => view.Set(Dragon(Moth + 2))),
            ]);
    }

    /// <summary>Whoever serves shows it, whatever else it does.</summary>
    [Fact]
    public void Bonds_and_their_places_are_told_apart()
    {
        // Kiln serves tidebell in its first place.
        CheatActionItem_Character_Bind.Run(Game.PlayerData, Game.DeviceUtcNow, "tidebell", "kiln", 0);
        // Two places of the master come first, one taken and one locked; the third is kiln's own
        // left place, which stays open although kiln serves.
        DataServantSlot[] slots =
            [.. Characters.Get_DataEvolutionSet("tidebell")!.dataServantSlot_Array, Characters.Get_DataEvolutionSet("kiln")!.LeftDataServantSlot];
        Assert.Equal(
            ["hasServantState", "hasMasterState", "bindableState"],
            from id in (string[])["tidebell", "kiln", "moth"]
            select Look(new CompGUIViewEvolSetBindState(), view => view.Set(Characters.Get_DataEvolutionSet(id)!)));
        Assert.Equal(
            ["equipState", "lockState", "openState"],
            slots.Select(static slot => Look(new CompGUIViewServantSlot(), view => view.Set(slot))));
    }

    /// <summary>An asset that is no essence makes the view forget the one it had.</summary>
    [Fact]
    public void An_essence_suits_dragons_of_its_attribute()
    {
        SubPlayerData_Asset wallet = Game.PlayerData.SubPlayerData_Asset;
        Asset fire = wallet.Get_Asset(AttributeId.ToAssetId(AttributeId.Fire))!, gold = wallet.Get_Asset(AssetId.Asset_Gold)!;
        // Fire suits kiln but not moth. In the third case gold makes the view forget fire, so moth
        // is not judged and the look from kiln stays; with fire remembered it would be
        // disableState. Gold alone gives no look at all.
        Assert.Equal(
            ["enableState", "disableState", "enableState", ""],
            [
                Judge(view => view.Set(fire), view => view.Set(Dragon(Kiln + 0))),
                Judge(view => view.Set(fire), view => view.Set(Dragon(Moth + 0))),
                Judge(view => view.Set(fire), view => view.Set(Dragon(Kiln + 0)), view => view.Set(gold), view => view.Set(Dragon(Moth + 0))),
                Judge(view => view.Set(gold), view => view.Set(Dragon(Kiln + 0))),
            ]);

        static string Judge(params ReadOnlySpan<Action<CompGUIViewCharAssetAttributeEnableState>> steps) => Look(new(), steps);
    }

    /// <summary>The name of the look that a view ends with; empty if it applied none.</summary>
    private static string Look<T>(T view, params ReadOnlySpan<Action<T>> steps)
        where T : Component
    {
        // Finds the public fields whose type is exactly GUIState, so a new look in a view is
        // covered without a change here.
        FieldInfo[] looks = [.. typeof(T).GetFields().Where(static field => field.FieldType == typeof(GUIState))];
        Node[] marks = [.. looks.Select(static look => new Node(look.Name, active: false))];
        // Each look shows its own mark and hides the others, so after several steps the last one
        // applied remains.
        for (int i = 0; i < looks.Length; i++) looks[i].SetValue(view, Kit.Only(marks, marks[i]));
        foreach (Action<T> step in steps) step(view);
        // Throws if two marks are visible; none at all gives the empty name.
        return marks.SingleOrDefault(static mark => mark.ActiveSelf)?.Name ?? "";
    }
}
