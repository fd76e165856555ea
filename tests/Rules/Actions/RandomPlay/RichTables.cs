/*
 * Builds a broad set of game tables for tests, wide enough that dragons, campaign, shop, quests
 * and the other systems have rows to act on. A test passes Fill to its Start call, and Fill runs
 * one Add_ method per system against the same fixture. Draw is the shared helper that turns a list
 * of weighted rewards into a random box. Rows refer to each other by string ids built from the
 * same patterns, such as "Evolution_0" or "Skill_fire_1", so a pattern changed in one place must
 * be changed wherever it is used.
 */
namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

/// <summary>Tables in which every action has something to do.</summary>
public static partial class RichTables
{
    /// <summary>Besides the two rare ones of the smallest tables.</summary>
    private static readonly (string Name, RarityId Rarity, string Attribute)[] Lines =
    [
        ("tree", RarityId.Epic, AttributeId.Tree), ("neutral", RarityId.Legendary, AttributeId.Neutral), ("ember", RarityId.Rare, AttributeId.Fire),
        ("river", RarityId.Epic, AttributeId.Water), ("moss", RarityId.Rare, AttributeId.Tree), ("star", RarityId.Legendary, AttributeId.Neutral),
    ];

    private static readonly string[] Attributes = [AttributeId.Neutral, AttributeId.Fire, AttributeId.Water, AttributeId.Tree];

    public static void Fill(TableFixture p_Tables)
    {
        Add_Dragons(p_Tables);
        Add_Campaign(p_Tables);
        Add_Modes(p_Tables);
        Add_Leagues(p_Tables);
        Add_Guild(p_Tables);
        Add_Shop(p_Tables);
        Add_Artifacts(p_Tables);
        Add_Goddess(p_Tables);
        Add_Quests(p_Tables);
        Add_Attendance(p_Tables);
    }

    /// <summary>A box of which one of several assets comes out.</summary>
    private static void Draw(TableFixture p_Tables, string p_BoxId, params (string AssetId, int Min, int Max, int Weight)[] p_Rewards)
    {
        // The offset comes from the length of the id, so it is the same on each run and there are
        // at most five of them. "RandomRare" and "RandomEpic" both have ten letters and share
        // "Seed_0", which is therefore added twice with equal content. "SpecialReward" has
        // thirteen and gets "Seed_3".
        string seedOffsetId = $"Seed_{p_BoxId.Length % 5}";
        p_Tables.Add(seedOffsetId, new SubTableItem_SeedOffset { seedOffsetId = seedOffsetId, seedOffset = p_BoxId.Length % 5 });
        p_Tables.Add(new SubTableItem_RandomBox
        {
            assetId = p_BoxId,
            seedOffsetId = seedOffsetId,
            subGroup_List =
            [
                .. p_Rewards.Select(static reward => new SubTableItem_RandomBoxRow
                {
                    probability = 100, weightInSubGroup = reward.Weight,
                    rewardAsset_List = [new() { assetId = reward.AssetId, min = reward.Min, max = reward.Max }],
                }),
            ],
        });
    }

