using System.Globalization;

namespace ROzuredura;

/// <summary>Turns values into text by a format of its own, or by one of the string table in the player's language.</summary>
public sealed class LocalizedFormatter(string p_Format = "{0}")
{
    public string format = p_Format;

    /// <summary>Takes the format's place as long as the string table knows it.</summary>
    public string strFormatId = "";

    /// <summary>A broken placeholder shows the format as it stands.</summary>
    public string LocalizedFormat(params ReadOnlySpan<object?> p_Param_Array)
    {
        Refresh_StrFormat();
        try
        {
            return KoreanParticles.Choose(string.Format(CultureInfo.CurrentCulture, format, p_Param_Array));
        }
        catch (FormatException error)
        {
            RulesLog.Error($"{strFormatId} : {error.Message} {format}");
            return format;
        }
    }

    public void Refresh_StrFormat()
    {
        if (strFormatId != "" && !JTableManager.IsNull && JTableManager.RootTable!.SubTable_String?.TryGet_Item(strFormatId) is { } text)
            format = text;
    }
}
