/*
 * Looks up one row of the config table by configId and writes its value into the label, taking the
 * field that the row's type names.
 */
namespace ROzuredura;

/// <summary>Shows a value that the rules use.</summary>
public sealed class CompGUIViewConfigValue : CompGUIView
{
    public Text? text;
    public string configId = "";
    public LocalizedFormatter formatter = new();

    public override void Refresh()
    {
        // Without a label, an id, loaded tables or a matching row, the label keeps what it had.
        if (text == null || configId == "" || JTableManager.IsNull || JTableManager.RootTable!.SubTable_Config?.TryGet_Item(configId) is not { } row)
            return;
        text.text = row.type switch
        {
            SubTable_Config.ConfigType.Int => formatter.LocalizedFormat(row.iV),
            SubTable_Config.ConfigType.Float => formatter.LocalizedFormat(row.fV),
            SubTable_Config.ConfigType.String => formatter.LocalizedFormat(row.sV),
            _ => "",
        };
    }
}
