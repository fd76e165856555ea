using System.Text;

namespace ROzuredura;

public static class TextUtil
{
    /// <summary>Markup for labels and log lines. No colour is an empty text, no size is -1.</summary>
    public static string RichText(string p_String, bool p_Bold = false, string p_Color = "", int p_Size = -1, bool p_Italic = false)
    {
        if (p_Color != "") p_String = $"<color={p_Color}>{p_String}</color>";
        if (p_Size != -1) p_String = $"<size={p_Size}>{p_String}</size>";
        if (p_Italic) p_String = $"<i>{p_String}</i>";
        return p_Bold ? $"<b>{p_String}</b>" : p_String;
    }

    /// <summary>Colours what stands between two symbols and drops the symbols.</summary>
    public static string Get_Marking_TextColorWithSymbol(string p_TextContent, char p_Symbol, string p_ColorCode)
    {
        string[] pieces = p_TextContent.Split(p_Symbol);
        if (pieces.Length == 1) return p_TextContent;

        var text = new StringBuilder();
        for (int i = 0; i < pieces.Length; i++)
        {
            if (i % 2 == 0) text.Append(pieces[i]);
            else text.Append("<color=#").Append(p_ColorCode).Append('>').Append(pieces[i]).Append("</color>");
        }
        return text.ToString();
    }

    public static string Get_Marking_TextColor(string p_TextContent) =>
        Get_Marking_TextColorWithSymbol(Get_Marking_TextColorWithSymbol(p_TextContent, '#', "FFFFFF"), '*', "FF0000");
}
