/*
 * Builds the guild board out of nodes and hangs it in the chapel's window. Create makes the 25
 * panes first, then the frames of rows and columns, then the lamps at their ends, and last the
 * badges, which Cell has only collected. The record is not read here. The pieces go into the
 * component's arrays, and whoever refreshes them picks a look from their state groups by name.
 */
namespace ROzuredura;

public sealed partial class CompGUIGuildBingoBoard
{
    private const int Size = 5;
    /// <summary>
    /// Step is a pane and a gap of 6. The last pane starts at 66 + 4 * 106 = 490 and ends at 590; a
    /// row's frame runs from 62 to 594, so it stands out by 4 on both sides, and the lamps begin at
    /// 600.
    /// </summary>
    private const float Step = 106, Pane = 100, Left = 66, Top = 408;

    private static readonly TextStyle _score = Kit.TitleStyle with { Size = 33 }, _small = Kit.LabelStyle with { Size = 19, Wraps = false, SmallestSize = 12 };
    /// <summary>
    /// Tints for halls not yet won: dark where nothing can be done, dusk where a fight is possible
    /// or going on. Won halls take white.
    /// </summary>
    private static readonly Color _dark = Color.Of(0x5A5288), _dusk = Color.Of(0x9A90C8);

    /// <summary>The panes hang in the chapel's window, in its measures.</summary>
    internal static CompGUIGuildBingoBoard Create(Node p_Chapel, Action<CompGUIGuildBingoCell> p_OnDetail, Action<CompGUIGuildBingoCell> p_OnChallenge)
    {
        // Each call of Cell adds one node. The arrays below are filled at once, not lazily, so all
        // 25 are in the list when it is hung up after the frames.
        List<Node> badges = [];
        var board = new CompGUIGuildBingoBoard
        {
            cellArray = [.. Enumerable.Range(0, Size * Size).Select(index => Cell(p_Chapel, badges, index, p_OnDetail, p_OnChallenge))],
            horizontalLineArray = [.. Enumerable.Range(0, Size).Select(row => Line(p_Chapel, Left - 4, Top + row * Step - 4, Step * Size + 2, Pane + 8))],
            verticalLineArray = [.. Enumerable.Range(0, Size).Select(column => Line(p_Chapel, Left + column * Step - 4, Top - 4, Pane + 8, Step * Size + 2))],
            horizontalBonusArray = [.. Enumerable.Range(0, Size).Select(row => Bonus(p_Chapel, 600, Top + 22 + row * Step))],
            verticalBonusArray = [.. Enumerable.Range(0, Size).Select(column => Bonus(p_Chapel, Left + 22 + column * Step, 942))],
        };
        // Over the golden frames of full rows.
        p_Chapel.With([.. badges]).Add(new Node("Board") { board });
        return board;
    }

