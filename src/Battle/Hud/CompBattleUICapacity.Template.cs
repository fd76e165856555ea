/*
 * Builds the panel of capacity places: a grid of dragons for the uncommon and, below it, two grids
 * of eggs for the common ones. The element groups make their places from the templates here, and
 * the component on the controller's node asks them for as many as it needs. Every place has an
 * Enable and a Disable look, between which the component switches.
 */
namespace ROzuredura;

public sealed partial class CompBattleUICapacity
{
    /// <summary>
    /// Five places of 22 make a grid 110 wide; with an edge of 7 on both sides the panel is 124
    /// wide.
    /// </summary>
    private const int Columns = 5;
    private const float IconSize = 22, Edge = 7;

    /// <summary>Rows of small places below the player's level.</summary>
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        // Templates are functions and not finished nodes, so each call builds a place with its own
        // image and its own state.
        CompElementGroup basic = new() { template = static () => Common("Egg") },
            bonus = new() { template = static () => Common("egg_boost") },
            uncommon = new() { template = Uncommon };
        // A node around both egg grids, so that the component can hide them with a single call.
        var common = new Node("Common", RectShape.Of(Columns * IconSize, IconSize))
        {
            new VerticalList { fitsContent = true, align = Align.UpperLeft }, Rows("Basic", basic), Rows("Bonus", bonus)
        };
        p_Canvas.Add(new Node("Capacity", RectShape.At(0, 1, 10, -122, Columns * IconSize + 2 * Edge, IconSize))
        {
            new UiGroup { touches = false }, new Image { spriteName = "Pill_Soft", catchesTouches = false },
            new VerticalList { padding = new(Edge, Edge, Edge, Edge), spacing = 4, fitsContent = true, align = Align.UpperLeft },
            Rows("Uncommon", uncommon), common,
        });
        p_Controller.Add(
            new CompBattleUICapacity
            {
                commonCapaIconGroupGo = common, commonBasicCapaIconGroup = basic, commonBonusCapaIconGroup = bonus, uncommonCapaIconGroup = uncommon
            });
    }

    /// <summary>
    /// The height starts at 0 and comes from the content: seven places, for example, fill one row
    /// of five and a second of two.
    /// </summary>
    private static Node Rows(string p_Name, CompElementGroup p_Group) =>
        new(p_Name, RectShape.Of(Columns * IconSize, 0))
        {
            new GridList { cellSize = new(IconSize), columns = Columns, align = Align.UpperLeft, fitsContent = true }, p_Group
        };

    private static Node Common(string p_SpriteName)
    {
        // Held in a variable because the state group colours this very image, which hangs in the
        // child node below. A new place starts as Disable.
        var egg = new Image { spriteName = p_SpriteName, keepsShape = true };
        return new("Place", RectShape.Of(IconSize, IconSize))
        {
            new CompGUIStateGroup
            {
                selectedId = "Disable", items = { ["Enable"] = new() { { egg, Color.White } }, ["Disable"] = new() { { egg, _free } } }
            },
            new Node("Egg", RectShape.Fill(1)) { egg },
        };
    }

    /// <summary>
    /// Works by another mechanism than the egg: a selector on the place, and on the dragon one
    /// element for each state. The component must therefore switch it with Set_StateType and not
    /// with Apply.
    /// </summary>
    private static Node Uncommon()
    {
        Sprite dragon = SpriteCatalog.Find("icon/spiked-dragon-head/Ember");
        return new("Place", RectShape.Of(IconSize, IconSize))
        {
            new CompGUIStateSelector { currentStateType = StateType.Disable },
            new Node("Dragon", RectShape.Fill(-1))
            {
                new Image { sprite = dragon, keepsShape = true },
                new CompGUIStateElement { stateType = StateType.Enable, color = Color.White },
                new CompGUIStateElement { stateType = StateType.Disable, color = _free },
            },
        };
    }

    /// <summary>
    /// A pale violet at 0.36 opacity, the look of a free place for eggs and dragons alike.
    /// </summary>
    private static readonly Color _free = Color.Of(0x9C8CD8, 0.36f);
}
