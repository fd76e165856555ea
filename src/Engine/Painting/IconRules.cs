/*
 * Chooses icon and colour for a sprite from its name alone. Find tries an exact request first,
 * then the keepsakes, then tickets, then the general rules, and returns null when nothing fits.
 * Within a list the first matching rule wins, so the order of entries is part of their meaning.
 * Words that only tell where a picture is used are left out at first, so that they don't outvote
 * what it shows. IconBrush then makes the sprite, singly or as a pile.
 */
using static ROzuredura.Engine.Painting.IconTint;

namespace ROzuredura.Engine.Painting;

/// <summary>
/// Which icon a sprite shows that nobody painted: the first rule with a word
/// of the name, or outright the one named by "icon/compass/Sky".
/// </summary>
internal static class IconRules
{
    /// <summary>It carries the mark of what it is for.</summary>
    private static readonly IconRule Ticket = new("ticket", "ticket", Leaf);

    /// <summary>They open a way as tickets do, but the player knows them as things.</summary>
    private static readonly IconRule[] Keepsakes =
    [
        new("comebackticket", "feather", Sky), new("dragonsearchticket", "treasure-map", Amber), new("artifactsearchticket", "magnifying-glass", Sky),
        new("dailybossticket", "skeleton-key", Gold), new("dealbossticket", "envelope", Violet), new("secretmarketticket", "lantern", Gold),
        new("asset_rush", "hunting-horn", Amber),
    ];

