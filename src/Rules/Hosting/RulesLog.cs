/*
 * Forwards each text to the log of the thread's current host, and throws where no host was
 * entered.
 */
namespace ROzuredura;

public static class RulesLog
{
    public static void Info(string text) => RulesHost.Current.Surroundings.Log(LogLevel.Info, text);

    public static void Warning(string text) => RulesHost.Current.Surroundings.Log(LogLevel.Warning, text);

    public static void Error(string text) => RulesHost.Current.Surroundings.Log(LogLevel.Error, text);
}
