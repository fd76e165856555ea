/*
 * Names the dots that exist for every player, whatever the tables hold. Each text is the key of
 * its dot in notiInfo_Dic, which is also how links and callers find it. SubPlayerData_Noti first
 * creates a dot for each entry of All and then links them, so a new constant must be entered in
 * All as well, or linking it stops with an error.
 */
using System.Collections.Immutable;

namespace ROzuredura;

/// <summary>The red dots that code names. Those of dragons, artifacts and growth rewards take their ids from table rows.</summary>
public static class NotiInfoId
{
    public const string BattleUI_GoddessLevel = "BattleUI_GoddessLevel";
    /// <summary>
    /// Top of the menu tree: a lit child lights it, unless a disable key holds one of the two dark.
    /// </summary>
    public const string MainMenu = "MainMenu";
    public const string MainMenu_Dragon = "MainMenu_Dragon";
    public const string MainMenu_Achievement = "MainMenu_Achievement";
    public const string MainMenu_DailyQuest = "MainMenu_DailyQuest";
    /// <summary>
    /// Its children are the two HudTab_Shop dots. MainMenu_ShopEvent and MainMenu_ShopPeriod get no
    /// link to it in Link_Menus, in spite of their names.
    /// </summary>
    public const string MainMenu_Shop = "MainMenu_Shop";
    public const string MainMenu_ShopEvent = "MainMenu_ShopEvent";
    public const string MainMenu_ShopPeriod = "MainMenu_ShopPeriod";
    public const string MainMenu_Search = "MainMenu_Search";
    /// <summary>
    /// Holds one key for each mail, the mail's own Key.
    /// </summary>
    public const string MainMenu_Inbox = "MainMenu_Inbox";
    public const string MainMenu_Artifact = "MainMenu_Artifact";
    public const string MainMenu_Attendance = "MainMenu_Attendance";
    /// <summary>
    /// Parent of MainMenu_Notice and MainMenu_NoticeEvent, which are lit by the key "Enable" until
    /// their reward is taken.
    /// </summary>
    public const string MainMenu_ParentNotice = "MainMenu_ParentNotice";
    public const string MainMenu_Notice = "MainMenu_Notice";
    public const string MainMenu_NoticeEvent = "MainMenu_NoticeEvent";
    public const string MainMenu_RecaptureMission = "MainMenu_RecaptureMission";
    /// <summary>
    /// The dots of the reward groups hang under it, and those of the single rewards under their
    /// group.
    /// </summary>
    public const string MainMenu_GrowthReward = "MainMenu_GrowthReward";
    public const string MainMenu_SecretMarket = "MainMenu_SecretMarket";
    /// <summary>
    /// Top of a second tree that Link_Menus does not hang under MainMenu, so a lit boss or stage
    /// dot here leaves MainMenu as it was.
    /// </summary>
    public const string MainMenu_Playable = "MainMenu_Playable";
    public const string MainMenu_DailyBoss = "MainMenu_DailyBoss";
    public const string MainMenu_DealBoss = "MainMenu_DealBoss";
    public const string MainMenu_JourneyStage = "MainMenu_JourneyStage";
    public const string MainMenu_JourneyReward = "MainMenu_JourneyReward";
    public const string MainMenu_RankingPVPStage = "MainMenu_RankingPVPStage";
    public const string MainMenu_RankingPVPReward = "MainMenu_RankingPVPReward";
    public const string HudTab_Dragon_Common = "HudTab_Dragon_Common";
    public const string HudTab_Dragon_Uncommon = "HudTab_Dragon_Uncommon";
    public const string HudTab_Search_Dragon = "HudTab_Search_Dragon";
    public const string HudTab_Search_Artifact = "HudTab_Search_Artifact";
    public const string HudTab_Shop_Product = "HudTab_Shop_Product";
    public const string HudTab_Shop_Charge = "HudTab_Shop_Charge";
    /// <summary>
    /// Collects the upgrade and evolution dots of uncommon dragons. It is not linked under
    /// MainMenu_Dragon, so these do not light that menu.
    /// </summary>
    public const string MainMenu_Dragon_EnableUpgrade = "MainMenu_Dragon_EnableUpgrade";
    public const string MainMenu_Artifact_EnableUpgrade = "MainMenu_Artifact_EnableUpgrade";
    public const string MainMenu_Guild = "MainMenu_Guild";
    /// <summary>
    /// The spelling is part of the id. Dots already stored under it would no longer be found if the
    /// text changed.
    /// </summary>
    public const string MainMenu_GuildPlayble = "MainMenu_GuildPlayble";
    public const string HudTab_GuildMain = "HudTab_GuildMain";
    public const string HudTab_GuildBoss = "HudTab_GuildBoss";
    public const string HudTab_GuildBossPlayble = "HudTab_GuildBossPlayble";

    /// <summary>In the order in which a new player gets them.</summary>
    internal static readonly ImmutableArray<string> All =
    [
        BattleUI_GoddessLevel, MainMenu, MainMenu_Dragon, MainMenu_Achievement, MainMenu_DailyQuest, MainMenu_Shop, MainMenu_ShopEvent,
        MainMenu_ShopPeriod, MainMenu_Search, MainMenu_Inbox, MainMenu_Artifact, MainMenu_Attendance, MainMenu_ParentNotice, MainMenu_Notice,
        MainMenu_NoticeEvent, MainMenu_RecaptureMission, MainMenu_GrowthReward, MainMenu_SecretMarket, MainMenu_Playable, MainMenu_DailyBoss,
        MainMenu_DealBoss, MainMenu_JourneyStage, MainMenu_JourneyReward, MainMenu_RankingPVPStage, MainMenu_RankingPVPReward, HudTab_Dragon_Common,
        HudTab_Dragon_Uncommon, HudTab_Search_Dragon, HudTab_Search_Artifact, HudTab_Shop_Product, HudTab_Shop_Charge, MainMenu_Dragon_EnableUpgrade,
        MainMenu_Artifact_EnableUpgrade, MainMenu_Guild, MainMenu_GuildPlayble, HudTab_GuildMain, HudTab_GuildBoss, HudTab_GuildBossPlayble,
    ];
}
