/*
 * Books the consequences of a combine whose result is already drawn: counters, action log, guild
 * reward and stack bonus. Run calls Apply_Counts and then Apply_ContentRewards after the copies
 * have changed hands. The draw reads the combine counters, so they must be raised only after it.
 */
namespace ROzuredura;

/// <summary>What a combine counts for.</summary>
public sealed partial class ActionItem_Character_Combine
{
    private void Apply_Counts(DataCharacter p_First, DataCharacter p_Second, DataCharacter p_Result)
    {
        Characters.Apply_CommonCombineCountAdd();
        if (addCharacterType != ResultAddCharacterType.Common)
        {
            Apply_ActionLog($"{Text(Str_ActionLog_Used)} : {Name(p_First)}, {Name(p_Second)}");
            Apply_ActionLog($"{Text(Str_ActionLog_Get)} : {Name(p_Result)}");
        }
        // Relies on the enum's order: Uncommon and both special kinds pass, the two Common kinds
        // don't.
        if (addCharacterType >= ResultAddCharacterType.Uncommon) Characters.Apply_UncommonCombineCount(p_Result.characterId, 1);
        // The special pair mixes two dragons in either order, so characterId1 alone wouldn't name
        // its source reliably.
        if (addCharacterType != ResultAddCharacterType.Uncommon_Special1) Characters.Apply_CombineCount(characterId1, p_Result.characterId);
    }

    /// <summary>
    /// A rarity outside these three earns no stack bonus. Apply_GuildReward still runs for it,
    /// which refreshes the mission tickets and records the previous guild level and experience.
    /// </summary>
    private void Apply_ContentRewards(RarityId p_RarityId)
    {
        (string contentId, StackBonusTermsType? termsType) = p_RarityId switch
        {
            RarityId.Rare => ("PickRareDragon", StackBonusTermsType.CombineRareDragon),
            RarityId.Epic => ("PickEpicDragon", StackBonusTermsType.CombineEpicDragon),
            RarityId.Legendary => ("PickLegendDragon", StackBonusTermsType.CombineLegendDragon),
            _ => ("", (StackBonusTermsType?)null),
        };
        Apply_GuildReward(contentId);
        // Needs assets that the guild paid in this very action; a content row marked as coin event
        // isn't enough.
        isCoinEvent = addedGuildRewardAssets != null && Table.Get_SubTable<SubTable_GuildRewardByContent>()
            .TryGet_Item(contentId)?.isCoinEvent == true;
        if (termsType != null) Apply_StackBonus(termsType.Value);
    }

    /// <summary>
    /// The three named dragons are matched before the rarity. It doesn't check whether the result
    /// is the first of its kind.
    /// </summary>
    private static string? Get_SingularEventId(DataCharacter p_Result) => (p_Result.characterId, p_Result.CharSubTableItem.rarityId) switch
    {
        (CharacterId.DragonCommon01, _) => SingularEventId.firstCombineDragon2,
        (CharacterId.DragonCommon04, _) => SingularEventId.firstCombineDragon5,
        (CharacterId.DragonCommon09, _) => SingularEventId.firstCombineDragon10,
        (_, RarityId.Rare) => SingularEventId.firstUncommonDragonRare,
        (_, RarityId.Epic) => SingularEventId.firstUncommonDragonEpic,
        (_, RarityId.Legendary) => SingularEventId.firstUncommonDragonLegend,
        _ => null,
    };

    private static string Name(DataCharacter p_Dragon) => Text(p_Dragon.CharSubTableItem.strId_Name);

    private static string Text(string p_StrId) => SubPlayerData_Action.StrId_ForActionLog(p_StrId);
}
