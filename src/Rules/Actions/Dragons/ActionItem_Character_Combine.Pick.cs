/*
 * Draws the result by the kind of pair that Run stored in addCharacterType. Pick_Result sends
 * Common pairs up the step table, 08 pairs to a choice between two dragons, and the others to a
 * random box whose id comes from the config. Null from any of these makes Run end in Error. The
 * combine counts serve as random phase or choose the box, and are raised only later, in
 * Apply_Counts.
 */
namespace ROzuredura;

/// <summary>Which dragon comes out. The first change is the draw itself, and it is undone when it leads to nothing.</summary>
public sealed partial class ActionItem_Character_Combine
{
    /// <summary>
    /// Both limits are inclusive: count 100 still opens the beginner box, and step 3 can still
    /// jump.
    /// </summary>
    private const int BeginnerCombineCount = 100, HighestJumpStep = 3;

    /// <summary>Opens a box that must hold one dragon.</summary>
    public AssetCharacter? Pick_Character(string p_RandomBoxId)
    {
        DebugInActionItem($"RandomboxId : {p_RandomBoxId}");
        // The pattern demands exactly one asset, and that a dragon. An empty, longer or other
        // result is logged and gives null.
        if (Assets.Apply_Pick_If(p_RandomBoxId, true, static picked => picked is [AssetCharacter]) is [AssetCharacter dragon]) return dragon;
        RulesLog.Error($"랜덤박스에서는 드래곤 하나만 나와야 합니다. randomBoxId : {p_RandomBoxId}");
        return null;
    }

    /// <summary>
    /// The last arm serves Uncommon_Special2, the pair of two DragonCommon10.
    /// </summary>
    private DataCharacter? Pick_Result() => addCharacterType switch
    {
        ResultAddCharacterType.Common => Pick_NextGrade(),
        ResultAddCharacterType.Common09_Or_Common10 => Pick_HighestGrade(),
        ResultAddCharacterType.Uncommon => Pick_Character(Table.Get_ConfigString(Get_UncommonBoxConfigId()))?.DataCharacter,
        ResultAddCharacterType.Uncommon_Special1 => Pick_Character(Table.Get_ConfigString(ConfigId.RandomBox_UncommonRandomBoxId1))?.DataCharacter,
        _ => Pick_WithLuck(),
    };

    private DataCharacter? Pick_NextGrade()
    {
        SubTable_CharacterGradeCommonStep steps = Table.Get_SubTable<SubTable_CharacterGradeCommonStep>();
        if (steps.tableItem_Dic.Values.FirstOrDefault(row => row.characterId == characterId1) is not { } step)
        {
            RulesLog.Error($"합성할 수 없는 드래곤입니다. {characterId1}");
            return null;
        }
        // A jump needs a step of at most 3 and a row two steps up. Otherwise Is_Jump isn't called
        // and isJump is false.
        isJump = step.id <= HighestJumpStep && steps.ContainsKey(step.id + 2) && Is_Jump(
            Get<SubPlayerData_Ability>().Get_Value1<DataAbility_CombineJumpChance>(), Characters.Get_CombineCount(characterId1));
        // From step 2 the result is step 3, or step 4 with a jump. Without a next row it is null.
        return steps.Get_Item(step.id + (isJump ? 2 : 1)) is { } next ? Characters.Get_DataCharacter(next.characterId) : null;
    }