    private static void Add_Dragons(TableFixture p_Tables)
    {
        // Starts at 3, leaving out the first three common dragons. A common dragon has a single
        // stage, so its id serves as the name of the line and of the stage.
        for (int i = 3; i < CharacterId.CommonDragonIdArray.Length; i++)
        {
            string id = CharacterId.CommonDragonIdArray[i];
            p_Tables.Line(id, CharacterType.Common, RarityId.None, AttributeId.Neutral, id);
            p_Tables.Add(i, new SubTableItem_CharacterGradeCommonStep { id = i, characterId = id });
        }
        foreach ((string line, RarityId rarity, string attribute) in Lines)
        {
            p_Tables.Line(line, CharacterType.Uncommon, rarity, attribute, $"{line}_1", $"{line}_2", $"{line}_3");
            p_Tables.Character($"{line}_3").starCount = 7;
        }
        // The six lines above plus fire and water, with three stages each, give 24 stages from
        // "tree_1" to "water_3". Each gets a skill and a hold effect of its own, named after the
        // stage. The last character of the id decides the kind of skill: only second stages have a
        // team skill.
        foreach (string stage in Lines.Select(static line => line.Name).Append("fire").Append("water").SelectMany(static line => Enumerable.Range(1, 3).Select(i => $"{line}_{i}")))
        {
            p_Tables.Skill(
                stage,
                TableFixture.Buff(new SubTableItem_Skill { skillId = $"Skill_{stage}", isTeamSkill = stage[^1] == '2', costLevel0Value = 1, costAddPerLevel = 1 }, StatType.Damage, 5));
            p_Tables.Character(stage).holdEffectId = $"Hold_{stage}";
            p_Tables.Add($"Hold_{stage}", TableFixture.Buff(new SubTableItem_HoldEffect { holdEffectId = $"Hold_{stage}" }, StatType.Hp, 3));
        }
        foreach (RarityId rarity in new[] { RarityId.Rare, RarityId.Epic, RarityId.Legendary })
        {
            p_Tables.Add(rarity, new SubTableItem_Rarity
            {
                rarityId = rarity, index = (int)rarity, enhanceStoneRefundCostAssetId = AssetId.Asset_Gem, enhanceStoneRefundCostAssetCount = 10,
                enhanceStoneRefundRatio = LongFloat.Create(0.8), totalRefundCostAssetId = AssetId.Asset_Gem, totalRefundCostAssetCount = 100,
            });
            for (int i = 0; i < 3; i++)
            {
                // Three rarities, three steps and four attributes make 36 evolution costs. The
                // character change below does not depend on the attribute, so there are only nine
                // of those.
                foreach (string attribute in Attributes) Add_Evolution(p_Tables, rarity, attribute, i);
                string id = $"{rarity}_{i}";
                p_Tables.Add(id, new SubTableItem_CharacterChange
                {
                    id = id, rarityId = rarity, evolutionId = $"Evolution_{i}", costAssetId = AssetId.Asset_Gold,
                    costAssetCount = 100, rewardAssetId = "RandomRare", rewardAssetCount = 1,
                });
            }
        }
        for (int i = 0; i < 2; i++) p_Tables.Add($"{i}", new SubTableItem_AwakeningLevel { id = $"{i}", level = i });
        // Both places in the list name the same skill, so the outcome does not depend on which one
        // is taken.
        p_Tables.Add("Group", new SubTableItem_AwakeningSkillGroup { id = "Group", skillIdList = ["Awakened", "Awakened"] });
        p_Tables.Config(ConfigId.DragonUncommonInitialCapacity, 6)
            .Config(ConfigId.AwakeningSkillReselectCost, 10)
            .Config(ConfigId.ServantNeedStar, 2)
            .Config(ConfigId.UnbindCostAssetCount, 10);
        Add_Combining(p_Tables);
        for (int i = 0; i < 2; i++) p_Tables.Add($"Search_{i}", new SubTableItem_Search { characterId = $"Search_{i}" });
        foreach (string id in new[] { "fire_1", "water_1", "tree_1", "dragon_common_03" })
        {
            // The first letter marks the dragon of the first and of the second fixed appearance:
            // fire_1 and water_1. The weight is the length of the id, which makes 6, 7, 6 and 16,
            // so dragon_common_03 has 16 parts of 35.
            p_Tables.Add(id, new SubTableItem_Search
            {
                characterId = id, isFirstAppearance1 = id[0] == 'f', isFirstAppearance2 = id[0] == 'w',
                firstAppearanceWeight = 1, appearanceWeight = id.Length, firstTamingChance = 80,
                tamingChance = 40, catchCostAssetId = AssetId.Asset_Gem, catchCostAssetCount = 20,
            });
        }
        // The weights run against each other, 1, 2, 3 on success and 3, 2, 1 on failure, so mixing
        // up the two columns changes the odds.
        for (int i = 0; i < 3; i++)
            p_Tables.Add(i, new SubTableItem_SearchDragonTamingEffect { index = i, weightOnSuccess = i + 1, weightOnFail = 3 - i });
    }

    /// <summary>
    /// The dragons to be spent are of step p_Index / 2 in whole numbers: steps 0 and 1 ask for
    /// "Evolution_0", step 2 asks for "Evolution_1". The third cost is an empty place, null with a
    /// count of 0, and the two arrays must keep the same length and order.
    /// </summary>
    private static void Add_Evolution(TableFixture p_Tables, RarityId p_Rarity, string p_Attribute, int p_Index)
    {
        string id = $"{p_Rarity}_{p_Attribute}_{p_Index}";
        p_Tables.Add(id, new SubTableItem_EvolutionCost
        {
            evolutionCostId = id, rarityId = p_Rarity, attributeId = p_Attribute, evolutionId = $"Evolution_{p_Index}",
            costEvolutionId = $"Evolution_{p_Index / 2}",
            costCharacterCount = 2, assetId_Array = [AssetId.Asset_Gold, AssetId.Asset_DragonSoul, null], assetCount_Array = [100, 1, 0],
        });
    }

