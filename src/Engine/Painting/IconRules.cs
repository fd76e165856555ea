using static ROzuredura.Engine.Painting.IconTint;

namespace ROzuredura.Engine.Painting;

/// <summary>Which icon a sprite shows that nobody painted: the first rule with a word of the name, or outright the one named by "icon/compass/Sky".</summary>
internal static class IconRules
{
    /// <summary>It carries the mark of what it is for.</summary>
    private static readonly IconRule Ticket = new("ticket", "ticket", Leaf);

    private static readonly IconRule[] Rules =
    [
        // Wallet
        new("gemcash", "gems", Violet), new("gem diamond", "cut-diamond", Sky), new("honorcoin", "crown-coin", Ember), new("contributioncoin", "laurel-crown", Leaf),
        new("crackcoin", "magic-portal", Violet), new("eventcoin event1year", "cake-slice", Rose), new("coin gold money price", "two-coins", Gold),
        new("dragonstone", "dragon-orb", Ember), new("dragonsoul", "fluffy-flame", Sky), new("luck clover", "clover", Leaf), new("healthstone", "health-potion", Rose),
        new("blackshard", "crystal-growth", Night), new("shinyshard shard", "crystal-cluster", Gold), new("mana", "potion-ball", Sky), new("ancientjewel jewel", "gem-pendant", Sea),
        new("superegg eggboost boost", "sparkles", Amber), new("egg hatch nest", "dinosaur-egg", Violet), new("box chest treasure", "open-treasure-chest", Amber),
        new("comeback", "return-arrow", Sky), new("rush", "sprint", Ember), new("auto", "auto-repair", Silver),

        // Modes and places
        new("dailyboss", "daemon-skull", Rose), new("dealboss", "crowned-skull", Night), new("worldboss", "globe", Violet), new("guildboss", "diablo-skull", Ember),
        new("journey adventure", "treasure-map", Amber), new("rankingpvp league arena pvp", "trophy", Gold), new("friendly", "thumb-up", Leaf), new("rank podium", "podium", Gold),
        new("dragonsearch taming search find", "magnifying-glass", Sky), new("artifact", "amphora", Amber), new("campaign stage", "mountains", Leaf), new("lab research", "round-potion", Sea),
        new("secretmarket secret", "wax-seal", Violet), new("shop market store", "shop", Leaf), new("bingo", "dice-six-faces-five", Rose), new("marathon", "running-ninja", Sky),
        new("guild legion", "winged-shield", Sky), new("friend member people", "three-friends", Sky), new("chat talk message", "chat-bubble", Sky),
        new("quest mission", "scroll-unfurled", Silver), new("attendance calendar daily", "calendar", Rose), new("growth levelup", "upgrade", Leaf),
        new("mail inbox post", "envelope", Rose), new("bag inventory", "knapsack", Amber), new("reward gift present", "present", Rose), new("notice news", "megaphone", Amber),

        // Abilities
        new("criticalchance", "bullseye", Amber), new("criticaldamage critical", "lightning-branches", Gold), new("ignorearmor armorbreak", "shield-reflect", Ember), new("ignoredamage", "magic-shield", Violet),
        new("reinforce attribute", "magic-swirl", Sea), new("damage attack power sword", "crossed-swords", Ember), new("defense armor shield", "shield", Sky), new("hp health heart life", "hearts", Rose),
        new("speed", "feathered-wing", Sky), new("skill", "fireball", Ember), new("awaken", "star-swirl", Violet), new("evolution evol", "dna1", Sea), new("bind servant", "linked-rings", Sky),

        // Attributes and worlds
        new("fire ember volcano", "flame", Ember), new("water tide sea", "water-drop", Sky), new("tree forest leaf wood", "oak-leaf", Leaf), new("neutral", "yin-yang", Violet), new("essence", "drop", Sea),
        new("cloth dress goddess", "angel-outfit", Violet), new("vip crown", "crown", Gold), new("boss", "daemon-skull", Rose), new("dragon", "spiked-dragon-head", Ember), new("star", "round-star", Gold),

        // Controls
        new("xicon close cancel cross", "cancel", Rose), new("check confirm done", "check-mark", Leaf), new("plus add", "health-normal", Leaf), new("lock", "plain-padlock", Silver),
        new("setting option gear", "cog", Silver), new("info", "info", Sky), new("help faq question", "help", Sky), new("refresh reset", "clockwise-rotation", Sky), new("guidearrow arrow pointing", "plain-arrow", Gold),
        new("back exit leave", "exit-door", Silver), new("time clock timer", "stopwatch", Silver), new("sound music volume", "speaker", Sky), new("vibration", "vibrating-smartphone", Silver), new("sort filter", "funnel", Silver),
        new("play advert video", "tv", Violet), new("bell alarm noti push", "ringing-bell", Gold), new("home castle keep", "castle", Gold), new("book collection", "spell-book", Violet), new("edit name", "pencil", Amber),
        new("link account language", "world", Sky), new("delete trash", "trash-can", Silver), new("map", "treasure-map", Amber), new("medal grade", "medal", Gold), new("exp", "level-four-advanced", Leaf),
    ];

    public static Sprite? Find(string name)
    {
        if (name.Split('/') is ["icon", var exact, var colors] && IconPaths.Has(exact)) return IconBrush.Icon(name, exact, IconTint.Find(colors));
        if (!Names.HasAnyWord(name, Ticket.Words)) return Match(name) is { } rule ? IconBrush.Icon(name, rule.Icon, rule.Tint) : null;
        return Match(name.Replace("ticket", "", StringComparison.OrdinalIgnoreCase)) is { } purpose ? IconBrush.Icon(name, Ticket, purpose) : IconBrush.Icon(name, Ticket.Icon, Ticket.Tint);
    }

    internal static IEnumerable<string> Icons => Rules.Append(Ticket).Select(static rule => rule.Icon);

    private static IconRule? Match(string name) => Array.Find(Rules, rule => Names.HasAnyWord(name, rule.Words));
}

internal sealed record IconRule(string Words, string Icon, IconTint Tint);
