/*
 * Places one dungeon on the map: the boss, his sign, flag and padlock around the pin, and the
 * travellers and the set-out button at the road. A single view ties them together: it finds its
 * record by the dungeon's id when created, and its Refresh fills the walkers and switches the
 * rest.
 */
namespace ROzuredura;

/// <summary>The end of a road on the map: who waits there, how far the player came, and the two who walk.</summary>
internal static class JourneyStop
{
    private static readonly TextStyle _name = Kit.TitleStyle with { Size = 23, SmallestSize = 14 };

    /// <summary>The place of its pin, then the place on the road where the travellers are.</summary>
    public static void Put(Node p_Map, Vector2 p_Pin, Vector2 p_Road, SubTableItem_JourneyDungeon p_Dungeon, Action<CompGUIViewJourneyDungeon> p_OnClicked)
    {
        SubTableItem_World world = p_Dungeon.WorldSubTableItem!;
        // The offset is half the width of 176, which centres the boss on his pin: a pin at x 150
        // gives 62.
        Node boss = Kit.Figure("Boss", Kit.Spot(p_Pin.X - 88, p_Pin.Y - 172, 176, 176), out ModelView model, 0.62f, 0);
        // Stages are passed by index, so the last of ten is 9.
        model.Show_Boss(world, world.StageCount - 1);
        Node flag = Kit.Icon("Flag", Kit.Spot(p_Pin.X + 46, p_Pin.Y - 150, 64, 64), "icon/flying-flag/Leaf"), padlock = Kit.Icon(
            "Padlock", Kit.Spot(p_Pin.X - 30, p_Pin.Y - 110, 60, 60), "icon/padlock/Silver");
        var walkers = new CompElementGroup { template = Walker };
        // The view's icon group uses the same walkers that stand on the road below, so the dragons
        // entered in the record become the figures there.
        var view = new CompGUIViewJourneyDungeon { id = p_Dungeon.id, enteredCharIconGroup = new() { charIconGroup = walkers } };
        var button = new Button();
        Node setOut = new("SetOut", Kit.Spot(p_Road.X - 41, p_Road.Y - 38, 82, 76))
        {
            new Image { spriteName = "Button_Green" }, button, Kit.Icon("Feet", RectShape.Of(46, 46), "icon/footsteps/Silver"),
            Kit.GuideTarget("JourneySetOut"),
        };
        // The set-out button gives way to the flag once the road is walked. The padlock follows
        // the hours and not the road.
        view.enterableState = new() { { setOut, true }, { flag, false } };
        view.clearState = new() { { setOut, false }, { flag, true } };
        (view.openState, view.closeState) = (new() { { padlock, false } }, new() { { padlock, true } });
        var sign = new Button();
        // The sign and the green button do the same, so a walked road can still be opened by its
        // sign after the button has gone.
        foreach (Button way in (Button[])[button, sign]) way.onClick.Add(() => p_OnClicked(view));
        p_Map.With(
            boss,
            new Node("Sign", Kit.Spot(p_Pin.X - 98, p_Pin.Y - 6, 196, 70))
            {
                new Image { spriteName = "Panel_Header" }, sign, view, view.enteredCharIconGroup,
                Kit.Label("Name", RectShape.Band(1, -3, 34, 14), world.StrName, _name),
                new Node("Way", RectShape.Band(0, 8, 28, 12))
                {
                    new HorizontalList { spacing = 6, align = Align.Center }, Kit.Icon("Milestone", RectShape.Of(26, 26), "icon/wooden-sign/Amber"),
                    Kit.Label("Steps", RectShape.Of(40, 28), out view.clearStepText, Kit.LabelStyle with { Size = 20, AlignX = 0, Color = Color.Of(0xFFF0C0) }),
                },
            },
            flag, padlock, setOut, new Node("Walkers", Kit.Spot(p_Road.X - 122, p_Road.Y - 110, 244, 142))
            {
                new HorizontalList { spacing = -66, align = Align.Center }, walkers,
            });
    }

    /// <summary>
    /// Two figures of 142 that overlap by 66 take 218, which fits the 244 of their node.
    /// </summary>
    private static Node Walker()
    {
        Node figure = Kit.Figure("Traveller", RectShape.Of(142, 142), out ModelView model, 0.6f, 20);
        return figure.With(new CompGUIViewCharModel { model = model, state = "Walk" });
    }
}
