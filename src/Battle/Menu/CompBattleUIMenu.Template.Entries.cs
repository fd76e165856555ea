/*
 * Lists the buttons of the menu panel as Entry records: name, icon, click, whether the target
 * exists, content id and notices. Get_Entries joins five groups, and In gives each group its
 * frame. Most entries come from Window or Pop, which derive the click and the check from one id or
 * name. Those that open different things by case, or have no window or popup of the usual form,
 * are written out.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIMenu
{
    /// <summary>
    /// The calendar's path has "New" in it, so Pop could not derive it from the entry's name.
    /// </summary>
    private const string EggBoostPath = "GUI/Prefab/GUIEggBoost_Prefab", CalendarPath = "GUI/Prefab/GUIAttendanceNew_Prefab";
    private const string Growth = "icon/upgrade/Leaf";

    /// <summary>One button of the panel. It is there when what it opens is, and has a red dot while one of the notices is on.</summary>
    private sealed record Entry(string Name, string SpriteName, Action OnClick, bool IsBuilt, string ContentId = "", params string[] NotiInfoIds)
    {
        /// <summary>
        /// Left empty by the entries themselves and filled by In, so the frame depends only on the
        /// group an entry stands in.
        /// </summary>
        public string FrameName { get; init; } = "";

        /// <summary>Tells what can be done there. The camp's own button keeps silent about it.</summary>
        public Node? Hint { get; init; }
    }

    /// <summary>
    /// The groups and the entries in them come out in the order written here. Each call builds the
    /// list anew, hints included, and checks again what is built.
    /// </summary>
    private IEnumerable<Entry> Get_Entries() =>
    [
        .. In("Neutral", Get_Care()), .. In("Chronicle", Get_Fights()), .. In("Legendary", Get_Company()), .. In("Rare", Get_Days()),
        .. In("None", Get_Rest()),
    ];

    /// <summary>What belongs together has one colour.</summary>
    private static IEnumerable<Entry> In(string p_Frame, IEnumerable<Entry> p_Entries) =>
        p_Entries.Select(entry => entry with { FrameName = $"Frame_{p_Frame}" });

    /// <summary>
    /// The dragon entry does not use Window, because its handler chooses between two windows at the
    /// click. Its check asks only for the window of common dragons, the one for a player without
    /// uncommon ones.
    /// </summary>
    private IEnumerable<Entry> Get_Care() =>
    [
        new(
            "Dragon", "icon/spiked-dragon-head/Ember", FromGUI_OnDragonButtonClicked, CompGUIWindowManager.Exists(WindowId.CommonDragonManage),
            "", NotiInfoId.MainMenu_Dragon)
        {
            // Has a notice of its own, apart from the entry's red dot, so an upgrade can be
            // pointed out separately.
            Hint = Kit.Hint(Growth, NotiInfoId.MainMenu_Dragon_EnableUpgrade),
        },
        Window("Search", "icon/spyglass/Amber", WindowId.Search, "Search", NotiInfoId.MainMenu_Search),
        Window("Lab", "icon/bubbling-flask/Sea", WindowId.Lab0, "Lab"),
        Window("Goddess", "icon/angel-outfit/Gold", WindowId.GoddessCloth, "GoddessCloth"),
        Window("Artifact", "icon/amphora/Violet", WindowId.ArtifactManage, "Artifact", NotiInfoId.MainMenu_Artifact) with
        {
            Hint = Kit.Hint(Growth, NotiInfoId.MainMenu_Artifact_EnableUpgrade),
        },
    ];

    /// <summary>
    /// Plain windows, each with its own content id. Where there are separate notices for a stage
    /// and a reward, either one lights the dot.
    /// </summary>
    private IEnumerable<Entry> Get_Fights() =>
    [
        Window("Journey", "icon/treasure-map/Leaf", WindowId.Journey, "Journey", NotiInfoId.MainMenu_JourneyStage, NotiInfoId.MainMenu_JourneyReward),
        Window("DailyBoss", "icon/daemon-skull/Silver", WindowId.BossAttributeSelect, "DailyBoss", NotiInfoId.MainMenu_DailyBoss),
        Window("DealBoss", "icon/giant/Sky", WindowId.DealBoss, "DealBoss", NotiInfoId.MainMenu_DealBoss),
        Window(
            "RankingPVP", "icon/trophy/Gold", WindowId.RankingPVP, "RankingPVP",
            NotiInfoId.MainMenu_RankingPVPStage, NotiInfoId.MainMenu_RankingPVPReward),
        Window("FriendlyPVP", "icon/crossed-swords/Silver", WindowId.FriendlyPVP, "FriendlyPVP"),
    ];

    /// <summary>
    /// The guild's handler looks up at the click whether the player has joined, so its entry is
    /// written out, and its check asks for the window for joining. The two popups at the end have
    /// neither a content id nor notices.
    /// </summary>
    private IEnumerable<Entry> Get_Company() =>
    [
        new(
            "Guild", "icon/three-friends/Sky", FromGUI_GuildButton_OnClick, CompGUIWindowManager.Exists(WindowId.GuildJoin),
            "Guild", NotiInfoId.MainMenu_Guild, NotiInfoId.MainMenu_GuildPlayble),
        Window("Shop", "icon/shop/Leaf", WindowId.Shop, "Shop", NotiInfoId.MainMenu_Shop) with
        {
            Hint = Kit.Hint("icon/price-tag/Rose", NotiInfoId.MainMenu_ShopEvent, NotiInfoId.MainMenu_ShopPeriod),
        },
        Window("SecretMarket", "icon/swap-bag/Violet", WindowId.SecretMarket, "SecretMarket", NotiInfoId.MainMenu_SecretMarket),
        Pop("ChargeBox", "icon/open-chest/Ember"),
        Pop("DragonChanceUpEvent", "icon/dragon-breath/Rose"),
    ];

    /// <summary>
    /// Attendance is written out for the sake of its path and counts as built without a look at the
    /// templates. The empty texts for growth and recapture only hold the place of the content id,
    /// so that the notice is not taken for it.
    /// </summary>
    private IEnumerable<Entry> Get_Days() =>
    [
        Pop("DailyQuest", "icon/checklist/Gold", "DailyQuest", NotiInfoId.MainMenu_DailyQuest),
        Pop("Achievement", "icon/medal/Gold", "Achievement", NotiInfoId.MainMenu_Achievement),
        new("Attendance", "icon/calendar/Rose", () => Open_Pop(CalendarPath), true, "Attendance", NotiInfoId.MainMenu_Attendance),
        Pop("GrowthReward", "icon/sprout/Leaf", "", NotiInfoId.MainMenu_GrowthReward),
        Pop("Recapture", "icon/flying-flag/Ember", "", NotiInfoId.MainMenu_RecaptureMission),
    ];

    /// <summary>
    /// Power saving opens neither window nor popup and counts as built. The home page does so only
    /// when the config has an address for it.
    /// </summary>
    private IEnumerable<Entry> Get_Rest() =>
    [
        Pop("Inbox", "icon/envelope/Rose", "", NotiInfoId.MainMenu_Inbox),
        Pop("Notice", "icon/megaphone/Amber", "", NotiInfoId.MainMenu_ParentNotice),
        Pop("Help", "icon/help/Sky"),
        Pop("Setting", "icon/cog/Silver"),
        new("PowerSaving", "icon/night-sleep/Violet", FromGUI_OnPowerSavingButtonClicked, true),
        new("HomePage", "icon/world/Sea", FromGUI_HomePageButtonClicked, ROzureduraConfig.Instance.Get_HomePageUrl() != ""),
    ];

    /// <summary>
    /// One id serves both the click and the check, so a button cannot point to another window than
    /// the one checked. The window is opened at the click, not while the list is built.
    /// </summary>
    private Entry Window(string p_Name, string p_SpriteName, WindowId p_WindowId, string p_ContentId, params string[] p_NotiInfoIds) =>
        new(p_Name, p_SpriteName, () => Open_Window(p_WindowId), CompGUIWindowManager.Exists(p_WindowId), p_ContentId, p_NotiInfoIds);

    private Entry Pop(string p_Name, string p_SpriteName, string p_ContentId = "", params string[] p_NotiInfoIds)
    {
        // "Inbox" gives GUI/Prefab/GUIInbox_Prefab. The name of the entry must therefore match the
        // prefab's; if it does not, no template is found and the entry counts as not built.
        string path = $"GUI/Prefab/GUI{p_Name}_Prefab";
        return new(p_Name, p_SpriteName, () => Open_Pop(path), Stage.Current.Templates.Find(path) != null, p_ContentId, p_NotiInfoIds);
    }
}
