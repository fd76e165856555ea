/*
 * Holds the fixed texts under which a player's one-time events are recorded. Calling code should
 * go through the constants, because the text and not the constant's name is what identifies a
 * stored record. A changed value is therefore a different key, and a record stored under the old
 * text is no longer found by it. The constant names can be renamed freely, since no value is
 * derived from them.
 */
namespace ROzuredura;

/// <summary>Names of the events that a player reaches once. The player's stored record is keyed by them.</summary>
public static class SingularEventId
{
    public const string dozaNU = "DOZA_NU";
    public const string tutorialComplete = "Tutorial Complete";
    public const string firstPurchase = "First_Purchase";
    public const string firstDragon1 = "First_Dragon";
    public const string firstCombineDragon2 = "First_2_Dragon";
    public const string firstCombineDragon5 = "First_5_Dragon";
    public const string firstCombineDragon10 = "First_10_Dragon";
    public const string firstUncommonDragonRare = "First_Elite Dragon_Rare";
    public const string firstUncommonDragonEpic = "First_Elite Dragon_Epic";
    /// <summary>
    /// Names and values use different words here and further down: Uncommon is stored as Elite,
    /// Guild as Legion and DealBoss as Legendary. Search by the value when tracing a stored key.
    /// </summary>
    public const string firstUncommonDragonLegend = "First_Elite Dragon_Regend";
    public const string firstPackagePurchase = "Package_Purchase";
    public const string firstGeneralPurchase = "General_Purchase";
    public const string firstSpecialPurchase = "Specials_Purchase";
    public const string firstRechargePurchase = "Recharge_Purchase";
    public const string firstAttendanceD7Reward = "D7_Reward";
    public const string firstDragonEvolution = "First_Evolution";
    public const string firstGuildJoin = "Join_Legion";
    public const string firstDailyBossPlay = "First_Daily boss";
    public const string firstDealBossPlay = "First_Legendary";
    public const string firstRush = "First_Rush";
    public const string firstEggBoostAd = "First_Speed Up_Ad";
    public const string firstEggBoostGem = "First_Speed Up_Gem";
    public const string firstEggBoostSuper = "First_Speed Up_Super";
    public const string firstDragonTryTaming = "First_Dragon search";
    public const string firstGoddessClothUnlock = "First_Goddess_unlock";
    public const string firstNicknameChange = "First_Change username";
    public const string levelAchieved10 = "Level_10_Achieved";
    public const string levelAchieved30 = "Level_30_Achieved";
    public const string levelAchieved50 = "Level_50_Achieved";
}
