namespace ROzuredura;

public sealed partial class JSystemString
{
    /// <summary>Taken from the string table's own source, so that a text reads the same before and after the table has arrived.</summary>
    [Template(nameof(JSystemString))]
    private static Node Template()
    {
        using var file = new StreamReader(typeof(JSystemString).Assembly.GetManifestResourceStream("SystemStrings.tsv")!);
        var texts = new TableParser(file.ReadToEnd(), nameof(JSystemString));
        List<string> languages = ROzureduraConfig.Instance.supportLanguages_For_TableCreation;
        return new(nameof(JSystemString))
        {
            new JSystemString
            {
                systemStringInfo_List =
                [
                    .. Enumerable.Range(0, texts.Rows.Count).Where(row => texts.GetBoolValue(row, "SystemString"))
                        .Select(row => new SystemStringInfo(texts.GetStringValue(row, "StrID"), [.. languages.Select(language => texts.GetStringValue(row, language))])),
                ],
            },
        };
    }
}
