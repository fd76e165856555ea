/*
 * Fills the tables with the settings for egg boosts, ticket debuffs, offline play, treasure boxes
 * and campaign rewards. Config, Reward and Area return the fixture or work on it directly, so each
 * call adds rows to the same tables. The areas name their rewards by id, so those ids must match
 * the ones given to Reward.
 */
namespace ROzuredura.Tests.Rules;

/// <summary>What the most frequent actions need: a grade ladder, an egg with its tickets, and stages that pay.</summary>
public sealed partial class TableFixture
{
    private void Add_Actions()
    {
        Add(SubTable_SeedOffset.CombineJump, new SubTableItem_SeedOffset { seedOffsetId = SubTable_SeedOffset.CombineJump, seedOffset = 100 });
        // The ad, gem and super boosts accelerate by 2, 3 and 5, so a result tells which one was
        // at work. For gem and super the maximum time equals three boosts of 600.
        Config(ConfigId.EggBoostAdTime, 600).Config(ConfigId.EggBoostAdAccelerate, 2.0).Config(ConfigId.EggBoostAdGradeJumpChance, 10);
        Config(ConfigId.EggBoostGemTime, 600).Config(ConfigId.EggBoostGemAccelerate, 3.0).Config(ConfigId.EggBoostGemGradeJumpChance, 20);
        Config(ConfigId.EggBoostGemMaxTime, 1800).Config(ConfigId.EggBoostGemCost, 30);
        Config(ConfigId.EggBoostSuperTime, 600).Config(ConfigId.EggBoostSuperAccelerate, 5.0).Config(ConfigId.EggBoostSuperMaxTime, 1800);
        Config(ConfigId.EggOpenDebuffStep1_DebuffRatio, 0.5).Config(ConfigId.EggOpenDebuffStep2_DebuffRatio, 0.25);
        Config(ConfigId.CampaignMode_FailBackToStageCount, 3).Config(ConfigId.OfflineRewardTimeLimit, 12);
        Config(ConfigId.OfflineAutoPlayTimeLimit, 8)
            .Config(ConfigId.OfflineAutoPlaySpeedOnCash, 4.0)
            .Config(ConfigId.OfflineAutoPlaySpeedOffCash, 8.0);
        Config(ConfigId.Common10DragonGetChance, 10.0).Config(ConfigId.Common10DragonGetChance2, 5.0).Config(ConfigId.Common10DragonGetLuckCount, 5);
        Config(ConfigId.TreasureBoxAppearGem, 5).Config(ConfigId.TreasureBoxDailyGemOppenLimit, 2).Config(ConfigId.TreasureBoxGemAmount, 3);
        Config(ConfigId.TreasureBoxGoldRewardMultiply, 3.0);
        Config(ConfigId.ReviewRecommandPopupPlayerLevel, 2);
        // Asset_DragonStone is also the fixture's SkillPoint, so a first clear pays points for
        // skill levels.
        Reward("StageReward", (AssetId.Asset_Gold, 10))
            .Reward("FirstClearReward", (AssetId.Asset_DragonStone, 2))
            .Reward("BonusReward", (AssetId.Asset_DragonSoul, 1));
        foreach (string attribute in new[] { AttributeId.Neutral, AttributeId.Fire, AttributeId.Water, AttributeId.Tree })
            Area($"{ModeId.Campaign}_{attribute}", static area =>
                (area.randomBoxId, area.firstClearRandomBoxId, area.bonusRandomBoxId) = ("StageReward", "FirstClearReward", "BonusReward"));
    }
}
