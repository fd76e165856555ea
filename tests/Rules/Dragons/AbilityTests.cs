/*
 * Covers how an ability turns its table row and level into a value, which events a level change
 * raises, and how abilities held by artifacts, lab items and skills add up or describe themselves.
 * The first two tests build a DataAbility straight from a row with Create and
 * Contract_SubTableItem. The others start a player on a table fixture, make any changes inside
 * Act, and then read the totals or the single ability.
 */
using System.Globalization;

namespace ROzuredura.Tests.Rules.Dragons;

public class AbilityTests : DragonTest
{
    /// <summary>
    /// Level 0 is worth 0 and level 1 the first value, 10. Each further level adds 2 more than the
    /// step before it: 2, 4, 6, 8. So level 5 gives 10 + 2 + 4 + 6 + 8 = 30.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 10)]
    [InlineData(2, 12)]
    [InlineData(3, 16)]
    [InlineData(4, 22)]
    [InlineData(5, 30)]
    public void Values_grow_faster_with_every_level(int p_Level, int p_Value)
    {
        var row = new SubTableItem_Artifact
        {
            abilityTypeName = "RushPassStageBonus", value1_First = 10, value1_AddPerLevel = 2, value1_AddPerAdd = 1,
        };
        DataAbility ability = DataAbility.Create(AbilityGroupType.Artifact, row)!;
        ability.Contract_SubTableItem(row);
        Assert.Equal((LongFloat)p_Value, ability.Get_Value1(p_Level));
    }

    /// <summary>
    /// Results are clamped to the range from 0 to maxLevel: 0 with +3 stops at 2, and -5 ends at 0.
    /// Unlock is raised only when the level leaves 0. The order of the events is checked too:
    /// Unlock, Changed, Early, Up.
    /// </summary>
    [Theory]
    [InlineData(0, "+3", 2, "Unlock Changed Early Up")]
    [InlineData(2, "+1", 2, "Changed Early Up")]
    [InlineData(2, "-5", 0, "Changed Down")]
    [InlineData(0, "0", 0, "")]
    [InlineData(0, "9", 2, "Unlock Changed Early Up")]
    public void Levels_stay_within_bounds_and_tell_what_happened(int p_From, string p_Change, int p_Level, string p_Events)
    {
        var row = new SubTableItem_Artifact { abilityTypeName = "RushPassStage", maxLevel = 2 };
        DataAbility ability = DataAbility.Create(AbilityGroupType.Artifact, row)!;
        ability.Contract_SubTableItem(row);
        ability.level = p_From;
        List<string> events = [];
        ability.OnApplied_Unlock += () => events.Add("Unlock");
        ability.OnApplied_LevelChanged += () => events.Add("Changed");
        ability.OnApplied_LevelUpEarly += () => events.Add("Early");
        ability.OnApplied_LevelUp += () => events.Add("Up");
        ability.OnApplied_LevelDown += () => events.Add("Down");

        // Parsing accepts a leading sign, and the sign also picks the method: "+3" is a step of
        // three levels, while "-5" and "9" are absolute levels handed to Apply_Set_Level.
        int value = int.Parse(p_Change, CultureInfo.InvariantCulture);
        if (p_Change[0] == '+') ability.Apply_LevelUp(value);
        else ability.Apply_Set_Level(value);
        Assert.Equal(p_Level, ability.level);
        Assert.Equal(p_Events, string.Join(' ', events));
    }

    [Fact]
    public void Totals_add_the_initial_value_and_every_owner_of_the_kind()
    {
        // Nest gives 3 at level 1 and can reach level 2, where it gives 6. That 6 is the last term
        // of the maximum below, which counts abilities still locked, while the current capacity
        // stays at 10.
        Start(t => t.Artifact("Nest", 1, r => TableFixture.Ability(r, "CommonDragonCapacity", 3, p_MaxLevel: 2)));
        var abilities = Get<SubPlayerData_Ability>();

        Assert.True(abilities.IsLock<DataAbility_CommonDragonCapacity>());
        Assert.Equal(10, Characters.GetBasicCommonCapacity());
        Assert.Equal(10 + 10 + 6, Characters.GetBasicMaxCommonCapacity());

        int raised = 0;
        Characters.OnApplied_CommonCapacity += () => raised++;
        // Shop level 2 adds 4 and the first copy of Nest adds 3, making 17. Both changes share one
        // Act, yet the capacity event must fire once for each of them, hence the count of 2.
        Act(() =>
        {
            Get<SubPlayerData_GoddessShop>().Get_DataGoddessShopItem("CommonCapacity")!.Apply_Upgrade_Level(2);
            Get<SubPlayerData_Artifact>().Get_DataArtifact("Nest")!.Apply_Add(1);
        });
        Assert.Equal(10 + 4 + 3, Characters.GetBasicCommonCapacity());
        Assert.Equal(2, raised);
        Assert.False(abilities.IsLock<DataAbility_CommonDragonCapacity>());
        Assert.Equal((LongFloat)0, abilities.Get_Value1<DataAbility_LongFloat>());
    }

