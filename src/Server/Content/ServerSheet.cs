namespace ROzuredura.Server;

/// <summary>A sheet that only the server reads.</summary>
internal static class ServerSheet
{
    public static IEnumerable<TableRow> Get_Rows(string p_Name)
    {
        var parser = new TableParser(GameContent.Get_ServerText(p_Name), p_Name);
        return parser.Rows.Select((_, i) => new TableRow(parser, i));
    }
}
