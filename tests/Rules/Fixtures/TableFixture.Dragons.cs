/*
 * Builds the dragon tables: lines with their stages, skills, artifacts, labs, evolution prices and
 * the coefficients of stats and power. The public builders return the fixture, so a test can chain
 * its own additions onto the basic set from Add_Dragons. Rows refer to each other by string ids
 * such as "Stat", "Evolution_0" or "Awakening", so an id changed in one place must be changed
 * wherever it is named. Character gives access to a stage's row for changes before the tables are
 * linked.
 */
namespace ROzuredura.Tests.Rules;

/// <summary>
/// Three grades of the common dragon, and two rare lines of three stages each: "fire_1" to "fire_3" and "water_1" to "water_3".
/// A dragon's damage is 100 + 10 × its stat level; later stages add 10 stat levels each.
/// </summary>
public sealed partial class TableFixture
{
    /// <summary>
    /// Add_Dragons sets this one asset as the skill point of all four attributes, so tests can pay
    /// for any skill with it.
    /// </summary>
    public const string SkillPoint = AssetId.Asset_DragonStone;

    /// <summary>
    /// Fills the fields that say which stat is raised and for whom, then leaves the first value,
    /// the type name and the maximum level to Ability. The generic type keeps the caller's row
    /// type, so the result fits Artifact, Lab or Skill.
    /// </summary>
    public static T Buff<T>(
        T p_Row, StatType p_StatType, int p_Value1, int p_Value2 = 0, string p_Type = "", string p_Attribute = "",
        int p_MaxLevel = 5)
        where T : SubTableItem_Ability
    {
        p_Row.stringValue1 = p_StatType.ToString();
        p_Row.terms1 = p_Type;
        p_Row.terms2 = p_Attribute;
        p_Row.value2_First = p_Value2;
        p_Row.value2_AddPerLevel = p_Value2;
        return Ability(p_Row, "BuffStat", p_Value1, p_MaxLevel);
    }

    /// <summary>The same amount for every level.</summary>
    public static T Ability<T>(T p_Row, string p_TypeName, int p_Value, int p_MaxLevel = 5, string p_Category = "None") where T : SubTableItem_Ability
    {
        p_Row.abilityTypeName = p_TypeName;
        p_Row.abilityCategory = p_Category;
        // The first value equals the increase per level, so level n gives n times p_Value. With a
        // value of 2, level 3 gives 6.
        p_Row.value1_First = p_Value;
        p_Row.value1_AddPerLevel = p_Value;
        p_Row.maxLevel = p_MaxLevel;
        return p_Row;
    }

    public TableFixture Artifact(string p_Id, int p_Star, Func<SubTableItem_Artifact, SubTableItem_Artifact> p_Ability)
    {
        // An artifact needs two rows: the asset a player can own, and the artifact it stands for.
        // The asset id is the artifact id with "Asset_" in front.
        Add(new SubTableItem_AssetArtifact { assetId = $"Asset_{p_Id}", artifactId = p_Id });
        return Add(p_Id, p_Ability(new() { artifactId = p_Id, star = p_Star }));
    }

    /// <summary>
    /// The callback receives a new row with its price already set, 1000 gold to unlock and 100 plus
    /// 50 per level, and returns the row to be stored.
    /// </summary>
    public TableFixture Lab(string p_Id, Func<SubTableItem_GoddessShop, SubTableItem_GoddessShop> p_Ability, int p_FirstLevel = 0) =>
        Add(
            p_Id,
            p_Ability(new() { id = p_Id, firstLevel = p_FirstLevel, assetId = AssetId.Asset_Gold, unlockPrice = 1000, assetFirstValue = 100, assetAddPerLevel = 50 }));

