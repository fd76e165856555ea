/*
 * Sends log lines to the platform's native side and, when the configuration allows, to the game's
 * own log too. The native copy is first turned into plain ASCII by jsonEncoding.
 */
using System.Globalization;
using System.Text;

namespace ROzuredura;

/// <summary>Lines for the platform's own log.</summary>
public static class Logger
{
    /// <summary>Whether the platform knows the question at all.</summary>
    public static bool isActivateLogging() =>
        DOZAOrbelPlugin.callNative(DOZAOrbelPlugin.createParam(nameof(Logger), "isActivateLogging")).Has("isActivateLogging");

    public static void log(string p_Msg)
    {
        // The setting gates only the game's own log; the native call below is made either way.
        if (Configuration.getUseLog()) RulesLog.Info(p_Msg);
        DOZAOrbelPlugin.callNative(
            DOZAOrbelPlugin.createParam(nameof(Logger), "log").Add("tag", "").Add("level", "L").Add("msg", jsonEncoding(p_Msg)));
    }

    public static string jsonEncoding(string p_Text)
    {
        var encoded = new StringBuilder();
        foreach (char letter in p_Text)
        {
            _ = letter switch
            {
                '\b' => encoded.Append("\\b"),
                '\t' => encoded.Append("\\t"),
                '\n' => encoded.Append("\\n"),
                '\f' => encoded.Append("\\f"),
                '\r' => encoded.Append("\\r"),
                '"' => encoded.Append("\\\""),
                '\\' => encoded.Append("\\\\"),
                >= ' ' and <= '~' => encoded.Append(letter),
                _ => encoded.Append("\\u").Append(((int)letter).ToString("x4", CultureInfo.InvariantCulture)),
            };
        }
        return $"{encoded}";
    }
}