    private static void Add_Combining(TableFixture p_Tables)
    {
        Draw(p_Tables, "RandomRare", ("Asset_fire_1", 1, 1, 1), ("Asset_water_1", 1, 1, 2), ("Asset_ember_1", 1, 1, 2), ("Asset_moss_1", 1, 1, 1));
        // One of its rewards is itself a box: with weights 3, 1, 2, 1 and 4, "RandomRare" comes
        // out 4 times in 11. Code that opens boxes thus meets a box within a box.
        Draw(
            p_Tables, "RandomEpic", ("Asset_tree_1", 1, 1, 3), ("Asset_neutral_1", 1, 1, 1), ("Asset_river_1", 1, 1, 2),
            ("Asset_star_1", 1, 1, 1), ("RandomRare", 1, 1, 4));
        // The length of the id picks the box, which spreads the two boxes over the settings
        // without a table of its own and gives the same result on each run.
        foreach (string id in new[]
        {
            ConfigId.RandomBox_UncommonRandomBoxId_First, ConfigId.RandomBox_UncommonRandomBoxId_Second, ConfigId.RandomBox_UncommonRandomBoxId_Third,
            ConfigId.RandomBox_UncommonRandomBoxId_Beginner, ConfigId.RandomBox_UncommonRandomBoxId,
            ConfigId.RandomBox_UncommonRandomBoxId_EpicRevision,
            ConfigId.RandomBox_UncommonRandomBoxId1, ConfigId.RandomBox_UncommonRandomBoxId2, ConfigId.RandomBox_UncommonRandomBoxId2_Luck,
        }) p_Tables.Config(id, id.Length % 2 == 0 ? "RandomRare" : "RandomEpic");
        foreach (string pair in new[] { "Combine09And09", "Combine09And10", "Combine10And10" })
            p_Tables.Config($"{pair}GetAssetId", AssetId.Asset_BlackShard).Config($"{pair}GetAssetAmount", 2);
        p_Tables.Config(ConfigId.GetFailHeroDragonChanceRevision, 5)
            .Config(ConfigId.ShinyDragonCombineConsumeLuck_Epic, 1)
            .Config(ConfigId.ShinyDragonCombineConsumeLuck_Legendary, 3);
    }

    private static void Add_Campaign(TableFixture p_Tables)
    {
        Draw(p_Tables, "SpecialReward", (AssetId.Asset_CondensedMana, 1, 5, 1));
        // The areas are looked up by the same "mode_attribute" id that the worlds below get, so
        // both loops must go through the same attributes.
        foreach (string attribute in Attributes)
            p_Tables.Area($"{ModeId.Campaign}_{attribute}", static area => area.specialRandomBoxId = "SpecialReward");
        foreach (string attribute in Attributes)
        {
            string id = $"{ModeId.Campaign}_{attribute}";
            p_Tables.Add(id, new SubTableItem_WorldDesignBasic
            {
                worldId = id, modeId = ModeId.Campaign, mainAttributeId = attribute, unlockLevel = 1,
                CombackReward_gold = "StageReward", CombackReward_main = "BonusReward", CombackReward_sub = "SpecialReward",
            });
        }
        // Goes through the enum itself, so a reward type added later gets its row without a change
        // here.
        foreach (var type in Enum.GetValues<SubTable_WorldDesignComebackReward.RewardType>())
            p_Tables.Add(
                type,
                new SubTableItem_WorldDesignComebackReward { rewardType = type, step = 2, base_Value = 5, addPerStep_Value = 3, revision1_Value = 7 });
        p_Tables.Add("Multiply", new SubTableItem_ComebackMultiply { id = "Multiply", stageMax = 100, multiply = LongFloat.Create(1.5) });
        p_Tables.Add("Bonus", new SubTableItem_RushBonusStage { id = "Bonus", weight = 1, rangeMax = 1 });
        for (int i = 1; i <= 10; i++)
        {
            // Level i belongs to stage index 2i - 2: level 1 to stage 0, level 2 to stage 2, level
            // 10 to stage 18. Level 1 is thus there from the first stage on. Odd levels reward
            // "SpecialReward" and even ones "RandomRare", so taking the rewards in turn opens both
            // boxes.
            p_Tables.Add(i, new SubTableItem_GoddessLevel
            {
                goddessLevel = i, stageIndex = i * 2 - 2, commonDragonLimitLevel = i * 100,
                uncommonRareDragonLimitLevel = i * 50, uncommonEpicDragonLimitLevel = i * 50,
                uncommonLegendaryDragonLimitLevel = i * 50, uncommonChronicleDragonLimitLevel = 1,
                rewardRandomBoxId = i % 2 == 0 ? "RandomRare" : "SpecialReward",
                rewardMultiply = 2,
            });
            p_Tables.Add(i, new SubTableItem_GoddessChallengeGrade { goddessLevel = i, challengeGrade = i });
        }
        p_Tables.Add(
            "Content",
            new SubTableItem_ContentUnlock { contentId = "Content", goddessLevel = 2, comebackCount = 1, disableNotiInfoId_List = [NotiInfoId.MainMenu_DailyBoss] });
    }
}
