using System.Globalization;

namespace ROzuredura;

/// <summary>Writes a text of the string table into the label on its object.</summary>
public sealed class JGuiLocalization : Component
{
    public string strId = "";

    /// <summary>Stands around the text; without one the text stands alone.</summary>
    public string? format;

    protected override void WhenFirstFrame() => Apply();

    public void Apply() => Node.Get<Text>()?.text = Get_String();

    public string Get_String()
    {
        string text = JTableManager.Get_String(strId);
        return format == null ? text : string.Format(CultureInfo.CurrentCulture, format, text);
    }
}
