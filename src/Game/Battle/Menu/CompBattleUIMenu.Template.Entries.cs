/*
 * Lists the buttons of the battle menu, in five groups with a frame colour each. The groups make
 * their entries with Window for what opens a window, with Pop for what opens a template, or
 * directly where a click needs a handler of its own. Get_Entries then passes each group through
 * In, which adds the frame, and joins them in the order of display. Whether a target exists is
 * looked up while the entries are made, so a list that was made earlier does not notice later
 * changes.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIMenu
{
    private const string EggBoostPath = "GUI/Prefab/GUIEggBoost_Prefab";

    /// <summary>One button of the panel. It is there when what it opens is.</summary>
    private sealed record Entry(string Name, string SpriteName, Action OnClick, bool IsBuilt, string NotiInfoId = "", string ContentId = "")
    {
        /// <summary>
        /// Left empty by the groups and filled by In, which copies the entry with its frame; an
        /// entry that bypasses In has no frame name.
        /// </summary>
        public string FrameName { get; init; } = "";
    }

    /// <summary>
    /// The spreads run through every group at once, so each call makes new entries and tests all
    /// targets again. To move a button to another colour, move its entry to another group.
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
    /// The dragon button has its own click handler, yet its presence hangs on the
    /// CommonDragonManage window. It has no content id, unlike its neighbours.
    /// </summary>
    private IEnumerable<Entry> Get_Care() =>
    [
        new(
            "Dragon", "icon/spiked-dragon-head/Ember", FromGUI_OnDragonButtonClicked, CompGUIWindowManager.Exists(WindowId.CommonDragonManage),
            NotiInfoId.MainMenu_Dragon),
        Window("Search", "icon/spyglass/Amber", WindowId.Search, NotiInfoId.MainMenu_Search, "Search"),
        Window("Lab", "icon/bubbling-flask/Sea", WindowId.Lab0, "", "Lab"),
        Window("Goddess", "icon/angel-outfit/Gold", WindowId.GoddessCloth, "", "GoddessCloth"),
        Window("Artifact", "icon/amphora/Violet", WindowId.ArtifactManage, NotiInfoId.MainMenu_Artifact, "Artifact"),
    ];

    private IEnumerable<Entry> Get_Fights() =>
    [
        Window("Journey", "icon/treasure-map/Leaf", WindowId.Journey, NotiInfoId.MainMenu_JourneyStage, "Journey"),
        Window("DailyBoss", "icon/daemon-skull/Silver", WindowId.BossAttributeSelect, NotiInfoId.MainMenu_DailyBoss, "DailyBoss"),
        Window("DealBoss", "icon/giant/Sky", WindowId.DealBoss, NotiInfoId.MainMenu_DealBoss, "DealBoss"),
        Window("RankingPVP", "icon/trophy/Gold", WindowId.RankingPVP, NotiInfoId.MainMenu_RankingPVPStage, "RankingPVP"),
        Window("FriendlyPVP", "icon/crossed-swords/Silver", WindowId.FriendlyPVP, "", "FriendlyPVP"),
    ];

    /// <summary>
    /// The guild button is there when the GuildJoin window exists, but the click goes to a handler
    /// instead of opening that window directly.
    /// </summary>
    private IEnumerable<Entry> Get_Company() =>
    [
        new(
            "Guild", "icon/three-friends/Sky", FromGUI_GuildButton_OnClick, CompGUIWindowManager.Exists(WindowId.GuildJoin),
            NotiInfoId.MainMenu_Guild, "Guild"),
        Window("Shop", "icon/shop/Leaf", WindowId.Shop, NotiInfoId.MainMenu_Shop, "Shop"),
        Window("SecretMarket", "icon/swap-bag/Violet", WindowId.SecretMarket, NotiInfoId.MainMenu_SecretMarket, "SecretMarket"),
        Pop("ChargeBox", "icon/open-chest/Ember"),
        Pop("DragonChanceUpEvent", "icon/dragon-breath/Rose"),
    ];

    /// <summary>
    /// Attendance is marked as built without a lookup, since its click runs a handler of this class
    /// and names no template here.
    /// </summary>
    private IEnumerable<Entry> Get_Days() =>
    [
        Pop("DailyQuest", "icon/checklist/Gold", NotiInfoId.MainMenu_DailyQuest, "DailyQuest"),
        Pop("Achievement", "icon/medal/Gold", NotiInfoId.MainMenu_Achievement, "Achievement"),
        new(
            "Attendance", "icon/calendar/Rose", FromGUI_AttendanceButtonClicked, true, NotiInfoId.MainMenu_Attendance,
            "Attendance"),
        Pop("GrowthReward", "icon/sprout/Leaf", NotiInfoId.MainMenu_GrowthReward),
        Pop("Recapture", "icon/flying-flag/Ember", NotiInfoId.MainMenu_RecaptureMission),
    ];

    /// <summary>
    /// Power saving needs no target and is always built; the home page button depends on whether
    /// the configuration gives an address.
    /// </summary>
    private IEnumerable<Entry> Get_Rest() =>
    [
        Pop("Inbox", "icon/envelope/Rose", NotiInfoId.MainMenu_Inbox),
        Pop("Notice", "icon/megaphone/Amber", NotiInfoId.MainMenu_ParentNotice),
        Pop("Help", "icon/help/Sky"),
        Pop("Setting", "icon/cog/Silver"),
        new("PowerSaving", "icon/night-sleep/Violet", FromGUI_OnPowerSavingButtonClicked, true),
        new("HomePage", "icon/world/Sea", FromGUI_HomePageButtonClicked, ROzureduraConfig.Instance.Get_HomePageUrl() != ""),
    ];

    /// <summary>
    /// The window id is used twice: at once to see whether the window exists, and again at the
    /// click to open it.
    /// </summary>
    private Entry Window(string p_Name, string p_SpriteName, WindowId p_WindowId, string p_NotiInfoId, string p_ContentId) =>
        new(p_Name, p_SpriteName, () => Open_Window(p_WindowId), CompGUIWindowManager.Exists(p_WindowId), p_NotiInfoId, p_ContentId);

    /// <summary>
    /// The name is also part of the template's path: "Inbox" leads to "GUI/Prefab/GUIInbox_Prefab".
    /// Renaming an entry without its template makes the lookup find nothing, and the entry then
    /// counts as not built.
    /// </summary>
    private Entry Pop(string p_Name, string p_SpriteName, string p_NotiInfoId = "", string p_ContentId = "")
    {
        string path = $"GUI/Prefab/GUI{p_Name}_Prefab";
        return new(p_Name, p_SpriteName, () => Open_Pop(path), Stage.Current.Templates.Find(path) != null, p_NotiInfoId, p_ContentId);
    }
}
