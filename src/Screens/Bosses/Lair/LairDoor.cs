/*
 * Builds one door of the street with two faces: the open door with the boss before it, and the
 * shut door with the note of a sleeper. CompGUIViewBossAttributeEnableState picks the face, while
 * CompGUIViewBossAttributeState dresses both doors in the look of the attribute. Build makes the
 * parts first, gathers their images and texts through out parameters, and then hands these to the
 * views on the root. The plate stands outside the switched parts and so belongs to both faces.
 * PlaceInStreet turns the door's Index into its place.
 */
namespace ROzuredura;

/// <summary>One door in the street of bosses. On his days the boss stands in its light; on all others he sleeps behind it.</summary>
internal static class LairDoor
{
    private static readonly TextStyle _small = Kit.LabelStyle with { Size = 15, Outline = 2, Drop = 1, Wraps = false, SmallestSize = 9 };

    public static Node Build()
    {
        // Made out here because two places need the same button: the open door carries it, and the
        // plate's view gets it as its button.
        var button = new Button();
        Image open = new() { keepsShape = true }, shut = new() { keepsShape = true };
        Node home = new("Home", RectShape.Fill())
        {
            Kit.Glimmer("Light", RectShape.At(0.5f, 1, 0, -60, 380, 330), 0xFFD8A0, 0.42f),
            Kit.Figure("Boss", RectShape.At(0.5f, 1, 0, -72, 290, 290), out ModelView boss, 0.66f, 16),
        };
        // Asleep hands out the text of the opening day, which the shut door's click reads only
        // when pressed, so the refusal repeats what the note says at that moment.
        Node asleep = Asleep(out Text opening), plate = Plate(button, out CompGUIViewBossAttributeButton days, out Text name, out Image[] lamps),
            openDoor = new("Open", RectShape.At(0.5f, 1, 0, 0, 300, 340)) { open, button, Kit.GuideTarget("") },
            shutDoor = new("Shut", RectShape.At(0.5f, 1, 0, 0, 300, 340)) 
            {
                shut, new Button { onClick = { () => Refusal.Pop(Str_UI_DailyBoss_Asleep, opening.text) } },
            };
        // One list serves as the children and as the set both Kit.Only calls choose from. A new
        // part that belongs to one face has to be listed here and named in that face's state.
        Node[] parts = [openDoor, home, shutDoor, asleep];
        return new Node("Lair", RectShape.Of(340, 448))
        {
            new PlaceInStreet(), days, new CompGUIViewBossHome { model = boss, nameText = name, nextDayText = opening, dayLamps = lamps },
            new CompGUIViewBossAttributeState
            {
                neutralState = Look("Neutral"), fireState = Look("Fire"), waterState = Look("Water"), treeState = Look("Tree")
            },
            new CompGUIViewBossAttributeEnableState { enableState = Kit.Only(parts, openDoor, home), disableState = Kit.Only(parts, shutDoor, asleep) },
        }.With(parts).With(plate);

        // One state dresses both images, so the attribute and the open or shut face stay
        // independent: Look("Fire") gives Door_Fire_Open to one and Door_Fire_Shut to the other,
        // whichever is showing.
        GUIState Look(string p_Id) => new() { { open, $"Door_{p_Id}_Open" }, { shut, $"Door_{p_Id}_Shut" } };
    }

    /// <summary>
    /// The day is left blank here; the text goes out to Build, which hands it to
    /// CompGUIViewBossHome as nextDayText.
    /// </summary>
    private static Node Asleep(out Text p_Opening) => new("Asleep", RectShape.Fill())
    {
        Kit.Label("Dreams", RectShape.At(0.5f, 1, 66, -118, 90, 60), "z z Z", Kit.TitleStyle with { Size = 25, Italic = true }).With(Kit.Bounce(new(4, 9))),
        new Node("Note", RectShape.At(0.5f, 1, 0, -262, 118, 46))
        {
            new Image { spriteName = "Panel_Tip", catchesTouches = false },
            Kit.Label("Day", RectShape.Fill(8, 2, 8, 4), out p_Opening, Kit.BodyStyle with { Size = 22, Wraps = false, SmallestSize = 13 }),
        },
    };

    /// <summary>Who lives here, what he leaves, and his days.</summary>
    private static Node Plate(Button p_Button, out CompGUIViewBossAttributeButton p_View, out Text p_Name, out Image[] p_Lamps)
    {
        var (days, icons, names) = (new Text[7], new Image[2], new Text[2]);
        p_Lamps = new Image[7];
        Node week = new("Week", RectShape.Band(0, 9, 26, 12)) { new HorizontalList { sharesLength = true, fillsAcross = true, spacing = 3 } };
        // Lamp and name of a day share the index i. The two arrays go to different views, so this
        // order is what keeps them on the same day.
        for (int i = 0; i < days.Length; i++)
            week.Add(new Node("Day", RectShape.Of(40, 26))
            {
                (p_Lamps[i] = new Image { catchesTouches = false }), Kit.Label("Name", RectShape.Fill(2, 0, 2, 1), out days[i], _small with { Outline = 0, Drop = 0 }),
            });
        Node gifts = new("Gifts", RectShape.Band(0, 38, 34, 12)) { new HorizontalList { sharesLength = true, fillsAcross = true, spacing = 4 } };
        for (int i = 0; i < icons.Length; i++)
            gifts.Add(new Node("Gift", RectShape.Of(150, 34))
            {
                Kit.Picture("Icon", RectShape.At(0, 0.5f, 0, 0, 34, 34), out icons[i]),
                Kit.Label("Name", RectShape.Fill(37, 0, 0, 0), out names[i], _small with { Size = 18, AlignX = 0 }),
            });
        // Hangs on the plate and not in the week, whose HorizontalList would lay it out as an
        // eighth day.
        var today = new Node("Today", RectShape.At(0.5f, 0, 0, 5, 50, 34)) { new Image { spriteName = "Select", catchesTouches = false } };
        p_View = new()
        {
            rewardIconImage_Array = icons, rewardNameText_Array = names, weekGroup = week, todayMarker = today, dayOfWeekText_Array = days,
            button = p_Button,
        };
        return new("Plate", RectShape.At(0.5f, 1, 0, -330, 336, 114))
        {
            new Image { spriteName = "Panel_RowDark", catchesTouches = false },
            Kit.Label("Name", RectShape.Band(1, -5, 34, 14), out p_Name, Kit.TitleStyle with { Size = 24, SmallestSize = 15 }), gifts, week, today,
        };
    }

    /// <summary>Two doors above each other, on each side of the street.</summary>
    private sealed class PlaceInStreet : Component, IIndexer
    {
        /// <summary>
        /// Setting it moves the door at once, so the component must already sit on a node that has
        /// a Rect. The size is not touched and stays as Build gave it.
        /// </summary>
        public int Index
        {
            get;
            set
            {
                field = value;
                // The remainder picks the side and the quotient the row: door 3 gets 1 * 352 + 14
                // = 366 across and 212 + 1 * 476 = 688 down. With doors of 340 by 448 this leaves
                // gaps of 12 and 28, so a change of size has to be made here and in Build.
                RectShape place = Kit.Spot(value % 2 * 352 + 14, 212 + value / 2 * 476, 340, 448), own = Node.Rect!;
                (own.AnchorMin, own.AnchorMax, own.Pivot, own.Position) = (place.AnchorMin, place.AnchorMax, place.Pivot, place.Position);
            }
        }
    }
}
