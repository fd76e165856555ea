/*
 * Builds the node tree of one battle record row and wires it to its component. The component is
 * created first, and the builders fill its picture and text fields through out arguments. Two
 * state groups hold the looks that CompGUIBattleRecordItem.Refresh later picks by name, one for
 * the result and one for the season.
 */
namespace ROzuredura;

public sealed partial class CompGUIBattleRecordItem
{
    private static readonly TextStyle _name = Kit.BodyStyle with { Size = 23, AlignX = 0, Wraps = false, SmallestSize = 13 };

    /// <summary>Green for a victory. A defeat is red and asks for revenge. Fights of past seasons have faded.</summary>
    internal static Node Row(Action<CompGUIBattleRecordItem> p_OnClicked, Action<CompGUIBattleRecordItem> p_OnRevenge)
    {
        // Both click handlers capture this one row, so the receiver can read its index and user
        // name at the time of the click.
        CompGUIBattleRecordItem row = new();
        Image edge = new() { catchesTouches = false };
        Node emblem = GuildEmblemTemplate.Create(52, -10, 62, out row.guildEmblem), won = Kit.Icon("Won", RectShape.At(1, 0.5f, -24, 3, 56, 56), "icon/laurels/Leaf"),
            lost = Kit.SignButton("Revenge", RectShape.At(1, 0.5f, -12, 2, 80, 66), "icon/crossed-swords/Silver", () => p_OnRevenge(row), ButtonLook.Red, 40),
            past = new("Past", RectShape.Fill()) { new Image { spriteName = "Panel_Row", color = Color.Of(0xFFF4E0, 0.55f), catchesTouches = false } };
        // Each state sets the edge, the laurels and the revenge button, so a row that changes from
        // one result to the other keeps nothing of the old look.
        row.stateGroup = new()
        {
            items =
            {
                ["Win"] = new() { { edge, "Bar_Green" }, { won, true }, { lost, false } },
                ["Lose"] = new() { { edge, "Bar_Red" }, { won, false }, { lost, true } },
            },
        };
        // "Enable" means that the pale veil is on, not that the row is active: Refresh applies it
        // to fights of another season.
        row.dimStateGroup = new() { items = { ["Enable"] = new() { { past, true } }, ["Disable"] = new() { { past, false } } } };
        // The veil follows the labels and the laurels in this list but comes before the revenge
        // button. It catches no touches, so a faded row can still be clicked.
        return new("Fight", RectShape.Of(0, 86))
        {
            new Image { spriteName = "Panel_Row" }, row, row.stateGroup, row.dimStateGroup, new Button { onClick = { () => p_OnClicked(row) } },
            new Node("Edge", RectShape.At(0, 0.5f, 12, 2, 8, 54)) { edge }, emblem,
            Kit.Picture("Grade", RectShape.At(0, 0.5f, 52, 3, 62, 62), out row.playerIconImage),
            Kit.Label("Name", RectShape.Fill(128, 10, 210, 44), out row.levelAndNameText, _name),
            Kit.Picture("League", RectShape.At(0, 0, 126, 14, 30, 30), out row.leagueIconImage),
            Kit.Label("Rank", RectShape.Fill(164, 42, 200, 12), out row.rankText, _name with { Size = 20 }),
            Kit.Label("Points", RectShape.At(1, 0.5f, -104, 2, 100, 50), out row.winPointText, _name with { Size = 28, AlignX = 1 }), won, past, lost,
        };
    }
}
