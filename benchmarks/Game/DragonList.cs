/*
 * Fills a scrolling list with the player's dragons. Scroll builds the tree and returns the scroll
 * view that the constructor takes; Enter then asks the element group for rows, which come from the
 * Row template, and hands each its dragon. In each row a LevelView writes level and power, both
 * when it is given a dragon and when a level change is reported.
 */
using ROzuredura.Engine;

namespace ROzuredura.Benchmarks.Game;

/// <summary>A list as the dragon screens have it: each row shows, follows and upgrades one dragon.</summary>
internal sealed class DragonList(ScrollView p_Scroll) : CompGUIWindow
{
    /// <summary>
    /// Read on each Enter, so a change counts from the next time the window is entered.
    /// </summary>
    public static int RowCount { get; set; } = 60;

    public override void Enter()
    {
        List<DataCharacter> dragons = [.. JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values];
        List<Node> rows = p_Scroll.content.Get<CompElementGroup>()!.Get_Element_List(RowCount);
        for (int i = 0; i < rows.Count; i++)
        {
            // Dragons repeat when there are fewer than rows: with 25 of them, row 30 shows number
            // 5. At least one is needed, as the remainder cannot be taken by zero.
            DataCharacter dragon = dragons[i % dragons.Count];
            rows[i].Set(dragon);
            // The same dragon is handed over once by its own type and once as a plain object;
            // LevelView takes it as an ISet<DataCharacter>.
            rows[i].Set<object>(dragon);
            rows[i].Get<CompGUICharIcon>()!.Refresh();
        }
    }

    public override void Exit() { }

    public static ScrollView Scroll()
    {
        var content = new Node("Content", RectShape.Band(1, 0, 0))
        {
            new VerticalList { rowHeight = 96, spacing = 6, fillsAcross = true, fitsContent = true },
        };
        var scroll = new ScrollView { content = content };
        // The order matters: culling needs the scroll view, and the template captures the culling,
        // so that all rows of this list share one.
        var culling = new CompScrollRectCulling { scrollRect = scroll };
        content.Add(new CompElementGroup { template = () => Row(culling) });
        // The node needs no variable: the scroll view is put into it here, and the caller goes on
        // from there.
        _ = new Node("View", RectShape.Fill(20, 110, 20, 130)) { new Image { spriteName = "Panel_Inset" }, new UiClip(), scroll, culling, content };
        return scroll;
    }

    private static Node Row(CompScrollRectCulling p_Culling)
    {
        // These are made ahead of the tree because several places need the same object: the button
        // and the level text are both children and entries of the state group. The icon's images
        // are made and assigned right where they are added.
        var icon = new CompGUICharIcon();
        Text level = new(), power = new();
        var button = new Button();
        return new("Row", RectShape.Of(600, 96))
        {
            new CompCullingItem { compScrollRectCulling = p_Culling },
            new CompDataEventListenerCharacter(), new CompGUIDeliver(), icon, new LevelView(level, power),
            new Image { spriteName = "Panel_Row" }, button,
            new CompGUIStateGroup
            {
                items =
                {
                    ["Have"] = new() { { button, true }, { level, Color.White } },
                    ["Had"] = new() { { button, false }, { level, Color.Black } },
                },
            },
            new Node("Frame", RectShape.At(0, 0.5f, 10, 0, 80, 80))
            {
                (icon.bgImage = new Image()),
                new Node("Icon", RectShape.Fill(4)) { (icon.iconImage = new Image()) },
                new Node("Star", RectShape.At(0, 1, 0, 0, 24, 24)) { (icon.starImage = new Image()) },
            },
            Kit.Label("Name", RectShape.At(0, 1, 100, -8, 220, 36), out icon.nameText, Kit.BodyStyle),
            Kit.Label("Count", RectShape.At(0, 0, 100, 10, 80, 30), out icon.countText, Kit.BodyStyle),
            new Node("Level", RectShape.At(0, 0, 190, 10, 80, 30)) { level },
            new Node("Power", RectShape.At(1, 0.5f, -180, 0, 140, 40)) { power },
            Kit.Button("Up", RectShape.At(1, 0.5f, -12, 2, 150, 70), static () => { }, "1,800"),
            Kit.Noti(),
        };
    }

    private sealed class LevelView(Text p_Level, Text p_Power) : CompGUIView, ISet<DataCharacter>, IDataEventCharacter_LevelChanged
    {
        private DataCharacter? _dragon;

        public override void Refresh()
        {
            // A refresh can come before the first dragon is set, and then there is nothing to
            // write.
            if (_dragon == null) return;
            p_Level.text = $"Lv.{_dragon.Level}";
            p_Power.text = $"{_dragon.DataEvolSet.Get_BestPowerAmount():n0}";
        }

        public void Set(DataCharacter p_T)
        {
            _dragon = p_T;
            Refresh();
        }

        /// <summary>
        /// Goes through Set, so the row keeps the dragon that the event brings and writes both
        /// texts anew.
        /// </summary>
        public void OnCharLevelChanged(DataCharacter p_DataCharacter) => Set(p_DataCharacter);
    }
}
