/*
 * Checks how AlignUtil sorts and filters the lines of a player's dragons. The constructor logs in
 * a prepared player, and the tests compare AlignUtil's lists with the player's own lines, by
 * position for sorting and as sets for filtering.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class DragonListTests : GameTest
{
    public DragonListTests() => RichPlayer.LogIn(GameContent.Load("English"));

    private SubPlayerData_Character Dragons => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();

    /// <summary>
    /// Builds a new list on each read, though the elements are the same objects. A test that relies
    /// on positions therefore keeps one copy.
    /// </summary>
    private List<DataEvolutionSet> Lines => [.. Dragons.dataEvolSet_Dic.Values];

    [Theory]
    [InlineData(CharSortingDropType.RarityDesc, -1)]
    [InlineData(CharSortingDropType.RarityAesc, 1)]
    public void Equals_keep_their_order_both_ways(CharSortingDropType p_Order, int p_Sign)
    {
        List<DataEvolutionSet> lines = Lines, sorted = AlignUtil.ToAlign(lines, p_Order);
        Assert.Equal(lines.Count, sorted.Count);
        foreach ((DataEvolutionSet first, DataEvolutionSet second) in sorted.Zip(sorted.Skip(1)))
        {
            // The sign turns both orders into one rule. Neighbours with rarity 3 and 5 give 2 when
            // ascending, which passes, and -2 when descending, which fails.
            int difference = p_Sign * (Rarity(second) - Rarity(first));
            Assert.True(
                difference > 0 || (difference == 0 && lines.IndexOf(first) < lines.IndexOf(second)),
                $"{first.evolSetId} before {second.evolSetId}");
        }
    }

    [Fact]
    public void The_team_and_the_others_are_all()
    {
        DataTeamPreset team = Dragons.Get_DataTeamPreset(TeamPresetId.Campaign)!;
        // Needs at least three uncommon dragons, since the team is expected to hold exactly three.
        team.Apply_Set([.. Lines.Where(static line => line.majorDataCharacter.CharSubTableItem.characterType == CharacterType.Uncommon).Take(3).Select(static line => line.majorDataCharacter.characterId)]);
        List<DataEvolutionSet> inside = AlignUtil.ToFilter(Lines, EvolSetFilterType.OnlyTeam, team);
        List<DataEvolutionSet> outside = AlignUtil.ToFilter(Lines, EvolSetFilterType.WithoutTeam, team);
        Assert.Equal(3, inside.Count);
        Assert.Equal(Lines.ToHashSet(), inside.Concat(outside).ToHashSet());
        // Equal sets show that no line is missing; equal counts add that none is in both halves.
        Assert.Equal(Lines.Count, inside.Count + outside.Count);
        Assert.All(AlignUtil.ToFilter(Lines, EvolSetFilterType.Water, team), static line => Assert.Equal(AttributeId.Water, line.AttributeId));
    }

    private static int Rarity(DataEvolutionSet p_Line) => p_Line.majorDataCharacter.CharSubTableItem.RaritySubTableItem!.index;
}
