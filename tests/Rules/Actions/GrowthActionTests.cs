/*
 * Covers the ways a dragon line grows or is given back: evolution, levels, refund, trade,
 * awakening and the choice of skills, and the rules for saving a team. Most tests first run into
 * the refusals one after another, granting the missing piece in between, and then check the
 * success with its exact costs. The small helpers at the end run one action each, mostly on the
 * tree line, while Pay and Wealth grant and read the assets named in Costs.
 */
using ROzuredura.Tests.Rules.Actions.RandomPlay;
using ROzuredura.Tests.Rules.Dragons;

namespace ROzuredura.Tests.Rules.Actions;

public class GrowthActionTests : DragonTest
{
    /// <summary>
    /// Pay grants these assets and Wealth lists them in this order; a cost in another asset would
    /// not show in the comparisons of Wealth.
    /// </summary>
    private static readonly string[] Costs = [AssetId.Asset_Gold, AssetId.Asset_DragonSoul, AssetId.Asset_DragonStone];

    [Fact]
    public void An_evolved_dragon_takes_the_place_of_the_old_one_in_its_teams()
    {
        Start(RichTables.Fill);
        Hold("tree_1");
        Hold("fire_1");
        ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Campaign, ["tree_1", "fire_1"]);
        // Assets are checked before copies: with one copy and nothing to pay, the assets are what
        // is missing, and only after Pay is it the second copy.
        Assert.Equal(ActionItem_Character_EvolutionUp.FailType.IsNotEnoughCostAsset, Evolve().failType);
        Pay();
        Assert.Equal(ActionItem_Character_EvolutionUp.FailType.IsNotEnoughCostChar, Evolve().failType);
        Hold("tree_1");
        // The pattern with var always matches; it only keeps the result, so that both values come
        // from a single run. Two copies of tree_1 become one tree_2.
        Assert.Equal((ActionResultType.Success, true), (Evolve() is var done ? done.actionResultType : default, done.isNewChar));
        Assert.Equal((0, 1), (Stage("tree_1").count, Stage("tree_2").count));
        Assert.Equal(["fire_1", "tree_2"], Team(TeamPresetId.Campaign).CharacterId_List);
    }

    [Fact]
    public void A_total_refund_returns_all_that_was_spent_but_its_price()
    {
        Start(RichTables.Fill);
        Hold("tree_1", 8);
        // The price is checked before there is anything to refund, so the lack of gems is reported
        // first. The 150 gems granted next survive the second refusal.
        Assert.Equal(ActionItem_Character_TotalRefund.FailType.NotEnoughCost, Refund().failType);
        Grant(AssetId.Asset_Gem, 150);
        Assert.Equal(ActionItem_Character_TotalRefund.FailType.NotExistRefundableAsset, Refund().failType);
        Pay();
        // Read after Pay and before any growth, so it is the sum the refund has to bring back.
        string before = Wealth();
        // Each evolution takes two copies, so three of them turn eight tree_1 into two tree_1 and
        // three tree_2. The refund has to undo this: 2 + 3 * 2 = 8.
        for (int i = 0; i < 3; i++) Assert.Equal(ActionResultType.Success, Evolve().actionResultType);
        for (int i = 0; i < 2; i++) Assert.Equal(ActionResultType.Success, ActionItem_Character_LevelUp.Run(Player, Now, "tree_1").actionResultType);
        Assert.Equal(ActionResultType.Success, ActionItem_Character_ExpStepUp.Run(Player, Now, "tree_1").actionResultType);
        Assert.Equal((3, 1), (Line("tree").level, Line("tree").expStep));
        // Without this check the comparison after the refund would also hold if growing had cost
        // nothing.
        Assert.NotEqual(before, Wealth());
        ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Campaign, ["tree_2"]);

        Assert.Equal(ActionResultType.Success, Refund().actionResultType);
        // Only the gems fall short: 150 less the price of 100 leaves 50.
        Assert.Equal((before, 50), (Wealth(), CountOf(AssetId.Asset_Gem)));
        Assert.Equal((8, 0, 1, 0), (Stage("tree_1").count, Stage("tree_2").count, Line("tree").level, Line("tree").expStep));
        // The team held tree_2, which the refund took away, so the first stage has to stand in for
        // it.
        Assert.Equal(["tree_1"], Team(TeamPresetId.Campaign).CharacterId_List);
    }

    [Fact]
    public void What_is_as_high_as_it_may_be_takes_no_price()
    {
        Start(RichTables.Fill);
        Hold("tree_1");
        Pay();
        string before = Wealth();
        DataEvolutionSet line = Line("tree");
        // The levels are set to their limits directly, so that the assets granted by Pay are still
        // untouched when the actions are refused.
        line.level = line.LimitLevel;
        line.LeftDataServantSlot.level = line.LeftDataServantSlot.MaxLevel;
        DataGoddessCloth cloth = Get<SubPlayerData_GoddessCloth>().Get_DataCloth("Cloth_0")!;
        cloth.level = cloth.SubTableItem.maxLevel;
        Assert.Equal(ActionItem_Character_LevelUp.FailType.LimitLevel, ActionItem_Character_LevelUp.Run(Player, Now, "tree_1").failType);
        Assert.Equal(ActionItem_Character_ExpStepUp.FailType.LimitLevel, ActionItem_Character_ExpStepUp.Run(Player, Now, "tree_1").failType);
        Assert.Equal(
            (ActionResultType.Fail, ActionItem_Character_EnhanceServantSlot.FailType.MaxLevel),
            ActionItem_Character_EnhanceServantSlot.Run(Player, Now, "tree", 0) is var slot ? (slot.actionResultType, slot.failType) : default);
        Assert.Equal(ActionResultType.Fail, ActionItem_GoddessCloth_LevelUp.Run(Player, Now, "Cloth_0").actionResultType);
        Assert.Equal(before, Wealth());
    }

    [Fact]
    public void Only_spare_copies_of_a_finished_line_are_traded_and_leave_their_teams()
    {
        Start(RichTables.Fill);
        Hold("tree_1");
        Hold("tree_2");
        Grant(AssetId.Asset_Gold, 100);
        // With gold in hand the refusals are about the dragons alone: no copy of tree_3 is held,
        // tree_2 is turned down as LastEvol, and tree_1 has to wait until a tree_3 is there.
        Assert.Equal(ActionItem_Character_Change.FailType.NotEnoughCount, Trade("tree_3").failType);
        Assert.Equal(ActionItem_Character_Change.FailType.LastEvol, Trade("tree_2").failType);
        Assert.Equal(ActionItem_Character_Change.FailType.NotExistLastChar, Trade("tree_1").failType);
        Hold("tree_3");
        ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Campaign, ["tree_1"]);
        Assert.Equal(1, Trade("tree_1").addedDataChar?.count);
        // All 100 gold goes with this one trade, which also shows that the three refusals took
        // none.
        Assert.Equal((0, 0), (Stage("tree_1").count, CountOf(AssetId.Asset_Gold)));
        // The only copy of tree_1 was traded, so it may not stay in the team.
        Assert.Empty(Team(TeamPresetId.Campaign).CharacterId_List);
    }

    [Fact]
    public void Awakening_takes_copies_and_only_another_choice_of_skill_costs_gems()
    {
        Start(RichTables.Fill);
        Hold("tree_2");
        // Holding tree_2 alone is not enough; the same call succeeds once tree_3 is held. The copy
        // of tree_2 is then used up, so a second awakening lacks its cost.
        Assert.Equal(ActionItem_Character_AwakeningLevelUp.FailType.NotEnoughStar, Awaken("tree").failType);
        Hold("tree_3");
        Hold("moss_3");
        Assert.Equal(ActionItem_Character_AwakeningLevelUp.FailType.InvalidRarity, Awaken("moss").failType);
        Assert.Equal(ActionResultType.Success, Awaken("tree").actionResultType);
        Assert.Equal(ActionItem_Character_AwakeningLevelUp.FailType.NotEnoughCost, Awaken("tree").failType);
        Assert.Equal(0, Stage("tree_2").count);

        Assert.Equal(ActionItem_Character_SelectAwakeningSkill.FailType.NotEnoughLevel, Choose(1, 0).failType);
        // No gems are held yet: the first choice is free, naming the same skill again is free too,
        // and only the change to skill 1 fails. Select is lazy, so the choices run in order as the
        // assertion reads them.
        Assert.Equal(
            [ActionResultType.Success, ActionResultType.Success, ActionResultType.Fail],
            new[] { 0, 0, 1 }.Select(skill => Choose(0, skill).actionResultType));
        // Ten gems are exactly the price of the change, so none are left.
        Grant(AssetId.Asset_Gem, 10);
        Assert.Equal((ActionResultType.Success, 0), (Choose(0, 1).actionResultType, CountOf(AssetId.Asset_Gem)));
        // A group of -1 and a skill of 2 are out of range, which counts as an Error and not as a
        // Fail like a missing price.
        Assert.Equal(
            [ActionResultType.Error, ActionResultType.Error],
            new[] { (-1, 0), (0, 2) }.Select(choice => Choose(choice.Item1, choice.Item2).actionResultType));
        TakeErrors();
    }

    [Fact]
    public void A_team_takes_only_different_dragons_that_the_player_has()
    {
        Start(RichTables.Fill);
        Hold("tree_1");
        Hold("tree_2");
        // One team has two stages of the same line, one a dragon that is not held, one an unknown
        // id. The last list is written out in full because the bare collection expressions would
        // give the array no element type.
        foreach (List<string> team in new[] { ["tree_1", "tree_2"], ["fire_1"], new List<string> { "?" } })
            Assert.Equal(ActionResultType.Error, ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Campaign, team).actionResultType);
        Assert.Empty(Team(TeamPresetId.Campaign).CharacterId_List);
        TakeErrors();
    }

    /// <summary>
    /// Joins the counts into one string, so that a single comparison covers all the assets in
    /// Costs.
    /// </summary>
    private string Wealth() => string.Join(' ', Costs.Select(CountOf));

    private void Pay()
    {
        foreach (string id in Costs) Grant(id, 100_000);
    }

    private ActionItem_Character_EvolutionUp Evolve() => ActionItem_Character_EvolutionUp.Run(Player, Now, "tree_1");

    private ActionItem_Character_TotalRefund Refund() => ActionItem_Character_TotalRefund.Run(Player, Now, "tree");

    private ActionItem_Character_Change Trade(string p_CharId) => ActionItem_Character_Change.Run(Player, Now, p_CharId);

    private ActionItem_Character_AwakeningLevelUp Awaken(string p_EvolSetId) => ActionItem_Character_AwakeningLevelUp.Run(Player, Now, p_EvolSetId);

    /// <summary>
    /// Always chooses for the tree line, so the awakening of that line has to come first for a
    /// choice to succeed.
    /// </summary>
    private ActionItem_Character_SelectAwakeningSkill Choose(int p_Group, int p_Skill) =>
        ActionItem_Character_SelectAwakeningSkill.Run(Player, Now, "tree", p_Group, p_Skill);
}