    /// <summary>
    /// Adds a line and its stages in the order given. The position sets the star count, the
    /// evolution id and the stat bonus. At most three stages fit, since Add_Dragons defines only
    /// "Evolution_0" to "Evolution_2".
    /// </summary>
    public TableFixture Line(string p_Id, CharacterType p_CharacterType, RarityId p_RarityId, string p_AttributeId, params string[] p_StageId_Array)
    {
        Add(p_Id, new SubTableItem_EvolutionSet
        {
            evolutionSetId = p_Id, maxLevel = 2000, awakeningMaxLevel = 2, awakeningSkillBundleId = "Awakening",
            powerConversionRevisionPairStatId = "PowerConversion", asServantRevisionPairStatId = "AsServant",
        });
        for (int i = 0; i < p_StageId_Array.Length; i++)
        {
            string id = p_StageId_Array[i];
            Add(id, new SubTableItem_Character
            {
                id = id, characterType = p_CharacterType, starCount = i + 1, mainAttributeId = p_AttributeId, rarityId = p_RarityId,
                evolutionId = $"Evolution_{i}", evolutionSetId = p_Id, statId = "Stat", addStatLevel = i * 10,
                extractionAssetId = AssetId.Asset_DragonSoul,
            });
            // Lets a stage be granted as an asset, so "Asset_fire_1" gives copies of fire_1.
            Add(new SubTableItem_AssetCharacter { assetId = $"Asset_{id}", characterId = id });
        }
        return this;
    }

    /// <summary>Gives a dragon stage a skill and the hold effect of its id.</summary>
    public TableFixture Skill(string p_StageId, SubTableItem_Skill p_Row)
    {
        // The stage must already exist, so Line comes before Skill. The order of the calls is the
        // order of the skills in the stage's list.
        Character(p_StageId).skillId_List.Add(p_Row.skillId);
        return Add(p_Row.skillId, p_Row);
    }

    /// <summary>
    /// Returns the stored row itself, not a copy, so a change to it changes the table.
    /// </summary>
    public SubTableItem_Character Character(string p_StageId) => _table.Get_SubTable<SubTable_Character>().tableItem_Dic[p_StageId];

    partial void Add_Dragons()
    {
        // The uncommon capacity of 3 decides how many dragons the campaign team takes. Tests of
        // joining and copying rely on it.
        Config(ConfigId.ServantSlotMaxCount, 2).Config(ConfigId.DragonCommonInitialCapacity, 10).Config(ConfigId.DragonUncommonInitialCapacity, 3);
        Config(ConfigId.OfflineEfficiencyInitialValue, 50)
            .Config(ConfigId.OfflineMarchInitialValue, 100)
            .Config(ConfigId.RushPassStageInitialValue, 5);
        Config(ConfigId.AutoOpenEggInitialValue, 4.0).Config(ConfigId.AutoCombineInitialValue, 3.0);
        // Doubles the gold price from level 1000 on.
        Config(ConfigId.LevelUpCostGoldMultiplyOver1000, 2).Config(ConfigId.StatRevision, 0.0);
        Config(ConfigId.PowerAmountDPSCoefficient, 1.0).Config(ConfigId.PowerAmountDefenseCoefficient, 0.5);
        Config(ConfigId.DpsIgnoreArmorCoefficient, 1.0).Config(ConfigId.DpsReinforceAttributeCoefficient, 1.0);
        Config(ConfigId.DefenseDegreeAttackerLevel, 10).Config(ConfigId.DefenseRatioLevelConstant, 5).Config(ConfigId.DefenseRatioBaseConstant, 50);

        foreach (string id in new[] { AttributeId.Neutral, AttributeId.Fire, AttributeId.Water, AttributeId.Tree })
            Add(id, new SubTableItem_Attribute { attributeId = id, skillPointAssetId = SkillPoint, strId_Name2 = id }).Text(id, id);
        foreach (RarityId id in Enum.GetValues<RarityId>())
        {
            Add(id, new SubTableItem_Rarity
            {
                rarityId = id, enhanceStoneRefundCostAssetId = AssetId.Asset_Gem, enhanceStoneRefundCostAssetCount = 10,
                enhanceStoneRefundRatio = LongFloat.Create(0.8), totalRefundCostAssetId = AssetId.Asset_Gem, totalRefundCostAssetCount = 100,
            });
            // One cap for each evolution stage: a skill may reach level 1 with the first stage, 3
            // with the second and 5 from the third on.
            Add(id, new SubTableItem_SkillLimitLevel { rarityId = id, levelArray = [1, 3, 5, 5, 5] });
        }
        for (int i = 0; i < 3; i++)
            Add($"Evolution_{i}", new SubTableItem_Evolution { index = i, evolutionId = $"Evolution_{i}", servantSlotCount = i });
        for (int i = 0; i < 4; i++)
            Add(i, new SubTableItem_ServantSlotLevel { level = i, multiply = i * 0.5f, attributeEssenceCount = 10 * (i + 1) });
        Add(1, new SubTableItem_GoddessLevel { goddessLevel = 1, commonDragonLimitLevel = 100, uncommonRareDragonLimitLevel = 100 });

        Add("Stat", new SubTableItem_Stat
        {
            statId = "Stat",
            baseStat = new() { DamagePerSec = 100, Defense = 50, MaxHp = 1000 },
            addStat = new() { DamagePerSec = 10, Defense = 5, MaxHp = 100 },
            baseCost = 100, addCost = 10, costRevision1 = 5, baseCost2 = 7, addCost2 = 2, cost2Revision1 = 100,
        });
        Pair("PowerConversion", p_Multiple: new() { DamagePerSec = 0.1f });
        // As a servant a dragon passes on half its damage plus 3, and its full health.
        Pair("AsServant", p_Multiple: new() { DamagePerSec = 0.5f, MaxHp = 1 }, p_Add: new() { DamagePerSec = 3 });
        Pair("Awakened", p_Multiple: new() { DamagePerSec = 0.25f });
        Add("Awakened", new SubTableItem_AwakeningSkill { id = "Awakened", pairStatId = "Awakened" });
        Add("Group", new SubTableItem_AwakeningSkillGroup { id = "Group", skillIdList = ["Awakened"] });
        Add("Awakening", new SubTableItem_AwakeningSkillBundle { id = "Awakening", skillGroupIdList = ["Group", "Group"] });
        for (int i = 0; i < 2; i++)
            Add($"{i}", new SubTableItem_AwakeningLevelCost { id = $"{i}", level = i, evolutionIndex = 1, charCount = i + 1 });

        Lab("CommonCapacity", r => Ability(r, "CommonDragonCapacity", 2)).Lab("UncommonCapacity", r => Ability(r, "UncommonDragonCapacity", 1));

        for (int i = 0; i < 3; i++)
        {
            string id = CharacterId.CommonDragonIdArray[i];
            // Each common dragon forms a line of its own, so the same id names both the line and
            // its only stage.
            Line(id, CharacterType.Common, RarityId.None, AttributeId.Neutral, id);
            Add(i, new SubTableItem_CharacterGradeCommonStep { id = i, characterId = id });
        }
        Line("Fire", CharacterType.Uncommon, RarityId.Rare, AttributeId.Fire, "fire_1", "fire_2", "fire_3");
        Line("Water", CharacterType.Uncommon, RarityId.Rare, AttributeId.Water, "water_1", "water_2", "water_3");
        // The last stage of each line, index 2, has no price because nothing follows it.
        Evolution(AttributeId.Fire, 0, p_Copies: 3, p_Gold: 1000);
        Evolution(AttributeId.Fire, 1, p_Copies: 4, p_Gold: 5000);
        Evolution(AttributeId.Water, 0, p_Copies: 3, p_Gold: 1000);
        Evolution(AttributeId.Water, 1, p_Copies: 4, p_Gold: 5000);
    }

