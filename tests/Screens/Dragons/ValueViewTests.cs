/*
 * Tests views that write a single value: counts, levels, stats, ratios, a power figure that counts
 * up, a model and a card. Case ties a fresh text to a view and delays the setting, so that views
 * of different types fit into one table that is run and compared as a whole. The other tests
 * follow one view through several changes, of level, time or visibility. Expected numbers are
 * either fixed or computed from the same stats the view reads.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Screens;

/// <summary>Views that show one value of a dragon, a skill or a bond.</summary>
public sealed class ValueViewTests : DragonScreenTest
{
    [Fact]
    public void Values_are_written_as_players_read_them()
    {
        Give(Drizzle + 0, 1);
        DataCharacter dragon = Dragon(Drizzle + 0), gone = Dragon(Drizzle + 1);
        gone.count = 0;
        dragon.dataSkill_List[0].Apply_Set_Level(3);
        // 0.155 is expected as "15%": the half percent is dropped, not rounded up.
        dragon.CharSubTableItem.RaritySubTableItem!.enhanceStoneRefundRatio = (LongFloat)0.155f;
        // Two attempts remain for this dragon, shown as "(2/3)". The other has no entry, so its
        // view leaves the text untouched.
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>()._dataTaming_List
            .Add(new() { characterId = dragon.characterId, remainTamingCount = 2 });
        Stat stat = dragon.Get_StatForWindow();
        // The refund view is refreshed rather than set: it takes its dragon from this component.
        var shown = new CompDataCharacter { dataCharacter = dragon };
        (Text Text, Action Show, string Want)[] cases =
        [
            Case(static text => new CompGUIViewCharCount { countText = text }, view => view.Set(gone), "x0"),
            Case(static text => new CompGUIViewCharSkillTotalLevel { skillTotalLevelText = text }, view => view.Set(dragon), "3"),
            Case(
                static text => new CompGUIViewCharSkillTotalLevel { skillTotalLevelText = text, formatter = new("+{0}") },
                view => view.Set(dragon), "+3"),
            Case(
                static text => new CompGUIViewCharStat
                {
                    statValueText = text, statType = StatType.CriticalChance, multiply = 100, format = "{0:0.#}%",
                },
                view => view.Set(dragon), $"{stat.Get_Value(StatType.CriticalChance) * 100:0.#}%"),
            Case(
                static text => new CompGUIViewCharTotalDps { valueText = text, isBook = true },
                view => view.Set(dragon), $"{Stat.Get_TotalDps(Game.PlayerData.table, dragon.Get_BookStat()):n0}"),
            Case(
                text => new CompGUIViewCharEnhanceRefundRatio { text = text, compDataCharacter = shown, formatter = new("{0}%") },
                static view => view.Refresh(), "15%"),
            Case(
                static text => new CompGUIViewCharRemainTamingCount { CountInfoText = text },
                view => view.Set(gone), "untouched"),
            Case(
                static text => new CompGUIViewCharRemainTamingCount { CountInfoText = text },
                view => view.Set(dragon), "Offer a hand (2/3)"),
            Case(
                static text => new CompGUIViewAbilityLevel { levelText = text, format = "Lv.{0}" },
                view => view.Set(dragon.dataSkill_List[0]), "Lv.3"),
            Case(
                static text => new CompGUIViewAbilityCurrentValue { valueText = text },
                view => view.Set(Dragon(Kiln + 0).dataSkill_List[0]), "0%"),
            Case(
                static text => new CompGUIViewSkillUnLockTermsMsg { unlockTermsMsgText = text },
                view => view.Set(dragon.dataSkill_List[0]), ""),
            Case(
                static text => new CompGUIViewSkillUnLockTermsMsg { unlockTermsMsgText = text },
                view => view.Set(dragon.DataEvolSet.DataCharacter_List[^1].dataSkill_List[0]), "needs 4 stars"),
            Case(static text => new CompGUIViewServantSlot { multiplyValueText = text }, view => view.Set(Slot(1)), "10%"),
            Case(static text => new CompGUIViewServantSlot { levelText = text }, view => view.Set(Slot(2)), "2"),
        ];
        // The table is complete before anything is shown; a slot gets its level only now.
        foreach ((_, Action show, _) in cases) show();
        // Comparing whole lists shows in a failure which case is off.
        Assert.Equal(cases.Select(static it => it.Want), cases.Select(static it => it.Text.text));

        DataServantSlot Slot(int level)
        {
            // Each level uses a place of its own, so that one case cannot overwrite the level of
            // another.
            DataServantSlot slot = Dragon(Tidebell + 0).DataEvolSet.dataServantSlot_Array[level - 1];
            slot.level = level;
            return slot;
        }
    }

    /// <summary>Now, then: "5% → 6%". What there isn't is not shown.</summary>
    [Theory]
    [InlineData(0, false, "10%")]
    [InlineData(1, false, "10% → 20%")]
    [InlineData(50, false, "500%")]
    [InlineData(50, true, "10%")]
    public void A_skill_tells_what_it_does_and_what_the_next_lesson_adds(int level, bool isBook, string want)
    {
        DataSkill skill = Dragon(Kiln + 0).dataSkill_List[0];
        // Each level adds 10%. At 0 only the 10% of the first lesson can be told, at 1 both
        // figures, and at 50 only 500%, as no lesson follows. In the book the level does not
        // matter and the 10% of the first is shown.
        skill.Apply_Set_Level(level);
        Text now = new(), arrow = new(), next = new();
        // Each text gets its own node because the view hides what doesn't apply by switching nodes
        // off. The row itself is not needed later.
        _ = new Node("Row") { new Node("Now") { now }, new Node("Arrow") { arrow }, new Node("Next") { next } };
        new CompGUIViewAbilityGrowInfo { isBook = isBook, currentValue1Text = now, symbolText = arrow, nextValue1Text = next }.Set(skill);
        IEnumerable<Text> shown = new[] { now, arrow, next }.Where(static text => text.Node.ActiveSelf);
        Assert.Equal(want, string.Join(' ', shown.Select(static text => text.text)));
    }

    /// <summary>A second change begins where the eye is, not where the first one would have ended.</summary>
    [Fact]
    public void A_number_counts_from_what_is_seen()
    {
        DataCharacter dragon = Dragon(Kiln + 0);
        var text = new Text();
        // The count takes one second, to which the waits below are fitted.
        var view = new CompGUIViewCharPowerAmount { valueText = text, playEffect = true, duration = 1 };
        Game.Stage.Add(new Node("Power") { view, text });
        view.Set(dragon);
        long before = Read();
        Raise(10);
        Game.Wait(0.5);
        long halfway = Read();
        // After half the time the number must have left its start and not yet reached its goal, so
        // neither end is allowed.
        Assert.InRange(halfway, before + 1, Power() - 1);
        Raise(10);
        Game.Frame();
        // One frame after the second raise the number may have gone at most a tenth of the way
        // from where it was seen. A jump to the first goal would show here.
        Assert.InRange(Read(), halfway, halfway + (Power() - halfway) / 10);
        // A little more than the full second, counted from the second change.
        Game.Wait(1.1);
        Assert.Equal(Power(), Read());

        void Raise(int levels)
        {
            // The level is changed directly in the data, so the view has to be told by hand.
            dragon.DataEvolSet.level += levels;
            view.OnCharStatChanged(dragon);
        }

        // The view writes with thousands separators of the current culture, so they have to be
        // read the same way.
        long Read() => long.Parse(text.text, System.Globalization.NumberStyles.AllowThousands, System.Globalization.CultureInfo.CurrentCulture);

        // Computed at each call, since the goal moves with every raise.
        long Power() => (long)MathF.Round(dragon.Get_StatForWindow().Get_PowerAmount(dragon.PlayerData.table));
    }

    [Fact]
    public void A_figure_goes_with_its_view()
    {
        var view = new CompGUIViewCharModel { model = new ModelView() };
        Node place = new("Place", RectShape.Of(100, 100)) { view, view.model };
        Game.Stage.Add(place);
        place.Set(Dragon(Kiln + 0));
        Assert.Equal(Kiln + 0, view.model.modelName);
        place.SetActive(false);
        place.SetActive(true);
        // Hiding the place clears the model, and showing it again does not bring the dragon back;
        // only a new Set does.
        Assert.Equal("", view.model.modelName);
        place.Set(Dragon(Kiln + 0));
        Assert.Equal(Kiln + 0, view.model.modelName);
    }

    /// <summary>The card behind a dragon tells its stage, and of a fully grown one how far it has awakened.</summary>
    [Fact]
    public void Awakening_gives_the_last_stage_another_card()
    {
        // Asks the icon and the background view for the same dragon and requires the same sprite
        // of both, so the two cannot drift apart.
        string Card(string id)
        {
            var icon = new CompGUICharIcon { bgImage = new Image() };
            icon.Set(Dragon(id));
            icon.Refresh();
            var view = new CompGUIViewCharBg { bgImage = new Image() };
            view.Set(Dragon(id));
            Assert.Same(view.bgImage.sprite, icon.bgImage.sprite);
            return icon.bgImage.sprite!.Name;
        }
        (string early, string last) = (Card(Moth + 2), Card(Moth + 4));
        // Awakening belongs to the line and thus to both stages, yet only the card of the last one
        // may change.
        Dragon(Moth + 4).DataEvolSet.awakeningLevel = 2;
        Assert.Equal((early, false), (Card(Moth + 2), Card(Moth + 4) == last));
    }

    private static (Text Text, Action Show, string Want) Case<T>(Func<Text, T> create, Action<T> give, string want)
    {
        // The starting word shows whether a view wrote anything: it remains where nothing was
        // written, while a view that writes an empty text replaces it.
        var text = new Text { text = "untouched" };
        T view = create(text);
        // Keeps view and setter in a closure, which hides the type T from the table.
        return (text, () => give(view), want);
    }
}