    /// <summary>
    /// Index 7 is row 1, column 2, so its pane lies at 66 + 2 * 106 = 278 and 408 + 106 = 514. The
    /// callbacks receive the cell itself, which GetIndex turns back into its place.
    /// </summary>
    private static CompGUIGuildBingoCell Cell(Node p_Chapel, List<Node> p_Badges, int p_Index, Action<CompGUIGuildBingoCell> p_OnDetail, Action<CompGUIGuildBingoCell> p_OnChallenge)
    {
        (int row, int column) = Math.DivRem(p_Index, Size);
        // The gold lets touches through, so that a tap on a won hall still reaches the pane's
        // button.
        Image glass = new(), gold = new() { catchesTouches = false };
        var fighter = new CompGUICharIcon();
        Node golden = new("Gold", RectShape.Fill()) { gold }, light = Kit.Glimmer("Light", RectShape.Fill(-26), 0xC8B0FF, 0.42f, 3),
            sun = Kit.Glimmer("Sun", RectShape.Fill(-26), 0xFFD060, 0.42f, 3), sign = Kit.Picture("Sign", RectShape.Of(52, 52), out Image signImage),
            phases = Kit.Label("Phases", RectShape.Fill(0, 0, 0, 4), out Text phaseText, _score),
            fight = new("Fight", RectShape.Fill())
            {
                Kit.Portrait("Fighter", RectShape.Of(64, 64), fighter),
                Kit.Icon("Swords", RectShape.At(1, 0, 4, -4, 42, 42), "icon/crossed-swords/Ember").With(Kit.Sway(10, 0.7f)),
            },
            times = new("Multiply", RectShape.At(1, 1, 5, 5, 44, 30))
            {
                new Image { spriteName = "Button_Red", catchesTouches = false }, Kit.Label("Times", RectShape.Fill(0, 0, 0, 4), out Text timesText, _small),
            },
            star = Kit.Icon("Special", RectShape.At(0, 1, -5, 5, 36, 36), "icon/round-star/Gold");
        // The cut runs from A to G: indices 0 to 4 give A, F, D, B, G, and index 5 gives E. One
        // step right adds 5 and one step down adds 25, neither a multiple of 7, so panes side by
        // side or above each other differ.
        var cell = new CompGUIGuildBingoCell
        {
            cut = (char)('A' + p_Index * 5 % 7), glassImage = glass, goldImage = gold, signImage = signImage, fighter = fighter, clearPhaseText = phaseText,
            multiplyText = timesText, multiplyGo = times, specialStageGo = star,
        };
        // Has a button of its own that asks for the fight, while the pane's button opens the
        // detail. Only the Challengeable look names it.
        var call = new Node("Call", RectShape.Fill(-3))
        {
            new Image { spriteName = "Select" }, new Button { onClick = { () => p_OnChallenge(cell) } }, Kit.Glimmer("Glow", RectShape.Fill(-10), 0xFFE08A, 0.22f, 1.6f),
            Kit.GuideTarget("GuildHall"),
        };
        // The looks below choose from this array, and the same array is hung under the pane, so a
        // new part has to be entered here.
        Node[] parts = [golden, light, sun, sign, phases, fight, call];
        // The keys must be spelled like the members of StateType, for Refresh applies the member's
        // name as text.
        cell.stateGroup = new()
        {
            items =
            {
                ["None"] = With(Kit.Only(parts, sign), _dark, 0.35f), ["Challengeable"] = With(Kit.Only(parts, sign, call), _dusk, 1),
                ["Challenging"] = With(Kit.Only(parts, fight), _dusk, 1), ["Check"] = With(Kit.Only(parts, light, phases), Color.White, 1),
                ["Bingo"] = With(Kit.Only(parts, golden, sun, phases), Color.White, 1),
            },
        };
        p_Chapel.Add(new Node("Cell", Place()) { cell, cell.stateGroup, glass, new Button { onClick = { () => p_OnDetail(cell) } } }.With(parts));
        // Kept on a node apart from the pane, at the same spot, so that it can be added after the
        // frames.
        p_Badges.Add(new("Badges", Place()) { times, star });
        return cell;

        RectShape Place() => Kit.Spot(Left + column * Step, Top + row * Step, Pane, Pane);

        // Changes the look it is given and returns it. Each look sets both colours, or a pane
        // would keep the tint of its former state.
        GUIState With(GUIState look, Color tint, float signAlpha)
        {
            look.Add(glass, tint);
            look.Add(signImage, Color.White.WithAlpha(signAlpha));
            return look;
        }
    }

    /// <summary>A full row or column gets a golden frame.</summary>
    private static CompGUIStateGroup Line(Node p_Chapel, float p_X, float p_Y, float p_Width, float p_Height)
    {
        // The frame lies over five panes and must not catch the touches meant for them.
        var frame = new Node("Frame", RectShape.Fill()) { new Image { spriteName = "Select", catchesTouches = false, color = Color.White.WithAlpha(0.8f) } };
        var state = new CompGUIStateGroup { items = { ["Bingo"] = new() { { frame, true } }, ["None"] = new() { { frame, false } } } };
        p_Chapel.Add(new Node("Line", Kit.Spot(p_X, p_Y, p_Width, p_Height)) { state, frame });
        return state;
    }

    /// <summary>
    /// A lamp is 56 wide against a pane of 100, so the 22 added by Create centres it on its row or
    /// column.
    /// </summary>
    private static CompGUIGuildBingoLineBonus Bonus(Node p_Chapel, float p_X, float p_Y)
    {
        Node light = Kit.Glimmer("Light", RectShape.Fill(-26), 0xFFC84C, 0.9f, 1.8f),
            score = Kit.Label("Score", RectShape.Fill(14, 0, 3, 1), out Text scoreText, _small with { Size = 17 });
        var round = new Image { keepsShape = true, catchesTouches = false };
        var bonus = new CompGUIGuildBingoLineBonus
        {
            scoreText = scoreText, stateGroup = new()
            {
                items =
                {
                    ["Bingo"] = new() { { light, true }, { round, "Round_Gold" }, { scoreText, Color.White } },
                    ["None"] = new() { { light, false }, { round, "Round_Dark" }, { scoreText, Color.Of(0xA89AE0) } },
                },
            },
        };
        // The plus is a label of its own, since Refresh writes the bare number into the score.
        p_Chapel.Add(new Node("Bonus", Kit.Spot(p_X, p_Y, 56, 56))
        {
            bonus, bonus.stateGroup, light, new Node("Round", RectShape.Fill()) { round },
            Kit.Label("Plus", RectShape.At(0, 0.5f, 4, 1, 14, 30), "+", _small with { Size = 16 }), score,
        });
        return bonus;
    }
}