    /// <summary>
    /// The percentage is stored as a fraction, 20 becoming 0.2. The amount depends on the stat: 500
    /// stays 500 for Hp but becomes 5 for CriticalChance.
    /// </summary>
    [Theory]
    [InlineData(StatType.Hp, 500)]
    [InlineData(StatType.CriticalChance, 5)]
    public void A_stat_bonus_has_a_percentage_and_an_amount(StatType p_StatType, float p_Added)
    {
        Start(t => t.Artifact("Ring", 1, r => TableFixture.Buff(r, p_StatType, 20, 500)));
        Act(() => Get<SubPlayerData_Artifact>().Get_DataArtifact("Ring")!.Apply_Add(1));
        PairStat bonus = ((DataAbility_BuffStat)Get<SubPlayerData_Artifact>().Get_DataArtifact("Ring")!.dataAbility).Get_PairStat();
        Assert.Equal(0.2f, bonus.multipleStat.Get_Value(p_StatType));
        Assert.Equal(p_Added, bonus.addStat.Get_Value(p_StatType));
        // Summing both whole arrays proves that no other stat was touched: the total may hold
        // nothing beyond the two expected values.
        Assert.Equal(0.2f + p_Added, bonus.multipleStat.statArray.Sum() + bonus.addStat.statArray.Sum());
    }

    /// <summary>
    /// The type is shown through its registered text, so "Uncommon" reads "Rare". Where both a type
    /// and an attribute are given, only the type is named, and the trailing space of that case
    /// belongs to the expected name.
    /// </summary>
    [Theory]
    [InlineData("", "Fire", "Fire Damage up")]
    [InlineData("Common", "Fire", "Common Damage up ")]
    [InlineData("Uncommon", "", "Rare All Damage up")]
    public void A_stat_bonus_names_whom_it_raises(string p_Type, string p_Attribute, string p_Name)
    {
        Start(t => t.Text("Str_Stat_Damage", "Damage").Text("Str_Word_Increase", "up").Text("Str_Attribute_AllName", "All")
            .Text("Str_DragonType_Common", "Common").Text("Str_DragonType_Uncommon", "Rare")
            .Artifact("Ring", 1, r => TableFixture.Buff(r, StatType.Damage, 1, p_Type: p_Type, p_Attribute: p_Attribute)));
        Assert.Equal(p_Name, Get<SubPlayerData_Artifact>().Get_DataArtifact("Ring")!.dataAbility.StrName);
    }

    [Fact]
    public void A_bonus_with_terms_passes_by_a_line_without_stages()
    {
        // The line gets the same type and attribute as the bonus but no stage ids. It must still
        // fail the terms, while the Fire line passes, and the errors logged at start must all name
        // it.
        Start(t => t.Line("Empty", CharacterType.Uncommon, RarityId.Rare, AttributeId.Fire)
            .Artifact("Ring", 1, r => TableFixture.Buff(r, StatType.Damage, 1, p_Type: "Uncommon", p_Attribute: AttributeId.Fire)));
        Assert.All(TakeErrors(), static x => Assert.Contains("EvolSetId : Empty", x, StringComparison.Ordinal));

        var ring = (DataAbility_BuffStat)Get<SubPlayerData_Artifact>().Get_DataArtifact("Ring")!.dataAbility;
        Assert.Equal((false, true), (ring.IsSatisfiedTerms(Line("Empty")), ring.IsSatisfiedTerms(Line("Fire"))));
    }

    [Fact]
    public void A_row_of_an_unknown_kind_is_left_out()
    {
        // One lab row and one skill row use the unknown kind, so two errors are expected. Each row
        // is dropped on its own: fire_1 ends up without skills and the shop without the item,
        // while the rest of the player loads.
        Start(t => t.Lab("Odd", r => TableFixture.Ability(r, "Juggling", 1)).Skill("fire_1", TableFixture.Ability(new SubTableItem_Skill { skillId = "odd" }, "Juggling", 1)));
        Assert.Equal(2, TakeErrors().Count(x => x.Contains("DataAbility_Juggling", StringComparison.Ordinal)));
        Assert.Empty(Stage("fire_1").dataSkill_List);
        Assert.False(Get<SubPlayerData_GoddessShop>().DataGoddessShopItem_Dic.ContainsKey("Odd"));
    }

    [Fact]
    public void What_the_battle_reads_every_frame_allocates_nothing()
    {
        Start(t => t.Lab("Eggs", r => TableFixture.Ability(r, "AutoOpenEgg", -1), p_FirstLevel: 1));
        var abilities = Get<SubPlayerData_Ability>();
        // Getting 3 and not 0 proves that the measured path is the full one: the ability is
        // unlocked, there is capacity and at least one common dragon is held. This call also runs
        // once before anything is measured.
        Assert.Equal(3f, Read());
        // A hundred reads per measurement make even one small allocation per call, such as a boxed
        // value, show up as more than 0.
        Assert.Equal(0, Allocation.LeastOf(() =>
        {
            for (int i = 0; i < 100; i++) Read();
        }));

        float Read()
        {
            float interval = abilities.IsLock<DataAbility_AutoOpenEgg>() ? 0 : abilities.Get_Value1<DataAbility_AutoOpenEgg>();
            return Characters.GetCommonCapacity(Now) > 0 && Characters.Get_DataCharacterCount(CharacterType.Common) > 0 ? interval : 0;
        }
    }
}
