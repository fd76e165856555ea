namespace ROzuredura;

/// <summary>The tabs at the foot of the guild screens. Who has no guild sees two of them.</summary>
internal static class GuildTabs
{
    public static CompGUIWindow.TabData[] Outside => [Tab("icon/vertical-banner/Rose", Str_UI_MainMenu_Guild), Ranks];

    public static CompGUIWindow.TabData[] Inside =>
    [
        Tab("icon/campfire/Ember", Str_UI_MainMenu_Guild, NotiInfoId.HudTab_GuildMain),
        new(
            SpriteCatalog.Find("icon/daemon-skull/Rose"), Str_UI_GuildBoss_Title, null, "HudTab_GuildBoss",
            NotiInfoId.HudTab_GuildBoss, NotiInfoId.HudTab_GuildBossPlayble),
        Ranks,
    ];

    private static CompGUIWindow.TabData Ranks => Tab("icon/podium/Gold", Str_UI_Guild_Ranking);

    private static CompGUIWindow.TabData Tab(string p_Sprite, string p_StrId, string p_NotiInfoId = "") =>
        new(SpriteCatalog.Find(p_Sprite), p_StrId, notiInfoId: p_NotiInfoId);
}
