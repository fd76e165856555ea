namespace ROzuredura.Engine.Painting;

/// <summary>Which icon a sprite shows that nobody painted: the first rule with a word of the name, or outright the one named by "icon/compass/Sky".</summary>
internal static class IconRules
{
    private static readonly (string Words, string Icon, IconTint Tint)[] Rules =
    [
        ("xicon close cancel", "cancel", IconTint.Rose),
        ("gemcash gemfree gem diamond", "cut-diamond", IconTint.Sky),
        ("honorcoin", "token", IconTint.Amber),
        ("coin gold money", "two-coins", IconTint.Gold),
        ("dragonstone", "dragon-orb", IconTint.Ember),
        ("guidearrow", "plain-arrow", IconTint.Gold),
        ("egg hatch", "dinosaur-egg", IconTint.Violet),
        ("ticket", "ticket", IconTint.Leaf),
        ("chest treasure box", "open-treasure-chest", IconTint.Amber),
        ("boss monster", "daemon-skull", IconTint.Rose),
        ("dragon", "spiked-dragon-head", IconTint.Ember),
        ("star", "round-star", IconTint.Gold),
        ("quest mission scroll", "scroll-unfurled", IconTint.Silver),
        ("shop market", "shop", IconTint.Leaf),
        ("bag inventory", "knapsack", IconTint.Amber),
        ("guild member people friend", "three-friends", IconTint.Sky),
        ("mail inbox", "envelope", IconTint.Rose),
        ("setting option gear", "cog", IconTint.Silver),
        ("attendance calendar", "calendar", IconTint.Rose),
        ("rank trophy league", "trophy", IconTint.Gold),
        ("battle attack damage power sword", "crossed-swords", IconTint.Ember),
        ("defense armor shield", "shield", IconTint.Sky),
        ("hp health heart", "hearts", IconTint.Rose),
        ("fire", "flame", IconTint.Ember),
        ("water", "water-drop", IconTint.Sky),
        ("tree leaf", "oak-leaf", IconTint.Leaf),
        ("crown vip", "crown", IconTint.Gold),
        ("home castle keep", "castle", IconTint.Gold),
    ];

    public static Sprite? Find(string name)
    {
        if (name.Split('/') is ["icon", var exact, var colors] && IconPaths.Has(exact)) return IconBrush.Icon(name, exact, IconTint.Find(colors));
        foreach ((string words, string icon, IconTint tint) in Rules)
            if (Names.HasAnyWord(name, words)) return IconBrush.Icon(name, icon, tint);
        return null;
    }
}
