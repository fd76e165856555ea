namespace ROzuredura;

/// <summary>Texts of the places from which one sets out to bosses, leagues and guild halls.</summary>
public static partial class StringId
{
    public const string Str_UI_MainMenu_DailyBoss = nameof(Str_UI_MainMenu_DailyBoss);
    public const string Str_UI_MainMenu_DealBoss = nameof(Str_UI_MainMenu_DealBoss);
    public const string Str_UI_MainMenu_Journey = nameof(Str_UI_MainMenu_Journey);
    public const string Str_UI_MainMenu_RankingPVP = nameof(Str_UI_MainMenu_RankingPVP);
    public const string Str_UI_MainMenu_Guild = nameof(Str_UI_MainMenu_Guild);
    public const string Str_Asset_DailyBossTicket = nameof(Str_Asset_DailyBossTicket);
}
