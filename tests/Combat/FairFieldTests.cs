/*
 * Lets two teams of the same dragons fight from mirrored places and counts which end of the field
 * has survivors. The seed of each fight feeds both the choice of dragons and the fight itself, so
 * a run can be repeated. The field is cleared between fights, and both counts must stay near one
 * half.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Combat;

/// <summary>Equal teams of every kind of weapon, again and again: neither end of the field may be the better one.</summary>
public sealed class FairFieldTests : GameTest
{
    private const int Fights = 160;

    [Fact]
    [Trait("Category", "Slow")]
    public void Among_equal_teams_chance_decides()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        var skirmish = new Skirmish("PVP");
        List<SubTableItem_Character> dragons = JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_ItemList(CharacterType.Uncommon);
        int near = 0, far = 0;
        for (int seed = 0; seed < Fights; seed++)
        {
            Random chance = Game.Stage.Random = new Random(seed);
            IReadOnlyList<Vector2> places = FormationPlaces.Find($"Formation3_{seed % 4}");
            foreach (Vector2 place in places)
            {
                string id = dragons[chance.Next(dragons.Count)].id;
                // The second team is the first turned about the centre: place (1, 1) gives (-2.2,
                // 2.9) here and (2.2, -2.9) below.
                skirmish.Add(id, AllyFlagsType.Evil, new(-place.X * 2.2f, 0, 4.5f - place.Y * 1.6f));
                skirmish.Add(id, AllyFlagsType.Good, new(place.X * 2.2f, 0, -4.5f + place.Y * 1.6f));
            }
            Game.Until(() => skirmish.Get_AliveCount(AllyFlagsType.Good) == 0 || skirmish.Get_AliveCount(AllyFlagsType.Evil) == 0, 300);
            if (skirmish.Get_AliveCount(AllyFlagsType.Good) > 0) near++;
            if (skirmish.Get_AliveCount(AllyFlagsType.Evil) > 0) far++;
            skirmish.Clear();
            Game.Frames(2);
        }
        // Three standard deviations of a fair coin: 3 * sqrt(160) / 2 is about 19, so 62 to 98
        // wins pass.
        double luck = 3 * Math.Sqrt(Fights) / 2;
        Assert.InRange(near, Fights / 2.0 - luck, Fights / 2.0 + luck);
        Assert.InRange(far, Fights / 2.0 - luck, Fights / 2.0 + luck);
    }
}
