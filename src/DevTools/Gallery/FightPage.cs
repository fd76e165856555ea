/*
 * Runs an endless fight between two sides. EachFrame counts the living: an empty good side clears
 * the skirmish and brings a fresh party, and an empty evil side brings the next wave through
 * Add_Wave and Come_In. The wave number outlives a lost party, so the fight goes on with later
 * waves instead of starting over.
 */
namespace ROzuredura;

/// <summary>A party against wave after wave.</summary>
internal sealed class FightPage : Component
{
    private Skirmish _skirmish = null!;
    private int _wave;

    protected override void WhenCreated() => _skirmish = new Skirmish("Water_Hills");

    protected override void EachFrame()
    {
        if (_skirmish.Get_AliveCount(AllyFlagsType.Good) == 0)
        {
            _skirmish.Clear();
            Add_Party();
        }
        if (_skirmish.Get_AliveCount(AllyFlagsType.Evil) == 0) Add_Wave();
    }

    private void Add_Party()
    {
        List<SubTableItem_Character> dragons = Get_Rows(CharacterType.Uncommon);
        // The step of 17 spreads the picks over the list: 6, 23, 40, 57, 74 and 91, wrapped by the
        // row count.
        for (int i = 0; i < 6; i++)
            _skirmish.Add(
                dragons[(i * 17 + 6) % dragons.Count].id, AllyFlagsType.Good,
                new(i * 1.5f - 3.75f, 0, -1.5f + i % 2 * 0.9f), 2.5f).isSelected = i == 2;
        List<SubTableItem_Character> common = Get_Rows(CharacterType.Common);
        for (int i = 0; i < 22; i++)
            _skirmish.Add(common[i % common.Count].id, AllyFlagsType.Good, new(i % 8 * 1.05f - 3.7f + i / 8 * 0.4f, 0, -3.4f - i / 8 * 1.1f), 4);
    }

    private void Add_Wave()
    {
        _wave++;
        List<SubTableItem_Character> monsters = Get_Rows(CharacterType.Monster), bosses = Get_Rows(CharacterType.Boss);
        // Picks a block of six rows by wave: wave 1 uses rows 6 to 11, wave 3 uses 18 to 23, wave
        // 4 uses 0 to 5. The monster list therefore needs at least 24 rows.
        int attribute = _wave % 4 * 6;
        for (int i = 0; i < 16; i++)
            Come_In(
                _skirmish.Add(
                    monsters[attribute + i % 6].id, AllyFlagsType.Evil, new(i % 6 * 1.5f - 3.7f + i / 6 * 0.5f, 0, 14),
                    1.3f, 1 + i * 0.08f),
                5 + i / 6 * 1.5f);
        if (_wave % 2 == 0) Come_In(_skirmish.Add(bosses[_wave / 2 % bosses.Count].id, AllyFlagsType.Evil, new(0, 0, 16), 1.5f, 1.8f), 9);
    }

    private static void Come_In(CompActor p_Actor, float p_Z)
    {
        // The actor already stands at its entry place, so the tween starts there and changes only
        // Z.
        Vector3 place = p_Actor.Node.Position;
        p_Actor.useAppearingPositionTween = true;
        p_Actor.appearingStartedPosition = place;
        p_Actor.appearingTargetPosition = place with { Z = p_Z };
    }

    private static List<SubTableItem_Character> Get_Rows(CharacterType p_Type) =>
        JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_ItemList(p_Type);
}
