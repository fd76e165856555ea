namespace ROzuredura;

/// <summary>The screens over the battle. The name is part of the path of the screen's template.</summary>
public enum WindowId
{
    /// <summary>Nothing but the battle.</summary>
    Empty,
    DragonDetail,
    DragonBookDetail,
    CommonDragonManage,
    UncommonDragonManage,
    BossAttributeSelect,
    DailyBossStepSelect,
    DealBoss,
    StageInfo,
    Lab0,
    Lab1,
    GoddessCloth,
    ArtifactManage,
    GoddessLevel,
    Extraction,
    Shop,
    Search,
    Journey,
    SecretMarket,
    FriendlyPVP,
    RankingPVP,
    FormationManage,
    GuildJoin,
    GuildMain,
    GuildRank,
    GuildBoss,
    GuildPvp,
    WorldBoss,
    Length,
}
