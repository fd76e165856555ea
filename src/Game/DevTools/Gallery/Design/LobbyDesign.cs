/*
 * Lays out lobby windows for the design gallery. A page name in Pages leads to an action, and Open
 * stacks the parts of a page in one column above a full dark backdrop. Say returns the node it was
 * given, so a text can be filled while its part is being listed.
 */
namespace ROzuredura;

/// <summary>The lobbies of bosses, arena and guild.</summary>
internal static partial class LobbyDesign
{
    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["journey"] = Show_Journey,
    };

    private static Table Tables => JTableManager.RootTable!;

    /// <summary>
    /// Without values the table's string is returned unformatted, so braces in it cannot raise a
    /// format error.
    /// </summary>
    private static string Words(string p_StrId, params object[] p_Values) =>
        p_Values.Length == 0 ? JTableManager.Get_String(p_StrId) : string.Format(System.Globalization.CultureInfo.InvariantCulture,
            JTableManager.Get_String(p_StrId), p_Values);

    /// <summary>Sets words where a part is listed.</summary>
    internal static Node Say(this Node p_Node, Text p_Text, string p_Words)
    {
        p_Text.text = p_Words;
        return p_Node;
    }

    private static void Open(WindowId p_Id, Func<Node[]> p_Parts, params (string, string)[] p_Tabs) => DesignPages.Open(
        p_Id, new(p_Tabs.Length > 0), p_Id == WindowId.GuildBoss ? 1 : 0, p_Tabs,
        new Node("Dark", RectShape.Fill()) { new Image { color = Color.Of(0x140C34) } },
        new Node("Column", Kit.Column()).With(p_Parts()));
}
