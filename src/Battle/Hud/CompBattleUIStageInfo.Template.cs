/*
 * Builds the stage plate at the top centre, with a strip for the earlier record, one for a new
 * record and a line for the enemy's level. These three start inactive, and the plate alone is
 * seen. All texts and both strips go to the component on the controller's node, which can then
 * fill and show them.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIStageInfo
{
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        // Both strips lie in the same place below the plate, so they are meant to be shown in
        // turn.
        Node previous = Record("Previous", "Pill_Soft"), now = Record("Now", "Bar_Gold");
        // The order of the calls is the order in the row: crown, ratio, best.
        Text ratio = Word(previous, "Ratio"), best = Word(previous, "Best");
        // The style is copied with another colour, so the shared record style keeps its own for
        // the other texts.
        best.style = best.style with { Color = Color.Of(0xFFD98A) };
        // Its words come from the localization by a fixed id, so this text is not handed to the
        // component.
        now.Add(
            new Node("Name", RectShape.Of(10, 26))
            {
                new Text { style = _recordStyle, fitsWidth = true }, new JGuiLocalization { strId = Str_StageResult_NewRecord }
            });
        var enemyLevel = new Text { style = _recordStyle };
        p_Canvas.Add(new Node("StageInfo", RectShape.At(0.5f, 1, 0, -78, 216, 56))
        {
            new UiGroup { touches = false },
            Kit.StagePlate(RectShape.Fill(), out Text stage), previous, now,
            new Node("EnemyLevel", RectShape.At(0.5f, 0, 0, -62, 300, 26), active: false) { enemyLevel },
        });
        p_Controller.Add(
            new CompBattleUIStageInfo
            {
                stageText = stage, stageRatioText = ratio, bestStageText = best, stageEnemyLevelText = enemyLevel, highScorePrevious = previous,
                highScoreNow = now
            });
    }

    /// <summary>
    /// Shared by the strips' texts and the enemy's level, so a change of size here meets them all.
    /// </summary>
    private static readonly TextStyle _recordStyle = Kit.LabelStyle with { Size = 19, Wraps = false };

    /// <summary>Hangs below the plate: how far the team is on its way to the farthest stage.</summary>
    private static Node Record(string p_Name, string p_SpriteName) => new(p_Name, RectShape.At(0.5f, 0, 0, -26, 150, 28), active: false)
    {
        new Image { spriteName = p_SpriteName },
        new HorizontalList { spacing = 7, padding = new(12, 0, 12, 0), align = Align.Center, fitsContent = true },
        Kit.Icon("Crown", RectShape.Of(24, 24), "icon/crown/Gold"),
    };

    /// <summary>
    /// Appends a text to the strip's row and returns it for later writing. The width of 10 is just
    /// a start, since the text fits its own width.
    /// </summary>
    private static Text Word(Node p_Record, string p_Name)
    {
        var text = new Text { style = _recordStyle, fitsWidth = true };
        p_Record.Add(new Node(p_Name, RectShape.Of(10, 26)) { text });
        return text;
    }
}