    /// <summary>Every try raises the luck. Once there is enough of it, it raises the chance, and a hit uses it up.</summary>
    private DataCharacter? Pick_HighestGrade()
    {
        if (Characters.Get_DataCharacter(CharacterId.DragonCommon09) is not { } lower
            || Characters.Get_DataCharacter(CharacterId.DragonCommon10) is not { } higher)
            return null;
        if (Assets.Get_Asset<AssetMoney>(AssetId.Asset_LuckCommon10) is not { } luck || Value(AssetId.Asset_LuckCommon10, 1) is not { } point)
            return null;

        // How often DragonCommon08 was combined before this time, as the current combine isn't
        // counted yet.
        long phase = Characters.Get_CombineCount(CharacterId.DragonCommon08);
        Apply_Add(point);
        // With a count of 0 or 1 the lower dragon is certain, though the luck point has already
        // been added.
        if (phase <= 1) return lower;
        LongFloat chance = Table.Get_ConfigLongFloat(ConfigId.Common10DragonGetChance);
        long surplus = luck.Count - Table.Get_ConfigInt(ConfigId.Common10DragonGetLuckCount);
        // If 50 luck is needed and 53 is there, the chance grows by 3 times the second config
        // value. At exactly 50 it grows by nothing, but a hit still uses up the luck.
        if (surplus >= 0)
        {
            chance += surplus * Table.Get_ConfigLongFloat(ConfigId.Common10DragonGetChance2);
            DebugInActionItem($"보정된 확률 : {chance}");
        }
        if (!Is_Jump(chance, phase)) return lower;
        // Takes the whole luck, not just the needed part. A hit below the threshold leaves the
        // luck as it is.
        if (surplus >= 0) Assets.Apply_Consume_Asset(AssetId.Asset_LuckCommon10, luck.Count, out _);
        return higher;
    }

    private string Get_UncommonBoxConfigId()
    {
        long count = Characters.UncommonCombineCount;
        // The arms are tried from the top. Counts 0, 1 and 2 have their own boxes. After that the
        // revision box goes first, if the configured count is reached and no hero was ever owned.
        // Otherwise 3 to 100 open the beginner box and 101 upwards the regular one.
        return count switch
        {
            0 => ConfigId.RandomBox_UncommonRandomBoxId_First,
            1 => ConfigId.RandomBox_UncommonRandomBoxId_Second,
            2 => ConfigId.RandomBox_UncommonRandomBoxId_Third,
            _ when count >= Table.Get_ConfigInt(ConfigId.GetFailHeroDragonChanceRevision) && !EverHadHero() =>
                ConfigId.RandomBox_UncommonRandomBoxId_EpicRevision,
            > BeginnerCombineCount => ConfigId.RandomBox_UncommonRandomBoxId,
            _ => ConfigId.RandomBox_UncommonRandomBoxId_Beginner,
        };
    }

    /// <summary>
    /// Goes by everHave, so a dragon that was since used up still counts. A dragon without a rarity
    /// row doesn't.
    /// </summary>
    private bool EverHadHero() =>
        Characters.dataCharacter_Dic.Values.Any(static dragon => dragon.everHave && dragon.CharSubTableItem.RaritySubTableItem?.index > 1);

    /// <summary>Luck from purchases opens a better box, until the dragons in it have used it up.</summary>
    private DataCharacter? Pick_WithLuck()
    {
        // Read once before the draw: it chooses the box, decides whether luck is charged and
        // appears in the debug line as the old value.
        int luck = Characters._characterLuck;
        string configId = luck > 0 ? ConfigId.RandomBox_UncommonRandomBoxId2_Luck : ConfigId.RandomBox_UncommonRandomBoxId2;
        if (Pick_Character(Table.Get_ConfigString(configId))?.DataCharacter is not { } dragon) return null;
        if (luck > 0)
        {
            // Only a Legendary or Epic result costs luck; others from the same box leave it for
            // the next draw.
            Characters._characterLuck -= dragon.CharSubTableItem.rarityId switch
            {
                RarityId.Legendary => Table.Get_ConfigInt(ConfigId.ShinyDragonCombineConsumeLuck_Legendary),
                RarityId.Epic => Table.Get_ConfigInt(ConfigId.ShinyDragonCombineConsumeLuck_Epic),
                _ => 0,
            };
        }
        DebugInActionItem($"{dragon.characterId}, {dragon.CharSubTableItem.rarityId}, luck : {luck} --> {Characters._characterLuck}");
        return dragon;
    }

    /// <summary>
    /// Both callers share the CombineJump seed and differ in chance and phase, the phase being a
    /// combine count of the source dragon.
    /// </summary>
    private bool Is_Jump(LongFloat p_Chance, long p_Phase) => RandomUtil.Is(playerData.Get_Seed(SubTable_SeedOffset.CombineJump), p_Chance, p_Phase);
}
