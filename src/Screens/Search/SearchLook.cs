/*
 * Builds the pieces of view for searching: the way onward with its ticket sign, a dragon's plate,
 * the glow of its rarity, and hearts. The class keeps no state; each call returns new nodes or
 * states, and out parameters hand over the parts that a caller has to fill. Onward takes its sign
 * from Tickets, and RarityLight takes its colours from Light.
 */
namespace ROzuredura;

/// <summary>What the glade and the attic share, and what is seen of a wild dragon.</summary>
internal static class SearchLook
{
    /// <summary>The tickets that are left, beside the way onward.</summary>
    public static Node Onward(string p_StrId, string p_Icon, string p_GuideLabel, Button p_Search, out Node o_Ticket) =>
        new("Onward", RectShape.At(0.5f, 0, 0, 14, 700, 96))
        {
            (o_Ticket = Tickets(p_Icon)),
            Kit.CallButton("Search", RectShape.At(1, 0.5f, -4, 0, 488, 92), "icon/footsteps/Silver", p_StrId, p_Search, ButtonLook.Blue, 33)
                .With(Kit.GuideTarget(p_GuideLabel)),
        };

    /// <summary>As long as more come by themselves, it says how many and when.</summary>
    private static Node Tickets(string p_Icon)
    {
        // Made before the tree, because the nodes show these texts and the components further down
        // write to them.
        Text count = new() { style = Kit.SignStyle with { Size = 32 }, fitsWidth = true }, most = new() { style = Kit.SignStyle, fitsWidth = true };
        var time = new CompGUIViewAssetEnergyRemaindTime();
        Node limit = new("Most", RectShape.Of(0, 34)) { most }, next = Kit.Label(
            "Time", RectShape.Of(100, 24), out time.remainedTimeText, Kit.SignStyle with { Size = 18, SmallestSize = 11 });
        // Both states have to name the same nodes: whatever the full state hides, the normal state
        // must show again. When full, only the count stays, as there is nothing to wait for.
        var state = new CompGUIViewAssetEnergyState
        {
            normalState = new() { { limit, true }, { next, true } }, fullCountByTimeState = new() { { limit, false }, { next, false } },
        };
        // The components sit on the panel, the node that Onward passes out as o_Ticket, so a
        // caller has one node on which to set the ticket's asset. The time is listed in the
        // refresher as well as added itself, because it changes without any change of the count.
        return Kit.Panel("Ticket", RectShape.At(0, 0.5f, 4, 0, 190, 84), "Wood_Sign").With(
            Kit.Icon("Sign", RectShape.At(0, 0.5f, 16, 5, 56, 56), p_Icon),
            new Node("Lines", RectShape.Fill(74, 4, 12, 12))
            {
                new VerticalList { align = Align.Center },
                new Node("Tickets", RectShape.Of(100, 38))
                {
                    new HorizontalList { spacing = 2, align = Align.Center }, new Node("Count", RectShape.Of(0, 38)) { count }, limit,
                },
                next,
            })
            .With(
                new CompGUIAssetItem { countText = count, refreshOnCountChanged = true },
                new CompGUIViewAssetCountState
                {
                    zeroState = new() { { count, Color.Of(0xFF8A78) } }, positiveState = new() { { count, Kit.SignStyle.Color } },
                },
                new CompGUIViewAssetEnergyMaxCountByTime { maxCountText = most, format = "/{0}" }, time, state,
                new CompGUIViewRefresher { view_Array = [time] });
    }

    /// <summary>A dragon's attribute, name and stars.</summary>
    public static Node Plate(RectShape p_Rect, out Image? o_Attribute, out Text? o_Name, out Image? o_Star) => new("Plate", p_Rect)
    {
        new Image { spriteName = "Panel_RowDark", catchesTouches = false },
        Kit.Picture("Attribute", RectShape.At(0, 0.5f, -12, 2, 58, 58), out o_Attribute),
        Kit.Label("Name", RectShape.Fill(50, 4, 14, 26), out o_Name, Kit.LabelStyle with { Size = 24, Wraps = false, SmallestSize = 13 }),
        Kit.Picture("Star", RectShape.Fill(50, 34, 14, 8), out o_Star),
    };

    /// <summary>The rarer somebody is, the more the air around him glows.</summary>
    public static CompGUIViewRarityState RarityLight(Image p_Light) => new()
    {
        fallBackState = Light(p_Light, 0x9AE0FF),
        optionalStateArray = [new(RarityId.Epic, Light(p_Light, 0xC890FF)), new(RarityId.Legendary, Light(p_Light, 0xFFC24C))],
    };

    /// <summary>One try that is left.</summary>
    public static Node Heart() => Kit.Icon("Heart", RectShape.Of(42, 40), "icon/hearts/Rose");

    /// <summary>Hearts that rise from somebody happy.</summary>
    public static Node Love(RectShape p_Rect, float p_Breadth = 110) => new("Love", p_Rect)
    {
        new ParticleSystem
        {
            // Real time keeps the hearts rising while game time stands still. At 3.5 a second and
            // a mean life of 1.9 seconds, about seven are in the air once the first burst is over.
            // The colours begin and end at alpha 0, so that no heart pops in or out.
            UsesRealTime = true,
            Look = new()
            {
                Sprite = "icon/hearts/Rose", Rate = 3.5f, Burst = 5, Life = (1.4f, 2.4f), Speed = (40, 90), Direction = Vector3.UnitY, Spread = 35,
                Area = new(p_Breadth, 70, 0), Size = (22, 44), EndSize = 1.1f, Glows = false,
                Colors = [Color.White.WithAlpha(0), Color.White, Color.White, Color.White.WithAlpha(0)],
            },
        },
    };

    /// <summary>
    /// The opacity is 0.75 for whatever colour comes in, so rarities differ by hue alone: violet
    /// for Epic, gold for Legendary, pale blue for the rest.
    /// </summary>
    private static GUIState Light(Image p_Light, uint p_Color) => new() { { p_Light, Color.Of(p_Color, 0.75f) } };
}
