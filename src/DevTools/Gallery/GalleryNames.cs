/*
 * Builds the lists of names that the gallery's pages lay out. Longer lists are kept as one string
 * with spaces between the entries, which is split on demand and completed with a prefix or suffix:
 * dragon lines go from _lines through Stages, asset icons from _assets through Icons. The array
 * properties build a new array at each read, so a caller that changes its array does not affect
 * another.
 */
namespace ROzuredura;

/// <summary>What the galleries of figures and icons show.</summary>
internal static class GalleryNames
{
    /// <summary>
    /// An entry reads attribute, grade, name. Lines selects by how the entry starts and Stages
    /// looks for the grade inside it, so both must be spelled as those methods test them. The space
    /// at the end of a piece keeps two entries from running together.
    /// </summary>
    private static readonly string _lines =
        "neutral_rare_pebble neutral_rare_thimble neutral_epic_moth neutral_epic_quill neutral_legendary_lantern neutral_chronicle_hourglass " +
        "fire_rare_cinder fire_rare_toast fire_epic_kiln fire_epic_saffron fire_legendary_noon fire_chronicle_furnace " +
        "water_rare_drizzle water_rare_minnow water_epic_pearl water_epic_brine water_legendary_tidebell water_chronicle_underlight " +
        "tree_rare_acorn tree_rare_clover tree_epic_bramble tree_epic_toadstool tree_legendary_oldroot tree_chronicle_worldseed";

    /// <summary>
    /// Entries are written without the prefix that Icons puts before them: Gold becomes Asset_Gold.
    /// </summary>
    private static readonly string _assets =
        "Gold Gem GemCash DragonStone DragonSoul LuckCommon10 HealthStone EggOpenTicketExtra BlackShard ShinyShard CondensedMana HonorCoin " +
        "AncientJewel ContributionCoin SuperEggBoost CrackCoin Event1YearCoin TreasureBox ComebackTicket AutoHandPlay DailyBossTicket DealBossTicket RankingPVPTicket DragonSearchTicket " +
        "ArtifactSearchTicket Rush DailyQuestTicket AttendanceTicket JourneyTicket SecretMarketTicket GuildMissionTicket NeutralEssence FireEssence WaterEssence TreeEssence";

    /// <summary>
    /// The two-digit format gives dragon_common_00 to dragon_common_10.
    /// </summary>
    public static string[] Grades => [.. Enumerable.Range(0, 11).Select(static grade => $"dragon_common_{grade:00}")];

    public static string[] Things => ["egg", "egg_boost", "egg_super", "egg_debuff", "chest", "goddess_00", "goddess_01", "goddess_02", "goddess_03",
        "goddess_04", "goddess_05", "orb", "boss_fire_chimney", "boss_water_anchor", "boss_tree_stump"];

    /// <summary>
    /// The range at the end adds dress_00 to dress_05. The zero is fixed text, so the pattern fits
    /// single digits only.
    /// </summary>
    public static string[] Wares =>
    [
        "UI_Shop_Gem_1", "UI_Shop_Gem_2", "UI_Shop_Gem_3", "UI_Shop_Gem_4", "UI_Shop_Gold_1", "UI_Shop_Gold_2", "UI_Shop_Gold_3", "UI_Shop_Gold_4",
        "UI_Shop_Package_Egg", "UI_Shop_Package_Dragon", "UI_Shop_Egg_Hand", "UI_Shop_Growth_1", "UI_Shop_Growth_2", "Cat", "Cloth_Cover",
        .. Enumerable.Range(0, 6).Select(static cloth => $"dress_0{cloth}"),
    ];

    public static string[] Monsters => [.. Enumerable.Range(0, 35).Select(static i => $"{(i < 25 ? "monster" : "boss")}_{(char)('a' + i)}")];

    /// <summary>The buttons of the camp, then signs of places and powers.</summary>
    public static string[] Camp =>
    [
        .. ("spiked-dragon-head/Ember spyglass/Amber bubbling-flask/Sea angel-outfit/Gold amphora/Violet treasure-map/Leaf daemon-skull/Silver giant/Sky trophy/Gold crossed-swords/Silver " +
            "three-friends/Sky shop/Leaf swap-bag/Violet open-chest/Ember dragon-breath/Rose checklist/Gold medal/Gold calendar/Rose sprout/Leaf flying-flag/Ember " +
            "envelope/Rose megaphone/Amber help/Sky cog/Silver night-sleep/Violet world/Sea castle/Gold house/Amber padlock/Silver " +
            "fangs/Silver horned-helm/Amber lightning-branches/Gold shield-reflect/Ember magic-swirl/Sea upgrade/Leaf podium/Gold chat-bubble/Sky exit-door/Silver check-mark/Leaf vertical-banner/Rose spell-book/Violet fireball/Ember sprint/Sky sparkles/Amber auto-repair/Silver").Split(' ').Select(static icon => $"icon/{icon}"),
    ];

    public static string[] Icons => [.. _assets.Split(' ').Select(static asset => $"Asset_{asset}"), "UI_Common_XIcon", "CriticalChance",
        "CriticalDamage", "IgnoreArmor", "Defense", "UI_Flat_icon_challengeGrade_3", "UI_Common_Icon_Star_Epic_2", "UI_Shop_Gem_4", "Setting",
    "Guild", "Quark"];

    /// <summary>The designed lines of an attribute, from hatchling to the last stage.</summary>
    public static IEnumerable<string[]> Lines(string p_Attribute) =>
        _lines.Split(' ').Where(line => line.StartsWith(p_Attribute, StringComparison.Ordinal)).Select(Stages);

    /// <summary>The last stage of every designed line.</summary>
    public static IEnumerable<string> Elders => _lines.Split(' ').Select(static line => Stages(line)[^1]);

    /// <summary>
    /// The grade decides the number of stages: five for epic, three for chronicle, four otherwise.
    /// Numbers start at 0, so neutral_epic_moth gives dragon_neutral_epic_moth_0 to
    /// dragon_neutral_epic_moth_4, and Elders takes the last. The test covers the whole entry, so a
    /// line with "epic" inside its own name would get five stages too.
    /// </summary>
    private static string[] Stages(string p_Line) =>
        [.. Enumerable.Range(0, p_Line.Contains("epic") ? 5 : p_Line.Contains("chronicle") ? 3 : 4).Select(stage => $"dragon_{p_Line}_{stage}")];
}
