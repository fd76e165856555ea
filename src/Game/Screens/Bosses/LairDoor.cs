/*
 * Draws one boss door with its name plate, week and rewards, and fills it from a table row. Build
 * creates the nodes and stores the changing parts in fields, with Plate making the lower half;
 * Show then writes the row's data into those parts. Build must therefore run before Show. Show can
 * be called again for another row or day, since it sets each of these parts anew.
 */
namespace ROzuredura;

/// <summary>One door in the street of bosses. On his days the boss stands in its light; on all others he sleeps behind it.</summary>
internal sealed class LairDoor
{
    private static readonly Color _lit = Color.Of(0xFFE9A0), _dark = Color.Of(0x8A80B8);
    private static readonly TextStyle _small = Kit.LabelStyle with { Size = 15, Outline = 2, Drop = 1, Wraps = false, SmallestSize = 9 };

    private readonly Image _door = new() { keepsShape = true };
    /// <summary>
    /// Indexed by the number of DayOfWeek, so 0 is Sunday and 6 is Saturday; _lamps runs in the
    /// same order.
    /// </summary>
    private readonly Text[] _days = new Text[7];
    private readonly Image[] _lamps = new Image[7], _rewards = new Image[2];
    private readonly Text[] _rewardNames = new Text[2];
    /// <summary>
    /// This and the fields below stay null until Build assigns them, in spite of their non-null
    /// types.
    /// </summary>
    private ModelView _boss = null!;
    private Text _name = null!, _opening = null!;
    private Node _home = null!, _asleep = null!, _today = null!;

    public Button button { get; } = new();

    public Node Build(RectShape p_Rect) => new("Lair", p_Rect)
    {
        new Node("Door", RectShape.At(0.5f, 1, 0, 0, 300, 340)) { _door, button },
        (_home = new Node("Home", RectShape.Fill())
        {
            Kit.Glimmer("Light", RectShape.At(0.5f, 1, 0, -60, 380, 330), 0xFFD8A0, 0.42f),
            Kit.Figure("Boss", RectShape.At(0.5f, 1, 0, -72, 290, 290), out _boss, 0.66f, 16),
        }),
        (_asleep = new Node("Asleep", RectShape.Fill())
        {
            Kit.Label("Dreams", RectShape.At(0.5f, 1, 66, -118, 90, 60), "z z Z",
                Kit.TitleStyle with { Size = 25, Italic = true }).With(Kit.Bounce(new(4, 9))),
            new Node("Note", RectShape.At(0.5f, 1, 0, -262, 118, 46))
            {
                new Image { spriteName = "Panel_Tip", catchesTouches = false },
                Kit.Label("Day", RectShape.Fill(8, 2, 8, 4), out _opening, Kit.BodyStyle with { Size = 22, Wraps = false, SmallestSize = 13 }),
            },
        }),
        Plate(),
    };

    /// <summary>Who lives here, what he leaves, and his days.</summary>
    private Node Plate()
    {
        // The cells are added in index order, so the week reads from Sunday to Saturday, and the
        // list shares the width equally among them.
        Node week = new("Week", RectShape.Band(0, 9, 26, 12)) { new HorizontalList { sharesLength = true, fillsAcross = true, spacing = 3 } };
        for (int i = 0; i < 7; i++)
            week.Add(new Node("Day", RectShape.Of(40, 26))
            {
                (_lamps[i] = new Image { spriteName = "Pill_Soft", catchesTouches = false }),
                Kit.Label("Name", RectShape.Fill(2, 0, 2, 1), out _days[i], _small),
            });
        Node gifts = new("Gifts", RectShape.Band(0, 38, 34, 12)) { new HorizontalList { sharesLength = true, fillsAcross = true, spacing = 4 } };
        for (int i = 0; i < 2; i++)
            gifts.Add(new Node("Gift", RectShape.Of(150, 34))
            {
                Kit.Picture("Icon", RectShape.At(0, 0.5f, 0, 0, 34, 34), out _rewards[i]),
                Kit.Label("Name", RectShape.Fill(37, 0, 0, 0), out _rewardNames[i], _small with { Size = 18, AlignX = 0 }),
            });
        // The marker for today is created here, but its place on the plate is temporary: Show
        // moves it into a day's cell.
        return new("Plate", RectShape.At(0.5f, 1, 0, -330, 336, 114))
        {
            new Image { spriteName = "Panel_RowDark", catchesTouches = false },
            Kit.Label("Name", RectShape.Band(1, -5, 34, 14), out _name, Kit.TitleStyle with { Size = 24, SmallestSize = 15 }), gifts, week,
            (_today = new Node("Today", RectShape.Of(50, 34)) { new Image { spriteName = "Select", catchesTouches = false } }),
        };
    }

    public void Show(SubTableItem_DailyBossAttribute p_Row, DayOfWeek p_Today)
    {
        // This one answer picks the door picture, chooses between the boss and the sleeping note,
        // and sets the colour of the reward names.
        bool isOpen = p_Row.IsEnableDay(p_Today);
        // The result is taken as not null, so worldId must name a row of the world table.
        SubTableItem_World world = p_Row.table.Get_SubTable<SubTable_World>().Get_Item(p_Row.worldId)!;
        // The sprite name is put together from the attribute id, so each attribute needs an Open
        // and a Shut picture.
        _door.spriteName = $"Door_{p_Row.attributeId}_{(isOpen ? "Open" : "Shut")}";
        _name.text = world.StrName;
        _boss.modelName = LairPath.BossOf(p_Row.attributeId);
        _home.SetActive(isOpen);
        _asleep.SetActive(!isOpen);
        // Finds the next opening day by looking 1 to 7 days ahead. If today is Friday (5) and the
        // boss is home on Monday, it tries 6, 0 and then 1. Offset 7 is today again, which serves
        // a boss with a single day. A row with no day at all makes First throw, even though the
        // note is hidden while the door is open.
        _opening.text = StringUtil.Get_DayOfWeekName(Enumerable.Range(1,
            7).Select(i => (DayOfWeek)(((int)p_Today + i) % 7)).First(p_Row.IsEnableDay));
        for (int day = 0; day < 7; day++)
        {
            bool isHome = p_Row.IsEnableDay((DayOfWeek)day);
            _days[day].text = StringUtil.Get_DayOfWeekName((DayOfWeek)day);
            _days[day].color = isHome ? Color.Of(0x5A2A10) : _dark;
            // Brown letters on the gold lamp go without outline and shadow; the pale ones on other
            // days get both back, which matters when Show runs again with another row.
            _days[day].style = _days[day].style with { Outline = isHome ? 0 : 2, Drop = isHome ? 0 : 1 };
            _lamps[day].spriteName = isHome ? "Bar_Gold" : "Pill_Soft";
        }
        for (int i = 0; i < 2; i++)
        {
            // The plate has exactly two gift places, so both arrays of the row need at least two
            // entries.
            _rewards[i].spriteName = p_Row.delegateRewardIconSpriteName_Array[i];
            _rewardNames[i].text = p_Row.delegateRewardName_Array[i];
            _rewardNames[i].color = isOpen ? _lit : _dark;
        }
        // The marker goes into the node that holds today's label, and so follows the width the
        // list gives that cell.
        _today.SetParent(_days[(int)p_Today].Node.Parent);
        // Clears the offset, so that the marker sits right at its anchor in the new parent.
        _today.Rect!.Position = default;
    }
}
