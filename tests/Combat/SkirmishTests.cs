/*
 * Runs a fight of twelve against twelve for ten seconds and checks that it depends on the seed
 * alone. Fight boots a game of its own, seeds the stage's Random before anyone is added, and
 * returns the outcome as one text that the test compares.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Combat;

public sealed class SkirmishTests
{
    [Fact]
    public void The_same_chance_makes_the_same_fight()
    {
        string first = Fight(3), again = Fight(3), other = Fight(4);
        Assert.Equal(first, again);
        Assert.NotEqual(first, other);
    }

    private static string Fight(int p_Seed)
    {
        using var game = new GameHost();
        game.Boot();
        RichPlayer.LogIn(GameContent.Load("English"));
        Stage.Current.Random = new Random(p_Seed);
        var skirmish = new Skirmish("Neutral_Isle");
        SubTable_Character rows = JTableManager.RootTable!.Get_SubTable<SubTable_Character>();
        // Integer division makes two rows: the first six stand at z -2, the next six at -3, with X
        // from -3.2 to 3.3.
        for (int i = 0; i < 12; i++)
            skirmish.Add(
                i < 6 ? rows.Get_ItemList(CharacterType.Common)[i + 4].id : rows.Get_ItemList(CharacterType.Uncommon)[i * 9].id,
                AllyFlagsType.Good, new(i % 6 * 1.3f - 3.2f, 0, -2 - i / 6), 3);
        for (int i = 0; i < 12; i++)
            skirmish.Add(rows.Get_ItemList(CharacterType.Monster)[i * 2].id, AllyFlagsType.Evil, new(i % 6 * 1.3f - 3.2f, 0, 5 + i / 6), 3);
        game.Wait(10);
        Assert.Empty(game.Errors);
        Assert.Contains(skirmish.Actors, static actor => actor.partyMember!.hp < actor.partyMember.maxHp);
        // The R format keeps every digit, so even the smallest drift between two fights shows.
        return string.Join(' ', skirmish.Actors.Select(static actor => $"{actor.partyMember!.hp:R}/{actor.partyMember.totalRealDamage:R}"));
    }
}
