/*
 * Tests how two dragons are combined into one: the step to the next grade, the luck that steers
 * the last grades and the better box, and what happens to teams. Hold supplies the dragons, and
 * Combine takes two of the same id unless a second is named. Chances and boxes are set to certain
 * outcomes where a test depends on which dragon is born.
 */
using ROzuredura.Tests.Rules.Actions.RandomPlay;
using ROzuredura.Tests.Rules.Dragons;

namespace ROzuredura.Tests.Rules.Actions;

public class CombineTests : DragonTest
{
    private const string World = "Campaign_Neutral";

    [Fact]
    public void Two_of_a_grade_become_one_of_the_next()
    {
        Start(RichTables.Fill);
        // One more came with the account.
        Hold(CharacterId.DragonCommon00, 2);
        Assert.Equal(CharacterId.DragonCommon01, Combine(CharacterId.DragonCommon00).addedCharacter?.characterId);
        // Of three dragons two are used up, so one is left beside the new one.
        Assert.Equal((1, 1), (Stage(CharacterId.DragonCommon00).count, Stage(CharacterId.DragonCommon01).count));
        // One dragon alone isn't enough, and two of different grades don't match either. Both
        // attempts leave the counts as they were.
        Assert.Equal(ActionResultType.Fail, Combine(CharacterId.DragonCommon00).actionResultType);
        Assert.Equal(ActionResultType.Fail, Combine(CharacterId.DragonCommon00, CharacterId.DragonCommon01).actionResultType);
        Assert.Equal((1, 1), (Stage(CharacterId.DragonCommon00).count, Stage(CharacterId.DragonCommon01).count));
        TakeErrors();
    }

    [Fact]
    public void The_last_grade_is_sure_once_luck_has_raised_the_chance_to_it()
    {
        Start(t =>
        {
            RichTables.Fill(t);
            t.Config(ConfigId.Common10DragonGetChance, 0.0)
                .Config(ConfigId.Common10DragonGetChance2, 100.0)
                .Config(ConfigId.Common10DragonGetLuckCount, 4);
        });
        // Twelve dragons make six pairs.
        Hold(CharacterId.DragonCommon08, 12);
        string[] born = [.. Enumerable.Range(0, 6).Select(_ => Combine(CharacterId.DragonCommon08).addedCharacter!.characterId)];
        // With a chance of 0 at first, the first four combines give DragonCommon09. Then the
        // chance is 100, and the fifth, at index 4, gives DragonCommon10. The sixth starts over,
        // which leaves five of one, one of the other and a luck of 1.
        Assert.Equal(4, Array.IndexOf(born, CharacterId.DragonCommon10));
        Assert.Equal(
            (5, 1, 1),
            (Stage(CharacterId.DragonCommon09).count, Stage(CharacterId.DragonCommon10).count, CountOf(AssetId.Asset_LuckCommon10)));
    }

    [Theory]
    [InlineData(CharacterId.DragonCommon09, CharacterId.DragonCommon09, 1)]
    [InlineData(CharacterId.DragonCommon09, CharacterId.DragonCommon10, 0)]
    [InlineData(CharacterId.DragonCommon10, CharacterId.DragonCommon09, 0)]
    [InlineData(CharacterId.DragonCommon10, CharacterId.DragonCommon10, 1)]
    public void The_last_grades_become_an_uncommon_dragon_and_shards(string p_First, string p_Second, int p_CountOfFirst)
    {
        Start(RichTables.Fill);
        Hold(CharacterId.DragonCommon09, 2);
        Hold(CharacterId.DragonCommon10, 2);
        ActionItem_Character_Combine combine = Combine(p_First, p_Second);
        Assert.Equal((CharacterType.Uncommon, 1), (combine.addedCharacter!.CharSubTableItem.characterType, combine.addedCharacter.count));
        // Each pair gives two shards and counts as one uncommon combine. The count for a single id
        // rises only when both dragons are of that id, hence 0 for the mixed pairs.
        Assert.Equal(
            (2, 1, p_CountOfFirst),
            (CountOf(AssetId.Asset_BlackShard), Characters.UncommonCombineCount, Characters.Get_CombineCount(p_First)));
    }

    [Fact]
    public void Bought_luck_opens_the_better_box_until_its_dragons_have_used_it_up()
    {
        Start(t =>
        {
            RichTables.Fill(t);
            // Each box holds a single kind of dragon, so the one that is born tells which box was
            // opened.
            t.Reward("Star", ("Asset_star_1", 1)).Reward("Moss", ("Asset_moss_1", 1));
            t.Config(ConfigId.RandomBox_UncommonRandomBoxId2_Luck, "Star").Config(ConfigId.RandomBox_UncommonRandomBoxId2, "Moss");
        });
        Hold(CharacterId.DragonCommon10, 6);
        Act(() => Characters._characterLuck = 4);
        // Luck goes from 4 to -2 over three combines, which fits two for each: the better box
        // opens at 4 and at 2, the other one at 0.
        Assert.Equal(
            ["star_1", "star_1", "moss_1"],
            Enumerable.Range(0, 3).Select(_ => Combine(CharacterId.DragonCommon10).addedCharacter!.characterId));
        Assert.Equal(-2, Characters._characterLuck);
    }

    [Fact]
    public void Whoever_was_combined_has_left_his_teams()
    {
        Start(RichTables.Fill);
        Hold(CharacterId.DragonCommon01, 2);
        // The team has to be saved while the dragons are still there. Combining uses both, so none
        // is left to stand in it.
        ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Campaign, [CharacterId.DragonCommon01]);
        Combine(CharacterId.DragonCommon01);
        Assert.Empty(Team(TeamPresetId.Campaign).CharacterId_List);
        // Common dragons have no place in a team, and so no red dot there.
        TakeErrors();
    }

    private ActionItem_Character_Combine Combine(string p_First, string? p_Second = null) =>
        ActionItem_Character_Combine.Run(Player, Now, World, p_First, p_Second ?? p_First);
}