    /// <summary>
    /// Match stops at the first hit, so a narrow word must stand before a broader one. "guildboss"
    /// comes before both "guild legion" and "boss"; behind them, a name that fits several would get
    /// the winged shield or the common skull. Put a new rule above every rule that could also claim
    /// its names. Words are parted by blanks, and any one of them is enough.
    /// </summary>
    private static readonly IconRule[] Rules =
    [
        // Household things of old dragons, before what is on or in them
        new("banner", "vertical-banner", Rose),
        new("blanket", "blanket", Sky),
        new("chesspiece", "chess-king", Silver),
        new("compass", "compass", Amber),
        new("cradle", "nest-eggs", Amber),
        new("drum", "drum", Ember),
        new("flowerpot", "flower-pot", Rose),
        new("hearth", "campfire", Ember),
        new("kite", "kite", Sky),
        new("mitten", "cooking-glove", Rose),
        new("moon", "moon", Night),
        new("music", "musical-notes", Violet),
        new("needle", "sewing-needle", Silver),
        new("piggybank", "piggy-bank", Rose),
        new("pillow", "pillow", Sky),
        new("prism", "crystal-shine", Violet),
        new("ribbon", "ribbon", Rose),
        new("shell", "spiral-shell", Amber),
        new("snowglobe", "crystal-ball", Sky),
        new("spectacles", "spectacles", Gold),
        new("spoon", "spoon", Silver),
        new("sunrise", "sunrise", Gold),
        new("teapot", "teapot", Sea),
        new("umbrella", "umbrella", Rose),
        new("walkingstick", "wood-stick", Amber), new("whistle", "whistle", Silver),

        // Wallet
        new("gem diamond", "cut-diamond", Sky),
        new("honorcoin", "crown-coin", Ember),
        new("contributioncoin", "laurel-crown", Leaf),
        new("crackcoin", "magic-portal", Violet), new("eventcoin event1year", "cake-slice", Rose), new("coin gold money price", "two-coins", Gold),
        new("dragonstone", "dragon-orb", Violet),
        new("dragonsoul", "fluffy-flame", Sky),
        new("luck clover", "clover", Leaf),
        new("healthstone", "stone-sphere", Rose),
        new("blackshard", "crystal-growth", Night),
        new("shinyshard shard", "crystal-cluster", Gold),
        new("mana", "potion-ball", Sky),
        new("ancientjewel jewel", "gem-pendant", Sea),
        new("superegg eggboost", "fireplace", Ember),
        new("egg hatch nest", "dinosaur-egg", Violet),
        new("box chest treasure", "open-treasure-chest", Amber),
        new("comeback", "return-arrow", Sky), new("rush", "sprint", Ember),
        new("autohand", "hand-of-god", Gold), new("auto", "auto-repair", Silver),

        // Modes and places
        new("dailyboss", "daemon-skull", Rose),
        new("dealboss", "crowned-skull", Night),
        new("worldboss", "globe", Violet),
        new("guildboss", "diablo-skull", Ember),
        new("journey adventure", "treasure-map", Amber),
        new("rankingpvp league arena pvp", "trophy", Gold),
        new("friendly", "thumb-up", Leaf),
        new("rank podium", "podium", Gold),
        new("dragonsearch taming search find", "magnifying-glass", Sky),
        new("artifact", "amphora", Amber),
        new("campaign stage", "mountains", Leaf),
        new("lab research", "round-potion", Sea),
        new("secretmarket secret", "wax-seal", Violet),
        new("shop market store", "shop", Leaf),
        new("bingo", "dice-six-faces-five", Rose),
        new("marathon", "running-ninja", Sky),
        new("guild legion", "winged-shield", Sky), new("friend member people", "three-friends", Sky), new("chat talk message", "chat-bubble", Sky),
        new("quest mission", "scroll-unfurled", Silver), new("attendance calendar daily", "calendar", Rose), new("growth levelup", "upgrade", Leaf),
        new("mail inbox post", "envelope", Rose),
        new("bag inventory", "knapsack", Amber),
        new("reward gift present", "present", Rose),
        new("notice news", "megaphone", Amber),

        // Abilities
        new("criticalchance", "bullseye", Amber),
        new("criticaldamage critical", "lightning-branches", Gold),
        new("ignorearmor armorbreak", "shield-reflect", Ember),
        new("ignoredamage", "magic-shield", Violet),
        new("reinforce attribute", "magic-swirl", Sea),
        new("damage attack power sword", "crossed-swords", Ember),
        new("defense armor shield", "shield", Sky),
        new("hp health heart life", "hearts", Rose),
        new("fang", "fangs", Silver),
        new("horn", "horned-helm", Amber),
        new("boost", "sparkles", Amber),
        new("speed march headstart", "footsteps", Sky),
        new("skill", "fireball", Ember),
        new("awaken", "star-swirl", Violet),
        new("evolution evol", "dna1", Sea),
        new("bind servant", "linked-rings", Sky),

        // Attributes and worlds
        new("fire ember volcano", "flame", Ember),
        new("water tide sea", "water-drop", Sky),
        new("tree forest leaf wood", "oak-leaf", Leaf),
        new("neutral", "yin-yang", Violet),
        new("essence", "drop", Sea),
        new("cloth dress goddess", "angel-outfit", Violet),
        new("vip crown", "crown", Gold),
        new("boss", "daemon-skull", Rose),
        new("dragon", "spiked-dragon-head", Ember),
        new("star", "round-star", Gold),

        // Controls
        new("xicon close cancel cross", "cancel", Rose),
        new("check confirm done", "check-mark", Leaf),
        new("plus add", "health-normal", Leaf),
        new("lock", "plain-padlock", Silver),
        new("setting option gear", "cog", Silver),
        new("info", "info", Sky),
        new("help faq question", "help", Sky),
        new("refresh reset", "clockwise-rotation", Sky),
        new("guidearrow arrow pointing", "plain-arrow", Gold),
        new("back exit leave", "exit-door", Silver),
        new("time clock timer", "stopwatch", Silver),
        new("sound music volume", "speaker", Sky),
        new("vibration", "vibrating-smartphone", Silver),
        new("sort filter", "funnel", Silver),
        new("play advert video", "tv", Violet),
        new("bell alarm noti push", "ringing-bell", Gold),
        new("home castle keep", "castle", Gold),
        new("basket", "basket", Amber),
        new("hand", "hand", Amber),
        new("team", "three-friends", Sky),
        new("book collection", "spell-book", Violet),
        new("edit name", "pencil", Amber),
        new("link account language", "world", Sky),
        new("delete trash", "trash-can", Silver),
        new("map", "treasure-map", Amber),
        new("medal grade", "medal", Gold),
        new("exp", "level-four-advanced", Leaf),
    ];

    /// <summary>
    /// Case and underscore both count, so "Egg_Fire" matches while "Campfire" doesn't. With two
    /// attributes in a name, the one listed first here decides.
    /// </summary>
    private static readonly (string Word, IconTint Tint)[] AttributeTints = [("_Fire", Ember), ("_Water", Sky), ("_Tree", Leaf)];

