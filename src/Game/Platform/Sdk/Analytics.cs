namespace ROzuredura;

/// <summary>Tells the platform what happened in the game.</summary>
public static class Analytics
{
    public static void sendEvent(string p_EventName) =>
        DOZAOrbelPlugin.callNative(DOZAOrbelPlugin.createParam(nameof(Analytics), "sendEvent").Add("eventName", p_EventName));
}
