/*
 * Spells out as constants the asset ids that code refers to by name, so that a misspelt one fails
 * to compile. Each constant has the same text as its name, and that text is the key under which
 * the asset is looked up. A change here must therefore go together with the data that uses the id.
 */
using System.Collections.Frozen;

namespace ROzuredura;

/// <summary>The assets that game code names. All others are known only to the tables.</summary>
public static class AssetId
{
    public const string Asset_Gold = "Asset_Gold";
    /// <summary>
    /// This id is also the beginning of the two below, as Asset_Egg and Asset_AutoHandPlay are of
    /// others. Compare whole ids, never prefixes.
    /// </summary>
    public const string Asset_Gem = "Asset_Gem";
    public const string Asset_GemFree = "Asset_GemFree";
    public const string Asset_GemCash = "Asset_GemCash";
    public const string Asset_DragonStone = "Asset_DragonStone";
    public const string Asset_DragonSoul = "Asset_DragonSoul";
    public const string Asset_LuckCommon10 = "Asset_LuckCommon10";
    public const string Asset_HealthStone = "Asset_HealthStone";
    public const string Asset_EggOpenTicketExtra = "Asset_EggOpenTicketExtra";
    public const string Asset_BlackShard = "Asset_BlackShard";
    public const string Asset_ShinyShard = "Asset_ShinyShard";
    public const string Asset_CondensedMana = "Asset_CondensedMana";
    public const string Asset_HonorCoin = "Asset_HonorCoin";
    public const string Asset_AncientJewel = "Asset_AncientJewel";
    public const string Asset_ContributionCoin = "Asset_ContributionCoin";
    public const string Asset_SuperEggBoost = "Asset_SuperEggBoost";
    public const string Asset_CrackCoin = "Asset_CrackCoin";
    public const string Asset_Event1YearCoin = "Asset_Event1YearCoin";
    public const string Asset_TreasureBox = "Asset_TreasureBox";
    public const string Asset_ComebackTicket = "Asset_ComebackTicket";
    public const string Asset_AutoHandPlay = "Asset_AutoHandPlay";
    public const string Asset_AutoHandPlayCash = "Asset_AutoHandPlayCash";
    public const string Asset_DailyBossTicket = "Asset_DailyBossTicket";
    public const string Asset_DealBossTicket = "Asset_DealBossTicket";
    public const string Asset_RankingPVPTicket = "Asset_RankingPVPTicket";
    public const string Asset_DragonSearchTicket = "Asset_DragonSearchTicket";
    public const string Asset_ArtifactSearchTicket = "Asset_ArtifactSearchTicket";
    public const string Asset_Egg = "Asset_Egg";
    public const string Asset_Rush = "Asset_Rush";
    public const string Asset_DailyQuestTicket = "Asset_DailyQuestTicket";
    public const string Asset_AttendanceTicket = "Asset_AttendanceTicket";
    /// <summary>
    /// Four separate ids begin with this text: this one, the two debuff ids below and
    /// Asset_EggOpenTicketExtra above.
    /// </summary>
    public const string Asset_EggOpenTicket = "Asset_EggOpenTicket";
    public const string Asset_EggOpenTicketDebuff1 = "Asset_EggOpenTicketDebuff1";
    public const string Asset_EggOpenTicketDebuff2 = "Asset_EggOpenTicketDebuff2";
    public const string Asset_JourneyTicket = "Asset_JourneyTicket";
    public const string Asset_SecretMarketTicket = "Asset_SecretMarketTicket";
    public const string Asset_GuildMissionTicket = "Asset_GuildMissionTicket";
    /// <summary>
    /// The four charge counts each have a ticket id of the same stem above, such as
    /// Asset_JourneyTicket for Asset_JourneyRemainChargeCount. The other tickets have no such
    /// partner here.
    /// </summary>
    public const string Asset_DailyBossRemainChargeCount = "Asset_DailyBossRemainChargeCount";
    public const string Asset_DealBossRemainChargeCount = "Asset_DealBossRemainChargeCount";
    public const string Asset_JourneyRemainChargeCount = "Asset_JourneyRemainChargeCount";
    public const string Asset_RankingPVPRemainChargeCount = "Asset_RankingPVPRemainChargeCount";
    /// <summary>
    /// AttributeId.ToAssetId builds these four ids from the attribute's name instead of using the
    /// constants. Renaming one here without changing that pattern would make the two disagree, and
    /// the compiler would not notice.
    /// </summary>
    public const string Asset_NeutralEssence = "Asset_NeutralEssence";
    public const string Asset_FireEssence = "Asset_FireEssence";
    public const string Asset_WaterEssence = "Asset_WaterEssence";
    public const string Asset_TreeEssence = "Asset_TreeEssence";

    /// <summary>The three counts that move together: a change of one reports all.</summary>
    public static readonly FrozenSet<string> assetGemIdHashSet = FrozenSet.Create(StringComparer.Ordinal, Asset_Gem, Asset_GemFree, Asset_GemCash);
}