    /// <summary>Where a picture is used says less than what it shows.</summary>
    private static readonly string[] Places =
    [
        "UI", "Icon", "Common", "Flat", "Asset", "Shop", "Market", "Lab", "FAQ", "Growth", "Package", "Awakening",
        "Artifact", "League", "Attribute", "World",
    ];

    /// <summary>
    /// Every icon that a rule can ask for, with repeats, since rules may share one, as
    /// "treasure-map" shows.
    /// </summary>
    internal static IEnumerable<string> Icons => Rules.Concat(Keepsakes).Append(Ticket).Select(static rule => rule.Icon);

    /// <summary>
    /// Each step returns as soon as it has an answer, so moving one changes which names it gets to
    /// see. Null means that no rule knows the name.
    /// </summary>
    public static Sprite? Find(string name)
    {
        // Needs exactly three pieces, the first of them "icon". If the icon set lacks the second,
        // the name is not refused but goes on to the rules below like any other.
        if (name.Split('/') is ["icon", var exact, var colors] && IconPaths.Has(exact)) return IconBrush.Icon(name, exact, IconTint.Find(colors));
        // These must come before the ticket test, because most of their words end in "ticket" and
        // would otherwise be shown as one. They keep the tint of their rule, whatever attribute
        // the name carries.
        if (Match(Keepsakes, name) is { } keepsake) return IconBrush.Icon(name, keepsake.Icon, keepsake.Tint);
        // Drops whole pieces between underscores, in any case: "UI_Icon_Shop_Gem" becomes "Gem",
        // but "ShopGem" stays as it is. A name made only of such pieces leaves nothing.
        string subject = string.Join('_', name.Split('_').Where(static part => !Places.Contains(part, StringComparer.OrdinalIgnoreCase)));
        // With "ticket" cut out, the rest of the subject tells what the ticket is for:
        // "Ticket_Bingo" leaves "_Bingo", and the rule found for it is handed on together with the
        // ticket. Without such a rule it becomes a plain ticket in Leaf. The full name isn't tried
        // here, and TintOf has no say.
        if (Names.HasAnyWord(name, Ticket.Words))
            return Match(Rules, subject.Replace("ticket", "", StringComparison.OrdinalIgnoreCase)) is { } purpose
                ? IconBrush.Icon(name, Ticket, purpose)
                : IconBrush.Icon(name, Ticket.Icon, Ticket.Tint);
        // The subject goes first because a place could win otherwise: in "Shop_Star" the shop rule
        // stands above the star rule, yet the picture shows a star. The full name is the second
        // try, so that "Icon_Shop" can still find the shop.
        if ((Match(Rules, subject) ?? Match(Rules, name)) is not { } rule) return null;
        // An attribute or "_Off" in the name outweighs the colour of the rule.
        IconTint tint = TintOf(name) ?? rule.Tint;
        // A single digit from 2 to 5 after an underscore asks for that many: "Gem_3" is a pile of
        // '3' - '0' = 3. "Gem_1" and "Gem_6" give one icon, and so does "Gem_12", since a 1 and
        // not an underscore comes before its last digit.
        return name[^1] is >= '2' and <= '5' && name[^2] == '_'
            ? IconBrush.Pile(name, rule.Icon, tint, name[^1] - '0')
            : IconBrush.Icon(name, rule.Icon, tint);
    }

    /// <summary>
    /// Array.Find goes through the rules in order and gives null when none fits, which lets callers
    /// chain a second try with ??.
    /// </summary>
    private static IconRule? Match(IconRule[] rules, string name) => Array.Find(rules, rule => Names.HasAnyWord(name, rule.Words));

    /// <summary>Things of an attribute have its colour, and what is switched off has none.</summary>
    private static IconTint? TintOf(string name)
    {
        // Tested before the attributes, so "Egg_Fire_Off" turns to Ash and not to Ember.
        if (name.EndsWith("_Off", StringComparison.Ordinal)) return IconTint.Ash;
        foreach ((string word, IconTint tint) in AttributeTints)
            if (name.Contains(word, StringComparison.Ordinal)) return tint;
        // Null leaves the choice to the rule that was found.
        return null;
    }
}

/// <summary>
/// One line of the tables: any of the blank-separated Words leads to Icon, and Tint is the colour
/// unless Find takes one from the name.
/// </summary>
internal sealed record IconRule(string Words, string Icon, IconTint Tint);
