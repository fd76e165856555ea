/*
 * Builds the window that compares the gem boost with the ad boost, and hands its parts to the
 * component. Template makes one Panel for each boost, and Panel gives back a Column with the texts
 * that the component fills in later. The names Gem and Ad are more than labels: the component
 * builds setting keys from them and compares them with the egg's BoostingTag.
 */
namespace ROzuredura;

public sealed partial class CompGUIJPopWindowItem_EggBoost
{
    [Template("GUI/Prefab/GUIJPopWindowItem_EggBoost/GUIJPopWindowItem_EggBoost_Prefab")]
    private static Node Template()
    {
        var window = new JPopWindowItem();
        // The price and the cool time are made first, because each becomes the last line of a
        // panel and is also given to the component, which fills the one and toggles the other.
        Node price = Price(out Text gemCount);
        Node coolTime = Kit.Localized(
            "CoolTime", RectShape.Of(480, 34), Str_UI_EggBoostPopup_IsNotEnoughAdCoolTime,
            Kit.BodyStyle with { Size = 21 });
        Node gem = Panel("Gem", "icon/fire-bowl/Sky", price, out Column gemColumn);
        Node ad = Panel("Ad", "icon/campfire/Amber", coolTime, out Column adColumn);
        return Kit.PopItem(
            new CompGUIJPopWindowItem_EggBoost
            {
                jPopWindowItem = window, gemColumn = gemColumn, adColumn = adColumn, gemPriceView = price,
                gemPriceText = gemCount, adCoolTimePanel = coolTime,
            },
            window, Str_UI_MainMenu_EggBoost, gem, ad);
    }

    private static Node Panel(string p_Name, string p_SpriteName, Node p_Last, out Column o_Column)
    {
        TextStyle style = Kit.BodyStyle with { AlignX = 0, Wraps = false, SmallestSize = 16 };
        Node head = new("Head", RectShape.Of(480, 56))
        {
            Kit.Icon("Icon", RectShape.At(0, 0.5f, 0, 0, 54, 54), p_SpriteName),
            Kit.Localized("Name", RectShape.Fill(66, 0, 150, 0), $"Str_UI_EggBoostPopup_{p_Name}", style),
        };
        // The name leaves 150 of the head's 480 free and the time begins at 330, so the two meet
        // without overlapping.
        Node time = Kit.Label("Remain", RectShape.Fill(330, 0, 0, 0), out Text remain, style with { AlignX = 1 });
        head.Add(time);
        Node lines = Kit.Lines(
            p_Name, head,
            Kit.Line("Duration", Str_UI_EggBoostPopup_Duration, out Text duration),
            Kit.Line("Speed", Str_UI_EggBoostPopup_Speed, out Text speed),
            Kit.Line("Chance", Str_UI_EggBoostPopup_Chance, out Text chance),
            Kit.Line("Combine", Str_UI_EggBoostPopup_AutoCombine, out Text combine),
            Kit.Line("Open", Str_UI_EggBoostPopup_AutoOpenEgg, out Text open),
            p_Last);
        // Six of these arguments are Texts, so the compiler would accept them in a wrong order;
        // they must follow the parameters of Column.
        o_Column = new(p_Name, time, remain, duration, speed, chance, combine, open);
        return lines;
    }

    private static Node Price(out Text o_Count)
    {
        // Only iconImage is linked to the item here; the count goes out through o_Count, and
        // Refresh writes the number there itself.
        var item = new CompGUIAssetItem();
        return new("Price", RectShape.Of(170, 48))
        {
            new Image { spriteName = "Pill" }, item,
            new Node("Icon", RectShape.At(0, 0.5f, 4, 1, 40, 40)) { (item.iconImage = new Image { keepsShape = true, catchesTouches = false }) },
            Kit.Label("Count", RectShape.Fill(46, 0, 12, 4), out o_Count, Kit.LabelStyle with { Size = 22 }),
        };
    }
}
