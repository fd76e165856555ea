/*
 * Opens a gallery page by its path, so that models, grounds, icons, panels, sounds and whole game
 * screens can be looked at on their own. Open splits the path, looks the page's name up, and adds
 * a node with the page's component to the stage. Names after "game" are tried among the game's
 * pages first, which also receive the function that supplies the tables. All other names are
 * looked up in _pages and then in PopPage.Pages, and an unknown one ends in an exception that
 * lists the valid names.
 */
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>Shows developers what there is to build screens and battles from.</summary>
public static class Gallery
{
    /// <summary>
    /// The order decides which faces belong together: the page "faces" takes entry i / 9 for its 36
    /// dragons, nine for each attribute. For i = 10 that is "fire", with the letter b and the stage
    /// 1, so the name is "dragon_fire_b_1".
    /// </summary>
    private static readonly IReadOnlyList<string> _attributes = ["neutral", "fire", "water", "tree"];

    /// <summary>
    /// Each value is a function, so a page's component is built only when the page is opened, and
    /// anew each time. The names are what a path may contain, and they also appear in the message
    /// for an unknown page. The first key, "grades", is the page shown when the path names none, so
    /// put a new page further down. A name that is also in PopPage.Pages would be found here first.
    /// </summary>
    private static readonly IReadOnlyDictionary<string, Func<Component>> _pages = new Dictionary<string, Func<Component>>
    {
        ["grades"] = static () => new SpeciesPage([.. Enumerable.Range(0, 11).Select(grade => $"dragon_common_{grade:00}"), "egg", "egg_boost", "egg_super", "egg_debuff", "chest", "goddess_0", "goddess_1", "goddess_2", "goddess_3", "orb"]),
        ["neutral"] = static () => Lines("neutral"),
        ["fire"] = static () => Lines("fire"),
        ["water"] = static () => Lines("water"),
        ["tree"] = static () => Lines("tree"),
        ["monsters"] = static () => new SpeciesPage([.. Enumerable.Range(0, 35).Select(i => $"{(i < 25 ? "monster" : "boss")}_{(char)('a' + i)}")]),
        ["meadow"] = static () => new GroundPage(GroundLook.MeadowIsle),
        ["ember"] = static () => new GroundPage(GroundLook.EmberCanyon),
        ["tide"] = static () => new GroundPage(GroundLook.TideShore),
        ["elder"] = static () => new GroundPage(GroundLook.ElderForest),
        ["arena"] = static () => new GroundPage(GroundLook.Arena),
        ["night"] = static () => new GroundPage(GroundLook.NightHall),
        ["portraits"] = static () => new PortraitPage("dragon_common_04", "dragon_common_10", "dragon_common_03", "dragon_common_01", "goddess_0", "egg_super"),
        ["faces"] = static () => new IconPage([.. Enumerable.Range(0, 11).Select(grade => $"dragon_common_{grade:00}"), "goddess_1", .. Enumerable.Range(0, 36).Select(i => $"dragon_{_attributes[i / 9]}_{(char)('a' + i % 9)}_{i % 5 + 1}"), .. Enumerable.Range(0, 12).Select(i => $"{(i < 9 ? "monster" : "boss")}_{i}")]),
        ["icons"] = static () => new IconPage("Asset_Gold", "Asset_Gem", "Asset_GemCash", "Asset_DragonStone", "Asset_DragonSoul", "Asset_LuckCommon10", "Asset_HealthStone", "Asset_EggOpenTicketExtra", "Asset_BlackShard", "Asset_ShinyShard", "Asset_CondensedMana", "Asset_HonorCoin",
            "Asset_AncientJewel", "Asset_ContributionCoin", "Asset_SuperEggBoost", "Asset_CrackCoin", "Asset_Event1YearCoin", "Asset_TreasureBox", "Asset_ComebackTicket", "Asset_AutoHandPlay", "Asset_DailyBossTicket", "Asset_DealBossTicket", "Asset_RankingPVPTicket", "Asset_DragonSearchTicket",
            "Asset_ArtifactSearchTicket", "Asset_Rush", "Asset_DailyQuestTicket", "Asset_AttendanceTicket", "Asset_JourneyTicket", "Asset_SecretMarketTicket", "Asset_GuildMissionTicket", "Asset_NeutralEssence", "Asset_FireEssence", "Asset_WaterEssence", "Asset_TreeEssence", "UI_Common_XIcon",
            "CriticalChance", "CriticalDamage", "IgnoreArmor", "IgnoreDamage", "ReinforceAttribute", "Defense", "UI_Flat_icon_challengeGrade_3", "UI_Common_Icon_Star_Epic_2", "UI_Common_Icon_Star_Legendary_6", "Setting", "Guild", "Shop", "Zeppelin", "Quark"),
        ["lines"] = static () => new SpeciesPage([.. new[] { "neutral_rare_pebble", "neutral_rare_thimble", "neutral_epic_moth", "neutral_epic_quill", "neutral_legendary_lantern", "neutral_chronicle_hourglass", "fire_rare_cinder", "fire_rare_toast", "fire_epic_kiln", "fire_epic_saffron", "fire_legendary_noon", "fire_chronicle_furnace" }.SelectMany(line => new[] { $"dragon_{line}_0", $"dragon_{line}_2", $"dragon_{line}_7" })]),
        ["lines2"] = static () => new SpeciesPage([.. new[] { "water_rare_drizzle", "water_rare_minnow", "water_epic_pearl", "water_epic_brine", "water_legendary_tidebell", "water_chronicle_underlight", "tree_rare_acorn", "tree_rare_clover", "tree_epic_bramble", "tree_epic_toadstool", "tree_legendary_oldroot", "tree_chronicle_worldseed" }.SelectMany(line => new[] { $"dragon_{line}_0", $"dragon_{line}_2", $"dragon_{line}_7" })]),
        ["poses"] = static () => new PosePage(),
        ["battle"] = static () => new BattlePage(),
        ["panels"] = static () => new PanelPage(),
        ["widgets"] = static () => new WidgetPage(),
        ["sounds"] = static () => new SoundPage(),
    };

    /// <summary>The path is "gallery", "gallery/page" or "game/page". The game's pages need its tables in a language.</summary>
    public static void Open(Stage p_Stage, string p_Path, Func<string, Table> p_Tables)
    {
        // Only the first two parts of the path are used. The first is compared with "game" and
        // nothing else, so any other word there leads to the gallery's own pages.
        string[] path = p_Path.Split('/');
        // A bare "gallery" falls back to the first page. A "game" path whose page is not among the
        // game's pages is not refused at once either: the same name is then tried among the
        // gallery's pages, and only if it is missing there too does the exception follow.
        string page = path.Length > 1 ? path[1] : _pages.Keys.First();
        if (path[0] == "game" && GamePage.Pages.TryGetValue(page, out Action? show)) p_Stage.Add(new Node(page) { new GamePage(p_Tables, show) });
        else if (_pages.TryGetValue(page, out Func<Component>? build) || PopPage.Pages.TryGetValue(page, out build)) p_Stage.Add(new Node(page) { build() });
        else throw new FormatException($"The gallery has the pages {string.Join(", ", _pages.Keys.Concat(PopPage.Pages.Keys))}, the game {string.Join(", ", GamePage.Pages.Keys)}.");
    }

    /// <summary>Seven lines of an attribute, each in five stages.</summary>
    private static SpeciesPage Lines(string p_Attribute) =>
        new([.. Enumerable.Range(0, 35).Select(i => $"dragon_{p_Attribute}_{(char)('a' + i / 5)}_{i % 5 + 1}")]);
}
