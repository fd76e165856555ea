/*
 * Builds charts of chances and the panel that holds them. Create stacks charts under their
 * captions and returns the panel with the sign that opens it. Dragons and Artifacts each return a
 * list with a data component and the element group it fills. The group makes its entries from the
 * templates Rarity and Grade, which share Group, a box with a head and a grid, and Row, a name
 * with its chance. Texts travel by out parameters into the components that write them.
 */
namespace ROzuredura;

/// <summary>Lists of chances, and the sign that opens them.</summary>
internal static class ChanceLook
{
    /// <summary>
    /// Shows up to two decimals and drops idle zeros: 12.5 gives 12.5% and 3 gives 3%. The sign
    /// stands outside the braces and multiplies nothing, so values must already be percentages.
    /// </summary>
    private const string Percent = "{0:0.##}%";

    private static readonly TextStyle _name = Kit.BodyStyle with { Size = 20, AlignX = 0, Wraps = false, SmallestSize = 12 };

    /// <summary>A die that opens the panel. The panel lies over the screen, so both come back.</summary>
    public static (Node Sign, Node Panel) Create(RectShape p_Rect, params ReadOnlySpan<(string StrId, Node Chart)> p_Charts)
    {
        Node list = Kit.Stack("List", 12, new(4, 4, 16, 16));
        foreach ((string strId, Node chart) in p_Charts)
        {
            list.Add(Kit.Localized("Caption", RectShape.Of(0, 44), strId, Kit.BodyStyle with { Size = 26, Wraps = false, SmallestSize = 16 }));
            list.Add(chart);
        }
        Node panel = Kit.Pop("Chances", Str_UI_Chance_Title, new Node("Window", RectShape.Of(0, 690)) { Kit.Scroll(RectShape.Fill(), list, out _) });
        // Neither node holds the other, so the caller has to add both to its tree. The sign only
        // switches the panel on.
        return (Kit.SignButton("Odds", p_Rect, "icon/perspective-dice-six-faces-random/Amber", () => panel.SetActive(true), ButtonLook.Violet, 34), panel);
    }

    /// <summary>Without a box it tells of the expedition.</summary>
    public static Node Dragons(string p_RandomBoxId, params ReadOnlySpan<RarityId> p_Rarities)
    {
        var rarities = new CompElementGroup { template = Rarity };
        CompGUIDragonChanceChartPerGroup.DataItem[] items = new CompGUIDragonChanceChartPerGroup.DataItem[p_Rarities.Length];
        // One item for each rarity, in the order given. Name, chance and dragons are left blank,
        // because overrideOnAwake has the component fill them from the tables when it is created.
        for (int i = 0; i < items.Length; i++) items[i] = new() { rarityId = p_Rarities[i], randomBoxId = p_RandomBoxId };
        return List("Dragons").With(
            rarities, new CompGUIDragonChanceChartPerGroup { overrideOnAwake = true, dataItemArray = items, rarityChanceGroup = rarities });
    }

    public static Node Artifacts(string p_RandomBoxId, params int[] p_Stars)
    {
        var grades = new CompElementGroup { template = static () => Grade() };
        return List("Artifacts").With(
            grades, new CompGUIEssenceChance { starArray = p_Stars, randomBoxId = p_RandomBoxId, chanceItemGroup = grades });
    }

    private static Node Rarity()
    {
        var chart = new CompGUIDragonChanceChartPerRarity
        {
            distributeToDragonChance = false, itemGroup = new CompElementGroup { template = Dragon }, rarityChanceFormat = Percent, dragonChanceFormat = Percent,
        };
        // Group writes the head's two texts straight into the chart's fields and lays the chart's
        // own itemGroup into the grid, so the chart has to exist before the node.
        return Group(out chart.rarityNameText, out chart.rarityChanceText, chart.itemGroup).With(chart);

        // No component sits on this row, and its texts are not kept, so whatever fills it can
        // reach the labels only through the node.
        static Node Dragon() => Row(out _, out _);
    }

    private static Node Grade()
    {
        var item = new CompGUIChanceItem { childGroup = new CompElementGroup { template = Thing }, chanceFormat = Percent };
        return Group(out item.chanceNameText, out item.chanceValueText, item.childGroup).With(item);

        // Brings a CompGUIChanceItem of its own, because the grade asks its childGroup for that
        // component. It has no childGroup in turn, so Refresh goes no deeper.
        static Node Thing()
        {
            var thing = new CompGUIChanceItem { chanceFormat = Percent };
            return Row(out thing.chanceNameText, out thing.chanceValueText).With(thing);
        }
    }

    private static Node List(string p_Name) => new(p_Name, RectShape.Of(0, 0))
    {
        new VerticalList { spacing = 10, fillsAcross = true, fitsContent = true },
    };

    /// <summary>
    /// The grid's cell of 256 by 30 repeats the size of Row, and two columns with their gap take
    /// 532 across. In the head, the name leaves 150 free on the right, just the width of the
    /// chance.
    /// </summary>
    private static Node Group(out Text? o_Name, out Text? o_Chance, CompElementGroup p_Rows) => new("Group", RectShape.Of(0, 0))
    {
        new Image { spriteName = "Panel_Row" }, new VerticalList { padding = new(16, 10, 16, 16), spacing = 4, fillsAcross = true, fitsContent = true },
        new Node("Head", RectShape.Of(0, 38))
        {
            Kit.Label("Name", RectShape.Fill(0, 0, 150, 0), out o_Name, _name with { Size = 25 }),
            Kit.Label("Chance", RectShape.At(1, 0.5f, 0, 0, 150, 38), out o_Chance, _name with { Size = 25, AlignX = 1 }),
        },
        new Node("Rows", RectShape.Of(0, 0)) { new GridList { cellSize = new(256, 30), spacing = new(20, 2), columns = 2, fitsContent = true }, p_Rows },
    };

    /// <summary>
    /// The name stops 76 short of the right edge, where the chance stands; both numbers have to
    /// change together or the texts overlap.
    /// </summary>
    private static Node Row(out Text? o_Name, out Text? o_Chance) => new("Row", RectShape.Of(256, 30))
    {
        Kit.Label("NameText", RectShape.Fill(0, 0, 76, 0), out o_Name, _name with { Color = Kit.Ink.WithAlpha(0.85f) }),
        Kit.Label("ChanceText", RectShape.At(1, 0.5f, 0, 0, 76, 30), out o_Chance, _name with { AlignX = 1, Color = Color.Of(0x2F8F4E) }),
    };
}