    /// <summary>
    /// Stores a multiplier and an addition as two rows, and a third row that names them. A part
    /// left out becomes an empty Stat.
    /// </summary>
    public TableFixture Pair(string p_Id, Stat? p_Multiple = null, Stat? p_Add = null)
    {
        Add($"{p_Id}_Multiple", new SubTableItem_PureStat { statId = $"{p_Id}_Multiple", stat = p_Multiple ?? new() });
        Add($"{p_Id}_Add", new SubTableItem_PureStat { statId = $"{p_Id}_Add", stat = p_Add ?? new() });
        return Add(p_Id, new SubTableItem_PairStat { pairStatId = p_Id, multipleStatId = $"{p_Id}_Multiple", addStatId = $"{p_Id}_Add" });
    }

    /// <summary>
    /// The price is paid in copies of the same stage that evolves, plus gold. It applies to rare
    /// dragons only, which covers Fire and Water.
    /// </summary>
    private void Evolution(string p_AttributeId, int p_Index, int p_Copies, int p_Gold)
    {
        string id = $"{p_AttributeId}_{p_Index}", evolutionId = $"Evolution_{p_Index}";
        Add(id, new SubTableItem_EvolutionCost
        {
            evolutionCostId = id, rarityId = RarityId.Rare, attributeId = p_AttributeId, evolutionId = evolutionId,
            costEvolutionId = evolutionId, costCharacterCount = p_Copies,
            assetId_Array = [AssetId.Asset_Gold, null, null], assetCount_Array = [p_Gold, 0, 0],
        });
    }
}
